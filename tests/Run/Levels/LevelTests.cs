/*
 * Plays levels with a simulated hero and compares the recorded course of the run with the level
 * and wave definitions. CheckLevel does this for one level and seed: it plays to the end first,
 * then checks the recorded waves and the state in which Game was left. A quick test calls it for
 * three levels, a slow one for all playable levels with three seeds each. The other two tests
 * drive Game directly to check what happens when a mode starts its levels over.
 */
using Tormalyn;

namespace Tests.Run;

public class LevelTests : GameTestBase
{
    /// <summary>
    /// Level ids and wave ids are used as positions in these two arrays.
    /// </summary>
    static readonly LevelDef[] levels = new LevelData().levelData;
    static readonly WaveDef[] waves = new WaveData().waveData;

    /// <summary>Ids of all levels that a game mode uses.</summary>
    static int[] PlayableLevelIds =>
        [.. new GameModeData().gameModeData
            .Where(mode => mode?.levelIds is not null && mode.gameType != E.GameModes.Minigame)
            .SelectMany(mode => mode.levelIds!).Distinct().Order()];

    [Theory]
    [InlineData(0)]
    [InlineData(9)]
    [InlineData(97)]
    public void Level_starts_each_wave_at_its_defined_distance_and_ends_after_the_last_one(int level) =>
        CheckLevel(level, seed: level + 1);

    [Fact, Trait("Speed", "Slow")]
    public void Every_level_starts_each_wave_at_its_defined_distance_and_ends_after_the_last_one()
    {
        foreach (int level in PlayableLevelIds)
        {
            // Level 9 gets the seeds 9, 1009 and 2009, so no two levels share a seed as long as
            // ids stay below 1000.
            for (int seed = 0; seed < 3; seed++) CheckLevel(level, 1000 * seed + level);
        }
    }

    /// <summary>
    /// The numbers fit a cycle of five levels with integer division: 4 / 5 = 0, 5 / 5 = 1 and 11 /
    /// 5 = 2.
    /// </summary>
    [Theory, InlineData(4, 0), InlineData(5, 1), InlineData(11, 2)]
    public void Endless_mode_counts_each_restart_of_its_levels(int completedLevels, int expectedRestarts)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGameMode(E.GameModes.Endless);
        for (int i = 0; i < completedLevels; i++) Game.LevelM.SetLevel(increment: true);
        // The counter of the current run and the player's overall record must agree, which
        // requires a record that starts at zero.
        Assert.Equal((expectedRestarts, expectedRestarts),
            (Game.LevelM.completionLoops, Game.CurPlayer.statsOverall[(int)E.StatsOverall.MaxLoops]));
    }

    [Fact]
    public void Background_keeps_scrolling_smoothly_when_the_level_of_a_challenge_restarts()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[90]);
        // Gives the hero enough health to last through two restarts, since the loop below fails
        // once the run ends.
        Game.PlayerM.finalAttribValues[E.Attribs.MaxHP] = 1e6f;
        var run = new SimulatedRun();
        var background = Game.EnviroM.CurEnviro!;
        for (int restart = 1; restart <= 2; restart++)
        {
            EnviroSection? oldSection = null;
            float oldY = 0;
            while (Game.LevelM.completionLoops < restart)
            {
                Assert.True(Game.playerActive && run.FrameCount < 60 * 120);
                // Section and position are stored before each step, so after the loop they
                // describe the frame just before the restart.
                oldSection = background.currentSection;
                oldY = background.currentSection!.Transform.Position.Y;
                run.Step();
            }
            Assert.Same(oldSection, background.currentSection);
            // The background moves down, so a fall from 3.5 to 3.4 passes. A standstill or a jump
            // in the frame of the restart fails.
            Assert.InRange(oldY - background.currentSection!.Transform.Position.Y, 0.01f, 0.2f);
            Assert.Equal(0, background.eventIndex);
        }
    }

    static void CheckLevel(int levelId, int seed)
    {
        var run = SimulatedRun.PlayToEnd(SimulatedRun.CreateSingleLevelMode(levelId), seed);
        var level = levels[levelId];

        // The background can end the level a few meters early, so a wave that starts shortly before the end may be
        // missing.
        float levelDistance = level.waveIDs.Select(id => waves[id])
            .Where(wave => !wave.isBossWave && !wave.isEndWave)
            .Sum(wave => wave.GetDistance());
        // Boss and end waves are left out of the sum. Waves of 40, 50 and 3 m give 93 m and a
        // limit of 89 m, so the third wave, due at 90 m, is not checked.
        float lastCheckedDistance = levelDistance - 4;

        float expectedDistance = 0;
        for (int i = 0; i < level.waveIDs.Length && expectedDistance < lastCheckedDistance; i++)
        {
            // Must come before the list is indexed, so that a missing wave gives a readable
            // message instead of an index error.
            Assert.True(i < run.Waves.Count, $"{level.name}: wave {i} has not started.");
            // Catches waves that were skipped, repeated or started out of order.
            Assert.True(i == run.Waves[i].Index, $"{level.name}: {string.Join(" ", run.Waves)}");

            // Each wave can start one frame late, and these delays add up.
            float maxDelay = 0.11f * (i + 1);
            // The first wave may be 0.11 m late and the fifth 0.55 m, but none may start more than
            // 0.01 m early.
            Assert.InRange(run.Waves[i].StartDistance - expectedDistance, -0.01f, maxDelay);
            expectedDistance += waves[level.waveIDs[i]].GetDistance();
        }
        // Works both ways: a boss must appear if the last wave is a boss wave, and must not appear
        // otherwise.
        Assert.Equal(waves[level.waveIDs[^1]].isBossWave, run.HasSeenBoss);
        Assert.True(run.MaxEnemyCount > 0, $"{level.name}: no enemy has appeared.");
        Assert.Empty(Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true));
        Assert.Equal(E.LevelState.Inactive, Game.LevelM.activeState);
        Assert.Equal(UIManager.Panels.GameOver, Game.UI.curPanel);
    }
}
