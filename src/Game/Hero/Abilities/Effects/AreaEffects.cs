namespace Tormalyn;

/// <summary>A cloud of acid rain that damages enemies under it.</summary>
public sealed class BattleEffectAcidrain : BattleEffect
{
    float Damage => values[0];

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, Damage, DamageType.Poison);
}

/// <summary>A shockwave that damages enemies around it.</summary>
public sealed class BattleEffectSmash : BattleEffect
{
    const float duration = 0.3f;

    float Size => values[0];
    float Damage => values[1];

    protected override void OnValueChange() => Transform.LocalScale = new Vector3(Size);
    protected override void OnSpawn() => TimedDestroy(duration);
    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, Damage, DamageType.TrueDamage);
}

/// <summary>
/// Damages enemies near the hero while he charges an attack. Has no effect without the attribute
/// <see cref="E.Attribs.ChargeAOE"/>.
/// </summary>
public sealed class ChargeAoEDamage : Component
{
    /// <summary>The time between hits, and the time since the last hit, in seconds.</summary>
    public float tickTime = 0.5f, curTime;

    protected override void OnStay(Collider other)
    {
        float damage = Game.GetAttrib(E.Attribs.ChargeAOE);
        if (damage <= 0 || other.Tag != "Enemy") return;

        curTime += Game.Clock.deltaTime;
        if (curTime < tickTime) return;

        curTime = 0;
        AttackUtils.DamageEnemy(other, damage, DamageType.TrueDamage);
    }
}
