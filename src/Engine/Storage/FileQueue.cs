namespace Engine;

/// <summary>
/// Writes files on a background thread, one after the other, so that the game never waits for the disk. A second thread
/// writes to external drives: such a drive can hang, and that must not delay the saved games.
/// </summary>
public static class FileQueue
{
    /// <summary>The maximum time to wait for an external drive when the player quits.</summary>
    static readonly TimeSpan externalDriveTimeout = TimeSpan.FromSeconds(10);

    sealed record Job(string Path, Func<byte[]> CreateContent, Action<Exception?> OnWritten, bool IsExternalDrive);

    /// <summary>The files that are still to be written. Lock this list to access any field below.</summary>
    static readonly List<Job> pendingJobs = [];

    /// <summary>Calls of <see cref="Job.OnWritten"/> that the main thread still has to make.</summary>
    static readonly Queue<Action> pendingCallbacks = [];
    static bool isWriting;
    static bool isWritingToExternalDrive;
    static bool isExternalDriveHanging;

    static FileQueue() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Finish();

    /// <summary>
    /// Queues a file for writing. If the same file is queued again before it is written, only the new content is
    /// written, and the first <paramref name="onWritten"/> is never called.
    /// </summary>
    /// <param name="path">The path of the file.</param>
    /// <param name="createContent">Returns the content. It is called on the background thread.</param>
    /// <param name="onWritten">
    /// Called on the main thread with the exception, or with null if the file was written.
    /// </param>
    /// <param name="isExternalDrive">True if the file may be on a network drive or another drive that can hang.</param>
    public static void Write(string path, Func<byte[]> createContent, Action<Exception?> onWritten,
        bool isExternalDrive = false)
    {
        lock (pendingJobs)
        {
            pendingJobs.RemoveAll(job => job.Path == path);
            pendingJobs.Add(new(path, createContent, onWritten, isExternalDrive));

            bool isThreadRunning = isExternalDrive ? isWritingToExternalDrive : isWriting;
            if (isThreadRunning) return;
            SetIsWriting(isExternalDrive, true);
        }
        ThreadPool.UnsafeQueueUserWorkItem(_ => WriteAll(isExternalDrive), null);
    }

    /// <summary>
    /// Waits until all files are written and all callbacks were called. Stops waiting for an external drive that hangs.
    /// </summary>
    public static void Finish()
    {
        while (true)
        {
            lock (pendingJobs)
            {
                while (isWriting) Monitor.Wait(pendingJobs);
                WaitForExternalDrive();
                if (pendingCallbacks.Count == 0) return;
            }
            RunCallbacks();
        }
    }

    /// <summary>
    /// Waits until all files for the external drive are written. If the drive doesn't respond in time, marks it as
    /// hanging.
    /// </summary>
    static void WaitForExternalDrive()
    {
        while (isWritingToExternalDrive && !isExternalDriveHanging)
        {
            bool hasResponded = Monitor.Wait(pendingJobs, externalDriveTimeout);
            isExternalDriveHanging = !hasResponded;
        }
    }

    static void SetIsWriting(bool isExternalDrive, bool value)
    {
        if (isExternalDrive) isWritingToExternalDrive = value;
        else isWriting = value;
    }

    /// <summary>
    /// Writes all queued files for external drives, or all others. Runs on one of the two background threads.
    /// </summary>
    static void WriteAll(bool isExternalDrive)
    {
        while (TakeNextJob(isExternalDrive) is { } job)
        {
            Exception? exception = null;
            try { SafeFile.Write(job.Path, job.CreateContent()); }
            catch (Exception caught) { exception = caught; }

            lock (pendingJobs) pendingCallbacks.Enqueue(() => job.OnWritten(exception));
            MainLoop.Post(RunCallbacks);
        }
    }

    /// <summary>
    /// Returns the next file to write, or null if there is none, in which case the calling thread must end.
    /// </summary>
    static Job? TakeNextJob(bool isExternalDrive)
    {
        lock (pendingJobs)
        {
            if (isExternalDrive) isExternalDriveHanging = false;
            if (pendingJobs.Find(job => job.IsExternalDrive == isExternalDrive) is { } next)
            {
                pendingJobs.Remove(next);
                return next;
            }

            SetIsWriting(isExternalDrive, false);
            Monitor.PulseAll(pendingJobs);
            return null;
        }
    }

    static void RunCallbacks()
    {
        while (true)
        {
            Action? callback;
            lock (pendingJobs)
            {
                if (!pendingCallbacks.TryDequeue(out callback)) return;
            }
            callback();
        }
    }
}
