namespace Engine;

/// Text on a screen. It is broken into lines and made smaller until it fits its box, so it never sticks out.
/// Without a height it keeps its own lines, without a width it is as wide as they are.
public sealed class Label : Widget
{
    /// All that the place of the letters depends on.
    record struct Setting(string Text, int FontSize, int Width, int Height, bool Grows, Align Align,
        Pivot Pivot, bool IsOutlined, int Edition);

    /// All else that the look of it depends on.
    readonly record struct Ink(Frame Frame, Color Outline, float Thickness, int Shown, Look Look);

    readonly List<Glyph> glyphs = [];
    Setting set;
    Ink ink;
    Print? print;
    (Vector2 Size, float FontSize, int Lines, int Letters) laid;

    public string Text = "";
    public int FontSize = 40;

    /// The colour of the line around the letters; a clear one draws none.
    public Color Outline = Color.Clear;

    /// How thick the letters seem, in shares of their size: the line around them shows so far below them too.
    public float Thickness;

    /// Where its lines stand in the box; from top to bottom the pivot decides.
    public Align Align;

    /// Becomes as tall as its text needs at its full size, instead of making it fit.
    public bool Grows;

    /// How many letters are seen, for a text that is being typed. Below zero, all.
    public int Shown = -1;

    /// The letters of the text, without its codes and the breaks between lines.
    public int Length => Laid.Letters;

    /// The text's own width and height as it stands.
    public Vector2 TextSize => Laid.Size;

    /// What it was shrunk to; the font size when there was room.
    public float ShownSize => Laid.FontSize;

    public int Lines => Laid.Lines;

    public override Vector2 Size => Width > 0 && Height > 0 && !Grows ? new(Width, Height)
        : TextSize is var text ? new(Width > 0 ? Width : text.X, Height > 0 && !Grows ? Height : text.Y) : default;

    /// The text as it stands, set anew when something about it has changed.
    (Vector2 Size, float FontSize, int Lines, int Letters) Laid
    {
        get
        {
            Set();
            return laid;
        }
    }

    void Set()
    {
        var now = new Setting(Text ?? "", FontSize, Width, Height, Grows, Align, Pivot, Outline.A > 0, Letters.Edition);
        if (now == set) return;
        set = now;
        ink = default;
        var room = new Vector2(Width, Grows ? 0 : Height);
        float x = Align switch { Align.Left => 0, Align.Center => 0.5f, Align.Right => 1, _ => Pivot.Share().X };
        laid = Typesetter.Set(now.Text, FontSize, room, wraps: Height > 0 || Grows, x, now.IsOutlined, glyphs);

        // The letters were set around the middle of the text; the box lies around the pivot.
        var box = Size;
        var share = Pivot.Share();
        var shift = new Vector2((0.5f - share.X) * box.X + (x - 0.5f) * (box.X - laid.Size.X),
            (0.5f - share.Y) * box.Y + (share.Y - 0.5f) * (box.Y - laid.Size.Y));
        for (int i = 0; i < glyphs.Count; i++) glyphs[i] = glyphs[i] with { X = glyphs[i].X + shift.X, Y = glyphs[i].Y + shift.Y };
    }

    protected internal override void Draw(DrawList list)
    {
        Set();
        if (glyphs.Count == 0 || !Prepare(list, out var frame)) return;
        var now = new Ink(frame, Outline, Thickness, Shown, Look);
        if (print is not null && now == ink && list.Shows(print))
        {
            list.Add(print);
            return;
        }
        int since = list.Corners.Length;
        Write(list, frame);
        ink = now;
        list.Take(print ??= new Print(), since);
    }

    void Write(DrawList list, in Frame frame)
    {
        bool isOnPaper = Outline.A == 0 && Color.Light < 0.5f;
        foreach (var glyph in glyphs)
        {
            if (Shown >= 0 && glyph.Number >= Shown) continue;
            // The line lies behind the letters too, so it has to fade faster not to darken them.
            var color = glyph.IsRim ? Outline with { A = Outline.A * frame.Color.A * frame.Color.A }
                : glyph.Color is { } own ? (isOnPaper ? own.AsInk : own) with { A = own.A * frame.Color.A } : frame.Color;
            if (glyph.IsRim && Thickness > 0) Add(list, frame, glyph, glyph.Y - Thickness * laid.FontSize, color);
            Add(list, frame, glyph, glyph.Y, color);
        }
    }

    void Add(DrawList list, in Frame frame, in Glyph glyph, float y, Color color) =>
        list.Add(glyph.Sprite, frame.At, frame.Across, frame.Up, glyph.X, y, glyph.Width, glyph.Height,
            glyph.Sprite.At, glyph.Sprite.Pixels, color, Look);
}

/// By default a text stands at the side where its pivot is.
public enum Align { ByPivot, Left, Center, Right }
