namespace Engine;

/// <summary>
/// The game's random number generator. Each start of the game gives different numbers. The same seed always gives the
/// same numbers, so a whole run can be repeated exactly.
/// </summary>
public static class Rng
{
    static Random random = new();

    public static void Seed(int seed) => random = new Random(seed);

    /// <summary>
    /// Returns a random integer from <paramref name="low"/> up to, but not including, <paramref name="high"/>.
    /// </summary>
    public static int Range(int low, int high) => high <= low ? low : random.Next(low, high);

    /// <summary>
    /// Returns a random number from <paramref name="low"/> to <paramref name="high"/>, both included.
    /// </summary>
    public static float Range(float low, float high) => low + (high - low) * NextFraction();

    /// <summary>Returns a random number from 0 to 1, both included.</summary>
    public static float NextFraction() => random.Next(1 << 24) / (float)((1 << 24) - 1);

    /// <summary>Returns a random point in a circle of radius 1 around the origin.</summary>
    public static Vector2 PointInUnitCircle()
    {
        float angle = NextFraction() * MathF.Tau;

        // The square root spreads the points evenly over the area.
        float radius = MathF.Sqrt(NextFraction());
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * radius;
    }
}
