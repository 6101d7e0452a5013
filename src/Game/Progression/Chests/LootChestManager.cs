/*
 * Builds the fixed data that the rest of LootChestManager looks up by tier: display texts, item
 * counts, waiting times, prices, drop tables and the pools for random items. Init has to run
 * before the lookups, because lootChestDefs and the three type lists are empty until then. A tier
 * is used directly as an index into both lootChestDefs and openingDefs, so the two must keep the
 * same order and length. RollRewards combines GetDefInt and GetLootTableForChest to fill a chest,
 * while the slot code takes waiting times and prices from the definitions.
 */
namespace Tormalyn;

using static LootChest;

/// <summary>Manages loot chests and pouches. This part defines their tiers.</summary>
public static partial class LootChestManager
{
    /// <summary>The definition of each <see cref="LootChestTier"/>.</summary>
    public static List<LootChest> lootChestDefs = [];

    /// <summary>Gear that chests don't contain if the hero already owns it.</summary>
    public static List<E.LootItemTypes> removeIfOwnedGear = [];

    /// <summary>The items that a random legendary item or a random consumable can turn into.</summary>
    public static List<E.LootItemTypes> randLegendaryTypes = [], randUseItemTypes = [];

    /// <summary>
    /// The index of a tier's drop table, the sprite of its opening animation, and the metric that is reported when it
    /// is opened.
    /// </summary>
    readonly record struct OpeningDef(int DropTableIndex, string Sprite, E.MetricType? Metric = null);

    /// <summary>The opening data of each <see cref="LootChestTier"/>.</summary>
    static readonly OpeningDef[] openingDefs =
    [
        new(12, "lootChest_Icon_0_0", E.MetricType.OpenedLootChestTier1),
        new(13, "lootChest_Icon_1_0", E.MetricType.OpenedLootChestTier2),
        new(14, "lootChest_Icon_2_0", E.MetricType.OpenedLootChestTier3),
        new(15, "lootSack_0"),
        new(16, "lootSack_1"),
        new(17, "lootSack_2"),
        new(18, "lootSack_3"),
        new(19, "lootChest_Icon_0_0", E.MetricType.OpenedIAPLootChestTier1),
        new(20, "lootChest_Icon_1_0", E.MetricType.OpenedIAPLootChestTier2),
        new(0, "lootchest_icon_3_0"),
        new(0, "lootchest_icon_4_0"),
        new(13, "lootchest_icon_4_0"),
    ];

    public static void Init()
    {
        // The position of a row decides its tier, so inserting or moving one shifts the meaning of
        // the tiers after it. The hours and item counts inside the descriptions are plain text and
        // have to be changed together with the numbers.
        lootChestDefs =
        [
            // Name, description, icon, minimum and maximum number of items, hours to wait, price for opening early
            CreateDef("Common Chest",     "Contains [00ff00]3-4[-] good items. Ready in 1 hr",    "lootChest_0_Icon",   3, 4, 1, 500),
            CreateDef("Epic Chest",       "Contains [00ff00]5-6[-] better items. Ready in 6hrs",  "lootChest_1_Icon",   5, 6, 6, 1500),
            CreateDef("Legendary Chest",  "Contains [00ff00]4-5[-] items, with a guaranteed Legendary. [00ff00]Ready Now![-]", "lootChest_2_Icon", 4, 5, 0, 3000),
            CreateDef("Small Pouch",      "Contains [00ff00]2-3[-] items.",                       "icon_Sack_0",        2, 3),
            CreateDef("Medium Pouch",     "Contains [00ff00]3-4[-] items.",                       "icon_Sack_1",        3, 4),
            CreateDef("Large Pouch",      "Contains [00ff00]4-5[-] items.",                       "icon_Sack_2",        4, 5),
            CreateDef("Epic Pouch",       "Contains [00ff00]5-6 [-]items.",                       "icon_Sack_3",        5, 6),
            CreateDef("Tier 1 IAP Chest", "May Contain Ok Items",                                 "lootChest_0_Icon",   2, 4),
            CreateDef("Tier 2 IAP Chest", "May Contain Ok Items",                                 "lootChest_1_Icon",   5, 6),
            CreateDef("BonusBoxMini",     "May Contain Ok Items",                                 "lootChest_1_Icon",   5, 6),
            CreateDef("BonusBoxMega",     "May Contain Ok Items",                                 "lootChest_1_Icon",   5, 6),
            CreateDef("VIP Chest",        "Contains VIP Items",                                   "lootChest_vip_Icon", 5, 6),
        ];
        // Storing the position as the tier lets a definition itself be passed to the overloads
        // that take a LootChest.
        for (int i = 0; i < lootChestDefs.Count; i++) lootChestDefs[i].tier = (LootChestTier)i;

        // Both ends of these ranges are included. ExcludeOwnedGear checks this list before a chest
        // is rolled; the other two lists are what RandLegendary and RandUseItem are replaced from.
        removeIfOwnedGear = GetTypesBetween(E.LootItemTypes.GearUnlock136, E.LootItemTypes.GearUnlock141);
        randLegendaryTypes = GetTypesBetween(E.LootItemTypes.GearUnlock120, E.LootItemTypes.GearUnlock134);
        randUseItemTypes = GetTypesBetween(E.LootItemTypes.HPPotion, E.LootItemTypes.SunStone);
    }

