namespace Tormalyn;

/// All heroes and what they share. Its names are the keys of saved games.
[Meta]
public class GameSaveData
{
    public PlayerDef[] Players = new PlayerDef[3];

    /// Has ever run in a debug build.
    public bool hasBeenDebug;
    public bool noPushNotifications, sawPushNotificationWarning;

    /// 0 until the server gives one, as with the ids below.
    public int playerMetricIDV2;
    public int SessionCount, AverageSessionTime;
    public float curSessionTime;
    public int dailyLoginID, loginStreak, highestLoginStreak;

    /// As last reported.
    public bool hasAppActive;
    public GlobalGoalInfo? goalInformation;
    public bool sawConsumableInventory, sawBuffShop;

    /// By chest tier.
    public List<int>? aquiredChestCounts;
    public PlayerServerData? playerServerData;
    public int playerLBID, LBID;
}
