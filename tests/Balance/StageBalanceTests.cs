/*
 * Runs the balance simulator for map stages, endless areas, challenges, single fights and a whole
 * campaign, and fails if an estimate leaves its accepted range. The limits are relative to the
 * hero, as lost health is counted in his own full health bars. Rows are written before the
 * assertions that judge them, so a failed run still shows the numbers behind it.
 */
using Xunit.Abstractions;

namespace Tests.Balance;

/// <summary>
/// Tests that the levels of the game are neither too easy nor too hard. To see the estimates, run
/// <c>dotnet test tests --filter StageBalanceTests --logger "console;verbosity=detailed"</c>.
/// </summary>
public class StageBalanceTests(ITestOutputHelper output)
{
    [Fact]
    public void Map_stages_are_neither_too_easy_nor_too_hard_and_master_stages_are_harder_and_give_more_experience()
    {
        var stages = new BalanceSimulator().SimulateStages();
        output.WriteLine(StageEstimate.TableHeader);
        foreach (var (stage, master) in stages) output.WriteLine($"{stage}\n{master}");

        foreach (var (stage, master) in stages)
        {
            // HealthBarsLost holds what AddEnemies sums up. Losses from AddBoss go to
            // BossHealthBarsLost, which these limits don't cover.
            Assert.True(stage.HealthBarsLost is > 0.03f and < 3.5f, $"{stage.StageName} costs {stage.HealthBarsLost}");
            Assert.True(master.HealthBarsLost > stage.HealthBarsLost && master.HealthBarsLost < 8,
                $"{master.StageName} costs {master.HealthBarsLost}, the normal stage {stage.HealthBarsLost}");
            // FightSeconds is weighted by enemy count and leaves out bosses, so this is the mean
            // for regular enemies: ten at 2 seconds and ten at 3 give 2.5.
            float secondsPerEnemy = stage.FightSeconds / stage.EnemyCount;
            Assert.True(secondsPerEnemy < 3, $"An enemy in {stage.StageName} survives for {secondsPerEnemy} seconds");
            Assert.True(master.Xp > stage.Xp, $"{master.StageName} gives no more experience than the normal stage");
        }

        // Starts at 1 because the first stage has no predecessor. Only a rise is limited: after
        // 1.0 bars, 2.5 passes and 2.7 fails, while a drop of any size passes.
        for (int i = 1; i < stages.Count; i++)
        {
            var previous = stages[i - 1].Stage;
            var next = stages[i].Stage;
            Assert.True(next.HealthBarsLost < previous.HealthBarsLost + 1.6f,
                $"{next.StageName} costs {next.HealthBarsLost} after {previous.HealthBarsLost}");
        }
    }

    [Fact]
    public void Endless_areas_and_challenges_are_neither_too_easy_nor_too_hard()
    {
        var simulator = new BalanceSimulator();
        StageEstimate[] estimates = [.. simulator.SimulateAreas(), .. simulator.SimulateChallenges()];
        output.WriteLine(StageEstimate.TableHeader);
        foreach (var estimate in estimates) output.WriteLine(estimate.ToString());
        // Unlike the stage limits above, InRange includes both ends, so exactly 4 bars pass.
        Assert.All(estimates, estimate => Assert.InRange(estimate.HealthBarsLost, 0.05f, 4));
    }

    [Fact]
    public void Hero_with_full_health_survives_a_fight_against_any_single_enemy_of_his_level()
    {
        int[] levels = [15, 30, 60, 120];
        output.WriteLine("seconds per fight and fraction of the hero's health, at levels " + string.Join(", ", levels));
        foreach (var (enemy, fights, heroHealth) in new BalanceSimulator().SimulateDuels(levels))
        {
            float[] healthFractions = [.. fights.Select((fight, i) => fight.HealthLost / heroHealth[i])];
            var columns = fights.Zip(healthFractions, (fight, fraction) =>
                FormattableString.Invariant($" {fight.Seconds,5:0.0} s {100 * fraction,3:0}%"));
            output.WriteLine($"{enemy.GetID(),3} {enemy.GetName(),-16}" + string.Concat(columns));
            // The lower limit catches enemies that cost practically nothing, the upper one leaves
            // the hero at least 5% of his health. A failure ends the loop, so later enemies aren't
            // printed.
            Assert.All(healthFractions, fraction => Assert.InRange(fraction, 0.001f, 0.95f));
        }
    }

    [Fact, Trait("Speed", "Slow")]
    public void Hero_can_finish_the_world_map_with_fewer_than_sixty_practice_runs_per_stage()
    {
        var stages = new BalanceSimulator().SimulateCampaign();
        output.WriteLine(StageEstimate.TableHeader);
        foreach (var stage in stages) output.WriteLine(stage.ToString());
        // Assert.All checks the remaining stages after a failure too and reports the failures
        // together.
        Assert.All(stages, stage =>
            Assert.True(stage.PracticeRuns < 60, $"{stage.StageName} needs {stage.PracticeRuns} practice runs"));
    }
}
