/*
 * Defines what the Demon Knight does in each state of his fight. Constructors set the path, delays
 * and speeds, and BossState moves him along the path and calls OnReachedPosition at each stop and
 * DoStateAction at the end. The idle state picks the next state by weighted chance, and the others
 * return to idle after resting. Later phases add attacks or unlock other states.
 */
namespace Tormalyn;

public abstract class StateDemonKnight(BossDemon boss) : BossState<BossDemon>(boss)
{
    /// <summary>Indexes of the states in <see cref="Boss.states"/>.</summary>
    protected const int attack = 2, move = 3, zigzag = 4, shieldBash = 5, summon = 6;

    protected void SetTaunting(bool isTaunting) => boss.AnimBool("isTaunt", isTaunting);
}

public sealed class StateDemonKnight_Intro : StateDemonKnight
{
    public StateDemonKnight_Intro(BossDemon boss) : base(boss)
    {
        stateName = "Intro";
        moveCoords = [new(0, 3.5f, 0)];
        positionDelay = [0.5f];
        restTime = 1.5f;
    }

    protected override void DoStateAction()
    {
        Boss.ShowDialog(DialogId.DemonKnight);
        SetTaunting(true);
    }

    /// <summary>
    /// Ends the taunt here rather than after the rest, so it also stops if the state is left early.
    /// </summary>
    public override void ExitState() => SetTaunting(false);
}

public sealed class StateDemonKnight_Idle : StateDemonKnight
{
    /// <summary>
    /// Column i of each row in chances belongs to nextStates[i], and the row is the phase, so
    /// reorder them together. In phase 0, attack has 50 of 100, while zigzag and summon have 0 and
    /// can't be chosen until phase 1, when move drops to 0.
    /// </summary>
    static readonly int[] nextStates = [move, attack, shieldBash, zigzag, summon];
    static readonly int[][] chances = [[30, 50, 20, 0, 0], [0, 30, 30, 20, 20], [0, 30, 30, 20, 20]];

    public float decisionTime = 0.5f;

    public StateDemonKnight_Idle(BossDemon boss) : base(boss)
    {
        stateName = "Idle";
        moveCoords = [new(0, 4, 0)];
    }

    public override void Update()
    {
        // MoveAndWait must come first: it also moves the boss and advances the timers, so with the
        // operands swapped stateTimer would never reach decisionTime.
        if (MoveAndWait(0.75f) && stateTimer > decisionTime) ChooseNextState(nextStates, chances);
    }
}

/// <summary>Attacks once in the first phase, and once more in each further phase.</summary>
public sealed class StateDemonKnight_Attack : StateDemonKnight
{
    public const float SecondsBetweenAttacks = 0.5f;

    public StateDemonKnight_Attack(BossDemon boss) : base(boss)
    {
        stateName = "Attack";
        moveCoords = [new(0, 0.35f, 0)];
    }

    public override void Update()
    {
        UpdateMovement();
        if (!finishedMoving) return;

        if (!didStateAction && stateTimer2 >= SecondsBetweenAttacks)
        {
            stateTimer2 = 0;
            boss.AnimTrigger("trigAttack");
            moveActionCount++;
            // Compares after counting, so phase 0 stops after one attack (1 > 0) and phase 2 after
            // three (3 > 2). The last attack has also reset stateTimer2, so the rest is measured
            // from it.
            didStateAction = moveActionCount > Phase;
        }

        if (didStateAction && stateTimer2 > restTime) boss.SetState(idle);
    }
}

public sealed class StateDemonKnight_Move : StateDemonKnight
{
    public StateDemonKnight_Move(BossDemon boss) : base(boss)
    {
        stateName = "Move";
        moveCoords = [new(0, 5, 0), new(0, 1.75f, 0)];
        positionDelay = [0.25f, 0];
        // Multiplies the speed toward the position with the same index, so he descends 1.5 times
        // as fast as he rises.
        positionSpeed = [1, 1.5f];
        restTime = 1;
    }

    protected override void OnReachedPosition(int positionIndex)
    {
        if (positionIndex == 0 && Phase > 0) boss.AnimTrigger("trigRangeAttack");
    }

    protected override void DoStateAction() => SetTaunting(true);
    public override void ExitState() => SetTaunting(false);
}

public sealed class StateDemonKnight_Move2 : StateDemonKnight
{
    const float shootDelay = 1.5f;

    public StateDemonKnight_Move2(BossDemon boss) : base(boss)
    {
        stateName = "Move 2";
        moveCoords = [new(0, 5, 0), new(-1, 4, 0), new(1, 3, 0), new(0, 2, 0)];
        // Needs an entry for each position, because OnReachedPosition writes to it by index. The
        // controller reads it every frame, so a change made on arrival already lengthens the
        // current stop.
        positionDelay = [0.25f, 0.25f, 0.25f, 0.25f];
        restTime = 1.5f;
    }

    protected override void OnReachedPosition(int positionIndex)
    {
        if (Rng.Range(0, 100) <= 33 + 33 * Phase) return;

        // Intended: the delay isn't reset, so from now on the boss always waits longer at this position.
        positionDelay[positionIndex] = shootDelay;
        boss.AnimTrigger("trigRangeAttack");
    }
}

public sealed class StateDemonKnight_ShieldBash : StateDemonKnight
{
    public StateDemonKnight_ShieldBash(BossDemon boss) : base(boss)
    {
        stateName = "Shield Bash";
        moveCoords = [new(0, 5, 0), new(0, 0.35f, 0)];
        positionDelay = [2, 0];
        positionSpeed = [1, 1.25f];
        restTime = 2;
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigAttack2");

    /// <summary>Attacks again if the hero didn't block, up to a limit that rises in each phase.</summary>
    public override void OnBlock(bool wasBlocked)
    {
        // Allows 2, 4 or 6 extra attacks in phases 0, 1 and 2. The first bash isn't counted.
        int maxExtraAttacks = 2 * Phase + 2;
        if (wasBlocked || moveActionCount >= maxExtraAttacks) return;

        moveActionCount++;
        // Restarts the rest of 2 seconds, so that Update doesn't return him to idle while the
        // extra attack is under way.
        stateTimer2 = 0;
        boss.AnimTrigger("trigAttack");
    }
}

public sealed class StateDemonKnight_Summon : StateDemonKnight
{
    public StateDemonKnight_Summon(BossDemon boss) : base(boss)
    {
        stateName = "Summon";
        moveCoords = [new(0, 3, 0), new(-1.6f, 4, 0), new(0, 5.25f, 0), new(1.6f, 4, 0), new(0, 3, 0)];
        positionDelay = [1, 1.5f, 1.5f, 1.5f, 2];
    }

    protected override void OnReachedPosition(int positionIndex)
    {
        // Runs once per index, not per place, so the five stops summon five knights although the
        // first and last share coordinates.
        boss.AnimTrigger("trigSpecial");
        boss.Summon((int)E.Enemies.DarkKnight, 1);
    }

    protected override void DoStateAction() => SetTaunting(true);
    public override void ExitState() => SetTaunting(false);
}
