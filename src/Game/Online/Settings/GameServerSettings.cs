using System.Text.Json.Serialization;

namespace Tormalyn;

/// <summary>
/// The settings that the publisher can change on the server. The names are the keys of the settings document and must
/// not change.
/// </summary>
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

    // These values are not part of the document. The game sets them after reading it.
    [JsonIgnore] public int CurrentPlatformIndex;
    [JsonIgnore] public bool IsDownloadSuccess, EstablishedValidTime;
    [JsonIgnore] public DateTime CurrentTimeUTC;
    [JsonIgnore] public int ActivePromoIndex = -1, ActiveSaleIndex = -1;
    [JsonIgnore] public GameSale? ActiveSale;
    [JsonIgnore] public EventSettings ActiveEvent = new();

    /// <summary>
    /// The current time of the server, or of the device if the server's time is unknown. <see cref="CurrentTimeUTC"/>
    /// is the server's time when the game started, so the time since then is added.
    /// </summary>
    public DateTime Now => IsDownloadSuccess ? CurrentTimeUTC + TimeSpan.FromSeconds(Time.RealNow) : Device.UtcNow;

    /// <summary>
    /// True if, since the game started, a new day or a new daily dungeon has begun, or a hero's next login prize or
    /// daily quests have become due.
    /// </summary>
    public bool IsDailyRefreshDue
    {
        get
        {
            if (!IsDownloadSuccess) return false;

            bool isNewDay = Now.Date != CurrentTimeUTC.Date;
            bool isNewDungeon = Dungeon.Active && Time.RealNow >= Dungeon.TimeRemaining.TotalSeconds;
            if (isNewDay || isNewDungeon) return true;

            return SaveDataManager.SaveData.Players.Any(hero =>
                HasBecomeDue(hero.LoginInfo.LastLoginTime, DailyLoginManager.kDayHours)
                || HasBecomeDue(hero.lastCrusadeTimeStamp, Misc.crusadeHourRequirement));
        }
    }

    public GameSale CurrentSale => ActiveSale ?? DummySale;
    public GamePromo CurrentPromo => ActivePromoIndex < 0 ? DummyPromo : Promos[ActivePromoIndex];
    public GamePlatform CurrentPlatform => Platforms[CurrentPlatformIndex];
    public GameNotification Notification => CurrentPlatform.Notification;

    /// <summary>
    /// Returns true if something that happens again after the given hours has become due since the game started.
    /// </summary>
    bool HasBecomeDue(string? lastTimeText, int hours)
    {
        if (!Invariant.TryParseDate(lastTimeText, out var lastTime)) return false;

        var dueTime = lastTime.AddHours(hours);
        return CurrentTimeUTC < dueTime && dueTime <= Now;
    }
}

/// <summary>Settings for one platform, such as Android.</summary>
public class GamePlatform
{
    [Note("The platform's name in lower case, such as android or iphoneplayer")]
    public string Name = "";

    [Note("The latest version of the game that is live on that platform")]
    public string LatestVersion = "1.0.0";
    public GameNotification Notification = new();
}

/// <summary>News for the player. Each <see cref="Id"/> is shown only once.</summary>
public class GameNotification
{
    public int Id = -1;
    public string MinVersion = "1.0.0", Message = "", Title = "", Date = "", Link = "";
}

/// <summary>The daily dungeons. The lists have one entry for each of seven days, and are then repeated.</summary>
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

/// <summary>A seasonal event, such as Christmas.</summary>
public class EventSettings
{
    public E.EventType EventType;
    public bool Enabled;
    public string Title = "", Description = "", StartTime = "", EndTime = "";
}
