namespace Engine;

/// Writes files on a thread of its own, in order, so that the game never waits for the disk.
public static class FileQueue
{
    sealed record Job(string Path, Func<byte[]> Content, Action<Exception?> Done);

    // Guards everything below.
    static readonly List<Job> waiting = [];
    static readonly Queue<Action> answers = [];
    static bool isWriting;

    static FileQueue() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Finish();

    /// `content` is made on the writing thread. `done` hears on the game's thread what went wrong, or nothing.
    /// Content that newer content for the same file overtakes is never written, and its `done` never called.
    public static void Write(string path, Func<byte[]> content, Action<Exception?> done)
    {
        lock (waiting)
        {
            waiting.RemoveAll(job => job.Path == path);
            waiting.Add(new(path, content, done));
            if (isWriting) return;
            isWriting = true;
        }
        ThreadPool.UnsafeQueueUserWorkItem(_ => WriteAll(), null);
    }

    /// Waits until everything is written and told.
    public static void Finish()
    {
        while (true)
        {
            lock (waiting)
            {
                while (isWriting) Monitor.Wait(waiting);
                if (answers.Count == 0) return;
            }
            Deliver();
        }
    }

    static void WriteAll()
    {
        while (Next() is { } job)
        {
            Exception? fault = null;
            try { SafeFile.Write(job.Path, job.Content()); }
            catch (Exception caught) { fault = caught; }
            lock (waiting) answers.Enqueue(() => job.Done(fault));
            MainLoop.Post(Deliver);
        }
    }

    static Job? Next()
    {
        lock (waiting)
        {
            if (waiting.Count > 0)
            {
                var job = waiting[0];
                waiting.RemoveAt(0);
                return job;
            }
            isWriting = false;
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
