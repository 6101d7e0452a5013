namespace Tormalyn;

/// Fair rolls, for loot and for the sides on which things appear.
public static class ZelkRand
{
    /// A place in the list, as likely as its weight. The first one when there is no weight at all.
    public static int Weights(int[] chances)
    {
        int roll = Chance.Range(0, chances.Sum());
        for (int i = 0; i < chances.Length; i++)
            if ((roll -= chances[i]) < 0) return i;
        return 0;
    }

    public static bool Bool() => Chance.Range(0, 2) == 0;
}
