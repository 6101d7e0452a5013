using Tests.Bot;
using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Enemies;

/// <summary>
/// Simulates many fights with each boss. To simulate more than 50, set the environment variable FIGHTS.
/// </summary>
public class BossFightTests(ITestOutputHelper output) : GameTestBase
{
    /// <summary>
    /// The minimum difference between the numbers of victories and defeats. With a smaller one, any change to the game
    /// could reverse the result by chance.
    /// </summary>
    const int minDifference = 20;

    /// <summary>The number of fights after which the test gives up if the difference is still too small.</summary>
    const int maxFightCount = 300;

    [Theory, MemberData(nameof(BossTests.AllBosses), MemberType = typeof(BossTests)), Trait("Speed", "Slow")]
    public void Careful_player_usually_beats_a_boss_and_careless_player_usually_loses(E.Boss boss)
    {
        float carelessWins = SimulateFights(boss, Skill.Careless);
        SimulateFights(boss, Skill.Usual, needsClearResult: false);
        float carefulWins = SimulateFights(boss, Skill.Careful);
        Assert.True(carefulWins > 0.5f, $"The {boss} is too strong: a careful player wins only {carefulWins:P0}.");
        Assert.True(carelessWins < 0.5f, $"The {boss} is too weak: a careless player wins {carelessWins:P0}.");
    }

    /// <summary>Returns the fraction of fights that the hero wins, and prints the results.</summary>
    float SimulateFights(E.Boss boss, Skill skill, bool needsClearResult = true)
    {
        int fightCount = int.Parse(Environment.GetEnvironmentVariable("FIGHTS") ?? "50");
        List<BossFight> fights = [];
        while (fights.Count < fightCount) AddFight();

        while (needsClearResult && GetDifference() < minDifference)
        {
            Assert.True(fights.Count < maxFightCount,
                $"After {fights.Count} fights, it is unclear whether a {skill} player usually beats the {boss}. "
                + "Make the boss clearly stronger or weaker.");
            AddFight();
        }

        foreach (var fight in fights.Take(4)) output.WriteLine(fight.ToString());

        float winFraction = CountVictories() / (float)fights.Count;
        float averageSeconds = fights.Average(fight => fight.Seconds);
        float maxSeconds = fights.Max(fight => fight.Seconds);
        float averageBossHealth = fights.Average(fight => fight.BossHealth);
        output.WriteLine($"{boss} {skill}: won {winFraction:P0} of {fights.Count}, {averageSeconds:0} s, "
            + $"longest {maxSeconds:0} s, boss left {averageBossHealth:P0}");

        // Only the average is limited, because a single fight can take minutes if the Wraith often heals itself.
        Assert.InRange(averageSeconds, 0, skill.Casts ? 120 : 180);
        return winFraction;

        void AddFight() => fights.Add(BossFight.Simulate(boss, skill, seed: fights.Count + 1));
        int CountVictories() => fights.Count(fight => fight.HeroWon);
        int GetDifference() => Math.Abs(2 * CountVictories() - fights.Count);
    }
}
