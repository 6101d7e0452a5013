namespace Tormalyn;

/// <summary>One behavior of a boss, such as an attack, and the path along which the boss moves during it.</summary>
public class State
{
    public string stateName = "State Name Not Entered";

    /// <summary>Seconds since the state began.</summary>
    public float stateTimer;

    /// <summary>
    /// Seconds since the state's last step, such as an attack. Each state decides when to reset this timer, and it
    /// isn't reset when the state begins again.
    /// </summary>
    public float stateTimer2;

    /// <summary>Factors for the boss's speed and damage during this state.</summary>
    public float stateSpeedMod = 1, stateDamageMod = 1;

    /// <summary>The damage that the boss has taken since the state began.</summary>
    public float stateDamage;

    /// <summary>The number of actions that the boss has performed at the current position on the path.</summary>
    public int moveActionCount;
    public bool didStateAction, playedAnim, finishedMoving;

    /// <summary>
    /// For each position on the path: the earliest time at which the boss moves on from there, in seconds after it
    /// started to move there. If the boss arrives later than that, it doesn't stop.
    /// </summary>
    public float[] positionDelay = [0];

    /// <summary>For each position on the path: a factor for the boss's speed on the way there.</summary>
    public float[] positionSpeed = [1];

    /// <summary>The positions on the path.</summary>
    public Vector3[] moveCoords = [default];

    public virtual void EnterState()
    {
        stateTimer = 0;
        stateDamage = 0;
        moveActionCount = 0;
        didStateAction = false;
        playedAnim = false;
        finishedMoving = false;
    }

    public virtual void ExitState() { }
    public virtual void FinishedMoving() => finishedMoving = true;

    public virtual void Update()
    {
        stateTimer += Game.Clock.deltaTime;
        stateTimer2 += Game.Clock.deltaTime;
    }

    /// <summary>Called after each melee attack, whether the hero has blocked it or not.</summary>
    public virtual void OnBlock(bool wasBlocked) { }

    /// <summary>Plays an animation of the boss.</summary>
    /// <param name="playOnce">If true, the animation isn't played again until the state begins again.</param>
    public void PlayAnim(Boss boss, string animName, bool playOnce)
    {
        if (playOnce && playedAnim) return;

        playedAnim = true;
        boss.AnimTrigger(animName);
    }
}
