using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// <summary>An error that ends the game. The message is written for the player.</summary>
sealed class FatalErrorException(string message) : Exception(message)
{
    /// <summary>The exit code of the program after a fatal error.</summary>
    public const int ExitCode = 1;

    /// <summary>
    /// The time after which the message box closes, which is enough to read the message twice. The box has to close
    /// automatically: if a script has started the game, there may be no player who could close it.
    /// </summary>
    TimeSpan DisplayDuration => TimeSpan.FromSeconds(5 + Message.Length / 8);

    /// <summary>Logs an exception that ends the game. Returns a new exception with a message for the player.</summary>
    public static FatalErrorException LogAndConvert(Exception exception)
    {
        if (exception is FatalErrorException fatalError)
        {
            Log.Error(fatalError.Message);
            return fatalError;
        }

        Log.Error(exception.ToString());
        string message = DescribeForPlayer(exception);
        Log.Info(message);
        return new FatalErrorException(message);
    }

    /// <summary>
    /// Shows the message in a message box. Does nothing if the game runs in a terminal, where the player can already
    /// see the message in the log.
    /// </summary>
    public unsafe void ShowMessageBoxIfNeeded()
    {
        bool hasTerminal = !Console.IsErrorRedirected && !OperatingSystem.IsWindows();
        if (hasTerminal) return;

        // This thread waits until the message box is closed. If nobody closes it, the timer ends the program.
        using var exitTimer =
            new Timer(_ => Environment.Exit(ExitCode), null, DisplayDuration, Timeout.InfiniteTimeSpan);
        try
        {
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, "Tormalyn", Message, null);
        }
        catch (Exception exception) when (IsLibraryError(exception))
        {
            // SDL itself is missing or damaged.
            if (OperatingSystem.IsWindows()) _ = MessageBoxW(0, Message, "Tormalyn", 0);
            else Notifier.ShowNotification("Tormalyn", Message);
        }
    }

    static string DescribeForPlayer(Exception exception)
    {
        if (IsLibraryError(exception))
        {
            return "Tormalyn can't run, because a library is missing or was made for another system. "
                + "Build or copy the game again.\nOn Linux, Tormalyn needs glibc 2.34 or newer.";
        }
        if (Log.IsLastErrorSaved)
        {
            return "Tormalyn has to close because of an error. Please send this file to the developers:\n"
                + Log.Errors!.Path;
        }
        return $"Tormalyn has to close because of an error. Please report it to the developers:\n{exception.Message}";
    }

    /// <summary>
    /// True if a native library is missing, or was built for another system or another version of the game.
    /// </summary>
    static bool IsLibraryError(Exception exception) =>
        exception is DllNotFoundException or BadImageFormatException or EntryPointNotFoundException;

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
