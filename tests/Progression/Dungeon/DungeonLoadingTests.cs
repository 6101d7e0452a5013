using Tormalyn;
using Tormalyn.Content;

namespace Tests.Progression;

/// <summary>From the stored text of a dungeon to the one that is played.</summary>
public class DungeonLoadingTests : TestBase
{
    const int id = 77;

    public DungeonLoadingTests() => Dungeons.Register();

    public override void Dispose()
    {
        Game.ActiveGameMode = null;
        base.Dispose();
    }

    static DailyDungeonEditorDef Authored(params WaveEditor[] waves) => new()
    {
        name = "Deep Hole", totalNumberOfLevels = 2,
        levelSets = [new() { levelNumber = [1, 2], LevelEnviros = [E.LevelEnviro.Cemetery, E.LevelEnviro.Castle], waveStats =
            [[Ending], [.. waves, Ending]], levelSetDifficultyModifier = 0 }],
    };

    static WaveEditor Ending => Of(new WaveStatEditor { type = E.WaveType.Misc, miscType = E.Misc.Levelend });
    static WaveEditor Of(params WaveStatEditor[] entries) =>
        new() { distance = 25, spawnRate = 4, waveStats = [.. entries], staticStats = [] };

    static DailyDungeonDef Load(DailyDungeonEditorDef authored)
    {
        Resources.Add($"DailyDungeonDefs/TestDungeon_{id}", DungeonSerializer.Write(authored));
        var dungeon = new DailyDungeonDef();
        dungeon.LoadAndInit(id, 3, 3000);
        return dungeon;
    }

    static WaveDef Wave(params WaveStatEditor[] entries) => Load(Authored(Of(entries))).levelSets[0].waveDefs[1][0];

    [Fact]
    public void Levels_know_their_place()
    {
        var authored = Authored();
        authored.levelSets[0].gameModeRules = [ModeRules.NoBlock, ModeRules.EnvironmentDamage];
        authored.levelSets[0].levelEnviroEffects =
            [new(), new() { useEnviroEffect = true, type = EnviroEffectType.Fogged, hudColorEnd = new(0.25f, 0.5f, 0.75f, 1) }];
        var set = Load(authored).levelSets[0];
        Assert.Equal(["Deep Hole 1", "Deep Hole 2"], set._LevelDefs.Select(level => level.name));
        Assert.Equal([(13, false), (4, true)],
            set._LevelDefs.Select(level => (level.enviroPrefabIndex, level.lastLevOfSet)));
        Assert.Equal([1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 0, 0], set._GameModeDef.modeRules);
        Assert.Null(set._LevelDefs[0].enviroEffectSettings);
        Assert.Equal((EnviroEffectType.Fogged, new Color(0.25f, 0.5f, 0.75f)),
            (set._LevelDefs[1].enviroEffectSettings!.type, set._LevelDefs[1].enviroEffectSettings!.hudColorEnd));
        Assert.Equal(1, set.levelSetDifficultyModifier);
    }

    [Fact]
    public void A_single_foe_stands_for_two()
    {
        var wave = Wave(new WaveStatEditor
        {
            type = E.WaveType.Enemy, enemyType = E.Enemies.Goblin, spawnChance = 3, minLevel = 5, maxLevel = 20,
        });
        Assert.Equal((25, 4), (wave.GetDistance(), wave.GetRate()));
        Assert.Equal([5, 5, 3, 3, 1, 1, 5, 1, 20, 1],
            [.. wave.spawnIDS, .. wave.spawnChances, .. wave.spawnCounts, .. wave.spawnMinLevel, .. wave.spawnMaxLevel]);
    }

    [Theory]
    [InlineData(E.Misc.buffer, 8, 100, true, false, null), InlineData(E.Misc.Levelend, 20, 500, false, true, null),
        InlineData(E.Misc.None, 20, 500, false, true, null)]
    [InlineData(E.Misc.ItemPouch, 8, 100, false, false, new[] { -1, 53 }),
        InlineData(E.Misc.GoldChest, 8, 100, false, false, new[] { -1, 37 })]
    public void Marks_become_waves(E.Misc mark, float length, float gap, bool isPause, bool isEnd, int[]? finds)
    {
        var wave = Wave(new WaveStatEditor { type = E.WaveType.Misc, miscType = mark });
        Assert.Equal((length, gap, isPause, isEnd),
            (wave.GetDistance(), wave.GetRate(), wave.isBufferWaveDD, wave.isEndWaveDD));
        Assert.Equal(finds ?? [-1], wave.staticIDS);
    }

