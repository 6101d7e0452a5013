namespace Tormalyn;

/// <summary>
/// The Ghost Captain: summons ghosts, and attacks more often in each phase. Unlike other bosses, he isn't stunned when
/// the hero blocks.
/// </summary>
public sealed class BossCaptain : Boss
{
    protected override void OnStart()
    {
        SetFourPhases();
        damages = CreateSharedAttacks();
        base.OnStart();
        states =
        [
            new StateCaptain_Intro(this),
            new StateCaptain_Idle(this),
            new StateCaptain_Attack(this),
            new StateCaptain_Attack2(this),
            new StateCaptain_RangedAttack(this),
            new StateCaptain_Move(this),
        ];
        SetState((int)CaptainState.Intro);
    }

    public override void OnDeath()
    {
        Game.AchievementM.CheckAndSet(AchievementId.WraithWrecker, 1);
        base.OnDeath();
    }
}
