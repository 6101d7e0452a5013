/*
 * Runs the Swamp Monster's fight. The intro goes straight to a taunt; after that, idle picks the
 * next state by phase. The states share boss.damageBuff: taunts raise it, and enough damage during
 * a taunt clears it and leads to stunned, as a blocked attack can. Some states use the inherited
 * Update and override DoStateAction or OnReachedPosition, while others call UpdateMovement and
 * keep their own timing. Counters and timers that EnterState doesn't reset carry over between
 * visits.
 */
namespace Tormalyn;

public abstract class StateSwampMonster(BossSwampMonster boss) : BossState<BossSwampMonster>(boss)
{
    /// <summary>Indexes of the states in <see cref="Boss.states"/>.</summary>
    protected const int zigzag = 2, attack = 3, groundPound = 5, mudfling = 6, stunned = 7, taunt = 8;
}

public sealed class StateSwampMonster_Intro : StateSwampMonster
{
    public StateSwampMonster_Intro(BossSwampMonster boss) : base(boss)
    {
        stateName = "Intro";
        moveCoords = [new(0, 4, 0)];
    }

    protected override void DoStateAction()
    {
        Boss.ShowDialog(DialogId.SwampMonster);
        boss.SetState(taunt);
    }
}

public sealed class StateSwampMonster_Idle : StateSwampMonster
{
    static readonly int[] nextStates = [attack, zigzag, mudfling, taunt, groundPound];
    /// <summary>
    /// One row per phase, with columns in the order of nextStates. Mudfling is limited to phase 0,
    /// taunt joins in phase 1 and ground pound in phase 2.
    /// </summary>
    static readonly int[][] chances = [[50, 25, 25, 0, 0], [40, 20, 0, 40, 0], [30, 10, 0, 40, 20]];

    public float decisionTime;

    public StateSwampMonster_Idle(BossSwampMonster boss) : base(boss)
    {
        stateName = "Idle";
        moveCoords = [new(0, 4, 0)];
    }

    public override void EnterState()
    {
        base.EnterState();
        // Gives 2 s, 1 s and 0.5 s in phases 0, 1 and 2; without the lower limit, phase 2 would
        // have no wait.
        decisionTime = MathF.Max(2 - Phase, 0.5f);
    }

    public override void Update()
    {
        UpdateMovement();
        if (finishedMoving && stateTimer > decisionTime) ChooseNextState(nextStates, chances);
    }
}

public sealed class StateSwampMonster_Move1 : StateSwampMonster
{
    public StateSwampMonster_Move1(BossSwampMonster boss) : base(boss)
    {
        stateName = "Move 1";
        moveCoords = [new(0, 5, 0), new(-1, 4, 0), new(1, 3, 0), new(0, 1.5f, 0)];
        positionDelay = [0, 0, 0, 0.25f];
        stateSpeedMod = 1.5f;
    }

    protected override void DoStateAction()
    {
        // Phase 0 gives about 20% belch, 20% mudfling and 60% nothing. Later, subtracting 50 moves
        // the range to about -50 through 49, so belch rises to about 70% and nothing falls to 10%;
        // mudfling stays at 20%.
        int roll = Rng.Range(0, 100) - (Phase > 0 ? 50 : 0);
        if (roll < 20) boss.AnimTrigger("trigBelch");
        else if (roll < 40) boss.AnimTrigger("trigMudfling");
    }
}

public sealed class StateSwampMonster_Attack : StateSwampMonster
{
    /// <summary>
    /// The number of attacks before the state ends, and the number of attacks since the fight began. Intended: the
    /// first number is always 1, because it is calculated before the fight, in phase 0.
    /// </summary>
    public int attacks, attackCount;

    public StateSwampMonster_Attack(BossSwampMonster boss) : base(boss)
    {
        stateName = "Attack";
        moveCoords = [new(0, 5, 0), new(0, 1, 0)];
        positionDelay = [0, 0];
        positionSpeed = [1, 1.25f];
        attacks = Phase + 1;
    }

    public override void Update()
    {
        UpdateMovement();
        if (!finishedMoving) return;

        if (!didStateAction && stateTimer2 > 0.25f)
        {
            // Starts the rest as well: the exit below measures restTime from this attack with the
            // same timer.
            stateTimer2 = 0;
            boss.AnimTrigger("trigAttack");
            attackCount++;
            didStateAction = attackCount >= attacks;
        }

        if (didStateAction && stateTimer2 > restTime) boss.SetState(idle);
    }

