namespace Engine;

/// What the game says about itself. Faults are told once each, with the name of the part that failed.
public static class Log
{
    /// Whoever ends the game waits no longer for a terminal that is held.
    static readonly TimeSpan patience = TimeSpan.FromSeconds(1);

    static readonly HashSet<string> told = [];
    static Task printed = Task.CompletedTask;

    /// Everything that is written comes through here: (is it an error, the line).
    public static event Action<bool, string>? Written;

    static Log() => AppDomain.CurrentDomain.ProcessExit += (_, _) => printed.Wait(patience);

    public static void Info(string line) => Write(false, line);
    public static void Error(string line) => Write(true, line);

    /// For what would be said again every frame.
    public static void Once(string line)
    {
        if (told.Add(line)) Error(line);
    }

    internal static void Fault(Component part, Exception fault)
    {
        string line = $"{part.GetType().Name} on {part.Object?.Name} failed: {fault}";
        if (told.Add(line)) Error(line);
    }

    static void Write(bool isError, string line)
    {
        if (Written is not null)
        {
            Written(isError, line);
            return;
        }
        // A terminal may be held, as with Ctrl+S. The lines wait for it, and the game goes on.
        lock (told) printed = printed.ContinueWith(_ => Print(isError, line), TaskScheduler.Default);
    }

    static void Print(bool isError, string line)
    {
        try { (isError ? Console.Error : Console.Out).WriteLine(line); }
        // The terminal was closed, or the disk that it all goes to is full. Nobody reads it, and the game goes on.
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }
}
