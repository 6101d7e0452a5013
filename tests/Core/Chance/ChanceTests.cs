/*
 * Pins down the exact behaviour of the game's random helpers, including where ZelkUtils,
 * ZelkRandom and ZelkRand treat weights or rates differently. The odds are measured by repeated
 * rolls and compared with a table, while edge cases such as zero weights, surplus chances and
 * empty lists are checked directly.
 */
using Tormalyn;

namespace Tests.Core;

public class ChanceTests : RootTestBase
{
    /// <summary>
    /// Each row holds the rule, one roll and the expected fraction of wins. In
    /// GetWeightedChoiceIndex the first weight counts as one more than it is: 3, 0 and 2 act as
    /// 4:0:2, so the last wins 2 of 6 times. With a start index of 1, the weights 9, 1, 1 shrink to
    /// 1, 1, which act as 2:1. ZelkRand adds nothing, so 3 and 1 give 3/4.
    /// </summary>
    public static readonly TheoryData<string, Func<bool>, double> Odds = new()
    {
        { "a rate of 0 never wins", () => ZelkUtils.RollChance(0), 0 },
        { "a rate of 25 wins a quarter of the time", () => ZelkUtils.RollChance(25), 0.25 },
        { "a rate of 0.5 wins as often as a rate of 1", () => ZelkUtils.RollChance(0.5f), 0.01 },
        { "a boost is added to the rate", () => ZelkUtils.RollChance(10, 5), 0.15 },
        { "a rate of 100 always wins", () => ZelkUtils.RollChance(100), 1 },
        { "RollChance100 does not round the rate up", () => ZelkRandom.RollChance100(12.5f), 0.125 },
        { "the first of two equal weights wins more often in GetWeightedChoiceIndex", () =>
            ZelkUtils.GetWeightedChoiceIndex([7, 8], [1, 1]) == 0, 2 / 3.0 },
        { "the weights 3, 0 and 2 have the odds 4:0:2 in GetWeightedChoiceIndex", () =>
            ZelkUtils.GetWeightedChoiceIndex([0, 0, 0], [3, 0, 2]) == 2, 1 / 3.0 },
        { "a start index leaves out the weights before it", () =>
            ZelkRandom.GetWeightedChoice([9, 1, 1], 1) == 1, 2 / 3.0 },
        { "equal weights have equal odds in ZelkRand", () => ZelkRand.Weights([1, 1]) == 0, 0.5 },
        { "the weights 3 and 1 have the odds 3:1 in ZelkRand", () => ZelkRand.Weights([0, 3, 1]) == 1, 0.75 },
    };

    /// <summary>
    /// Odds of 0 and 1 must be met exactly, so a single wrong roll fails. Other odds may deviate by
    /// less than 0.01, because they are measured from random samples.
    /// </summary>
    [Theory, MemberData(nameof(Odds))]
    public void Random_choice_has_the_expected_odds(string rule, Func<bool> roll, double expected) =>
        Assert.True(Math.Abs(MeasureFraction(roll) - expected) < (expected is 0 or 1 ? 1e-9 : 0.01), rule);

    /// <summary>
    /// The two helpers fall back to opposite ends of the list, so replacing one with the other
    /// changes the result when no weight is above 0.
    /// </summary>
    [Fact]
    public void ZelkUtils_picks_the_last_index_and_ZelkRand_the_first_if_all_weights_are_0()
    {
        Assert.Equal(2, ZelkUtils.GetWeightedChoiceIndex([1, 2, 3], [0, 0, 0]));
        Assert.Equal(0, ZelkRand.Weights([0, 0, 0]));
    }

    /// <summary>
    /// The first choice has weight 0 here, so it must not gain the extra chance that the first
    /// weight gets in the odds above.
    /// </summary>
    [Fact]
    public void Weighted_choice_always_returns_the_only_choice_with_a_weight_above_0() =>
        Assert.Equal(20, ZelkUtils.GetWeightedChoice([10, 20, 30], [0, 5, 0]));

    [Fact]
    public void Weighted_choice_with_more_chances_than_choices_logs_errors_and_returns_the_last_index()
    {
        ExpectsErrors = true;
        // The only weight above 0 belongs to index 3, which has no choice. The result falls back
        // to 2, the last valid index, and two errors are logged in the order checked below.
        Assert.Equal(2, ZelkUtils.GetWeightedChoiceIndex([1, 2, 3], [0, 0, 0, 1]));
        Assert.StartsWith(
            "[Weighted Chances] This should not happen. Length not equal: Choices: 3 Chances: 4 "
            + "Callstack: GetCallStack -> GetWeightedChoiceIndex", Errors[0]);
        Assert.Equal("Error: Return Choice outside of array - 3", Errors[1]);
    }

    /// <summary>
    /// The game chooses the daily quests with these indices. They must never change, so that all players get the same
    /// quests on the same day.
    /// </summary>
    [Theory]
    [InlineData(6, 5, new[] { 2, 0, 3, 4, 1, 5 })]
    [InlineData(6, -5, new[] { 2, 0, 3, 4, 1, 5 })]
    [InlineData(12, 20260101, new[] { 4, 8, 2 })]
    [InlineData(12, int.MinValue, new[] { 8, 9, 1 })]
    public void RandomIndices_always_returns_the_same_indices_for_a_seed(int total, int seed, int[] expected) =>
        Assert.Equal(expected, ZelkUtils.RandomIndices(total, expected.Length, seed));

    [Fact]
    public void RandomIndex_can_return_every_index_of_a_list_and_returns_0_for_an_empty_one()
    {
        Assert.Equal(0, ZelkUtils.RandomIndex(Array.Empty<int>()));
        // The index 0 returned for an empty list doesn't point to an element, so callers have to
        // check for emptiness before they use it.
        Assert.Throws<ArgumentOutOfRangeException>(() => ZelkUtils.RandomElement(new List<int>()));
        // The equal values show that indices are returned, not elements. With equal odds, 200
        // draws miss a given index with a chance of 0.75^200, or about 1 in 10^25.
        Assert.Equal([0, 1, 2, 3], Enumerable.Range(0, 200)
            .Select(_ => ZelkUtils.RandomIndex(new List<int> { 9, 9, 9, 9 })).Distinct().Order());
    }
}
