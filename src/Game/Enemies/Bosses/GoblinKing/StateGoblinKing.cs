using static Tormalyn.BossGoblinKing;

namespace Tormalyn;

public abstract class StateGoblinKing(BossGoblinKing boss) : BossState<BossGoblinKing>(boss)
{
    /// <summary>Indexes of the states in <see cref="Boss.states"/>.</summary>
    protected const int walkToHero = (int)GoblingKingStates.Move1, charge = (int)GoblingKingStates.ChargeAttack;
    protected const int stunned = (int)GoblingKingStates.Stunned, throwRock = (int)GoblingKingStates.ThrowRock;
}

public sealed class StateGoblinKing_Intro : StateGoblinKing
{
    public StateGoblinKing_Intro(BossGoblinKing boss) : base(boss)
    {
        stateName = "Intro";
        moveCoords = [new(0, 4, 0), new(0, 5, 0)];
        positionDelay = [0.5f, 0];
    }

    protected override void DoStateAction()
    {
        Boss.ShowDialog(DialogId.GoblinKing);
        Game.KillAllEnemies(reward: false);
        boss.SetState(walkToHero);
    }
}

public sealed class StateGoblinKing_Idle : StateGoblinKing
{
    static readonly int[] nextStates = [walkToHero, throwRock, charge];
    static readonly int[][] chances = [[60, 40, 0], [40, 0, 60]];

    public float decisionTime;

    public StateGoblinKing_Idle(BossGoblinKing boss) : base(boss)
    {
        stateName = "Idle";
        moveCoords = [new(0, 4, 0)];
        positionDelay = [0.5f];
    }

    public override void EnterState()
    {
        base.EnterState();
        decisionTime = Phase == 0 ? 2 : 1;
    }

    public override void Update()
    {
        UpdateMovement();
        if (finishedMoving && stateTimer > decisionTime) ChooseNextState(nextStates, chances);
    }
}

/// <summary>Walks from side to side, then up to the hero, and attacks him.</summary>
public sealed class StateGoblinKing_Move1 : StateGoblinKing
{
    /// <summary>A hint to block is shown until the hero has reached this level of the endless mode.</summary>
    const int firstLevelWithoutHint = 3;

    /// <summary>The index of the last position on the path, which is next to the hero.</summary>
    const int heroPositionIndex = 3;

    public int throwRockIndex;
    public bool guideShowing;

    public StateGoblinKing_Move1(BossGoblinKing boss) : base(boss)
    {
        stateName = "Move 1";
        moveCoords = [new(-2, 4, 0), new(0, 5, 0), new(2, 4, 0), new(0, 0.35f, 0)];
        positionDelay = [0, 0, 0, 0];
    }

    public override void EnterState()
    {
        base.EnterState();
        guideShowing = false;
        if (Phase != 1) return;

        // In the second phase, the king also stops at a random position and throws a rock. The delay makes him stop.
        // Intended: the delay isn't reset, so he will stop there each time, even if he throws the next rock from
        // another position.
        throwRockIndex = Rng.Range(0, heroPositionIndex);
        positionDelay[throwRockIndex] = 1;
    }

    public override void Update()
    {
        base.Update();
        if (guideShowing || didStateAction || boss.controller.moveIndex != heroPositionIndex) return;

        float furthestLevel = PlayerManager.CurPlayer.statsOverall[(int)E.StatsOverall.FurthestLevel];
        if (furthestLevel < firstLevelWithoutHint) SetBlockHintVisible(true);
    }

    public override void ExitState() => SetBlockHintVisible(false);

    public override void OnBlock(bool wasBlocked)
    {
        if (!wasBlocked) return;

        Game.UI.hud.ScreenFlash(0.15f);
        boss.enemy.flashAmountNormal = 1;
        boss.SetState(stunned);
    }

    protected override void OnReachedPosition(int positionIndex)
    {
        if (Phase == 1 && positionIndex == throwRockIndex) boss.AnimTrigger("trigRangeAttack");
    }

    protected override void DoStateAction()
    {
        SetBlockHintVisible(false);
        boss.AnimTrigger("trigAttack");
    }

    void SetBlockHintVisible(bool isVisible)
    {
        guideShowing = isVisible;
        Game.UI.hud.SetGuideBlock(isVisible);
    }
}

public sealed class StateGoblinKing_ChargeAttack : StateGoblinKing
{
    public StateGoblinKing_ChargeAttack(BossGoblinKing boss) : base(boss)
    {
        stateName = "Charge Attack";
        moveCoords = [new(0, 5.5f, 0), new(0, 0.35f, 0)];
        positionDelay = [1, 0];
        stateSpeedMod = 1.5f;
    }

    protected override void OnReachedPosition(int positionIndex)
    {
        if (positionIndex == 0) boss.AnimTrigger("trigRangeAttack");
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigChargeAttack");

    public override void OnBlock(bool wasBlocked)
    {
        if (wasBlocked) boss.SetState(stunned);
    }
}

public sealed class StateGoblinKing_Stunned(BossGoblinKing boss)
    : StunnedState<BossGoblinKing>(boss, seconds: 3, damageToRecover: 150);

public sealed class StateGoblinKing_ThrowRock : StateGoblinKing
{
    public StateGoblinKing_ThrowRock(BossGoblinKing boss) : base(boss)
    {
        stateName = "Throw Rock";
        moveCoords = [new(0, 5.5f, 0)];
        positionDelay = [2];
    }

    /// <summary>Throws the rock immediately, without waiting for the delay at this position.</summary>
    protected override void OnReachedPosition(int positionIndex) => finishedMoving = true;

    protected override void DoStateAction() => boss.AnimTrigger("trigRangeAttack");
}
