namespace Tormalyn;

/// <summary>
/// Random choices for loot and for the side of the screen where enemies appear. Each choice is exactly as likely as its
/// weight says, while the weighted choices of <see cref="ZelkRandom"/> and <see cref="ZelkUtils"/> slightly favor the
/// first one.
/// </summary>
public static class ZelkRand
{
    /// <summary>
    /// Picks a random index, with a probability proportional to its weight. Returns 0 if all weights are 0.
    /// </summary>
    public static int Weights(int[] chances)
    {
        // Enumerable.Sum would delay the first drop of a run, since it would have to be compiled first.
        int sum = 0;
        foreach (int chance in chances) sum += chance;

        int roll = Rng.Range(0, sum);
        for (int i = 0; i < chances.Length; i++)
        {
            roll -= chances[i];
            if (roll < 0) return i;
        }
        return 0;
    }

    public static bool Bool() => Rng.Range(0, 2) == 0;
}
