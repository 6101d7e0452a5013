using Tests.Bot;
using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Enemies;

public class BossFightTests(ITestOutputHelper paper) : GameTestBase
{
    [Theory, MemberData(nameof(BossTests.AllBosses), MemberType = typeof(BossTests)), Trait("Speed", "Slow")]
    public void The_careful_beat_a_boss_and_the_careless_do_not(E.Boss boss)
    {
        int times = int.Parse(Environment.GetEnvironmentVariable("FIGHTS") ?? "50");
        float[] shares = [.. new[] { Skill.Careless, Skill.Usual, Skill.Careful }.Select(skill => Fight(boss, skill, times))];
        Assert.True(shares[2] > 0.6f && shares[0] < 0.4f, $"{boss}: careful {shares[2]:P0}, careless {shares[0]:P0}");
    }

    float Fight(E.Boss boss, Skill skill, int times)
    {
        BossFight[] all = [.. Enumerable.Range(1, times).Select(seed => BossFight.Simulate(boss, skill, seed))];
        foreach (var duel in all.Take(4)) paper.WriteLine(duel.ToString());
        float won = all.Count(duel => duel.Won) / (float)times;
        paper.WriteLine(
            $"{boss} {skill}: won {won:P0}, {all.Average(duel => duel.Seconds):0} s, longest {all.Max(duel => duel.Seconds):0} s, boss left {all.Average(duel => duel.BossHealth):P0}");
        // On average, since a Wraith who heals often may drag a single fight out for minutes.
        Assert.InRange(all.Average(duel => duel.Seconds), 0, skill.Casts ? 120 : 180);
        return won;
    }
}
