namespace Tormalyn;

/// A hit that an enemy has yet to feel.
public readonly struct EnemyDamageRequest(float damage, DamageType attackType, int attackSeed, bool showHitAnim, bool wasFromWeapon)
{
    public readonly float damage = damage;
    public readonly DamageType attackType = attackType;

    /// Which swing of the weapon it was; -1 for anything else.
    public readonly int attackSeed = attackSeed;
    public readonly bool showHitAnim = showHitAnim, wasFromWeapon = wasFromWeapon;
}
