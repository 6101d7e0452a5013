namespace Engine;

/// What the game says about itself. Faults are told once each, with the name of the part that failed.
public static class Log
{
    /// Whoever ends the game waits no longer for a terminal that is held.
    static readonly TimeSpan patience = TimeSpan.FromSeconds(1);

    static readonly HashSet<string> told = [];
    static Task printed = Task.CompletedTask;
    static Task<bool> kept = Task.FromResult(false);

    /// Keeps the errors too, since a game that was started from an icon has no terminal.
    public static ErrorFile? Errors;

    /// Whether the last error is in the file.
    public static bool IsKept => kept.Wait(patience) && kept.Result;

    /// Everything that is written comes through here: (is it an error, the line).
    public static event Action<bool, string>? Written;

    static Log() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Task.WaitAll([printed, kept], patience);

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
        // A server may have written it, and a terminal obeys signs that nobody sees.
        string plain = string.Concat(line.Select(static sign => char.IsControl(sign) && sign is not ('\n' or '\t') ? ' ' : sign));
        lock (told)
        {
            // A terminal may be held, as with Ctrl+S. The lines wait for it, and the game goes on.
            printed = printed.ContinueWith(_ => Print(isError, plain), TaskScheduler.Default);
            if (isError && Errors is { } file) kept = kept.ContinueWith(_ => file.Add(plain), TaskScheduler.Default);
        }
    }

    static void Print(bool isError, string line)
    {
        try { (isError ? Console.Error : Console.Out).WriteLine(line); }
        // The terminal was closed, or the disk that it all goes to is full. Nobody reads it, and the game goes on.
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { }
    }
}
