namespace Tormalyn;

/// <summary>
/// Schedules notifications by id, and handles the player's response when the phone has asked for a permission.
/// </summary>
public static class ZelkPlugin
{
    public static Action? onAllowPermissionCallback, onDenyPermissionCallback, onDenyPermissionAndNeverAskAgainCallback;

    public static void InitAndroidUtils() { }

    public static void Android_Notif_Schedule(int Id, float DelayInSeconds, string Title, string Message) =>
        Services.Notifications.Schedule(Id, DelayInSeconds, Title, Message, "", "");

    public static void Android_Notif_Cancel(int id) => Services.Notifications.Cancel(id);
    public static void Android_Notif_Clear() => Services.Notifications.CancelAll();

    /// <summary>
    /// Calls the callback for the player's response to a permission request. Ignores unknown messages, because they may
    /// come from other apps.
    /// </summary>
    public static void HandleJavaMessage(string message)
    {
        Log.Info($"[ZelkPlugin] HandleJavaMessage(string {message})");
        Action? callback;
        switch (message)
        {
            case "OnPermissionAllow":
                callback = onAllowPermissionCallback;
                break;
            case "OnPermissionDeny":
                callback = onDenyPermissionCallback;
                break;
            case "OnPermissionDenyAndNeverAskAgain":
                callback = onDenyPermissionAndNeverAskAgainCallback;
                break;
            default:
                return;
        }

        onAllowPermissionCallback = null;
        onDenyPermissionCallback = null;
        onDenyPermissionAndNeverAskAgainCallback = null;
        callback?.Invoke();
    }
}
