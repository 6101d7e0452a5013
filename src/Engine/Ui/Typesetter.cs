namespace Engine;

/// <summary>
/// A sprite of a text and where it is drawn: its upper left corner and its size, in pixels. <see cref="Color"/> is null
/// for the color of the label.
/// </summary>
record struct Glyph(Sprite Sprite, float X, float Y, float Width, float Height, Color? Color,
    bool IsOutline, int LetterIndex);

/// <summary>
/// The measurements of an arranged text. <see cref="LetterCount"/> includes spaces, except those where a line was
/// broken.
/// </summary>
record struct TextMetrics(Vector2 Size, float FontSize, int LineCount, int LetterCount);

/// <summary>
/// Breaks a text into lines, finds the font size at which it fits its box, and calculates the position of every letter.
/// </summary>
static class Typesetter
{
    /// <summary>
    /// A line with the letters from <see cref="Start"/> up to, but not including, <see cref="End"/>. The width is a
    /// fraction of the font size.
    /// </summary>
    record struct Line(int Start, int End, float Width);

    /// <summary>
    /// A bold letter is drawn twice. This is the distance between the two, as a fraction of the font size.
    /// </summary>
    const float boldOffset = 0.035f;

    static readonly List<Markup.StyledLetter> letters = [];
    static readonly List<Line> lines = [];

    /// <summary>
    /// Arranges the text around the point 0, 0, and replaces the contents of <paramref name="glyphs"/>. A
    /// <paramref name="maxSize"/> with a width or height of 0 sets no limit in that direction.
    /// <paramref name="alignX"/> is 0 for text that is aligned to the left, 0.5 for centered text and 1 for text
    /// aligned to the right.
    /// </summary>
    public static TextMetrics Arrange(string text, float fontSize, Vector2 maxSize, bool wraps, float alignX,
        bool hasOutline, List<Glyph> glyphs)
    {
        glyphs.Clear();
        Markup.Parse(text, letters);
        float outlineWidth = hasOutline ? Font.OutlineWidth * 2 : 0;    // of both sides together
        float fittedSize = FitFontSize(fontSize, maxSize, wraps, outlineWidth);
        float width = GetWidestLine() + outlineWidth;
        float height = lines.Count * Font.LineHeight;

        // All outlines are drawn before all letters, so that no outline covers a neighboring letter.
        if (hasOutline) AddGlyphs(glyphs, width, height, fittedSize, alignX, isOutline: true);
        int letterCount = AddGlyphs(glyphs, width, height, fittedSize, alignX, isOutline: false);
        return new TextMetrics(new Vector2(width, height) * fittedSize, fittedSize, lines.Count, letterCount);
    }

    /// <summary>
    /// Returns the largest font size up to <paramref name="fontSize"/> at which the text fits, and breaks it into
    /// <see cref="lines"/> for that size.
    /// </summary>
    static float FitFontSize(float fontSize, Vector2 maxSize, bool wraps, float outlineWidth)
    {
        if (TryFit(fontSize, maxSize, wraps, outlineWidth)) return fontSize;
        float low = 0;
        float high = fontSize;
        for (int i = 0; i < 12; i++)
        {
            float middle = (low + high) / 2;
            if (TryFit(middle, maxSize, wraps, outlineWidth)) low = middle;
            else high = middle;
        }
        TryFit(low, maxSize, wraps, outlineWidth);
        return low;
    }

    /// <summary>Breaks the text into <see cref="lines"/> for a font size. Returns true if they fit.</summary>
    static bool TryFit(float fontSize, Vector2 maxSize, bool wraps, float outlineWidth)
    {
        float maxWidth = maxSize.X > 0 && fontSize > 0 ? maxSize.X / fontSize - outlineWidth : float.PositiveInfinity;
        BreakIntoLines(wraps ? maxWidth : float.PositiveInfinity);
        bool fitsWidth = GetWidestLine() <= maxWidth + 1e-4f;
        bool fitsHeight = maxSize.Y <= 0 || lines.Count * Font.LineHeight * fontSize <= maxSize.Y + 0.01f;
        return fitsWidth && fitsHeight;
    }

