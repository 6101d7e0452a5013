/*
 * Defines the dragon's states, whose attack paths and chances come from boss.bossData. That data
 * is read in the constructors, so it must be set before BossStoneDragon.OnStart creates the
 * states. Idle chooses a state by phase; the others supply a path, in some cases with an action,
 * and leave the movement to the inherited Update.
 */
namespace Tormalyn;

/// <summary>
/// The values serve as indexes into the boss's states, so their order must match the list in
/// BossStoneDragon.OnStart.
/// </summary>
public enum StoneDragonState { Intro, Idle, Attack, Attack2, RangeAttack, Move }

public abstract class StateStoneDragon(BossStoneDragon boss) : BossState<BossStoneDragon>(boss)
{
    /// <summary>
    /// Takes coordinates and delays from one list, so both arrays describe the same positions.
    /// </summary>
    protected void SetMovePath(List<BossMoveCoord> path)
    {
        moveCoords = path.ToCoords();
        positionDelay = path.ToDelays();
    }
}

public sealed class StateStoneDragon_Intro : StateStoneDragon
{
    public StateStoneDragon_Intro(BossStoneDragon boss) : base(boss)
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

    protected override void DoStateAction() => boss.enemy.Glow(0.3f, Color.White, Colors.Grey);
}

public sealed class StateStoneDragon_Idle : StateStoneDragon
{
    /// <summary>
    /// The order must match that of the weights in StoneDragonData: entry 0 of each phase's weights
    /// belongs to Move.
    /// </summary>
    static readonly int[] nextStates =
    [
        (int)StoneDragonState.Move,
        (int)StoneDragonState.Attack,
        (int)StoneDragonState.Attack2,
        (int)StoneDragonState.RangeAttack,
    ];
    /// <summary>
    /// Not static like the chances of the other bosses, because each dragon takes them from its own
    /// data.
    /// </summary>
    readonly int[][] chances;

    public StateStoneDragon_Idle(BossStoneDragon boss) : base(boss)
    {
        stateName = "Idle";
        moveCoords = [new(0, 4, 0)];
        var data = boss.bossData;
        chances = [data.phase1Weights, data.phase2Weights, data.phase3Weights, data.phase4Weights];
    }

    public override void Update() => WaitAndChooseNextState(nextStates, chances);
}

public sealed class StateStoneDragon_Attack : StateStoneDragon
{
    public StateStoneDragon_Attack(BossStoneDragon boss) : base(boss)
    {
        stateName = "Attack";
        SetMovePath(boss.bossData.attack1MoveCoord);
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigAttack");
}

public sealed class StateStoneDragon_Attack2 : StateStoneDragon
{
    public StateStoneDragon_Attack2(BossStoneDragon boss) : base(boss)
    {
        stateName = "Attack2";
        SetMovePath(boss.bossData.attack2MoveCoord);
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigAttack2");
}

public sealed class StateStoneDragon_RangeAttack : StateStoneDragon
{
    public StateStoneDragon_RangeAttack(BossStoneDragon boss) : base(boss)
    {
        stateName = "Range Attack";
        SetMovePath(boss.bossData.rangeAttackMoveCoord);
    }

    protected override void DoStateAction()
    {
        boss.AnimTrigger("trigRangeAttack");
        boss.enemy.Glow(0.4f, Colors.Orange, Colors.CautionYellow);
    }
}

public sealed class StateStoneDragon_Move : StateStoneDragon
{
    public StateStoneDragon_Move(BossStoneDragon boss) : base(boss)
    {
        stateName = "Move";
        SetMovePath(boss.bossData.normalMoveCoords);
    }
}
