/*
 * Prepares the Wraith's phases, shared attacks and states when it starts, then enters the intro;
 * its death updates an achievement before the base class handles it.
 */
namespace Tormalyn;

/// <summary>The Wraith: heals itself, increases the curse of the area, and becomes partly immaterial.</summary>
public sealed class BossWraith : Boss
{
    protected override void OnStart()
    {
        SetFourPhases();
        damages = CreateSharedAttacks();
        base.OnStart();
        // The order must match the index constants in StateWraith: heal is 6, so StateWraith_Heal
        // must stay seventh.
        states =
        [
            new StateWraith_Intro(this),
            new StateWraith_Idle(this),
            new StateWraith_Attack(this),
            new StateWraith_Move(this),
            new StateWraith_Summon(this),
            new StateWraith_Charge(this),
            new StateWraith_Heal(this),
            new StateWraith_Phase(this),
        ];
        SetState(introState);
    }

    public override void OnDeath()
    {
        Game.AchievementM.CheckAndSet(AchievementId.WraithWrecker, 1);
        base.OnDeath();
    }
}
