using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// <summary>An error that ends the game. The message is written for the player.</summary>
sealed class FatalErrorException(string message) : Exception(message)
{
    const int failureExitCode = 1;

    /// <summary>
    /// The time after which the message box closes, which is enough to read the message twice. The box has to close
    /// automatically, since nobody may be there to click: a script can have started the game.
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
    /// Shows the message in a message box, unless the game's log is visible on a terminal. Returns the program's exit
    /// code.
    /// </summary>
    public unsafe int ShowMessage()
    {
        bool hasTerminal = !Console.IsErrorRedirected && !OperatingSystem.IsWindows();
        if (hasTerminal) return failureExitCode;

        using var timer = new Timer(
            _ => Environment.Exit(failureExitCode), null, DisplayDuration, Timeout.InfiniteTimeSpan);
        try
        {
            SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, "Tormalyn", Message, null);
        }
        catch (Exception exception) when (IsLibraryError(exception))
        {
            // SDL itself is missing or damaged.
            if (OperatingSystem.IsWindows()) MessageBoxW(0, Message, "Tormalyn", 0);
            else Notifier.ShowNotification("Tormalyn", Message);
        }
        return failureExitCode;
    }

    static string DescribeForPlayer(Exception exception)
    {
        if (IsLibraryError(exception))
        {
            return "A part of Tormalyn is missing or doesn't fit this system: build or copy the game again.\n"
                + "Linux needs glibc 2.35 or newer.";
        }
        if (Log.IsLastErrorSaved)
        {
            return "Tormalyn has to end, since something in it has failed. Please send its makers this file:\n"
                + Log.Errors!.Path;
        }
        return $"Tormalyn has to end, since something in it has failed: {exception.Message}";
    }

    /// <summary>
    /// True if a native library is missing, or was built for another system or another version of the game.
    /// </summary>
    static bool IsLibraryError(Exception exception) =>
        exception is DllNotFoundException or BadImageFormatException or EntryPointNotFoundException;

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
