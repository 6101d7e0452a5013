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
        damages =
        [
            CreateMeleeAttack(2),
            CreateRangedAttack(1, 7, (E.DamageAbilities.Gooed, 100, 1)),
            CreateRangedAttack(0.5f, 6, (E.DamageAbilities.Stun, 100, 3)),
            CreateRangedAttack(0.5f, 7, (E.DamageAbilities.Poison, 100, 1)),
        ];
        damages[3].altProjPrefab = "Proj_AcidSpit";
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
        SetState(0);
    }

    public override void OnDeath()
    {
        base.OnDeath();
        Game.PlayerM.MetricTrigger(MetricId.SwampMonsterKilled);
    }

    public void Shockwave()
    {
        Game.AddEffectPrefabToDic("fxDustCircle");
        var effectPosition = Transform.Position - Vector3.UnitZ;
        for (int i = 0; i < 2; i++) Game.GetEffect("fxDustCircle", effectPosition, Quaternion.Identity);
        ShootAtHero("Proj_GroundPound", damages[shockwaveAttackIndex]);
    }
}
