namespace Tormalyn;

/// <summary>All heroes and what they share. Its names are the keys of saved games.</summary>
[Meta]
public class GameSaveData
{
    public PlayerDef[] Players = new PlayerDef[3];

    /// <summary>Has ever run in a debug build.</summary>
    public bool hasBeenDebug;
    public bool noPushNotifications, sawPushNotificationWarning;

    /// <summary>0 until the server gives one, as with the ids below.</summary>
    public int playerMetricIDV2;
    public int SessionCount, AverageSessionTime;
    public float curSessionTime;
    public int dailyLoginID, loginStreak, highestLoginStreak;

    /// <summary>As last reported.</summary>
    public bool hasAppActive;
    public GlobalGoalInfo? goalInformation;
    public bool sawConsumableInventory, sawBuffShop;

    /// <summary>By chest tier.</summary>
    public List<int>? aquiredChestCounts;
    public PlayerServerData? playerServerData;
    public int playerLBID, LBID;
}
