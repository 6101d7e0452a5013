namespace Tormalyn;

/// The reach of the hero's blow. It is there only while he strikes.
public sealed class Weapon : Component
{
    /// Where the trace of a blow is drawn and how large; far out and huge for a blow of super range.
    const float traceAhead = 0.1f, traceSize = 1, superAhead = 3, superSize = 5, superScale = 10;

    /// The place of the gear whose ailments it passes on.
    public int attackType;
    public DamageType damageType;
    Vector3? ownScale;

    static GearDef? Held => PlayerManager.CurPlayer.curGear[(int)E.GearTypes.Weapon];

    protected override void OnCreate() => damageType = Held?.attackType ?? DamageType.Physical;

    public void SetSize(float scale, bool isSuperRange)
    {
        ownScale ??= Transform.LocalScale;
        if (isSuperRange) scale = superScale;
        Transform.LocalScale = isSuperRange ? new Vector3(1, Game.Attrib(E.Attribs.Range), 1) : ownScale.Value;
        Transform.Parent!.LocalScale = new Vector3(0.5f * scale, scale, scale);

        var trace = Game.Player.weaponSprite.Transform;
        float size = isSuperRange ? superSize : traceSize;
        trace.LocalScale = new Vector3(trace.LocalScale.X < 0 ? -size : size, size, 1);
        trace.LocalPosition = new Vector3(0, isSuperRange ? superAhead : traceAhead, 0);
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Enemy" || Game.GetMappedEnemy(other.Object) is not { } enemy) return;
        float damage = Game.Attrib(E.Attribs.Damage);
        if (Game.PlayerM.damageModifier > 0) damage *= Game.PlayerM.damageModifier;
        if (Game.Attrib(E.Attribs.WeaponDamageMagic) > 0) damageType = DamageType.Magic;
        DealDamage(enemy, damage);
    }

    public float DealDamage(Enemy enemy, float damage)
    {
        damage *= Chance.Range(0.9f, 1.1f);
        enemy.TakeDamage(damage, damageType, Game.Player.attackSeed, wasFromWeapon: true);
        if (Game.GearM.GetEquippedGear()[attackType] is { } gear)
            for (int i = 0; i < gear.statusEffects.Length; i++)
                if (Chance.Range(0, 101) < gear.statusEffectChances[i]) Game.StatusEffectM.AddCreatureEffect(enemy, gear.statusEffects[i]);
        Game.SoundM.Play2DSound(Held?.weaponHitSound ?? E.SoundList.PlayerBluntHit, 0.75f, 1);
        return damage;
    }
}