    /// <summary>
    /// Stuns the monster if the hero blocks its attack. Intended: the first attack of the fight is an exception.
    /// </summary>
    public override void OnBlock(bool wasBlocked)
    {
        if (wasBlocked && attackCount > 1) boss.SetState(stunned);
    }
}

public sealed class StateSwampMonster_Belch : StateSwampMonster
{
    const int middlePosition = 1;

    public StateSwampMonster_Belch(BossSwampMonster boss) : base(boss)
    {
        stateName = "Belch";
        moveCoords = [new(-1.3f, 3, 0), new(0, 4, 0), new(1.3f, 3, 0)];
        positionDelay = [1, 0.5f, 1];
    }

    protected override void OnReachedPosition(int positionIndex)
    {
        if (positionIndex != middlePosition) boss.AnimTrigger("trigBelch");
    }
}

public sealed class StateSwampMonster_GroundPound : StateSwampMonster
{
    public bool didShock;

    public StateSwampMonster_GroundPound(BossSwampMonster boss) : base(boss)
    {
        stateName = "Ground Pound";
        moveCoords = [new(0, 3, 0)];
    }

    public override void EnterState()
    {
        base.EnterState();
        // The base class doesn't know this flag; if it stayed true, later ground pounds would send
        // no shockwave.
        didShock = false;
    }

    public override void Update()
    {
        base.Update();
        // The shockwave waits until the pound has been triggered and stateTimer2 has passed 0.3 s,
        // and it goes out once per visit.
        if (!didStateAction || didShock || stateTimer2 <= 0.3f) return;

        didShock = true;
        boss.Shockwave();
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigGroundPound");
}

public sealed class StateSwampMonster_Mudfling : StateSwampMonster
{
    public StateSwampMonster_Mudfling(BossSwampMonster boss) : base(boss)
    {
        stateName = "Mudfling";
        positionDelay = [1, 1];
        bool endsNearHero = Rng.Range(0, 100) > 50;
        moveCoords = endsNearHero
            ? [new(0, 5.5f, 0), new(0, 1.25f, 0)]
            : [new(0, 2.5f, 0), new(0, 5.5f, 0)];
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigMudfling");
}

/// <summary>
/// Ends after 2 seconds, or sooner after more than 450 damage.
/// </summary>
public sealed class StateSwampMonster_Stunned(BossSwampMonster boss)
    : StunnedState<BossSwampMonster>(boss, seconds: 2, damageToRecover: 450);

public sealed class StateSwampMonster_Taunt : StateSwampMonster
{
    const float damageToInterrupt = 150, buffPerTaunt = 0.5f, maxBuff = 4;

    public bool didStun;

    public StateSwampMonster_Taunt(BossSwampMonster boss) : base(boss)
    {
        stateName = "Taunt";
        moveCoords = [new(0, 2.5f, 0)];
        restTime = 1;
    }

    public override void EnterState()
    {
        base.EnterState();
        didStun = false;
    }

    public override void Update()
    {
        UpdateMovement();
        if (!finishedMoving) return;

        // stateDamage counts from entry, so damage taken on the way here is included, though it
        // takes effect only after arrival.
        if (stateDamage >= damageToInterrupt && !didStun)
        {
            // SetState doesn't end this method. The flag keeps the lines below from playing the
            // taunt or replacing stunned with idle.
            didStun = true;
            boss.damageBuff = 0;
            boss.SetState(stunned);
        }

        // If the boss was stunned on its way here, this taunt still increases its damage.
        if (!didStateAction)
        {
            didStateAction = true;
            stateTimer2 = 0;
            // From 0, eight taunts reach the limit of 4. After a stun in this same update, the
            // bonus restarts at 0.5.
            boss.damageBuff = MathF.Min(boss.damageBuff + buffPerTaunt, maxBuff);
            if (!didStun) boss.AnimTrigger("trigTaunt");
        }

        if (!didStun && stateTimer2 > restTime) boss.SetState(idle);
    }

    public override void ExitState() => boss.AnimTrigger("trigTauntExit");
}
