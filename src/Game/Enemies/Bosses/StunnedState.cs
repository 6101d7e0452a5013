namespace Tormalyn;

/// <summary>Staggers on the spot, until the time is over or the boss has suffered enough.</summary>
public abstract class StunnedState<T> : BossState<T> where T : Boss
{
    readonly float enough;

    public float stunTime;

    protected StunnedState(T boss, float seconds, float damageToRecover = float.PositiveInfinity) : base(boss) =>
        (stateName, stunTime, this.enough) = ("Stunned", seconds, damageToRecover);

    public override void EnterState()
    {
        base.EnterState();
        moveCoords[0] = boss.Transform.Position;
        boss.AnimBool("isStunned", true);
        boss.controller.animator?.Play("Stunned");
    }

    public override void Update()
    {
        stateTimer += Game.Clock.deltaTime;
        if (stateDamage > enough || stateTimer > stunTime) boss.SetState(idle);
    }

    public override void ExitState() => boss.AnimBool("isStunned", false);
}
