namespace Tormalyn;

/// <summary>The hitbox of the hero's weapon. It is active only during an attack.</summary>
public sealed class Weapon : Component
{
    /// <summary>The scale of the hitbox in attacks with "Super Range".</summary>
    const float superHitboxScale = 10;

    /// <summary>The slot of the gear whose status effects the weapon applies to enemies.</summary>
    public int attackType;
    public DamageType damageType;

    /// <summary>The hitbox's scale before its first attack.</summary>
    Vector3? originalScale;

    static GearDef? EquippedWeapon => PlayerManager.CurPlayer.curGear[(int)E.GearTypes.Weapon];

    /// <summary>
    /// Sets the size of the hitbox. An attack with "Super Range" also shows a large slash, while the usual trail of the
    /// blade is a part of the weapon's sprites.
    /// </summary>
    public void SetSize(float scale, bool isSuperRange)
    {
        originalScale ??= Transform.LocalScale;
        if (isSuperRange) scale = superHitboxScale;
        Transform.LocalScale = isSuperRange ? new Vector3(1, Game.GetAttrib(E.Attribs.Range), 1) : originalScale.Value;
        Transform.Parent!.LocalScale = new Vector3(0.5f * scale, scale, scale);
        Game.Player.weaponSprite.Object.SetActive(isSuperRange);
    }

    /// <summary>Hits an enemy and returns the damage, which varies by up to 10% in both directions.</summary>
    public float DealDamage(Enemy enemy, float damage)
    {
        damage *= Rng.Range(0.9f, 1.1f);
        enemy.TakeDamage(damage, damageType, Game.Player.attackSeed, wasFromWeapon: true);
        if (Game.GearM.GetEquippedGear()[attackType] is { } gear)
        {
            for (int i = 0; i < gear.statusEffects.Length; i++)
            {
                bool isTriggered = Rng.Range(0, 101) < gear.statusEffectChances[i];
                if (isTriggered) Game.StatusEffectM.AddCreatureEffect(enemy, gear.statusEffects[i]);
            }
        }

        Game.SoundM.Play2DSound(EquippedWeapon?.weaponHitSound ?? E.SoundList.PlayerBluntHit, volume: 0.75f);
        return damage;
    }

    protected override void OnCreate() => damageType = EquippedWeapon?.attackType ?? DamageType.Physical;

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Enemy" || Game.GetMappedEnemy(other.Object) is not { } enemy) return;

        float damage = Game.GetAttrib(E.Attribs.Damage);
        if (Game.PlayerM.damageModifier > 0) damage *= Game.PlayerM.damageModifier;
        if (Game.GetAttrib(E.Attribs.WeaponDamageMagic) > 0) damageType = DamageType.Magic;
        DealDamage(enemy, damage);
        Game.Player.ShowHit(enemy.Transform.Position);
    }
}
