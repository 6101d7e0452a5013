namespace Tormalyn;

/// <summary>What a camera sees, and what lies under a point of the screen.</summary>
public static partial class ZelkUtils
{
    public static float CamToWorldMinX(Camera camera) => camera.VisibleBounds.Min.X;
    public static float CamToWorldMinY(Camera camera) => camera.VisibleBounds.Min.Y;
    public static float CamToWorldMaxX(Camera camera) => camera.VisibleBounds.Max.X;
    public static float CamToWorldMaxY(Camera camera) => camera.VisibleBounds.Max.Y;
    public static float CamWorldWidth(Camera camera) => camera.Width;
    public static float CamWorldHeight(Camera camera) => camera.Height;

    public static bool IsVisibleFrom(Renderer renderer, Camera camera) => camera.VisibleBounds.Overlaps(renderer.Bounds);

    /// <summary>
    /// The place under a point of the screen when something to touch lies there, otherwise the middle of the world.
    /// </summary>
    public static Vector3 ConvertMouseTouchToWorld(Vector2 screenPosition)
    {
        var place = Camera.Main!.ScreenToWorld(screenPosition);
        return World.Objects.SelectMany(root => root.All<Collider>()).Any(collider => collider.Bounds.Contains(place))
            ? place
            : Vector3.Zero;
    }
}
