namespace Tormalyn;

/// <summary>
/// Lines and marks that only developers see. Nothing is drawn, or even worked out, until somebody takes them.
/// </summary>
public static class Gizmos
{
    public static Color Color = Color.White;

    public static Action<Vector3, Vector3, Color>? LineDrawer;

    /// <summary>A picture by its name, on a box in the world.</summary>
    public static Action<Bounds, string, Color>? IconDrawer;

    public static bool IsEnabled => LineDrawer is not null;
}
