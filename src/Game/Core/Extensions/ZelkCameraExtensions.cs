namespace Tormalyn;

/// <summary>Extension methods that return the area that a camera shows, in world units.</summary>
public static class ZelkCameraExtensions
{
    /// <summary>Returns the world position under the mouse pointer or finger.</summary>
    public static Vector3 GetWorldMouse(this Camera camera) => camera.ScreenToWorld(Input.PointerPosition);

    public static float ToWorldMinX(this Camera camera) => camera.VisibleBounds.Min.X;
    public static float ToWorldMinY(this Camera camera) => camera.VisibleBounds.Min.Y;
    public static float ToWorldMaxX(this Camera camera) => camera.VisibleBounds.Max.X;
    public static float ToWorldMaxY(this Camera camera) => camera.VisibleBounds.Max.Y;
    public static float WorldWidth(this Camera camera) => camera.Width;
    public static float WorldHeight(this Camera camera) => camera.Height;
    public static Vector2 WorldCenter(this Camera camera) => camera.VisibleBounds.Center.Vec2();

    public static Vector2 TopMiddle(this Camera camera)
    {
        var bounds = camera.VisibleBounds;
        return new Vector2(bounds.Center.X, bounds.Max.Y);
    }

    public static Bounds GetWorldBounds(this Camera camera) => camera.VisibleBounds;
    public static Bounds GetCameraBounds(this Camera camera, float aspect) => camera.VisibleBounds;
    public static float GetScreenUnitsPerWorldUnit(this Camera camera) => camera.Zoom;

    /// <summary>Limits the camera to an aspect ratio of 16:9, with black bars on two sides of the screen.</summary>
    public static void SetAspect(this Camera camera)
    {
        const float targetAspect = 16f / 9;
        float ratio = Camera.Aspect / targetAspect;
        camera.Viewport = ratio < 1 ? new(1, ratio) : new(1 / ratio, 1);
    }
}
