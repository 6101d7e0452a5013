namespace Tormalyn;

/// A cloud that rains acid, shower after shower. `values`: damage of a shower to whoever stands in it.
public sealed class BattleEffectAcidrain : BattleEffect
{
    const float pause = 0.25f;

    Collider rain;
    float toNextShower;

    protected override void OnCreate() => rain = Get<Collider>()!;

    /// A shower lasts for a moment and falls on everybody anew.
    protected override void Tick(float seconds)
    {
        toNextShower -= seconds;
        rain.Enabled = toNextShower <= 0;
        if (rain.Enabled) toNextShower = pause;
    }

    protected override void OnEnter(Collider other)
    {
        Strikes.Hit(other, values[0], DamageType.Poison);
    }
}

/// A ring that breaks the road. `values`: size, damage.
public sealed class BattleEffectSmash : BattleEffect
{
    const float lasts = 0.3f;

    protected override void OnValueChange() => Transform.LocalScale = new Vector3(values[0]);
    protected override void OnSpawn() => TimedDestroy(lasts);
    protected override void OnEnter(Collider other) => Strikes.Hit(other, values[1], DamageType.TrueDamage);
}

/// Hurts whoever is too close while the hero gathers his strength, if he has learned to.
public sealed class ChargeAoEDamage : Component
{
    public float tickTime = 0.5f, curTime;

    protected override void OnStay(Collider other)
    {
        float damage = Game.PlayerM.GetAttribValue(E.Attribs.ChargeAOE, true, false);
        if (damage <= 0 || other.Tag != "Enemy" || (curTime += Game.Clock.deltaTime) < tickTime) return;
        curTime = 0;
        Strikes.Hit(other, damage, DamageType.TrueDamage);
    }
}
