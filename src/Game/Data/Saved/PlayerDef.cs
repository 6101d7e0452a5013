namespace Tormalyn;

/// <summary>
/// The saved data of one hero. The names of the fields are used in saved games and reports and must not change. Lists
/// with an entry for each row of a table never get shorter, so that heroes of earlier versions can be loaded.
/// </summary>
public partial class PlayerDef
{
    /// <summary>Epic coins, which players know as "Dozu Voded".</summary>
    public int currencyEpicCoins;
    public int currencyChallengeTickets;
    [Deprecated] public bool isEmpty;

    /// <summary>The experience since the last level-up.</summary>
    public int xp;
    public int level = 1, skillPoints;

    /// <summary>Number of skill points that the hero got in addition to those for his levels.</summary>
    public int skillPointsBonus;
    public int currentGold;

    // The best results in Classic mode, in Hero mode and in the daily dungeon.
    public int highScore, highScoreHero, highScoreDailyD;
    public bool sawTutorial, showStory;
    public QuestDef? curQuest;

    /// <summary>
    /// The equipped gear, indexed by <see cref="E.GearTypes"/>. The last slot is for a second accessory.
    /// </summary>
    public GearDef?[] curGear = new GearDef?[5];
    public List<bool> ownedGear = [];
    public List<int> legendaryGearLevels = [];

    /// <summary>The hero's attributes outside of a run, indexed by <see cref="E.Attribs"/>.</summary>
    public List<float> staticAttribs = [];

    /// <summary>The level of each skill, or 0 if the hero hasn't learned it.</summary>
    public List<int> ownedSkills = [];

    /// <summary>The id of the item in each of the three item slots, or -1 for an empty slot.</summary>
    public int[] curUseItems = [-1, -1, -1];

    /// <summary>The id of the spell in each of the three spell slots, or -1 for an empty slot.</summary>
    public int[] curSpells = [-1, -1, -1];

    /// <summary>The number of each item that the hero owns.</summary>
    public List<int> ownedUseItems = [];

    /// <summary>The level of each spell, or 0 if the hero hasn't learned it.</summary>
    public List<int> ownedSpells = [];

    /// <summary>1 for each special unlock that the hero has earned, and -1 for the others.</summary>
    public List<int> specialUnlocks = [];
    public List<float> achievementProgress = [];
    public List<int> achievementRewarded = [];

    /// <summary>Number of purchases of each offer in <see cref="StoreItemData"/>.</summary>
    public List<int> iapCounts = [];

    /// <summary>1 for each tip, event or dialog that the hero has already seen, indexed by id.</summary>
    public List<int> tipsSeen = [], eventsTriggered = [], dialogSeen = [];
    public List<int> buttonsClicked = [];

    /// <summary>Number of defeated enemies and collected pickups, indexed by their ids.</summary>
    public List<int> spawnItemCounts = [];

    /// <summary>Statistics about all runs, indexed by <see cref="E.StatsOverall"/>.</summary>
    public List<float> statsOverall = [];

    /// <summary>Counters for the developers, indexed by <see cref="MetricId"/>.</summary>
    public List<int> metricTrackers = [];

    /// <summary>The hero's options, indexed by <see cref="E.MoreOptions"/>.</summary>
    public List<bool> optionToggles = [];

    public PetInfo PetInfo;
    public KeyItemInfo KeyItemInfo;
    public MapInfo MapInfo;
    [Deprecated] public TimeInfo? TimeInfo;
    public LegendInfo LegendInfo;
#pragma warning disable CS0414, IDE0044 // This field is only set by saved games. The current pet is PetInfo.curPet.
    [Deprecated] int curPet = -1;
#pragma warning restore CS0414, IDE0044
    [Deprecated] public int prestigeLevel, prestigePoints;

    /// <summary>The id of the device. All heroes have the same one.</summary>
    public string? guid;
    public bool seenVIPPopup;
    public DailyLoginInfo LoginInfo;
    public DailyDungeonInfo DungeonInfo;
    public List<string> GamePromoFollowedURLS = [], GamePromoNoThanksURLS = [];
    public List<int> bundlesGiven;
    public BundleDef? bundleOffer;

    /// <summary>The time at which the hero got his current daily quests.</summary>
    public string lastCrusadeTimeStamp;

    /// <summary>The hero's current daily quests.</summary>
    public List<CrusadeDef> crusades;
    public bool HasMigratedBerserkerSkill, seenCurseForTheFirstTime;

    /// <summary>
    /// -1 for locked rune slots, 0 for unlocked slots that the player has not looked at yet, and 1 for other unlocked
    /// slots.
    /// </summary>
    public List<int> runesSlotsUnlocked;
    public List<RuneDef?> equippedRunes;
    public List<RuneDef> inventoryRunes;
    public List<LootChest?> lootChests;
    public LootChest? freeChest, vipChest;
    public UseItemInventory? useItemInventory;
    public List<TimedBuff?> curBuffs;

    /// <summary>Number of purchases, indexed by <see cref="LocalBundleType"/>.</summary>
    public List<int> purhchasedBundles;
    public int giftPieces, furthestDailyDungeonDist;
    public bool gotTier1ChestOnFirstBoss, aquiredNewConsumables;

    /// <summary>The time at which the next small bonus box appears.</summary>
    public string? miniBonusShowTime;

    /// <summary>Seconds that the hero has played since the last small bonus box.</summary>
    public float currentMiniBonusShowTime;

    // For small and large bonus boxes: the day on which the hero got the last one, and how many he got on that day.
    public int miniBoxBonusDayOfYear, miniBoxDayOfYearCount, megaBoxBonusDayOfYear, megaBoxDayOfYearCount;

    public int CurrencyEpicCoins => currencyEpicCoins;
    public int CurrencyChallengeTickets => currencyChallengeTickets;
    public int CurrencyGold => currentGold;

    // Only for code that manages currencies. Other code must add or subtract an amount instead of replacing the total.
    public void Internal_SetCurrencyEpicCoins(int value) => currencyEpicCoins = value;
    public void Internal_SetCurrencyChallengeTickets(int value) => currencyChallengeTickets = value;
    public void Internal_SetCurrencyGold(int value) => currentGold = value;
}

/// <summary>The hero's logins in saves of older versions. The current version ignores them.</summary>
[Deprecated]
public class TimeInfo
{
    public string startDate, last24hLogin, lastLoginDate;
    public int loginTotalDays, loginStreak, loginTotal;

    public TimeInfo()
    {
        string now = Invariant.Format(Device.Now);
        startDate = now;
        last24hLogin = now;
        lastLoginDate = now;
    }
}
