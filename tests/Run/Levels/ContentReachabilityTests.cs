using Tests.Bot;
using Tormalyn;

namespace Tests.Run;

/// <summary>Nothing ships that no run brings.</summary>
[Trait("Speed", "Slow")]
public class ContentReachabilityTests : GameTestBase
{
    const int dungeons = 7;

    static BattleObjectDef[] Rows => Game.Data.battleObjects.battleObjectData;

    /// <summary>Each floor and level with the country it lies in, and all that its waves may put on the road.</summary>
    static IEnumerable<(int Country, int[] Kinds)> Roads()
    {
        var played = Game.Data.gameModes.gameModeData.Where(mode => mode is { levelIds: not null, gameType: not E.GameModes.Minigame });
        foreach (var level in played.SelectMany(mode => mode.levelIds!).Select(id => Game.LevelM.levelData[id]))
            yield return (level.enviroPrefabIndex, Kinds(level.waveIDs.Select(id => Game.LevelM.waveData[id])));
        for (int id = 0; id < dungeons; id++)
        {
            Game.AllocateDungeonDirect(id, 3, 0);
            foreach (var (floor, waves) in Game.DailyDungeon!.levelSets.SelectMany(set => set._LevelDefs.Zip(set.waveDefs)))
                yield return (floor.enviroPrefabIndex, Kinds(waves));
        }
    }

    static int[] Kinds(IEnumerable<WaveDef> waves) =>
        [.. waves.SelectMany(wave => wave.spawnIDS.Concat(wave.staticIDS)).Where(kind => kind >= 0)];

    [Fact]
    public void Every_country_and_creature_lies_on_some_road_and_the_bestiary_knows_where()
    {
        var roads = Roads().ToList();
        Assert.Empty(Enum.GetValues<E.LevelEnviro>().Except(roads.Select(road => (E.LevelEnviro)road.Country)));

        var fromScenery = Resources.FindTemplatesIn("Enviros").SelectMany(land => land.All<EnviroSpawner>(inactive: true))
            .SelectMany(place => place.enemyIDs);
        int[] met = [.. roads.SelectMany(road => road.Kinds), .. fromScenery];
        Assert.Empty(Rows.ExceptBy(met.Concat(met.SelectMany(kind => Rows[kind].spawnOnDeathIDs)), row => row.GetID())
            .Select(row => row.GetName()));

        Assert.Empty(
            from row in Rows
            from country in row.appearsIn
            where country >= (int)E.LevelEnviro.Catacombs
                && !roads.Exists(road => road.Country == country && road.Kinds.Contains(row.GetID()))
            select $"{row.GetName()} in {(E.LevelEnviro)country}");
    }

    [Fact]
    public void The_stand_sells_whatever_lasts_until_the_next_one()
    {
        var (shop, sold) = (new DailyDungeonShop(), new HashSet<int>());
        for (int id = 0; id < dungeons; id++)
        {
            Game.AllocateDungeonDirect(id, 3, 0);
            var dungeon = Game.DailyDungeon!;
            for (int floor = 0; floor < dungeon.totalNumLevels; floor++)
            {
                dungeon.UpdateLevelProgress();
                for (int visit = 0; dungeon.showDailyDungeonHub && visit < 50; visit++)
                {
                    shop.Reset();
                    sold.UnionWith(shop.itemIds);
                }
                dungeon.showDailyDungeonHub = false;
            }
        }
        Assert.Empty(Game.Data.useItems.useItemData.Where(item => item.desc.Contains("next shop") && !sold.Contains(item.id))
            .Select(item => item.name));
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void Every_floor_brings_its_finds_within_reach_and_its_boss(int id)
    {
        HeroSetup.CreateHero(level: 60);
        Game.AllocateDungeonDirect(id, 3, 0);
        var dungeon = Game.DailyDungeon!;
        Game.StartGame(dungeon.curLevSet._GameModeDef);
        for (int floor = 1; floor <= dungeon.totalNumLevels; floor++)
        {
            var run = new SimulatedRun();
            var due = Kinds(dungeon.curLevSet.waveDefs[dungeon.curLevSet.curLevelDefIndex])
                .Where(kind => Rows[kind].IsBoss() || Rows[kind].GetSpawnType() == E.SpawnTypes.Item);
            while (dungeon.curLevelDef.dailyDungeonLev == floor || Game.PlayerM.atDailyDungeonHub)
            {
                Assert.True(run.FrameCount < 60 * 120, $"Floor {floor} has no end: {SimulatedRun.DescribeState()}");
                if (Game.LevelM.activeState == E.LevelState.DailyDHub && run.FrameCount % 300 == 0) Game.LevelM.SetLevel(increment: true);
                EnviroEffect.curAmount = 0;
                run.Step();
            }
            Assert.Empty(due.Except(run.EncounteredEnemyIds).Select(kind => $"{Rows[kind].GetName()} on floor {floor}"));
        }
    }
}
