/*
 * Plays whole simulated runs with a bot and checks how they end. Both tests go through Play, which
 * has BotRun create a new hero, simulate the run and return a RunResult, and then prints that
 * result as a table row. The slow test collects the results in one list and compares win rates at
 * the end. That runs can be finished is not asserted: BotRun throws if a run gets stuck, shows
 * wrong HUD values or doesn't end, and the exception fails the test.
 */
using Tests.Balance;
using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Bot;

/// <summary>
/// To print a table with all runs, use <c>dotnet test tests --filter BotRunTests --logger
/// "console;verbosity=detailed"</c>.
/// </summary>
public class BotRunTests(ITestOutputHelper output) : GameTestBase
{
    const int minRunCount = 300;
    const int dungeonCount = 7;

    static readonly GameModeDef[] modes = Game.Data.gameModes.gameModeData;

    [Fact]
    public void Careful_player_wins_a_stage_that_an_idle_player_loses()
    {
        var (node, level) = new BalanceSimulator().GetStagesWithHeroLevels().First();
        // Both runs share level and seed, so that only the skill differs.
        var idleRun = PlayStage(node, level, Skill.Asleep, seed: 1);
        var carefulRun = PlayStage(node, level, Skill.Careful, seed: 1);
        Assert.True(carefulRun.Won);
        Assert.False(idleRun.Won);
        Assert.True(carefulRun.Kills > idleRun.Kills);
    }

    [Fact, Trait("Speed", "Slow")]
    public void Runs_in_all_areas_and_modes_can_be_finished_and_careful_players_win_most_stages()
    {
        List<RunResult> results = [];
        int seed = 1;
        output.WriteLine(RunResult.TableHeader);
        foreach (var (node, level) in new BalanceSimulator().GetStagesWithHeroLevels())
        {
            foreach (var skill in Skill.All)
            {
                results.Add(PlayStage(node, level, skill, seed));
                seed++;
            }
        }

        foreach (var mode in modes.Where(IsLongMode))
        {
            foreach (var skill in Skill.All)
            {
                foreach (int level in new[] { 5, 25, 50 })
                {
                    results.Add(Play($"{mode.gameType} {mode.id}", mode, null, level, skill, seed));
                    seed++;
                }
            }
        }

        for (int dungeon = 0; dungeon < dungeonCount; dungeon++)
        {
            foreach (var skill in Skill.All)
            {
                // Players usually enter the dungeons after completing most of the map.
                const int level = 40;
                // This has to come before the next line, which reads the mode from the current
                // dungeon.
                Game.AllocateDungeonDirect(dungeon, ItemId.HPPotion, 3000);
                var mode = Game.DailyDungeon!.curLevSet._GameModeDef;
                results.Add(Play($"dungeon {dungeon}", mode, null, level, skill, seed));
                seed++;
            }
        }

        foreach (var (node, level) in new BalanceSimulator().GetStagesWithHeroLevels())
        {
            // Players return to a stage in master mode with a stronger hero.
            var mode = modes[node.subTypeIDMaster];
            // These runs have a node, so they count towards the careful players' win rate below.
            results.Add(Play($"{node.name} master", mode, node, level + 8, Skill.Careful, seed));
            seed++;
        }

        while (results.Count < minRunCount)
        {
            // The limit is computed once per pass, before any run is added: with 290 results, ten
            // more stages are played and the loop ends at exactly 300. The usual skill leaves both
            // win rates below unchanged.
            var stages = new BalanceSimulator().GetStagesWithHeroLevels().Take(minRunCount - results.Count);
            foreach (var (node, level) in stages)
            {
                results.Add(PlayStage(node, level + 2, Skill.Usual, seed));
                seed++;
            }
        }

        float carefulWins = GetWonFraction(Skill.Careful);
        float carelessWins = GetWonFraction(Skill.Careless);
        Assert.True(carefulWins > 0.6f && carelessWins < 0.4f,
            $"Careful players win {carefulWins:P0} of the stages, careless ones {carelessWins:P0}.");

        // Runs without a map node must be left out because BotRun counts no victories for them, so
        // they would all lower the rate as losses. Average throws if no run matches.
        float GetWonFraction(Skill skill) =>
            results.Where(run => run.Skill == skill && run.IsMapNode).Average(run => run.Won ? 1f : 0);
    }

    static bool IsLongMode(GameModeDef mode)
    {
        // A mode whose level list is null or empty is skipped.
        if (mode.gameType is E.GameModes.Endless or E.GameModes.Hero or E.GameModes.Ultra or E.GameModes.Challenge)
            return mode.levelIds is { Length: > 0 };
        return false;
    }

    RunResult PlayStage(MapNodeDef node, int level, Skill skill, int seed) =>
        Play($"{node.id} {node.name}", modes[node.subTypeID], node, level, skill, seed);

    RunResult Play(string name, GameModeDef mode, MapNodeDef? node, int level, Skill skill, int seed)
    {
        var result = BotRun.PlayWithNewHero(name, mode, node, level, skill, seed);
        output.WriteLine(result.ToString());
        return result;
    }
}
