namespace Engine;

/// <summary>
/// The value that a routine yields to wait. After <c>yield return Wait.Seconds(2)</c>, the routine continues two
/// seconds later.
/// </summary>
public readonly struct Wait
{
    internal readonly float ForSeconds;

    /// <summary>
    /// The object to wait for: a <see cref="Condition"/>, another <see cref="Routine"/> or the body of a new routine.
    /// Null if the routine only waits for some time.
    /// </summary>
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

    /// <summary>
    /// Waits for seconds of <see cref="Time.Now"/>. Frames in which the routine's component is paused don't count.
    /// </summary>
    public static Wait Seconds(float seconds) => new(seconds);

    /// <summary>Waits until another routine has finished.</summary>
    public static Wait For(Routine? routine) => new(target: routine);

    /// <summary>
    /// Starts another routine, and waits until it has finished. If the waiting routine is stopped, so is the other one.
    /// </summary>
    public static Wait For(IEnumerator<Wait> body) => new(target: body);

    public static implicit operator Wait(Condition condition) => new(target: condition);
    public static implicit operator Wait(Routine? routine) => new(target: routine);
}

/// <summary>
/// Makes a routine wait while <see cref="KeepWaiting"/> returns true. The engine calls <see cref="KeepWaiting"/> once a
/// frame.
/// </summary>
public abstract class Condition
{
    public abstract bool KeepWaiting();
}
