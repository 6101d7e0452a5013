using Tormalyn;

namespace Simulation;

/// <summary>
/// Plays a run with a hero who never dies, always runs at the same speed, and kills every enemy that comes near.
/// </summary>
sealed class SimulatedRun
{
    const float heroSpeed = 6, killDistance = 1.5f;
    const int maxFrames = 60 * 60 * 10;

    /// <summary>The waves of the level, with the distance in meters at which each of them started.</summary>
    public readonly List<(int Index, float StartDistance)> Waves = [];

    /// <summary>Ids of all enemies that the hero has killed.</summary>
    public readonly HashSet<int> EncounteredEnemyIds = [];
    public int FrameCount, MaxEnemyCount;
    int bossFrames;
    public bool HasSeenBoss => bossFrames > 0;

    public static GameModeDef CreateSingleLevelMode(int level) =>
        new(2, E.GameModes.WorldMapBattle, 1, 1) { levelIds = [level], enemyLevelGrowth = 0 };

    public static SimulatedRun PlayToEnd(GameModeDef mode, int seed)
    {
        Rng.Seed(seed);
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(mode);

        var run = new SimulatedRun();
        while (Game.playerActive)
        {
            if (run.FrameCount > maxFrames)
            {
                string levelName = Game.LevelM.curLevelDef!.name;
                throw new InvalidOperationException($"{levelName} does not end: {DescribeState()}");
            }
            run.Step();
        }
        return run;
    }

    /// <summary>Describes the current state of the run for the message of a failed test.</summary>
    public static string DescribeState()
    {
        var level = Game.LevelM;
        return $"{level.activeState}, {level.levelDistance:0} of {level.curLevelDef?.totalDistance} m, "
            + $"wave {level.curWaveIndex}, speed {Game.PlayerM.RelativeSpeed}, panel {Game.UI.curPanel}, "
            + $"paused {Game.Clock.isPaused}, popup {PopupManager.activePopup}, hero at {Game.PlayerPos}";
    }

    /// <summary>Plays one frame.</summary>
    public void Step()
    {
        var level = Game.LevelM;
        var hero = Game.PlayerM;
        TestHelper.HealHero();
        if (!hero.Controller.IsStopped) hero.Controller.curSpeed = heroSpeed;
        if (Game.Clock.isPaused && Game.playerActive) ClosePopups();
        if (Game.UI.curPanel == UIManager.Panels.LevelEnd) level.LoadNextLevel();
        KillEnemies(hero.goPlayer.Transform.Position.Y + killDistance);

        World.Step();
        FrameCount++;
        MaxEnemyCount = Math.Max(MaxEnemyCount, Game.ActiveEnemyMap.Count);

        bool isInWave = Game.playerActive && level.activeState is E.LevelState.Vell or E.LevelState.Event;
        bool isNewWave = Waves.Count == 0 || Waves[^1].Index != level.curWaveIndex;
        if (isInWave && isNewWave) Waves.Add((level.curWaveIndex, level.levelDistance));
    }

    /// <summary>Kills a boss once per second, and other enemies when they are below <paramref name="maxY"/>.</summary>
    void KillEnemies(float maxY)
    {
        foreach (var enemy in Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true))
        {
            if (!enemy.isAlive) continue;
            if (enemy.IsBoss) bossFrames++;

            bool dies = enemy.IsBoss ? bossFrames % 60 == 0 : enemy.Transform.Position.Y < maxY;
            if (!dies) continue;
            EncounteredEnemyIds.Add(enemy.definition.GetID());
            enemy.DeathEffect(-1);
        }
    }

    /// <summary>Closes all popups and dialogs, and ends the pause.</summary>
    public static void ClosePopups()
    {
        foreach (var window in PopupManager.activeOtherUI.ToArray()) window.Destroy();
        TestHelper.ClosePopups();
        Game.Clock.Resume();
    }
}
