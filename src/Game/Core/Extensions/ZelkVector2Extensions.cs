namespace Tormalyn;

/// <summary>Places and directions on the screen. Angles are in degrees, counter-clockwise.</summary>
public static class ZelkVector2Extensions
{
    const float Degree = MathF.PI / 180;

    public static Vector2 ToVector2(this Vec2 v) => new(v.x, v.y);

    public static Vector2 FlipPointVertically(this Vector2 point, Vector2 pivot) => new(point.X, 2 * pivot.Y - point.Y);
    public static Vector2 FlipPointHorizontally(this Vector2 point, Vector2 pivot) => new(2 * pivot.X - point.X, point.Y);
    public static Vector2 RotatePointAroundPivot(this Vector2 point, Vector2 pivot, float angle) => pivot + (point - pivot).Rotate(angle);

    public static Vector2 Rotate(this Vector2 dir, float degrees)
    {
        var (sin, cos) = Rotations.SinCos(degrees * Degree);
        return new Vector2(dir.X * cos - dir.Y * sin, dir.X * sin + dir.Y * cos);
    }

    /// <summary>Whether one who stands at the start and looks that way sees the end.</summary>
    public static bool IsInFieldOfViewVec2(this Vector2 start, Vector2 end, Vector2 lookDir, float fieldOfView)
    {
        var way = end - start;
        float lengths = way.Length() * lookDir.Length();
        float angle = lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Vector2.Dot(way, lookDir) / lengths, -1, 1)) / Degree;
        return angle < fieldOfView / 2;
    }

    public static Vector2 LerpUnClamped(this Vector3 a, Vector3 b, float t) => ZelkUtils.LerpUnClamped(a, b, t);

    /// <summary>Anywhere between its two numbers.</summary>
    public static float Random2(this Vector2 value) => Rng.Range(value.X, value.Y);

    static float Around(float size) => Rng.Range(-size, size);

    public static Vector2 Randomize(this Vector2 v) => new(Around(v.X), Around(v.Y));
    public static Vector2 RandomizeX(this Vector2 v) => v with { X = Around(v.X) };
    public static Vector2 RandomizeY(this Vector2 v) => v with { Y = Around(v.Y) };
    public static Vector2 RandomXOffset(this Vector2 v, float xOffset) => v with { X = v.X + Around(xOffset) };
    public static Vector2 RandomYOffset(this Vector2 v, float yOffset) => v with { Y = v.Y + Around(yOffset) };
    public static Vector2 RandomXYOffset(this Vector2 v, float xOffset, float yOffset) => new(v.X + Around(xOffset), v.Y + Around(yOffset));
    public static Vector2 RandomXYOffset(this Vector2 v, Vector2 offset) => v.RandomXYOffset(offset.X, offset.Y);

    public static float SqrDistanceToV2(this Vector2 v, Vector2 to) => Vector2.DistanceSquared(v, to);
    /// <summary>The edge counts, with a little to spare.</summary>
    public static bool InRadius(this Vector2 point, Vector2 center, float radius) => Vector2.Distance(point, center) - 0.001f <= radius;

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

    /// <summary>The same but for what rounding does to numbers of their size.</summary>
    public static bool ApproxEqual(this Vector2 a, Vector2 b) => Vector2.Distance(a, b) <= 1e-6f * MathF.Max(1, a.Length());

    public static Vector2 MidPoint(this Vector2 a, Vector2 b) => (a + b) / 2;

    /// <summary>
    /// The control point of a curved flight: beside the middle of the way, as far as the way is long times the offset.
    /// </summary>
    public static Vector2 MidPointRandOffset(this Vector2 a, Vector2 b, float offsetAmount = 1, float rotation = 90) =>
        a.MidPoint(b) + ZelkUtils.NormalizeOrZero(new Vector3(b - a, 0)).Vec2().Rotate(rotation) * (Vector2.Distance(a, b) * offsetAmount);
}

/// <summary>Two numbers that several holders share.</summary>
public sealed class Vec2
{
    public float x, y;

    public Vec2 Clone() => (Vec2)MemberwiseClone();
}
