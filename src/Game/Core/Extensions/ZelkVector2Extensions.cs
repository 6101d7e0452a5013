namespace Tormalyn;

/// <summary>
/// Calculates with positions and directions on the screen. All angles are in degrees, counter-clockwise.
/// </summary>
public static class ZelkVector2Extensions
{
    const float radiansPerDegree = MathF.PI / 180;

    public static Vector2 ToVector2(this Vec2 v) => new(v.x, v.y);

    public static Vector2 FlipPointVertically(this Vector2 point, Vector2 pivot) => new(point.X, 2 * pivot.Y - point.Y);
    public static Vector2 FlipPointHorizontally(this Vector2 point, Vector2 pivot) =>
        new(2 * pivot.X - point.X, point.Y);
    public static Vector2 RotatePointAroundPivot(this Vector2 point, Vector2 pivot, float angle) =>
        pivot + (point - pivot).Rotate(angle);

    public static Vector2 Rotate(this Vector2 dir, float degrees)
    {
        var (sin, cos) = Rotations.SinCos(degrees * radiansPerDegree);
        return new Vector2(dir.X * cos - dir.Y * sin, dir.X * sin + dir.Y * cos);
    }

    /// <summary>
    /// Returns true if a viewer at <paramref name="start"/> who looks in the direction <paramref name="lookDir"/> sees
    /// the point <paramref name="end"/>.
    /// </summary>
    public static bool IsInFieldOfViewVec2(this Vector2 start, Vector2 end, Vector2 lookDir, float fieldOfView)
    {
        var toEnd = end - start;
        float lengthProduct = toEnd.Length() * lookDir.Length();
        if (lengthProduct < 1e-15f) return fieldOfView > 0;

        float cosine = Math.Clamp(Vector2.Dot(toEnd, lookDir) / lengthProduct, -1, 1);
        float angle = MathF.Acos(cosine) / radiansPerDegree;
        return angle < fieldOfView / 2;
    }

    public static Vector2 LerpUnClamped(this Vector3 a, Vector3 b, float t) => ZelkUtils.LerpUnClamped(a, b, t);

    /// <summary>Returns a random number between the two numbers of the vector.</summary>
    public static float Random2(this Vector2 value) => Rng.Range(value.X, value.Y);

    static float RandomOffset(float max) => Rng.Range(-max, max);

    public static Vector2 Randomize(this Vector2 v) => new(RandomOffset(v.X), RandomOffset(v.Y));
    public static Vector2 RandomizeX(this Vector2 v) => v with { X = RandomOffset(v.X) };
    public static Vector2 RandomizeY(this Vector2 v) => v with { Y = RandomOffset(v.Y) };
    public static Vector2 RandomXOffset(this Vector2 v, float xOffset) => v with { X = v.X + RandomOffset(xOffset) };
    public static Vector2 RandomYOffset(this Vector2 v, float yOffset) => v with { Y = v.Y + RandomOffset(yOffset) };
    public static Vector2 RandomXYOffset(this Vector2 v, float xOffset, float yOffset) =>
        new(v.X + RandomOffset(xOffset), v.Y + RandomOffset(yOffset));
    public static Vector2 RandomXYOffset(this Vector2 v, Vector2 offset) => v.RandomXYOffset(offset.X, offset.Y);

    public static float SqrDistanceToV2(this Vector2 v, Vector2 to) => Vector2.DistanceSquared(v, to);

    /// <summary>Returns true if the point is inside the circle or on its edge.</summary>
    public static bool InRadius(this Vector2 point, Vector2 center, float radius)
    {
        const float tolerance = 0.001f;
        return Vector2.Distance(point, center) - tolerance <= radius;
    }

    public static Vector2 Add(this Vector2 v, float f) => new(v.X + f, v.Y + f);
    public static Vector2 Subtract(this Vector2 v, float f) => new(v.X - f, v.Y - f);
    public static Vector2 AddX(this Vector2 v, float f) => v with { X = v.X + f };
    public static Vector2 AddY(this Vector2 v, float f) => v with { Y = v.Y + f };
    public static Vector2 AddXY(this Vector2 v, float x, float y) => new(v.X + x, v.Y + y);
    public static Vector2 AddOffset(this Vector2 v, Vector2 other) => v + other;
    public static Vector2 Mult(this Vector2 v, Vector2 other) => v * other;
    public static Vector2 SetX(this Vector2 v, float newX) => v with { X = newX };
    public static Vector2 SetY(this Vector2 v, float newY) => v with { Y = newY };
    public static Vector2 Flip(this Vector2 v) => -v;
    public static Vector2 FlipX(this Vector2 v) => new(-v.X, v.Y);
    public static Vector2 FlipY(this Vector2 v) => new(v.X, -v.Y);
    public static Vector2 RandomFlipX(this Vector2 v) => ZelkRandom.Bool() ? v.FlipX() : v;
    public static Vector2 RandomFlipY(this Vector2 v) => ZelkRandom.Bool() ? v.FlipY() : v;
    public static Vector2 RandomFlipXY(this Vector2 v) => v.RandomFlipX().RandomFlipY();
    public static Vector2 Clamp(this Vector2 v, Vector2 min, Vector2 max) => Vector2.Clamp(v, min, max);

    /// <summary>Returns true if two vectors are equal, except for rounding errors.</summary>
    public static bool ApproxEqual(this Vector2 a, Vector2 b)
    {
        float maxRoundingError = 1e-6f * MathF.Max(1, a.Length());
        return Vector2.Distance(a, b) <= maxRoundingError;
    }

    public static Vector2 MidPoint(this Vector2 a, Vector2 b) => (a + b) / 2;

    /// <summary>
    /// Returns the control point for a curved path between two points. It lies beside their midpoint, at a distance of
    /// <paramref name="offsetAmount"/> times the length of the straight path. Despite the name, nothing is random.
    /// </summary>
    /// <param name="rotation">Degrees between the straight path and the direction to the control point.</param>
    public static Vector2 MidPointRandOffset(this Vector2 a, Vector2 b, float offsetAmount = 1, float rotation = 90)
    {
        var direction = ZelkUtils.NormalizeOrZero(new Vector3(b - a, 0)).Vec2();
        float distance = Vector2.Distance(a, b) * offsetAmount;
        return a.MidPoint(b) + direction.Rotate(rotation) * distance;
    }
}

/// <summary>A mutable 2D vector that several objects can share.</summary>
public sealed class Vec2
{
    public float x, y;

    public Vec2 Clone() => (Vec2)MemberwiseClone();
}
