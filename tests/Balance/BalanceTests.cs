/*
 * Holds the figures of BalanceSimulator against fixed limits, so that a road that has become
 * trivial or hopeless fails a test. Each test runs its own simulation and writes rows to the test
 * output before it asserts on them, which keeps the figures readable when a limit is broken. The
 * tests share only the output helper and depend on no order.
 */
using Xunit.Abstractions;

namespace Tests.Balance;

/// <summary>
/// <c>dotnet test tests --filter BalanceTests --logger "console;verbosity=detailed"</c> prints the sheets.
/// </summary>
public class BalanceTests(ITestOutputHelper paper)
{
    [Fact]
    public void A_hero_of_its_level_can_win_and_lose_every_stage()
    {
        var sheet = new BalanceSimulator().SimulateStages();
        paper.WriteLine(StageEstimate.TableHeader);
        foreach (var (stage, master) in sheet) paper.WriteLine($"{stage}\n{master}");

        // A second loop, because the first failed assertion ends the test and would cut the sheet
        // short.
        foreach (var (stage, master) in sheet)
        {
            Assert.True(stage.Hurts is > 0.03f and < 3.5f, $"{stage.Place} hurts {stage.Hurts}");
            Assert.True(master.Hurts > stage.Hurts && master.Hurts < 8,
                $"{master.Place} hurts masters {master.Hurts}, others {stage.Hurts}");
            // This is an average: 50 foes in 100 seconds make 2. A stage without foes or seconds
            // gives 0 / 0, which is NaN and fails the comparison.
            Assert.True(stage.FightSeconds / stage.EnemyCount < 3, $"Foes of {stage.Place} stand for {stage.FightSeconds / stage.EnemyCount} seconds");
            Assert.True(master.Xp > stage.Xp, $"{master.Place} teaches masters no more than others");
        }

        // No stage is a wall after a meadow.
        foreach (var (before, after) in sheet.Zip(sheet.Skip(1), (a, b) => (a.Stage, b.Stage)))
            Assert.True(after.Hurts < before.Hurts + 1.6f, $"{after.Place} hurts {after.Hurts} after {before.Hurts}");
    }

    [Fact]
    public void Areas_and_challenges_can_be_won_and_lost_by_those_they_wait_for()
    {
        var roads = (StageEstimate[])[.. new BalanceSimulator().SimulateAreas(), .. new BalanceSimulator().SimulateChallenges()];
        paper.WriteLine(StageEstimate.TableHeader);
        foreach (var road in roads) paper.WriteLine(road.ToString());
        Assert.All(roads, road => Assert.InRange(road.Hurts, 0.05f, 4));
    }

    [Fact]
    public void No_creature_alone_is_the_end_of_a_rested_hero()
    {
        int[] levels = [15, 30, 60, 120];
        paper.WriteLine("seconds to defeat and share of the hero's health, at levels " + string.Join(", ", levels));
        foreach (var (foe, fights, hp) in new BalanceSimulator().SimulateDuels(levels))
        {
            // Index i ties a fight to the hero's health at the same level, so both must follow the
            // order of levels. 30 lost of 120 gives 0.25, printed as 25%.
            var shares = fights.Select((fight, i) => fight.HealthLost / hp[i]).ToArray();
            paper.WriteLine($"{foe.GetID(),3} {foe.GetName(),-16}" + string.Concat(
                fights.Zip(shares, (fight, share) => FormattableString.Invariant($" {fight.Seconds,5:0.0} s {100 * share,3:0}%"))));
            Assert.All(shares, share => Assert.InRange(share, 0.001f, 0.95f));
        }
    }

    [Fact, Trait("Speed", "Slow")]
    public void One_hero_walks_the_whole_map()
    {
        var walk = new BalanceSimulator().SimulateCampaign();
        paper.WriteLine(StageEstimate.TableHeader);
        foreach (var line in walk) paper.WriteLine(line.ToString());
        Assert.All(walk, line => Assert.True(line.Lessons < 60, $"{line.Place} asks for {line.Lessons} other runs first"));
    }
}
