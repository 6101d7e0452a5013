namespace Tormalyn;

/// <summary>A cloud that rains acid. <c>values</c>: damage to whoever comes under it.</summary>
public sealed class BattleEffectAcidrain : BattleEffect
{
    protected override void OnEnter(Collider other)
    {
        AttackUtils.DamageEnemy(other, values[0], DamageType.Poison);
    }
}

/// <summary>A ring that breaks the road. <c>values</c>: size, damage.</summary>
public sealed class BattleEffectSmash : BattleEffect
{
    const float lasts = 0.3f;

    protected override void OnValueChange() => Transform.LocalScale = new Vector3(values[0]);
    protected override void OnSpawn() => TimedDestroy(lasts);
    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, values[1], DamageType.TrueDamage);
}

/// <summary>Hurts whoever is too close while the hero gathers his strength, if he has learned to.</summary>
public sealed class ChargeAoEDamage : Component
{
    public float tickTime = 0.5f, curTime;

    protected override void OnStay(Collider other)
    {
        float damage = Game.GetAttrib(E.Attribs.ChargeAOE);
        if (damage <= 0 || other.Tag != "Enemy" || (curTime += Game.Clock.deltaTime) < tickTime) return;
        curTime = 0;
        AttackUtils.DamageEnemy(other, damage, DamageType.TrueDamage);
    }
}
