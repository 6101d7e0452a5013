namespace Tormalyn;

/// <summary>Heals itself, deepens curses and slips half out of this world.</summary>
public sealed class BossWraith : Boss
{
    protected override void OnStart()
    {
        SetFourPhases();
        damages = CreateUndeadAttacks();
        base.OnStart();
        states =
        [
            new StateWraith_Intro(this), new StateWraith_Idle(this), new StateWraith_Attack(this), new StateWraith_Move(this),
            new StateWraith_Summon(this), new StateWraith_Charge(this), new StateWraith_Heal(this), new StateWraith_Phase(this),
        ];
        SetState(0);
    }

    public override void OnDeath()
    {
        Game.AchievementM.CheckAndSet(AchievementId.WraithWrecker, 1);
        base.OnDeath();
    }
}
