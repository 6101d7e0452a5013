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
        display = ":" + ReadLine(displayServer);

        // Hide two programs. If zenity is installed, SDL shows message boxes with it, and they stay open after the
        // game has ended. And notifications would appear on the developer's own desktop.
        foreach (string program in new[] { "zenity", "notify-send" }) AddProgram(program, "exit 1");

        if (!hasWindowManager) return;

        var windowManager = Start("openbox", ["--sm-disable", "--startup", "echo ready"]);
        while (ReadLine(windowManager) != "ready") { }
    }

    /// <summary>Adds a shell script to a folder, which is <see cref="ProgramFolder"/> by default.</summary>
    public void AddProgram(string name, string script, string? folder = null)
    {
        string file = Path.Combine(Directory.CreateDirectory(folder ?? ProgramFolder).FullName, name);
        File.WriteAllText(file, $"#!/bin/sh\n{script}\n");
        RunProgram("chmod", "+x", file);
    }

    /// <summary>Starts a program on this desktop. It is ended when the desktop is disposed.</summary>
    public Process Start(string program, string[] arguments, params (string Name, string Value)[] environment)
    {
        var startInfo = new ProcessStartInfo(program, arguments)
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            WorkingDirectory = Home,
        };
        var variables = startInfo.Environment;

        // The developer's own settings must not affect the tests, such as a video driver or a folder for backups.
        string[] settings = [.. variables.Keys.Where(name => name.StartsWith("SDL_") || name.StartsWith("TORMALYN_"))];
        foreach (string name in settings) variables.Remove(name);

        variables.Remove("WAYLAND_DISPLAY");
        variables["DISPLAY"] = display;
        variables["SDL_AUDIO_DRIVER"] = "dummy";        // plays all sounds, but nobody hears them
        variables["XDG_CONFIG_HOME"] = Home;
        variables["XDG_CACHE_HOME"] = Home;
        variables["PATH"] = $"{ProgramFolder}:{variables["PATH"]}";
        foreach (var (name, value) in environment) variables[name] = value;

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
            process.WaitForExit(Timeout);
            process.Dispose();
        }
        Directory.Delete(Home, recursive: true);
    }

    /// <summary>Waits for the next line of a program's output.</summary>
    static string ReadLine(Process process)
    {
        var line = process.StandardOutput.ReadLineAsync();
        bool hasLine = line.Wait(Timeout) && line.Result is not null;
        Assert.True(hasLine, $"{process.StartInfo.FileName} doesn't start.");
        return line.Result!;
    }
}
