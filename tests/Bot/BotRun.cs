using System.Diagnostics;
using Tormalyn;

namespace Tests.Bot;

/// <summary>The result of a run that a bot has played.</summary>
/// <param name="IsMapNode">True if the run was started from a node of the map.</param>
/// <param name="Distance">In meters.</param>
/// <param name="Health">The hero's health at the end, as a fraction.</param>
/// <param name="SpeedFactor">How many times faster than real time the run was simulated.</param>
public sealed record RunResult(string Name, bool IsMapNode, int Level, Skill Skill, bool Won, float Minutes,
    int Distance, int Kills, float Health, double SpeedFactor)
{
    /// <summary>The hero's lowest health during the run, as a fraction.</summary>
    public float LowestHealth { get; init; }

    /// <summary>The boss's health at the end, as a fraction. 0 if there was no boss.</summary>
    public float BossHealth { get; init; }

    /// <summary>
    /// The three enemies that have hurt the hero most, with the damage as a multiple of his full health. The enemy that
    /// was nearest to him counts as the source of the damage.
    /// </summary>
    public string DamageSources { get; init; } = "";

    public const string TableHeader =
        "run                        level player    won  min  meters kills health  speed";

    public override string ToString() =>
        $"{Name,-26} {Level,5} {Skill,-9} {(Won ? "yes" : "no"),3} {Minutes,5:0.0} {Distance,6} {Kills,5} "
        + $"{Health,6:P0} {SpeedFactor,6:0}";
}

/// <summary>Simulates runs with a bot as the player, as fast as the computer can.</summary>
static class BotRun
{
    const int framesPerSecond = 60;
    const int framesPerMinute = 3600;

    /// <summary>Plays a run with a new hero who has the typical gear of his level.</summary>
    public static RunResult PlayWithNewHero(
        string runName, GameModeDef mode, MapNodeDef? node, int level, Skill skill, int seed)
    {
        Rng.Seed(seed);
        HeroSetup.CreateHero(level);
        return Play(runName, mode, node, skill, seed);
    }

    /// <summary>Plays a run with the current hero.</summary>
    public static RunResult Play(
        string runName, GameModeDef mode, MapNodeDef? node, Skill skill, int seed, float maxMinutes = 6)
    {
        var savedHero = PlayerManager.CurPlayer;
        int level = savedHero.level;
        int previousVictories = CountVictories();
        Game.StartGame(mode, node);
        CheckForLeftovers();

        var player = new Player(skill, seed);
        var hero = Game.PlayerM;
        var stopwatch = Stopwatch.StartNew();
        var stuckDetector = new StuckDetector();
        var hudInvariants = new HudInvariants();
        int frames = 0;
        float health = 1;
        float lowestHealth = 1;
        float bossHealth = 0;
        Dictionary<string, float> damageByEnemy = [];
        while (Game.playerActive && frames < maxMinutes * framesPerMinute)
        {
            player.Play();
            World.Step();
            frames++;

            float previousHealth = health;
            if (hero.isAlive) health = hero.GetStaminaPercent();
            lowestHealth = MathF.Min(lowestHealth, health);
            if (Game.LevelM.activeBoss is { } boss && boss.Exists()) bossHealth = boss.enemy.GetLifePercent();
            if (health < previousHealth && ScreenState.GetNearestEnemyName() is { } enemyName)
            {
                damageByEnemy[enemyName] = damageByEnemy.GetValueOrDefault(enemyName) + previousHealth - health;
            }

            if (hudInvariants.FindViolation() is { } problem)
                throw new InvalidOperationException($"{problem} {runName}: {DescribeState()}");

            stuckDetector.Update();
            if (stuckDetector.IsStuck && skill != Skill.Asleep)
                throw new InvalidOperationException($"Nothing happens any more in {runName}: {DescribeState()}");
        }

        double simulatedSeconds = (double)frames / framesPerSecond;
        var worstEnemies = damageByEnemy.OrderByDescending(pair => pair.Value).Take(3);
        var result = new RunResult(runName, IsMapNode: node is not null, level, skill,
            Won: CountVictories() > previousVictories, frames / (float)framesPerMinute,
            hero.GetDistance(), hero.enemyKills, health, simulatedSeconds / stopwatch.Elapsed.TotalSeconds)
        {
            LowestHealth = MathF.Max(lowestHealth, 0),
            BossHealth = MathF.Max(bossHealth, 0),
            DamageSources = string.Join(", ", worstEnemies.Select(pair => $"{pair.Key} {pair.Value:0.0}")),
        };
        EndRun(player);
        return result;

        int CountVictories() => node is null ? 0 : savedHero.MapInfo.modeCompleted[mode.id];
    }

