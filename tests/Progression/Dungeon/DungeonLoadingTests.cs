/*
 * Builds small dungeons in the editor's format, writes them as text into Resources and loads them
 * as the game's own definitions. CreateDungeon, CreateWave and SaveAndLoad are the path that most
 * tests take; they change one detail of a valid dungeon and look at the loaded result. Further
 * tests cover the shipped dungeons, the readable text format with its error messages, and the
 * editor's functions for new dungeons.
 */
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Progression;

/// <summary>Tests that create authored dungeons, store them as text and load them.</summary>
public class DungeonLoadingTests : TestBase
{
    /// <summary>
    /// Shipped dungeons have the ids 0 to 6, so this id overwrites none of them.
    /// </summary>
    const int dungeonId = 77;

    public DungeonLoadingTests() => Dungeons.Register();

    public override void Dispose()
    {
        // This state is static and would outlive the test, so it is cleared before the base class
        // cleans up.
        Game.ActiveGameMode = null;
        base.Dispose();
    }

    /// <summary>Creates a dungeon with two levels. The second level has the given waves.</summary>
    static DailyDungeonEditorDef CreateDungeon(params WaveEditor[] waves)
    {
        // The lists are parallel: index 0 describes the first level and index 1 the second. A test
        // that removes an entry from one of them makes the dungeon invalid. The first level
        // consists of its end wave only.
        var levelSet = new DailyDungeonEditorLevelSet
        {
            levelNumber = [1, 2],
            LevelEnviros = [E.LevelEnviro.Cemetery, E.LevelEnviro.Castle],
            waveStats = [[CreateEndWave()], [.. waves, CreateEndWave()]],
            levelSetDifficultyModifier = 0,
        };
        return new() { name = "Deep Hole", totalNumberOfLevels = 2, levelSets = [levelSet] };
    }

    static WaveEditor CreateEndWave() =>
        CreateWave(new WaveStatEditor { type = E.WaveType.Misc, miscType = E.Misc.Levelend });

    static WaveEditor CreateWave(params WaveStatEditor[] entries) =>
        new() { distance = 25, spawnRate = 4, waveStats = [.. entries], staticStats = [] };

    /// <summary>Stores a dungeon as text and loads it.</summary>
    static DailyDungeonDef SaveAndLoad(DailyDungeonEditorDef authored)
    {
        // The text must be stored first, because LoadAndInit gets only the id and finds the
        // resource by it. A repeated call replaces the previous dungeon.
        Resources.Add($"DailyDungeonDefs/TestDungeon_{dungeonId}", DungeonSerializer.Write(authored));
        var dungeon = new DailyDungeonDef();
        dungeon.LoadAndInit(dungeonId, 3, 3000);
        return dungeon;
    }

    /// <summary>
    /// Index 1 is the second level and index 0 its first wave, which is where CreateDungeon puts
    /// the given wave, ahead of the end wave.
    /// </summary>
    static WaveDef SaveAndLoadWave(params WaveStatEditor[] entries) =>
        SaveAndLoad(CreateDungeon(CreateWave(entries))).levelSets[0].waveDefs[1][0];

    [Fact]
    public void Loading_a_dungeon_keeps_its_levels_and_their_rules_and_weather()
    {
        var authored = CreateDungeon();
        authored.levelSets[0].gameModeRules = [ModeRules.NoBlock, ModeRules.EnvironmentDamage];
        // The first level's effect is not switched on, so it must be loaded as null. The second
        // one must keep its type and color.
        authored.levelSets[0].levelEnviroEffects =
            [new(), new() { useEnviroEffect = true, type = EnviroEffectType.Fogged, hudColorEnd = new(0.25f, 0.5f, 0.75f, 1) }];
        var set = SaveAndLoad(authored).levelSets[0];
        Assert.Equal(["Deep Hole 1", "Deep Hole 2"], set._LevelDefs.Select(level => level.name));
        Assert.Equal([(13, false), (4, true)],
            set._LevelDefs.Select(level => (level.enviroPrefabIndex, level.lastLevOfSet)));
        // The list of rules becomes an array with one flag per rule, where the value of the rule
        // is the index. Two rules therefore give two ones among 14 entries.
        Assert.Equal([1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0, 0], set._GameModeDef.modeRules);
        Assert.Null(set._LevelDefs[0].enviroEffectSettings);
        Assert.Equal((EnviroEffectType.Fogged, new Color(0.25f, 0.5f, 0.75f)),
            (set._LevelDefs[1].enviroEffectSettings!.type, set._LevelDefs[1].enviroEffectSettings!.hudColorEnd));
        // The authored modifier is 0, which is loaded as 1.
        Assert.Equal(1, set.levelSetDifficultyModifier);
    }

