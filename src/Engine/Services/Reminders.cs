namespace Engine;

/// <summary>
/// Reminders that last as long as the program runs. No step is played while the window is minimized, so another thread
/// rings them.
/// </summary>
public sealed class Reminders : INotifications
{
    readonly record struct Reminder(double Due, string Title, string Text);

    // Guards itself.
    readonly Dictionary<int, Reminder> pending = [];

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

    /// <summary>What has been shown belongs to the desktop, which lets it go by itself.</summary>
    public void ClearShown() { }

    /// <summary>Shows what is due, once. Who is looking at the game needs no reminder of it.</summary>
    public void ShowDueReminders()
    {
        while (TakeDue() is { } due)
            if (World.IsAppPaused) Device.ShowNotification(due.Title, due.Text);
    }

    Reminder? TakeDue()
    {
        lock (pending)
            foreach (var (id, reminder) in pending)
                if (reminder.Due <= Now && pending.Remove(id)) return reminder;
        return null;
    }
}
