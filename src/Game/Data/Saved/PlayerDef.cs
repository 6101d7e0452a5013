namespace Tormalyn;

/// <summary>
/// All that the game remembers of one hero. Lists with an entry for each row of a table only grow, so that old heroes
/// fit new tables. The names are the keys of saved games and reports.
/// </summary>
public partial class PlayerDef
{
    public int currencyEpicCoins, currencyChallengeTickets;
    [Deprecated] public bool isEmpty;
    public int xp, level = 1, skillPoints, skillPointsBonus, currentGold;
    public int highScore, highScoreHero, highScoreDailyD;
    public bool sawTutorial, showStory;
    public QuestDef? curQuest;

    /// <summary>What is worn, by <see cref="E.GearTypes"/>; the last place is for a second accessory.</summary>
    public GearDef?[] curGear = new GearDef?[5];
    public List<bool> ownedGear = [];
    public List<int> legendaryGearLevels = [];

    /// <summary>The attributes as they are outside of a run.</summary>
    public List<float> staticAttribs = [];
    public List<int> ownedSkills = [];

    /// <summary>Ids in the three places; -1 is empty.</summary>
    public int[] curUseItems = [-1, -1, -1], curSpells = [-1, -1, -1];
    public List<int> ownedUseItems = [], ownedSpells = [];

    /// <summary>1 once earned, -1 before.</summary>
    public List<int> specialUnlocks = [];
    public List<float> achievementProgress = [];
    public List<int> achievementRewarded = [], iapCounts = [], tipsSeen = [], buttonsClicked = [], eventsTriggered = [], dialogSeen = [];

    /// <summary>Kills and finds of each battle object.</summary>
    public List<int> spawnItemCounts = [];
    public List<float> statsOverall = [];
    public List<int> metricTrackers = [];
    public List<bool> optionToggles = [];

    public PetInfo PetInfo;
    public KeyItemInfo KeyItemInfo;
    public MapInfo MapInfo;
    [Deprecated] public TimeInfo? TimeInfo;
    public LegendInfo LegendInfo;
#pragma warning disable CS0414 // Nobody reads it: the pet that comes along is PetInfo.curPet.
    [Deprecated] int curPet = -1;
#pragma warning restore CS0414
    [Deprecated] public int prestigeLevel, prestigePoints;
    public string? guid;
    public bool seenVIPPopup;
    public DailyLoginInfo LoginInfo;
    public DailyDungeonInfo DungeonInfo;
    public List<string> GamePromoFollowedURLS = [], GamePromoNoThanksURLS = [];
    public List<int> bundlesGiven;
    public BundleDef? bundleOffer;
    public string lastCrusadeTimeStamp;
    public List<CrusadeDef> crusades;
    public bool HasMigratedBerserkerSkill, seenCurseForTheFirstTime;

    /// <summary>-1 locked, 0 open and not looked at, 1 open.</summary>
    public List<int> runesSlotsUnlocked;
    public List<RuneDef?> equippedRunes;
    public List<RuneDef> inventoryRunes;
    public List<LootChest?> lootChests;
    public LootChest? freeChest, vipChest;
    public UseItemInventory? useItemInventory;
    public List<TimedBuff?> curBuffs;

    /// <summary>By <see cref="LocalBundleType"/>.</summary>
    public List<int> purhchasedBundles;
    public int giftPieces, furthestDailyDungeonDist;
    public bool gotTier1ChestOnFirstBoss, aquiredNewConsumables;
    public string? miniBonusShowTime;
    public float currentMiniBonusShowTime;
    public int miniBoxBonusDayOfYear, miniBoxDayOfYearCount, megaBoxBonusDayOfYear, megaBoxDayOfYearCount;

    public int CurrencyEpicCoins => currencyEpicCoins;
    public int CurrencyChallengeTickets => currencyChallengeTickets;
    public int CurrencyGold => currentGold;

    /// <summary>Only for the hero's own rules about money.</summary>
    public void Internal_SetCurrencyEpicCoins(int value) => currencyEpicCoins = value;
    public void Internal_SetCurrencyChallengeTickets(int value) => currencyChallengeTickets = value;
    public void Internal_SetCurrencyGold(int value) => currentGold = value;
}

/// <summary>An older record of visits, still named in reports.</summary>
[Deprecated]
public class TimeInfo
{
    public string startDate, last24hLogin, lastLoginDate;
    public int loginTotalDays, loginStreak, loginTotal;

    public TimeInfo() => startDate = last24hLogin = lastLoginDate = Invariant.Format(Device.Now);
}
