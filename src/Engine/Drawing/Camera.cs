namespace Engine;

/// <summary>
/// Shows its own object with all descendants. The main camera shows all objects that no other camera shows.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>
    /// The size of the game's screen in pixels. All sprites are made for this size; the window scales the whole screen.
    /// </summary>
    public const float ScreenWidth = 1536, ScreenHeight = 2048, Aspect = ScreenWidth / ScreenHeight;

    public static Camera? Main { get; private set; }

    /// <summary>Half the height of the visible area, in units.</summary>
    public float Size = 5;

    /// <summary>Cameras with a higher depth draw over the others.</summary>
    public float Depth;
    public bool IsMain;

    /// <summary>
    /// The size of the part of the screen that the camera draws on, as fractions of the screen's size. This part is in
    /// the middle of the screen.
    /// </summary>
    public Vector2 Viewport = Vector2.One;

    public Vector2 SizeInPixels => Viewport * ScreenSize;

    /// <summary>
    /// The distances in pixels from the edges of the screen to the viewport, horizontally and vertically.
    /// </summary>
    internal Vector2 Margins => (ScreenSize - SizeInPixels) / 2;

    static Vector2 ScreenSize => new(ScreenWidth, ScreenHeight);

    protected internal override void OnCreate()
    {
        if (IsMain) Main = this;
    }

    /// <summary>The height of the visible area, in units.</summary>
    public float Height => Size * 2;

    /// <summary>The width of the visible area, in units.</summary>
    public float Width => Height * Aspect * Viewport.X / Viewport.Y;

    /// <summary>The number of pixels on the screen for one unit.</summary>
    public float Zoom => SizeInPixels.Y / Height;

    /// <summary>The visible area in world coordinates.</summary>
    public Bounds VisibleBounds => new(Transform.Position with { Z = 0 }, new Vector3(Width / 2, Height / 2, 0));

    /// <summary>
    /// Converts a position in the world to viewport coordinates, which go from (0, 0) at the lower left to (1, 1) at
    /// the upper right.
    /// </summary>
    public Vector3 WorldToViewport(Vector3 world)
    {
        var distance = world - Transform.Position;
        return new Vector3(distance.X / Width + 0.5f, distance.Y / Height + 0.5f, distance.Z);
    }

    public Vector3 ViewportToWorld(Vector3 viewport)
    {
        var distance = new Vector3((viewport.X - 0.5f) * Width, (viewport.Y - 0.5f) * Height, viewport.Z);
        return distance + Transform.Position;
    }

    /// <summary>Converts pixels from the lower left corner of the screen to a position in the world.</summary>
    public Vector3 ScreenToWorld(Vector2 screen) =>
        ViewportToWorld(new Vector3((screen - Margins) / SizeInPixels, -Transform.Position.Z));

    /// <summary>Converts a position in the world to pixels from the lower left corner of the screen.</summary>
    public Vector2 WorldToScreen(Vector3 world)
    {
        var viewport = WorldToViewport(world);
        return Margins + new Vector2(viewport.X, viewport.Y) * SizeInPixels;
    }
}
