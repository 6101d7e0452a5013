/*
 * Sets up the Goblin King's phases, attacks and states, then enters the intro, from which the
 * states run the fight. His death is reported as a metric after the base class has handled it.
 */
namespace Tormalyn;

/// <summary>The Goblin King: walks up to the hero and attacks. If the hero blocks, the king is stunned.</summary>
public sealed class BossGoblinKing : Boss
{
    /// <summary>
    /// Each value is the index of its state in the array built in OnStart, so change both together.
    /// Idle must stay 1, because BossState returns to that index.
    /// </summary>
    public enum GoblingKingStates { Intro, Idle, Move1, ChargeAttack, Stunned, ThrowRock }

    protected override void OnStart()
    {
        moveSpeed = 4;
        // Permits a single phase change, since the controller requires curPhase + 1 < phases.
        phases = 2;
        phaseHPThresholds = [1, 0.5f];
        phaseSpeedMod = [1, 1.5f];
        damages =
        [
            CreateMeleeAttack(damage: 6),
            CreateRangedAttack(damage: 2, speed: 8, (E.DamageAbilities.Stun, Chance: 75, Strength: 0.5f)),
            CreateRangedAttack(damage: 15, speed: 8),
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
