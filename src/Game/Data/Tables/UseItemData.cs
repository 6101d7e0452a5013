namespace Tormalyn;

/// What the hero can carry into a run and use up there.
public class UseItemData
{
    const int Gold = (int)E.Currency.Gold, Epic = (int)E.Currency.Epic, NotSold = -1;

    public UseItemDef[] useItemData = Rows;

    /// The items on offer, as the shops and the bag list them.
    public List<UseItemDef> sortedItems;

    public UseItemData() => sortedItems = [.. useItemData.Where(item => item.enabled).OrderBy(item => item.costType).ThenBy(item => item.sortVal)];

    static UseItemDef[] Rows =>
    [
        //   id  name                    paid in  cost  rest  value  lasts  sort  description
        Item( 0, "HP Potion",            Gold,      100, 15,    25,  0,  20, "Restores [value] HP.", fx: "fxHeal"),
        Item( 1, "Warrior's Drink",      Gold,      500, 20,   100,  0,  30, "Restores [value] HP.", fx: "fxHeal"),
        Item( 2, "Mana Pot",             Gold,      100, 15,    25,  0,  60, "Restores [value] Mana.", fx: "fxMana"),
        Item( 3, "Mage's Juice",         Gold,      500, 20,    50,  0,  70, "Restores [value] Mana.", fx: "fxMana"),
        Item( 4, "Elixir",               Gold,     2500, 45,   100,  0, 100, "Restores [value] HP and Mana.", fx: "fxBuff", once: true),
        Item( 5, "Grind Stone",          Gold,      100, 15, 0.25f, 10, 190, "Boosts damage for a short time.", fx: "fxBeams"),
        Item( 6, "Armor Polish",         Gold,       50, 15, 0.25f, 10, 130, "Boosts defense for a short time.", fx: "fxBeams"),
        Item( 7, "NRG Drink",            Gold,       50, 15, 0.25f, 10, 150, "Boosts move and attack speed temporarily.", fx: "fxBeams"),
        Item( 8, "Smoke Bomb",           Gold,      100, 15,    50, 10, 210, "Boosts dodge for a short time."),
        Item( 9, "Clover Cookie",        Gold,       50,  5,    25, 10, 140, "Boosts luck for a short time.", fx: "fxBeams"),
        Item(10, "Hourglass",            Gold,      100, 15,     0, 10, 200, "Slows all enemies for a short time.", fx: "fxBeams"),
        Item(11, "Star Chunk",           Gold,     2500, 15,   500,  0, 300, "Summons the comets from above.", fx: "fxBeamsGold", once: true),
        Item(12, "Tasty Bait",           Gold,     1000, 60,     1,  0, 370, "Lures a rare monster.", fx: "fxBeamsPurple", once: true),
        Item(13, "Magic Accordian",      Gold,     5000, 60,     1,  0, 380, "Whisks you away to a secret area. Mysterious!", once: true, listed: false),
        Item(14, "Holy Gel",             Gold,     1000, 60,     0,  5, 220, "Grants invincibility for a short time.", fx: "fxBeamsGold"),
        Item(15, "Funky Mushroom",       Gold,      500, 30,     0, 15, 180, "Om nom nom... urgh, I feel kinda funny.", fx: "fxBeamsPurple"),
        Item(16, "Antidote",             Gold,       25,  5,     1,  0, 125, "Removes a status ailment.", fx: "fxBeams"),
        Item(17, "HP Vial",              Gold,       10, 10,    10,  0,  10, "Restores [value] HP.", fx: "fxHeal"),
        Item(18, "Mana Vial",            Gold,       10, 10,    10,  0,  50, "Restores [value] Mana.", fx: "fxMana"),
        Item(19, "Shuriken",             Gold,      500,  5,   500,  2, 330, "Tosses a shuriken. Pow!", fx: "fxBurst"),
        Item(20, "Bomb",                 Gold,      100,  2,   100,  0, 260, "Tosses a bomb. Boom!"),
        Item(21, "Skill Point Pot",      Epic,      500,  5,     1,  0, 390, "Increases Skill Points by 1.", fx: "fxBeamsGold", once: true),
        Item(22, "Magical Apple",        Gold,     3500, 30,   200,  0, 110, "Restores [value] HP or Mana, whichever is lower.", fx: "fxBuff", once: true),
        Item(23, "Mega Bomb",            Gold,     1000, 10,   500,  0, 280, "Tosses a larger bomb. Mega-boom!"),
        Item(24, "Doom Skull",           Epic,      150, 30,  2500,  0, 320, "A wave of dark, magical skulls of doom that obliterates your enemies.", once: true),
        Item(25, "Snowball",             Gold,       25,  1,    50,  0, 320, "Fires a frosty projectile at a random foe. Splat!"),
        Item(26, "Pet Treat",            Gold,      100,  5,     1,  0, 160, "This tasty snack will trigger your pet ability.", once: true),
        Item(27, "Knight's Draught",     Gold,     2000, 40,   200,  0,  40, "Restores [value] HP.", fx: "fxHeal"),
        Item(28, "Warlock's Tonic",      Gold,     2000, 40,   100,  0,  80, "Restores [value] Mana.", fx: "fxMana"),
        Item(29, "Holy Bomb",            Epic,      150, 20,  5000,  0, 330, "Epic boom! Protective eyewear is suggested.", once: true),
        Item(30, "Latte",                Gold,     1000, 20,    50,  0,  90, "This spicy, hot beverage restores 50 points of HP and MP.", fx: "fxBuff", once: true),
        Item(31, "Magic Missile Scroll", Gold,      250,  1,     1,  0, 420, "Casts a single-use Magic Missile spell.", fx: "fxBuff", once: true),
        Item(32, "Barrier Scroll",       Gold,      250, 10,     1,  0, 410, "Casts a single-use Barrier spell.", fx: "fxBuff", once: true),
        Item(33, "Magic Ticket",         Gold,     2000, 10,     1,  0, 230, "Tearing this ticket resets all spell cooldowns.", fx: "fxMagicTicket"),
        Item(34, "Throwing Axes",        Gold,     1500, 10,     1,  0, 340, "Throws three axes to wound multiple targets.", values: [3, 250, 750]),
        Item(35, "Recover Scroll",       Gold,      200,  5,     1,  0, 400, "Casts a single-use Recover spell.", fx: "fxBuff", once: true),
        Item(36, "Fireball Scroll",      Gold,      500,  5,     1,  0, 450, "Casts a single-use Fireball spell.", fx: "fxBuff", once: true),
        Item(37, "Colossus Potion",      Epic,       50, 20,    10,  0, 240, "Your hero becomes gigantic for a short time.", values: [10, 100, 1]),
        Item(38, "Poison Ampule",        Gold,      250,  5,     1,  5, 170, "Briefly adds Poison Damage to your weapon.", values: [10, 1, 15]),
        Item(39, "Charged Relic",        Gold,     5000, 10,     1,  0, 310, "Releases a wave of lightning orbs.", fx: "fxBuff", values: [8, 25, 250, 100], once: true),
        Item(40, "Megalixir",            Gold,    10000, 45,   250,  0, 120, "Restores [value] HP and Mana.", fx: "fxBuff", once: true),
        Item(41, "Lightning Scroll",     Gold,     2000, 15,     1,  0, 470, "Casts a single-use Lightning spell.", fx: "fxBuff", once: true),
        Item(42, "Enchant Scroll",       Gold,      750, 10,     1,  0, 460, "Casts a single-use Enchant spell.", fx: "fxBuff", once: true),
        Item(43, "Gourmet Pet Treat",    Epic,       50, 30,     1,  0, 250, "This exquisite snack triggers your pet ability 3 times in a row.", once: true),
        Item(44, "Bomb Brigade",         Gold,     1000,  1,     1,  0, 270, "Launch an attack of mini-bombs.", values: [20, 100, 300], once: true),
        Item(45, "Knight's Soul Shard",  Gold,     2000, 45,     1,  0, 290, "Summons a Ghost Knight to fight for you for a short time.", fx: "fxBuff", once: true),
        Item(46, "Chance Scroll",        Epic,       25, 10,     1,  0, 235, "Casts a random single-use spell.", once: true),
        Item(47, "Lucky Charm",          Gold,     1000,  5,     1,  0, 360, "Increases chances for rare drops in the current area.", fx: "fxBuff", once: true, listed: false),
        Item(48, "Dagger Fan",           Epic,       25,  1,     1,  0, 236, "Throws a wave of sharp daggers.", values: [10, 100, 500, 2], once: true),
        Item(49, "Apprentice's Bow",     Gold,     3000, 10,     1,  0, 236, "Fires 3 arrows. Valid until next shop.", values: [3, 300, 400, 2], once: true, listed: false),
        Item(50, "Basic Slingshot",      Gold,     3000, 10,     1,  0, 236, "Fires mini-bombs. Valid until next shop.", values: [1, 100, 150, 2], once: true, listed: false),
        Item(51, "Wooden Boomerang",     Gold,     3000, 10,     1,  0, 236, "Does damage in an arc. Valid until next shop.", values: [1, 250, 350, 2], once: true, listed: false),
        Item(52, "Rulebreaker's Charm",  Gold,    15000,  1,     1,  0, 236, "Disables conditions until the next shop.", once: true, listed: false),
        Item(53, "Enchanted Torch",      Gold,    10000,  1,  0.9f,  0, 236, "Reduces enemy damage by 10% unti the next shop.", once: true, listed: false),
        Item(54, "Quicksilver Shard",    Gold,    25000,  1,  0.5f,  0, 236, "Reduces item cooldown by 50% until the next shop.", once: true, listed: false),
        Item(55, "Good Luck Serum",      Gold,     5000,  1,    10,  0, 236, "Boosts Luck by 10 until the next shop.", once: true, listed: false),
        Item(56, "Shadow Solution",      Gold,     5000,  1,    10,  0, 236, "Boosts Dodge by 10 until the next shop.", once: true, listed: false),
        Item(57, "Fighter's Remedy",     Gold,     5000,  1,  1.1f,  0, 236, "Boosts Attack by 10% until the next shop.", once: true, listed: false),
        Item(58, "Hero's Bow",           Epic,      500, 15,     1,  0, 236, "Fires 5 arrows. Valid until next shop.", values: [3, 500, 700, 2], once: true, listed: false),
        Item(59, "Hero's Slingshot",     Epic,      500, 15,     1,  0, 236, "Fires 3 mini-bombs. Valid until next shop.", values: [1, 100, 150, 2], once: true, listed: false),
        Item(60, "Hero's Boomerang",     Epic,      500, 15,     1,  0, 236, "Does magic damage in an arc. Valid until next shop.", values: [1, 450, 650, 2], once: true, listed: false),
        Item(61, "Water Skin",           Gold,      500, 10,     1,  0, 236, "Reduces heat in Desert Ruins.", fx: "fxBeams", once: true),
        Item(62, "Water of Life",        Epic,      500, 40,     1,  0, 236, "Reduces heat and Recovers HP. Valid until next shop.", fx: "fxBeams", once: true, listed: false),
        Item(63, "Sun Stone",            Gold,      500, 40,     1,  0, 236, "Reduces frostbite in the Ice Cavern.", fx: "fxBeams", once: true),
        Item(64, "Flame Staff",          Gold,     3000, 15,     1,  0, 236, "Shoot fireballs while reducing frostbite. Valid until next shop.", values: [1, 250, 350, 2], once: true, listed: false),
        Item(65, "Hero's Flame Staff",   Epic,      500, 15,     1,  0, 236, "Shoot more flames and reduce more frostbite. Valid until next shop.", values: [1, 450, 650, 2], once: true, listed: false),
        Item(66, "Gem of XP",            NotSold,  9999,  0,     1,  0,   9, "Gain a massive burst of XP.", values: [8, 5000], once: true),
        Item(67, "Sacred Chime",         Gold,     3000, 15,     1,  0, 236, "Calls beams of Holy from the sky. Valid until next shop.", values: [3, 250, 350], once: true, listed: false),
        Item(68, "Hero's Sacred Chime",  Epic,      500, 15,     1,  0, 236, "Increased amount of Holy Beams. Valid until next shop.", values: [6, 450, 650], once: true, listed: false),
        Item(69, "Sacred Charm",         Gold,      500, 15,     1,  0, 236, "Removes a Curse level in the Haunted Cemetery.", fx: "fxBeams", values: [20], once: true),
        Item(70, "Ornament Bomb",        Epic,       50,  5,   250,  0,   2, "Deck the halls with this mighty explosive.", once: true),
        Item(71, "Bottle o' Nog",        Epic,       75, 30,   100,  0,   2, "This seasonal beverage will restore 100 HP or MP, whichever is lower.", fx: "fxBuff", once: true),
        Item(72, "Epic Gem of XP",       NotSold, 10000,  0,     1,  0,   9, "Gain a massive burst of XP.", values: [8, 5000], once: true),
        Item(73, "Legendary Gem of XP",  NotSold, 30000,  0,     1,  0,   9, "Gain a massive burst of XP.", values: [8, 5000], once: true),
        Item(74, "Spirit Stone",         Gold,      500, 15,    10,  0, 236, "Makes you immune to damage from Spirit Animals.", fx: "fxBeams", values: [50], once: true),
        Item(75, "Wind Rod",             Gold,      500, 15,     1,  0, 236, "Release a gust of air pushing enemies back. Valid until next shop.", fx: "fxBeams", values: [1, 5, 10, 2], once: true, listed: false),
        Item(76, "Hero's Wind Rod",      Epic,     3000, 15,     1,  0, 236, "Release a larger gust of air pushing enemies back and dealing damage. Valid until next shop.", fx: "fxBeams", values: [1, 20, 50, 2], once: true, listed: false),
    ];

    /// `rest` and `lasts` are in seconds. An item that goes `once` is gone after use, however lucky the hero is.
    static UseItemDef Item(int id, string name, int paidIn, int cost, float rest, float value, float lasts, int sort, string desc,
        string fx = "", float[]? values = null, bool once = false, bool listed = true)
    {
        var item = new UseItemDef
        {
            id = id, name = name, desc = desc, costType = paidIn, sortVal = sort,
            useFXPrefab = fx, values = values, canBeDuped = !once, enabled = listed,
        };
        item.SetProps(0, cost, rest, value, lasts);
        return item;
    }
}
