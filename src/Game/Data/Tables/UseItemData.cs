/*
 * Holds the table of usable items and a second, sorted list for display. Rows builds the items
 * through CreateItem, which turns the columns into properties and passes the main numbers on to
 * SetProps. The field initializer reads Rows once per UseItemData object, and only then does the
 * constructor filter and sort the result into sortedItems. So useItemData contains every item,
 * while sortedItems leaves out those that are not enabled. The currency of an item decides its
 * place in that list before its sort value does. The list is not filtered or sorted again when an
 * item changes later.
 */
using static Tormalyn.ItemId;

namespace Tormalyn;

/// <summary>The items that the hero can use during a run.</summary>
public class UseItemData
{
    /// <summary>
    /// Short names for the currency column, cast because costType is an int. The value -1 marks
    /// items without a currency, which are the three Gems of XP. Those rows still have a cost, such
    /// as 9999, so the cost alone does not tell whether an item can be bought, and costType has to
    /// be checked as well. Since costType is also the first sort key, -1 places the gems ahead of a
    /// currency whose number is 0 or higher.
    /// </summary>
    const int gold = (int)E.Currency.Gold, epic = (int)E.Currency.Epic, notSold = -1;

    /// <summary>
    /// Rows creates a new array and new items each time it is read, so two UseItemData objects do
    /// not share their items. This initializer runs before the body of the constructor, which needs
    /// the array to build sortedItems. The field can be assigned again, but sortedItems would then
    /// still show the old selection, so code that replaces one has to rebuild the other.
    /// </summary>
    public UseItemDef[] useItemData = Rows;

    /// <summary>The available items in the order of the shops and of the hero's bag.</summary>
    public List<UseItemDef> sortedItems;

    /// <summary>
    /// The filter drops items created with isListed: false, such as Magic Accordian. The rest is
    /// grouped by currency and then ordered by sortVal. Gold items thus begin with HP Vial (10), HP
    /// Potion (20), Warrior's Drink (30) and Knight's Draught (40), although their rows lie far
    /// apart. The sort is stable, so equal keys keep the order of the table: Water Skin, Sun Stone,
    /// Sacred Charm and Spirit Stone all cost gold and have 236, and they appear in this order.
    /// Sort values compete only within a currency, so Doom Skull and Snowball can both have 320.
    /// </summary>
    public UseItemData() => sortedItems =
    [
        .. useItemData.Where(item => item.enabled).OrderBy(item => item.costType).ThenBy(item => item.sortVal),
    ];

