namespace Engine;

/// The one source of chance. It differs with each start; seeded, a whole run can be played again exactly.
public static class Chance
{
    static Random source = new();

    public static void Seed(int seed) => source = new Random(seed);

    /// From `low` up to, but not including, `high`.
    public static int Range(int low, int high) => high <= low ? low : source.Next(low, high);

    /// Anywhere between the two, ends included.
    public static float Range(float low, float high) => low + (high - low) * Unit;

    /// From 0 to 1.
    public static float Unit => source.Next(1 << 24) / (float)((1 << 24) - 1);

    public static Vector2 InsideCircle()
    {
        float angle = Unit * MathF.Tau, reach = MathF.Sqrt(Unit);
        return new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * reach;
    }
}
