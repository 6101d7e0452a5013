namespace Tormalyn;

/// <summary>Waits for seconds that count only while something holds, such as that the game is not paused.</summary>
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
