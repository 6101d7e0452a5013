#pragma warning disable format // Keep the columns of the tables.
namespace Tormalyn;

/// <summary>A projectile of an enemy: its template, and the damage and effects of a hit.</summary>
readonly record struct ProjectileAttack(string Prefab, DamageDef Damage);

/// <summary>The projectiles of normal enemies. Those of bosses are defined in the classes of the bosses.</summary>
static class ProjectileAttacks
{
    const int manaBurn = 0, poison = 1, slow = 5, gooed = 6;

    //                                                 template           damage speed  effects: type, chance, strength
    public static ProjectileAttack SpiderSpit() => Create("Proj_SpiderSpit", 2.5f, 6,    (poison, 25, 1), (slow, 25, 1));
    public static ProjectileAttack Arrow()      => Create("Proj_Arrow",      2,    6);
    public static ProjectileAttack MudFling()   => Create("Proj_MudFling",   0.5f, 5,    (gooed, 100, 3));
    public static ProjectileAttack MagicBolt()  => Create("Proj_Spell",      4,    3.5f, (manaBurn, 100, 1));
    public static ProjectileAttack Fireball()   => Create("Proj_Fireball",   5,    5);
    public static ProjectileAttack MagmaBall()  => Create("Proj_Fireball",   1,    5,    (manaBurn, 100, 5));
    public static ProjectileAttack Iceball()    => Create("Proj_Iceball",    1,    5,    (slow, 100, 0.5f));

    /// <summary>
    /// Acid doesn't count as a projectile, so it can't be blocked. Its poison damage can't kill the hero.
    /// </summary>
    public static ProjectileAttack AcidSpit() =>
        new("Proj_AcidSpit", new(damage: 1.5f, damType: DamageType.Poison));

    static ProjectileAttack Create(
        string template, float damage, float speed,
        params ReadOnlySpan<(int Type, float Chance, float Strength)> effects)
    {
        const int effectCount = (int)E.DamageAbilities.NONE;
        float[] chances = new float[effectCount];
        float[] strengths = new float[effectCount];
        foreach (var (type, chance, strength) in effects)
        {
            chances[type] = chance;
            strengths[type] = strength;
        }
        var hit = new DamageDef(
            damage: damage, damType: DamageType.Physical, effects: chances, isProjectile: true, projSpeed: speed,
            effectValues: strengths);
        return new(template, hit);
    }
}
