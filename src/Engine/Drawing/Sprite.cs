namespace Engine;

/// <summary>
/// One picture on a page of the sheets. Sizes count in pixels of a screen 1536 x 2048, 200 of which are a unit of the
/// world.
/// </summary>
public sealed class Sprite(string name, Page page, Vector2 at, Vector2 pixels, Vector2 pivot, float border, float fineness)
{
    public const float PixelsPerUnit = 200;

    public string Name => name;
    public Page Page => page;

    /// <summary>Where it lies on its page, in pixels of the page.</summary>
    public Vector2 PositionOnPage => at;
    public Vector2 SizeOnPage => pixels;

    /// <summary>How many pixels of the page there are for each one of the screen.</summary>
    public float PixelDensity => fineness;

    public Vector2 Size { get; } = pixels / fineness;

    /// <summary>The point that is put where the object is, from the top left.</summary>
    public Vector2 Pivot { get; } = pivot / fineness;

    /// <summary>The edge that keeps its width when the picture is stretched.</summary>
    public float Border { get; } = border / fineness;

    public static implicit operator Sprite(string name) => Sprites.Get(name);

    public override string ToString() => name;
}

/// <summary>
/// A sheet of sprites that is loaded as one. <see cref="LastNeededFrame"/> tells the window when it was last wanted.
/// </summary>
public sealed class Page(string name)
{
    public string Name => name;
    public long LastNeededFrame = -1;

    /// <summary>There is no such picture. In its place stands a tile with its name.</summary>
    public bool IsMissing { get; init; }

    /// <summary>
    /// For a page that is made while the game runs: its width, and its packed colors row by row from the top.
    /// </summary>
    public (int Width, uint[] Colors)? GeneratedImage { get; init; }

    /// <summary>What the window keeps for it, or none while it is not there.</summary>
    public object? Texture;

    /// <summary>
    /// Has it loaded before it is first seen, but after what is seen now: that was asked for a frame later.
    /// </summary>
    public void Preload() => LastNeededFrame = Math.Max(Time.FrameCount - 1, 0);
}
