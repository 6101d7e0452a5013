namespace Tormalyn;

/// <summary>A box on the screen by its position and size.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height);

public static class BoundsExtensions
{
    public static Bounds SetCenter(this Bounds b, Vector3 newCenter) => b with { Center = newCenter };

    public static Vector2 RandomPointWithinBounds(this Bounds b) => b.Center.Vec2().RandomXYOffset(b.Extents.Vec2());

    public static Vector2 ClampedPositionInBounds(this Bounds b, Vector2 v) => Vector2.Clamp(v, b.Min.Vec2(), b.Max.Vec2());

    /// <summary>What lies outside comes further in by the padding.</summary>
    public static Vector2 ClampedPositionInBounds(this Bounds b, Vector2 v, float padding)
    {
        var inside = b.ClampedPositionInBounds(v);
        return inside + new Vector2(MathF.Sign(inside.X - v.X), MathF.Sign(inside.Y - v.Y)) * padding;
    }

    /// <summary>Its position is the middle of the box, not a corner.</summary>
    public static Rect ToRect(this Bounds b) => new(b.Center.X, b.Center.Y, b.Size.X, b.Size.Y);
}
