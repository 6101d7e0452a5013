namespace Tormalyn;

/// <summary>
/// What the states of all bosses have in common. Most go somewhere, do one thing there, rest for a moment and are over.
/// </summary>
public abstract class BossState<T>(T boss) : State where T : Boss
{
    /// <summary>Of every boss's states this is the one that chooses the next.</summary>
    protected const int idle = 1;

    protected readonly T boss = boss;

    /// <summary>Seconds from its deed to the end of the state.</summary>
    protected float restTime = 0.75f;

    protected int Phase => boss.bossController.curPhase;

    /// <summary>The place where it was last.</summary>
    int lastPlace;

    public override void EnterState()
    {
        base.EnterState();
        lastPlace = -1;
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

    /// <summary>The one thing it came for, where its way ends.</summary>
    protected virtual void DoStateAction() { }

    /// <summary>Once at each of its places.</summary>
    protected virtual void OnReachedPosition(int place) { }

    /// <summary>Time passes and the boss goes on its way. True while it is at one of its places.</summary>
    protected bool UpdateMovement()
    {
        base.Update();
        if (!boss.bossController.MoveToPosition()) return false;
        int place = boss.controller.moveIndex;
        if (place != lastPlace && place < moveCoords.Length)
        {
            lastPlace = place;
            OnReachedPosition(place);
        }
        return true;
    }

    /// <summary>True when so many seconds have gone by since it came to the end of its way.</summary>
    protected bool MoveAndWait(float seconds)
    {
        UpdateMovement();
        if (!finishedMoving) return false;
        if (!didStateAction) (didStateAction, stateTimer2) = (true, 0);
        return stateTimer2 > seconds;
    }

    protected void SummonGhosts(int count)
    {
        boss.AnimTrigger("trigSpell1");
        boss.Summon((int)E.Enemies.GoblinGhost, count);
        boss.enemy.Glow(0.3f, Color.White, Colors.Grey);
    }

    /// <summary>The masters of the dead think less in each phase.</summary>
    protected void WaitAndChooseNextState(int[] states, int[][] chances)
    {
        if (MoveAndWait(1.1f - 0.25f * Phase)) ChooseNextState(states, chances);
    }

    /// <summary><paramref name="chances"/> has a row for each phase. Without one the boss waits.</summary>
    protected void ChooseNextState(int[] states, int[][] chances)
    {
        if (Phase < chances.Length) boss.ChooseState(chances[Phase], states);
    }
}