    /// <summary>
    /// Neighbouring columns are plain numbers, so two swapped ones often still compile. HP Potion
    /// reads as cost 100, cooldown 15, value 25, duration 0 and sort value 20. The unit of value
    /// depends on the item: it is HP for HP Potion, points of Luck for Good Luck Serum, and a
    /// factor for Enchanted Torch, where 0.9 means 10% less damage. Descriptions with [value] refer
    /// to this number, but others write it out, as Latte does with 50, and must be edited by hand
    /// when it changes. Gaps between sort values leave room for new items: Antidote has 125,
    /// between 120 and 130.
    /// </summary>
    static UseItemDef[] Rows =>
    [
        //         id                  name                    currency, cost, cooldown, value, duration, sort value, description
        CreateItem(HPPotion,           "HP Potion",            gold,      100, 15,    25,  0,  20, "Restores [value] HP.", effect: "fxHeal"),
        CreateItem(WarriorsDrink,      "Warrior's Drink",      gold,      500, 20,   100,  0,  30, "Restores [value] HP.", effect: "fxHeal"),
        CreateItem(ManaPot,            "Mana Pot",             gold,      100, 15,    25,  0,  60, "Restores [value] Mana.", effect: "fxMana"),
        CreateItem(MagesJuice,         "Mage's Juice",         gold,      500, 20,    50,  0,  70, "Restores [value] Mana.", effect: "fxMana"),
        CreateItem(Elixir,             "Elixir",               gold,     2500, 45,   100,  0, 100, "Restores [value] HP and Mana.", effect: "fxBuff", canBeDuped: false),
        CreateItem(GrindStone,         "Grind Stone",          gold,      100, 15, 0.25f, 10, 190, "Boosts damage for a short time.", effect: "fxBeams"),
        CreateItem(ArmorPolish,        "Armor Polish",         gold,       50, 15, 0.25f, 10, 130, "Boosts defense for a short time.", effect: "fxBeams"),
        CreateItem(NRGDrink,           "NRG Drink",            gold,       50, 15, 0.25f, 10, 150, "Boosts move and attack speed temporarily.", effect: "fxBeams"),
        CreateItem(SmokeBomb,          "Smoke Bomb",           gold,      100, 15,    50, 10, 210, "Boosts dodge for a short time."),
        CreateItem(CloverCookie,       "Clover Cookie",        gold,       50,  5,    25, 10, 140, "Boosts luck for a short time.", effect: "fxBeams"),
        CreateItem(Hourglass,          "Hourglass",            gold,      100, 15,     0, 10, 200, "Slows all enemies for a short time.", effect: "fxBeams"),
        CreateItem(StarChunk,          "Star Chunk",           gold,     2500, 15,   500,  0, 300, "Summons the comets from above.", effect: "fxBeamsGold", canBeDuped: false),
        CreateItem(TastyBait,          "Tasty Bait",           gold,     1000, 60,     1,  0, 370, "Lures a rare monster.", effect: "fxBeamsPurple", canBeDuped: false),
        CreateItem(MagicAccordian,     "Magic Accordian",      gold,     5000, 60,     1,  0, 380, "Whisks you away to a secret area. Mysterious!", canBeDuped: false, isListed: false),
        CreateItem(HolyGel,            "Holy Gel",             gold,     1000, 60,     0,  5, 220, "Grants invincibility for a short time.", effect: "fxBeamsGold"),
        CreateItem(FunkyMushroom,      "Funky Mushroom",       gold,      500, 30,     0, 15, 180, "Om nom nom... urgh, I feel kinda funny.", effect: "fxBeamsPurple"),
        CreateItem(Antidote,           "Antidote",             gold,       25,  5,     1,  0, 125, "Removes a status ailment.", effect: "fxBeams"),
        CreateItem(HPVial,             "HP Vial",              gold,       10, 10,    10,  0,  10, "Restores [value] HP.", effect: "fxHeal"),
        CreateItem(ManaVial,           "Mana Vial",            gold,       10, 10,    10,  0,  50, "Restores [value] Mana.", effect: "fxMana"),
        CreateItem(Shuriken,           "Shuriken",             gold,      500,  5,   500,  2, 330, "Tosses a shuriken. Pow!", effect: "fxBurst"),
        CreateItem(Bomb,               "Bomb",                 gold,      100,  2,   100,  0, 260, "Tosses a bomb. Boom!"),
        CreateItem(SkillPointPot,      "Skill Point Pot",      epic,      500,  5,     1,  0, 390, "Increases Skill Points by 1.", effect: "fxBeamsGold", canBeDuped: false),
        CreateItem(MagicalApple,       "Magical Apple",        gold,     3500, 30,   200,  0, 110, "Restores [value] HP or Mana, whichever is lower.", effect: "fxBuff", canBeDuped: false),
        CreateItem(MegaBomb,           "Mega Bomb",            gold,     1000, 10,   500,  0, 280, "Tosses a larger bomb. Mega-boom!"),
        CreateItem(DoomSkull,          "Doom Skull",           epic,      150, 30,  2500,  0, 320, "A wave of dark, magical skulls of doom that obliterates your enemies.", canBeDuped: false),
        CreateItem(Snowball,           "Snowball",             gold,       25,  1,    50,  0, 320, "Fires a frosty projectile at a random foe. Splat!"),
        CreateItem(PetTreat,           "Pet Treat",            gold,      100,  5,     1,  0, 160, "This tasty snack will trigger your pet ability.", canBeDuped: false),
        CreateItem(KnightsDraught,     "Knight's Draught",     gold,     2000, 40,   200,  0,  40, "Restores [value] HP.", effect: "fxHeal"),
        CreateItem(WarlocksTonic,      "Warlock's Tonic",      gold,     2000, 40,   100,  0,  80, "Restores [value] Mana.", effect: "fxMana"),
        CreateItem(HolyBomb,           "Holy Bomb",            epic,      150, 20,  5000,  0, 330, "Epic boom! Protective eyewear is suggested.", canBeDuped: false),
        CreateItem(Latte,              "Latte",                gold,     1000, 20,    50,  0,  90, "This spicy, hot beverage restores 50 points of HP and MP.", effect: "fxBuff", canBeDuped: false),
        CreateItem(MagicMissileScroll, "Magic Missile Scroll", gold,      250,  1,     1,  0, 420, "Casts a single-use Magic Missile spell.", effect: "fxBuff", canBeDuped: false),
        CreateItem(BarrierScroll,      "Barrier Scroll",       gold,      250, 10,     1,  0, 410, "Casts a single-use Barrier spell.", effect: "fxBuff", canBeDuped: false),
        CreateItem(MagicTicket,        "Magic Ticket",         gold,     2000, 10,     1,  0, 230, "Tearing this ticket resets all spell cooldowns.", effect: "fxMagicTicket"),
        CreateItem(ThrowingAxes,       "Throwing Axes",        gold,     1500, 10,     1,  0, 340, "Throws three axes to wound multiple targets.", values: [3, 250, 750]),
        CreateItem(RecoverScroll,      "Recover Scroll",       gold,      200,  5,     1,  0, 400, "Casts a single-use Recover spell.", effect: "fxBuff", canBeDuped: false),
        CreateItem(FireballScroll,     "Fireball Scroll",      gold,      500,  5,     1,  0, 450, "Casts a single-use Fireball spell.", effect: "fxBuff", canBeDuped: false),
        CreateItem(ColossusPotion,     "Colossus Potion",      epic,       50, 20,    10,  0, 240, "Your hero becomes gigantic for a short time.", values: [10, 100, 1]),
        CreateItem(PoisonAmpule,       "Poison Ampule",        gold,      250,  5,     1,  5, 170, "Briefly adds Poison Damage to your weapon.", values: [10, 1, 15]),
        CreateItem(ChargedRelic,       "Charged Relic",        gold,     5000, 10,     1,  0, 310, "Releases a wave of lightning orbs.", effect: "fxBuff", values: [8, 25, 250, 100], canBeDuped: false),
        CreateItem(Megalixir,          "Megalixir",            gold,    10000, 45,   250,  0, 120, "Restores [value] HP and Mana.", effect: "fxBuff", canBeDuped: false),
        CreateItem(LightningScroll,    "Lightning Scroll",     gold,     2000, 15,     1,  0, 470, "Casts a single-use Lightning spell.", effect: "fxBuff", canBeDuped: false),
        CreateItem(EnchantScroll,      "Enchant Scroll",       gold,      750, 10,     1,  0, 460, "Casts a single-use Enchant spell.", effect: "fxBuff", canBeDuped: false),
        CreateItem(GourmetPetTreat,    "Gourmet Pet Treat",    epic,       50, 30,     1,  0, 250, "This exquisite snack triggers your pet ability 3 times in a row.", canBeDuped: false),
        CreateItem(ItemId.BombBrigade, "Bomb Brigade",         gold,     1000,  1,     1,  0, 270, "Launch an attack of mini-bombs.", values: [20, 100, 300], canBeDuped: false),
        CreateItem(KnightsSoulShard,   "Knight's Soul Shard",  gold,     2000, 45,     1,  0, 290, "Summons a Ghost Knight to fight for you for a short time.", effect: "fxBuff", canBeDuped: false),
        CreateItem(ChanceScroll,       "Chance Scroll",        epic,       25, 10,     1,  0, 235, "Casts a random single-use spell.", canBeDuped: false),
        CreateItem(LuckyCharm,         "Lucky Charm",          gold,     1000,  5,     1,  0, 360, "Increases chances for rare drops in the current area.", effect: "fxBuff", canBeDuped: false, isListed: false),
        CreateItem(DaggerFan,          "Dagger Fan",           epic,       25,  1,     1,  0, 236, "Throws a wave of sharp daggers.", values: [10, 100, 500, 2], canBeDuped: false),
        CreateItem(ApprenticesBow,     "Apprentice's Bow",     gold,     3000, 10,     1,  0, 236, "Fires 3 arrows. Valid until next shop.", values: [3, 300, 400, 2], canBeDuped: false, isListed: false),
        CreateItem(BasicSlingshot,     "Basic Slingshot",      gold,     3000, 10,     1,  0, 236, "Fires mini-bombs. Valid until next shop.", values: [1, 100, 150, 2], canBeDuped: false, isListed: false),
        CreateItem(WoodenBoomerang,    "Wooden Boomerang",     gold,     3000, 10,     1,  0, 236, "Does damage in an arc. Valid until next shop.", values: [1, 250, 350, 2], canBeDuped: false, isListed: false),
        CreateItem(RulebreakersCharm,  "Rulebreaker's Charm",  gold,    15000,  1,     1,  0, 236, "Disables conditions until the next shop.", canBeDuped: false, isListed: false),
        // Intended: the word "unti" is misspelled.
        CreateItem(EnchantedTorch,     "Enchanted Torch",      gold,    10000,  1,  0.9f,  0, 236, "Reduces enemy damage by 10% unti the next shop.", canBeDuped: false, isListed: false),
        CreateItem(QuicksilverShard,   "Quicksilver Shard",    gold,    25000,  1,  0.5f,  0, 236, "Reduces item cooldown by 50% until the next shop.", canBeDuped: false, isListed: false),
        CreateItem(GoodLuckSerum,      "Good Luck Serum",      gold,     5000,  1,    10,  0, 236, "Boosts Luck by 10 until the next shop.", canBeDuped: false, isListed: false),
        CreateItem(ShadowSolution,     "Shadow Solution",      gold,     5000,  1,    10,  0, 236, "Boosts Dodge by 10 until the next shop.", canBeDuped: false, isListed: false),
        CreateItem(FightersRemedy,     "Fighter's Remedy",     gold,     5000,  1,  1.1f,  0, 236, "Boosts Attack by 10% until the next shop.", canBeDuped: false, isListed: false),
        CreateItem(HerosBow,           "Hero's Bow",           epic,      500, 15,     1,  0, 236, "Fires 5 arrows. Valid until next shop.", values: [3, 500, 700, 2], canBeDuped: false, isListed: false),
        CreateItem(HerosSlingshot,     "Hero's Slingshot",     epic,      500, 15,     1,  0, 236, "Fires 3 mini-bombs. Valid until next shop.", values: [1, 100, 150, 2], canBeDuped: false, isListed: false),
        CreateItem(HerosBoomerang,     "Hero's Boomerang",     epic,      500, 15,     1,  0, 236, "Does magic damage in an arc. Valid until next shop.", values: [1, 450, 650, 2], canBeDuped: false, isListed: false),
        CreateItem(WaterSkin,          "Water Skin",           gold,      500, 10,     1,  0, 236, "Reduces heat in Desert Ruins.", effect: "fxBeams", canBeDuped: false),
        CreateItem(WaterOfLife,        "Water of Life",        epic,      500, 40,     1,  0, 236, "Reduces heat and Recovers HP. Valid until next shop.", effect: "fxBeams", canBeDuped: false, isListed: false),
        CreateItem(SunStone,           "Sun Stone",            gold,      500, 40,     1,  0, 236, "Reduces frostbite in the Ice Cavern.", effect: "fxBeams", canBeDuped: false),
        CreateItem(FlameStaff,         "Flame Staff",          gold,     3000, 15,     1,  0, 236, "Shoot fireballs while reducing frostbite. Valid until next shop.", values: [1, 250, 350, 2], canBeDuped: false, isListed: false),
        CreateItem(HerosFlameStaff,    "Hero's Flame Staff",   epic,      500, 15,     1,  0, 236, "Shoot more flames and reduce more frostbite. Valid until next shop.", values: [1, 450, 650, 2], canBeDuped: false, isListed: false),
        // Intended: the Epic and the Legendary Gem of XP give the same amount of experience as this one.
        CreateItem(GemOfXP,            "Gem of XP",            notSold,  9999,  0,     1,  0,   9, "Gain a massive burst of XP.", values: [8, 5000], canBeDuped: false),
        CreateItem(SacredChime,        "Sacred Chime",         gold,     3000, 15,     1,  0, 236, "Calls beams of Holy from the sky. Valid until next shop.", values: [3, 250, 350], canBeDuped: false, isListed: false),
        CreateItem(HerosSacredChime,   "Hero's Sacred Chime",  epic,      500, 15,     1,  0, 236, "Increased amount of Holy Beams. Valid until next shop.", values: [6, 450, 650], canBeDuped: false, isListed: false),
        CreateItem(SacredCharm,        "Sacred Charm",         gold,      500, 15,     1,  0, 236, "Removes a Curse level in the Haunted Cemetery.", effect: "fxBeams", values: [20], canBeDuped: false),
        CreateItem(OrnamentBomb,       "Ornament Bomb",        epic,       50,  5,   250,  0,   2, "Deck the halls with this mighty explosive.", canBeDuped: false),
        // Intended: this drink restores both HP and MP, although the description says only one of them.
        CreateItem(BottleONog,         "Bottle o' Nog",        epic,       75, 30,   100,  0,   2, "This seasonal beverage will restore 100 HP or MP, whichever is lower.", effect: "fxBuff", canBeDuped: false),
        CreateItem(EpicGemOfXP,        "Epic Gem of XP",       notSold, 10000,  0,     1,  0,   9, "Gain a massive burst of XP.", values: [8, 5000], canBeDuped: false),
        CreateItem(LegendaryGemOfXP,   "Legendary Gem of XP",  notSold, 30000,  0,     1,  0,   9, "Gain a massive burst of XP.", values: [8, 5000], canBeDuped: false),
        CreateItem(SpiritStone,        "Spirit Stone",         gold,      500, 15,    10,  0, 236, "Makes you immune to damage from Spirit Animals.", effect: "fxBeams", values: [50], canBeDuped: false),
        CreateItem(WindRod,            "Wind Rod",             gold,      500, 15,     1,  0, 236, "Release a gust of air pushing enemies back. Valid until next shop.", effect: "fxBeams", values: [1, 5, 10, 2], canBeDuped: false, isListed: false),
        CreateItem(HerosWindRod,       "Hero's Wind Rod",      epic,     3000, 15,     1,  0, 236, "Release a larger gust of air pushing enemies back and dealing damage. Valid until next shop.", effect: "fxBeams", values: [1, 20, 50, 2], canBeDuped: false, isListed: false),
    ];

