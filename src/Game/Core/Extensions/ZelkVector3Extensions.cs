namespace Tormalyn;

/// <summary>
/// Calculates with positions in the world. Except for <see cref="Subtract"/> and <see cref="Reverse"/>, methods that
/// take single numbers don't change z.
/// </summary>
public static class ZelkVector3Extensions
{
    public static Vector3 FlipPointVertically(this Vector3 point, Vector3 pivot) =>
        point with { Y = 2 * pivot.Y - point.Y };
    public static Vector3 FlipPointHorizontally(this Vector3 point, Vector3 pivot) =>
        point with { X = 2 * pivot.X - point.X };
    public static Vector3 FlipX(this Vector3 point) => point with { X = -point.X };

    public static bool IsInFieldOfViewVec3(this Vector3 start, Vector3 end, Vector2 lookDir, float fieldOfView) =>
        start.Vec2().IsInFieldOfViewVec2(end.Vec2(), lookDir, fieldOfView);

    /// <summary>
    /// Returns the direction from one point to another in degrees, counter-clockwise. 0 is to the right.
    /// </summary>
    public static float DegreesToVec3(this Vector3 start, Vector3 end) =>
        MathF.Atan2(end.Y - start.Y, end.X - start.X) * 180 / MathF.PI;

    /// <summary>
    /// Converts a position that one camera shows to the position that another camera shows at the same point of the
    /// screen.
    /// </summary>
    public static Vector3 WorldToCamWorld(this Camera fromCam, Camera toCam, Vector3 pos) =>
        toCam.ViewportToWorld(fromCam.WorldToViewport(pos));

    public static Vector3 RandomXYOffset(this Vector3 v, float x, float y) => v.RandXY(x, x, y, y);
    public static Vector3 RandomXYOffset(this Vector3 v, Vector2 amount) => v.RandomXYOffset(amount.X, amount.Y);
    public static Vector3 RandXY(this Vector3 v, float minX, float maxX, float minY, float maxY) =>
        v.RandX(minX, maxX).RandY(minY, maxY);
    public static Vector3 RandXY(this Vector3 v, float amount) => v.RandomXYOffset(amount, amount);
    public static Vector3 RandX(this Vector3 v, float minX, float maxX) =>
        v with { X = Rng.Range(v.X - minX, v.X + maxX) };
    public static Vector3 RandX(this Vector3 v, float amount) => v.RandX(amount, amount);
    public static Vector3 RandY(this Vector3 v, float minY, float maxY) =>
        v with { Y = Rng.Range(v.Y - minY, v.Y + maxY) };
    public static Vector3 RandY(this Vector3 v, float amount) => v.RandY(amount, amount);

    /// <summary>Adds a number to x and y. Unlike <see cref="Subtract"/>, doesn't change z.</summary>
    public static Vector3 Add(this Vector3 v, float f) => new(v.X + f, v.Y + f, v.Z);
    public static Vector3 Subtract(this Vector3 v, float f) => new(v.X - f, v.Y - f, v.Z - f);

    public static float SqrDistanceToV3(this Vector3 v, Vector3 to) => Vector3.DistanceSquared(v, to);
    public static bool InRadius(this Vector3 point, Vector3 center, float radius) =>
        Vector3.DistanceSquared(point, center) < radius * radius;

    /// <summary>
    /// Returns true if two vectors have the same length and almost the same direction. The zero vector has no
    /// direction, so it isn't equal to any vector.
    /// </summary>
    /// <param name="angleError">Largest allowed angle between the directions, in degrees.</param>
    public static bool ApproxEqual(this Vector3 a, Vector3 b, float angleError = 0.001f)
    {
        float lengthA = a.Length();
        float lengthB = b.Length();
        float maxRoundingError = MathF.Max(1e-6f * MathF.Max(lengthA, lengthB), 8 * float.Epsilon);
        if (!(MathF.Abs(lengthA - lengthB) < maxRoundingError)) return false;

        var directionA = ZelkUtils.NormalizeOrZero(a);
        var directionB = ZelkUtils.NormalizeOrZero(b);
        if (directionA == Vector3.Zero) return false;

        // Compares the distance between the directions, not the cosine of the angle. The cosine of such a small angle
        // would be rounded to 1, and the calculated cosine can be slightly below 1 even for equal directions.
        float maxDistance = 2 * MathF.Sin(angleError * MathF.PI / 360);
        return Vector3.Distance(directionA, directionB) <= maxDistance;
    }

    public static Vector3 Round(this Vector3 v) => Vector3.Round(v);
    public static Vector2 Vec2(this Vector3 a) => new(a.X, a.Y);
    public static Vector2 AddOffset(this Vector3 a, Vector2 offset) => a.Vec2() + offset;
    public static Vector3 SetX(this Vector3 a, float x) => a with { X = x };
    public static Vector3 SetY(this Vector3 a, float y) => a with { Y = y };
    public static Vector3 SetZ(this Vector3 a, float z) => a with { Z = z };
    public static Vector3 SetXY(this Vector3 a, float x, float y) => new(x, y, a.Z);
    public static Vector3 ModX(this Vector3 a, float modX) => a with { X = a.X + modX };
    public static Vector3 ModY(this Vector3 a, float modY) => a with { Y = a.Y + modY };
    public static Vector3 ModXY(this Vector3 a, float modX, float modY) => new(a.X + modX, a.Y + modY, a.Z);
    public static Vector3 MidPoint(this Vector3 a, Vector3 b) => (a + b) / 2;

    /// <summary>Returns 1 / x, 1 / y and 1 / z.</summary>
    public static Vector3 Reverse(this Vector3 a) => Vector3.One / a;
}
