namespace Engine;

/// What a routine waits for. `yield return Wait.Frame` goes on with the next frame, `Wait.Seconds(2)` two seconds later.
public readonly struct Wait
{
    internal readonly float ForSeconds;
    internal readonly object? On;
    internal readonly bool UntilFrameEnd;

    Wait(float seconds = 0, object? on = null, bool untilFrameEnd = false) =>
        (ForSeconds, On, UntilFrameEnd) = (seconds, on, untilFrameEnd);

    public static Wait Frame => default;
    public static Wait FrameEnd => new(untilFrameEnd: true);

    /// In engine time, without the frames in which the routine's host is held.
    public static Wait Seconds(float seconds) => new(seconds);

    /// For a running routine to end.
    public static Wait For(Routine? routine) => new(on: routine);

    /// Goes through another routine first, as if its lines stood here.
    public static Wait For(IEnumerator<Wait> body) => new(on: body);

    public static implicit operator Wait(Condition condition) => new(on: condition);
    public static implicit operator Wait(Routine? routine) => new(on: routine);
}

/// Asked once a frame whether the routine has to wait on.
public abstract class Condition
{
    public abstract bool KeepWaiting();
}
