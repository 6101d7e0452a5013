using System.Text.Json;
using Tormalyn;

namespace Tests.Desktop;

/// <summary>In parts of the picture, from its top left.</summary>
readonly record struct ScreenPoint(float X, float Y)
{
    public bool IsNear(ScreenPoint other) => float.Hypot(X - other.X, Y - other.Y) < 0.01f;
}

readonly record struct HeroSnapshot(bool HasSeenTutorial, float Kills, float HighScore, int Gold);

/// <summary>
/// What the real game shows at one moment. <see cref="Buttons"/> are those that a finger can reach,
/// <see cref="Presses"/> all since the start. <see cref="RandomNumber"/> is what chance had in store when the game began.
/// </summary>
sealed record GameSnapshot(
    long Step, UIManager.Panels Panel, string? Popup, string[] Texts, Dictionary<string, ScreenPoint> Buttons, List<ScreenPoint> Presses,
    bool IsAway, bool HasQuit, bool IsPaused, bool IsInputHeld, int LessonIndex, bool IsLessonDone, bool IsCharged, HeroSnapshot Hero, int RandomNumber);

/// <summary>Sits in the real game, touches nothing, and prints what it sees a few times a second.</summary>
sealed class GameObserver : Component
{
    public const string LinePrefix = "glance ";

    /// <summary>In the environment, so that a day and a night go by whenever the player turns away.</summary>
    public const string SleepVariable = "TORMALYN_TESTS_SLEEP";

    /// <summary>
    /// What a fault says that F11 brings about in a step, and F12 on another thread. F10 opens a link.
    /// </summary>
    public const string TestErrorMessage = "Nobody foresaw this.";

    const int Every = 6;

    readonly List<ScreenPoint> presses = [];
    readonly int luck = Rng.Range(0, int.MaxValue);
    bool isAway, hasQuit;

    public static void AddToGame() => MainLoop.Post(() => new SceneObject("Onlooker") { RunsWhilePaused = true }.Add<GameObserver>());

    /// <summary>The game begins anew, and forgets whoever joins before its first step.</summary>
    protected override void OnDestroy()
    {
        long last = Time.FrameCount;
        Task.Run(() =>
        {
            while (Time.FrameCount is 0 || Time.FrameCount >= last) Thread.Sleep(10);
            AddToGame();
        });
        // As on a slow machine: there is time to click at what has just gone.
        Thread.Sleep(TimeSpan.FromSeconds(1));
    }

    protected override void OnLateFrame()
    {
        if (Input.WasPointerPressed) presses.Add(SpotOf(Input.PointerPosition));
        if (Input.WasPressed(Key.F10)) Device.OpenLink("https://example.org");
        if (Input.WasPressed(Key.F11)) World.PauseCondition = Fail;
        if (Input.WasPressed(Key.F12)) new Thread(() => Fail()).Start();
        if (Time.FrameCount % Every == 0) Tell();
    }

    protected override void OnAppPause(bool paused)
    {
        isAway = paused;
        if (paused && Environment.GetEnvironmentVariable(SleepVariable) is "yes") Sleep(TimeSpan.FromDays(1));
        Tell();
    }

    /// <summary>No part is to blame, so it breaks out of the step.</summary>
    static bool Fail()
    {
        World.PauseCondition = null;
        throw new InvalidOperationException(TestErrorMessage + "\e[2J");
    }

    static void Sleep(TimeSpan time)
    {
        var (clock, uptime) = (Device.Clock, Device.Uptime!);
        (Device.Clock, Device.Uptime) = (() => clock() + time, () => uptime() + time);
    }

    protected override void OnAppQuit()
    {
        hasQuit = true;
        Tell();
    }

    void Tell()
    {
        var (hero, hand, lessons) = (Game.CurPlayer, Game.PlayerM.Controller, Game.UI.instructions);
        var buttons = All<TouchArea>().Select(area => area.Object)
            .Where(thing => thing.GetAbove<Camera>() is not null && Touch.At(Finger.On(thing)) == thing)
            .DistinctBy(thing => thing.Name).ToDictionary(thing => thing.Name, thing => SpotOf(Finger.On(thing)));
        Console.WriteLine(LinePrefix + JsonSerializer.Serialize(new GameSnapshot(
            Time.FrameCount, Game.UI.curPanel, PopupManager.activePopup?.Name,
            [.. All<Label>().Select(label => label.Text)], buttons, presses,
            isAway, hasQuit, Game.Clock.isPaused, IsInputHeld: Input.IsPointerHeld || Input.IsHeld(Key.D), lessons.index, lessons.completeShown,
            IsCharged: hand.Exists() && hand.curCharge >= Game.GetAttrib(E.Attribs.ChargeTime),
            new HeroSnapshot(hero.sawTutorial, hero.statsOverall[(int)E.StatsOverall.MonsterKills], hero.highScore, hero.currentGold), luck)));
    }

    static IEnumerable<T> All<T>() where T : Component => World.Objects.SelectMany(root => root.All<T>());

    static ScreenPoint SpotOf(Vector2 screen) => new(screen.X / Camera.ScreenWidth, 1 - screen.Y / Camera.ScreenHeight);
}
