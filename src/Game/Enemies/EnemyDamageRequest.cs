namespace Tormalyn;

/// <summary>A hit that an enemy has yet to feel.</summary>
public readonly struct EnemyDamageRequest(float damage, DamageType attackType, int attackSeed, bool showHitAnim, bool wasFromWeapon)
{
    public readonly float damage = damage;
    public readonly DamageType attackType = attackType;

    /// <summary>Which swing of the weapon it was; -1 for anything else.</summary>
    public readonly int attackSeed = attackSeed;
    public readonly bool showHitAnim = showHitAnim, wasFromWeapon = wasFromWeapon;
}
