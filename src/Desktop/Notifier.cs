using System.ComponentModel;
using System.Diagnostics;

namespace Tormalyn.Desktop;

/// <summary>Shows due reminders as desktop notifications, if the system supports them.</summary>
static class Notifier
{
    const int checkIntervalMilliseconds = 1000;

    static readonly Timer timer = new(static _ => (Services.Notifications as Reminders)?.ShowDueReminders());

    public static void InitializeDevice()
    {
        Device.ShowNotification = ShowNotification;
        timer.Change(checkIntervalMilliseconds, checkIntervalMilliseconds);
    }

    /// <summary>
    /// Shows a desktop notification. The texts may come from a server, so they are escaped, and "--" keeps them from
    /// being read as options.
    /// </summary>
    public static void ShowNotification(string title, string text)
    {
        string escapedText = text.Replace("&", "&amp;").Replace("<", "&lt;").Replace(">", "&gt;");
        try
        {
            StartProgram("notify-send", "--app-name=Tormalyn", "--", title, escapedText);
        }
        catch (Exception exception) when (exception is Win32Exception or ArgumentException)
        {
            Log.Info($"The notification \"{title}\" can't be shown: {exception.Message}");
        }
    }

    /// <summary>
    /// Starts a program from the folders in PATH. Looks it up here, since .NET would prefer a program of the same name
    /// in the current folder.
    /// </summary>
    static void StartProgram(string program, params string[] arguments)
    {
        string path = Environment.GetEnvironmentVariable("PATH")?.Split(Path.PathSeparator)
            .Where(Path.IsPathFullyQualified)
            .Select(folder => Path.Combine(folder, program))
            .FirstOrDefault(File.Exists)
            ?? throw new Win32Exception($"The program {program} is not installed.");
        using var process = Process.Start(path, arguments);
    }
}