    /// <summary>
    /// Detects if nothing has changed in the run for a minute, or if a boss stays in the same state for much longer
    /// than his longest attack, which takes nine seconds.
    /// </summary>
    sealed class StuckDetector
    {
        const int maxBossStateFrames = 20 * framesPerSecond;

        int unchangedFrames;
        int lastState;
        int bossStateFrames;
        State? lastBossState;

        public bool IsStuck => unchangedFrames > framesPerMinute || bossStateFrames > maxBossStateFrames;

        /// <summary>Call this after each frame.</summary>
        public void Update()
        {
            var hero = Game.PlayerM;
            int state = HashCode.Combine(hero.GetDistance(), hero.enemyKills, (int)hero.stamina,
                Game.LevelM.activeBoss?.enemy.hp, Game.LevelM.activeState);
            unchangedFrames = state == lastState ? unchangedFrames + 1 : 0;
            lastState = state;

            var boss = Game.LevelM.activeBoss;
            var bossState = boss.Exists() && boss.controller.isAlive ? boss.activeState : null;
            bool isSameBossState = bossState is not null && bossState == lastBossState;
            bossStateFrames = isSameBossState ? bossStateFrames + 1 : 0;
            lastBossState = bossState;
        }
    }

    /// <summary>Ends the run if it is still active, and closes all popups that follow.</summary>
    static void EndRun(Player player)
    {
        const int minFrames = 2 * framesPerSecond;
        const int maxFrames = framesPerMinute;

        if (Game.playerActive) Game.StopGame();
        for (int frame = 0; frame < maxFrames && (frame < minFrames || !HasEnded()); frame++)
        {
            player.Play();
            World.Step();
        }
        if (!HasEnded()) throw new InvalidOperationException($"The run doesn't end: {DescribeState()}");

        static bool HasEnded() => !Game.playerActive && ScreenState.FindOpenPopup() is null;
    }

    /// <summary>
    /// Throws an exception if enemies, projectiles or items of an earlier run are still in the scene.
    /// </summary>
    static void CheckForLeftovers()
    {
        var objects = Game.GenericsParent.Transform.Children
            .Select(child => child.Object)
            .Where(child => child.IsActive && (child.Has<EnemyProjectile>() || child.Has<CollectItem>()));
        var enemies = Game.ActiveEnemyMap.Values.Select(enemy => enemy.definition.GetName());
        string names = string.Join(", ", objects.Select(child => child.Name).Concat(enemies));
        if (names != "") throw new InvalidOperationException($"Objects of the last run are still there: {names}");
    }

    static bool Has<T>(this SceneObject sceneObject) where T : Component => sceneObject.Get<T>() is not null;

    static string DescribeState()
    {
        var hero = Game.PlayerM;
        var enemies = Game.IterateEnemies().Take(8).Select(enemy =>
            $"{(enemy.isAlive ? "" : "dead ")}{enemy.definition.GetName()} {enemy.state} "
            + $"at {enemy.Transform.Position:0.0}");
        return $"{hero.GetDistance()} m, speed {hero.RelativeSpeed}, health {hero.stamina}, {Game.LevelM.activeState}, "
            + $"wave {Game.LevelM.curWaveIndex}, clock {(Game.Clock.isPaused ? "paused" : "runs")}, "
            + $"panel {Game.UI.curPanel}, popup {DescribePopup()}, enemies: {string.Join(", ", enemies)}";
    }

    /// <summary>
    /// Returns the name of the open popup, and for each of its buttons the object that a tap there would hit.
    /// </summary>
    static string DescribePopup()
    {
        if (ScreenState.FindOpenPopup() is not { } popup) return "none";
        var buttons = popup.All<TouchArea>()
            .Select(area => $"{area.Object.Name}: a tap hits {Touch.At(Finger.On(area.Object))?.Name}");
        return $"{popup.Name} ({string.Join(", ", buttons)})";
    }
}
