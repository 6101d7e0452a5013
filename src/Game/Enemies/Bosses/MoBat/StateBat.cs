/*
 * Drives the bat's fight as a loop of states. Update moves the bat along moveCoords and waits for
 * finishedMoving before the state acts; the spit state instead acts at positions on the way. The
 * intro leads through the move pattern to idle, idle picks an attack according to the phase, and
 * the attacks return to idle, or to stunned after a certain block. The state objects are built
 * once, in BossBat.OnStart, so a field that EnterState doesn't reset keeps its value between
 * visits.
 */
namespace Tormalyn;

public abstract class StateBat(BossBat boss) : BossState<BossBat>(boss)
{
    /// <summary>Indexes of the states in <see cref="Boss.states"/>.</summary>
    protected const int attack = 2, multiBite = 3, movePattern = 4, screech = 5, spawn = 6, spit = 7, stunned = 8;
}

public sealed class StateBat_Intro : StateBat
{
    public StateBat_Intro(BossBat boss) : base(boss)
    {
        stateName = "Intro";
        moveCoords = [new(0, 4, 0)];
    }

    public override void Update()
    {
        UpdateMovement();
        if (finishedMoving && !didStateAction)
        {
            didStateAction = true;
            Game.KillAllEnemies(reward: false);
            Boss.ShowDialog(DialogId.MoBat);
        }

        // Waits until a second has passed since the state began, not since the dialog, so a slow
        // flight in leads on at once.
        if (didStateAction && stateTimer > 1) boss.SetState(movePattern);
    }
}

public sealed class StateBat_Idle : StateBat
{
    static readonly int[] nextStates = [attack, multiBite, spawn, screech, spit];
    /// <summary>
    /// One row per phase, with columns in the order of nextStates. In phase 0, multi bite and
    /// screech have weight 0 and aren't chosen; in phase 1 they replace the single attack.
    /// </summary>
    static readonly int[][] chances = [[50, 0, 25, 0, 25], [0, 30, 30, 20, 20]];

    public float decisionTime;

    public StateBat_Idle(BossBat boss) : base(boss)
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

public sealed class StateBat_Attack : StateBat
{
    public StateBat_Attack(BossBat boss) : base(boss)
    {
        stateName = "Attack";
        moveCoords = [new(0, 0.35f, 0)];
        restTime = 1.75f;
    }

    public override void Update()
    {
        UpdateMovement();
        if (finishedMoving && !didStateAction && stateTimer > 0.25f)
        {
            didStateAction = true;
            // EnterState doesn't reset this timer, so without this line time left from an earlier
            // visit could end the rest of 1.75 s early.
            stateTimer2 = 0;
            boss.AnimTrigger("trigAttack");
        }

        if (didStateAction && stateTimer2 > restTime) boss.SetState(idle);
    }
}

/// <summary>
/// Bites the hero five times. Intended: the bites are counted for the whole fight, so the bat bites only once when this
/// state begins again.
/// </summary>
public sealed class StateBat_AttackMultiBite : StateBat
{
    public const float SecondsBetweenBites = 0.5f;
    const int normalBiteCount = 4;

    public int attackCount;

    public StateBat_AttackMultiBite(BossBat boss) : base(boss)
    {
        stateName = "Attack Multi Bite";
        moveCoords = [new(0, 6, 0), new(-2, 5, 0), new(2, 4, 0), new(-1, 3, 0), new(1, 2, 0), new(0, 0.35f, 0)];
        positionDelay = new float[6];
        stateSpeedMod = 1.5f;
    }

    public override void Update()
    {
        UpdateMovement();
        if (!finishedMoving) return;

        if (!didStateAction && stateTimer > SecondsBetweenBites)
        {
            // Restarting the timer spaces the bites 0.5 s apart and makes the final 1.5 s wait
            // count from the last bite.
            stateTimer = 0;
            attackCount++;
            boss.AnimTrigger(attackCount > normalBiteCount ? "trigLastBite" : "trigAttack");
        }

        didStateAction |= attackCount > normalBiteCount;
        if (didStateAction && stateTimer > 1.5f) boss.SetState(idle);
    }

