using Tormalyn;

namespace Tests.Bot;

/// <summary>What can be seen on the screen, and nothing else.</summary>
static class ScreenState
{
    const float top = 7.6f, nextToHim = 1.9f, shotIsNear = 1.6f, shotComesIn = 0.4f;

    public static bool IsHeroAlive => Game.playerActive && Game.PlayerM.isAlive && !Game.PlayerM.isDying;
    static float HeroY => Game.PlayerPos.Y;

    /// <summary>How far the nearest one who can be hit is up the road.</summary>
    public static float GetNearestEnemyDistance()
    {
        float nearest = float.MaxValue;
        foreach (var enemy in Game.IterateEnemies())
        {
            if (!enemy.isAlive || enemy.IsPickup || !enemy.Object.IsActive) continue;
            var at = enemy.Transform.Position;
            float distance = enemy.collider!.Bounds.Min.Y - HeroY;
            if (at.Y < top && distance > -1.5f && MathF.Abs(at.X - Game.PlayerPos.X) < nextToHim) nearest = MathF.Min(nearest, distance);
        }
        return nearest;
    }

    /// <summary>The name of whoever is closest to the hero.</summary>
    public static string? GetNearestEnemyName()
    {
        Enemy? nearest = null;
        foreach (var enemy in Game.IterateEnemies())
            if (enemy.isAlive && !enemy.IsPickup && (nearest is null || Far(enemy) < Far(nearest))) nearest = enemy;
        return nearest?.definition.GetName();

        static float Far(Enemy enemy) => Vector3.Distance(enemy.Transform.Position, Game.PlayerPos);
    }

    /// <summary>How many are no further up the road.</summary>
    public static int CountEnemiesWithin(float distance)
    {
        int count = 0;
        foreach (var enemy in Game.IterateEnemies())
            if (enemy is { isAlive: true, IsPickup: false, IsStationary: false } && enemy.Transform.Position.Y - HeroY < distance) count++;
        return count;
    }

    /// <summary>The sign over an enemy's head, or a shot that is almost here.</summary>
    public static bool IsAttackComing()
    {
        foreach (var enemy in Game.IterateEnemies())
            if (enemy.attackSymbolUI is { isActive: true } || WindsUp(enemy)) return true;
        foreach (var thing in Game.GenericsParent.Transform.Children)
            if (thing.Object.IsActive && thing.Object.Get<EnemyProjectile>() is { } shot
                && Vector3.Distance(thing.Position, Game.PlayerPos) < MathF.Max(shotIsNear, shotComesIn * shot.damageData.projSpeed))
                    return true;
        return false;
    }

    /// <summary>What goes straight up the road would hit him.</summary>
    public static bool IsBossInLine() =>
        Game.LevelM.activeBoss is { } boss && boss.Exists() && boss.controller.isAlive
        && MathF.Abs(boss.Transform.Position.X - Game.PlayerPos.X) < 1;

    /// <summary>The skull at the end of the road has not shown its face yet.</summary>
    public static bool IsBossAhead() =>
        Game.LevelM is { gameMode: not null, curLevelDef: not null } road && road.IsLastWaveDefBoss() && !road.activeBoss.Exists();

    /// <summary>The hero has gathered all he can.</summary>
    public static bool IsFullyCharged()
    {
        var hero = Game.PlayerM.Controller;
        return hero.curCharge >= Game.GetAttrib(E.Attribs.ChargeTime);
    }

    /// <summary>A boss draws back his arm, or the Lich's ray is on its way.</summary>
    static bool WindsUp(Enemy enemy) =>
        enemy is { IsBoss: true, isAlive: true, animator: { Progress: > 0.2f and < 0.5f } body }
        && body.State is ("attack" or "attack0" or "attack1" or "attack2" or "chargeAttack" or "lastBite")
        || enemy.IsBoss && Game.LevelM.activeBoss is BossLich { spriteBeam.Object.IsActive: true };

    /// <summary>At the rest places of the dungeons a button leads on.</summary>
    public static SceneObject? FindDungeonExitButton() =>
        Game.PlayerM.atDailyDungeonHub && World.Find("buttonNextLevel") is { IsActive: true } button ? button : null;

    /// <summary>The window that wants an answer before the game goes on.</summary>
    public static SceneObject? FindOpenPopup() => Interlude.IsShown ? World.Find("advertCard") : PopupManager.FrontPopup;

    /// <summary>What can be touched there: its place on the screen, in the order of the window's parts.</summary>
    public static List<Vector2> FindButtonPositions(SceneObject window)
    {
        List<Vector2> places = [];
        foreach (var area in window.All<TouchArea>())
            if (area.Get<ITouchable>() is not null && Finger.On(area.Object) is var at && Touch.At(at) == area.Object) places.Add(at);
        return places;
    }
}
