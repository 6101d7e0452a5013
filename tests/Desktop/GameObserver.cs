using System.Runtime.InteropServices;
using System.Text.Json;
using Tormalyn;

namespace Tests.Desktop;

/// <summary>A position on the game's screen, as fractions of its size from the top left corner.</summary>
readonly record struct ScreenPoint(float X, float Y)
{
    public bool IsNear(ScreenPoint other) => float.Hypot(X - other.X, Y - other.Y) < 0.01f;
}

readonly record struct HeroSnapshot(bool HasSeenTutorial, float Kills, float HighScore, int Gold);

/// <summary>The state of the real game in one frame.</summary>
/// <param name="Step">The number of the frame.</param>
/// <param name="Buttons">The positions of all buttons that can be tapped, by name.</param>
/// <param name="Presses">The positions of all presses since the start of the game.</param>
/// <param name="IsAway">True if the player has left the window.</param>
/// <param name="LessonIndex">The current step of the tutorial.</param>
/// <param name="RandomNumber">
/// A random number that the game has chosen at its start. It changes with each restart.
/// </param>
sealed record GameSnapshot(
    long Step, UIManager.Panels Panel, string? Popup, string[] Texts,
    Dictionary<string, ScreenPoint> Buttons, List<ScreenPoint> Presses,
    bool IsAway, bool HasQuit, bool IsPaused, bool IsInputHeld,
    int LessonIndex, bool IsLessonDone, bool IsCharged, HeroSnapshot Hero, int RandomNumber);

/// <summary>
/// A component that is added to the real game, and prints a <see cref="GameSnapshot"/> several times per second. It
/// also simulates problems when the tests press certain keys.
/// </summary>
sealed class GameObserver : Component
{
    /// <summary>Each line with a snapshot starts with this text.</summary>
    public const string LinePrefix = "snapshot ";

    /// <summary>
    /// If this environment variable is "yes", the clock moves forward by a day whenever the player leaves the window.
    /// </summary>
    public const string SleepVariable = "TORMALYN_TESTS_SLEEP";

    /// <summary>The message of the exception that the keys F11 and F12 cause.</summary>
    public const string TestErrorMessage = "This exception is part of a test.";

    /// <summary>Printed as an error if the game saves and quits on a thread other than its main thread.</summary>
    public const string WrongThreadMessage = "The game quits on the wrong thread.";

    /// <summary>An escape sequence that clears the terminal. The game must not print it.</summary>
    const string clearTerminal = "\e[2J";

    const int framesBetweenSnapshots = 6;

    readonly List<ScreenPoint> presses = [];
    readonly int randomNumber = Rng.Range(0, int.MaxValue);
    readonly Thread mainThread = Thread.CurrentThread;
    bool isAway;
    bool hasQuit;

    public static void AddToGame() =>
        MainLoop.Post(() => new SceneObject("Observer") { RunsWhilePaused = true }.Add<GameObserver>());

    /// <summary>
    /// Called when the game restarts on a new day. The restart also discards all posted actions, so a new observer can
    /// only be added after the first frame of the new game.
    /// </summary>
    protected override void OnDestroy()
    {
        long lastFrame = Time.FrameCount;
        Task.Run(() =>
        {
            while (Time.FrameCount is 0 || Time.FrameCount >= lastFrame) Thread.Sleep(10);
            AddToGame();
        });

        // Make the restart slow, so that the tests have time to click on a button of the old screen.
        Thread.Sleep(TimeSpan.FromSeconds(1));
    }

    protected override void OnLateFrame()
    {
        if (Input.WasPointerPressed) presses.Add(ToScreenPoint(Input.PointerPosition));

        // The tests press these keys to cause an X error, to open a link, or to cause an exception in the main loop or on
        // another thread.
        if (Input.WasPressed(Key.F9)) CauseXError();
        if (Input.WasPressed(Key.F10)) Device.OpenLink("https://example.org");
        if (Input.WasPressed(Key.F11)) World.PauseCondition = ThrowException;
        if (Input.WasPressed(Key.F12)) new Thread(() => ThrowException()).Start();

        if (Time.FrameCount % framesBetweenSnapshots == 0) PrintSnapshot();
    }

    protected override void OnAppPause(bool paused)
    {
        isAway = paused;
        bool simulatesSleep = Environment.GetEnvironmentVariable(SleepVariable) is "yes";
        if (paused && simulatesSleep) AdvanceClocks(TimeSpan.FromDays(1));
        PrintSnapshot();
    }

    protected override void OnAppQuit()
    {
        hasQuit = true;
        PrintSnapshot();
        if (Thread.CurrentThread != mainThread) Console.Error.WriteLine(WrongThreadMessage);

        // Make saving slow, so that another thread has time to interfere.
        if (isAway) Thread.Sleep(TimeSpan.FromSeconds(1));
    }

    /// <summary>
    /// Throws an exception outside all callbacks of components, where the engine doesn't catch it. The game calls this
    /// as its <see cref="World.PauseCondition"/>.
    /// </summary>
    static bool ThrowException()
    {
        World.PauseCondition = null;
        throw new InvalidOperationException(TestErrorMessage + clearTerminal);
    }

    /// <summary>Shows a window that doesn't exist.</summary>
    static void CauseXError()
    {
        nint display = XOpenDisplay(null);
        _ = XMapWindow(display, window: 1);
        _ = XCloseDisplay(display);
    }

    static void AdvanceClocks(TimeSpan time)
    {
        var clock = Device.Clock;
        var uptime = Device.Uptime!;
        Device.Clock = () => clock() + time;
        Device.Uptime = () => uptime() + time;
    }

    void PrintSnapshot()
    {
        var hero = Game.CurPlayer;
        var controller = Game.PlayerM.Controller;
        var tutorial = Game.UI.instructions;
        float kills = hero.statsOverall[(int)E.StatsOverall.MonsterKills];
        var snapshot = new GameSnapshot(
            Time.FrameCount,
            Game.UI.curPanel,
            PopupManager.activePopup?.Name,
            Texts: [.. FindAll<Label>().Select(label => label.Text)],
            FindButtons(),
            presses,
            isAway,
            hasQuit,
            Game.Clock.isPaused,
            IsInputHeld: Input.IsPointerHeld || Input.IsHeld(Key.D),
            tutorial.index,
            tutorial.completeShown,
            IsCharged: controller.Exists() && controller.curCharge >= Game.GetAttrib(E.Attribs.ChargeTime),
            new HeroSnapshot(hero.sawTutorial, kills, hero.highScore, hero.currentGold),
            randomNumber);
        Console.WriteLine(LinePrefix + JsonSerializer.Serialize(snapshot));
    }

    static Dictionary<string, ScreenPoint> FindButtons() =>
        FindAll<TouchArea>()
            .Select(area => area.Object)
            .Where(button => button.GetAbove<Camera>() is not null && Touch.At(Finger.On(button)) == button)
            .DistinctBy(button => button.Name)
            .ToDictionary(button => button.Name, button => ToScreenPoint(Finger.On(button)));

    static IEnumerable<T> FindAll<T>() where T : Component => World.Objects.SelectMany(root => root.All<T>());

    static ScreenPoint ToScreenPoint(Vector2 pixels) =>
        new(pixels.X / Camera.ScreenWidth, 1 - pixels.Y / Camera.ScreenHeight);

    [DllImport("libX11.so.6")]
    static extern nint XOpenDisplay(string? name);

    [DllImport("libX11.so.6")]
    static extern int XMapWindow(nint display, nint window);

    [DllImport("libX11.so.6")]
    static extern int XCloseDisplay(nint display);
}
