using Mood = Tormalyn.BossGoblinKing.GoblingKingStates;

namespace Tormalyn;

public abstract class StateGoblinKing(BossGoblinKing boss) : BossState<BossGoblinKing>(boss)
{
    protected const int walkIn = (int)Mood.Move1, charge = (int)Mood.ChargeAttack, stunned = (int)Mood.Stunned,
        throwRock = (int)Mood.ThrowRock;
}

public sealed class StateGoblinKing_Intro : StateGoblinKing
{
    public StateGoblinKing_Intro(BossGoblinKing boss) : base(boss) =>
        (stateName, moveCoords, positionDelay) = ("Intro", [new(0, 4, 0), new(0, 5, 0)], [0.5f, 0]);

    protected override void DoStateAction()
    {
        Boss.ShowDialog(DialogId.GoblinKing);
        Game.KillAllEnemies(reward: false);
        boss.SetState(walkIn);
    }
}

public sealed class StateGoblinKing_Idle : StateGoblinKing
{
    static readonly int[] next = [walkIn, throwRock, charge];
    static readonly int[][] chances = [[60, 40, 0], [40, 0, 60]];

    public float decisionTime;

    public StateGoblinKing_Idle(BossGoblinKing boss) : base(boss) =>
        (stateName, moveCoords, positionDelay) = ("Idle", [new(0, 4, 0)], [0.5f]);

    public override void EnterState()
    {
        base.EnterState();
        decisionTime = Phase == 0 ? 2 : 1;
    }

    public override void Update()
    {
        UpdateMovement();
        if (finishedMoving && stateTimer > decisionTime) ChooseNextState(next, chances);
    }
}

/// <summary>The walk-in: from side to side, then up to the hero.</summary>
public sealed class StateGoblinKing_Move1 : StateGoblinKing
{
    /// <summary>Heroes who have not come further yet are told to block.</summary>
    const int beginnersUntil = 3;
    const int atHero = 3;

    public int throwRockIndex;
    public bool guideShowing;

    public StateGoblinKing_Move1(BossGoblinKing boss) : base(boss) =>
        (stateName, moveCoords, positionDelay) = ("Move 1", [new(-2, 4, 0), new(0, 5, 0), new(2, 4, 0), new(0, 0.35f, 0)], [0, 0, 0, 0]);

    public override void EnterState()
    {
        base.EnterState();
        guideShowing = false;
        if (Phase != 1) return;
        // He remembers where he once stopped to throw.
        throwRockIndex = Rng.Range(0, atHero);
        positionDelay[throwRockIndex] = 1;
    }

    public override void Update()
    {
        base.Update();
        if (!guideShowing && !didStateAction && boss.controller.moveIndex == atHero
            && PlayerManager.CurPlayer.statsOverall[(int)E.StatsOverall.FurthestLevel] < beginnersUntil)
            ShowGuide(true);
    }

    protected override void OnReachedPosition(int place)
    {
        if (Phase == 1 && place == throwRockIndex) boss.AnimTrigger("trigRangeAttack");
    }

    protected override void DoStateAction()
    {
        ShowGuide(false);
        boss.AnimTrigger("trigAttack");
    }

    public override void ExitState() => ShowGuide(false);

    void ShowGuide(bool on)
    {
        guideShowing = on;
        Game.UI.hud.SetGuideBlock(on);
    }

    public override void OnBlock(bool wasBlocked)
    {
        if (!wasBlocked) return;
        Game.UI.hud.ScreenFlash(0.15f);
        boss.enemy.flashAmountNormal = 1;
        boss.SetState(stunned);
    }
}

public sealed class StateGoblinKing_ChargeAttack : StateGoblinKing
{
    public StateGoblinKing_ChargeAttack(BossGoblinKing boss) : base(boss) =>
        (stateName, moveCoords, positionDelay, stateSpeedMod) = ("Charge Attack", [new(0, 5.5f, 0), new(0, 0.35f, 0)], [1, 0], 1.5f);

    protected override void OnReachedPosition(int place)
    {
        if (place == 0) boss.AnimTrigger("trigRangeAttack");
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigChargeAttack");

    public override void OnBlock(bool wasBlocked)
    {
        if (wasBlocked) boss.SetState(stunned);
    }
}

public sealed class StateGoblinKing_Stunned(BossGoblinKing boss) : StunnedState<BossGoblinKing>(boss, seconds: 3, damageToRecover: 150);

public sealed class StateGoblinKing_ThrowRock : StateGoblinKing
{
    public StateGoblinKing_ThrowRock(BossGoblinKing boss) : base(boss) =>
        (stateName, moveCoords, positionDelay) = ("Throw Rock", [new(0, 5.5f, 0)], [2]);

    /// <summary>He throws at once and does not wait for the end of his way.</summary>
    protected override void OnReachedPosition(int place) => finishedMoving = true;

    protected override void DoStateAction() => boss.AnimTrigger("trigRangeAttack");
}
