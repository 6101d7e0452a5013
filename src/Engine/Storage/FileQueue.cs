namespace Engine;

/// <summary>
/// Writes files on a thread of its own, in order, so that the game never waits for the disk. Those that lie elsewhere
/// have a second one: their drive may hang, and the saved games don't wait for it.
/// </summary>
public static class FileQueue
{
    /// <summary>Whoever ends the game waits no longer for a drive that hangs.</summary>
    static readonly TimeSpan patience = TimeSpan.FromSeconds(10);

    sealed record Job(string Path, Func<byte[]> Content, Action<Exception?> Done, bool IsElsewhere);

    // Guards everything below.
    static readonly List<Job> waiting = [];
    static readonly Queue<Action> answers = [];
    static bool isWriting, isWritingElsewhere, isStuck;

    static FileQueue() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Finish();

    /// <summary>
    /// <paramref name="createContent"/> is made on the writing thread. <paramref name="onWritten"/> hears on the game's thread what went
    /// wrong, or nothing. Content that newer content for the same file overtakes is never written, and its
    /// <paramref name="onWritten"/> never called.
    /// </summary>
    public static void Write(string path, Func<byte[]> createContent, Action<Exception?> onWritten, bool isExternalDrive = false)
    {
        lock (waiting)
        {
            waiting.RemoveAll(job => job.Path == path);
            waiting.Add(new(path, createContent, onWritten, isExternalDrive));
            ref bool isBusy = ref IsWriting(isExternalDrive);
            if (isBusy) return;
            isBusy = true;
        }
        ThreadPool.UnsafeQueueUserWorkItem(_ => WriteAll(isExternalDrive), null);
    }

    static ref bool IsWriting(bool isElsewhere) => ref isElsewhere ? ref isWritingElsewhere : ref isWriting;

    /// <summary>Waits until everything is written and told, but not for a drive that hangs.</summary>
    public static void Finish()
    {
        while (true)
        {
            lock (waiting)
            {
                while (isWriting) Monitor.Wait(waiting);
                while (isWritingElsewhere && !isStuck) isStuck = !Monitor.Wait(waiting, patience);
                if (answers.Count == 0) return;
            }
            Deliver();
        }
    }

    static void WriteAll(bool isElsewhere)
    {
        while (Next(isElsewhere) is { } job)
        {
            Exception? fault = null;
            try { SafeFile.Write(job.Path, job.Content()); }
            catch (Exception caught) { fault = caught; }
            lock (waiting) answers.Enqueue(() => job.Done(fault));
            MainLoop.Post(Deliver);
        }
    }

    static Job? Next(bool isElsewhere)
    {
        lock (waiting)
        {
            if (isElsewhere) isStuck = false;
            if (waiting.Find(job => job.IsElsewhere == isElsewhere) is { } next)
            {
                waiting.Remove(next);
                return next;
            }
            IsWriting(isElsewhere) = false;
            Monitor.PulseAll(waiting);
            return null;
        }
    }

    static void Deliver()
    {
        while (true)
        {
            Action? answer;
            lock (waiting) if (!answers.TryDequeue(out answer)) return;
            answer();
        }
    }
}
