using System.Globalization;

namespace Engine;

/// Takes the codes out of a text: [RRGGBB] and [RRGGBBAA] begin a colour and [-] ends it, [b] [/b] is bold and [s] [/s] struck through,
/// in letters of either case. A code that is never closed holds to the end, one too many does nothing, and any other bracket is text.
static class Markup
{
    /// A letter and how it is shown; without a colour it has that of the label.
    public record struct Sign(char Letter, Color? Color, bool IsBold, bool IsStruck);

    /// No window of the game has a tenth as many. A server or somebody's saved game could send millions, and each takes a kilobyte.
    const int MostLetters = 20_000;

    static readonly Stack<Color> colors = [];

    public static void Read(string text, List<Sign> signs)
    {
        if (text.Length > MostLetters) text = text[..MostLetters];
        signs.Clear();
        colors.Clear();
        bool bold = false, struck = false;
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] == '[' && text.IndexOf(']', i) is var end and > 0 && Obey(text.AsSpan(i + 1, end - i - 1), ref bold, ref struck))
                i = end;
            else if (text[i] != '\r' && !char.IsLowSurrogate(text[i]))
                signs.Add(new Sign(text[i], colors.TryPeek(out var color) ? color : null, bold, struck));
        }
    }

    /// False when it is no code.
    static bool Obey(ReadOnlySpan<char> code, ref bool bold, ref bool struck)
    {
        switch (code)
        {
            case "-": colors.TryPop(out _); return true;
            case "b" or "B": bold = true; return true;
            case "/b" or "/B": bold = false; return true;
            case "s" or "S": struck = true; return true;
            case "/s" or "/S": struck = false; return true;
        }
        if (code.Length is not (6 or 8) || !uint.TryParse(code, NumberStyles.AllowHexSpecifier, null, out uint value)) return false;
        colors.Push(code.Length == 6 ? Color.Of(value) : Color.Of(value >> 8, (value & 255) / 255f));
        return true;
    }
}