    public override void OnBlock(bool wasBlocked)
    {
        // Only a block of the first bite stuns; once the second bite has raised attackCount to 2,
        // blocks have no effect here.
        if (wasBlocked && attackCount == 1) boss.SetState(stunned);
    }
}

public sealed class StateBat_MovePat1 : StateBat
{
    public StateBat_MovePat1(BossBat boss) : base(boss)
    {
        stateName = "Move Pattern 1";
        moveCoords = [new(0, 6, 0), new(-2, 5, 0), new(-1, 3, 0), new(1, 3, 0), new(2, 5, 0)];
        positionDelay = new float[5];
        stateSpeedMod = 1.25f;
    }

    public override void Update()
    {
        UpdateMovement();
        if (finishedMoving) boss.SetState(idle);
    }
}

public sealed class StateBat_Screech : StateBat
{
    public StateBat_Screech(BossBat boss) : base(boss)
    {
        stateName = "Screech Stun";
        moveCoords = [new(0, 3, 0)];
    }

    public override void Update()
    {
        UpdateMovement();
        // Runs on each update after arrival; playedAnim keeps the trigger from firing again. The
        // wave follows when stateTimer passes 0.25 s, which may be in the same update if the
        // flight took longer.
        if (finishedMoving) PlayAnim(boss, "trigScreech", playOnce: true);
        if (finishedMoving && !didStateAction && stateTimer > 0.25f)
        {
            didStateAction = true;
            boss.SonicScreech();
        }

        if (stateTimer > 1.75f) boss.SetState(idle);
    }
}

public sealed class StateBat_Spawn : StateBat
{
    public int spawnAmount;

    public StateBat_Spawn(BossBat boss) : base(boss)
    {
        stateName = "Spawn Bats";
        moveCoords = [new(0, 4, 0)];
    }

    public override void EnterState()
    {
        base.EnterState();
        spawnAmount = Phase == 0 ? 5 : 10;
    }

    public override void Update()
    {
        UpdateMovement();
        if (finishedMoving) PlayAnim(boss, "trigSummon", playOnce: true);
        if (finishedMoving && !didStateAction && stateTimer > 0.65f)
        {
            didStateAction = true;
            boss.Summon((int)E.Enemies.BabyBat, spawnAmount);
        }

        if (stateTimer > 1.75f) boss.SetState(idle);
    }
}

public sealed class StateBat_Spit : StateBat
{
    const int middlePosition = 1;

    public StateBat_Spit(BossBat boss) : base(boss)
    {
        stateName = "Spit Attack";
        moveCoords = [new(-2, 5, 0), new(0, 5.5f, 0), new(2, 5, 0)];
        positionDelay = [1, 0, 1];
    }

    public override void EnterState()
    {
        base.EnterState();
        // A delay of 0 lets the bat fly through the middle; from phase 1 on it may wait there.
        // OnReachedPosition uses the same split, so phase 0 gives two spits, at positions 0 and 2,
        // and phase 1 gives three.
        positionDelay[middlePosition] = Phase == 0 ? 0 : 1;
    }

    public override void Update()
    {
        UpdateMovement();
        if (finishedMoving && stateTimer > 1.75f) boss.SetState(idle);
    }

    protected override void OnReachedPosition(int positionIndex)
    {
        if (Phase > 0 || positionIndex != middlePosition) boss.AnimTrigger("trigAttack2");
    }
}

/// <summary>
/// Ends after 3 seconds, or sooner once the bat has taken more than 150 damage.
/// </summary>
public sealed class StateBat_Stunned(BossBat boss) : StunnedState<BossBat>(boss, seconds: 3, damageToRecover: 150);
