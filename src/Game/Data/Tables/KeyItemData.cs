/*
 * Builds the table of key items and a second list of them for ordered display or traversal.
 * Creating an instance reads Rows once, which runs CreateItem for each row, and the constructor
 * then filters and sorts the result into keyItemsSorted. CreateItem fills in defaults for whatever
 * a row leaves out, so a row states only what is special about its item. The table keeps the order
 * of the ids, while the sorted list follows the sort values, so an index into one is not valid in
 * the other.
 */
using static Tormalyn.KeyItemId;

namespace Tormalyn;

using static E.Attribs;

/// <summary>The key items, which permanently change the rules of the game for a hero.</summary>
public class KeyItemData
{
    /// <summary>
    /// The casts are needed because CreateItem takes the currency as an int. They are still
    /// compile-time constants, which lets epic serve as a default parameter value. A row with a
    /// price in gold must therefore pass costType: gold explicitly, or its costs count as epic.
    /// </summary>
    const int gold = (int)E.Currency.Gold, epic = (int)E.Currency.Epic;

    /// <summary>
    /// These hints are shared by several rows, so editing one changes the text of each item that
    /// uses it. An item with its own way of being found, such as Epic Key, has its hint written in
    /// the row instead.
    /// </summary>
    const string
        classic = "Find this item in Classic Mode.",
        story = "Find this item in Story Mode.",
        classicOrStory = "Find this item in Classic or Story Mode.",
        goldShop = "Purchase this item in the Gold Shop.",
        anniversary = "Only available from Tormalyn's 1 Year Anniversary.";

    /// <summary>
    /// Filled before the constructor body runs, which is why the constructor can already read it.
    /// Use this array rather than Rows to reach the items of this instance, since Rows makes new
    /// ones.
    /// </summary>
    public KeyItemDef[] keyItemData = Rows;
    /// <summary>
    /// A snapshot taken in the constructor. Later changes to enabled, to sortVal or to the array
    /// above do not add, remove or move entries here.
    /// </summary>
    public List<KeyItemDef> keyItemsSorted;

    /// <summary>
    /// Low sort values come first. OrderBy is stable, so items with equal values keep their table
    /// order: among those with 10, Wanderer's Trinket (id 9) precedes Speaking Stone (id 11). The
    /// enabled flag is not set by CreateItem, so it has the value that KeyItemDef gives it.
    /// </summary>
    public KeyItemData() => keyItemsSorted = [.. keyItemData.Where(item => item.enabled).OrderBy(item => item.sortVal)];

