namespace Tormalyn;

/// <summary>Reminders for the time when the player is away.</summary>
public partial class ServerManager
{
    public record struct FutureNotif(int secondsLeft, E.PNType type, int AdditionalData, string optionalTitle, string optionalDesc)
    {
        /// <summary>When it was asked for, so that the time played meanwhile counts.</summary>
        internal double RequestTime { get; init; } = Time.RealNow;
    }

    /// <summary>Scheduled again whenever the game closes, one of each kind.</summary>
    public static readonly List<FutureNotif> notifsOnClose = [];

    const string fallback = "Theres a Promo happening in ty!";

    static bool IsSilent => SaveDataManager.SaveData is not { noPushNotifications: false };

    public static void PushNotif(int secondsLeft, E.PNType type, int AdditionalData = -1, string optionalTitle = "",
        string optionalDesc = "", bool scheduleForFuture = true)
    {
        if (IsSilent) return;
        ZelkPlugin.Android_Notif_Cancel((int)type);
        int known = notifsOnClose.FindIndex(kept => kept.type == type);
        if (scheduleForFuture)
        {
            var kept = new FutureNotif(secondsLeft, type, AdditionalData, optionalTitle, optionalDesc);
            if (known >= 0)
            {
                notifsOnClose[known] = kept;
                return;
            }
            notifsOnClose.Add(kept);
        }
        else if (known >= 0) secondsLeft -= (int)(Time.RealNow - notifsOnClose[known].RequestTime);

        if (!Enum.IsDefined(type)) return;
        var (title, text) = type switch
        {
            E.PNType.DailyDungeonTimeout => ("Daily Dungeon!", "Your Daily Dungeon is ready to play again!"),
            E.PNType.FutureSale => ("Sale!", optionalDesc),
            E.PNType.FuturePromo => (optionalTitle is "" ? fallback : optionalTitle, optionalDesc is "" ? fallback : optionalDesc),
            E.PNType.NewDailyDungeon => ("New Daily Dungeon!", "There is a new Daily Dungeon available!"),
            E.PNType.NewFreeChest => ("New Free Gift!", "Theres a gift ready for you to open!"),
            E.PNType.NewPartyQuest => ("New Party Quest!", "Theres a new party quest that needs your help!"),
            _ => ("Party Quest Completed!", "Come get your party quest participation reward!"),
        };
        string icon = type != E.PNType.FuturePromo ? "" : AdditionalData is 0 or 1 or 2 or 5 or 6 ? "notifybig" : "notify_icon_big";
        ScheduleDeviceNotification(type, secondsLeft, title, text, icon);
        if (type != E.PNType.FuturePromo) Log.Info($"[PushNotifs] Scheduled {type}");
    }

    public static void ScheduleDeviceNotification(E.PNType type, int secondsLeft, string title, string body, string largeIcon)
    {
        if (secondsLeft > 0) Services.Notifications.Schedule((int)type, secondsLeft, title, body, largeIcon, GetNotifCallbackJson(type));
    }

    public static string GetNotifCallbackJson(E.PNType type) => $$"""{"notifType":{{(int)type}},"creationUnix":666}""";

    /// <summary>It does not come back when the player goes away.</summary>
    public static void CancelNotif(E.PNType type)
    {
        if (IsSilent) return;
        ZelkPlugin.Android_Notif_Cancel((int)type);
        notifsOnClose.RemoveAll(kept => kept.type == type);
    }

    public static void ClearNotifs() => ZelkPlugin.Android_Notif_Clear();
    public static void CancelAllNotifications() => Services.Notifications.CancelAll();
    public static void ClearRecievedNotifications() => Services.Notifications.ClearShown();
}
