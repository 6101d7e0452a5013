using System.Globalization;

namespace Engine;

/// The letters that texts are set in: sprites for the body and for the line around it, and how far apart they stand.
static class Letters
{
    /// The size at which the sprites show a letter, and what a line of text takes up for each pixel of its size.
    public const float SpriteSize = 96, LineHeight = 1.2f;

    /// From the baseline to the middle of a capital.
    public const float Middle = 0.36f;

    /// How far the line around a letter sticks out.
    public const float Rim = 0.08f;

    /// In shares of the size of the text.
    public sealed record Letter(Sprite? Body, Sprite? Line, float Advance);

    static readonly Dictionary<char, float> widths = [];
    static readonly Dictionary<char, Letter> known = [];

    /// Grows when other letters were loaded, so that texts are set anew.
    public static int Edition { get; private set; }

    /// Reads the list that the art program writes: code width.
    public static void Load(string file)
    {
        widths.Clear();
        known.Clear();
        Edition++;
        foreach (string line in File.ReadLines(file))
            if (line.Split(' ') is [var code, var width])
                widths[(char)int.Parse(code, CultureInfo.InvariantCulture)] = float.Parse(width, CultureInfo.InvariantCulture) / SpriteSize;
    }

    /// What has not been drawn shows as a question mark.
    public static Letter Of(char sign)
    {
        if (known.TryGetValue(sign, out var letter)) return letter;
        char drawn = widths.Count == 0 || widths.ContainsKey(sign) ? sign : char.IsWhiteSpace(sign) ? ' ' : '?';
        int code = drawn;
        return known[sign] = new Letter(Sprites.Find($"letter_{code}"), Sprites.Find($"letterLine_{code}"),
            widths.GetValueOrDefault(drawn, 0.6f));
    }
}
