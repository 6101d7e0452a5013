namespace Tormalyn;

/// <summary>
/// Makes random choices. The odds differ slightly from those of <see cref="ZelkRandom"/> and <see cref="ZelkRand"/>, but
/// the drops, waves and events of the game are balanced for exactly these odds.
/// </summary>
public static partial class ZelkUtils
{
    /// <summary>
    /// Returns true with a probability of (<paramref name="successRate"/> + <paramref name="chanceBoost"/>) percent.
    /// </summary>
    public static bool RollChance(float successRate, float chanceBoost = 0) =>
        Rng.Range(0, 100) - chanceBoost < successRate;

    /// <summary>
    /// Returns a random choice. The chances are weights: a choice with twice the weight is picked about twice as often.
    /// </summary>
    public static int GetWeightedChoice(int[] listChoices, int[] listChances) =>
        listChoices[GetWeightedChoiceIndex(listChoices, listChances)];

    /// <summary>
    /// Returns the index of a random choice. The chances are weights, and the first weight above 0 counts as if it were 1
    /// higher. If all weights are 0, returns the last index.
    /// </summary>
    public static int GetWeightedChoiceIndex(int[] choices, int[] chances)
    {
        if (choices.Length != chances.Length)
        {
            Log.Error("[Weighted Chances] This should not happen. Length not equal: "
                + $"Choices: {choices.Length} Chances: {chances.Length} Callstack: {GetCallStack()}");
        }

        if (choices.Length == 0) return 0;

        int index = PickWeightedIndex(chances, 0);
        if (index < choices.Length) return index;

        Log.Error($"Error: Return Choice outside of array - {index}");
        return choices.Length - 1;
    }

    /// <summary>
    /// Picks a random index that is at least <paramref name="startIndex"/>, in proportion to the weights. Since a roll of
    /// 0 is possible too, the first weight above 0 counts as if it were 1 higher.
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
