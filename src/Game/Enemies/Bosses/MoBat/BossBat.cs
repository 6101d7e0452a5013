/*
 * Sets up the bat's two phases, four attacks and nine states, then starts the intro; from there
 * the states drive the fight. The screech state calls back into SonicScreech to fire its
 * projectile, and a kill is counted in the player's metrics.
 */
namespace Tormalyn;

/// <summary>Mo Bat: bites, spits poison, stuns the hero with a screech, and summons baby bats.</summary>
public sealed class BossBat : Boss
{
    /// <summary>
    /// Selects the stunning ranged attack, the last entry of damages.
    /// </summary>
    const int sonicWaveAttackIndex = 3;

    protected override void OnStart()
    {
        moveSpeed = 8.5f;
        phases = 2;
        phaseHPThresholds = [1, 0.5f];
        phaseSpeedMod = [1, 1.5f];
        damages =
        [
            CreateMeleeAttack(damage: 8),
            CreateMeleeAttack(damage: 16),
            CreateRangedAttack(damage: 5, speed: 10, (E.DamageAbilities.Poison, Chance: 100, Strength: 1)),
            CreateRangedAttack(damage: 10, speed: 4, (E.DamageAbilities.Stun, Chance: 1000, Strength: 5)),
        ];
        base.OnStart();
        // Keep this order in step with the index constants in StateBat, which its states pass to
        // SetState.
        states =
        [
            new StateBat_Intro(this),
            new StateBat_Idle(this),
            new StateBat_Attack(this),
            new StateBat_AttackMultiBite(this),
            new StateBat_MovePat1(this),
            new StateBat_Screech(this),
            new StateBat_Spawn(this),
            new StateBat_Spit(this),
            new StateBat_Stunned(this),
        ];
        SetState(introState);
    }

    public override void OnDeath()
    {
        base.OnDeath();
        Game.PlayerM.MetricTrigger(MetricId.MoBatKilled);
    }

    public void SonicScreech() => ShootAtHero("Proj_SonicWave", damages[sonicWaveAttackIndex]);
}