    [Fact]
    public void A_boss_shows_his_face_at_the_end_of_his_level()
    {
        var authored = Authored();
        authored.levelSets[0].waveStats[1] = [Of(new WaveStatEditor { type = E.WaveType.Boss, bossType = E.Boss.Lich })];
        var set = Load(authored).levelSets[0];
        Assert.Equal(["", "icon_bossLich"], set._LevelDefs.Select(level => level.bossIcon));
        Assert.True(set.waveDefs[1][0].isBossWaveDD);
    }

    public static TheoryData<string, Action<DailyDungeonEditorDef>> Damages => new()
    {
        { "rule", dungeon => dungeon.levelSets[0].gameModeRules = [ModeRules.END] },
        { "no rules", dungeon => dungeon.levelSets[0].gameModeRules = null! },
        { "number", dungeon => dungeon.levelSets[0].levelNumber = null! },
        { "scenery", dungeon => dungeon.levelSets[0].LevelEnviros.RemoveAt(1) },
        { "nobody", dungeon => dungeon.levelSets[0].waveStats[1][0].waveStats = [] },
        { "no sets", dungeon => dungeon.levelSets = [] },
    };

    [Theory, MemberData(nameof(Damages))]
    public void What_is_not_whole_is_refused_by_name(string _, Action<DailyDungeonEditorDef> damage)
    {
        var authored = Authored();
        damage(authored);
        Assert.Contains($"TestDungeon_{id}", Assert.Throws<InvalidDataException>(() => Load(authored)).Message);
    }

    [Fact]
    public void Nothing_but_a_dungeon_is_read()
    {
        string other = Convert.ToBase64String(BinaryObjectWriter.Write(new SettingsDef()));
        Assert.ThrowsAny<Exception>(() => DungeonSerializer.Read(other));
    }

    [Fact]
    public void All_seven_can_be_played()
    {
        for (int number = 0; number < 7; number++)
        {
            var dungeon = new DailyDungeonDef();
            dungeon.LoadAndInit(number, 3, 3000);
            Assert.Equal(dungeon.totalNumLevels, dungeon.levelSets.Sum(set => set._LevelDefs.Length));
            // The screen that tells the rules has room for four.
            Assert.InRange(dungeon.GetAllRules().Sum(), 1, 4);
            Assert.InRange(dungeon.GetTotalDistance(), 500, 1500);
            var rows = Game.Data.battleObjects.battleObjectData;
            foreach (var wave in dungeon.levelSets.SelectMany(set => set.waveDefs).SelectMany(waves => waves))
                Assert.All(wave.spawnIDS.Concat(wave.staticIDS).Where(row => row > 0),
                    row => Assert.NotNull(rows[row]));
        }
    }

    [Theory]
    [InlineData("set One\nlevel Castle\nend", "no name")]
    [InlineData("dungeon A\nset One\nlevel Castle\nrest", "has no end")]
    [InlineData("dungeon A\nset One\nlevel Castle\n25 every 4: Gobblin\nend", "line 4")]
    [InlineData("dungeon A\nset One\nend", "line 3")]
    public void A_slip_of_the_pen_is_found(string text, string complaint)
    {
        ExpectsErrors = true;
        Dungeons.Add("78 Slips", text);
        Assert.Contains(Errors, line => line.Contains("78 Slips") && line.Contains(complaint));
        Assert.Null(Resources.Load<string>("DailyDungeonDefs/TestDungeon_78"));
    }

    [Fact]
    public void A_new_dungeon_is_laid_out_by_its_formulas()
    {
        var dungeon = new DailyDungeonEditorDef();
        dungeon.CreateEmpty(2, 3, 4);
        Assert.Equal([1, 2, 3, 4, 5, 6], dungeon.levelSets.SelectMany(set => set.levelNumber));
        var last = dungeon.levelSets[0].waveStats[2][3];
        Assert.Equal(0.2f * 4 * 3 + 5, last.distance, 0.001f);
        Assert.Equal(3 - 0.03f * 4 * 3, last.spawnRate, 0.001f);
        dungeon.AddSet();
        dungeon.RemoveSet();
        dungeon.AddLevel();
        dungeon.RemoveLevel();
        Assert.Equal((6, 2, 3),
            (dungeon.totalNumberOfLevels, dungeon.numLevelSets, dungeon.GetPreviousLevelSetsTotalLevels(1)));
    }
}
