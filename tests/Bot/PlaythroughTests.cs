using Tests.Progression;
using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Bot;

/// <summary>
/// To print a table with all runs, use <c>dotnet test tests --filter PlaythroughTests --logger
/// "console;verbosity=detailed"</c>.
/// </summary>
public class PlaythroughTests(ITestOutputHelper output) : LootTestBase
{
    const int maxAttempts = 10;
    const int maxRuns = 250;

    /// <summary>
    /// The map is neither too hard nor too easy: no stage needs more than ten attempts, there aren't three new stages
    /// in a row in which the hero isn't hurt, and there is always gear to save gold for.
    /// </summary>
    [Theory, Trait("Speed", "Slow"), InlineData(1), InlineData(3)]
    public void Average_player_completes_the_map_which_is_never_too_hard_or_too_easy(int seed)
    {
        var playthrough = StartPlaythrough(seed);
        int stagesWithoutDamage = 0;
        int runsWithoutUpgrade = 0;
        output.WriteLine(RunRecord.TableHeader);
        for (int runs = 0; !playthrough.IsMapCompleted; runs++)
        {
            var run = playthrough.PlayNextRun();
            output.WriteLine(run.ToString());
            Assert.True(runs < maxRuns, $"The hero has not completed the map after {maxRuns} runs.");
            if (run.IsNewStage)
            {
                Assert.True(run.Result.Won || run.Attempt <= maxAttempts, $"{run.Result.Name} is too hard.");
                bool isUnhurt = run.Result is { Won: true, LowestHealth: > 0.99f };
                stagesWithoutDamage = isUnhurt ? stagesWithoutDamage + 1 : 0;
                Assert.True(stagesWithoutDamage < 3,
                    $"{run.Result.Name} is the third stage in a row that is too easy.");
            }

            bool hasNothingToBuy = !run.HasUpgradeToSaveFor && run.Gold >= 10_000;
            runsWithoutUpgrade = hasNothingToBuy ? runsWithoutUpgrade + 1 : 0;
            Assert.True(runsWithoutUpgrade < 5, $"The hero has {run.Gold} gold, but there is nothing to buy.");
        }

        // The hero has done everything that the game counts, except that he has no pet and repeats no areas.
        E.StatsOverall[] otherActions =
            [E.StatsOverall.PetActions, E.StatsOverall.LoopsCompleted, E.StatsOverall.MaxLoops];
        var countedActions = Enum.GetValues<E.StatsOverall>().Except(otherActions);
        Assert.Empty(countedActions.Where(action => Hero.statsOverall[(int)action] == 0));
    }

    [Fact, Trait("Speed", "Slow")]
    public void New_player_meets_the_first_boss_by_the_third_run_and_defeats_it_within_an_hour()
    {
        const int playerCount = 10;
        int playersWhoMetBoss = 0;
        int playersWhoDefeatedBoss = 0;
        for (int seed = 1; seed <= playerCount; seed++)
        {
            var playthrough = StartPlaythrough(seed);
            output.WriteLine($"player {seed}");
            List<int> knownKeyItems = [];
            bool hasMetBoss = false;
            for (int runNumber = 1; runNumber <= 8; runNumber++)
            {
                bool hadDefeatedBoss = GetBossKills() > 0;
                var run = playthrough.PlayNextRun();
                WriteRun(run, knownKeyItems);

                bool hasDefeatedBoss = GetBossKills() > 0;
                if (runNumber <= 3) hasMetBoss |= run.Result.BossHealth > 0 || hasDefeatedBoss;
                if (!hadDefeatedBoss && hasDefeatedBoss && run.Hours <= 1) playersWhoDefeatedBoss++;
            }
            if (hasMetBoss) playersWhoMetBoss++;
        }
        Assert.True(playersWhoMetBoss == playerCount && playersWhoDefeatedBoss == playerCount,
            $"Of {playerCount} players, {playersWhoMetBoss} have met the boss by the third run, "
            + $"and {playersWhoDefeatedBoss} have defeated him in the first hour.");
    }

    Playthrough StartPlaythrough(int seed)
    {
        Rng.Seed(seed);
        SaveDataManager.ClearPlayerData(PlayerManager.CurPlayerIndex);
        Hero.sawTutorial = true;
        return new Playthrough(Skill.Usual, seed, AdvanceHours);
    }

    static float GetBossKills() => Hero.statsOverall[(int)E.StatsOverall.BossKills];

    /// <summary>Prints a summary of a run, including the key items that the hero has found in it.</summary>
    void WriteRun(RunRecord run, List<int> knownKeyItems)
    {
        var newKeyItems = Game.Data.keyItems.keyItemData
            .Where(item => Hero.KeyItemInfo.keyItems[item.id] != 0 && !knownKeyItems.Contains(item.id))
            .ToList();
        knownKeyItems.AddRange(newKeyItems.Select(item => item.id));
        string keyItemNames = string.Join(", ", newKeyItems.Select(item => item.name));
        string length = FormattableString.Invariant($"{60 * run.Hours,3:0} min, {run.Result.Distance,3} m");
        string levels = $"level {run.Result.Level} to {Hero.level}";
        output.WriteLine($"  {length}, {levels}, {GetBossKills()} bosses defeated, found: {keyItemNames}");
    }
}
