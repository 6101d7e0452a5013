namespace Tormalyn;

/// Reminders by their number, and what the phone says about permissions.
public static class ZelkPlugin
{
    public static Action? onAllowPermissionCallback, onDenyPermissionCallback, onDenyPermissionAndNeverAskAgainCallback;

    public static void InitAndroidUtils() { }
    public static void Android_Notif_Schedule(int Id, float DelayInSeconds, string Title, string Message) =>
        Services.Notifications.Schedule(Id, DelayInSeconds, Title, Message, "", "");
    public static void Android_Notif_Cancel(int id) => Services.Notifications.Cancel(id);
    public static void Android_Notif_Clear() => Services.Notifications.CancelAll();

    /// Only three answers are known; all else is foreign text.
    public static void HandleJavaMessage(string message)
    {
        var answer = message switch
        {
            "OnPermissionAllow" => onAllowPermissionCallback,
            "OnPermissionDeny" => onDenyPermissionCallback,
            "OnPermissionDenyAndNeverAskAgain" => onDenyPermissionAndNeverAskAgainCallback,
            _ => null,
        };
        if (answer is null) return;
        Log.Info($"[ZelkPlugin] HandleJavaMessage(string {message})");
        onAllowPermissionCallback = onDenyPermissionCallback = onDenyPermissionAndNeverAskAgainCallback = null;
        answer();
    }
}
