using SDL;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// Why the game can't go on, in one sentence that a player understands.
sealed class Excuse(string sentence) : Exception(sentence)
{
    /// Long enough to read it twice. A script that started the game would never click it away.
    static readonly TimeSpan shown = TimeSpan.FromSeconds(8);

    /// Says it on the terminal, or also in a box where no terminal will be left to read. Returns the program's exit code.
    public unsafe int Tell()
    {
        const int failure = 1;
        Log.Error(Message);
        if (!Console.IsErrorRedirected && !OperatingSystem.IsWindows()) return failure;
        using var patience = new Timer(_ => Environment.Exit(failure), null, shown, Timeout.InfiniteTimeSpan);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_WARNING, "Tormalyn", Message, null);
        return failure;
    }
}
