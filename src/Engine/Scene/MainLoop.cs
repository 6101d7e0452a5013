using System.Collections.Concurrent;

namespace Engine;

/// Answers from outside, such as downloads, reach the game here, at the start of a later step.
public static class MainLoop
{
    static readonly ConcurrentQueue<Action> inbox = [];

    public static void Post(Action answer) => inbox.Enqueue(answer);

    internal static void Deliver()
    {
        for (int waiting = inbox.Count; waiting > 0 && inbox.TryDequeue(out var answer); waiting--)
            try { answer(); }
            catch (Exception fault) { Log.Error($"An answer from outside failed: {fault}"); }
    }

    internal static void Reset() => inbox.Clear();
}
