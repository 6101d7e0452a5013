using System.Text.Json.Serialization;

namespace Tormalyn;

/// <summary>The ids of the offers on each tab of the premium shop.</summary>
public class GameShop
{
    public List<int> Tab0 = [.. GameDetails.shopTab0IDs], Tab1 = [.. GameDetails.shopTab1IDs];
    public List<int> Tab2 = [.. GameDetails.shopTab2IDs], Tab3 = [.. GameDetails.shopTab3IDs];
    public List<int> bestValueIds = [], mostPopularIds = [];
}

/// <summary>A sale: the player gets a bonus on some offers of the premium shop.</summary>
public class GameSale
{
    [JsonIgnore] public bool Active;
    public bool IsWeekly, IsMonthly;

    /// <summary>The bonus as a fraction: with 0.5, the player gets 50% more.</summary>
    public float Amount;
    public string Description = "";
    public List<int> ItemIds = [];
    public string StartTime = "", EndTime = "";
    [JsonIgnore] public TimeSpan TimeRemaining;
}

/// <summary>A promotion: for a limited time, heroes earn more currency or get a bonus on an attribute.</summary>
public class GamePromo
{
    public string Name = "", Desc = "", Icon = "";
    [JsonIgnore] public bool Active;

    /// <summary>The attribute that is multiplied by <see cref="Value"/>, or -1 if there is none.</summary>
    public E.Attribs Attribute = (E.Attribs)(-1);
    public E.GameModes GameType;
    public float Value = 1;
    public bool IsTotalDistanceGoldReward, IsBonusEpicReward, IsWeekly;
    public string StartTime = "", EndTime = "";
    public int LootTableId = -1;
    [JsonIgnore] public TimeSpan TimeRemaining;
}

public enum ePromoImage { QN_Vertical1, QN_Vertical2, QN_Vertical3 }

/// <summary>An ad for another game of the publisher. The player gets epic coins for looking at that game.</summary>
public class GamePromoDef
{
    public string StartTime = "", EndTime = "", FollowURL = "";
    public int MinimumLevel = 1, MinimumTimeMins = 5, EpicReward = 50;
    public ePromoImage PopupImage;
    [JsonIgnore] public bool IsActive;
    [JsonIgnore] public TimeSpan RemainingTime, TimeUntil;
}
