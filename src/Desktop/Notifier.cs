using System.ComponentModel;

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
            DesktopPlatform.StartProgram("notify-send", "--app-name=Tormalyn", "--", title, escapedText);
        }
        catch (Exception exception) when (exception is Win32Exception or ArgumentException)
        {
            Log.Info($"The notification \"{title}\" can't be shown: {exception.Message}");
        }
    }
}
