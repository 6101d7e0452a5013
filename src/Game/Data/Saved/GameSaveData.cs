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
    public int SessionCount;

    /// <summary>The average length of the sessions before the current one, in seconds.</summary>
    public int AverageSessionTime;

    /// <summary>The length of the current session in seconds.</summary>
    public float curSessionTime;

    /// <summary>The server's number of the day on which the player last logged in.</summary>
    public int dailyLoginID;
    public int loginStreak, highestLoginStreak;

    /// <summary>True after the player has signed in for the first time.</summary>
    public bool hasAppActive;
    public GlobalGoalInfo? goalInformation;
    public bool sawConsumableInventory, sawBuffShop;

    /// <summary>Number of chests that the player got, indexed by <see cref="LootChestTier"/>.</summary>
    public List<int>? aquiredChestCounts;
    public PlayerServerData? playerServerData;

    /// <summary>The player's id on the leaderboard of the daily dungeon.</summary>
    public int playerLBID;

    /// <summary>The server's id of that leaderboard.</summary>
    public int LBID;
}
