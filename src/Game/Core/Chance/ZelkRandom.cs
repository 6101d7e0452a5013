namespace Tormalyn;

/// <summary>
/// Rolls in which the luckiest draw still counts: a chance of nothing can win, once in a very long while.
/// </summary>
public static class ZelkRandom
{
    public static bool RollChance100(float chance) => chance >= Rng.Range(0f, 100f);
    public static bool RollChance(float chanceNormalized) => chanceNormalized >= Rng.NextFraction();

    /// <summary>
    /// Heads is 1 here and 0 in <see cref="ZelkRand"/>, which matters when a seeded run is played again.
    /// </summary>
    public static bool Bool() => Rng.Range(0, 2) == 1;
    public static int Sign() => Bool() ? 1 : -1;
    public static float Neg1To1() => 2 * Rng.NextFraction() - 1;

    public static float RangeInclusive(float a, float b) => Rng.Range(a, b);
    public static int RangeInclusive(int a, int b) => Rng.Range(a, b + 1);
    public static int RangeExclusive(int a, int b) => Rng.Range(a, b);

    /// <summary>With the odds of <see cref="ZelkUtils.GetWeightedChoiceIndex"/>, from a place in the list on.</summary>
    public static int GetWeightedChoice(IReadOnlyList<int> weights, int startIndex = 0)
    {
        if (weights.Count > 0) return startIndex < weights.Count ? ZelkUtils.PickWeightedIndex(weights, startIndex) : 0;
        Log.Error("Error: Return Choice outside of array - 0");
        return -1;
    }

    /// <summary>
    /// Points on a grid, each moved from its cell's middle by up to <paramref name="radius"/> cells. The grid reaches right
    /// and up from the given point.
    /// </summary>
    public static List<Vector3> ScatterPoints(float centerX, float centerY, float width, float height,
        int rows, int cols, float radius = 0.4f)
    {
        var points = new List<Vector3>(rows * cols);
        for (int i = 0; i < cols; i++)
            for (int j = 0; j < rows; j++)
            {
                float x = Rng.Range(-radius, radius), y = Rng.Range(-radius, radius);
                points.Add(new Vector3(centerX + width / cols * (i + x), centerY + height / rows * (j + y), 0));
            }
        return points;
    }
}
