namespace Engine;

/// <summary>Writes messages and errors to the terminal, and errors to a file too.</summary>
public static class Log
{
    /// <summary>
    /// When the game ends, the maximum time to wait for lines that are still being written. Without a limit, a terminal
    /// that blocks its output could keep the game from ending.
    /// </summary>
    static readonly TimeSpan maxWaitAtExit = TimeSpan.FromSeconds(1);

    static readonly HashSet<string> reportedOnce = [];

    // The last write of each kind. The next one is chained to it, so the lines keep their order.
    static Task lastPrint = Task.CompletedTask;
    static Task<bool> lastSave = Task.FromResult(false);

    /// <summary>
    /// A file for all errors, or null. Players who start the game from an icon can't see the terminal.
    /// </summary>
    public static ErrorFile? Errors;

    /// <summary>True if the last error was written to the file.</summary>
    public static bool IsLastErrorSaved => lastSave.Wait(maxWaitAtExit) && lastSave.Result;

    /// <summary>
    /// Receives all lines: (isError, line). With a handler, nothing is written to the terminal and the file.
    /// </summary>
    public static event Action<bool, string>? Written;

    static Log() => AppDomain.CurrentDomain.ProcessExit += (_, _) => Task.WaitAll([lastPrint, lastSave], maxWaitAtExit);

    public static void Info(string line) => Write(false, line);
    public static void Error(string line) => Write(true, line);

    /// <summary>
    /// Logs an error only the first time. Use this method for errors that would be repeated in every frame.
    /// </summary>
    public static void ErrorOnce(string line)
    {
        if (reportedOnce.Add(line)) Error(line);
    }

    /// <summary>Logs an exception that a component has thrown. The same exception is logged only once.</summary>
    internal static void ErrorOnce(Component component, Exception exception) =>
        ErrorOnce($"The component {component.GetType().Name} of {component.Object?.Name} has failed: {exception}");

    static void Write(bool isError, string line)
    {
        if (Written is not null)
        {
            Written(isError, line);
            return;
        }

        // The text may come from a server, and control characters could send commands to the terminal.
        string safeText = string.Concat(line.Select(static letter => IsHarmless(letter) ? letter : ' '));
        lock (reportedOnce)
        {
            // A terminal can block its output, for example after Ctrl+S. This must not block the game, so the text is
            // written on another thread.
            lastPrint = lastPrint.ContinueWith(_ => Print(isError, safeText), TaskScheduler.Default);
            if (isError && Errors is { } file)
            {
                lastSave = lastSave.ContinueWith(_ => file.Add(safeText), TaskScheduler.Default);
            }
        }
    }

    static bool IsHarmless(char letter) => !char.IsControl(letter) || letter is '\n' or '\t';

    static void Print(bool isError, string line)
    {
        try
        {
            var output = isError ? Console.Error : Console.Out;
            output.WriteLine(line);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The terminal was closed, or the disk that the output goes to is full. The game continues without output.
        }
    }
}
