namespace Tormalyn;

/// <summary>What is fixed for the whole game: switches, prices, limits and paths.</summary>
public static partial class GameDetails
{
    public const string GameName = "Tormalyn", CurrentVersion = "2.9.29";

    public static readonly bool EnviroEventsEnabled = true, UseEventWarningText = true;
    public static readonly bool UsingLootDrops = true;

    /// <summary>Hits are gathered and dealt once a frame.</summary>
    public static readonly bool UseAccumDamage = true, UseEnemyDamageStack = true;

    // What an advert may pay for, and when they come by themselves.
    public static readonly bool deathAdForHeal = true, watchAdForGold = true, watchAdForPetOrb = true, watchAdForTickets = true;
    public const int adPlayerLevelThreshold = 15;
    public const float onCompleteBonusAdGoldMultiplier = 1;

    /// <summary>Milliseconds.</summary>
    public const int kInternetConnectionCheckTimeout = 5000;

    // The hero.
    public const int maxLevel = 199, respecCost = 100;
    public const int dailyDungeonAvailableAtLevel = 10, questLevelFactor = 10;
    public const int legendMinLevel = 60, legendLevelIncrement = 10, legendPerkPointIncrement = 3;
    public const int playerRevivePopUpTime = 10;
    public const float petXPDistanceModifier = 0.25f, petDelayedSpawnTime = 2.5f;

    /// <summary>How much harder enemies hit each time a run begins its levels again.</summary>
    public const float loopDamageGrowth = 0.15f;

    // Chests and the fountain of dungeons.
    public const int chestSlots = 3, firstChestCost = 1000, secondChestCost = 2500;
    public const int fountainShowChance = 100, firstLegendaryChance = 25;
    public static readonly int[] fountainChance1 = [0, 1, 2], fountainChance2 = [0, 2, 1], fountainChance3 = [1, 0, 2];
    public static readonly int[] fountainChance4 = [1, 2, 0], fountainChance5 = [2, 0, 1], fountainChance6 = [2, 1, 0];
    public static readonly int[] fountainChoices = [0, 1, 2, 3, 4, 5], fountainChances = [90, 50, 8, 8, 2, 2];

    // The screen that all pictures are made for is the one the game always draws, so nothing is ever scaled.
    public const int assetResWidth = 1536, assetResHeight = 2048;
    public const float assetToScale = 1;
    public static float GetAutoScale() => assetToScale;

    public const string PATH_SOUNDS = "Sounds/", PATH_POPUPS = "UI/Popups/";
    public const string PREFABPATH_SPELLS = "Prefabs/Spells/Spell_", PREFABPATH_USEITEMS = "Prefabs/UseItems/UseItem_";

    // The game has other ways now.
    public const int DailyDungeonTestNum = 4, adGameOverRate = 4, adAreaCompleteRate = 2, questAvailableAtLevel = 4, artEnvironments = 14;
    public const bool ShouldReportMetrics = true, PathFindingEnabled = false, UseShortNumString = false;

    // Lengths of lists.
    public const int attribCount = 145, statusEffectCount = 4, buttonClickCounter = 4, metricTrackers = 12;

    // Offers of the four shelves of the shop, unless the settings name others.
    public static readonly int[] shopTab0IDs = [1, 18, 19, 20, 21], shopTab1IDs = [6, 7, 8, 10, 11, 12],
        shopTab2IDs = [4, 5, 9], shopTab3IDs = [28, 29, 30];
    public static readonly int[] shopUnlockLevels = [0, 3, 5];
    public static readonly int[] legendaryUpgradeAmount = [0, 1000, 1500, 2000, 2500, 3500, 4500, 5500, 6500, 7500];

    /// <summary>By <see cref="E.GearTypes"/>; -1 is nothing.</summary>
    public static readonly int[] startingGear = [0, 50, -1, 36];

    /// <summary>
    /// The places of the map in the order in which they are played: the hero's house, then each area with its camp at
    /// the end.
    /// </summary>
    public static readonly int[] mapNodePath =
    [
        1, 2, 3, 4, 5, 6, 54, 7, 8, 9, 10, 11, 12, 55, 13, 14, 15, 16, 17, 18, 19, 56, 20, 21, 22, 23, 24, 25, 26, 27, 57,
        28, 29, 30, 31, 32, 33, 34, 35, 58, 36, 37, 38, 39, 40, 41, 42, 43, 44, 45,
    ];

    /// <summary>What a hero of each level needs for the next.</summary>
    public static readonly int[] xpLevels = XPLevels();

    static int[] XPLevels()
    {
        const int last = 123;
        int[] levels = new int[200];
        (levels[0], levels[1], levels[2], levels[3]) = (15, 65, 125, 185);
        for (int i = 4; i <= last; i++) levels[i] = levels[i - 1] + 75 + 15 * (i - 4);
        Array.Fill(levels, levels[last], last + 1, levels.Length - last - 1);
        // The one big step before level 100.
        levels[98] = 77500;
        return levels;
    }

    public static bool isDebug => Dbg.IsDebug;
    public static bool isIOS => Device.Platform == Platform.Apple;
    public static bool isAndroid => Device.Platform == Platform.Android;

    public static string GetAttribText(E.Attribs attrib) => attribBonusText[(int)attrib];
}
