/*
 * Compares what levels, waves, dungeons and shops can produce with the full lists of areas, battle
 * objects and items, and names whatever is left over. GetLevels gathers areas and spawn ids from
 * the game modes and from generated dungeons. The first two tests read that data in opposite
 * directions: one looks for content without a level, the other for bestiary entries without a
 * spawn. The last two set up dungeons in the shared Game state. One only steps through their
 * shops, while the other plays each floor frame by frame.
 */
using Tests.Bot;
using Tormalyn;

namespace Tests.Run;

/// <summary>Checks that players can reach all content of the game: every area, enemy, item and boss.</summary>
[Trait("Speed", "Slow")]
public class ContentReachabilityTests : GameTestBase
{
    /// <summary>
    /// Dungeon ids run from 0 to 6. The InlineData list of the boss test repeats them by hand, so
    /// both must change together.
    /// </summary>
    const int dungeonCount = 7;

    static BattleObjectDef[] Definitions => Game.Data.battleObjects.battleObjectData;

    /// <summary>
    /// Returns the area of each level and dungeon floor, and the ids of all enemies and objects that its waves can
    /// spawn.
    /// </summary>
    static IEnumerable<(int Area, int[] SpawnIds)> GetLevels()
    {
        // The property pattern also rejects null entries in the mode table, which makes the later
        // use of levelIds safe from null.
        var modes = Game.Data.gameModes.gameModeData
            .Where(mode => mode is { levelIds: not null, gameType: not E.GameModes.Minigame });
        foreach (var level in modes.SelectMany(mode => mode.levelIds!).Select(id => Game.LevelM.levelData[id]))
        {
            yield return (level.enviroPrefabIndex, GetSpawnIds(level.waveIDs.Select(id => Game.LevelM.waveData[id])));
        }

        // This is a lazy iterator, so the dungeons are set up in Game while the caller enumerates.
        // Callers store the result with ToList, because a second enumeration would set them all up
        // again.
        for (int id = 0; id < dungeonCount; id++)
        {
            Game.AllocateDungeonDirect(id, 3, 0);
            // Zip pairs the floor and the waves at the same position of a set; if one list is
            // longer, its surplus is dropped.
            var floors = Game.DailyDungeon!.levelSets.SelectMany(set => set._LevelDefs.Zip(set.waveDefs));
            foreach (var (floor, waves) in floors) yield return (floor.enviroPrefabIndex, GetSpawnIds(waves));
        }
    }

    /// <summary>
    /// Negative ids must go because callers use the result as positions in Definitions. For
    /// example, spawnIDS [3, -1] with staticIDS [8] gives [3, 8]. Duplicates stay.
    /// </summary>
    static int[] GetSpawnIds(IEnumerable<WaveDef> waves) =>
        [.. waves.SelectMany(wave => wave.spawnIDS.Concat(wave.staticIDS)).Where(id => id >= 0)];

    [Fact]
    public void Every_area_and_every_enemy_appears_in_at_least_one_level()
    {
        var levels = GetLevels().ToList();
        Assert.Empty(Enum.GetValues<E.LevelEnviro>().Except(levels.Select(level => (E.LevelEnviro)level.Area)));

        // Backgrounds can spawn enemies without any wave, so their spawners count too, even
        // inactive ones. Their ids must be valid positions in Definitions.
        var backgroundSpawnIds = Resources.FindTemplatesIn("Enviros")
            .SelectMany(background => background.All<EnviroSpawner>(inactive: true))
            .SelectMany(spawner => spawner.enemyIDs);
        int[] spawnIds = [.. levels.SelectMany(level => level.SpawnIds), .. backgroundSpawnIds];
        // Follows only one step of death spawns: if a wave holds A, A spawns B and B spawns C,
        // then B counts as found through A, but C needs a source of its own.
        var deathSpawnIds = spawnIds.SelectMany(id => Definitions[id].spawnOnDeathIDs);
        // Ids serve as array positions above but are compared with GetID here, so each definition
        // must stand at the position of its own id.
        var missing = Definitions.ExceptBy(spawnIds.Concat(deathSpawnIds), definition => definition.GetID());
        Assert.Empty(missing.Select(definition => definition.GetName()));
    }

