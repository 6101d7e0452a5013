using System.Text.Json.Serialization;

namespace Tormalyn;

public class GameShop
{
    /// <summary>Offers of the gold, the orb and ticket, and the consumables tab.</summary>
    public List<int> Tab0 = [.. GameDetails.shopTab0IDs], Tab1 = [.. GameDetails.shopTab1IDs], Tab2 = [.. GameDetails.shopTab2IDs],
        Tab3 = [.. GameDetails.shopTab3IDs];
    public List<int> bestValueIds = [], mostPopularIds = [];
}

public class GameSale
{
    [JsonIgnore] public bool Active;
    public bool IsWeekly, IsMonthly;

    /// <summary>0.5 gives half as much again.</summary>
    public float Amount;
    public string Description = "";
    public List<int> ItemIds = [];
    public string StartTime = "", EndTime = "";
    [JsonIgnore] public TimeSpan TimeRemaining;
}

public class GamePromo
{
    public string Name = "", Desc = "", Icon = "";
    [JsonIgnore] public bool Active;

    /// <summary>The attribute that it multiplies; -1 for none.</summary>
    public E.Attribs Attribute = (E.Attribs)(-1);
    public E.GameModes GameType;
    public float Value = 1;
    public bool IsTotalDistanceGoldReward, IsBonusEpicReward, IsWeekly;
    public string StartTime = "", EndTime = "";
    public int LootTableId = -1;
    [JsonIgnore] public TimeSpan TimeRemaining;
}

public enum ePromoImage { QN_Vertical1, QN_Vertical2, QN_Vertical3 }

/// <summary>An invitation to another game.</summary>
public class GamePromoDef
{
    public string StartTime = "", EndTime = "", FollowURL = "";
    public int MinimumLevel = 1, MinimumTimeMins = 5, EpicReward = 50;
    public ePromoImage PopupImage;
    [JsonIgnore] public bool IsActive;
    [JsonIgnore] public TimeSpan RemainingTime, TimeUntil;
}
