namespace Tormalyn;

/// <summary>The visible area of a camera, and the world position under a point of the screen.</summary>
public static partial class ZelkUtils
{
    public static float CamToWorldMinX(Camera camera) => camera.VisibleBounds.Min.X;
    public static float CamToWorldMinY(Camera camera) => camera.VisibleBounds.Min.Y;
    public static float CamToWorldMaxX(Camera camera) => camera.VisibleBounds.Max.X;
    public static float CamToWorldMaxY(Camera camera) => camera.VisibleBounds.Max.Y;
    public static float CamWorldWidth(Camera camera) => camera.Width;
    public static float CamWorldHeight(Camera camera) => camera.Height;

    public static bool IsVisibleFrom(Renderer renderer, Camera camera) =>
        camera.VisibleBounds.Overlaps(renderer.Bounds);

    /// <summary>
    /// Returns the world position under a point of the screen if there is a collider, otherwise (0, 0, 0).
    /// </summary>
    public static Vector3 ConvertMouseTouchToWorld(Vector2 screenPosition)
    {
        var position = Camera.Main!.ScreenToWorld(screenPosition);
        bool hitsCollider = World.Objects
            .SelectMany(root => root.All<Collider>())
            .Any(collider => collider.Bounds.Contains(position));
        return hitsCollider ? position : Vector3.Zero;
    }
}
