using Tests.Balance;
using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Bot;

/// <summary>
/// <c>dotnet test tests --filter BotTests --logger "console;verbosity=detailed"</c> prints how they did.
/// </summary>
public class BotRunTests(ITestOutputHelper paper) : GameTestBase
{
    const int dungeons = 7;
    static readonly GameModeDef[] modes = Game.Data.gameModes.gameModeData;

    [Fact]
    public void Who_plays_with_care_comes_further_than_who_sleeps()
    {
        var (node, level) = new BalanceSimulator().GetStagesWithHeroLevels().First();
        var asleep = Play(node, level, Skill.Asleep, 1);
        var careful = Play(node, level, Skill.Careful, 1);
        Assert.True(careful.Won);
        Assert.False(asleep.Won);
        Assert.True(careful.Kills > asleep.Kills);
    }

    [Fact, Trait("Speed", "Slow")]
    public void Three_hundred_runs_over_all_areas_and_modes_come_to_an_end()
    {
        List<RunResult> all = [];
        int seed = 1;
        paper.WriteLine(RunResult.TableHeader);
        foreach (var (node, level) in new BalanceSimulator().GetStagesWithHeroLevels())
            foreach (var skill in Skill.All) all.Add(Play(node, level, skill, seed++));
        // The long roads and the challenges.
        foreach (var mode in modes.Where(mode => mode.gameType is E.GameModes.Endless or E.GameModes.Hero or E.GameModes.Ultra
            or E.GameModes.Challenge && mode.levelIds is { Length: > 0 }))
            foreach (var skill in Skill.All)
                foreach (int level in new[] { 5, 25, 50 })
                    all.Add(Write(BotRun.PlayWithNewHero($"{mode.gameType} {mode.id}", mode, null, level, skill, seed++)));
        // Whoever goes down into the dungeons has seen most of the land.
        for (int dungeon = 0; dungeon < dungeons; dungeon++)
            foreach (var skill in Skill.All)
            {
                Game.AllocateDungeonDirect(dungeon, ItemId.HPPotion, 3000);
                all.Add(Write(BotRun.PlayWithNewHero($"dungeon {dungeon}", Game.DailyDungeon!.curLevSet._GameModeDef, null, 40, skill, seed++)));
            }
        // Masters come back stronger, and so does everybody else.
        foreach (var (node, level) in new BalanceSimulator().GetStagesWithHeroLevels())
            all.Add(Write(BotRun.PlayWithNewHero($"{node.name} master", modes[node.subTypeIDMaster], node, level + 8, Skill.Careful, seed++)));
        while (all.Count < 300)
            foreach (var (node, level) in new BalanceSimulator().GetStagesWithHeroLevels().Take(300 - all.Count)) all.Add(Play(node, level + 2, Skill.Usual, seed++));

        float careful = Share(Skill.Careful), careless = Share(Skill.Careless);
        Assert.True(careful > 0.6f && careless < 0.4f, $"Careful players win {careful:P0} of the stages, careless ones {careless:P0}.");

        float Share(Skill skill) => all.Where(run => run.Skill == skill && run.IsMapNode).Average(run => run.Won ? 1f : 0);
    }

    RunResult Play(MapNodeDef node, int level, Skill skill, int seed) =>
        Write(BotRun.PlayWithNewHero($"{node.id} {node.name}", modes[node.subTypeID], node, level, skill, seed));

    RunResult Write(RunResult run)
    {
        paper.WriteLine(run.ToString());
        return run;
    }
}
