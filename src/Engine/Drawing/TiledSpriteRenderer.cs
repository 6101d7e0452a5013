namespace Engine;

/// <summary>
/// Covers everything that the camera shows with copies of a square sprite that scroll. Used for rain and fog.
/// </summary>
public sealed class TiledSpriteRenderer : Renderer
{
    Vector2 scrollPosition;

    public Sprite? Sprite;
    public Color Color = Color.White;

    /// <summary>The speed and direction in which the sprites scroll, in units per second.</summary>
    public Vector2 ScrollSpeed;
    public float Scale = 1;

    public override Bounds Bounds => Camera?.VisibleBounds ?? default;

    protected internal override void OnFrame() => scrollPosition += ScrollSpeed * Time.DeltaTime;

    protected internal override void Draw(DrawList list)
    {
        if (Sprite is null || Color.A <= 0) return;

        var visibleArea = Bounds;
        float unitsPerPixel = Scale / Sprite.PixelsPerUnit;
        float tileSize = Sprite.Size.X * unitsPerPixel;
        var pixelRight = new Vector2(unitsPerPixel, 0);
        var pixelUp = new Vector2(0, unitsPerPixel);
        float startX = GetFirstTileStart(visibleArea.Min.X, scrollPosition.X, tileSize);
        float startY = GetFirstTileStart(visibleArea.Min.Y, scrollPosition.Y, tileSize);
        for (float x = startX; x < visibleArea.Max.X; x += tileSize)
        {
            for (float y = startY; y < visibleArea.Max.Y; y += tileSize)
            {
                list.Add(Sprite, new Vector2(x, y), pixelRight, pixelUp, 0, Sprite.Size.Y, Sprite.Size.X, Sprite.Size.Y,
                    Sprite.PositionOnPage, Sprite.SizeOnPage, Color);
            }
        }
    }

    /// <summary>
    /// Returns the left or lower edge of the first visible tile. <paramref name="edge"/> is the same edge of the
    /// visible area, and lies within this tile.
    /// </summary>
    static float GetFirstTileStart(float edge, float scrollPosition, float tileSize)
    {
        // In C#, the remainder of a negative number is negative. Adding the tile size makes it positive.
        float remainder = (edge - scrollPosition) % tileSize;
        float hiddenPart = (remainder + tileSize) % tileSize;
        return edge - hiddenPart;
    }
}
