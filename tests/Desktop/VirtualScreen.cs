using System.Diagnostics;

namespace Tests.Desktop;

/// <summary>
/// Marks a test that needs a <see cref="VirtualScreen"/>. The test is skipped if that isn't available.
/// </summary>
sealed class WindowFactAttribute : FactAttribute
{
    public WindowFactAttribute()
    {
        string[] tools = ["Xvfb", "openbox", "xdotool"];
        if (!OperatingSystem.IsLinux() || !tools.All(IsInstalled))
            Skip = "This test needs Linux with Xvfb, openbox and xdotool. Run ./test to install them.";
    }

    static bool IsInstalled(string tool)
    {
        string path = Environment.GetEnvironmentVariable("PATH") ?? "";
        return path.Split(Path.PathSeparator).Any(folder => File.Exists(Path.Combine(folder, tool)));
    }
}

/// <summary>
/// An invisible desktop with a window manager, a mouse, a keyboard and its own home folder. The tests control it with
/// the program xdotool.
/// </summary>
sealed class VirtualScreen : IDisposable
{
    /// <summary>
    /// The maximum time to wait for a program. It is long, since the tests also run on busy computers.
    /// </summary>
    public static readonly TimeSpan Timeout = TimeSpan.FromSeconds(90);

    readonly Stack<Process> processes = [];

    /// <summary>The name of the display, such as ":1".</summary>
    readonly string display;

    public string Home { get; } = Directory.CreateTempSubdirectory("tormalyn-").FullName;

    /// <summary>Programs in this folder take precedence over the system's.</summary>
    public string ProgramFolder => Path.Combine(Home, "bin");

    /// <param name="size">The width and height in pixels.</param>
    public VirtualScreen(string size = "1280x1100", bool hasWindowManager = true)
    {
        // Xvfb chooses a free display number, and prints it when the display is ready.
        var displayServer = Start("Xvfb", ["-displayfd", "1", "-noreset", "-screen", "0", $"{size}x24"]);
        display = ":" + displayServer.StandardOutput.ReadLine();
        if (!hasWindowManager) return;

        var windowManager = Start("openbox", ["--sm-disable", "--startup", "echo ready"]);
        while (windowManager.StandardOutput.ReadLine() is not (null or "ready")) { }
    }

    /// <summary>Starts a program on this desktop. It is ended when the desktop is disposed.</summary>
    public Process Start(string program, string[] arguments, params (string Name, string Value)[] environment)
    {
        var startInfo = new ProcessStartInfo(program, arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            WorkingDirectory = Home,
            Environment = { ["DISPLAY"] = display, ["XDG_CONFIG_HOME"] = Home, ["XDG_CACHE_HOME"] = Home },
        };
        startInfo.Environment.Remove("WAYLAND_DISPLAY");
        startInfo.Environment["PATH"] = $"{ProgramFolder}:{startInfo.Environment["PATH"]}";
        foreach (var (name, value) in environment) startInfo.Environment[name] = value;

        var process = Process.Start(startInfo)!;
        processes.Push(process);
        return process;
    }

    /// <summary>Runs a command of xdotool, such as "key Escape", and returns its output.</summary>
    public string RunXdotool(string command) => RunProgram("xdotool", command.Split(' '));

    /// <summary>Runs a program until it ends, and returns its output. Fails if the program fails.</summary>
    public string RunProgram(string program, params string[] arguments)
    {
        var process = Start(program, arguments);
        string command = $"{program} {string.Join(' ', arguments)}";
        Assert.True(process.WaitForExit(Timeout), $"{command} doesn't end.");
        if (process.ExitCode != 0) Assert.Fail($"{command} has failed: {process.StandardError.ReadToEnd()}");
        return process.StandardOutput.ReadToEnd().Trim();
    }

    /// <summary>Ends the display server, as a logout does. The home folder remains.</summary>
    public void KillDisplayServer()
    {
        // The display server was started first, so it is at the bottom of the stack.
        processes.Last().Kill();
    }

    public void Dispose()
    {
        foreach (var process in processes)
        {
            process.Kill();
            process.WaitForExit();
            process.Dispose();
        }
        Directory.Delete(Home, recursive: true);
    }
}
