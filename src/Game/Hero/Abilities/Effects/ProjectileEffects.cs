namespace Tormalyn;

// Effects that shoot a single projectile and then end.

/// <summary>Throws a snowball at a random enemy.</summary>
public sealed class BattleEffectSnowBall : BattleEffect
{
    static readonly CreateFX[] hitEffects = [new("fxSnowballHit")];

    float Speed => values[0];
    float BaseDamage => values[1];

    protected override void OnSpawn()
    {
        var position = Game.PlayerPos - Vector3.UnitY;
        if (Game.GetProjectile("Snowball", position, Quaternion.Identity) is { } snowball)
        {
            float iceFactor = 1 + Game.GetAttrib(E.Attribs.IceDamage);
            float throwingFactor = 1 + Game.GetAttrib(E.Attribs.ThrowingDamage);
            float damage = BaseDamage * iceFactor * throwingFactor;
            var frost = Game.StatusEffectM.GetEffectByID((int)E.StatusEffects.Frost, creatureEffect: true);
            snowball.SetValues(Speed, damage, DamageType.Frost, frost, destroyAfterHit: 1, hitFX: hitEffects);
            AttackUtils.AimAtRandomEnemy(snowball.Transform);
        }

        DestroyEffect();
    }
}

/// <summary>Throws a ball of poison at a random enemy. The ball disappears after its third hit.</summary>
public sealed class BattleEffectPoison : BattleEffect
{
    static readonly CreateFX[] hitEffects = [new("HitEffect_Poison")];

    float Speed => values[0];
    float Damage => values[1];

    protected override void OnSpawn()
    {
        var position = Game.PlayerPos - Vector3.UnitY;
        if (Game.GetProjectile("Poison", position, Quaternion.Identity) is { } poisonBall)
        {
            var poison = Game.StatusEffectM.GetEffectByID((int)E.StatusEffects.Poison, creatureEffect: true);
            poisonBall.SetValues(Speed, Damage, DamageType.Poison, poison, destroyAfterHit: 3, hitFX: hitEffects);
            AttackUtils.AimAtRandomEnemy(poisonBall.Transform);
        }

        DestroyEffect();
    }
}

/// <summary>Shoots a ball of lightning that damages only its target and flies through other enemies.</summary>
public sealed class BattleEffectLightningBall : BattleEffect
{
    static readonly CreateFX[] hitEffects = [new("fxLightningballHit")];

    /// <summary>The number of enemies that the ball can touch before it disappears.</summary>
    int MaxContacts => (int)values[0];
    float BaseDamage => values[2];

    protected override void OnSpawn()
    {
        if (Game.GetProjectile("LightningBall", Transform.Position, Quaternion.Identity) is { } lightningBall)
        {
            float damage = BaseDamage * (1 + Game.GetAttrib(E.Attribs.LightningDamage));
            var target = Game.GetRandomEnemyGO(excludeStatic: true);
            lightningBall.SetValues(speed: 8, damage, DamageType.Magic, target: target, destroyAfterHit: MaxContacts,
                hitFX: hitEffects);
        }

        DestroyEffect();
    }
}
