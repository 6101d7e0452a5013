namespace Engine;

/// A sprite on a screen. A frame keeps the width of its border at every size; anything else is stretched.
public class Picture : Widget
{
    string name = "";
    Sprite? sprite;

    /// The part of it that is seen, from 0 to 1. Values beyond are kept and count as the nearest.
    public float FillAmount = 1;
    public Fill Fill;
    public bool FlipX, FlipY;

    /// Shown as large as fits into its box without being distorted, whatever sprite it gets.
    public bool KeepsShape;

    /// Pushes the drawing sideways behind its box, in shares of the width. At 1 it has left to the left, at -1 to the right.
    public float Slide;

    /// No name shows nothing. A new name keeps the size, except that the first one gives it when there is none.
    public string SpriteName
    {
        get => name;
        set
        {
            if (name == value) return;
            name = value ?? "";
            sprite = name == "" ? null : Sprites.Get(name);
            if (sprite is not null && Width == 0 && Height == 0) SetNaturalSize();
        }
    }

    public Sprite? Sprite => sprite;

    /// Takes the size that the sprite was drawn in.
    public void SetNaturalSize()
    {
        if (sprite is not null) (Width, Height) = ((int)MathF.Round(sprite.Size.X), (int)MathF.Round(sprite.Size.Y));
    }

    protected internal override void Draw(DrawList list)
    {
        float amount = Math.Clamp(FillAmount, 0, 1);
        if (sprite is null || amount <= 0 || Width <= 0 || Height <= 0 || !Prepare(list, out var frame)) return;

        var (low, size) = (Low, Size);
        if (KeepsShape)
        {
            var whole = sprite.Size * MathF.Min(size.X / sprite.Size.X, size.Y / sprite.Size.Y);
            (low, size) = (low + (size - whole) / 2, whole);
        }
        if (FlipX || FlipY)
        {
            var middle = low + size / 2;
            frame = frame with { At = frame.Point(middle), Across = FlipX ? -frame.Across : frame.Across, Up = FlipY
                ? -frame.Up
                : frame.Up };
            low = -size / 2;
        }
        if (amount < 1 && Fill >= Fill.Clockwise) { DrawRing(list, frame, low, size, amount); return; }

        // What is left of it, in shares of the box from its top left.
        var (from, part) = Fill switch
        {
            Fill.Right => (Vector2.Zero, new Vector2(amount, 1)),
            Fill.Left => (new Vector2(1 - amount, 0), new Vector2(amount, 1)),
            Fill.Up => (new Vector2(0, 1 - amount), new Vector2(1, amount)),
            Fill.Down => (Vector2.Zero, new Vector2(1, amount)),
            _ => (Vector2.Zero, Vector2.One),
        };
        if (Slide != 0)
        {
            float left = MathF.Max(from.X, -Slide), right = MathF.Min(from.X + part.X, 1 - Slide);
            if (right <= left) return;
            (from.X, part.X) = (left, right - left);
        }
        var corner = new Vector2(low.X + size.X * from.X, low.Y + size.Y * (1 - from.Y));
        var rest = size * part;
        if (sprite.Border > 0)
            list.StretchPixels(sprite, frame.Point(corner + new Vector2(rest.X, -rest.Y) / 2),
                frame.Across, frame.Up, rest, frame.Color, Look);
        else
            list.Add(sprite, frame.At, frame.Across, frame.Up, corner.X, corner.Y, rest.X, rest.Y,
                sprite.At + sprite.Pixels * (from + new Vector2(Slide, 0)), sprite.Pixels * part, frame.Color, Look);
    }

    /// A slice of cake from the top, cut at the corners of the box.
    void DrawRing(DrawList list, in Frame frame, Vector2 low, Vector2 size, float amount)
    {
        float start = Fill == Fill.Clockwise ? 0 : 1 - amount, end = start + amount;
        Span<Vector2> place = stackalloc Vector2[4], source = stackalloc Vector2[4];
        for (int side = 0; side < 5; side++)
        {
            // The sides between the corners, which lie at an eighth, three eighths and so on.
            float a = MathF.Max(start, side * 0.25f - 0.125f), b = MathF.Min(end, side * 0.25f + 0.125f);
            if (b <= a) continue;
            for (int i = 0; i < 4; i++)
            {
                var share = i == 0 ? new Vector2(0.5f) : OnEdge(i == 1 ? a : b);
                place[i] = list.OnScreen(frame.Point(new Vector2(low.X + size.X * share.X, low.Y + size.Y * (1 - share.Y))));
                source[i] = sprite!.At + sprite.Pixels * share;
            }
            list.Add(sprite!.Page, place, source, frame.Color, Look);
        }
    }

    /// Where a hand that has gone a share of its way round meets the edge, from the top left.
    static Vector2 OnEdge(float turn)
    {
        var (x, y) = Turn.SinCos(turn * MathF.Tau);
        float reach = 0.5f / MathF.Max(MathF.Abs(x), MathF.Abs(y));
        return new Vector2(0.5f + x * reach, 0.5f - y * reach);
    }
}

/// Which way a picture grows with its fill amount: along a line, or round like a clock's hand from the top.
public enum Fill { Right, Left, Up, Down, Clockwise, CounterClockwise }
