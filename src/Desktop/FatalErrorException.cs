using System.Runtime.CompilerServices;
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
    /// The time after which the game ends even if the message box is still open, which is enough to read the message
    /// twice. If a script has started the game, there may be no player who could close the box.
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
    public void ShowMessageBoxIfNeeded()
    {
        bool hasTerminal = !Console.IsErrorRedirected && !OperatingSystem.IsWindows();
        if (hasTerminal) return;

        // This thread waits until the message box is closed. If nobody closes it, the timer ends the program. The box
        // then closes too, unless SDL shows it with the program zenity, as on most GNOME desktops.
        using var exitTimer =
            new Timer(_ => Environment.Exit(ExitCode), null, DisplayDuration, Timeout.InfiniteTimeSpan);
        try
        {
            ShowMessageBox();
        }
        catch (Exception exception) when (IsLibraryError(exception))
        {
            // SDL itself is missing or damaged.
            if (OperatingSystem.IsWindows()) _ = MessageBoxW(0, Message, "Tormalyn", 0);
            else Notifier.ShowNotification("Tormalyn", Message);
        }
    }

    /// <summary>
    /// Shows the message in a message box of SDL. If SDL3-CS.dll is missing, .NET can't compile this method, and the
    /// caller gets an exception.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    unsafe void ShowMessageBox() =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, "Tormalyn", Message, null);

    static string DescribeForPlayer(Exception exception)
    {
        if (IsLibraryError(exception))
        {
            return "Tormalyn can't run, because a library is missing, damaged or made for another system. "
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
    /// True if a library is missing or damaged, or was built for another system or another version of the game.
    /// </summary>
    static bool IsLibraryError(Exception exception) => exception switch
    {
        // .NET's libraries are named like "SDL3-CS, Version=1.0", and other files by their full path.
        FileNotFoundException missing => !Path.IsPathRooted(missing.FileName),
        FileLoadException or BadImageFormatException or TypeLoadException or MissingMemberException => true,
        _ => false,
    };

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