    /// <summary>Creates an item. Its cooldown and duration are in seconds.</summary>
    static UseItemDef CreateItem(
        int id, string name, int costType, int cost, float cooldown, float value, float duration, int sortValue,
        string desc, string effect = "", float[]? values = null, bool canBeDuped = true, bool isListed = true)
    {
        // Optional arguments decide several properties. An item without an effect gets an empty
        // useFXPrefab, but one without extra numbers gets null for values and not an empty array,
        // so code that reads values has to expect null. The length of values differs by item: one
        // number for Sacred Charm, three for Bomb Brigade and four for Charged Relic. isListed
        // becomes enabled, which the constructor tests for sortedItems, and an item with false
        // still remains in useItemData. canBeDuped is true unless the row says otherwise, so a new
        // item that must not be duplicated has to pass false.
        var item = new UseItemDef
        {
            id = id,
            name = name,
            desc = desc,
            costType = costType,
            sortVal = sortValue,
            useFXPrefab = effect,
            values = values,
            canBeDuped = canBeDuped,
            enabled = isListed,
        };
        // These numbers are set by a method of the item, so the object has to exist before they
        // can be stored. The order here is cost, cooldown, value, duration, the same as in the
        // table. The last three are all floats, so the compiler would not notice if two of them
        // changed places: Hourglass, with value 0 and duration 10, would then get a value of 10
        // and no duration. The sort value is not part of this call, because the initializer above
        // has already stored it.
        item.SetProps(0, cost, cooldown, value, duration);
        return item;
    }
}
