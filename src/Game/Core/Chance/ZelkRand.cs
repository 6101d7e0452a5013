namespace Tormalyn;

/// <summary>Fair rolls, for loot and for the sides on which things appear.</summary>
public static class ZelkRand
{
    /// <summary>A place in the list, as likely as its weight. The first one when there is no weight at all.</summary>
    public static int Weights(int[] chances)
    {
        // The library's own sum can't be compiled before the game starts, and would hold up the first drop.
        int sum = 0;
        foreach (int chance in chances) sum += chance;
        int roll = Rng.Range(0, sum);
        for (int i = 0; i < chances.Length; i++)
            if ((roll -= chances[i]) < 0) return i;
        return 0;
    }

    public static bool Bool() => Rng.Range(0, 2) == 0;
}
