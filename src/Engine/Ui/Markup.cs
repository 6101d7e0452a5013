using System.Globalization;

namespace Engine;

/// <summary>
/// Reads the tags in a text: [RRGGBB] or [RRGGBBAA] sets the color until [-], [b] makes text bold until [/b], and [s]
/// strikes it through until [/s]. Upper and lower case are the same. A tag that is never closed applies to the rest of
/// the text, and a closing tag without an opening one does nothing. Any other text in brackets is shown as it is.
/// </summary>
static class Markup
{
    /// <summary>A letter and its style. <see cref="Color"/> is null for letters in the color of the label.</summary>
    public record struct StyledLetter(char Letter, Color? Color, bool IsBold, bool IsStruckThrough);

    /// <summary>
    /// More than ten times the longest text in the game. Text from a server or a saved game could have millions of
    /// letters, and each takes a kilobyte of memory.
    /// </summary>
    const int maxLetters = 20_000;

    static readonly Stack<Color> colors = [];

    /// <summary>
    /// Replaces the contents of <paramref name="letters"/> with the letters of the text, without its tags.
    /// </summary>
    public static void Parse(string text, List<StyledLetter> letters)
    {
        if (text.Length > maxLetters) text = text[..maxLetters];
        letters.Clear();
        colors.Clear();
        bool isBold = false;
        bool isStruckThrough = false;
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] == '[')
            {
                int end = text.IndexOf(']', i);
                if (end > 0 && ApplyTag(text.AsSpan(i + 1, end - i - 1), ref isBold, ref isStruckThrough))
                {
                    i = end;
                    continue;
                }
            }

            // An emoji consists of two `char`s. The font has no emojis, so one question mark for both is enough.
            if (text[i] == '\r' || char.IsLowSurrogate(text[i])) continue;
            Color? color = colors.TryPeek(out var tagColor) ? tagColor : null;
            letters.Add(new StyledLetter(text[i], color, isBold, isStruckThrough));
        }
    }

    /// <summary>Returns false if the text in brackets is not a tag.</summary>
    static bool ApplyTag(ReadOnlySpan<char> tag, ref bool isBold, ref bool isStruckThrough)
    {
        switch (tag)
        {
            case "-":
                colors.TryPop(out _);
                return true;
            case "b" or "B":
                isBold = true;
                return true;
            case "/b" or "/B":
                isBold = false;
                return true;
            case "s" or "S":
                isStruckThrough = true;
                return true;
            case "/s" or "/S":
                isStruckThrough = false;
                return true;
        }
        bool hasAlpha = tag.Length == 8;
        if (tag.Length != 6 && !hasAlpha) return false;
        if (!uint.TryParse(tag, NumberStyles.AllowHexSpecifier, null, out uint code)) return false;
        colors.Push(hasAlpha ? Color.FromRgb(code >> 8, (code & 255) / 255f) : Color.FromRgb(code));
        return true;
    }
}
