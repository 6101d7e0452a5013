namespace Tormalyn;

/// <summary>
/// A state of one kind of boss. By default, the boss moves along the state's path, performs one action at the end of
/// it, waits briefly and returns to its idle state.
/// </summary>
public abstract class BossState<T>(T boss) : State where T : Boss
{
    /// <summary>The index of the idle state, which chooses the next state. It is the same for all bosses.</summary>
    protected const int idle = 1;

    protected readonly T boss = boss;

    /// <summary>Seconds between the state's action and the end of the state.</summary>
    protected float restTime = 0.75f;

    protected int Phase => boss.bossController.curPhase;

    /// <summary>The index of the last position on the path that the boss has reached, or -1.</summary>
    int lastPositionIndex;

    public override void EnterState()
    {
        base.EnterState();
        lastPositionIndex = -1;
        boss.bossController.StartNewState(this);
    }

    public override void Update()
    {
        UpdateMovement();
        if (finishedMoving && !didStateAction)
        {
            didStateAction = true;
            stateTimer2 = 0;
            DoStateAction();
        }

        if (didStateAction && stateTimer2 > restTime) boss.SetState(idle);
    }

    /// <summary>Called once, at the end of the path.</summary>
    protected virtual void DoStateAction() { }

    /// <summary>Called once for each position on the path, when the boss reaches it.</summary>
    protected virtual void OnReachedPosition(int positionIndex) { }

    /// <summary>
    /// Advances the state's timers and moves the boss along the path. Returns true while the boss waits at one of the
    /// positions.
    /// </summary>
    protected bool UpdateMovement()
    {
        base.Update();
        if (!boss.bossController.MoveToPosition()) return false;

        int positionIndex = boss.controller.moveIndex;
        if (positionIndex != lastPositionIndex && positionIndex < moveCoords.Length)
        {
            lastPositionIndex = positionIndex;
            OnReachedPosition(positionIndex);
        }

        return true;
    }

    /// <summary>
    /// Moves the boss along the path and then waits. Returns true when the boss has waited at the end of the path for
    /// the given number of seconds.
    /// </summary>
    protected bool MoveAndWait(float seconds)
    {
        UpdateMovement();
        if (!finishedMoving) return false;

        if (!didStateAction)
        {
            didStateAction = true;
            stateTimer2 = 0;
        }

        return stateTimer2 > seconds;
    }

    protected void SummonGhosts(int count)
    {
        boss.AnimTrigger("trigSpell1");
        boss.Summon((int)E.Enemies.GoblinGhost, count);
        boss.enemy.Glow(0.3f, Color.White, Colors.Grey);
    }

    /// <summary>Chooses the next state after a pause, which is shorter in each phase.</summary>
    protected void WaitAndChooseNextState(int[] states, int[][] chances)
    {
        if (MoveAndWait(1.1f - 0.25f * Phase)) ChooseNextState(states, chances);
    }

    /// <summary>Chooses the next state at random.</summary>
    /// <param name="chances">
    /// For each phase, the relative chances of the states. In a phase without chances, the state doesn't change.
    /// </param>
    protected void ChooseNextState(int[] states, int[][] chances)
    {
        if (Phase < chances.Length) boss.ChooseState(chances[Phase], states);
    }
}
