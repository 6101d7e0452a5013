namespace Tormalyn;

/// <summary>The part of the world that a camera sees.</summary>
public static class ZelkCameraExtensions
{
    /// <summary>The place in this camera's world under the pointer.</summary>
    public static Vector3 GetWorldMouse(this Camera camera) => camera.ScreenToWorld(Input.PointerPosition);

    public static float ToWorldMinX(this Camera camera) => camera.VisibleBounds.Min.X;
    public static float ToWorldMinY(this Camera camera) => camera.VisibleBounds.Min.Y;
    public static float ToWorldMaxX(this Camera camera) => camera.VisibleBounds.Max.X;
    public static float ToWorldMaxY(this Camera camera) => camera.VisibleBounds.Max.Y;
    public static float WorldWidth(this Camera camera) => camera.Width;
    public static float WorldHeight(this Camera camera) => camera.Height;
    public static Vector2 WorldCenter(this Camera camera) => camera.VisibleBounds.Center.Vec2();
    public static Vector2 TopMiddle(this Camera camera) => new(camera.VisibleBounds.Center.X, camera.VisibleBounds.Max.Y);
    public static Bounds GetWorldBounds(this Camera camera) => camera.VisibleBounds;
    public static Bounds GetCameraBounds(this Camera camera, float aspect) => camera.VisibleBounds;
    public static float GetScreenUnitsPerWorldUnit(this Camera camera) => camera.Zoom;

    /// <summary>Shows it at 16:9, with bars at two sides.</summary>
    public static void SetAspect(this Camera camera)
    {
        float share = Camera.Aspect / (16f / 9);
        camera.Viewport = share < 1 ? new(1, share) : new(1 / share, 1);
    }
}