    /// <summary>
    /// The cost is the price at the full waiting time, and GetCurPrice scales it down. An Epic
    /// Chest with 3 of its 6 hours left costs 1500 * 0.5 = 750. Pouches keep the defaults of 0
    /// because HandleUse opens them directly, without a chest slot.
    /// </summary>
    static LootChest CreateDef(string name, string desc, string icon, int rollsMin, int rollsMax,
        int hours = 0, int cost = 0) => new()
        {
            name = name,
            desc = desc,
            icon = icon,
            rollsMin = rollsMin,
            rollsMax = rollsMax,
            hoursUnilOpenable = hours,
            costAtMaxHours = cost,
        };

    /// <summary>
    /// Compares numeric enum values, so numbers without a defined member are skipped, and a new
    /// member inside a range joins the list automatically.
    /// </summary>
    static List<E.LootItemTypes> GetTypesBetween(E.LootItemTypes first, E.LootItemTypes last) =>
        [.. Enum.GetValues<E.LootItemTypes>().Where(type => type >= first && type <= last).Order()];

    public static LootChest GetDefOfTier(LootChestTier tier) => lootChestDefs[(int)tier];

    public static string GetDefString(LootChestTier tier, DefValues value)
    {
        var def = GetDefOfTier(tier);
        // descMinusEnding cuts after the first period: "Contains [00ff00]3-4[-] good items. Ready
        // in 1 hr" loses "Ready in 1 hr". Without a period, IndexOf returns -1 and the result is
        // empty. Values that aren't texts also give an empty string.
        return value switch
        {
            DefValues.name => def.name,
            DefValues.desc => def.desc,
            DefValues.descMinusEnding => def.desc[..(def.desc.IndexOf('.') + 1)],
            DefValues.icon => def.icon,
            _ => "",
        };
    }

    public static string GetDefString(LootChest? chest, DefValues value) =>
        chest is null ? "" : GetDefString(chest.tier, value);

    public static int GetDefInt(LootChestTier tier, DefValues value)
    {
        var def = GetDefOfTier(tier);
        // RollAmount is random on each call, so a caller that needs a stable count must keep the
        // result. The upper bound is exclusive, hence the + 1: 3 and 4 become Range(3, 5), which
        // gives 3 or 4.
        return value switch
        {
            DefValues.rollsMin => def.rollsMin,
            DefValues.rollsMax => def.rollsMax,
            DefValues.hoursUnilOpenable => def.hoursUnilOpenable,
            DefValues.costAtMaxHours => def.costAtMaxHours,
            DefValues.RollAmount => Rng.Range(def.rollsMin, def.rollsMax + 1),
            _ => 0,
        };
    }

    /// <summary>
    /// With 0 for a missing chest, GetCurPrice also comes out as 0.
    /// </summary>
    public static int GetDefInt(LootChest? chest, DefValues value) => chest is null ? 0 : GetDefInt(chest.tier, value);

    public static string GetOpenAnimation(LootChestTier tier) => openingDefs[(int)tier].Sprite;

    /// <summary>
    /// Returns null for a tier outside openingDefs or while no drop tables are loaded. RollRewards
    /// passes the null on, and RewardPlayer then returns false so that the chest is kept. Tiers can
    /// share a table: the Epic Chest and the VIP Chest both use 13.
    /// </summary>
    public static LootTable? GetLootTableForChest(LootChestTier tier)
    {
        bool isValidTier = tier >= 0 && (int)tier < openingDefs.Length;
        return isValidTier ? Game.curDropTables?.GetTableOfId(openingDefs[(int)tier].DropTableIndex) : null;
    }
}
