namespace Tormalyn;

/// <summary>Constants for the whole game: feature switches, prices, limits and paths.</summary>
public static partial class GameDetails
{
    public const string GameName = "Tormalyn", CurrentVersion = "2.9.29";

    public static readonly bool EnviroEventsEnabled = true, UseEventWarningText = true;
    public static readonly bool UsingLootDrops = true;

    /// <summary>If true, the damage of all hits in a frame is added up and applied together.</summary>
    public static readonly bool UseAccumDamage = true, UseEnemyDamageStack = true;

    // Ads: which rewards the player can get for watching one, and the hero's level from which full-screen ads are
    // shown.
    public static readonly bool deathAdForHeal = true, watchAdForGold = true, watchAdForPetOrb = true;
    public static readonly bool watchAdForTickets = true;
    public const int adPlayerLevelThreshold = 15;
    public const float onCompleteBonusAdGoldMultiplier = 1;

    /// <summary>Timeout in milliseconds.</summary>
    public const int kInternetConnectionCheckTimeout = 5000;

    // Heroes and pets.
    public const int maxLevel = 199, respecCost = 100;
    public const int dailyDungeonAvailableAtLevel = 10, questLevelFactor = 10;
    public const int legendMinLevel = 60, legendLevelIncrement = 10, legendPerkPointIncrement = 3;
    public const int playerRevivePopUpTime = 10;
    public const float petXPDistanceModifier = 0.25f, petDelayedSpawnTime = 2.5f;

    /// <summary>Fraction by which the enemies' damage grows each time the levels of a run start again.</summary>
    public const float loopDamageGrowth = 0.15f;

    // The chests and the fountain in the daily dungeon.
    public const int chestSlots = 3, firstChestCost = 1000, secondChestCost = 2500;
    public const int fountainShowChance = 100, firstLegendaryChance = 25;
    public static readonly int[] fountainChance1 = [0, 1, 2], fountainChance2 = [0, 2, 1], fountainChance3 = [1, 0, 2];
    public static readonly int[] fountainChance4 = [1, 2, 0], fountainChance5 = [2, 0, 1], fountainChance6 = [2, 1, 0];
    public static readonly int[] fountainChoices = [0, 1, 2, 3, 4, 5], fountainChances = [90, 50, 8, 8, 2, 2];

    // All images are made for this screen size. The game always draws at this size, so images are never scaled.
    public const int assetResWidth = 1536, assetResHeight = 2048;
    public const float assetToScale = 1;
    public static float GetAutoScale() => assetToScale;

    public const string PATH_SOUNDS = "Sounds/", PATH_POPUPS = "UI/Popups/";
    public const string PREFABPATH_SPELLS = "Prefabs/Spells/Spell_", PREFABPATH_USEITEMS = "Prefabs/UseItems/UseItem_";

    // The game no longer uses these values.
    public const int DailyDungeonTestNum = 4, adGameOverRate = 4, adAreaCompleteRate = 2;
    public const int questAvailableAtLevel = 4, artEnvironments = 14;
    public const bool ShouldReportMetrics = true, PathFindingEnabled = false, UseShortNumString = false;

    // The lengths of lists that are saved with the heroes.
    public const int attribCount = 145, statusEffectCount = 4, buttonClickCounter = 4, metricTrackers = 12;

    // The offers on the four tabs of the premium shop. The server's settings can replace them.
    public static readonly int[] shopTab0IDs = [1, 18, 19, 20, 21], shopTab1IDs = [6, 7, 8, 10, 11, 12];
    public static readonly int[] shopTab2IDs = [4, 5, 9], shopTab3IDs = [28, 29, 30];
    public static readonly int[] shopUnlockLevels = [0, 3, 5];
    public static readonly int[] legendaryUpgradeAmount = [0, 1000, 1500, 2000, 2500, 3500, 4500, 5500, 6500, 7500];

    /// <summary>Ids of the gear that a new hero wears, indexed by <see cref="E.GearTypes"/>. -1 means none.</summary>
    public static readonly int[] startingGear = [0, 50, -1, 36];

    /// <summary>
    /// Ids of the map nodes in the order in which they are played: the hero's house, and then each area with a camp at
    /// its end.
    /// </summary>
    public static readonly int[] mapNodePath =
    [
        1, 2, 3, 4, 5, 6, 54, 7, 8, 9, 10, 11, 12, 55, 13, 14, 15, 16, 17, 18, 19, 56, 20, 21, 22, 23, 24, 25, 26, 27,
        57, 28, 29, 30, 31, 32, 33, 34, 35, 58, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45,
    ];

    /// <summary>The experience that a hero needs for the next level. Index 0 is for level 1.</summary>
    public static readonly int[] xpLevels = CreateXPLevels();

    static int[] CreateXPLevels()
    {
        const int levelCount = 200, lastGrowingIndex = 123, indexOfLevel99 = 98;
        int[] xp = new int[levelCount];
        xp[0] = 15;
        xp[1] = 65;
        xp[2] = 125;
        xp[3] = 185;
        for (int i = 4; i <= lastGrowingIndex; i++) xp[i] = xp[i - 1] + 75 + 15 * (i - 4);
        for (int i = lastGrowingIndex + 1; i < levelCount; i++) xp[i] = xp[lastGrowingIndex];

        // Intended: a hero of level 99 needs more experience for the next level than a hero of level 100 or 101.
        xp[indexOfLevel99] = 77500;
        return xp;
    }

    public static bool isDebug => Dbg.IsDebug;
    public static bool isIOS => Device.Platform == Platform.Apple;
    public static bool isAndroid => Device.Platform == Platform.Android;

    public static string GetAttribText(E.Attribs attrib) => attribBonusText[(int)attrib];
}
