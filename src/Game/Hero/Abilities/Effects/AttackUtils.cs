namespace Tormalyn;

/// <summary>Methods that several of the hero's spells, items and battle effects use for their attacks.</summary>
public static class AttackUtils
{
    /// <summary>Damages the object that a collider belongs to. Does nothing if the object isn't an enemy.</summary>
    public static void DamageEnemy(Collider other, float damage, DamageType type)
    {
        if (other.Tag == "Enemy") Game.GetMappedEnemy(other.Object)?.TakeDamage(damage, type);
    }

    /// <summary>
    /// Turns a projectile toward a random enemy, but not toward obstacles. Its direction stays the same if there is no
    /// enemy.
    /// </summary>
    public static void AimAtRandomEnemy(Transform projectile)
    {
        if (Game.GetRandomEnemy(excludeStatic: true) is not { } enemy) return;

        projectile.Up = (enemy.Transform.Position - projectile.Position) with { Z = 0 };
    }

    public static Vector3 GetRandomRoadPosition()
    {
        var min = Game.boundsSpells.Min;
        var max = Game.boundsSpells.Max;
        return new Vector3(Rng.Range(min.X, max.X), Rng.Range(min.Y, max.Y), 0);
    }

    /// <summary>Creates projectiles in advance, so that the first shots of a run don't cause a delay.</summary>
    public static void PreloadProjectiles(string projectileName, int count)
    {
        // Take all projectiles from the pool before putting any of them back. Otherwise, the pool would return the same
        // projectile each time instead of creating new ones.
        var projectiles = new Projectile?[Math.Max(count, 0)];
        for (int i = 0; i < projectiles.Length; i++)
        {
            projectiles[i] = Game.GetProjectile(projectileName, Vector3.Zero, Quaternion.Identity);
        }

        foreach (var projectile in projectiles)
        {
            if (projectile is not null) Game.ProjectileDead(projectile, projectileName);
        }
    }

    /// <summary>Creates visual effects in advance, so that the first ones of a run don't cause a delay.</summary>
    public static void PreloadEffects(string effectName, int count)
    {
        Game.AddEffectPrefabToDic(effectName);
        var effects = new SceneObject?[count];
        for (int i = 0; i < effects.Length; i++)
        {
            effects[i] = Game.GetEffect(effectName, Vector3.Zero, Quaternion.Identity);
        }

        foreach (var effect in effects)
        {
            if (effect is not null) Game.EffectDead(effect, effectName);
        }
    }
}
