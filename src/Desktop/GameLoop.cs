using Tormalyn.Content;

namespace Tormalyn.Desktop;

/// Listens, steps and draws, for as long as the player is there.
sealed class GameLoop(Events events, SoundDevice sound, PageShelf pages)
{
    /// Two pictures are further apart only when the machine has slept, or the game was held up: the player was away then too.
    static readonly TimeSpan longestPicture = TimeSpan.FromSeconds(5);

    /// Steps before the first picture of a new day.
    const int patience = 100;

    readonly Painter painter = new();
    readonly DrawList list = new();
    readonly Pace pace = new();

    /// Plays until the game is told to end. `onWhole` is called for each picture that lacks nothing, before it is shown.
    public void Play(Action? onWhole)
    {
        Device.Screen = () =>
        {
            painter.Draw(list);
            return Window.Colors();
        };
        ShowAtOnce();
        for (var last = Device.Uptime!(); !events.IsOver; events.Read())
        {
            if (events.IsAway || Device.Uptime!() - last > longestPicture) Rest();
            last = Device.Uptime!();
            if (!events.IsOver) Frame(onWhole);
            if (World.IsOver) BeginAnew();
        }
        if (!events.IsAway) HearOut();
    }

    /// The first picture of a world comes whole.
    void ShowAtOnce()
    {
        World.Step();
        list.Collect();
        pages.Complete();
    }

    /// As if he had closed the window, started the game again, and gone to the hero he was with.
    void BeginAnew()
    {
        int? hero = Game.UI.curPanel == UIManager.Panels.MainMenu ? null : Game.CurPlayerIndex;
        World.Quit();
        Preferences.Flush();
        World.Reset(Random.Shared.Next());
        Start.Begin();
        World.Step();
        if (hero is { } index) GoTo(index);
        Controls.NoteNewSight();
        ShowAtOnce();
    }

    /// What the hero hears at home depends on the server's settings. If these take too long, he waits at the title.
    static void GoTo(int hero)
    {
        for (int steps = 0; steps < patience && !Game.ServerSettings.IsDownloadSuccess; steps++)
        {
            Thread.Sleep(10);
            World.Step();
        }
        if (!Game.ServerSettings.IsDownloadSuccess || !Game.UI.IsInMenu) return;
        PlayerManager.SetCurrentPlayer(hero);
        Game.UI.ShowPanel(UIManager.Panels.Player);
    }

    void Frame(Action? onWhole)
    {
        for (int steps = pace.Steps(); steps > 0; steps--) World.Step();
        list.Collect();
        pages.Arrange();
        if (!pages.IsWorthWaitingFor(list))
        {
            painter.Draw(list);
            if (list.Corners.Length > 0 && pages.AreComplete) onWhole?.Invoke();
            Window.Show();
        }
        pace.Wait();
    }

    /// While the player is elsewhere, the game stands still and costs next to nothing.
    void Rest()
    {
        HearOut();
        World.Pause(true);
        Preferences.Flush();
        sound.IsResting = true;
        // The land of a run that has just begun may still be on its way, and this picture stays.
        pages.Complete();
        for (; events is { IsAway: true, IsOver: false }; events.Await())
        {
            // The window may have been uncovered, or pulled to another size.
            painter.Draw(list);
            Window.Show();
        }
        if (events.IsOver) return;
        sound.IsResting = false;
        var front = PopupManager.Front;
        World.Pause(false);
        // A run that waits has its menu open now.
        if (PopupManager.Front != front) Controls.NoteNewSight();
    }

    /// What he did before he left counts now, and not on whatever is shown when he is back.
    static void HearOut()
    {
        Input.LetGo();
        while (Input.IsWaiting) World.Step();
    }
}