    /// <summary>
    /// Each read builds a new array with newly created items. The rows stand in id order from 0 to
    /// 25, so the position of a row equals its id: World Map is at index 14. Add a new row at the
    /// end, with the next id, to keep this true. Item names come from KeyItemId and attribute names
    /// from E.Attribs.
    /// </summary>
    static KeyItemDef[] Rows =>
    [
        //         id                  name                  sort  how to find the item, and its effect
        CreateItem(EpicWallet,         "Epic Wallet",          50, "Find this item in Hero Mode.", "Allows you to hold up to [value] epic coins.",
            values: [1500, 1500, 3000, 4500, 6000, 7500, 9000, 10500, 12000, 13500, 15000],
            costs: [1, 2500, 5000, 10000, 15000, 25000, 40000, 60000, 80000, 100000], costType: gold,
            upgradeText: "Raises the limit to [value] epic coins."),
        CreateItem(Leash,              "Leash",                20, classicOrStory, "Unlocks pets to aid you in battle."),
        CreateItem(EpicKey,            "Epic Key",             50, "Defeat the Lich to find this item.", "Unlocks epic items for sale in the shop."),
        CreateItem(PetWhistle,         "Pet Whistle",          60, "Find this item in Hero or Story Mode.", "Allows you to control your pet's actions in battle.", canToggle: true),
        CreateItem(MedallionOfXP,      "Medallion of XP",     180, goldShop,       "Doubles your player XP earned."),
        CreateItem(ShieldOfFavor,      "Shield of Favor",     190, goldShop,       "Removes ads after area complete."),
        CreateItem(AncientGrimoire,    "Ancient Grimoire",     70, story,          "Allows spells to be increased to level 10.", costs: [50000, 1], costType: gold, level: 1),
        CreateItem(GladiatorsCoin,     "Gladiator's Coin",     30, classicOrStory, "Unlocks Gladiator's Gift bonus. Acquire gear to increase its power!"),
        CreateItem(SorcerorsMark,      "Sorceror's Mark",      40, classicOrStory, "Unlocks Sorceror's Surplus bonus. Upgrade spells to increase its power!"),
        CreateItem(WanderersTrinket,   "Wanderer's Trinket",   10, classicOrStory, "Unlocks Wanderer's Wealth bonus. Play on consecutive days to increase your stamina!"),
        CreateItem(PhilosophersStone,  "Philosopher's Stone", 200, goldShop,       "Doubles Dozu Voded earned playing Hero Mode."),
        CreateItem(SpeakingStone,      "Speaking Stone",       10, story,          "Allows Grandpa's Tips in Story Mode.", canToggle: true, showsTip: false),
        CreateItem(HPPotRecipe,        "HP Pot Recipe",        80, story,          "Increases effectiveness of HP Potions by 25%.", attribs: [(HPPotionBonus, 0.25f)], costs: [500000, 1], costType: gold, level: 1),
        CreateItem(MPPotRecipe,        "MP Pot Recipe",        90, story,          "Increases effectiveness of MP Potions by 25%.", attribs: [(ManaPotionBonus, 0.25f)], costs: [500000, 1], costType: gold, level: 1),
        CreateItem(WorldMap,           "World Map",             5, classic,        "Unlocks Story Mode. Play stages, challenges and mini-games!"),
        CreateItem(GhostsLantern,      "Ghost's Lantern",     100, story,          "This item's purpose is a mystery. Was it important to someone?"),
        CreateItem(GoblinKingPlush,    "Goblin King Plush",   150, story,          "This toy boosts your Damage by 10% in Goblin Hills areas.", attribs: [(AreaBonus0, 0.1f)]),
        CreateItem(SpecialInvitation,  "Special Invitation",   15, story,          "Unlocks Challenge Tickets for playing mini-games and challenges."),
        CreateItem(ExplorersCompass,   "Explorer's Compass",  150, "Complete Story Mode to obtain this item.", "Grants a permanent boost to HP and MP.", attribs: [(MaxHP, 20), (MaxMana, 10)]),
        CreateItem(LegendsBadge,       "Legend's Badge",      150, "Reach Level 60 to obtain this item.", "Allows you to reset your progress to earn Legend Levels and Perk points!"),
        CreateItem(QuestScroll,        "Quest Scroll",          9, classic,        "Quests Unlocked! You will now receive Daily Quests!"),
        CreateItem(FairysBlessing,     "Fairy's Blessing",     20, classic,        "Gives you the opportunity to revive if you fall in battle."),
        CreateItem(RuneTablet,         "Rune Tablet",          20, classic,        "Grants the ability to equip runestones."),
        CreateItem(StatueOfVell,       "Statue of Vell",       10, anniversary,    "This statue would look great in your front yard!", showsTip: false),
        CreateItem(DerivavirAdornment, "Derivavir Adornment",  10, anniversary,    "This Key Item will alter the appearance of your Derivavir.", canToggle: true, showsTip: false),
        CreateItem(SwordAdornment,     "Sword Adornment",      10, anniversary,    "This Key Item will alter the appearance of your Charge Attack.", canToggle: true, showsTip: false),
    ];

    /// <summary>
    /// Creates a key item. By default, it has one level, costs nothing and shows a tip when the hero finds it.
    /// </summary>
    static KeyItemDef CreateItem(
        int id, string name, int sortValue, string findText, string desc, int[]? values = null, int[]? costs = null,
        int costType = epic, int level = -1, string upgradeText = "", bool canToggle = false, bool showsTip = true,
        (E.Attribs, float)[]? attribs = null)
    {
        // Null stands for an omitted list, as an array can't be a default parameter value. Only
        // null is replaced, so an empty list passed by a row would stay empty. The defaults are
        // created per call, so items do not share them.
        var item = new KeyItemDef(id, name, desc, values ?? [0, 1], costs ?? [0, 10], costType, level)
        {
            sortVal = sortValue,
            findText = findText,
            upgradeText = upgradeText,
            canToggle = canToggle,
            shouldShowTip = showsTip,
        };
        // Without attributes the loop does nothing. Values are assigned, not added, so a repeated
        // attribute would keep its last value. Explorer's Compass gets 20 at MaxHP and 10 at
        // MaxMana, while Goblin King Plush stores its 10% as the fraction 0.1.
        foreach (var (attrib, value) in attribs ?? []) item.attribs[(int)attrib] = value;
        return item;
    }
}
