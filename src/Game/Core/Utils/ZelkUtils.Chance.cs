namespace Tormalyn;

/// <summary>
/// Random choices. The drops, waves and events of the game are balanced for exactly these odds, which differ slightly
/// from those of <see cref="ZelkRandom"/> and <see cref="ZelkRand"/>.
/// </summary>
public static partial class ZelkUtils
{
    /// <summary>
    /// Returns true with a probability of <paramref name="successRate"/> plus <paramref name="chanceBoost"/> percent.
    /// </summary>
    public static bool RollChance(float successRate, float chanceBoost = 0) =>
        Rng.Range(0, 100) - chanceBoost < successRate;

    /// <summary>Returns a random choice, with a probability proportional to its chance.</summary>
    public static int GetWeightedChoice(int[] listChoices, int[] listChances) =>
        listChoices[GetWeightedChoiceIndex(listChoices, listChances)];

    /// <summary>
    /// Returns the index of a random choice, with a probability proportional to its chance. The first choice with a
    /// chance above 0 is slightly more likely, as if its chance were 1 higher. If all chances are 0, returns the last
    /// index.
    /// </summary>
    public static int GetWeightedChoiceIndex(int[] choices, int[] chances)
    {
        if (choices.Length != chances.Length)
            Log.Error("[Weighted Chances] This should not happen. Length not equal: "
                + $"Choices: {choices.Length} Chances: {chances.Length} Callstack: {GetCallStack()}");
        if (choices.Length == 0) return 0;

        int index = PickWeightedIndex(chances, 0);
        if (index < choices.Length) return index;

        Log.Error($"Error: Return Choice outside of array - {index}");
        return choices.Length - 1;
    }

    /// <summary>
    /// Picks an index from <paramref name="startIndex"/> on. The roll can be any number from 0 to the sum of the
    /// weights, both included. So there is one more result than the weights add up to, and the first index gets it.
    /// </summary>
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

    /// <summary>
    /// Returns <paramref name="finalCount"/> different numbers from 0 to <paramref name="totalCount"/> - 1. The same
    /// seed always gives the same numbers.
    /// </summary>
    public static int[] RandomIndices(int totalCount, int finalCount, int randomSeed)
    {
        int[] indices = [.. Enumerable.Range(0, totalCount)];
        ShuffleArray(indices, randomSeed);
        return indices[..finalCount];
    }

    /// <summary>Shuffles an array. The same seed always gives the same order.</summary>
    public static void ShuffleArray<T>(T[] array, int seed)
    {
        var random = new Random(seed);
        for (int i = 0; i < array.Length - 1; i++)
        {
            int other = random.Next(i, array.Length);
            (array[i], array[other]) = (array[other], array[i]);
        }
    }

    /// <summary>
    /// Shuffles a list into an order that differs each time and doesn't depend on the seed of the game.
    /// </summary>
    public static void Shuffle<T>(IList<T> list)
    {
        for (int n = list.Count - 1; n > 0; n--) Swap(list, n, Random.Shared.Next(n + 1));
    }

    /// <summary>Returns a random index of the list, or 0 if the list is empty.</summary>
    public static int RandomIndex<T>(IReadOnlyCollection<T> list) => Rng.Range(0, list.Count);
    public static T RandomElement<T>(IReadOnlyList<T> list) => list[RandomIndex(list)];
    public static T RandomElement<T>(IEnumerable<T> source) => RandomElement((IReadOnlyList<T>)[.. source]);
}
