namespace Engine;

/// <summary>
/// A coroutine: a method that runs over many frames and yields a <see cref="Wait"/> for each pause. It stops when its
/// object becomes inactive, and waits while its component is paused.
/// </summary>
public sealed class Routine
{
    static readonly List<Routine> running = [];
    static readonly List<Routine> waitingForFrameEnd = [];

    readonly IEnumerator<Wait> body;

    /// <summary>The expression that created the body, such as <c>Blink(3)</c>.</summary>
    readonly string call;

    // What the routine is waiting for. `resumeTime` is compared with `Time.Now`.
    Condition? condition;
    Routine? awaited;
    bool ownsAwaited;                       // `awaited` was started by this routine, and stops with it
    double resumeTime;
    long waitingSinceFrame;
    bool isWaitingForFrameEnd;

    // The routines that wait for this one are a linked list, so that waiting allocates nothing.
    Routine? firstWaiter;
    Routine? nextWaiter;                    // the next one that waits for the same routine as this one

    bool isExecuting;                       // the code of the body is running now
    bool hasFinished;                       // the body ran to its end

    Routine(Component host, IEnumerator<Wait> body, string call)
    {
        Host = host;
        this.body = body;
        this.call = call;
    }

    public Component Host { get; }
    public bool IsRunning { get; private set; } = true;

    /// <summary>The name of the method that contains the routine's code.</summary>
    public string Name
    {
        get
        {
            string method = call[..NameEnd];
            return method[(method.LastIndexOf('.') + 1)..];
        }
    }

    /// <summary>The end of the method's name in <see cref="call"/>.</summary>
    int NameEnd
    {
        get
        {
            int bracket = call.IndexOf('(');
            return bracket >= 0 ? bracket : call.Length;
        }
    }

    /// <summary>Stops the routine at its current wait, together with all routines that wait for it.</summary>
    public void Stop()
    {
        if (!IsRunning) return;
        MarkStopped();
        if (awaited is { } other)
        {
            other.RemoveWaiter(this);
            awaited = null;
            if (ownsAwaited) other.Stop();
        }
        if (!isExecuting) body.Dispose();
        StopWaiters();
    }

    internal static Routine Start(Component host, IEnumerator<Wait> body, string call)
    {
        var routine = new Routine(host, body, call);
        if (!host.Exists() || !host.Object.IsActive)
        {
            Log.Error($"The routine {routine.Name} wasn't started, because {host.Object.Name} is not active.");
            routine.IsRunning = false;
            return routine;
        }
        host.Object.Routines ??= [];
        host.Object.Routines.Add(routine);
        running.Add(routine);
        routine.Resume();
        return routine;
    }

    internal bool IsNamed(string name)
    {
        var method = call.AsSpan(0, NameEnd);
        return method.EndsWith(name) && (method.Length == name.Length || method[^(name.Length + 1)] == '.');
    }

    /// <summary>Resumes the routines whose wait has ended. Called once per frame.</summary>
    internal static void StepAll()
    {
        for (int i = 0, count = running.Count; i < count; i++)
        {
            var routine = running[i];
            if (!routine.Host.IsPaused)
            {
                if (routine.IsDue()) routine.Resume();
            }
            else if (routine.waitingSinceFrame != Time.FrameCount)
            {
                // Paused frames don't count as waiting time.
                routine.resumeTime += Time.DeltaTime;
            }
        }
        running.RemoveAll(static routine => !routine.IsRunning);
    }

    /// <summary>Resumes the routines that wait for the end of the frame.</summary>
    internal static void EndFrame()
    {
        int count = waitingForFrameEnd.Count;
        for (int i = 0; i < count; i++)
        {
            var routine = waitingForFrameEnd[i];
            routine.isWaitingForFrameEnd = false;
            if (routine.IsRunning) routine.Resume();
        }
        waitingForFrameEnd.RemoveRange(0, count);
    }

