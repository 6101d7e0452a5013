namespace Tormalyn;

/// <summary>The place of a widget in the world, and how it is kept on the screen.</summary>
public static class OviExtentions
{
    static Camera? uiCamera;

    /// <summary>The camera that shows the interface.</summary>
    internal static Camera UICamera => uiCamera.Exists() ? uiCamera : uiCamera = World.Get<Camera>("UI Root/Camera");

    public static Vector2 GetMidBottom(this Widget widget) =>
        widget.Corners is var corners ? corners[0].MidPoint(corners[3]).Vec2() : default;
    public static Vector2 GetMidTop(this Widget widget) => widget.Corners is var corners ? corners[1].MidPoint(corners[2]).Vec2() : default;
    public static Vector2 GetWorldSize(this Widget widget) => widget.Bounds.Size.Vec2();
    public static Bounds GetWorldBounds(this Widget widget) => widget.Bounds;

    /// <summary>Moves it only along the side on which it sticks out.</summary>
    public static void ClampWithinCamBounds(this Widget widget, float paddingX, float paddingY)
    {
        widget.ClampWithinCamXBounds(paddingX);
        widget.ClampWithinCamYBounds(paddingY);
    }

    public static void ClampWithinCamXBounds(this Widget widget, float padding)
    {
        var (box, view) = (widget.Bounds, UICamera.VisibleBounds);
        if (Inside(box.Min.X, box.Max.X, view.Min.X, view.Max.X, padding) is { } x) ZelkUtils.SetX(widget.Transform, x);
    }

    public static void ClampWithinCamYBounds(this Widget widget, float padding)
    {
        var (box, view) = (widget.Bounds, UICamera.VisibleBounds);
        if (Inside(box.Min.Y, box.Max.Y, view.Min.Y, view.Max.Y, padding) is { } y) ZelkUtils.SetY(widget.Transform, y);
    }

    /// <summary>Where the middle has to be, or nothing when it may stay.</summary>
    static float? Inside(float low, float high, float viewLow, float viewHigh, float padding)
    {
        float half = (high - low) / 2;
        return low < viewLow ? viewLow + half + padding : high > viewHigh ? viewHigh - half - padding : null;
    }
}