    [Fact]
    public void Bestiary_lists_no_area_in_which_an_enemy_never_appears()
    {
        var levels = GetLevels().ToList();
        // Only areas numbered from Catacombs upwards are checked. SpawnIds holds wave spawns
        // alone, so an entry that is true only through a background spawner or a death spawn would
        // be reported here.
        Assert.Empty(
            from definition in Definitions
            from area in definition.appearsIn
            where area >= (int)E.LevelEnviro.Catacombs
                && !levels.Exists(level => level.Area == area && level.SpawnIds.Contains(definition.GetID()))
            select $"{definition.GetName()} in {(E.LevelEnviro)area}");
    }

    [Fact]
    public void Dungeon_shops_sell_every_item_whose_effect_lasts_until_the_next_shop()
    {
        var shop = new DailyDungeonShop();
        var soldItemIds = new HashSet<int>();
        for (int id = 0; id < dungeonCount; id++)
        {
            Game.AllocateDungeonDirect(id, 3, 0);
            var dungeon = Game.DailyDungeon!;
            for (int floor = 0; floor < dungeon.totalNumLevels; floor++)
            {
                // Moves the dungeon on by one floor without playing it, and showDailyDungeonHub
                // then tells whether a shop follows. Without one, the visit loop runs zero times.
                dungeon.UpdateLevelProgress();
                // The shop's items are random, so 50 visits should show all of them.
                for (int visit = 0; dungeon.showDailyDungeonHub && visit < 50; visit++)
                {
                    shop.Reset();
                    soldItemIds.UnionWith(shop.itemIds);
                }
                // No hub is entered here, so the flag is cleared by hand; otherwise it could carry
                // over and make the next floor look as if it had a shop.
                dungeon.showDailyDungeonHub = false;
            }
        }

        // Items are recognised by the exact, case-sensitive words "next shop" in their
        // description. An item worded differently drops out of this check unnoticed.
        var unsoldItems = Game.Data.useItems.useItemData
            .Where(item => item.desc.Contains("next shop") && !soldItemIds.Contains(item.id));
        Assert.Empty(unsoldItems.Select(item => item.name));
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void Every_dungeon_floor_spawns_its_boss_and_all_its_items(int dungeonId)
    {
        HeroSetup.CreateHero(level: 60);
        Game.AllocateDungeonDirect(dungeonId, 3, 0);
        var dungeon = Game.DailyDungeon!;
        Game.StartGame(dungeon.curLevSet._GameModeDef);
        for (int floor = 1; floor <= dungeon.totalNumLevels; floor++)
        {
            // A new run for each floor restarts the frame count and the list of encountered
            // enemies, so the limit of 7200 frames applies per floor.
            var run = new SimulatedRun();
            // GetSpawnIds runs right here, while the dungeon still points at this floor. Only the
            // filter is deferred until the ids are compared after the loop.
            var expectedIds = GetSpawnIds(dungeon.curLevSet.waveDefs[dungeon.curLevSet.curLevelDefIndex])
                .Where(id => Definitions[id].IsBoss() || Definitions[id].GetSpawnType() == E.SpawnTypes.Item);

            // The hub after a floor still belongs to that floor, so the loop goes on until the
            // hero has left it.
            while (dungeon.curLevelDef.dailyDungeonLev == floor || Game.PlayerM.atDailyDungeonHub)
            {
                Assert.True(run.FrameCount < 60 * 120, $"Floor {floor} does not end: {SimulatedRun.DescribeState()}");
                bool isInHub = Game.LevelM.activeState == E.LevelState.DailyDHub;
                // Leaves the hub at the next multiple of 300 frames: a hero who arrives at frame
                // 1000 goes on at frame 1200.
                if (isInHub && run.FrameCount % 300 == 0) Game.LevelM.SetLevel(increment: true);
                EnviroEffect.curAmount = 0;
                run.Step();
            }

            var missedIds = expectedIds.Except(run.EncounteredEnemyIds);
            Assert.Empty(missedIds.Select(id => $"{Definitions[id].GetName()} on floor {floor}"));
        }
    }
}
