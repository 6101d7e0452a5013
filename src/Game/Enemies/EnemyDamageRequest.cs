namespace Tormalyn;

/// <summary>A hit on an enemy that hasn't been processed yet.</summary>
public readonly struct EnemyDamageRequest(
    float damage, DamageType attackType, int attackSeed, bool showHitAnim, bool wasFromWeapon)
{
    public readonly float damage = damage;
    public readonly DamageType attackType = attackType;

    /// <summary>The number of the weapon swing that caused the hit, or -1 if it wasn't a swing.</summary>
    public readonly int attackSeed = attackSeed;
    public readonly bool showHitAnim = showHitAnim, wasFromWeapon = wasFromWeapon;
}
