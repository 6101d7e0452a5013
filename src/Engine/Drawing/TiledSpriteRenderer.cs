namespace Engine;

/// <summary>
/// A square picture that repeats in all directions over the whole view, and drifts. Weather is made of it.
/// </summary>
public sealed class TiledSpriteRenderer : Renderer
{
    Vector2 shift;

    public Sprite? Sprite;
    public Color Color = Color.White;

    /// <summary>Units a second.</summary>
    public Vector2 ScrollSpeed;
    public float Scale = 1;

    public override Bounds Bounds => Camera?.VisibleBounds ?? default;

    protected internal override void OnFrame() => shift += ScrollSpeed * Time.DeltaTime;

    protected internal override void Draw(DrawList list)
    {
        if (Sprite is null || Color.A <= 0) return;
        var view = Bounds;
        float step = Scale / Sprite.PixelsPerUnit, side = Sprite.Size.X * step;
        for (float x = First(view.Min.X, shift.X, side); x < view.Max.X; x += side)
            for (float y = First(view.Min.Y, shift.Y, side); y < view.Max.Y; y += side)
                list.Add(Sprite, new Vector2(x, y), new Vector2(step, 0), new Vector2(0, step), 0, Sprite.Size.Y,
                    Sprite.Size.X, Sprite.Size.Y, Sprite.PositionOnPage, Sprite.SizeOnPage, Color);
    }

    /// <summary>The last place at or before the edge where a tile begins.</summary>
    static float First(float edge, float shift, float side) => edge - ((edge - shift) % side + side) % side;
}
