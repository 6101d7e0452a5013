namespace Tormalyn;

/// <summary>Places in the world. Nothing here changes the height z unless it says so.</summary>
public static class ZelkVector3Extensions
{
    public static Vector3 FlipPointVertically(this Vector3 point, Vector3 pivot) => point with { Y = 2 * pivot.Y - point.Y };
    public static Vector3 FlipPointHorizontally(this Vector3 point, Vector3 pivot) => point with { X = 2 * pivot.X - point.X };
    public static Vector3 FlipX(this Vector3 point) => point with { X = -point.X };

    public static bool IsInFieldOfViewVec3(this Vector3 start, Vector3 end, Vector2 lookDir, float fieldOfView) =>
        start.Vec2().IsInFieldOfViewVec2(end.Vec2(), lookDir, fieldOfView);

    /// <summary>The direction from one to the other, in degrees from the right.</summary>
    public static float DegreesToVec3(this Vector3 start, Vector3 end) => MathF.Atan2(end.Y - start.Y, end.X - start.X) * 180 / MathF.PI;

    /// <summary>Where something must be in one camera's world to show where it shows in the other's.</summary>
    public static Vector3 WorldToCamWorld(this Camera fromCam, Camera toCam, Vector3 pos) =>
        toCam.ViewportToWorld(fromCam.WorldToViewport(pos));

    public static Vector3 RandomXYOffset(this Vector3 v, float x, float y) => v.RandXY(x, x, y, y);
    public static Vector3 RandomXYOffset(this Vector3 v, Vector2 amount) => v.RandomXYOffset(amount.X, amount.Y);
    public static Vector3 RandXY(this Vector3 v, float minX, float maxX, float minY, float maxY) => v.RandX(minX, maxX).RandY(minY, maxY);
    public static Vector3 RandXY(this Vector3 v, float amount) => v.RandomXYOffset(amount, amount);
    public static Vector3 RandX(this Vector3 v, float minX, float maxX) => v with { X = Rng.Range(v.X - minX, v.X + maxX) };
    public static Vector3 RandX(this Vector3 v, float amount) => v.RandX(amount, amount);
    public static Vector3 RandY(this Vector3 v, float minY, float maxY) => v with { Y = Rng.Range(v.Y - minY, v.Y + maxY) };
    public static Vector3 RandY(this Vector3 v, float amount) => v.RandY(amount, amount);

    /// <summary>Leaves z alone; its counterpart <see cref="Subtract"/> does not.</summary>
    public static Vector3 Add(this Vector3 v, float f) => new(v.X + f, v.Y + f, v.Z);
    public static Vector3 Subtract(this Vector3 v, float f) => new(v.X - f, v.Y - f, v.Z - f);
    public static float SqrDistanceToV3(this Vector3 v, Vector3 to) => Vector3.DistanceSquared(v, to);
    public static bool InRadius(this Vector3 point, Vector3 center, float radius) =>
        Vector3.DistanceSquared(point, center) < radius * radius;

    /// <summary>
    /// As long as each other and pointing the same way, but for an angle in degrees. Nothing points anywhere, so it
    /// equals nothing.
    /// </summary>
    public static bool ApproxEqual(this Vector3 a, Vector3 b, float angleError = 0.001f)
    {
        float lengthA = a.Length(), lengthB = b.Length();
        var (wayA, wayB) = (ZelkUtils.NormalizeOrZero(a), ZelkUtils.NormalizeOrZero(b));
        // By the gap between the two directions: the cosine of so small an angle is 1, and rounding falls short of it.
        return MathF.Abs(lengthA - lengthB) < MathF.Max(1e-6f * MathF.Max(lengthA, lengthB), 8 * float.Epsilon)
            && wayA != Vector3.Zero && Vector3.Distance(wayA, wayB) <= 2 * MathF.Sin(angleError * MathF.PI / 360);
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
    public static Vector3 Reverse(this Vector3 a) => Vector3.One / a;
}
