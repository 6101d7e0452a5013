/*
 * Gives bosses a shared stun: entering makes the current position the path's target and turns the
 * stunned animation on, Update watches time and damage until it returns to idle, and leaving turns
 * the animation off.
 */
namespace Tormalyn;

/// <summary>Holds the boss in place for a number of seconds, or until it has taken enough damage.</summary>
public abstract class StunnedState<T> : BossState<T> where T : Boss
{
    readonly float damageToRecover;

    public float stunTime;

    protected StunnedState(T boss, float seconds, float damageToRecover = float.PositiveInfinity) : base(boss)
    {
        stateName = "Stunned";
        stunTime = seconds;
        this.damageToRecover = damageToRecover;
    }

    public override void EnterState()
    {
        base.EnterState();
        moveCoords[0] = boss.Transform.Position;
        boss.AnimBool("isStunned", true);
        boss.controller.animator?.Play("Stunned");
    }

    public override void Update()
    {
        // Advances the timer itself, because calling base.Update would also run the boss's
        // movement.
        stateTimer += Game.Clock.deltaTime;
        if (stateDamage > damageToRecover || stateTimer > stunTime) boss.SetState(idle);
    }

    public override void ExitState() => boss.AnimBool("isStunned", false);
}
