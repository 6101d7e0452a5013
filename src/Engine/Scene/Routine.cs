namespace Engine;

/// A function that is carried on over many frames. It ends with the object that it runs on, or when it is switched off,
/// and it stands still while its host is held.
public sealed class Routine
{
    static readonly List<Routine> running = [];
    static readonly List<Routine> atFrameEnd = [];

    readonly IEnumerator<Wait> body;
    readonly string call;
    Condition? condition;
    Routine? awaited;
    Routine? waiter, nextWaiter;                    // the first who waits for this one, and who stands behind this one where it waits
    double resumeAt;
    long since;                                     // the frame in which it began to wait
    bool waitsForFrameEnd, isStepping, isDone, ownsAwaited;

    Routine(Component host, IEnumerator<Wait> body, string call) => (Host, this.body, this.call) = (host, body, call);

    public Component Host { get; }
    public bool IsRunning { get; private set; } = true;

    internal static Routine Start(Component host, IEnumerator<Wait> body, string call)
    {
        var routine = new Routine(host, body, call);
        if (!host.Exists() || !host.Object.IsActive)
        {
            Log.Error($"{routine.Name} can't run on {host.Object.Name}, which is not active.");
            routine.IsRunning = false;
            return routine;
        }
        (host.Object.Routines ??= []).Add(routine);
        running.Add(routine);
        routine.Resume();
        return routine;
    }

    /// The method it was started from.
    public string Name => call[..NameLength][(call[..NameLength].LastIndexOf('.') + 1)..];

    int NameLength => call.IndexOf('(') is var bracket and >= 0 ? bracket : call.Length;

    internal bool IsNamed(string name)
    {
        var method = call.AsSpan(0, NameLength);
        return method.EndsWith(name) && (method.Length == name.Length || method[^(name.Length + 1)] == '.');
    }

    /// Its next line never comes. Whoever waits for it ends too.
    public void Stop()
    {
        if (!IsRunning) return;
        Leave();
        if (awaited is { } other)
        {
            other.PlaceOf(this) = nextWaiter;
            (awaited, nextWaiter) = (null, null);
            if (ownsAwaited) other.Stop();
        }
        if (!isStepping) body.Dispose();
        while (TakeWaiter() is { } next) next.Stop();
    }

    /// The link that holds a waiter; for none, the free one at the end of the line.
    ref Routine? PlaceOf(Routine? one)
    {
        ref var place = ref waiter;
        while (place is not null && place != one) place = ref place.nextWaiter;
        return ref place;
    }

    Routine? TakeWaiter()
    {
        var first = waiter;
        if (first is not null) (waiter, first.nextWaiter) = (first.nextWaiter, null);
        return first;
    }

    void Leave()
    {
        IsRunning = false;
        Host.Object.Routines?.Remove(this);
    }

    internal static void StepAll()
    {
        for (int i = 0, count = running.Count; i < count; i++)
        {
            var routine = running[i];
            if (!routine.Host.IsHeld)
            {
                if (routine.IsDue()) routine.Resume();
            }
            else if (routine.since != Time.FrameCount) routine.resumeAt += Time.Frame;
        }
        running.RemoveAll(static routine => !routine.IsRunning);
    }

    internal static void EndFrame()
    {
        int count = atFrameEnd.Count;
        for (int i = 0; i < count; i++)
        {
            atFrameEnd[i].waitsForFrameEnd = false;
            if (atFrameEnd[i].IsRunning) atFrameEnd[i].Resume();
        }
        atFrameEnd.RemoveRange(0, count);
    }

    internal static void Reset()
    {
        running.Clear();
        atFrameEnd.Clear();
    }

    bool IsDue()
    {
        if (!IsRunning || waitsForFrameEnd || awaited is not null || since == Time.FrameCount || resumeAt > Time.Now + 1e-5) return false;
        if (condition is null) return true;
        try { return !condition.KeepWaiting(); }
        catch (Exception fault) { Fail(fault); return false; }
    }

    void Resume()
    {
        condition = null;
        awaited = null;
        while (IsRunning)
        {
            bool more;
            isStepping = true;
            try { more = body.MoveNext(); }
            catch (Exception fault) { isStepping = false; Fail(fault); return; }
            isStepping = false;
            if (!IsRunning) { body.Dispose(); return; }
            if (!more) { Finish(); return; }
            if (!Await(body.Current)) return;
        }
    }

    /// True when there is nothing to wait for.
    bool Await(Wait wait)
    {
        since = Time.FrameCount;
        resumeAt = Time.Now + wait.ForSeconds;
        switch (wait.On)
        {
            case Condition asked:
                condition = asked;
                return false;
            case IEnumerator<Wait> inner:
                return Await(Start(Host, inner, call), owned: true);
            case Routine other:
                return Await(other);
            case null when wait.UntilFrameEnd:
                waitsForFrameEnd = true;
                atFrameEnd.Add(this);
                return false;
            default:
                return false;
        }
    }

    bool Await(Routine other, bool owned = false)
    {
        ownsAwaited = owned;
        if (other.isDone) return true;
        if (!other.IsRunning) { Stop(); return false; }
        awaited = other;
        other.PlaceOf(null) = this;
        return false;
    }

    void Finish()
    {
        isDone = true;
        Leave();
        while (TakeWaiter() is { } next) next.Resume();
    }

    void Fail(Exception fault)
    {
        Log.Fault(Host, fault);
        Leave();
        while (TakeWaiter() is { } next) next.Stop();
    }
}
