namespace Engine;

/// One picture on a page of the sheets. Sizes count in pixels of a screen 1536 x 2048, 200 of which are a unit of the world.
public sealed class Sprite(string name, Page page, Vector2 at, Vector2 pixels, Vector2 pivot, float border, float fineness)
{
    public const float PixelsPerUnit = 200;

    public string Name => name;
    public Page Page => page;

    /// Where it lies on its page, in pixels of the page.
    public Vector2 PositionOnPage => at;
    public Vector2 SizeOnPage => pixels;

    /// How many pixels of the page there are for each one of the screen.
    public float PixelDensity => fineness;

    public Vector2 Size { get; } = pixels / fineness;

    /// The point that is put where the object is, from the top left.
    public Vector2 Pivot { get; } = pivot / fineness;

    /// The edge that keeps its width when the picture is stretched.
    public float Border { get; } = border / fineness;

    public static implicit operator Sprite(string name) => Sprites.Get(name);

    public override string ToString() => name;
}

/// A sheet of sprites that is loaded as one. `Asked` tells the window when it was last wanted.
public sealed class Page(string name)
{
    public string Name => name;
    public long LastNeededFrame = -1;

    /// There is no such picture. In its place stands a tile with its name.
    public bool IsMissing { get; init; }

    /// For a page that is made while the game runs: its width, and its packed colours row by row from the top.
    public (int Width, uint[] Colors)? GeneratedImage { get; init; }

    /// What the window keeps for it, or none while it is not there.
    public object? Texture;

    /// Has it loaded before it is first seen, but after what is seen now: that was asked for a frame later.
    public void Preload() => LastNeededFrame = Math.Max(Time.FrameCount - 1, 0);
}