    internal static void Reset()
    {
        running.Clear();
        waitingForFrameEnd.Clear();
    }

    bool IsDue()
    {
        if (!IsRunning || isWaitingForFrameEnd || awaited is not null) return false;
        if (waitingSinceFrame == Time.FrameCount || resumeTime > Time.Now + 1e-5) return false;
        if (condition is null) return true;
        try { return !condition.KeepWaiting(); }
        catch (Exception exception)
        {
            Fail(exception);
            return false;
        }
    }

    /// <summary>Runs the body up to its next wait, or to its end.</summary>
    void Resume()
    {
        condition = null;
        awaited = null;
        while (IsRunning)
        {
            bool hasYielded;
            isExecuting = true;
            try { hasYielded = body.MoveNext(); }
            catch (Exception exception)
            {
                isExecuting = false;
                Fail(exception);
                return;
            }
            isExecuting = false;

            // The code of the routine may have stopped the routine.
            if (!IsRunning)
            {
                body.Dispose();
                return;
            }
            if (!hasYielded)
            {
                Finish();
                return;
            }
            bool mustWait = BeginWait(body.Current);
            if (mustWait) return;
        }
    }

    /// <summary>Returns false if the routine can continue immediately.</summary>
    bool BeginWait(Wait wait)
    {
        waitingSinceFrame = Time.FrameCount;
        resumeTime = Time.Now + wait.ForSeconds;
        switch (wait.Target)
        {
            case Condition newCondition:
                condition = newCondition;
                return true;
            case IEnumerator<Wait> innerBody:
                return BeginWaitFor(Start(Host, innerBody, call), isOwned: true);
            case Routine other:
                return BeginWaitFor(other, isOwned: false);
            case null when wait.UntilFrameEnd:
                isWaitingForFrameEnd = true;
                waitingForFrameEnd.Add(this);
                return true;
            default:
                return true;
        }
    }

    /// <summary>Waits for another routine. Returns false if the other routine has already finished.</summary>
    bool BeginWaitFor(Routine other, bool isOwned)
    {
        ownsAwaited = isOwned;
        if (other.hasFinished) return false;
        if (!other.IsRunning)
        {
            // The other routine was stopped, so this one stops too.
            Stop();
            return true;
        }
        awaited = other;
        other.AddWaiter(this);
        return true;
    }

    void Finish()
    {
        hasFinished = true;
        MarkStopped();
        while (RemoveFirstWaiter() is { } next) next.Resume();
    }

    void Fail(Exception exception)
    {
        Log.ErrorOnce(Host, exception);
        MarkStopped();
        // Runs the `finally` blocks around the current wait, in case the exception came from its condition.
        body.Dispose();
        StopWaiters();
    }

    void StopWaiters()
    {
        while (RemoveFirstWaiter() is { } next) next.Stop();
    }

    void MarkStopped()
    {
        IsRunning = false;
        Host.Object.Routines?.Remove(this);
    }

    void AddWaiter(Routine waiter)
    {
        ref var endOfList = ref FindLinkTo(null);
        endOfList = waiter;
    }

    void RemoveWaiter(Routine waiter)
    {
        ref var link = ref FindLinkTo(waiter);
        link = waiter.nextWaiter;
        waiter.nextWaiter = null;
    }

    /// <summary>
    /// Returns a reference to the field that contains <paramref name="waiter"/> in the linked list of waiting routines.
    /// For null, this is the empty field at the end of the list.
    /// </summary>
    ref Routine? FindLinkTo(Routine? waiter)
    {
        ref var link = ref firstWaiter;
        while (link is not null && link != waiter) link = ref link.nextWaiter;
        return ref link;
    }

    Routine? RemoveFirstWaiter()
    {
        var first = firstWaiter;
        if (first is not null)
        {
            firstWaiter = first.nextWaiter;
            first.nextWaiter = null;
        }
        return first;
    }
}
