namespace Tormalyn;

/// <summary>The Goblin King: walks up to the hero and attacks. If the hero blocks, the king is stunned.</summary>
public sealed class BossGoblinKing : Boss
{
    public enum GoblingKingStates { Intro, Idle, Move1, ChargeAttack, Stunned, ThrowRock }

    protected override void OnStart()
    {
        moveSpeed = 4;
        phases = 2;
        phaseHPThresholds = [1, 0.5f];
        phaseSpeedMod = [1, 1.5f];
        damages =
        [
            CreateMeleeAttack(6),
            CreateRangedAttack(2, 8, (E.DamageAbilities.Stun, 75, 0.5f)),
            CreateRangedAttack(15, 8),
        ];
        base.OnStart();
        states =
        [
            new StateGoblinKing_Intro(this),
            new StateGoblinKing_Idle(this),
            new StateGoblinKing_Move1(this),
            new StateGoblinKing_ChargeAttack(this),
            new StateGoblinKing_Stunned(this),
            new StateGoblinKing_ThrowRock(this),
        ];
        SetState((int)GoblingKingStates.Intro);
    }

    public override void OnDeath()
    {
        base.OnDeath();
        Game.PlayerM.MetricTrigger(MetricId.GoblinKingKilled);
    }
}
