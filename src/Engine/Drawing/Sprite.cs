namespace Engine;

/// <summary>
/// An image on a <see cref="Engine.Page"/>. The parameters are in pixels of the page. The properties without "OnPage"
/// in their names are in pixels of the game's screen, which has 1536 x 2048 of them.
/// </summary>
/// <param name="pixelDensity">The number of pixels on the page for one pixel on the screen, in each direction.</param>
public sealed class Sprite(
    string name, Page page, Vector2 positionOnPage, Vector2 sizeOnPage, Vector2 pivot, float border, float pixelDensity)
{
    /// <summary>The number of pixels for one unit of the game world.</summary>
    public const float PixelsPerUnit = 200;

    public string Name => name;
    public Page Page => page;

    /// <summary>The top left corner of the sprite on its page, in pixels of the page.</summary>
    public Vector2 PositionOnPage => positionOnPage;
    public Vector2 SizeOnPage => sizeOnPage;
    public float PixelDensity => pixelDensity;

    public Vector2 Size { get; } = sizeOnPage / pixelDensity;

    /// <summary>The point that is drawn at the position of the object, in pixels from the top left corner.</summary>
    public Vector2 Pivot { get; } = pivot / pixelDensity;

    /// <summary>The width of the border, which is not stretched when the sprite is stretched.</summary>
    public float Border { get; } = border / pixelDensity;

    /// <summary>Returns the sprite with this name.</summary>
    public static implicit operator Sprite(string name) => Sprites.Get(name);

    public override string ToString() => name;
}

/// <summary>A texture atlas: an image with many sprites, which are loaded together.</summary>
public sealed class Page(string name)
{
    public string Name => name;

    /// <summary>The last frame in which the page was drawn or preloaded. -1 if it was never needed.</summary>
    public long LastNeededFrame = -1;

    /// <summary>
    /// True if the page is a placeholder for a sprite that doesn't exist. The window shows the sprite's name.
    /// </summary>
    public bool IsMissing { get; init; }

    /// <summary>The width and the packed colors of an image that was created by the running game, or null.</summary>
    public (int Width, uint[] Colors)? GeneratedImage { get; init; }

    /// <summary>
    /// The texture on the graphics card, or null if it is not loaded. Its type depends on the window.
    /// </summary>
    public object? Texture;

    /// <summary>
    /// Loads the page before it is needed. It counts as needed one frame ago, so that pages that are visible now are
    /// loaded first.
    /// </summary>
    public void Preload() => LastNeededFrame = Math.Max(Time.FrameCount - 1, 0);
}
