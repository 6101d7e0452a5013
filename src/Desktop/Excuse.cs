using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// Why the game can't go on, in one sentence that a player understands.
sealed class Excuse(string sentence) : Exception(sentence)
{
    /// Long enough to read it twice. A script that started the game would never click it away.
    TimeSpan Shown => TimeSpan.FromSeconds(5 + Message.Length / 8);

    /// Notes what has ended the game, and finds the words for it.
    public static Excuse For(Exception fault)
    {
        if (fault is Excuse known)
        {
            Log.Error(known.Message);
            return known;
        }
        Log.Error(fault.ToString());
        var excuse = new Excuse(
            IsOfLibrary(fault)
            ? "A part of Tormalyn is missing or doesn't fit this system: build or copy the game again.\nLinux needs glibc 2.35 or newer."
            : Log.IsKept ? $"Tormalyn has to end, since something in it has failed. Please send its makers this file:\n{Log.Errors!.Path}"
            : $"Tormalyn has to end, since something in it has failed: {fault.Message}");
        Log.Info(excuse.Message);
        return excuse;
    }

    /// Says it in a box where no terminal will be left to read. Returns the program's exit code.
    public unsafe int Tell()
    {
        const int failure = 1;
        if (!Console.IsErrorRedirected && !OperatingSystem.IsWindows()) return failure;
        using var patience = new Timer(_ => Environment.Exit(failure), null, Shown, Timeout.InfiniteTimeSpan);
        try { SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, "Tormalyn", Message, null); }
        // What shows the box may be the very part that is missing.
        catch (Exception fault) when (IsOfLibrary(fault))
        {
            if (OperatingSystem.IsWindows()) MessageBoxW(0, Message, "Tormalyn", 0);
            else Notifier.Show("Tormalyn", Message);
        }
        return failure;
    }

    /// It is missing, or made for another system or another version.
    static bool IsOfLibrary(Exception fault) => fault is DllNotFoundException or BadImageFormatException or EntryPointNotFoundException;

    [DllImport("user32", CharSet = CharSet.Unicode)]
    static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
