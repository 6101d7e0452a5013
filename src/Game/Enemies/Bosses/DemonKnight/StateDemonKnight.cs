namespace Tormalyn;

public abstract class StateDemonKnight(BossDemon boss) : BossState<BossDemon>(boss)
{
    protected const int attack = 2, move = 3, zigzag = 4, shieldBash = 5, summon = 6;

    protected void SetTaunting(bool isTaunting) => boss.AnimBool("isTaunt", isTaunting);
}

public sealed class StateDemonKnight_Intro : StateDemonKnight
{
    public StateDemonKnight_Intro(BossDemon boss) : base(boss) =>
        (stateName, moveCoords, positionDelay, restTime) = ("Intro", [new(0, 3.5f, 0)], [0.5f], 1.5f);

    protected override void DoStateAction()
    {
        Boss.ShowDialog(DialogId.DemonKnight);
        SetTaunting(true);
    }

    public override void ExitState() => SetTaunting(false);
}

public sealed class StateDemonKnight_Idle : StateDemonKnight
{
    static readonly int[] next = [move, attack, shieldBash, zigzag, summon];
    static readonly int[][] chances = [[30, 50, 20, 0, 0], [0, 30, 30, 20, 20], [0, 30, 30, 20, 20]];

    public float decisionTime = 0.5f;

    public StateDemonKnight_Idle(BossDemon boss) : base(boss) => (stateName, moveCoords) = ("Idle", [new(0, 4, 0)]);

    public override void Update()
    {
        if (MoveAndWait(0.75f) && stateTimer > decisionTime) ChooseNextState(next, chances);
    }
}

/// <summary>One blow more in each phase.</summary>
public sealed class StateDemonKnight_Attack : StateDemonKnight
{
    public const float SecondsBetweenAttacks = 0.5f;

    public StateDemonKnight_Attack(BossDemon boss) : base(boss) => (stateName, moveCoords) = ("Attack", [new(0, 0.35f, 0)]);

    public override void Update()
    {
        UpdateMovement();
        if (!finishedMoving) return;
        if (!didStateAction && stateTimer2 >= SecondsBetweenAttacks)
        {
            stateTimer2 = 0;
            boss.AnimTrigger("trigAttack");
            didStateAction = ++moveActionCount > Phase;
        }
        if (didStateAction && stateTimer2 > restTime) boss.SetState(idle);
    }
}

public sealed class StateDemonKnight_Move : StateDemonKnight
{
    public StateDemonKnight_Move(BossDemon boss) : base(boss) =>
        (stateName, moveCoords, positionDelay, positionSpeed, restTime) = ("Move", [new(0, 5, 0), new(0, 1.75f, 0)], [0.25f, 0], [1, 1.5f], 1);

    protected override void OnReachedPosition(int place)
    {
        if (place == 0 && Phase > 0) boss.AnimTrigger("trigRangeAttack");
    }

    protected override void DoStateAction() => SetTaunting(true);
    public override void ExitState() => SetTaunting(false);
}

public sealed class StateDemonKnight_Move2 : StateDemonKnight
{
    const float aims = 1.5f;

    public StateDemonKnight_Move2(BossDemon boss) : base(boss) => (stateName, moveCoords, positionDelay, restTime) =
        ("Move 2", [new(0, 5, 0), new(-1, 4, 0), new(1, 3, 0), new(0, 2, 0)], [0.25f, 0.25f, 0.25f, 0.25f], 1.5f);

    protected override void OnReachedPosition(int place)
    {
        if (Rng.Range(0, 100) <= 33 + 33 * Phase) return;
        // Where he has shot once, he takes his time for ever.
        positionDelay[place] = aims;
        boss.AnimTrigger("trigRangeAttack");
    }
}

public sealed class StateDemonKnight_ShieldBash : StateDemonKnight
{
    public StateDemonKnight_ShieldBash(BossDemon boss) : base(boss) =>
        (stateName, moveCoords, positionDelay, positionSpeed, restTime) =
            ("Shield Bash", [new(0, 5, 0), new(0, 0.35f, 0)], [2, 0], [1, 1.25f], 2);

    protected override void DoStateAction() => boss.AnimTrigger("trigAttack2");

    /// <summary>A blow that got through is followed by another.</summary>
    public override void OnBlock(bool wasBlocked)
    {
        if (wasBlocked || moveActionCount >= 2 * Phase + 2) return;
        moveActionCount++;
        stateTimer2 = 0;
        boss.AnimTrigger("trigAttack");
    }
}

public sealed class StateDemonKnight_Summon : StateDemonKnight
{
    public StateDemonKnight_Summon(BossDemon boss) : base(boss) => (stateName, moveCoords, positionDelay) =
        ("Summon", [new(0, 3, 0), new(-1.6f, 4, 0), new(0, 5.25f, 0), new(1.6f, 4, 0), new(0, 3, 0)], [1, 1.5f, 1.5f, 1.5f, 2]);

    protected override void OnReachedPosition(int place)
    {
        boss.AnimTrigger("trigSpecial");
        boss.Summon((int)E.Enemies.DarkKnight, 1);
    }

    protected override void DoStateAction() => SetTaunting(true);
    public override void ExitState() => SetTaunting(false);
}
