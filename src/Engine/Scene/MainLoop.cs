using System.Collections.Concurrent;

namespace Engine;

/// <summary>Runs actions from other threads, such as the end of a download, on the game's thread.</summary>
public static class MainLoop
{
    static readonly ConcurrentQueue<Action> posted = [];

    /// <summary>Queues an action for the start of the next step. Can be called on any thread.</summary>
    public static void Post(Action action) => posted.Enqueue(action);

    /// <summary>Runs the queued actions. Actions that are posted during this call wait for the next step.</summary>
    internal static void RunPosted()
    {
        int count = posted.Count;
        for (int i = 0; i < count; i++)
        {
            if (!posted.TryDequeue(out var action)) return;
            try { action(); }
            catch (Exception exception) { Log.Error($"An action from another thread has failed: {exception}"); }
        }
    }

    internal static void Reset() => posted.Clear();
}
