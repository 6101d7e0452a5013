namespace Tormalyn;

/// <summary>A hydra that shoots fireballs at enemies and bites those that it touches.</summary>
public sealed class BattleEffectHydra : BattleEffect
{
    const string fireballName = "PetActionDragon";

    /// <summary>The height above the ground at which the fireballs start.</summary>
    const float mouthHeight = 1.5f;

    /// <summary>The largest angle in degrees between a fireball's direction and straight up.</summary>
    const float maxAngle = 45;

    public float attackRateVariance = 0.2f, attackRate = 3, attackTimer, deathTimer, duration;
    Animator animCont;

    float FireballDamage => values[0];
    float SecondsBetweenFireballs => values[2];
    float BaseDuration => values[3];
    float BiteDamage => values[4];

    public void DoAttack()
    {
        ResetAttackTimer();
        animCont.Trigger("trigAttack");
    }

    /// <summary>Shoots a fireball toward a random enemy.</summary>
    public override void DoEffect()
    {
        var position = Transform.Position + new Vector3(0, mouthHeight, 0);
        if (Game.GetProjectile(fireballName, position, Quaternion.Identity) is not { } fireball) return;

        var burn = Game.StatusEffectM.GetEffectByID((int)E.StatusEffects.Burn, creatureEffect: true);
        float damage = FireballDamage * (1 + Game.GetAttrib(E.Attribs.SummonDamageBonus));
        fireball.SetValues(speed: 5, damage, DamageType.Burn, burn);

        if (Game.GetRandomEnemy(excludeStatic: true) is not { } enemy) return;

        var toEnemy = (enemy.Transform.Position - Transform.Position) with { Z = 0 };
        float angle = Rotations.AngleAroundZ(Rotations.Between(Vector3.UnitY, toEnemy));
        bool isOnLeft = angle <= 135;
        fireball.Transform.Angle = isOnLeft ? MathF.Min(angle, maxAngle) : MathF.Max(angle, 360 - maxAngle);
    }

    protected override void OnCreate() => animCont = Get<Animator>("sprite");

    protected override void OnSpawn()
    {
        Game.GetEffect("fxAppear", Game.PlayerPos, Quaternion.Identity);
        ResetAttackTimer();
        deathTimer = 0;
        duration = BaseDuration * (1 + Game.GetAttrib(E.Attribs.SummonDuration));
    }

    protected override void Tick(float deltaTime)
    {
        deathTimer += deltaTime;
        if (deathTimer > duration)
        {
            // An event at the end of this animation ends the effect.
            if (animCont.State != "despawn") animCont.Trigger("trigDespawn");
            return;
        }

        attackTimer += deltaTime;
        if (attackTimer >= attackRate) DoAttack();
    }

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, BiteDamage, DamageType.Magic);

    void ResetAttackTimer()
    {
        attackTimer = 0;
        attackRate = SecondsBetweenFireballs * (1 + Rng.Range(-attackRateVariance, attackRateVariance));
    }
}
