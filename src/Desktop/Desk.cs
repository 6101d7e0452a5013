using System.ComponentModel;
using System.Diagnostics;

namespace Tormalyn.Desktop;

/// What the game asks of the machine around it.
static class Desk
{
    /// The folder with the pictures and sounds that the build has made.
    public static string Built { get; } = FindBuilt();

    public static void Prepare(Action quit)
    {
        Device.Quit = quit;
        Device.Browser = Browse;
        Device.CloudFolder = Environment.GetEnvironmentVariable("TORMALYN_CLOUD") is { Length: > 0 } cloud ? cloud : null;
        Uptime.Connect();
        Notifier.Connect();
        Preferences.Open(Path.Combine(Device.Folder, "preferences.json"));
    }

    /// A published game has them beside itself. One that is started where it was compiled finds them in "out".
    static string FindBuilt()
    {
        if (File.Exists(Path.Combine(AppContext.BaseDirectory, "art", "index.txt"))) return AppContext.BaseDirectory;
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
            if (File.Exists(Path.Combine(at.FullName, "out", "art", "index.txt"))) return Path.Combine(at.FullName, "out");
        return AppContext.BaseDirectory;
    }

    /// Starts a program of the system's. By its name alone, .NET would rather take one that lies in the folder where the game was started.
    public static void Run(string program, params string[] arguments)
    {
        string? file = Environment.GetEnvironmentVariable("PATH")?.Split(Path.PathSeparator).Where(Path.IsPathFullyQualified)
            .Select(folder => Path.Combine(folder, program)).FirstOrDefault(File.Exists);
        using var started = Process.Start(file ?? throw new Win32Exception($"There is no {program}."), arguments);
    }

    static bool Browse(string address)
    {
        string opener = OperatingSystem.IsWindows() ? "explorer.exe" : OperatingSystem.IsMacOS() ? "open" : "xdg-open";
        try
        {
            Run(opener, address);
            return true;
        }
        catch (Win32Exception fault)
        {
            Log.Error($"There is no browser to open {address}: {fault.Message}");
            return false;
        }
    }
}
