namespace Tormalyn;

/// <summary>Measures widgets in world units and keeps them on the screen.</summary>
public static class OviExtentions
{
    static Camera? uiCamera;

    /// <summary>The camera that shows the user interface.</summary>
    internal static Camera UICamera => uiCamera.Exists() ? uiCamera : uiCamera = World.Get<Camera>("UI Root/Camera");

    public static Vector2 GetMidBottom(this Widget widget)
    {
        var corners = widget.Corners;
        return corners[0].MidPoint(corners[3]).Vec2();
    }

    public static Vector2 GetMidTop(this Widget widget)
    {
        var corners = widget.Corners;
        return corners[1].MidPoint(corners[2]).Vec2();
    }

    public static Vector2 GetWorldSize(this Widget widget) => widget.Bounds.Size.Vec2();
    public static Bounds GetWorldBounds(this Widget widget) => widget.Bounds;

    /// <summary>
    /// Moves a widget back onto the screen if a part of it is outside. The padding is its distance from the edge
    /// afterwards.
    /// </summary>
    public static void ClampWithinCamBounds(this Widget widget, float paddingX, float paddingY)
    {
        widget.ClampWithinCamXBounds(paddingX);
        widget.ClampWithinCamYBounds(paddingY);
    }

    public static void ClampWithinCamXBounds(this Widget widget, float padding)
    {
        var bounds = widget.Bounds;
        var screen = UICamera.VisibleBounds;
        float? newX = GetCenterInside(bounds.Min.X, bounds.Max.X, screen.Min.X, screen.Max.X, padding);
        if (newX is not null) ZelkUtils.SetX(widget.Transform, newX.Value);
    }

    public static void ClampWithinCamYBounds(this Widget widget, float padding)
    {
        var bounds = widget.Bounds;
        var screen = UICamera.VisibleBounds;
        float? newY = GetCenterInside(bounds.Min.Y, bounds.Max.Y, screen.Min.Y, screen.Max.Y, padding);
        if (newY is not null) ZelkUtils.SetY(widget.Transform, newY.Value);
    }

    /// <summary>
    /// Returns the center that a widget needs to be inside the screen, or null if it is inside already. Works on one
    /// axis.
    /// </summary>
    static float? GetCenterInside(float min, float max, float screenMin, float screenMax, float padding)
    {
        float halfSize = (max - min) / 2;
        if (min < screenMin) return screenMin + halfSize + padding;
        if (max > screenMax) return screenMax - halfSize - padding;
        return null;
    }
}
