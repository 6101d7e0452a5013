using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Tests.Desktop;

/// <summary>
/// The real game in its own process and window. The tests send mouse and keyboard input to the window, and read the
/// state of the game from the snapshots of the <see cref="GameObserver"/>.
/// </summary>
sealed class RealGame
{
    /// <summary>A button is clicked when it has not moved for this number of frames.</summary>
    const int framesBeforeClick = 30;

    readonly VirtualScreen screen;
    readonly Process process;
    readonly ConcurrentQueue<string> errors = [];

    /// <summary>The last snapshot that the game has printed, as JSON.</summary>
    volatile string? lastSnapshotLine;

    /// <summary>The folder with the compiled game, in the same build configuration as the tests.</summary>
    public static string ProgramFolder
    {
        get
        {
            string testsFolder = Path.Combine(Folders.Project, "tests");
            string outputFolder = Path.GetRelativePath(testsFolder, AppContext.BaseDirectory);
            return Path.Combine(Folders.Project, "src", "Desktop", outputFolder);
        }
    }

    /// <summary>The errors that the game has printed.</summary>
    public string[] Errors => [.. errors];

    public GameSnapshot? LastSnapshot =>
        lastSnapshotLine is { } line ? JsonSerializer.Deserialize<GameSnapshot>(line) : null;

    /// <summary>The id of the game's window.</summary>
    public string WindowId => field ??= FindWindow();

    public (int Width, int Height) WindowSize
    {
        get
        {
            var geometry = screen.RunXdotool($"getwindowgeometry --shell {WindowId}")
                .Split('\n')
                .Select(line => line.Split('='))
                .ToDictionary(pair => pair[0], pair => int.Parse(pair[1]));
            return (geometry["WIDTH"], geometry["HEIGHT"]);
        }
    }

    /// <param name="user">
    /// The name of the folder for the saved games. Games with different names don't share them.
    /// </param>
    /// <param name="programFolder">The folder of the game, if not <see cref="ProgramFolder"/>.</param>
    /// <param name="sleeps">
    /// If true, the clock moves forward by a day whenever the player leaves the window.
    /// </param>
    public RealGame(VirtualScreen screen, string user = "", string? programFolder = null, bool sleeps = false,
        params string[] arguments)
    {
        this.screen = screen;
        string program = Path.Combine(programFolder ?? ProgramFolder, "Tormalyn.dll");
        process = screen.Start("dotnet", [program, .. arguments],
            ("XDG_DATA_HOME", Path.Combine(screen.Home, user)),
            ("DOTNET_STARTUP_HOOKS", typeof(GameObserver).Assembly.Location),
            (GameObserver.SleepVariable, sleeps ? "yes" : ""));
        process.OutputDataReceived += (_, line) =>
        {
            bool isSnapshot = line.Data?.StartsWith(GameObserver.LinePrefix) == true;
            if (isSnapshot) lastSnapshotLine = line.Data![GameObserver.LinePrefix.Length..];
        };
        process.ErrorDataReceived += (_, line) =>
        {
            if (line.Data is not null) errors.Enqueue(line.Data);
        };
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
    }

    /// <summary>Waits until a condition is true, and returns the snapshot for which it is.</summary>
    /// <param name="repeatedAction">Called again and again while waiting.</param>
    public GameSnapshot WaitUntil(Func<GameSnapshot, bool> condition, Action? repeatedAction = null,
        [CallerArgumentExpression(nameof(condition))] string description = "")
    {
        var stopwatch = Stopwatch.StartNew();
        while (stopwatch.Elapsed < VirtualScreen.Timeout && !process.HasExited)
        {
            if (LastSnapshot is { } snapshot && condition(snapshot)) return snapshot;
            repeatedAction?.Invoke();
            Thread.Sleep(100);
        }
        throw new TimeoutException(
            $"The test has waited in vain for: {description}\n"
            + $"Last snapshot: {lastSnapshotLine}\n{string.Join('\n', errors)}");
    }

    /// <summary>Brings the window to the front.</summary>
    public void ActivateWindow() => screen.RunXdotool($"windowactivate --sync {WindowId}");

    /// <summary>Clicks a button once, as soon as it is visible and doesn't move.</summary>
    public void Click(string button)
    {
        ScreenPoint? lastPosition = null;
        long lastMovementStep = 0;
        var snapshot = WaitUntil(IsButtonStill, description: button);
        Click(snapshot.Buttons[button]);

        bool IsButtonStill(GameSnapshot now)
        {
            ScreenPoint? position = now.Buttons.TryGetValue(button, out var point) ? point : null;
            bool hasMoved = position is null || lastPosition is null || !position.Value.IsNear(lastPosition.Value);
            if (hasMoved)
            {
                lastPosition = position;
                lastMovementStep = now.Step;
            }
            return now.Step - lastMovementStep >= framesBeforeClick;
        }
    }

    /// <summary>Presses and releases the mouse button without a pause, like a touchpad.</summary>
    public void Click(ScreenPoint point) => screen.RunXdotool($"{MoveTo(point)} mousedown 1 mouseup 1");

    public void DoubleClick(ScreenPoint point) =>
        screen.RunXdotool($"{MoveTo(point)} mousedown 1 mouseup 1 mousedown 1 mouseup 1");

    /// <summary>Presses the mouse button and doesn't release it.</summary>
    public void PressMouse(ScreenPoint point) => screen.RunXdotool($"{MoveTo(point)} mousedown 1");

    /// <summary>Sends a signal such as "TERM" to the process.</summary>
    public void SendSignal(string name) => screen.RunProgram("sh", "-c", $"kill -{name} {process.Id}");

    /// <summary>Waits until the game has ended, and returns its exit code.</summary>
    public int WaitForExit(Action? repeatedAction = null)
    {
        var stopwatch = Stopwatch.StartNew();
        if (repeatedAction is not null)
        {
            while (stopwatch.Elapsed < VirtualScreen.Timeout && !process.WaitForExit(100)) repeatedAction();
        }

        // Unlike WaitForExit, this also waits for the last lines of the output.
        bool hasExited = process.WaitForExitAsync().Wait(VirtualScreen.Timeout);
        Assert.True(hasExited, $"The game or a program that it has started doesn't end.\n"
            + $"Last snapshot: {lastSnapshotLine}\n{string.Join('\n', errors)}");
        return process.ExitCode;
    }

    public void AssertCleanExit() => Assert.True(WaitForExit() == 0, string.Join('\n', Errors));

    /// <summary>
    /// Returns the id of the game's window. Waits for the first frame before it searches for the window: while the game
    /// starts, windows can disappear, and then the search fails.
    /// </summary>
    string FindWindow()
    {
        WaitUntil(now => now.Step > 0);
        return screen.RunXdotool($"search --sync --onlyvisible --pid {process.Id}");
    }

    /// <summary>
    /// Returns xdotool's command for moving the mouse to a position in the game. The game fills as much of the window
    /// as its aspect ratio allows, and is centered.
    /// </summary>
    string MoveTo(ScreenPoint point)
    {
        var (windowWidth, windowHeight) = WindowSize;
        float gameWidth = MathF.Min(windowWidth, windowHeight * Camera.Aspect);
        float gameHeight = gameWidth / Camera.Aspect;
        float x = windowWidth / 2f + (point.X - 0.5f) * gameWidth;
        float y = windowHeight / 2f + (point.Y - 0.5f) * gameHeight;
        return $"mousemove --window {WindowId} {x:0} {y:0}";
    }
}
