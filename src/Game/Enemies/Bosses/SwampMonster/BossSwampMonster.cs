namespace Tormalyn;

/// <summary>
/// The Swamp Monster: each of its taunts increases its damage, up to five times the normal damage. Enough damage during
/// a taunt removes this bonus.
/// </summary>
public sealed class BossSwampMonster : Boss
{
    const int shockwaveAttackIndex = 2;

    protected override void OnStart()
    {
        moveSpeed = 5;
        phases = 3;
        phaseHPThresholds = [1, 0.7f, 0.4f];
        phaseSpeedMod = [1, 1.3f, 1.6f];
        var spitAttack =
            CreateRangedAttack(damage: 0.5f, speed: 7, (E.DamageAbilities.Poison, Chance: 100, Strength: 1));
        spitAttack.altProjPrefab = "Proj_AcidSpit";
        damages =
        [
            CreateMeleeAttack(damage: 2),
            CreateRangedAttack(damage: 1, speed: 7, (E.DamageAbilities.Gooed, Chance: 100, Strength: 1)),
            CreateRangedAttack(damage: 0.5f, speed: 6, (E.DamageAbilities.Stun, Chance: 100, Strength: 3)),
            spitAttack,
        ];
        base.OnStart();
        states =
        [
            new StateSwampMonster_Intro(this),
            new StateSwampMonster_Idle(this),
            new StateSwampMonster_Move1(this),
            new StateSwampMonster_Attack(this),
            new StateSwampMonster_Belch(this),
            new StateSwampMonster_GroundPound(this),
            new StateSwampMonster_Mudfling(this),
            new StateSwampMonster_Stunned(this),
            new StateSwampMonster_Taunt(this),
        ];
        SetState(introState);
    }

    public override void OnDeath()
    {
        base.OnDeath();
        Game.PlayerM.MetricTrigger(MetricId.SwampMonsterKilled);
    }

    /// <summary>Sends the shockwave of the ground pound toward the hero.</summary>
    public void Shockwave()
    {
        Game.AddEffectPrefabToDic("fxDustCircle");
        var effectPosition = Transform.Position - Vector3.UnitZ;
        // Two identical clouds look denser than one.
        for (int i = 0; i < 2; i++) Game.GetEffect("fxDustCircle", effectPosition, Quaternion.Identity);
        ShootAtHero("Proj_GroundPound", damages[shockwaveAttackIndex]);
    }
}
