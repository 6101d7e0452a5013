using System.Text.Json.Serialization;

namespace Tormalyn;

/// <summary>What the publisher can change from afar. The names are those of the document's keys.</summary>
public class GameServerSettings
{
    public static readonly GamePromo DummyPromo = new() { LootTableId = -1 };
    public static readonly GameSale DummySale = new();

    public string TimeStamp = "", CommitMessage = "";
    public GameMisc Misc = new();
    public GameShop Shop = new();
    public List<GameSale> Sales = [];
    public List<GamePromo> Promos = [];
    public List<GamePlatform> Platforms = [new() { Name = "android" }, new() { Name = "iphoneplayer" }];
    public DailyDungeonSettings Dungeon = new();
    public BundleDef? BundleOffer;
    public BonusBoxSettings BonusBoxSettings = new();
    public List<EventSettings>? Events;
    public GamePromoDef? GamePromoDef;

    // Found out when the document is read, and never taken from it.
    [JsonIgnore] public int CurrentPlatformIndex;
    [JsonIgnore] public bool IsDownloadSuccess, EstablishedValidTime;
    [JsonIgnore] public DateTime CurrentTimeUTC;
    [JsonIgnore] public int ActivePromoIndex = -1, ActiveSaleIndex = -1;
    [JsonIgnore] public GameSale? ActiveSale;
    [JsonIgnore] public EventSettings ActiveEvent = new();

    /// <summary>
    /// The server's time stands still after it was asked, so what has passed since is added. Without it the device has
    /// to do.
    /// </summary>
    public DateTime Now => IsDownloadSuccess ? CurrentTimeUTC + TimeSpan.FromSeconds(Time.RealNow) : Device.UtcNow;

    /// <summary>
    /// The calendar or the dungeon has gone on to another day since, or a hero's next login prize or quests are due.
    /// </summary>
    public bool IsDailyRefreshDue => IsDownloadSuccess
        && (Now.Date != CurrentTimeUTC.Date || Dungeon.Active && Time.RealNow >= Dungeon.TimeRemaining.TotalSeconds
            || SaveDataManager.SaveData.Players.Any(hero => HaveSincePassed(DailyLoginManager.kDayHours, hero.LoginInfo.LastLoginTime)
                || HaveSincePassed(Misc.crusadeHourRequirement, hero.lastCrusadeTimeStamp)));

    bool HaveSincePassed(int hours, string? after) =>
        Invariant.TryParseDate(after, out var last) && last.AddHours(hours) is var due && CurrentTimeUTC < due && due <= Now;

    public GameSale CurrentSale => ActiveSale ?? DummySale;
    public GamePromo CurrentPromo => ActivePromoIndex < 0 ? DummyPromo : Promos[ActivePromoIndex];
    public GamePlatform CurrentPlatform => Platforms[CurrentPlatformIndex];
    public GameNotification Notification => CurrentPlatform.Notification;
}

public class GamePlatform
{
    [Note("The platform's name in lower case, such as android or iphoneplayer")]
    public string Name = "";

    [Note("The latest version of the game that is live on that platform")]
    public string LatestVersion = "1.0.0";
    public GameNotification Notification = new();
}

/// <summary>News, shown once for each id.</summary>
public class GameNotification
{
    public int Id = -1;
    public string MinVersion = "1.0.0", Message = "", Title = "", Date = "", Link = "";
}

/// <summary>One entry for each of the seven days of the rotation.</summary>
public class DailyDungeonSettings
{
    public List<float> Distances = [];
    public List<int> Dungeons = [], Items = [];
    public string StartTime = "", EndTime = "";

    [JsonIgnore] public bool Active, Valid;
    [JsonIgnore] public float ActiveDistance;
    [JsonIgnore] public int ActiveDayIndex, ActiveItemId, ActiveDungeonId;
    [JsonIgnore] public TimeSpan TimeRemaining;
}

public class EventSettings
{
    public E.EventType EventType;
    public bool Enabled;
    public string Title = "", Description = "", StartTime = "", EndTime = "";
}
