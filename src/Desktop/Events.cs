using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Win32;
using SDL;
using static SDL.SDL_EventType;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// <summary>Handles window events and the operating system's termination signals.</summary>
sealed unsafe class Events : IDisposable
{
    /// <summary>
    /// The maximum time for saving after a termination signal. After that, the system ends the program.
    /// </summary>
    static readonly TimeSpan saveTimeout = TimeSpan.FromSeconds(10);

    /// <summary>
    /// The number of frames in which the system chooses the window's screen. Later, the player moves the window.
    /// </summary>
    const int openingFrames = 60;

    readonly PosixSignalRegistration[] signalHandlers;
    readonly ManualResetEventSlim hasSaved = new();
    bool isUnfocused;
    bool isMinimized;

    /// <summary>
    /// Frames since the window opened. <see cref="Time.FrameCount"/> starts again when the game restarts on a new day.
    /// </summary>
    long frameCount;

    public bool IsInBackground => isUnfocused || isMinimized;
    public bool ShouldQuit { get; private set; }

    public Events()
    {
        PosixSignal[] signals = [PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGINT];
        signalHandlers = [.. signals.Select(signal => PosixSignalRegistration.Create(signal, OnSignal))];
        if (SDL_GetCurrentVideoDriver() is "x11") XSetIOErrorHandler(&OnDisplayLost);

        // Windows sends no signal when the player shuts down the computer or signs out.
        if (OperatingSystem.IsWindows()) SystemEvents.SessionEnded += OnSessionEnded;
    }

    /// <summary>Makes the game quit as if the player had closed the window. Thread-safe.</summary>
    public static void RequestQuit()
    {
        var quit = new SDL_Event { type = (uint)SDL_EVENT_QUIT };
        SDL_PushEvent(&quit);
    }

    /// <summary>
    /// Handles all pending events. Returns early if <see cref="IsInBackground"/> changes, so that the caller never
    /// misses a change.
    /// </summary>
    public void HandlePending()
    {
        frameCount++;
        bool wasInBackground = IsInBackground;
        SDL_Event next;
        while (IsInBackground == wasInBackground && SDL_PollEvent(&next)) Handle(next);
    }

    /// <summary>Waits for an event, then handles all pending events.</summary>
    public void WaitAndHandle()
    {
        SDL_WaitEvent(null);
        HandlePending();
    }

    /// <summary>Call this after saving the game. <see cref="QuitAndWaitForSaving"/> waits for this call.</summary>
    public void Dispose()
    {
        hasSaved.Set();
        foreach (var handler in signalHandlers) handler.Dispose();
        if (OperatingSystem.IsWindows()) SystemEvents.SessionEnded -= OnSessionEnded;
    }

    void Handle(in SDL_Event windowEvent)
    {
        switch (windowEvent.Type)
        {
            case SDL_EVENT_QUIT:
                ShouldQuit = true;
                break;
            case SDL_EVENT_WINDOW_FOCUS_LOST:
                isUnfocused = true;
                break;
            case SDL_EVENT_WINDOW_FOCUS_GAINED:
                isUnfocused = false;
                // The window can open behind another one, so even the first focus event can be caused by a click.
                InputEvents.OnFocusGained();
                break;
            case SDL_EVENT_WINDOW_DISPLAY_CHANGED when frameCount < openingFrames:
                // The window has not opened on the primary screen, so its size may not fit.
                Window.ResetSize();
                break;
            case SDL_EVENT_WINDOW_MINIMIZED:
                isMinimized = true;
                break;
            case SDL_EVENT_WINDOW_RESTORED or SDL_EVENT_WINDOW_MAXIMIZED:
                isMinimized = false;
                break;
            default:
                if (!IsInBackground) InputEvents.Handle(windowEvent);
                break;
        }
    }

    void OnSignal(PosixSignalContext signal) => signal.Cancel = QuitAndWaitForSaving();

    void OnSessionEnded(object sender, SessionEndedEventArgs e) => QuitAndWaitForSaving();

    /// <summary>
    /// Makes the game quit, and waits until it has saved. Windows ends the program as soon as the caller returns.
    /// Returns false if saving takes too long.
    /// </summary>
    bool QuitAndWaitForSaving()
    {
        RequestQuit();
        return hasSaved.Wait(saveTimeout);
    }

    /// <summary>
    /// Saves the game and ends the program when the connection to the X server is lost, for example because the player
    /// logged out.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int OnDisplayLost(nint display)
    {
        // If a signal arrives at the same time, its thread can get here too, while it wakes up the main thread. The game
        // isn't thread-safe, so leave the saving to the main thread, unless that hangs.
        if (!SDL_IsMainThread()) Thread.Sleep(saveTimeout);

        World.Quit();
        Preferences.Flush();
        ExitImmediately(1);
        return 0;
    }

    /// <summary>Ends the program without the usual cleanup, which could use the lost connection.</summary>
    [DllImport("libc", EntryPoint = "_exit")]
    static extern void ExitImmediately(int code);

    [DllImport("libX11.so.6")]
    static extern nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);
}
