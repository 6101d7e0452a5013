namespace Engine;

/// <summary>
/// A sprite on a screen, stretched to the widget's size. If the sprite has a border, the border keeps its width.
/// </summary>
public class Picture : Widget
{
    string name = "";
    Sprite? sprite;

    /// <summary>
    /// The fraction of the picture that is visible, from 0 to 1. Other values are stored, but drawn as 0 or 1.
    /// </summary>
    public float FillAmount = 1;

    /// <summary>The direction in which the visible part grows with <see cref="FillAmount"/>.</summary>
    public Fill Fill;
    public bool FlipX, FlipY;

    /// <summary>If true, the sprite is drawn as large as its proportions allow within the widget.</summary>
    public bool KeepsAspectRatio;

    /// <summary>
    /// Shifts the picture to the left, or to the right if negative, and cuts off the part that leaves the widget. 1 is
    /// the width of the widget.
    /// </summary>
    public float SlideOffset;

    /// <summary>
    /// The name of the sprite; "" shows nothing. A picture without a size gets the size of its first sprite.
    /// </summary>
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

    /// <summary>Sets <c>Width</c> and <c>Height</c> to the size of the sprite.</summary>
    public void SetNaturalSize()
    {
        if (sprite is null) return;
        Width = (int)MathF.Round(sprite.Size.X);
        Height = (int)MathF.Round(sprite.Size.Y);
    }

    protected internal override void Draw(DrawList list)
    {
        float amount = Math.Clamp(FillAmount, 0, 1);
        if (sprite is null || amount <= 0 || Width <= 0 || Height <= 0) return;
        if (!TryBeginDraw(list, out var placement)) return;

        var bottomLeft = BottomLeft;
        var size = Size;
        if (KeepsAspectRatio)
        {
            float scale = MathF.Min(size.X / sprite.Size.X, size.Y / sprite.Size.Y);
            var fittedSize = sprite.Size * scale;
            bottomLeft += (size - fittedSize) / 2;
            size = fittedSize;
        }
        if (FlipX || FlipY)
        {
            // Mirror the axes at the middle of the picture.
            placement = placement with
            {
                Origin = placement.ToWorld(bottomLeft + size / 2),
                PixelRight = FlipX ? -placement.PixelRight : placement.PixelRight,
                PixelUp = FlipY ? -placement.PixelUp : placement.PixelUp,
            };
            bottomLeft = -size / 2;
        }

        bool isRadial = Fill is Fill.Clockwise or Fill.CounterClockwise;
        if (isRadial && amount < 1) DrawRadial(list, placement, bottomLeft, size, amount);
        else DrawLinear(list, placement, bottomLeft, size, amount);
    }

    void DrawLinear(DrawList list, in Placement placement, Vector2 bottomLeft, Vector2 size, float amount)
    {
        // The visible part as fractions of the picture, from its top left corner.
        var (partStart, partSize) = Fill switch
        {
            Fill.Right => (Vector2.Zero, new Vector2(amount, 1)),
            Fill.Left => (new Vector2(1 - amount, 0), new Vector2(amount, 1)),
            Fill.Up => (new Vector2(0, 1 - amount), new Vector2(1, amount)),
            Fill.Down => (Vector2.Zero, new Vector2(1, amount)),
            _ => (Vector2.Zero, Vector2.One),
        };
        if (SlideOffset != 0)
        {
            float left = MathF.Max(partStart.X, -SlideOffset);
            float right = MathF.Min(partStart.X + partSize.X, 1 - SlideOffset);
            if (right <= left) return;
            partStart.X = left;
            partSize.X = right - left;
        }

        var topLeft = new Vector2(bottomLeft.X + size.X * partStart.X, bottomLeft.Y + size.Y * (1 - partStart.Y));
        var visibleSize = size * partSize;
        if (sprite!.Border > 0)
        {
            var center = topLeft + new Vector2(visibleSize.X, -visibleSize.Y) / 2;
            list.AddStretchedPixels(sprite, placement.ToWorld(center), placement.PixelRight, placement.PixelUp,
                visibleSize, placement.Color, Look);
        }
        else
        {
            var source = sprite.PositionOnPage + sprite.SizeOnPage * (partStart + new Vector2(SlideOffset, 0));
            list.Add(sprite, placement.Origin, placement.PixelRight, placement.PixelUp,
                topLeft.X, topLeft.Y, visibleSize.X, visibleSize.Y, source, sprite.SizeOnPage * partSize,
                placement.Color, Look);
        }
    }

    /// <summary>
    /// Draws the part that the hand of a clock has passed since 12 o'clock, in one piece for each side of the picture.
    /// </summary>
    void DrawRadial(DrawList list, in Placement placement, Vector2 bottomLeft, Vector2 size, float amount)
    {
        float start = Fill == Fill.Clockwise ? 0 : 1 - amount;
        float end = start + amount;
        Span<Vector2> corners = stackalloc Vector2[4];
        Span<Vector2> sources = stackalloc Vector2[4];
        for (int side = 0; side < 5; side++)
        {
            // A full turn of the hand is 1, so it points at the corners at 1/8, 3/8, 5/8 and 7/8.
            // The top side is drawn in two halves, first and last.
            float sideStart = MathF.Max(start, side * 0.25f - 0.125f);
            float sideEnd = MathF.Min(end, side * 0.25f + 0.125f);
            if (sideEnd <= sideStart) continue;
            for (int i = 0; i < 4; i++)
            {
                // Each piece is a triangle from the middle of the picture to one side. Its last corner is given twice.
                var point = i switch
                {
                    0 => new Vector2(0.5f),
                    1 => PointOnEdge(sideStart),
                    _ => PointOnEdge(sideEnd),
                };
                var pixel = new Vector2(bottomLeft.X + size.X * point.X, bottomLeft.Y + size.Y * (1 - point.Y));
                corners[i] = list.WorldToScreen(placement.ToWorld(pixel));
                sources[i] = sprite!.PositionOnPage + sprite.SizeOnPage * point;
            }
            list.Add(sprite!.Page, corners, sources, placement.Color, Look);
        }
    }

    /// <summary>
    /// Returns where the hand of a clock that has turned by <paramref name="turns"/> since 12 o'clock meets the edge of
    /// the picture, as fractions of its size from the top left corner.
    /// </summary>
    static Vector2 PointOnEdge(float turns)
    {
        var (sin, cos) = Rotations.SinCos(turns * MathF.Tau);
        float distance = 0.5f / MathF.Max(MathF.Abs(sin), MathF.Abs(cos));
        return new Vector2(0.5f + sin * distance, 0.5f - cos * distance);
    }
}

/// <summary>
/// The direction in which a picture grows with its <c>FillAmount</c>. <see cref="Clockwise"/> and
/// <see cref="CounterClockwise"/> start at the top, like the hand of a clock.
/// </summary>
public enum Fill { Right, Left, Up, Down, Clockwise, CounterClockwise }
