namespace Tormalyn;

/// <summary>What spells and effects have in common when they hurt somebody.</summary>
public static class AttackUtils
{
    /// <summary>Whoever it is, if it is an enemy.</summary>
    public static void DamageEnemy(Collider other, float damage, DamageType type)
    {
        if (other.Tag == "Enemy") Game.GetMappedEnemy(other.Object)?.TakeDamage(damage, type);
    }

    /// <summary>Turns it to any enemy that moves. When there is none it flies on as it is.</summary>
    public static void AimAtRandomEnemy(Transform projectile)
    {
        if (Game.GetRandomEnemy(excludeStatic: true) is { } enemy) projectile.Up = (enemy.Transform.Position - projectile.Position) with { Z = 0 };
    }

    public static Vector3 GetRandomRoadPosition()
    {
        var (low, high) = (Game.boundsSpells.Min, Game.boundsSpells.Max);
        return new Vector3(Rng.Range(low.X, high.X), Rng.Range(low.Y, high.Y), 0);
    }

    /// <summary>Makes missiles beforehand, so that the first shot doesn't have to.</summary>
    public static void PreloadProjectiles(string projectileName, int count)
    {
        var made = new Projectile?[Math.Max(count, 0)];
        for (int i = 0; i < made.Length; i++) made[i] = Game.GetProjectile(projectileName, Vector3.Zero, Quaternion.Identity);
        foreach (var shot in made)
            if (shot is not null) Game.ProjectileDead(shot, projectileName);
    }

    public static void PreloadEffects(string effectName, int count)
    {
        Game.AddEffectPrefabToDic(effectName);
        var made = new SceneObject?[count];
        for (int i = 0; i < made.Length; i++) made[i] = Game.GetEffect(effectName, Vector3.Zero, Quaternion.Identity);
        foreach (var thing in made)
            if (thing is not null) Game.EffectDead(thing, effectName);
    }
}
