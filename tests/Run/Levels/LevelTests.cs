using Tormalyn;

namespace Tests.Run;

public class LevelTests : GameTestBase
{
    static readonly LevelDef[] levels = new LevelData().levelData;
    static readonly WaveDef[] waves = new WaveData().waveData;

    /// <summary>Those that a mode leads to.</summary>
    static int[] Played =>
        [.. new GameModeData().gameModeData.Where(mode => mode?.levelIds is not null && mode.gameType != E.GameModes.Minigame)
        .SelectMany(mode => mode.levelIds!).Distinct().Order()];

    [Theory]
    [InlineData(0)]
    [InlineData(9)]
    [InlineData(97)]
    public void A_level_brings_its_waves_by_distance_and_ends(int level) => Check(level, seed: level + 1);

    [Fact, Trait("Speed", "Slow")]
    public void Every_level_brings_its_waves_by_distance_and_ends()
    {
        foreach (int level in Played)
            for (int seed = 0; seed < 3; seed++) Check(level, 1000 * seed + level);
    }

    [Theory, InlineData(4, 0), InlineData(5, 1), InlineData(11, 2)]
    public void The_endless_road_counts_each_time_round(int levels, int loops)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGameMode(E.GameModes.Endless);
        for (int i = 0; i < levels; i++) Game.LevelM.SetLevel(increment: true);
        Assert.Equal((loops, loops),
            (Game.LevelM.completionLoops, Game.CurPlayer.statsOverall[(int)E.StatsOverall.MaxLoops]));
    }

    [Fact]
    public void A_challenge_begins_again_while_the_land_goes_by()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[90]);
        Game.PlayerM.finalAttribValues[E.Attribs.MaxHP] = 1e6f;
        var (run, road, land) = (new SimulatedRun(), Game.LevelM, Game.EnviroM.CurEnviro!);
        for (int loop = 1; loop <= 2; loop++)
        {
            (EnviroSection? Section, float Y) before = default;
            for (; road.completionLoops < loop; run.Step())
            {
                Assert.True(Game.playerActive && run.FrameCount < 60 * 120);
                before = (land.currentSection, land.currentSection!.Transform.Position.Y);
            }
            Assert.Same(before.Section, land.currentSection);
            Assert.InRange(before.Y - land.currentSection!.Transform.Position.Y, 0.01f, 0.2f);
            Assert.Equal(0, land.eventIndex);
        }
    }

    static void Check(int level, int seed)
    {
        var run = SimulatedRun.PlayToEnd(SimulatedRun.CreateSingleLevelMode(level), seed);
        var def = levels[level];
        // The scenery may come to its end a few steps early.
        float from = 0, last = def.waveIDs.Sum(id => waves[id].isBossWave || waves[id].isEndWave ? 0 : waves[id].GetDistance()) - 4;
        for (int i = 0; i < def.waveIDs.Length && from < last; i++)
        {
            Assert.True(i < run.Waves.Count, $"{def.name}: wave {i} did not come");
            Assert.True(i == run.Waves[i].Wave, $"{def.name}: {string.Join(" ", run.Waves)}");
            Assert.InRange(run.Waves[i].From - from, -0.01f, 0.11f * (i + 1));
            from += waves[def.waveIDs[i]].GetDistance();
        }
        Assert.Equal(waves[def.waveIDs[^1]].isBossWave, run.HasSeenBoss);
        Assert.True(run.MaxEnemyCount > 0, $"{def.name}: nobody came");
        Assert.Empty(Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true));
        Assert.Equal(E.LevelState.Inactive, Game.LevelM.activeState);
        Assert.Equal(UIManager.Panels.GameOver, Game.UI.curPanel);
    }
}
