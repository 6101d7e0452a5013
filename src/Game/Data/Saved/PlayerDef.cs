namespace Tormalyn;

/// <summary>
/// The saved data of one hero. The names of the fields are used in saved games and reports and must not change. Lists
/// with an entry for each row of a table never get shorter, so that heroes of earlier versions can be loaded.
/// </summary>
public partial class PlayerDef
{
    public int currencyEpicCoins, currencyChallengeTickets;
    [Deprecated] public bool isEmpty;
    public int xp, level = 1, skillPoints, skillPointsBonus, currentGold;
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
    public List<int> ownedSkills = [];

    /// <summary>The ids of the items and spells in the three slots, or -1 for an empty slot.</summary>
    public int[] curUseItems = [-1, -1, -1], curSpells = [-1, -1, -1];
    public List<int> ownedUseItems = [], ownedSpells = [];

    /// <summary>1 for each special unlock that the hero has earned, and -1 for the others.</summary>
    public List<int> specialUnlocks = [];
    public List<float> achievementProgress = [];
    public List<int> achievementRewarded = [], iapCounts = [], tipsSeen = [], buttonsClicked = [], eventsTriggered = [],
        dialogSeen = [];

    /// <summary>Number of defeated enemies and collected pickups, indexed by their ids.</summary>
    public List<int> spawnItemCounts = [];
    public List<float> statsOverall = [];
    public List<int> metricTrackers = [];
    public List<bool> optionToggles = [];

    public PetInfo PetInfo;
    public KeyItemInfo KeyItemInfo;
    public MapInfo MapInfo;
    [Deprecated] public TimeInfo? TimeInfo;
    public LegendInfo LegendInfo;
#pragma warning disable CS0414 // This field is never read. The current pet is PetInfo.curPet.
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
    public string? miniBonusShowTime;
    public float currentMiniBonusShowTime;
    public int miniBoxBonusDayOfYear, miniBoxDayOfYearCount, megaBoxBonusDayOfYear, megaBoxDayOfYearCount;

    public int CurrencyEpicCoins => currencyEpicCoins;
    public int CurrencyChallengeTickets => currencyChallengeTickets;
    public int CurrencyGold => currentGold;

    /// <summary>Only for code that manages currencies. Other code must add to or subtract from a currency.</summary>
    public void Internal_SetCurrencyEpicCoins(int value) => currencyEpicCoins = value;
    public void Internal_SetCurrencyChallengeTickets(int value) => currencyChallengeTickets = value;
    public void Internal_SetCurrencyGold(int value) => currentGold = value;
}

/// <summary>The hero's logins, as older versions of the game stored them. The name is still used in reports.</summary>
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
