using System.ComponentModel;

namespace Tormalyn.Desktop;

/// Brings the reminders that are due to the desktop's own notifications, where there are any.
static class Notifier
{
    const int everyMilliseconds = 1000;

    static readonly Timer bell = new(static _ => (Services.Notifications as Reminders)?.Ring());

    public static void Connect()
    {
        Device.Notify = Show;
        bell.Change(everyMilliseconds, everyMilliseconds);
    }

    /// A server may have written the words: they are neither options nor markup.
    public static void Show(string title, string text)
    {
        string plain = text.Replace("&", "&amp;").Replace("<", "&lt;").Replace(">", "&gt;");
        try
        {
            Desk.Run("notify-send", "--app-name=Tormalyn", "--", title, plain);
        }
        catch (Exception fault) when (fault is Win32Exception or ArgumentException)
        {
            Log.Info($"There is nobody to show \"{title}\": {fault.Message}");
        }
    }
}
