namespace Tormalyn;

public abstract class StateSwampMonster(BossSwampMonster boss) : BossState<BossSwampMonster>(boss)
{
    protected const int zigzag = 2, attack = 3, groundPound = 5, mudfling = 6, stunned = 7, taunt = 8;
}

public sealed class StateSwampMonster_Intro : StateSwampMonster
{
    public StateSwampMonster_Intro(BossSwampMonster boss) : base(boss) => (stateName, moveCoords) = ("Intro", [new(0, 4, 0)]);

    protected override void DoStateAction()
    {
        Boss.ShowDialog(DialogId.SwampMonster);
        boss.SetState(taunt);
    }
}

public sealed class StateSwampMonster_Idle : StateSwampMonster
{
    static readonly int[] next = [attack, zigzag, mudfling, taunt, groundPound];
    static readonly int[][] chances = [[50, 25, 25, 0, 0], [40, 20, 0, 40, 0], [30, 10, 0, 40, 20]];

    public float decisionTime;

    public StateSwampMonster_Idle(BossSwampMonster boss) : base(boss) => (stateName, moveCoords) = ("Idle", [new(0, 4, 0)]);

    public override void EnterState()
    {
        base.EnterState();
        decisionTime = MathF.Max(2 - Phase, 0.5f);
    }

    public override void Update()
    {
        UpdateMovement();
        if (finishedMoving && stateTimer > decisionTime) ChooseNextState(next, chances);
    }
}

public sealed class StateSwampMonster_Move1 : StateSwampMonster
{
    public StateSwampMonster_Move1(BossSwampMonster boss) : base(boss) => (stateName, moveCoords, positionDelay, stateSpeedMod) = ("Move 1",
        [new(0, 5, 0), new(-1, 4, 0), new(1, 3, 0), new(0, 1.5f, 0)], [0, 0, 0, 0.25f], 1.5f);

    protected override void DoStateAction()
    {
        int mood = Rng.Range(0, 100) - (Phase > 0 ? 50 : 0);
        if (mood < 40) boss.AnimTrigger(mood < 20 ? "trigBelch" : "trigMudfling");
    }
}

public sealed class StateSwampMonster_Attack : StateSwampMonster
{
    public int attacks, attackCount;

    public StateSwampMonster_Attack(BossSwampMonster boss) : base(boss)
    {
        (stateName, moveCoords, positionDelay, positionSpeed) = ("Attack", [new(0, 5, 0), new(0, 1, 0)], [0, 0], [1, 1.25f]);
        attacks = Phase + 1;
    }

    public override void Update()
    {
        UpdateMovement();
        if (!finishedMoving) return;
        if (!didStateAction && stateTimer2 > 0.25f)
        {
            stateTimer2 = 0;
            boss.AnimTrigger("trigAttack");
            didStateAction = ++attackCount >= attacks;
        }
        if (didStateAction && stateTimer2 > restTime) boss.SetState(idle);
    }

    /// <summary>It stands firm only the first time.</summary>
    public override void OnBlock(bool wasBlocked)
    {
        if (wasBlocked && attackCount > 1) boss.SetState(stunned);
    }
}

public sealed class StateSwampMonster_Belch : StateSwampMonster
{
    const int middle = 1;

    public StateSwampMonster_Belch(BossSwampMonster boss) : base(boss) =>
        (stateName, moveCoords, positionDelay) = ("Belch", [new(-1.3f, 3, 0), new(0, 4, 0), new(1.3f, 3, 0)], [1, 0.5f, 1]);

    protected override void OnReachedPosition(int place)
    {
        if (place != middle) boss.AnimTrigger("trigBelch");
    }
}

public sealed class StateSwampMonster_GroundPound : StateSwampMonster
{
    public bool didShock;

    public StateSwampMonster_GroundPound(BossSwampMonster boss) : base(boss) => (stateName, moveCoords) = ("Ground Pound", [new(0, 3, 0)]);

    public override void EnterState()
    {
        base.EnterState();
        didShock = false;
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigGroundPound");

    public override void Update()
    {
        base.Update();
        if (!didStateAction || didShock || stateTimer2 <= 0.3f) return;
        didShock = true;
        boss.Shockwave();
    }
}

public sealed class StateSwampMonster_Mudfling : StateSwampMonster
{
    public StateSwampMonster_Mudfling(BossSwampMonster boss) : base(boss)
    {
        (stateName, positionDelay) = ("Mudfling", [1, 1]);
        moveCoords = Rng.Range(0, 100) > 50 ? [new(0, 5.5f, 0), new(0, 1.25f, 0)] : [new(0, 2.5f, 0), new(0, 5.5f, 0)];
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigMudfling");
}

public sealed class StateSwampMonster_Stunned(BossSwampMonster boss) : StunnedState<BossSwampMonster>(boss, seconds: 2, damageToRecover: 450);

public sealed class StateSwampMonster_Taunt : StateSwampMonster
{
    const float enough = 150, stronger = 0.5f, strongest = 4;

    public bool didStun;

    public StateSwampMonster_Taunt(BossSwampMonster boss) : base(boss) => (stateName, moveCoords, restTime) = ("Taunt", [new(0, 2.5f, 0)], 1);

    public override void EnterState()
    {
        base.EnterState();
        didStun = false;
    }

    public override void Update()
    {
        UpdateMovement();
        if (!finishedMoving) return;
        if (stateDamage >= enough && !didStun)
        {
            didStun = true;
            boss.damageBuff = 0;
            boss.SetState(stunned);
        }
        // Also when it was knocked out on its way here: then this taunt still counts.
        if (!didStateAction)
        {
            didStateAction = true;
            stateTimer2 = 0;
            boss.damageBuff = MathF.Min(boss.damageBuff + stronger, strongest);
            if (!didStun) boss.AnimTrigger("trigTaunt");
        }
        if (!didStun && stateTimer2 > restTime) boss.SetState(idle);
    }

    public override void ExitState() => boss.AnimTrigger("trigTauntExit");
}
