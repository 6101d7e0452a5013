namespace Engine;

/// <summary>
/// Shows notifications while the game's window is in the background. They are lost when the game ends. A timer has to
/// call <see cref="ShowDueReminders"/> on another thread, since the main loop is paused in the background.
/// </summary>
public sealed class Reminders : INotifications
{
    readonly record struct Reminder(double DueTime, string Title, string Text);

    /// <summary>The reminders by id. Several threads use this dictionary, so lock it before you access it.</summary>
    readonly Dictionary<int, Reminder> pending = [];

    /// <summary>The current time in seconds. If possible, it doesn't depend on the system clock.</summary>
    static double Now => Device.Uptime?.Invoke().TotalSeconds ?? (Device.UtcNow - DateTime.UnixEpoch).TotalSeconds;

    public void Schedule(int id, float seconds, string title, string text, string largeIcon, string data)
    {
        lock (pending) pending[id] = new(Now + seconds, title, text);
    }

    public void Cancel(int id)
    {
        lock (pending) pending.Remove(id);
    }

    public void CancelAll()
    {
        lock (pending) pending.Clear();
    }

    /// <summary>Does nothing, since the desktop removes visible notifications after some seconds.</summary>
    public void ClearShown() { }

    /// <summary>Shows the reminders that are due. Discards them if the player is looking at the game.</summary>
    public void ShowDueReminders()
    {
        while (TakeDueReminder() is { } reminder)
        {
            if (World.IsAppPaused) Device.ShowNotification(reminder.Title, reminder.Text);
        }
    }

    Reminder? TakeDueReminder()
    {
        lock (pending)
        {
            foreach (var (id, reminder) in pending)
            {
                if (reminder.DueTime > Now) continue;
                pending.Remove(id);
                return reminder;
            }
        }
        return null;
    }
}
