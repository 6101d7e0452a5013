namespace Engine;

/// A letter of a text that has found its place: its top left corner and its size in pixels.
record struct Glyph(Sprite Sprite, float X, float Y, float Width, float Height, Color? Color, bool IsRim, int Number);

/// Breaks a text into lines, finds the size at which it fits, and puts every letter in its place.
static class Typesetter
{
    /// A stretch of signs; its width counts in shares of the font size.
    record struct Line(int First, int End, float Width);

    /// Bold letters are drawn twice, this far apart.
    const float BoldStep = 0.035f;

    static readonly List<Markup.Sign> signs = [];
    static readonly List<Line> lines = [];

    /// Sets the text around the middle of a box. No width or height means as much as it needs.
    public static (Vector2 Size, float FontSize, int Lines, int Letters) Set(string text, float fontSize, Vector2 room,
        bool wraps, float align, bool isOutlined, List<Glyph> into)
    {
        into.Clear();
        Markup.Read(text, signs);
        float rim = isOutlined ? Letters.Rim * 2 : 0;
        float size = Fit(fontSize, room, wraps, rim);
        float width = Widest() + rim, height = lines.Count * Letters.LineHeight;
        if (isOutlined) Place(into, width, height, size, align, isRim: true);
        int letters = Place(into, width, height, size, align, isRim: false);
        return (new Vector2(width, height) * size, size, lines.Count, letters);
    }

    /// The largest size up to the wanted one at which everything fits.
    static float Fit(float wanted, Vector2 room, bool wraps, float rim)
    {
        if (Fits(wanted, room, wraps, rim)) return wanted;
        float low = 0, high = wanted;
        for (int i = 0; i < 12; i++)
        {
            float middle = (low + high) / 2;
            if (Fits(middle, room, wraps, rim)) low = middle;
            else high = middle;
        }
        Fits(low, room, wraps, rim);
        return low;
    }

    static bool Fits(float size, Vector2 room, bool wraps, float rim)
    {
        float width = room.X > 0 && size > 0 ? room.X / size - rim : float.PositiveInfinity;
        Break(wraps ? width : float.PositiveInfinity);
        return Widest() <= width + 1e-4f && (room.Y <= 0 || lines.Count * Letters.LineHeight * size <= room.Y + 0.01f);
    }

    /// At line breaks, and at the last blank before the line would be too wide.
    static void Break(float limit)
    {
        lines.Clear();
        int first = 0, blank = -1;
        float width = 0, widthAtBlank = 0, widthAfterBlank = 0;
        for (int i = 0; i < signs.Count; i++)
        {
            if (signs[i].Letter == '\n')
            {
                lines.Add(new Line(first, i, width));
                (first, blank, width) = (i + 1, -1, 0);
                continue;
            }
            float advance = Advance(signs[i]);
            if (signs[i].Letter == ' ') (blank, widthAtBlank, widthAfterBlank) = (i, width, width + advance);
            else if (width + advance > limit && blank >= first)
            {
                lines.Add(new Line(first, blank, widthAtBlank));
                (first, width) = (blank + 1, width - widthAfterBlank);
                blank = -1;
            }
            width += advance;
        }
        if (signs.Count > 0) lines.Add(new Line(first, signs.Count, width));
    }

    static float Widest()
    {
        float widest = 0;
        foreach (var line in lines) widest = MathF.Max(widest, line.Width);
        return widest;
    }

    static float Advance(in Markup.Sign sign) => Letters.Of(sign.Letter).Advance + (sign.IsBold ? BoldStep : 0);

    /// Returns how many letters there are, blanks among them.
    static int Place(List<Glyph> into, float width, float height, float size, float align, bool isRim)
    {
        int number = 0;
        float scale = size / Letters.SpriteSize;
        for (int row = 0; row < lines.Count; row++)
        {
            var line = lines[row];
            float x = (-width / 2 + (width - line.Width) * align) * size;
            float baseline = (height / 2 - (row + 0.5f) * Letters.LineHeight - Letters.Middle) * size;
            for (int i = line.First; i < line.End; i++, number++)
            {
                var sign = signs[i];
                var letter = Letters.Of(sign.Letter);
                if ((isRim ? letter.Line : letter.Body) is { } sprite)
                    for (int copy = sign.IsBold ? 1 : 0; copy >= 0; copy--)
                        into.Add(new Glyph(sprite, x + copy * BoldStep * size - sprite.Pivot.X * scale, baseline + sprite.Pivot.Y * scale,
                            sprite.Size.X * scale, sprite.Size.Y * scale, sign.Color, isRim, number));
                float next = x + Advance(sign) * size;
                if (sign.IsStruck && !isRim)
                    into.Add(new Glyph(Sprites.White, x, baseline + (Letters.Middle + 0.01f) * size, next - x,
                        MathF.Max(2, size * 0.08f), sign.Color, false, number));
                x = next;
            }
        }
        return number;
    }
}
