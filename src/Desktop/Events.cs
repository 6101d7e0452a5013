using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL_EventType;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// What the desktop tells the game: that the player has turned to something else, that he is back, that it is time to end.
sealed unsafe class Events : IDisposable
{
    /// A game that has not ended by then hangs, and the signal has its usual way.
    static readonly TimeSpan lastWords = TimeSpan.FromSeconds(10);

    readonly PosixSignalRegistration[] signals;
    readonly ManualResetEventSlim ended = new();
    bool isUnfocused, isMinimized;

    public bool IsAway => isUnfocused || isMinimized;
    public bool IsOver { get; private set; }

    public Events()
    {
        PosixSignal[] farewells = [PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGINT];
        signals = [.. farewells.Select(signal => PosixSignalRegistration.Create(signal, EndInPeace))];
        if (SDL_GetCurrentVideoDriver() is "x11") XSetIOErrorHandler(&SaveAll);
    }

    /// As if the window had been closed. Any thread may ask.
    public static void Quit()
    {
        var quit = new SDL_Event { type = (uint)SDL_EVENT_QUIT };
        SDL_PushEvent(&quit);
    }

    /// Takes what has happened since the last time. It stops where the player leaves or comes back, so that the game hears of both.
    public void Read()
    {
        SDL_Event happening;
        for (bool wasAway = IsAway; IsAway == wasAway && SDL_PollEvent(&happening);) Take(happening);
    }

    /// Sleeps until something happens.
    public void Await()
    {
        SDL_WaitEvent(null);
        Read();
    }

    /// Says that everything is saved.
    public void Dispose()
    {
        ended.Set();
        foreach (var signal in signals) signal.Dispose();
    }

    void Take(in SDL_Event happening)
    {
        switch (happening.Type)
        {
            case SDL_EVENT_QUIT: IsOver = true; break;
            case SDL_EVENT_WINDOW_FOCUS_LOST: isUnfocused = true; break;
            case SDL_EVENT_WINDOW_FOCUS_GAINED:
                isUnfocused = false;
                // Also when it has opened behind another window, and he was never away.
                Controls.NoteReturn();
                break;
            case SDL_EVENT_WINDOW_MINIMIZED: isMinimized = true; break;
            case SDL_EVENT_WINDOW_RESTORED or SDL_EVENT_WINDOW_MAXIMIZED: isMinimized = false; break;
            case var _ when !IsAway: Controls.Take(happening); break;
        }
    }

    /// It waits for the game, since Windows ends a program as soon as this returns.
    void EndInPeace(PosixSignalContext signal)
    {
        Quit();
        signal.Cancel = ended.Wait(lastWords);
    }

    /// The screen has gone, as at a logout. X11 tells it to whoever draws or listens next, and ends the program when this returns.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int SaveAll(nint screen)
    {
        World.Quit();
        Preferences.Flush();
        return 0;
    }

    [DllImport("libX11.so.6")]
    static extern nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);
}
