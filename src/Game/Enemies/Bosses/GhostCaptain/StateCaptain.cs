/*
 * Defines the Ghost Captain's states, which mostly consist of a path and one animation trigger at
 * its end. BossState runs the path, the action and the rest, then returns to idle, where a
 * weighted choice starts the next state. Only the idle state replaces that sequence, with a pause
 * that ends in the choice.
 */
namespace Tormalyn;

/// <summary>
/// The values index the states array built in BossCaptain.OnStart, so both orders must match, and
/// Idle must stay 1 to equal BossState.idle.
/// </summary>
public enum CaptainState { Intro, Idle, Attack, Attack2, RangeAttack, Move }

public abstract class StateCaptain(BossCaptain boss) : BossState<BossCaptain>(boss);

public sealed class StateCaptain_Intro : StateCaptain
{
    public StateCaptain_Intro(BossCaptain boss) : base(boss)
    {
        stateName = "Intro";
        moveCoords = [new(0, 3, 0), new(0, 4.5f, 0)];
        positionDelay = [1, 0];
    }

    public override void EnterState()
    {
        base.EnterState();
        Boss.StartLichMusic();
    }

    protected override void DoStateAction() => SummonGhosts(6);
}

public sealed class StateCaptain_Idle : StateCaptain
{
    static readonly int[] nextStates =
        [(int)CaptainState.Move, (int)CaptainState.Attack, (int)CaptainState.Attack2, (int)CaptainState.RangeAttack];
    /// <summary>
    /// Rows are phases and columns follow nextStates. The weights are relative and needn't add up
    /// to 100: in phase 1, Attack has 35 of 80, about 44%.
    /// </summary>
    static readonly int[][] chances = [[5, 5, 5, 5], [15, 35, 15, 15], [10, 30, 10, 15], [5, 25, 10, 20]];

    public StateCaptain_Idle(BossCaptain boss) : base(boss)
    {
        stateName = "Idle";
        moveCoords = [new(0, 4, 0)];
    }

    /// <summary>
    /// The pause at the end of the path shrinks from 1.1 seconds in phase 0 to 0.35 in phase 3.
    /// </summary>
    public override void Update() => WaitAndChooseNextState(nextStates, chances);
}

public sealed class StateCaptain_Attack : StateCaptain
{
    public StateCaptain_Attack(BossCaptain boss) : base(boss)
    {
        stateName = "Attack";
        moveCoords = [new(0, 0.35f, 0)];
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigAttack");
}

public sealed class StateCaptain_Attack2 : StateCaptain
{
    public StateCaptain_Attack2(BossCaptain boss) : base(boss)
    {
        stateName = "Attack2";
        moveCoords = [new(0, 0.35f, 0)];
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigAttack2");
}

public sealed class StateCaptain_RangedAttack : StateCaptain
{
    public StateCaptain_RangedAttack(BossCaptain boss) : base(boss)
    {
        stateName = "Ranged";
        moveCoords = [new(0, 3.45f, 0)];
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigRangeAttack");
}

/// <summary>
/// Has no action of its own, so after the path he only rests for the default time and returns to
/// idle.
/// </summary>
public sealed class StateCaptain_Move : StateCaptain
{
    public StateCaptain_Move(BossCaptain boss) : base(boss)
    {
        stateName = "Move";
        moveCoords = [new(0, 3, 0), new(0, 4.5f, 0)];
        positionDelay = [1, 0];
    }
}
