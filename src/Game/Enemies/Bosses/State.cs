namespace Tormalyn;

/// <summary>Something that a boss does, such as an attack, and the path that it takes for that.</summary>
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

    /// <summary>The number of actions at the current position of the path.</summary>
    public int moveActionCount;
    public bool didStateAction, playedAnim, finishedMoving;

    /// <summary>
    /// For each position of the path: the minimum number of seconds between the moment when the boss leaves the
    /// previous position and the moment when it leaves this one.
    /// </summary>
    public float[] positionDelay = [0];

    /// <summary>For each position of the path: a factor for the boss's speed on the way there.</summary>
    public float[] positionSpeed = [1];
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

    public void PlayAnim(Boss boss, string animName, bool playOnce)
    {
        if (playOnce && playedAnim) return;

        playedAnim = true;
        boss.AnimTrigger(animName);
    }
}
