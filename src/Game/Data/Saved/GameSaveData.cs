namespace Tormalyn;

/// <summary>
/// The root of the saved heroes. The names of the fields are used in saved games and must not change.
/// </summary>
[Meta]
public class GameSaveData
{
    public PlayerDef[] Players = new PlayerDef[3];

    /// <summary>True if the save was ever used in a debug build.</summary>
    public bool hasBeenDebug;
    public bool noPushNotifications, sawPushNotificationWarning;

    /// <summary>The player's id on the server, or 0 before the server has sent one.</summary>
    public int playerMetricIDV2;
    public int SessionCount, AverageSessionTime;
    public float curSessionTime;
    public int dailyLoginID, loginStreak, highestLoginStreak;

    /// <summary>True after the player has signed in for the first time.</summary>
    public bool hasAppActive;
    public GlobalGoalInfo? goalInformation;
    public bool sawConsumableInventory, sawBuffShop;

    /// <summary>Number of chests that the player got, indexed by <see cref="LootChestTier"/>.</summary>
    public List<int>? aquiredChestCounts;
    public PlayerServerData? playerServerData;
    public int playerLBID, LBID;
}
