/*
 * Sets up the Demon Knight's phases, attacks and states, and reports his death. OnStart fills the
 * phase tables and the damages, runs the base class's start, builds the states and then enters the
 * first one, after which the states switch among themselves by index. The order of the states must
 * therefore match the constants in StateDemonKnight and BossState.idle.
 */
namespace Tormalyn;

/// <summary>
/// The Demon Knight: attacks in combos, and repeats his shield bash a few times if the hero doesn't block it.
/// </summary>
public sealed class BossDemon : Boss
{
    protected override void OnStart()
    {
        moveSpeed = 9.5f;
        phases = 3;
        phaseHPThresholds = [1, 0.7f, 0.4f];
        phaseSpeedMod = [1, 1.35f, 1.7f];
        var sliceAttack = CreateRangedAttack(damage: 15, speed: 7, (E.DamageAbilities.MBurn, Chance: 100, Strength: 5));
        sliceAttack.projDef = new ProjectileDef("Proj_Slice", 7, new(0, -1.25f, 0), "fxBurstShort", new(0, -1, 0));
        damages =
        [
            CreateMeleeAttack(damage: 15),
            CreateMeleeAttack(damage: 20, (E.DamageAbilities.Stun, Chance: 100, Strength: 2)),
            sliceAttack,
        ];
        base.OnStart();
        states =
        [
            new StateDemonKnight_Intro(this),
            new StateDemonKnight_Idle(this),
            new StateDemonKnight_Attack(this),
            new StateDemonKnight_Move(this),
            new StateDemonKnight_Move2(this),
            new StateDemonKnight_ShieldBash(this),
            new StateDemonKnight_Summon(this),
        ];
        SetState(introState);
    }

    public override void OnDeath()
    {
        base.OnDeath();

        // Without an active game mode the comparison is false, so the dialog is skipped, but the
        // metric is sent either way.
        bool isEndlessMode = Game.ActiveGameMode?.gameType == E.GameModes.Endless;
        if (Game.LevelM.GetWillBeLoop() && isEndlessMode) ShowDialog(DialogId.LichIsAngry, ignoreDialogOption: true);
        Game.PlayerM.MetricTrigger(MetricId.DemonKnightKilled);
    }
}
