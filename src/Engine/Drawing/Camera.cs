namespace Engine;

/// <summary>
/// What a screen shows of the scene: everything below it in the tree, or, for the main one, all that has no camera
/// above it.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>The screen that all pictures are made for. The window scales it.</summary>
    public const float ScreenWidth = 1536, ScreenHeight = 2048, Aspect = ScreenWidth / ScreenHeight;

    public static Camera? Main { get; private set; }

    /// <summary>Half the height of the view, in units.</summary>
    public float Size = 5;

    /// <summary>Higher ones draw over lower ones.</summary>
    public float Depth;
    public bool IsMain;

    /// <summary>
    /// The shares of the screen's width and height that it fills, around the middle. It draws nothing beyond.
    /// </summary>
    public Vector2 Viewport = Vector2.One;

    /// <summary>The same in pixels.</summary>
    public Vector2 SizeInPixels => Viewport * Screen;

    /// <summary>What is left of the screen at each side.</summary>
    internal Vector2 Margins => (Screen - SizeInPixels) / 2;

    static Vector2 Screen => new(ScreenWidth, ScreenHeight);

    protected internal override void OnCreate()
    {
        if (IsMain) Main = this;
    }

    public float Height => Size * 2;
    public float Width => Height * Aspect * Viewport.X / Viewport.Y;

    /// <summary>Pixels of the screen for a unit.</summary>
    public float Zoom => SizeInPixels.Y / Height;

    /// <summary>
    /// The screen's origin is at the lower left; of the viewport it is too, and its far corner is (1, 1).
    /// </summary>
    public Vector3 WorldToViewport(Vector3 world) => new(
        (world.X - Transform.Position.X) / Width + 0.5f, (world.Y - Transform.Position.Y) / Height + 0.5f, world.Z - Transform.Position.Z);

    public Vector3 ViewportToWorld(Vector3 viewport) => new(
        (viewport.X - 0.5f) * Width + Transform.Position.X, (viewport.Y - 0.5f) * Height + Transform.Position.Y, viewport.Z + Transform.Position.Z);

    public Vector3 ScreenToWorld(Vector2 screen) => ViewportToWorld(new Vector3((screen - Margins) / SizeInPixels, -Transform.Position.Z));

    public Vector2 WorldToScreen(Vector3 world) =>
        WorldToViewport(world) is var view ? Margins + new Vector2(view.X, view.Y) * SizeInPixels : default;

    /// <summary>The part of the world that is seen.</summary>
    public Bounds VisibleBounds => new(Transform.Position with { Z = 0 }, new Vector3(Width / 2, Height / 2, 0));
}
