namespace Tormalyn;

/// <summary>
/// Comes with a crew of ghosts and never minds a shield; the more he is hurt, the less time he leaves between two
/// blows.
/// </summary>
public sealed class BossCaptain : Boss
{
    protected override void OnStart()
    {
        SetFourPhases();
        damages = CreateUndeadAttacks();
        base.OnStart();
        states =
        [
            new StateCaptain_Intro(this), new StateCaptain_Idle(this), new StateCaptain_Attack(this),
            new StateCaptain_Attack2(this), new StateCaptain_RangedAttack(this), new StateCaptain_Move(this),
        ];
        SetState((int)CaptainState.Intro);
    }

    public override void OnDeath()
    {
        Game.AchievementM.CheckAndSet(AchievementId.WraithWrecker, 1);
        base.OnDeath();
    }
}
