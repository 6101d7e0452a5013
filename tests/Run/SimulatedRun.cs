/*
 * Plays a game run from start to end without a player and records what happened in it. PlayToEnd
 * seeds the random numbers, starts the mode and calls Step for one frame after another until
 * Game.playerActive turns false. Step clears whatever would halt the run, strikes down enemies,
 * advances the world and then updates the record. The hero, level and clock are global game state,
 * while the record of waves, enemies and frames belongs to the instance.
 */
using Tormalyn;

namespace Tests.Run;

/// <summary>
/// A run with somebody who never falls, always runs at the same speed and strikes down whoever comes near.
/// </summary>
sealed class SimulatedRun
{
    const float speed = 6, reach = 1.5f;
    /// <summary>
    /// 36,000 frames, or ten minutes at 60 frames a second; a run that lasts longer counts as
    /// endless.
    /// </summary>
    const int mostFrames = 60 * 60 * 10;

    /// <summary>The wave, and how far into the level it began.</summary>
    public readonly List<(int Wave, float From)> Waves = [];

    /// <summary>The kinds that came within his reach.</summary>
    public readonly HashSet<int> EncounteredEnemyIds = [];
    public int FrameCount, MaxEnemyCount;
    /// <summary>
    /// Goes up by one for each living boss in each frame, so several bosses share the count.
    /// </summary>
    int bossFrames;
    public bool HasSeenBoss => bossFrames > 0;

    public static GameModeDef CreateSingleLevelMode(int level) => new(2, E.GameModes.WorldMapBattle, 1, 1) { levelIds = [level], enemyLevelGrowth = 0 };

    public static SimulatedRun PlayToEnd(GameModeDef mode, int seed)
    {
        // Seeding must come before the start of the game, or the random choices made while it
        // starts would differ between runs with the same seed.
        Rng.Seed(seed);
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(mode);
        var run = new SimulatedRun();
        while (Game.playerActive)
        {
            if (run.FrameCount > mostFrames) throw new InvalidOperationException($"{Game.LevelM.curLevelDef!.name} has no end: {DescribeState()}");
            run.Step();
        }
        return run;
    }

    public static string DescribeState()
    {
        var level = Game.LevelM;
        return $"{level.activeState}, {level.levelDistance:0} of {level.curLevelDef?.totalDistance} m, wave {level.curWaveIndex}, speed {Game.PlayerM.RelativeSpeed}, "
            + $"panel {Game.UI.curPanel}, paused {Game.Clock.isPaused}, popup {PopupManager.activePopup}, hero at {Game.PlayerPos}";
    }

    public void Step()
    {
        var level = Game.LevelM;
        var hero = Game.PlayerM;
        TestHelper.HealHero();
        // A stopped hero keeps his speed, so that the game can hold him in place.
        if (!hero.Controller.IsStopped) hero.Controller.curSpeed = speed;
        if (Game.Clock.isPaused && Game.playerActive) ClosePopups();
        if (Game.UI.curPanel == UIManager.Panels.LevelEnd) level.LoadNextLevel();

        // Ordinary enemies die once they are less than 1.5 above the hero's height. A boss dies
        // when the shared count reaches a multiple of 60: a single one survives 59 steps and is
        // struck in the 60th.
        foreach (var enemy in Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true))
            if (enemy.isAlive && (enemy.IsBoss
                ? ++bossFrames % 60 == 0
                : enemy.Transform.Position.Y < hero.goPlayer.Transform.Position.Y + reach))
            {
                EncounteredEnemyIds.Add(enemy.definition.GetID());
                enemy.DeathEffect(-1);
            }
        World.Step();
        FrameCount++;
        MaxEnemyCount = Math.Max(MaxEnemyCount, Game.ActiveEnemyMap.Count);
        // Runs after the world's step, so it sees the new state. A wave lasts many frames but is
        // added once, because its index must differ from that of the last entry.
        if (Game.playerActive && level.activeState is E.LevelState.Vell or E.LevelState.Event
            && (Waves.Count == 0 || Waves[^1].Wave != level.curWaveIndex))
            Waves.Add((level.curWaveIndex, level.levelDistance));
    }

    public static void ClosePopups()
    {
        // Loops over a copy, since destroying a window may change the list.
        foreach (var window in PopupManager.activeOtherUI.ToArray()) window.Destroy();
        TestHelper.ClosePopups();
        Game.Clock.Resume();
    }
}
