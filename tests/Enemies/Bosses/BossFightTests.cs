using Tests.Bot;
using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Enemies;

/// <summary>
/// Simulates many fights with each boss. Set the environment variable FIGHTS to change their number.
/// </summary>
public class BossFightTests(ITestOutputHelper output) : GameTestBase
{
    [Theory, MemberData(nameof(BossTests.AllBosses), MemberType = typeof(BossTests)), Trait("Speed", "Slow")]
    public void Careful_player_usually_beats_a_boss_and_careless_player_usually_loses(E.Boss boss)
    {
        int fightCount = int.Parse(Environment.GetEnvironmentVariable("FIGHTS") ?? "50");
        float carelessWins = SimulateFights(boss, Skill.Careless, fightCount);
        SimulateFights(boss, Skill.Usual, fightCount);
        float carefulWins = SimulateFights(boss, Skill.Careful, fightCount);
        Assert.True(carefulWins > 0.5f && carelessWins < 0.5f,
            $"{boss}: careful {carefulWins:P0}, careless {carelessWins:P0}");
    }

    /// <summary>Returns the fraction of fights that the hero wins, and prints the results.</summary>
    float SimulateFights(E.Boss boss, Skill skill, int fightCount)
    {
        BossFight[] fights = [.. Enumerable.Range(1, fightCount).Select(seed => BossFight.Simulate(boss, skill, seed))];
        foreach (var fight in fights.Take(4)) output.WriteLine(fight.ToString());

        float winFraction = fights.Count(fight => fight.HeroWon) / (float)fightCount;
        float averageSeconds = fights.Average(fight => fight.Seconds);
        float maxSeconds = fights.Max(fight => fight.Seconds);
        float averageBossHealth = fights.Average(fight => fight.BossHealth);
        output.WriteLine($"{boss} {skill}: won {winFraction:P0}, {averageSeconds:0} s, longest {maxSeconds:0} s, "
            + $"boss left {averageBossHealth:P0}");

        // Only the average is limited, because a single fight can take minutes if the Wraith often heals itself.
        Assert.InRange(averageSeconds, 0, skill.Casts ? 120 : 180);
        return winFraction;
    }
}
