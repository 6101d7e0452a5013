using static Tormalyn.KeyItemId;

namespace Tormalyn;

using static E.Attribs;

/// <summary>The key items, which permanently change the rules of the game for a hero.</summary>
public class KeyItemData
{
    const int Gold = (int)E.Currency.Gold, Epic = (int)E.Currency.Epic;

    const string
        Classic = "Find this item in Classic Mode.",
        Story = "Find this item in Story Mode.",
        ClassicOrStory = "Find this item in Classic or Story Mode.",
        GoldShop = "Purchase this item in the Gold Shop.",
        Anniversary = "Only available from Tormalyn's 1 Year Anniversary.";

    public KeyItemDef[] keyItemData = Rows;
    public List<KeyItemDef> keyItemsSorted;

    public KeyItemData() => keyItemsSorted = [.. keyItemData.Where(item => item.enabled).OrderBy(item => item.sortVal)];

    static KeyItemDef[] Rows =>
    [
        //   id                  name                  sort  how to find the item, and its effect
        Item(EpicWallet,         "Epic Wallet",          50, "Find this item in Hero Mode.", "Allows you to hold up to [value] epic coins.",
            values: [1500, 1500, 3000, 4500, 6000, 7500, 9000, 10500, 12000, 13500, 15000],
            costs: [1, 2500, 5000, 10000, 15000, 25000, 40000, 60000, 80000, 100000], costType: Gold,
            upgradeText: "Raises the limit to [value] epic coins."),
        Item(Leash,              "Leash",                20, ClassicOrStory, "Unlocks pets to aid you in battle."),
        Item(EpicKey,            "Epic Key",             50, "Defeat the Lich to find this item.", "Unlocks epic items for sale in the shop."),
        Item(PetWhistle,         "Pet Whistle",          60, "Find this item in Hero or Story Mode.", "Allows you to control your pet's actions in battle.", canToggle: true),
        Item(MedallionOfXP,      "Medallion of XP",     180, GoldShop,       "Doubles your player XP earned."),
        Item(ShieldOfFavor,      "Shield of Favor",     190, GoldShop,       "Removes ads after area complete."),
        Item(AncientGrimoire,    "Ancient Grimoire",     70, Story,          "Allows spells to be increased to level 10.", costs: [50000, 1], costType: Gold, level: 1),
        Item(GladiatorsCoin,     "Gladiator's Coin",     30, ClassicOrStory, "Unlocks Gladiator's Gift bonus. Acquire gear to increase its power!"),
        Item(SorcerorsMark,      "Sorceror's Mark",      40, ClassicOrStory, "Unlocks Sorceror's Surplus bonus. Upgrade spells to increase its power!"),
        Item(WanderersTrinket,   "Wanderer's Trinket",   10, ClassicOrStory, "Unlocks Wanderer's Wealth bonus. Play on consecutive days to increase your stamina!"),
        Item(PhilosophersStone,  "Philosopher's Stone", 200, GoldShop,       "Doubles Dozu Voded earned playing Hero Mode."),
        Item(SpeakingStone,      "Speaking Stone",       10, Story,          "Allows Grandpa's Tips in Story Mode.", canToggle: true, showsTip: false),
        Item(HPPotRecipe,        "HP Pot Recipe",        80, Story,          "Increases effectiveness of HP Potions by 25%.", attribs: [(HPPotionBonus, 0.25f)], costs: [500000, 1], costType: Gold, level: 1),
        Item(MPPotRecipe,        "MP Pot Recipe",        90, Story,          "Increases effectiveness of MP Potions by 25%.", attribs: [(ManaPotionBonus, 0.25f)], costs: [500000, 1], costType: Gold, level: 1),
        Item(WorldMap,           "World Map",             5, Classic,        "Unlocks Story Mode. Play stages, challenges and mini-games!"),
        Item(GhostsLantern,      "Ghost's Lantern",     100, Story,          "This item's purpose is a mystery. Was it important to someone?"),
        Item(GoblinKingPlush,    "Goblin King Plush",   150, Story,          "This toy boosts your Damage by 10% in Goblin Hills areas.", attribs: [(AreaBonus0, 0.1f)]),
        Item(SpecialInvitation,  "Special Invitation",   15, Story,          "Unlocks Challenge Tickets for playing mini-games and challenges."),
        Item(ExplorersCompass,   "Explorer's Compass",  150, "Complete Story Mode to obtain this item.", "Grants a permanent boost to HP and MP.", attribs: [(MaxHP, 20), (MaxMana, 10)]),
        Item(LegendsBadge,       "Legend's Badge",      150, "Reach Level 60 to obtain this item.", "Allows you to reset your progress to earn Legend Levels and Perk points!"),
        Item(QuestScroll,        "Quest Scroll",          9, Classic,        "Quests Unlocked! You will now receive Daily Quests!"),
        Item(FairysBlessing,     "Fairy's Blessing",     20, Classic,        "Gives you the opportunity to revive if you fall in battle."),
        Item(RuneTablet,         "Rune Tablet",          20, Classic,        "Grants the ability to equip runestones."),
        Item(StatueOfVell,       "Statue of Vell",       10, Anniversary,    "This statue would look great in your front yard!", showsTip: false),
        Item(DerivavirAdornment, "Derivavir Adornment",  10, Anniversary,    "This Key Item will alter the appearance of your Derivavir.", canToggle: true, showsTip: false),
        Item(SwordAdornment,     "Sword Adornment",      10, Anniversary,    "This Key Item will alter the appearance of your Charge Attack.", canToggle: true, showsTip: false),
    ];

    /// <summary>
    /// Creates a key item. By default, it has one level, costs nothing and shows a tip when the hero finds it.
    /// </summary>
    static KeyItemDef Item(
        int id, string name, int sortValue, string findText, string desc, int[]? values = null, int[]? costs = null,
        int costType = Epic, int level = -1, string upgradeText = "", bool canToggle = false, bool showsTip = true,
        (E.Attribs, float)[]? attribs = null)
    {
        var item = new KeyItemDef(id, name, desc, values ?? [0, 1], costs ?? [0, 10], costType, level)
        {
            sortVal = sortValue,
            findText = findText,
            upgradeText = upgradeText,
            canToggle = canToggle,
            shouldShowTip = showsTip,
        };
        foreach (var (attrib, value) in attribs ?? []) item.attribs[(int)attrib] = value;
        return item;
    }
}
