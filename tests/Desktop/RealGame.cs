using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Tests.Desktop;

/// <summary>
/// The game as it is built, in a process and a window of its own. It is played from outside, and seen through the
/// <c>Onlooker</c>.
/// </summary>
sealed class RealGame
{
    /// <summary>Steps for which a button has to stand still before it is clicked.</summary>
    const int Settled = 30;

    readonly VirtualScreen screen;
    readonly Process process;
    readonly ConcurrentQueue<string> errors = [];
    volatile string? seen;

    /// <summary>Where it was compiled, in the same configuration as the tests.</summary>
    public static string ProgramFolder =>
        Path.Combine(Folders.Project, "src", "Desktop",
            Path.GetRelativePath(Path.Combine(Folders.Project, "tests"), AppContext.BaseDirectory));

    /// <summary>What it has written to the terminal as an error.</summary>
    public string[] Errors => [.. errors];

    public GameSnapshot? LastSnapshot => seen is { } line ? JsonSerializer.Deserialize<GameSnapshot>(line) : null;

    public string WindowId => field ??= FindWindow();

    /// <summary>
    /// Not before the first step: the search fails over a window that goes while it looks, as may happen during the
    /// start.
    /// </summary>
    string FindWindow()
    {
        WaitUntil(now => now.Step > 0);
        return screen.RunXdotool($"search --sync --onlyvisible --pid {process.Id}");
    }

    /// <summary>
    /// <paramref name="user"/> names the folder of its saves, and <paramref name="from"/> another copy of the game.
    /// </summary>
    public RealGame(VirtualScreen screen, string user = "", string? from = null, bool sleeps = false, params string[] arguments)
    {
        this.screen = screen;
        process = screen.Start("dotnet", [Path.Combine(from ?? ProgramFolder, "Tormalyn.dll"), .. arguments],
            ("XDG_DATA_HOME", Path.Combine(screen.Home, user)), ("DOTNET_STARTUP_HOOKS", typeof(GameObserver).Assembly.Location),
            (GameObserver.SleepVariable, sleeps ? "yes" : ""));
        process.OutputDataReceived += (_, line) =>
        {
            if (line.Data?.StartsWith(GameObserver.LinePrefix) == true) seen = line.Data[GameObserver.LinePrefix.Length..];
        };
        process.ErrorDataReceived += (_, line) => { if (line.Data is not null) errors.Enqueue(line.Data); };
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
    }

    /// <summary>
    /// Waits until the game shows something, and does what is to be done <paramref name="repeatedAction"/> again and again.
    /// </summary>
    public GameSnapshot WaitUntil(Func<GameSnapshot, bool> condition, Action? repeatedAction = null, [CallerArgumentExpression(nameof(condition))] string description = "")
    {
        for (var waited = Stopwatch.StartNew(); waited.Elapsed < VirtualScreen.Timeout && !process.HasExited; Thread.Sleep(100))
        {
            if (LastSnapshot is { } glance && condition(glance)) return glance;
            repeatedAction?.Invoke();
        }
        throw new TimeoutException($"It never came to {description}.\nLast seen: {seen}\n{string.Join('\n', errors)}");
    }

    /// <summary>One click, when the button has come to rest.</summary>
    public void Click(string button)
    {
        (ScreenPoint? At, long Step) since = default;
        var glance = WaitUntil(now =>
        {
            ScreenPoint? at = now.Buttons.TryGetValue(button, out var spot) ? spot : null;
            if (at is null || since.At is not { } was || !at.Value.IsNear(was)) since = (at, now.Step);
            return now.Step - since.Step >= Settled;
        }, description: button);
        Click(glance.Buttons[button]);
    }

    /// <summary>Down and up in the same instant, as a touchpad does it.</summary>
    public void Click(ScreenPoint spot) => screen.RunXdotool($"{MoveTo(spot)} mousedown 1 mouseup 1");

    public void DoubleClick(ScreenPoint spot) => screen.RunXdotool($"{MoveTo(spot)} mousedown 1 mouseup 1 mousedown 1 mouseup 1");

    public void PressMouse(ScreenPoint spot) => screen.RunXdotool($"{MoveTo(spot)} mousedown 1");

    public void SendSignal(string name) => screen.RunProgram("sh", "-c", $"kill -{name} {process.Id}");

    /// <summary>Waits for its end, and returns its exit code.</summary>
    public int WaitForExit(Action? repeatedAction = null)
    {
        var waited = Stopwatch.StartNew();
        while (repeatedAction is not null && waited.Elapsed < VirtualScreen.Timeout && !process.WaitForExit(100)) repeatedAction();
        Assert.True(process.WaitForExit(VirtualScreen.Timeout), $"The game doesn't end.\nLast seen: {seen}");
        process.WaitForExit();      // for its last lines
        return process.ExitCode;
    }

    public void AssertCleanExit() => Assert.True(WaitForExit() == 0, string.Join('\n', Errors));

    /// <summary>The picture lies in the middle of the window, as large as fits.</summary>
    string MoveTo(ScreenPoint spot)
    {
        var size = screen.RunXdotool($"getwindowgeometry --shell {WindowId}").Split('\n').Select(line => line.Split('='))
            .ToDictionary(pair => pair[0], pair => int.Parse(pair[1]));
        float width = size["WIDTH"], height = size["HEIGHT"], across = MathF.Min(width, height * Camera.Aspect),
            down = across / Camera.Aspect;
        return $"mousemove --window {WindowId} {width / 2 + (spot.X - 0.5f) * across:0} {height / 2 + (spot.Y - 0.5f) * down:0}";
    }
}
