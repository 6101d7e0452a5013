namespace Engine;

/// Tells a routine how long to wait. After `yield return Wait.Seconds(2)`, it continues two seconds later.
public readonly struct Wait
{
    internal readonly float ForSeconds;

    /// The `Condition`, the `Routine` or the body of a new routine to wait for, or null.
    internal readonly object? Target;
    internal readonly bool UntilFrameEnd;

    Wait(float seconds = 0, object? target = null, bool untilFrameEnd = false)
    {
        ForSeconds = seconds;
        Target = target;
        UntilFrameEnd = untilFrameEnd;
    }

    public static Wait Frame => default;
    public static Wait FrameEnd => new(untilFrameEnd: true);

    /// Waits for seconds of `Time.Now`. Frames in which the routine's component is paused don't count.
    public static Wait Seconds(float seconds) => new(seconds);

    /// Waits until another routine has finished.
    public static Wait For(Routine? routine) => new(target: routine);

    /// Runs another routine to its end first, as if its code stood here.
    public static Wait For(IEnumerator<Wait> body) => new(target: body);

    public static implicit operator Wait(Condition condition) => new(target: condition);
    public static implicit operator Wait(Routine? routine) => new(target: routine);
}

/// Makes a routine wait while `KeepWaiting` returns true. The engine calls `KeepWaiting` once a frame.
public abstract class Condition
{
    public abstract bool KeepWaiting();
}