    [Fact]
    public void Single_enemy_entry_of_a_dungeon_wave_is_duplicated()
    {
        var wave = SaveAndLoadWave(new WaveStatEditor
        {
            type = E.WaveType.Enemy, enemyType = E.Enemies.Goblin, spawnChance = 3, minLevel = 5, maxLevel = 20,
        });
        Assert.Equal((25, 4), (wave.GetDistance(), wave.GetRate()));
        // Read in pairs: ids 5 and 5, chances 3 and 3, counts 1 and 1, lowest levels 5 and 1,
        // highest levels 20 and 1. The copy has the same chance as the original, but its level
        // range is 1 to 1 instead of 5 to 20.
        Assert.Equal([5, 5, 3, 3, 1, 1, 5, 1, 20, 1],
            [.. wave.spawnIDS, .. wave.spawnChances, .. wave.spawnCounts, .. wave.spawnMinLevel, .. wave.spawnMaxLevel]);
    }

    /// <summary>
    /// The object overrides the authored distance of 25 and rate of 4. A buffer or a chest makes
    /// the wave 8 long, an end 20, and None is treated like an end. The spacing exceeds the length
    /// of the wave in each case.
    /// </summary>
    [Theory]
    [InlineData(E.Misc.buffer, 8, 100, true, false, null), InlineData(E.Misc.Levelend, 20, 500, false, true, null),
        InlineData(E.Misc.None, 20, 500, false, true, null)]
    [InlineData(E.Misc.ItemPouch, 8, 100, false, false, new[] { -1, 53 }),
        InlineData(E.Misc.GoldChest, 8, 100, false, false, new[] { -1, 37 })]
    public void Object_in_a_dungeon_wave_determines_the_length_and_the_spawns_of_the_wave(
        E.Misc type, float distance, float metersBetweenSpawns, bool isBuffer, bool isEnd, int[]? staticIds)
    {
        var wave = SaveAndLoadWave(new WaveStatEditor { type = E.WaveType.Misc, miscType = type });
        Assert.Equal((distance, metersBetweenSpawns, isBuffer, isEnd),
            (wave.GetDistance(), wave.GetRate(), wave.isBufferWaveDD, wave.isEndWaveDD));
        // The list starts with -1, which is no object. Only a pouch or a chest adds a real id
        // after it.
        Assert.Equal(staticIds ?? [-1], wave.staticIDS);
    }

    [Fact]
    public void Dungeon_level_that_ends_with_a_boss_has_the_icon_of_that_boss()
    {
        var authored = CreateDungeon();
        var boss = new WaveStatEditor { type = E.WaveType.Boss, bossType = E.Boss.Lich };
        // The boss wave replaces the end wave too, so the boss is the last thing in the level.
        authored.levelSets[0].waveStats[1] = [CreateWave(boss)];
        var set = SaveAndLoad(authored).levelSets[0];
        Assert.Equal(["", "icon_bossLich"], set._LevelDefs.Select(level => level.bossIcon));
        Assert.True(set.waveDefs[1][0].isBossWaveDD);
    }

    /// <summary>
    /// Each entry breaks a valid dungeon in one place. The text only names the case in the test
    /// report.
    /// </summary>
    public static TheoryData<string, Action<DailyDungeonEditorDef>> Damages => new()
    {
        { "invalid rule", dungeon => dungeon.levelSets[0].gameModeRules = [ModeRules.END] },
        { "no rules", dungeon => dungeon.levelSets[0].gameModeRules = null! },
        { "no level numbers", dungeon => dungeon.levelSets[0].levelNumber = null! },
        { "missing area", dungeon => dungeon.levelSets[0].LevelEnviros.RemoveAt(1) },
        { "no enemies", dungeon => dungeon.levelSets[0].waveStats[1][0].waveStats = [] },
        { "no sets", dungeon => dungeon.levelSets = [] },
    };

