namespace Tormalyn;

// One missile each, and the effect is over.

/// <summary>A snowball at somebody's head. <c>values</c>: speed, damage.</summary>
public sealed class BattleEffectSnowBall : BattleEffect
{
    static readonly CreateFX[] hit = [new("fxSnowballHit")];

    protected override void OnSpawn()
    {
        if (Game.GetProjectile("Snowball", Game.PlayerPos - Vector3.UnitY, Quaternion.Identity) is { } ball)
        {
            float damage = values[1] * (1 + Game.GetAttrib(E.Attribs.IceDamage)) * (1 + Game.GetAttrib(E.Attribs.ThrowingDamage));
            var frost = Game.StatusEffectM.GetEffectByID((int)E.StatusEffects.Frost, creatureEffect: true);
            ball.SetValues(values[0], damage, DamageType.Frost, frost, null, persistDamage: false,
                1, "Enemy", 5, hit, ignoreStationary: false);
            AttackUtils.AimAtRandomEnemy(ball.Transform);
        }
        DestroyEffect();
    }
}

/// <summary>A blob of poison that goes through three of them. <c>values</c>: speed, damage.</summary>
public sealed class BattleEffectPoison : BattleEffect
{
    static readonly CreateFX[] hit = [new("HitEffect_Poison")];

    protected override void OnSpawn()
    {
        if (Game.GetProjectile("Poison", Game.PlayerPos - Vector3.UnitY, Quaternion.Identity) is { } blob)
        {
            var poison = Game.StatusEffectM.GetEffectByID((int)E.StatusEffects.Poison, creatureEffect: true);
            blob.SetValues(values[0], values[1], DamageType.Poison, poison, null, persistDamage: false,
                3, "Enemy", 5, hit, ignoreStationary: false);
            AttackUtils.AimAtRandomEnemy(blob.Transform);
        }
        DestroyEffect();
    }
}

/// <summary>
/// An orb of lightning that goes through a crowd to the one it is meant for. <c>values</c>: how many it may
/// touch, -, damage.
/// </summary>
public sealed class BattleEffectLightningBall : BattleEffect
{
    static readonly CreateFX[] hit = [new("fxLightningballHit")];

    protected override void OnSpawn()
    {
        if (Game.GetProjectile("LightningBall", Transform.Position, Quaternion.Identity) is { } orb)
        {
            float damage = values[2] * (1 + Game.GetAttrib(E.Attribs.LightningDamage));
            var target = Game.GetRandomEnemyGO(excludeStatic: true);
            orb.SetValues(8, damage, DamageType.Magic, null, target, persistDamage: false, (int)values[0],
                "Enemy", 5, hit, ignoreStationary: false);
        }
        DestroyEffect();
    }
}
