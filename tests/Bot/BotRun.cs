using Tormalyn;

namespace Tests.Bot;

/// <summary>What came of a run.</summary>
public sealed record RunResult(string Name, bool IsMapNode, int Level, Skill Skill, bool Won, float Minutes,
    int Distance, int Kills, float Health, double SpeedFactor)
{
    /// <summary>The least health that he had on the way; 0 when he fell.</summary>
    public float LowestHealth { get; init; }

    /// <summary>What the boss had left when it was over; 0 where there was none.</summary>
    public float BossHealth { get; init; }

    /// <summary>Who was nearest whenever he was hurt, with what it cost in full healths, the worst first.</summary>
    public string DamageSources { get; init; } = "";

    public const string TableHeader = "place                      level player    won  min  metres kills health  x life";
    public override string ToString() =>
        $"{Name,-26} {Level,5} {Skill,-9} {(Won ? "yes" : "no"),3} {Minutes,5:0.0} {Distance,6} {Kills,5} {Health,6:P0} {SpeedFactor,6:0}";
}

/// <summary>One run, from the choice of the place to its last window, as fast as the machine can.</summary>
static class BotRun
{
    const float stuckAfter = 60;
    const int perMinute = 3600;

    /// <summary>With a hero who is made for it.</summary>
    public static RunResult PlayWithNewHero(string runName, GameModeDef mode, MapNodeDef? node, int level, Skill skill, int seed)
    {
        Rng.Seed(seed);
        HeroSetup.CreateHero(level);
        return Play(runName, mode, node, skill, seed);
    }

    /// <summary>With the hero as he is.</summary>
    public static RunResult Play(string runName, GameModeDef mode, MapNodeDef? node, Skill skill, int seed, float maxMinutes = 6)
    {
        var saved = PlayerManager.CurPlayer;
        int level = saved.level, victories = Victories();
        Game.StartGame(mode, node);
        FindLeftovers();

        var player = new Player(skill, seed);
        var hero = Game.PlayerM;
        var clock = System.Diagnostics.Stopwatch.StartNew();
        int frames = 0, lastProgress = 0, signs = 0;
        float health = 1, lowest = 1, bossHealth = 0;
        Dictionary<string, float> bruises = [];
        while (Game.playerActive && frames < maxMinutes * perMinute)
        {
            player.Play();
            World.Step();
            frames++;
            float before = health;
            if (hero.isAlive) health = hero.GetStaminaPercent();
            lowest = MathF.Min(lowest, health);
            if (Game.LevelM.activeBoss is { } boss && boss.Exists()) bossHealth = boss.enemy.GetLifePercent();
            if (health < before && ScreenState.GetNearestEnemyName() is { } name) bruises[name] = bruises.GetValueOrDefault(name) + before - health;

            int now = HashCode.Combine(hero.GetDistance(), hero.enemyKills, (int)hero.stamina,
                Game.LevelM.activeBoss?.enemy.hp, Game.LevelM.activeState);
            if (now != signs) (signs, lastProgress) = (now, frames);
            else if (frames - lastProgress > stuckAfter * 60 && skill != Skill.Asleep)
                throw new InvalidOperationException($"{runName} stands still: {State()}");
        }
        double speed = frames / 60.0 / clock.Elapsed.TotalSeconds;
        var result = new RunResult(runName, node is not null, level, skill, Victories() > victories, frames / (float)perMinute,
            hero.GetDistance(), hero.enemyKills, health, speed) 
        {
            LowestHealth = MathF.Max(lowest, 0),
            BossHealth = MathF.Max(bossHealth, 0),
            DamageSources = string.Join(", ", bruises.OrderByDescending(bruise => bruise.Value).Take(3)
                .Select(bruise => $"{bruise.Key} {bruise.Value:0.0}")),
        };
        Leave(player);
        return result;

        int Victories() => node is null ? 0 : saved.MapInfo.modeCompleted[mode.id];
    }

    /// <summary>Gives up if he has to, and goes through what the game says at the end.</summary>
    static void Leave(Player player)
    {
        if (Game.playerActive) Game.StopGame();
        for (int frames = 0; frames < 60 * 60 && (Game.playerActive || frames < 120 || ScreenState.FindOpenPopup() is not null); frames++)
        {
            player.Play();
            World.Step();
        }
        if (Game.playerActive || ScreenState.FindOpenPopup() is not null) throw new InvalidOperationException($"The run does not end: {State()}");
    }

    /// <summary>Nobody of an earlier run is to be met in this one.</summary>
    static void FindLeftovers()
    {
        var left = Game.GenericsParent.Transform.Children.Where(thing =>
            thing.Object.IsActive && (thing.Object.Get<EnemyProjectile>() ?? (Component?)thing.Object.Get<CollectItem>()) is not null);
        string names = string.Join(", ",
            left.Select(thing => thing.Object.Name).Concat(Game.ActiveEnemyMap.Values.Select(enemy => enemy.definition.GetName())));
        if (names != "") throw new InvalidOperationException($"The last run has left {names}.");
    }

    static string State()
    {
        var hero = Game.PlayerM;
        string foes = string.Join(", ", Game.IterateEnemies().Take(8)
            .Select(foe => $"{foe.definition.GetName()} {foe.state} at {foe.Transform.Position:0.0}{(foe.isAlive ? "" : " dead")}"));
        return $"{hero.GetDistance()} m, speed {hero.RelativeSpeed}, health {hero.stamina}, {Game.LevelM.activeState}, wave {Game.LevelM.curWaveIndex}, "
            + $"clock {(Game.Clock.isPaused ? "paused" : "runs")}, panel {Game.UI.curPanel}, window {Window()}, foes: {foes}";
    }

    /// <summary>What is open, and what lies over each of its buttons.</summary>
    static string Window()
    {
        if (ScreenState.FindOpenPopup() is not { } window) return "none";
        return $"{window.Name} ({string.Join(", ", window.All<TouchArea>().Select(area => $"{area.Object.Name} under {Touch.At(Finger.On(area.Object))?.Name}"))})";
    }
}
