using System.Diagnostics;

namespace Tests.Desktop;

/// <summary>A test that needs a virtual screen, and is skipped where there is none.</summary>
sealed class WindowFactAttribute : FactAttribute
{
    public WindowFactAttribute()
    {
        string[] folders = (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator),
            tools = ["Xvfb", "openbox", "xdotool"];
        if (!OperatingSystem.IsLinux() || !tools.All(tool => folders.Any(folder => File.Exists(Path.Combine(folder, tool)))))
            Skip = "There is no virtual screen: it takes Linux with Xvfb, openbox and xdotool, which ./test installs.";
    }
}

/// <summary>A desktop that nobody sees, with a window manager, a mouse, a keyboard and a home of its own.</summary>
sealed class VirtualScreen : IDisposable
{
    /// <summary>Only a test that fails ever waits so long, however busy the machine is.</summary>
    public static readonly TimeSpan Timeout = TimeSpan.FromSeconds(90);

    readonly Stack<Process> started = [];
    readonly string display;

    public string Home { get; } = Directory.CreateTempSubdirectory("tormalyn-").FullName;

    /// <summary>What lies there is found before the machine's own.</summary>
    public string ProgramFolder => Path.Combine(Home, "bin");

    public VirtualScreen()
    {
        // It takes a number that is free, and prints it when it is ready.
        display = ":" + Start("Xvfb", ["-displayfd", "1", "-noreset", "-screen", "0", "1280x1100x24"]).StandardOutput.ReadLine();
        var manager = Start("openbox", ["--sm-disable", "--startup", "echo ready"]).StandardOutput;
        while (manager.ReadLine() is not (null or "ready")) { }
    }

    /// <summary>A program that ends with this screen at the latest.</summary>
    public Process Start(string program, string[] arguments, params (string Name, string Value)[] environment)
    {
        var start = new ProcessStartInfo(program, arguments)
        {
            RedirectStandardOutput = true, RedirectStandardError = true, WorkingDirectory = Home,
            Environment = { ["DISPLAY"] = display, ["XDG_CONFIG_HOME"] = Home, ["XDG_CACHE_HOME"] = Home },
        };
        start.Environment.Remove("WAYLAND_DISPLAY");
        start.Environment["PATH"] = $"{ProgramFolder}:{start.Environment["PATH"]}";
        foreach (var (name, value) in environment) start.Environment[name] = value;
        started.Push(Process.Start(start)!);
        return started.Peek();
    }

    /// <summary>Works the mouse, the keys or a window in xdotool's words, and returns its answer.</summary>
    public string RunXdotool(string command) => RunProgram("xdotool", command.Split(' '));

    public string RunProgram(string program, params string[] arguments)
    {
        var tool = Start(program, arguments);
        string command = $"{program} {string.Join(' ', arguments)}";
        Assert.True(tool.WaitForExit(Timeout), $"{command} doesn't end.");
        if (tool.ExitCode != 0) Assert.Fail($"{command} has failed: {tool.StandardError.ReadToEnd()}");
        return tool.StandardOutput.ReadToEnd().Trim();
    }

    /// <summary>As at a logout. Its home stays.</summary>
    public void KillDisplayServer() => started.Last().Kill();

    public void Dispose()
    {
        foreach (var process in started)
            using (process)
            {
                process.Kill();
                process.WaitForExit();
            }
        Directory.Delete(Home, recursive: true);
    }
}
