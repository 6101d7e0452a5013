namespace Tormalyn;

/// <summary>
/// Random numbers and choices. A roll succeeds if it is less than or equal to the chance. So even a chance of 0 succeeds
/// if the roll is exactly 0, which is very rare.
/// </summary>
public static class ZelkRandom
{
    public static bool RollChance100(float chance) => chance >= Rng.Range(0f, 100f);
    public static bool RollChance(float chanceNormalized) => chanceNormalized >= Rng.NextFraction();

    /// <summary>
    /// Returns true or false with equal odds. Don't replace this method with <see cref="ZelkRand.Bool"/>: it returns the
    /// opposite for the same roll, so a run with the same random seed would play out differently.
    /// </summary>
    public static bool Bool() => Rng.Range(0, 2) == 1;
    public static int Sign() => Bool() ? 1 : -1;
    public static float Neg1To1() => 2 * Rng.NextFraction() - 1;

    public static float RangeInclusive(float a, float b) => Rng.Range(a, b);
    public static int RangeInclusive(int a, int b) => Rng.Range(a, b + 1);
    public static int RangeExclusive(int a, int b) => Rng.Range(a, b);

    /// <summary>
    /// Picks a random index that is at least <paramref name="startIndex"/>, with the same odds as
    /// <see cref="ZelkUtils.GetWeightedChoiceIndex"/>.
    /// </summary>
    public static int GetWeightedChoice(IReadOnlyList<int> weights, int startIndex = 0)
    {
        if (weights.Count == 0)
        {
            Log.Error("Error: Return Choice outside of array - 0");
            return -1;
        }
        if (startIndex >= weights.Count) return 0;

        return ZelkUtils.PickWeightedIndex(weights, startIndex);
    }

    /// <summary>
    /// Returns the points of a grid, each moved by a random distance of up to <paramref name="radius"/> cells. Despite
    /// their names, <paramref name="centerX"/> and <paramref name="centerY"/> are the lower left corner of the grid.
    /// </summary>
    public static List<Vector3> ScatterPoints(float centerX, float centerY, float width, float height,
        int rows, int cols, float radius = 0.4f)
    {
        float cellWidth = width / cols;
        float cellHeight = height / rows;
        var points = new List<Vector3>(rows * cols);
        for (int column = 0; column < cols; column++)
        {
            for (int row = 0; row < rows; row++)
            {
                float offsetX = Rng.Range(-radius, radius);
                float offsetY = Rng.Range(-radius, radius);
                float x = centerX + cellWidth * (column + offsetX);
                float y = centerY + cellHeight * (row + offsetY);
                points.Add(new Vector3(x, y, 0));
            }
        }
        return points;
    }
}
