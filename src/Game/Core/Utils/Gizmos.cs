namespace Tormalyn;

/// <summary>
/// Lines and icons that show invisible properties to developers, such as the edges of a camera. They are only drawn
/// while <see cref="LineDrawer"/> and <see cref="IconDrawer"/> are set.
/// </summary>
public static class Gizmos
{
    public static Color Color = Color.White;

    /// <summary>Draws a line between two points.</summary>
    public static Action<Vector3, Vector3, Color>? LineDrawer;

    /// <summary>Draws the sprite with the given name over a part of the world.</summary>
    public static Action<Bounds, string, Color>? IconDrawer;

    public static bool IsEnabled => LineDrawer is not null;
}
