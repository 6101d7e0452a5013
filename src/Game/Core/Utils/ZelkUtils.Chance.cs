namespace Tormalyn;

/// <summary>
/// Whatever happens with a given likelihood. Drops, waves and events are balanced on exactly these odds, so they stay
/// apart from those of <see cref="ZelkRandom"/> and <see cref="ZelkRand"/>.
/// </summary>
public static partial class ZelkUtils
{
    /// <summary>
    /// Succeeds in as many of a hundred cases as the rate says, and in as many more as the boost says.
    /// </summary>
    public static bool RollChance(float successRate, float chanceBoost = 0) => Rng.Range(0, 100) - chanceBoost < successRate;

    /// <summary>One of the choices, picked by their chances.</summary>
    public static int GetWeightedChoice(int[] listChoices, int[] listChances) =>
        listChoices[GetWeightedChoiceIndex(listChoices, listChances)];

    /// <summary>
    /// Where the picked choice stands. The first one with a chance is favoured by one draw; the last one is picked when
    /// there is none.
    /// </summary>
    public static int GetWeightedChoiceIndex(int[] choices, int[] chances)
    {
        if (choices.Length != chances.Length)
            Log.Error("[Weighted Chances] This should not happen. Length not equal: "
                + $"Choices: {choices.Length} Chances: {chances.Length} Callstack: {GetCallStack()}");
        if (choices.Length == 0) return 0;
        int pick = PickWeightedIndex(chances, 0);
        if (pick < choices.Length) return pick;
        Log.Error($"Error: Return Choice outside of array - {pick}");
        return choices.Length - 1;
    }

    /// <summary>Draws from nothing up to the sum itself, which is one draw more than the weights add up to.</summary>
    internal static int PickWeightedIndex(IReadOnlyList<int> weights, int startIndex)
    {
        int sum = 0;
        for (int i = startIndex; i < weights.Count; i++) sum += weights[i];
        int roll = Rng.Range(0, sum + 1);
        for (int i = startIndex; i < weights.Count; i++)
        {
            if (weights[i] < 1) continue;
            if (roll <= weights[i]) return i;
            roll -= weights[i];
        }
        return weights.Count - 1;
    }

    /// <summary>Some of the numbers below the total, all different. The same seed always gives the same ones.</summary>
    public static int[] RandomIndices(int totalCount, int finalCount, int randomSeed)
    {
        int[] all = [.. Enumerable.Range(0, totalCount)];
        ShuffleArray(all, randomSeed);
        return all[..finalCount];
    }

    /// <summary>The same seed always gives the same order.</summary>
    public static void ShuffleArray<T>(T[] array, int seed)
    {
        var source = new Random(seed);
        for (int i = 0; i < array.Length - 1; i++)
        {
            int other = source.Next(i, array.Length);
            (array[i], array[other]) = (array[other], array[i]);
        }
    }

    /// <summary>In an order that nobody can tell beforehand.</summary>
    public static void Shuffle<T>(IList<T> list)
    {
        for (int n = list.Count - 1; n > 0; n--) Swap(list, n, Random.Shared.Next(n + 1));
    }

    /// <summary>A place in the list, or 0 when it is empty.</summary>
    public static int RandomIndex<T>(IReadOnlyCollection<T> list) => Rng.Range(0, list.Count);

    public static T RandomElement<T>(IReadOnlyList<T> list) => list[RandomIndex(list)];
    public static T RandomElement<T>(IEnumerable<T> source) => RandomElement((IReadOnlyList<T>)[.. source]);
}
