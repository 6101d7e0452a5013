using System.ComponentModel;
using System.Diagnostics;

namespace Tormalyn.Desktop;

/// <summary>Connects the game to the operating system, for example to find its files and open the browser.</summary>
static class DesktopPlatform
{
    /// <summary>The folder with the sprites and sounds that the build has created.</summary>
    public static string BuildFolder { get; } = FindBuildFolder();

    /// <summary>Sets the members of <see cref="Device"/> that depend on the operating system.</summary>
    public static void InitializeDevice(Action quit)
    {
        Device.Quit = quit;
        Device.OpenBrowser = OpenBrowser;
        string? cloudFolder = Environment.GetEnvironmentVariable("TORMALYN_CLOUD");
        Device.CloudFolder = string.IsNullOrEmpty(cloudFolder) ? null : cloudFolder;
        Uptime.InitializeDevice();
        Notifier.InitializeDevice();
        Preferences.Open(Path.Combine(Device.Folder, "preferences.json"));
    }

    /// <summary>
    /// Starts a program from the folders in PATH. Looks it up here, since .NET would prefer a program of the same name
    /// in the current folder.
    /// </summary>
    public static void StartProgram(string program, params string[] arguments)
    {
        string path = Environment.GetEnvironmentVariable("PATH")?.Split(Path.PathSeparator)
            .Where(Path.IsPathFullyQualified)
            .Select(folder => Path.Combine(folder, program))
            .FirstOrDefault(File.Exists)
            ?? throw new Win32Exception($"The program {program} is not installed.");
        using var process = Process.Start(path, arguments);
    }

    /// <summary>
    /// Returns the program's own folder in a published game, and the repository's "out" folder during development.
    /// </summary>
    static string FindBuildFolder()
    {
        string programFolder = AppContext.BaseDirectory;
        if (HasSprites(programFolder)) return programFolder;

        for (var folder = new DirectoryInfo(programFolder); folder is not null; folder = folder.Parent)
        {
            string outputFolder = Path.Combine(folder.FullName, "out");
            if (HasSprites(outputFolder)) return outputFolder;
        }
        return programFolder;
    }

    static bool HasSprites(string folder) => File.Exists(Path.Combine(folder, "art", "index.txt"));

    /// <summary>Opens an address in the browser. Returns false if no browser could be started.</summary>
    static bool OpenBrowser(string address)
    {
        try
        {
            StartBrowser(address);
            return true;
        }
        catch (Win32Exception exception)
        {
            Log.Error($"The browser can't be started: {exception.Message} Please open {address} yourself.");
            return false;
        }
    }

    static void StartBrowser(string address)
    {
        if (OperatingSystem.IsWindows())
        {
            using var browser = Process.Start(new ProcessStartInfo(address) { UseShellExecute = true });
        }
        else
        {
            StartProgram(OperatingSystem.IsMacOS() ? "open" : "xdg-open", address);
        }
    }
}
