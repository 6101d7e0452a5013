using System.Collections.Concurrent;
using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Tests.Desktop;

/// The game as it is built, in a process and a window of its own. It is played from outside, and seen through the `Onlooker`.
sealed class RealGame
{
    /// Steps for which a button has to stand still before it is clicked.
    const int Settled = 30;

    readonly VirtualScreen screen;
    readonly Process process;
    readonly ConcurrentQueue<string> errors = [];
    volatile string? seen;

    /// Where it was compiled, in the same configuration as the tests.
    public static string Folder =>
        Path.Combine(Folders.Project, "src", "Desktop",
            Path.GetRelativePath(Path.Combine(Folders.Project, "tests"), AppContext.BaseDirectory));

    /// What it has written to the terminal as an error.
    public string[] Errors => [.. errors];

    public Glance? Last => seen is { } line ? JsonSerializer.Deserialize<Glance>(line) : null;

    public string Window => field ??= FindWindow();

    /// Not before the first step: the search fails over a window that goes while it looks, as may happen during the start.
    string FindWindow()
    {
        Until(now => now.Step > 0);
        return screen.Do($"search --sync --onlyvisible --pid {process.Id}");
    }

    /// `user` names the folder of its saves, and `from` another copy of the game.
    public RealGame(VirtualScreen screen, string user = "", string? from = null, bool sleeps = false, params string[] arguments)
    {
        this.screen = screen;
        process = screen.Start("dotnet", [Path.Combine(from ?? Folder, "Tormalyn.dll"), .. arguments],
            ("XDG_DATA_HOME", Path.Combine(screen.Home, user)), ("DOTNET_STARTUP_HOOKS", typeof(Onlooker).Assembly.Location),
            (Onlooker.Sleeps, sleeps ? "yes" : ""));
        process.OutputDataReceived += (_, line) =>
        {
            if (line.Data?.StartsWith(Onlooker.Mark) == true) seen = line.Data[Onlooker.Mark.Length..];
        };
        process.ErrorDataReceived += (_, line) => { if (line.Data is not null) errors.Enqueue(line.Data); };
        process.BeginOutputReadLine();
        process.BeginErrorReadLine();
    }

    /// Waits until the game shows something, and does what is to be done `meanwhile` again and again.
    public Glance Until(Func<Glance, bool> isSo, Action? meanwhile = null, [CallerArgumentExpression(nameof(isSo))] string what = "")
    {
        for (var waited = Stopwatch.StartNew(); waited.Elapsed < VirtualScreen.Patience && !process.HasExited; Thread.Sleep(100))
        {
            if (Last is { } glance && isSo(glance)) return glance;
            meanwhile?.Invoke();
        }
        throw new TimeoutException($"It never came to {what}.\nLast seen: {seen}\n{string.Join('\n', errors)}");
    }

    /// One click, when the button has come to rest.
    public void Click(string button)
    {
        (Spot? At, long Step) since = default;
        var glance = Until(now =>
        {
            Spot? at = now.Buttons.TryGetValue(button, out var spot) ? spot : null;
            if (at is null || since.At is not { } was || !at.Value.IsNear(was)) since = (at, now.Step);
            return now.Step - since.Step >= Settled;
        }, what: button);
        Click(glance.Buttons[button]);
    }

    /// Down and up in the same instant, as a touchpad does it.
    public void Click(Spot spot) => screen.Do($"{MoveTo(spot)} mousedown 1 mouseup 1");

    public void DoubleClick(Spot spot) => screen.Do($"{MoveTo(spot)} mousedown 1 mouseup 1 mousedown 1 mouseup 1");

    public void HoldMouse(Spot spot) => screen.Do($"{MoveTo(spot)} mousedown 1");

    public void Signal(string name) => screen.Run("sh", "-c", $"kill -{name} {process.Id}");

    /// Waits for its end, and returns its exit code.
    public int End(Action? meanwhile = null)
    {
        var waited = Stopwatch.StartNew();
        while (meanwhile is not null && waited.Elapsed < VirtualScreen.Patience && !process.WaitForExit(100)) meanwhile();
        Assert.True(process.WaitForExit(VirtualScreen.Patience), $"The game doesn't end.\nLast seen: {seen}");
        process.WaitForExit();      // for its last lines
        return process.ExitCode;
    }

    public void EndWell() => Assert.True(End() == 0, string.Join('\n', Errors));

    /// The picture lies in the middle of the window, as large as fits.
    string MoveTo(Spot spot)
    {
        var size = screen.Do($"getwindowgeometry --shell {Window}").Split('\n').Select(line => line.Split('='))
            .ToDictionary(pair => pair[0], pair => int.Parse(pair[1]));
        float width = size["WIDTH"], height = size["HEIGHT"], across = MathF.Min(width, height * Camera.Aspect),
            down = across / Camera.Aspect;
        return $"mousemove --window {Window} {width / 2 + (spot.X - 0.5f) * across:0} {height / 2 + (spot.Y - 0.5f) * down:0}";
    }
}
