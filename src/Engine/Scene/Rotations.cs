namespace Engine;

/// <summary>Creates rotations from angles and directions.</summary>
public static class Rotations
{
    const float radiansPerDegree = MathF.PI / 180;

    /// <summary>
    /// Returns the sine and the cosine of an angle. Use this method instead of <see cref="MathF.SinCos"/>, which can't
    /// be compiled ahead of time, so the game would stutter at the first call.
    /// </summary>
    public static (float Sin, float Cos) SinCos(float radians) => (MathF.Sin(radians), MathF.Cos(radians));

    /// <summary>Returns a counterclockwise rotation in the plane of the screen.</summary>
    public static Quaternion AroundZ(float degrees) =>
        degrees == 0 ? Quaternion.Identity : AroundAxis(Vector3.UnitZ, degrees);

    /// <summary>Returns a rotation around the z axis first, then x, then y.</summary>
    public static Quaternion FromDegrees(Vector3 degrees) =>
        AroundAxis(Vector3.UnitY, degrees.Y) * AroundAxis(Vector3.UnitX, degrees.X) * AroundZ(degrees.Z);

    public static Quaternion FromDegrees(float x, float y, float z) => FromDegrees(new Vector3(x, y, z));

    /// <summary>Returns the counterclockwise angle on the screen in degrees, from 0 up to 360.</summary>
    public static float AngleAroundZ(Quaternion rotation)
    {
        var up = Vector3.Transform(Vector3.UnitY, rotation);
        float angle = MathF.Atan2(-up.X, up.Y) / radiansPerDegree;
        return angle < 0 ? angle + 360 : angle;
    }

    /// <summary>
    /// Returns the shortest rotation that turns the direction <paramref name="from"/> into the direction
    /// <paramref name="to"/>.
    /// </summary>
    public static Quaternion Between(Vector3 from, Vector3 to)
    {
        if (to.LengthSquared() < 1e-10f) return Quaternion.Identity;
        from = Vector3.Normalize(from);
        to = Vector3.Normalize(to);

        float cosine = Vector3.Dot(from, to);
        bool areOpposite = cosine < -0.99999f;
        if (areOpposite) return AroundZ(180);
        return Quaternion.Normalize(new Quaternion(Vector3.Cross(from, to), 1 + cosine));
    }

    static Quaternion AroundAxis(Vector3 axis, float degrees)
    {
        var (sin, cos) = SinCos(degrees * radiansPerDegree / 2);
        return new(axis * sin, cos);
    }
}