    [Theory, MemberData(nameof(Damages))]
    public void Loading_an_incomplete_dungeon_throws_an_exception_that_names_its_file(
        string _, Action<DailyDungeonEditorDef> damage)
    {
        var authored = CreateDungeon();
        damage(authored);
        // Assert.Throws accepts no derived or other type, so a NullReferenceException from a
        // missing list would fail the test. The loader has to find the damage itself and name the
        // resource.
        var exception = Assert.Throws<InvalidDataException>(() => SaveAndLoad(authored));
        Assert.Contains($"TestDungeon_{dungeonId}", exception.Message);
    }

    [Fact]
    public void Dungeon_serializer_rejects_a_text_that_contains_an_unexpected_type()
    {
        // The text is valid Base64 with a properly written object, so only the type of the object
        // can be the reason for the exception.
        string other = Convert.ToBase64String(BinaryObjectWriter.Write(new SettingsDef()));
        Assert.ThrowsAny<Exception>(() => DungeonSerializer.Read(other));
    }

    [Fact]
    public void All_seven_shipped_dungeons_are_valid()
    {
        for (int id = 0; id < 7; id++)
        {
            var dungeon = new DailyDungeonDef();
            dungeon.LoadAndInit(id, 3, 3000);
            Assert.Equal(dungeon.totalNumLevels, dungeon.levelSets.Sum(set => set._LevelDefs.Length));
            // The popup that lists the rules has four rows.
            Assert.InRange(dungeon.GetAllRules().Sum(), 1, 4);
            Assert.InRange(dungeon.GetTotalDistance(), 500, 1500);
            var enemyDefs = Game.Data.battleObjects.battleObjectData;
            foreach (var wave in dungeon.levelSets.SelectMany(set => set.waveDefs).SelectMany(waves => waves))
            {
                // Ids of zero or less, such as the -1 in staticIDS, stand for no object and would
                // be no valid index.
                var enemyIds = wave.spawnIDS.Concat(wave.staticIDS).Where(id => id > 0);
                Assert.All(enemyIds, id => Assert.NotNull(enemyDefs[id]));
            }
        }
    }

    [Theory]
    [InlineData("set One\nlevel Castle\nend", "no name")]
    [InlineData("dungeon A\nset One\nlevel Castle\nrest", "has no end")]
    [InlineData("dungeon A\nset One\nlevel Castle\n25 every 4: Gobblin\nend", "line 4")]
    [InlineData("dungeon A\nset One\nend", "line 3")]
    public void Dungeon_text_file_with_an_error_is_reported_and_not_loaded(string text, string expectedError)
    {
        ExpectsErrors = true;
        Dungeons.Add("78 Errors", text);
        Assert.Contains(Errors, line => line.Contains("78 Errors") && line.Contains(expectedError));
        // The number at the start of the name becomes the id in the resource path. After an error
        // nothing may be stored there, not even the part that was readable.
        Assert.Null(Resources.Load<string>("DailyDungeonDefs/TestDungeon_78"));
    }

    [Fact]
    public void Newly_created_dungeon_has_numbered_levels_and_waves_of_increasing_difficulty()
    {
        var dungeon = new DailyDungeonEditorDef();
        dungeon.CreateEmpty(2, 3, 4);
        Assert.Equal([1, 2, 3, 4, 5, 6], dungeon.levelSets.SelectMany(set => set.levelNumber));
        var lastWave = dungeon.levelSets[0].waveStats[2][3];
        // The fourth wave of the third level has the factor 4 * 3 = 12. The distance grows from 5
        // to 7.4 and the spawn rate falls from 3 to 2.64.
        Assert.Equal(0.2f * 4 * 3 + 5, lastWave.distance, 0.001f);
        Assert.Equal(3 - 0.03f * 4 * 3, lastWave.spawnRate, 0.001f);
        // Each addition is undone by its removal, so the totals must be back at 2 sets with 3
        // levels each, and 3 levels lie before the second set.
        dungeon.AddSet();
        dungeon.RemoveSet();
        dungeon.AddLevel();
        dungeon.RemoveLevel();
        Assert.Equal((6, 2, 3),
            (dungeon.totalNumberOfLevels, dungeon.numLevelSets, dungeon.GetPreviousLevelSetsTotalLevels(1)));
    }
}
