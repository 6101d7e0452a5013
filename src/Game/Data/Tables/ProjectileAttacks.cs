namespace Tormalyn;

/// <summary>What an enemy throws: the template that flies and the hit that it carries.</summary>
readonly record struct ProjectileAttack(string Prefab, DamageDef Damage);

/// <summary>The shots of ordinary enemies. Those of the bosses lie with the bosses.</summary>
static class ProjectileAttacks
{
    const int ManaBurn = 0, Poison = 1, Slow = 5, Gooed = 6;

    //                                           template           damage speed  ailments: which, chance, strength
    public static ProjectileAttack SpiderSpit() => Thrown("Proj_SpiderSpit", 2.5f, 6,    (Poison, 25, 1), (Slow, 25, 1));
    public static ProjectileAttack Arrow()      => Thrown("Proj_Arrow",      2,    6);
    public static ProjectileAttack MudFling()   => Thrown("Proj_MudFling",   0.5f, 5,    (Gooed, 100, 3));
    public static ProjectileAttack MagicBolt()  => Thrown("Proj_Spell",      4,    3.5f, (ManaBurn, 100, 1));
    public static ProjectileAttack Fireball()   => Thrown("Proj_Fireball",   5,    5);
    public static ProjectileAttack MagmaBall()  => Thrown("Proj_Fireball",   1,    5,    (ManaBurn, 100, 5));
    public static ProjectileAttack Iceball()    => Thrown("Proj_Iceball",    1,    5,    (Slow, 100, 0.5f));

    /// <summary>Acid is no missile that a shield could stop: it eats slowly and never kills.</summary>
    public static ProjectileAttack AcidSpit() => new("Proj_AcidSpit", new(null, 1.5f, DamageType.Poison, null, false, 4, null, "", null));

    static ProjectileAttack Thrown(string template, float damage, float speed, params ReadOnlySpan<(int Which, float Chance, float Strength)> ailments)
    {
        float[] chances = new float[9], strengths = new float[9];
        foreach (var (which, chance, strength) in ailments) (chances[which], strengths[which]) = (chance, strength);
        return new(template, new(null, damage, DamageType.Physical, chances, true, speed, strengths, "", null));
    }
}
