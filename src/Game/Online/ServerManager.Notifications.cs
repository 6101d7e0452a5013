namespace Tormalyn;

/// <summary>Schedules notifications that remind the player of the game while it is closed.</summary>
public partial class ServerManager
{
    public record struct FutureNotif(
        int secondsLeft, E.PNType type, int AdditionalData, string optionalTitle, string optionalDesc)
    {
        /// <summary>
        /// The time at which the notification was requested, in seconds since the start of the game.
        /// <see cref="secondsLeft"/> is counted from there.
        /// </summary>
        internal double RequestTime { get; init; } = Time.RealNow;
    }

    /// <summary>Notifications that are scheduled again when the game closes. There is only one of each type.</summary>
    public static readonly List<FutureNotif> notifsOnClose = [];

    const string defaultPromoText = "Theres a Promo happening in ty!";

    static bool AreNotificationsDisabled => SaveDataManager.SaveData is not { noPushNotifications: false };

    /// <summary>Schedules a notification. It replaces an earlier one of the same type.</summary>
    /// <param name="AdditionalData">For promotions, the number of their game mode, which decides the icon.</param>
    /// <param name="scheduleForFuture">
    /// True for a new notification, which is also added to <see cref="notifsOnClose"/>. False when the game closes and
    /// schedules the notifications in this list again.
    /// </param>
    public static void PushNotif(int secondsLeft, E.PNType type, int AdditionalData = -1, string optionalTitle = "",
        string optionalDesc = "", bool scheduleForFuture = true)
    {
        if (AreNotificationsDisabled) return;

        ZelkPlugin.Android_Notif_Cancel((int)type);
        int index = notifsOnClose.FindIndex(notification => notification.type == type);
        if (scheduleForFuture)
        {
            var newNotification = new FutureNotif(secondsLeft, type, AdditionalData, optionalTitle, optionalDesc);
            if (index >= 0)
            {
                notifsOnClose[index] = newNotification;
                return;
            }
            notifsOnClose.Add(newNotification);
        }
        else if (index >= 0)
        {
            secondsLeft -= (int)(Time.RealNow - notifsOnClose[index].RequestTime);
        }

        if (!Enum.IsDefined(type)) return;

        var (title, text) = GetNotificationText(type, optionalTitle, optionalDesc);
        string icon = type == E.PNType.FuturePromo ? GetPromoIcon((E.GameModes)AdditionalData) : "";
        ScheduleDeviceNotification(type, secondsLeft, title, text, icon);
        if (type != E.PNType.FuturePromo) Log.Info($"[PushNotifs] Scheduled {type}");
    }

    static (string Title, string Text) GetNotificationText(E.PNType type, string title, string text) => type switch
    {
        E.PNType.DailyDungeonTimeout => ("Daily Dungeon!", "Your Daily Dungeon is ready to play again!"),
        E.PNType.FutureSale => ("Sale!", text),
        E.PNType.FuturePromo => (GetPromoText(title), GetPromoText(text)),
        E.PNType.NewDailyDungeon => ("New Daily Dungeon!", "There is a new Daily Dungeon available!"),
        E.PNType.NewFreeChest => ("New Free Gift!", "Theres a gift ready for you to open!"),
        E.PNType.NewPartyQuest => ("New Party Quest!", "Theres a new party quest that needs your help!"),
        _ => ("Party Quest Completed!", "Come get your party quest participation reward!"),
    };

    static string GetPromoText(string text) => text == "" ? defaultPromoText : text;

    static string GetPromoIcon(E.GameModes mode)
    {
        const string bell = "notifybig", sword = "notify_icon_big";
        bool hasBellIcon = mode is E.GameModes.Endless or E.GameModes.Hero or E.GameModes.Challenge
            or E.GameModes.Minigame or E.GameModes.DailyDungeon;
        return hasBellIcon ? bell : sword;
    }

    public static void ScheduleDeviceNotification(
        E.PNType type, int secondsLeft, string title, string body, string largeIcon)
    {
        if (secondsLeft <= 0) return;

        string data = GetNotifCallbackJson(type);
        Services.Notifications.Schedule((int)type, secondsLeft, title, body, largeIcon, data);
    }

    public static string GetNotifCallbackJson(E.PNType type) => $$"""{"notifType":{{(int)type}},"creationUnix":666}""";

    /// <summary>Cancels a notification. It won't be scheduled again when the game closes.</summary>
    public static void CancelNotif(E.PNType type)
    {
        if (AreNotificationsDisabled) return;

        ZelkPlugin.Android_Notif_Cancel((int)type);
        notifsOnClose.RemoveAll(notification => notification.type == type);
    }

    public static void ClearNotifs() => ZelkPlugin.Android_Notif_Clear();
    public static void CancelAllNotifications() => Services.Notifications.CancelAll();
    public static void ClearRecievedNotifications() => Services.Notifications.ClearShown();
}
