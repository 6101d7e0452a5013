using Tormalyn;

namespace Tests.Core;

public class ChanceTests : RootTestBase
{
    public static readonly TheoryData<string, Func<bool>, double> Odds = new()
    {
        { "a rate of 0 never wins", () => ZelkUtils.RollChance(0), 0 },
        { "a rate of 25", () => ZelkUtils.RollChance(25), 0.25 },
        { "half a percent counts as a whole draw", () => ZelkUtils.RollChance(0.5f), 0.01 },
        { "a boost adds its draws", () => ZelkUtils.RollChance(10, 5), 0.15 },
        { "a rate of 100 always wins", () => ZelkUtils.RollChance(100), 1 },
        { "the fraction counts here", () => ZelkRandom.RollChance100(12.5f), 0.125 },
        { "the first of two equal weights is favoured", () => ZelkUtils.GetWeightedChoiceIndex([7, 8], [1, 1]) == 0, 2 / 3.0 },
        { "the third has its own weight of three, and four draws win the first", () =>
            ZelkUtils.GetWeightedChoiceIndex([0, 0, 0], [3, 0, 2]) == 2, 1 / 3.0 },
        { "the same rule from a later start", () => ZelkRandom.GetWeightedChoice([9, 1, 1], 1) == 1, 2 / 3.0 },
        { "here equal weights are equal", () => ZelkRand.Weights([1, 1]) == 0, 0.5 },
        { "three to one", () => ZelkRand.Weights([0, 3, 1]) == 1, 0.75 },
    };

    [Theory, MemberData(nameof(Odds))]
    public void Every_roll_has_its_own_odds(string rule, Func<bool> roll, double expected) =>
        Assert.True(Math.Abs(MeasureFraction(roll) - expected) < (expected is 0 or 1 ? 1e-9 : 0.01), rule);

    [Fact]
    public void Without_any_weight_one_kind_takes_the_last_and_the_other_the_first()
    {
        Assert.Equal(2, ZelkUtils.GetWeightedChoiceIndex([1, 2, 3], [0, 0, 0]));
        Assert.Equal(0, ZelkRand.Weights([0, 0, 0]));
        Assert.Equal(20, ZelkUtils.GetWeightedChoice([10, 20, 30], [0, 5, 0]));
    }

    [Fact]
    public void Chances_without_a_choice_are_told_and_answered_with_the_last_choice()
    {
        ExpectsErrors = true;
        Assert.Equal(2, ZelkUtils.GetWeightedChoiceIndex([1, 2, 3], [0, 0, 0, 1]));
        Assert.StartsWith(
            "[Weighted Chances] This should not happen. Length not equal: Choices: 3 Chances: 4 Callstack: GetCallStack -> GetWeightedChoiceIndex", Errors[0]);
        Assert.Equal("Error: Return Choice outside of array - 3", Errors[1]);
    }

    /// <summary>All players get the same quests on the same day, so the order of a seed must never change.</summary>
    [Theory]
    [InlineData(6, 5, new[] { 2, 0, 3, 4, 1, 5 })]
    [InlineData(6, -5, new[] { 2, 0, 3, 4, 1, 5 })]
    [InlineData(12, 20260101, new[] { 4, 8, 2 })]
    [InlineData(12, int.MinValue, new[] { 8, 9, 1 })]
    public void A_seed_gives_the_same_order_for_ever(int total, int seed, int[] expected) =>
        Assert.Equal(expected, ZelkUtils.RandomIndices(total, expected.Length, seed));

    [Fact]
    public void Picks_from_lists_survive_an_empty_one()
    {
        Assert.Equal(0, ZelkUtils.RandomIndex(Array.Empty<int>()));
        Assert.Throws<ArgumentOutOfRangeException>(() => ZelkUtils.RandomElement(new List<int>()));
        Assert.Equal([0, 1, 2, 3], Enumerable.Range(0, 200)
            .Select(_ => ZelkUtils.RandomIndex(new List<int> { 9, 9, 9, 9 })).Distinct().Order());
    }
}