    /// <summary>
    /// Breaks the text at its line breaks, and at the last space before a line gets wider than
    /// <paramref name="maxWidth"/>.
    /// </summary>
    static void BreakIntoLines(float maxWidth)
    {
        lines.Clear();
        int lineStart = 0;
        int lastSpace = -1;
        float width = 0;
        float widthBeforeSpace = 0;
        float widthAfterSpace = 0;
        for (int i = 0; i < letters.Count; i++)
        {
            if (letters[i].Letter == '\n')
            {
                lines.Add(new Line(lineStart, i, width));
                lineStart = i + 1;
                lastSpace = -1;
                width = 0;
                continue;
            }

            float advance = GetAdvance(letters[i]);
            if (letters[i].Letter == ' ')
            {
                lastSpace = i;
                widthBeforeSpace = width;
                widthAfterSpace = width + advance;
            }
            else if (width + advance > maxWidth && lastSpace >= lineStart)
            {
                lines.Add(new Line(lineStart, lastSpace, widthBeforeSpace));
                lineStart = lastSpace + 1;
                lastSpace = -1;
                width -= widthAfterSpace;
            }
            width += advance;
        }
        if (letters.Count > 0) lines.Add(new Line(lineStart, letters.Count, width));
    }

    static float GetWidestLine()
    {
        float widest = 0;
        foreach (var line in lines) widest = MathF.Max(widest, line.Width);
        return widest;
    }

    static float GetAdvance(in Markup.StyledLetter letter) =>
        Font.Get(letter.Letter).Advance + (letter.IsBold ? boldOffset : 0);

    /// <summary>
    /// Adds the outlines of all letters, or the letters themselves. Returns the number of letters.
    /// <paramref name="width"/> and <paramref name="height"/> are those of the whole text, as multiples of the font
    /// size.
    /// </summary>
    static int AddGlyphs(List<Glyph> glyphs, float width, float height, float fontSize, float alignX, bool isOutline)
    {
        int letterIndex = 0;
        for (int row = 0; row < lines.Count; row++)
        {
            var line = lines[row];
            float x = (-width / 2 + (width - line.Width) * alignX) * fontSize;
            float baseline = (height / 2 - (row + 0.5f) * Font.LineHeight - Font.CapitalMiddle) * fontSize;
            for (int i = line.Start; i < line.End; i++)
            {
                var letter = letters[i];
                float nextX = x + GetAdvance(letter) * fontSize;
                AddLetter(glyphs, letter, x, baseline, fontSize, isOutline, letterIndex);
                if (letter.IsStruckThrough && !isOutline)
                {
                    AddStrikethrough(glyphs, letter, x, nextX - x, baseline, fontSize, letterIndex);
                }
                x = nextX;
                letterIndex++;
            }
        }
        return letterIndex;
    }

    /// <summary>Adds a horizontal line through the middle of a letter.</summary>
    static void AddStrikethrough(List<Glyph> glyphs, in Markup.StyledLetter letter, float x, float width,
        float baseline, float fontSize, int letterIndex)
    {
        float top = baseline + (Font.CapitalMiddle + 0.01f) * fontSize;
        float thickness = MathF.Max(2, fontSize * 0.08f);
        glyphs.Add(new Glyph(Sprites.White, x, top, width, thickness, letter.Color, IsOutline: false, letterIndex));
    }

    static void AddLetter(List<Glyph> glyphs, in Markup.StyledLetter letter, float x, float baseline, float fontSize,
        bool isOutline, int letterIndex)
    {
        var fontLetter = Font.Get(letter.Letter);
        var sprite = isOutline ? fontLetter.Outline : fontLetter.Fill;
        if (sprite is null) return;

        float scale = fontSize / Font.SpriteFontSize;
        float left = x - sprite.Pivot.X * scale;
        float top = baseline + sprite.Pivot.Y * scale;
        var size = sprite.Size * scale;
        if (letter.IsBold)
        {
            float shiftedLeft = x + boldOffset * fontSize - sprite.Pivot.X * scale;
            glyphs.Add(new Glyph(sprite, shiftedLeft, top, size.X, size.Y, letter.Color, isOutline, letterIndex));
        }
        glyphs.Add(new Glyph(sprite, left, top, size.X, size.Y, letter.Color, isOutline, letterIndex));
    }
}
