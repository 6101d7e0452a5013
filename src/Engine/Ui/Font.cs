using System.Globalization;

namespace Engine;

/// <summary>
/// The font of all labels: the sprites and widths of its letters. All lengths are multiples of the font size.
/// </summary>
static class Font
{
    /// <summary>The font size at which the sprites were drawn, in pixels.</summary>
    public const float SpriteFontSize = 96;

    public const float LineHeight = 1.2f;

    /// <summary>The distance from the baseline to the middle of a capital letter.</summary>
    public const float CapitalMiddle = 0.36f;

    /// <summary>The width of the outline around a letter.</summary>
    public const float OutlineWidth = 0.08f;

    /// <summary>
    /// <see cref="Advance"/> is the distance from the start of this letter to the start of the next one.
    /// </summary>
    public sealed record Letter(Sprite? Fill, Sprite? Outline, float Advance);

    static readonly Dictionary<char, float> advances = [];
    static readonly Dictionary<char, Letter> cache = [];

    /// <summary>Changes whenever a font is loaded, so that labels update their layout.</summary>
    public static int Version { get; private set; }

    /// <summary>
    /// Loads the list of letters that the art build has written. Each line has a character code and a width in pixels.
    /// </summary>
    public static void Load(string file)
    {
        advances.Clear();
        cache.Clear();
        Version++;
        foreach (string line in File.ReadLines(file))
        {
            if (line.Split(' ') is not [var code, var width]) continue;
            char letter = (char)int.Parse(code, CultureInfo.InvariantCulture);
            advances[letter] = float.Parse(width, CultureInfo.InvariantCulture) / SpriteFontSize;
        }
    }

    /// <summary>Returns the sprites of a letter, or those of a question mark if the font doesn't have it.</summary>
    public static Letter Get(char letter)
    {
        if (cache.TryGetValue(letter, out var cached)) return cached;

        const float defaultAdvance = 0.6f;
        char availableLetter = FindSubstitute(letter);
        int code = availableLetter;
        var fill = Sprites.Find($"letter_{code}");
        var outline = Sprites.Find($"letterLine_{code}");
        var result = new Letter(fill, outline, advances.GetValueOrDefault(availableLetter, defaultAdvance));
        cache[letter] = result;
        return result;
    }

    static char FindSubstitute(char letter)
    {
        bool isLoaded = advances.Count > 0;
        if (!isLoaded || advances.ContainsKey(letter)) return letter;
        return char.IsWhiteSpace(letter) ? ' ' : '?';
    }
}
