namespace Tormalyn;

/// <summary>One thing that a boss has in mind: where it goes for that, and what it does there.</summary>
public class State
{
    public string stateName = "State Name Not Entered";

    /// <summary>
    /// Seconds since it began, the way included; and seconds since whatever the state counts from, which lasts into its
    /// next turn.
    /// </summary>
    public float stateTimer, stateTimer2;

    /// <summary>Factors of the boss's speed and of its blows.</summary>
    public float stateSpeedMod = 1, stateDamageMod = 1;

    /// <summary>What the boss has suffered since it began.</summary>
    public float stateDamage;

    /// <summary>Begins anew at every place.</summary>
    public int moveActionCount;
    public bool didStateAction, playedAnim, finishedMoving;

    /// <summary>
    /// For each place: the seconds from setting out for it to going on, and a factor of the speed on the way to it.
    /// </summary>
    public float[] positionDelay = [0], positionSpeed = [1];
    public Vector3[] moveCoords = [default];

    public virtual void EnterState()
    {
        (stateTimer, stateDamage, moveActionCount) = (0, 0, 0);
        didStateAction = playedAnim = finishedMoving = false;
    }

    public virtual void ExitState() { }
    public virtual void FinishedMoving() => finishedMoving = true;

    public virtual void Update()
    {
        stateTimer += Game.Clock.deltaTime;
        stateTimer2 += Game.Clock.deltaTime;
    }

    /// <summary>A blow of the boss has come down on the hero, or on his shield.</summary>
    public virtual void OnBlock(bool wasBlocked) { }

    public void PlayAnim(Boss boss, string animName, bool playOnce)
    {
        if (playOnce && playedAnim) return;
        playedAnim = true;
        boss.AnimTrigger(animName);
    }
}
