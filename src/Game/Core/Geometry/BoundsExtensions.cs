namespace Tormalyn;

/// <summary>A rectangle, given by its position and size.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height);

public static class BoundsExtensions
{
    public static Bounds SetCenter(this Bounds b, Vector3 newCenter) => b with { Center = newCenter };

    public static Vector2 RandomPointWithinBounds(this Bounds b) => b.Center.Vec2().RandomXYOffset(b.Extents.Vec2());

    public static Vector2 ClampedPositionInBounds(this Bounds b, Vector2 v) =>
        Vector2.Clamp(v, b.Min.Vec2(), b.Max.Vec2());

    /// <summary>
    /// Returns the point unchanged if it is inside the bounds. Otherwise moves it inside, <paramref name="padding"/>
    /// away from the edge.
    /// </summary>
    public static Vector2 ClampedPositionInBounds(this Bounds b, Vector2 v, float padding)
    {
        var clamped = b.ClampedPositionInBounds(v);
        Vector2 inward = new(MathF.Sign(clamped.X - v.X), MathF.Sign(clamped.Y - v.Y));
        return clamped + inward * padding;
    }

    /// <summary>Converts the bounds. The position of the result is their center, not a corner.</summary>
    public static Rect ToRect(this Bounds b) => new(b.Center.X, b.Center.Y, b.Size.X, b.Size.Y);
}
