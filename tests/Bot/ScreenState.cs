using Tormalyn;

namespace Tests.Bot;

/// <summary>The information that players can see on the screen. Bots use nothing else.</summary>
static class ScreenState
{
    /// <summary>Enemies higher up are outside the screen.</summary>
    const float maxVisibleY = 7.6f;

    /// <summary>The horizontal distance within which the hero can hit an enemy.</summary>
    const float maxHitDistanceX = 1.9f;

    /// <summary>A player reacts to a projectile within this distance, or if it will arrive within this time.</summary>
    const float nearProjectileDistance = 1.6f;
    const float nearProjectileSeconds = 0.4f;

    public static bool IsHeroAlive => Game.playerActive && Game.PlayerM.isAlive && !Game.PlayerM.isDying;

    static float HeroY => Game.PlayerPos.Y;

    /// <summary>
    /// Returns the vertical distance to the nearest enemy that the hero can hit. Returns <see cref="float.MaxValue"/>
    /// if there is none.
    /// </summary>
    public static float GetNearestEnemyDistance()
    {
        float minDistance = float.MaxValue;
        foreach (var enemy in Game.IterateEnemies())
        {
            if (!enemy.isAlive || enemy.IsPickup || !enemy.Object.IsActive) continue;

            var position = enemy.Transform.Position;
            float distance = enemy.collider!.Bounds.Min.Y - HeroY;
            float distanceX = MathF.Abs(position.X - Game.PlayerPos.X);
            bool canBeHit = position.Y < maxVisibleY && distance > -1.5f && distanceX < maxHitDistanceX;
            if (canBeHit) minDistance = MathF.Min(minDistance, distance);
        }
        return minDistance;
    }

    public static string? GetNearestEnemyName()
    {
        Enemy? nearestEnemy = null;
        float minDistance = float.MaxValue;
        foreach (var enemy in Game.IterateEnemies())
        {
            if (!enemy.isAlive || enemy.IsPickup) continue;

            float distance = Vector3.Distance(enemy.Transform.Position, Game.PlayerPos);
            if (nearestEnemy is not null && distance >= minDistance) continue;
            nearestEnemy = enemy;
            minDistance = distance;
        }
        return nearestEnemy?.definition.GetName();
    }

    /// <summary>Counts the moving enemies within a vertical distance of the hero.</summary>
    public static int CountEnemiesWithin(float distance)
    {
        int count = 0;
        foreach (var enemy in Game.IterateEnemies())
        {
            bool isMovingEnemy = enemy is { isAlive: true, IsPickup: false, IsStationary: false };
            if (isMovingEnemy && enemy.Transform.Position.Y - HeroY < distance) count++;
        }
        return count;
    }

    /// <summary>Returns true if an enemy is about to attack, or if a projectile is near.</summary>
    public static bool IsAttackComing()
    {
        foreach (var enemy in Game.IterateEnemies())
        {
            bool hasAttackSymbol = enemy.attackSymbolUI is { isActive: true };
            if (hasAttackSymbol || IsBossAttacking(enemy)) return true;
        }
        foreach (var child in Game.GenericsParent.Transform.Children)
        {
            if (!child.Object.IsActive || child.Object.Get<EnemyProjectile>() is not { } projectile) continue;

            float distance = Vector3.Distance(child.Position, Game.PlayerPos);
            float speed = projectile.damageData.projSpeed;
            if (distance < MathF.Max(nearProjectileDistance, nearProjectileSeconds * speed)) return true;
        }
        return false;
    }

    /// <summary>Returns true if a projectile that flies straight ahead would hit the boss.</summary>
    public static bool IsBossInLineOfFire()
    {
        if (Game.LevelM.activeBoss is not { } boss || !boss.Exists() || !boss.controller.isAlive) return false;
        return MathF.Abs(boss.Transform.Position.X - Game.PlayerPos.X) < 1;
    }

    /// <summary>
    /// Returns true if the level ends with a boss who has not appeared yet. Players see this from the skull at the end
    /// of the progress bar.
    /// </summary>
    public static bool WillBossAppear()
    {
        var levels = Game.LevelM;
        if (levels.gameMode is null || levels.curLevelDef is null) return false;
        return levels.IsLastWaveDefBoss() && !levels.activeBoss.Exists();
    }

    /// <summary>Returns true if the hero's attack is fully charged, which players see from his glow.</summary>
    public static bool IsFullyCharged()
    {
        var hero = Game.PlayerM.Controller;
        return hero.curCharge >= Game.GetAttrib(E.Attribs.ChargeTime);
    }

    /// <summary>
    /// Returns the button that leads out of the resting place of a dungeon, or null if the hero is not there.
    /// </summary>
    public static SceneObject? FindDungeonExitButton()
    {
        if (!Game.PlayerM.atDailyDungeonHub) return null;
        return World.Find("buttonNextLevel") is { IsActive: true } button ? button : null;
    }

    /// <summary>
    /// Returns the popup, dialog or ad that the player has to close before the game continues, or null.
    /// </summary>
    public static SceneObject? FindOpenPopup() =>
        Interlude.IsShown ? World.Find("advertCard") : PopupManager.FrontPopup;

    /// <summary>Returns the screen positions of all tappable buttons in a popup.</summary>
    public static List<Vector2> FindButtonPositions(SceneObject popup)
    {
        List<Vector2> positions = [];
        foreach (var area in popup.All<TouchArea>())
        {
            if (area.Get<ITouchable>() is null) continue;
            var position = Finger.On(area.Object);
            if (Touch.At(position) == area.Object) positions.Add(position);
        }
        return positions;
    }

    /// <summary>Returns true if the animation of a boss shows that an attack is about to hit.</summary>
    static bool IsBossAttacking(Enemy enemy)
    {
        if (!enemy.IsBoss) return false;

        // The Lich also attacks with a beam, which his animation doesn't show.
        if (Game.LevelM.activeBoss is BossLich { spriteBeam.Object.IsActive: true }) return true;
        return enemy is { isAlive: true, animator: { Progress: > 0.2f and < 0.5f } animator }
            && animator.State is "attack" or "attack0" or "attack1" or "attack2" or "chargeAttack" or "lastBite";
    }
}
