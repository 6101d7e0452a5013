using Tormalyn.Content;

namespace Tormalyn.Desktop;

/// <summary>Handles events, updates the world and draws frames until the player quits.</summary>
sealed class GameLoop(Events events, SoundDevice sound, TextureCache textures)
{
    /// <summary>
    /// If a frame takes longer, the computer was asleep or the program was suspended, so the player was away.
    /// </summary>
    static readonly TimeSpan maxFrameDuration = TimeSpan.FromSeconds(5);

    /// <summary>The maximum number of world steps for which a restarted game waits for the server's settings.</summary>
    const int maxStepsForSettings = 100;

    readonly Painter painter = new();
    readonly DrawList list = new();
    readonly FramePacer pacer = new();

    /// <summary>Runs the game until the player quits.</summary>
    /// <param name="onCompleteFrame">Called before a frame is shown if all its textures have been loaded.</param>
    public void Run(Action? onCompleteFrame)
    {
        Device.CaptureScreen = () =>
        {
            painter.Draw(list);
            return Window.ReadPixels();
        };
        PrepareFirstFrame();

        var lastFrameTime = Device.Uptime!();
        while (!events.ShouldQuit)
        {
            bool isPlayerAway = events.IsInBackground || Device.Uptime!() - lastFrameTime > maxFrameDuration;
            if (isPlayerAway) WaitForPlayer();

            lastFrameTime = Device.Uptime!();
            if (!events.ShouldQuit) RunFrame(onCompleteFrame);
            if (World.IsRestartRequested) Restart();
            events.HandlePending();
        }
        if (!events.IsInBackground) ProcessPendingInput();
    }

    /// <summary>
    /// Runs the first step of a new world and loads all textures for it, so that the first frame is complete.
    /// </summary>
    void PrepareFirstFrame()
    {
        World.Step();
        list.Collect();
        textures.LoadNeededPages();
    }

    void RunFrame(Action? onCompleteFrame)
    {
        int stepCount = pacer.BeginFrame();
        for (int i = 0; i < stepCount; i++) World.Step();

        list.Collect();
        textures.Update();
        if (!textures.ShouldDelayFrame(list))
        {
            painter.Draw(list);
            bool isComplete = list.Corners.Length > 0 && textures.HasLoadedNeededPages;
            if (isComplete) onCompleteFrame?.Invoke();
            Window.PresentFrame();
        }

        pacer.WaitForFrameEnd();
    }

    /// <summary>
    /// Pauses the game until the player returns to the window or quits. While it waits, the game uses almost no
    /// processor time.
    /// </summary>
    void WaitForPlayer()
    {
        ProcessPendingInput();
        World.SetAppPaused(true);
        Preferences.Flush();
        sound.IsPaused = true;

        // The current frame stays on the screen, so load the textures that are still missing from it.
        textures.LoadNeededPages();
        while (events is { IsInBackground: true, ShouldQuit: false })
        {
            // Redraw after every event, since the window may have been uncovered or resized.
            painter.Draw(list);
            Window.PresentFrame();
            events.WaitAndHandle();
        }
        if (events.ShouldQuit) return;

        sound.IsPaused = false;
        var previousPopup = PopupManager.FrontPopup;
        World.SetAppPaused(false);
        bool hasPauseMenuOpened = PopupManager.FrontPopup != previousPopup;
        if (hasPauseMenuOpened) InputEvents.OnNewScreen();
    }

    /// <summary>
    /// Processes the input from before the player left the window, so that it doesn't take effect on their return.
    /// </summary>
    static void ProcessPendingInput()
    {
        Input.ReleaseAll();
        while (Input.HasPendingEvents) World.Step();
    }

    /// <summary>
    /// Restarts the game because a new day has begun. Returns to the hero that the player had selected.
    /// </summary>
    void Restart()
    {
        bool wasOnTitleScreen = Game.UI.curPanel == UIManager.Panels.MainMenu;
        int selectedHeroIndex = Game.CurPlayerIndex;

        World.Quit();
        Preferences.Flush();

        int seed = Random.Shared.Next();
        World.Reset(seed);
        Start.Begin();
        World.Step();

        if (!wasOnTitleScreen) OpenHeroPage(selectedHeroIndex);
        InputEvents.OnNewScreen();
        PrepareFirstFrame();
    }

    /// <summary>
    /// Waits for the server's settings, and then opens the hero's page, which announces the events in them. If the
    /// settings take too long, the title screen stays open.
    /// </summary>
    static void OpenHeroPage(int heroIndex)
    {
        for (int i = 0; i < maxStepsForSettings && !Game.ServerSettings.IsDownloadSuccess; i++)
        {
            Thread.Sleep(10);
            World.Step();
        }
        if (!Game.ServerSettings.IsDownloadSuccess || !Game.UI.IsInMenu) return;

        PlayerManager.SetCurrentPlayer(heroIndex);
        Game.UI.ShowPanel(UIManager.Panels.Player);
    }
}
