namespace Tormalyn;

/// <summary>
/// Three dragon heads out of the ground that spit fire and bite. <c>values</c>: damage of the fire, -, seconds
/// between two breaths, seconds that it stays, damage of a bite.
/// </summary>
public sealed class BattleEffectHydra : BattleEffect
{
    const string fire = "PetActionDragon";
    const float throat = 1.5f, widestAngle = 45;

    public float attackRateVariance = 0.2f, attackRate = 3, attackTimer, deathTimer, duration;
    Animator animCont;

    protected override void OnCreate() => animCont = Get<Animator>("sprite");

    protected override void OnSpawn()
    {
        Game.GetEffect("fxAppear", Game.PlayerPos, Quaternion.Identity);
        TakeBreath();
        deathTimer = 0;
        duration = values[3] * (1 + Game.GetAttrib(E.Attribs.SummonDuration));
    }

    void TakeBreath()
    {
        attackTimer = 0;
        attackRate = values[2] * (1 + Rng.Range(-attackRateVariance, attackRateVariance));
    }

    protected override void Tick(float seconds)
    {
        deathTimer += seconds;
        if (deathTimer > duration)
        {
            if (animCont.State != "despawn") animCont.Trigger("trigDespawn");
        }
        else if ((attackTimer += seconds) >= attackRate) DoAttack();
    }

    public void DoAttack()
    {
        TakeBreath();
        animCont.Trigger("trigAttack");
    }

    /// <summary>Its heads look up the road, and to the sides only so far.</summary>
    public override void DoEffect()
    {
        if (Game.GetProjectile(fire, Transform.Position + new Vector3(0, throat, 0), Quaternion.Identity) is not { } ball) return;
        var burn = Game.StatusEffectM.GetEffectByID((int)E.StatusEffects.Burn, creatureEffect: true);
        ball.SetValues(5, values[0] * (1 + Game.GetAttrib(E.Attribs.SummonDamageBonus)), DamageType.Burn, burn, null, persistDamage: false,
            -1, "Enemy", 5, null, ignoreStationary: false);
        if (Game.GetRandomEnemy(excludeStatic: true) is not { } enemy) return;
        float angle = Rotations.AngleAroundZ(Rotations.Between(Vector3.UnitY, (enemy.Transform.Position - Transform.Position) with { Z = 0 }));
        ball.Transform.Angle = angle <= 135 ? MathF.Min(angle, widestAngle) : MathF.Max(angle, 360 - widestAngle);
    }

    protected override void OnEnter(Collider other)
    {
        AttackUtils.DamageEnemy(other, values[4], DamageType.Magic);
    }
}
