namespace Tormalyn;

/// What spells and effects have in common when they hurt somebody.
public static class Strikes
{
    /// Whoever it is, if it is an enemy.
    public static void Hit(Collider other, float damage, DamageType type)
    {
        if (other.Tag == "Enemy") Game.GetMappedEnemy(other.Object)?.TakeDamage(damage, type);
    }

    /// Turns it to any enemy that moves. When there is none it flies on as it is.
    public static void Aim(Transform shot)
    {
        if (Game.GetRandomEnemy(excludeStatic: true) is { } enemy) shot.Up = (enemy.Transform.Position - shot.Position) with { Z = 0 };
    }

    public static Vector3 SomewhereOnTheRoad()
    {
        var (low, high) = (Game.boundsSpells.Min, Game.boundsSpells.Max);
        return new Vector3(Chance.Range(low.X, high.X), Chance.Range(low.Y, high.Y), 0);
    }

    /// Makes missiles beforehand, so that the first shot doesn't have to.
    public static void Fill(string missile, int count)
    {
        var made = new Projectile?[Math.Max(count, 0)];
        for (int i = 0; i < made.Length; i++) made[i] = Game.GetProjectile(missile, Vector3.Zero, Quaternion.Identity);
        foreach (var shot in made)
            if (shot is not null) Game.ProjectileDead(shot, missile);
    }

    public static void FillEffects(string effect, int count)
    {
        Game.AddEffectPrefabToDic(effect);
        var made = new SceneObject?[count];
        for (int i = 0; i < made.Length; i++) made[i] = Game.GetEffect(effect, Vector3.Zero, Quaternion.Identity);
        foreach (var thing in made)
            if (thing is not null) Game.EffectDead(thing, effect);
    }
}
