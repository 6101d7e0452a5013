namespace Tormalyn;

/// <summary>Reminders by their number, and what the phone says about permissions.</summary>
public static class ZelkPlugin
{
    public static Action? onAllowPermissionCallback, onDenyPermissionCallback, onDenyPermissionAndNeverAskAgainCallback;

    public static void InitAndroidUtils() { }
    public static void Android_Notif_Schedule(int Id, float DelayInSeconds, string Title, string Message) =>
        Services.Notifications.Schedule(Id, DelayInSeconds, Title, Message, "", "");
    public static void Android_Notif_Cancel(int id) => Services.Notifications.Cancel(id);
    public static void Android_Notif_Clear() => Services.Notifications.CancelAll();

    /// <summary>Only three answers are known; all else is foreign text.</summary>
    public static void HandleJavaMessage(string message)
    {
        Log.Info($"[ZelkPlugin] HandleJavaMessage(string {message})");
        var (isKnown, answer) = message switch
        {
            "OnPermissionAllow" => (true, onAllowPermissionCallback),
            "OnPermissionDeny" => (true, onDenyPermissionCallback),
            "OnPermissionDenyAndNeverAskAgain" => (true, onDenyPermissionAndNeverAskAgainCallback),
            _ => (false, null),
        };
        if (!isKnown) return;
        onAllowPermissionCallback = onDenyPermissionCallback = onDenyPermissionAndNeverAskAgainCallback = null;
        answer?.Invoke();
    }
}
