namespace Engine;

/// Rotations from degrees and directions.
public static class Turn
{
    const float Degree = MathF.PI / 180;

    /// The library's own can't be compiled before the game starts, and would hold up the first spark that flies.
    public static (float Sin, float Cos) SinCos(float radians) => (MathF.Sin(radians), MathF.Cos(radians));

    public static Quaternion Z(float degrees) => degrees == 0 ? Quaternion.Identity : About(Vector3.UnitZ, degrees);

    /// About z first, then x, then y.
    public static Quaternion Of(Vector3 degrees) => About(Vector3.UnitY, degrees.Y) * About(Vector3.UnitX, degrees.X) * Z(degrees.Z);

    static Quaternion About(Vector3 axis, float degrees)
    {
        var (sin, cos) = SinCos(degrees * Degree / 2);
        return new(axis * sin, cos);
    }

    public static Quaternion Of(float x, float y, float z) => Of(new Vector3(x, y, z));

    /// The turn on the screen, from 0 up to 360 degrees.
    public static float AngleOf(Quaternion rotation)
    {
        var up = Vector3.Transform(Vector3.UnitY, rotation);
        float angle = MathF.Atan2(-up.X, up.Y) / Degree;
        return angle < 0 ? angle + 360 : angle;
    }

    /// The shortest turn that brings one direction onto another.
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        if (to.LengthSquared() < 1e-10f) return Quaternion.Identity;
        (from, to) = (Vector3.Normalize(from), Vector3.Normalize(to));
        float along = Vector3.Dot(from, to);
        if (along < -0.99999f) return Z(180);
        var across = Vector3.Cross(from, to);
        return Quaternion.Normalize(new Quaternion(across, 1 + along));
    }
}
