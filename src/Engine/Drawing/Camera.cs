namespace Engine;

/// What a screen shows of the scene: everything below it in the tree, or, for the main one, all that has no camera above it.
public sealed class Camera : Component
{
    /// The screen that all pictures are made for. The window scales it.
    public const float ScreenWidth = 1536, ScreenHeight = 2048, Aspect = ScreenWidth / ScreenHeight;

    public static Camera? Main { get; private set; }

    /// Half the height of the view, in units.
    public float Size = 5;

    /// Higher ones draw over lower ones.
    public float Depth;
    public bool IsMain;

    /// The shares of the screen's width and height that it fills, around the middle. It draws nothing beyond.
    public Vector2 Viewport = Vector2.One;

    /// The same in pixels.
    public Vector2 SizeInPixels => Viewport * Screen;

    /// What is left of the screen at each side.
    internal Vector2 Margins => (Screen - SizeInPixels) / 2;

    static Vector2 Screen => new(ScreenWidth, ScreenHeight);

    protected internal override void OnCreate()
    {
        if (IsMain) Main = this;
    }

    public float Height => Size * 2;
    public float Width => Height * Aspect * Viewport.X / Viewport.Y;

    /// Pixels of the screen for a unit.
    public float Zoom => SizeInPixels.Y / Height;

    /// The screen's origin is at the lower left; of the viewport it is too, and its far corner is (1, 1).
    public Vector3 WorldToViewport(Vector3 world) => new(
        (world.X - Transform.Position.X) / Width + 0.5f, (world.Y - Transform.Position.Y) / Height + 0.5f, world.Z - Transform.Position.Z);

    public Vector3 ViewportToWorld(Vector3 viewport) => new(
        (viewport.X - 0.5f) * Width + Transform.Position.X, (viewport.Y - 0.5f) * Height + Transform.Position.Y, viewport.Z + Transform.Position.Z);

    public Vector3 ScreenToWorld(Vector2 screen) => ViewportToWorld(new Vector3((screen - Margins) / SizeInPixels, -Transform.Position.Z));

    public Vector2 WorldToScreen(Vector3 world) =>
        WorldToViewport(world) is var view ? Margins + new Vector2(view.X, view.Y) * SizeInPixels : default;

    /// The part of the world that is seen.
    public Bounds VisibleBounds => new(Transform.Position with { Z = 0 }, new Vector3(Width / 2, Height / 2, 0));
}
