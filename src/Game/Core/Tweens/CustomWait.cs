namespace Tormalyn;

/// <summary>
/// Waits for a number of seconds, but counts only the time while a condition is true, for example while the game isn't
/// paused.
/// </summary>
public sealed class CustomWait(float waitTime, Func<bool> waitPredicate) : Condition
{
    public readonly Func<bool> WaitPredicate = waitPredicate;
    public readonly float WaitTime = waitTime;
    public float Timer;

    public override bool KeepWaiting()
    {
        if (WaitPredicate()) Timer += Time.DeltaTime;
        return Timer < WaitTime;
    }
}
