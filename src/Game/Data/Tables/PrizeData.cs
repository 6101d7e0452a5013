/*
 * Builds the prize table once per instance, in the constructor. Small factory methods such as
 * Item, Gear and Gold turn each row into a PrizeDef, and AddPrizes then gives the whole group its
 * title and repeat flag and stores each prize in the slot of its id. The groups follow the
 * occasions on which prizes are won and not the ids, so the ids of one group are often scattered.
 * Together the groups fill each slot from 0 to 302 exactly once, and PrizeId names some of these
 * slots.
 */
namespace Tormalyn;

/// <summary>
/// The table of all prizes. The prizes of a group share the title of their popup, and whether they can be won again.
/// </summary>
public class PrizeData
{
    /// <summary>
    /// Readable names for the second argument of AddPrizes. The value ends up in
    /// awardedMultipleTimes, which is why once is false.
    /// </summary>
    const bool once = false, repeatable = true;

    /// <summary>
    /// The index is the prize id, so the length must be the highest id plus one: 302 + 1 = 303. A
    /// prize with id 303 needs a longer array, or the constructor throws. The field is readonly,
    /// but the entries can still be changed, as the end of the constructor does.
    /// </summary>
    public readonly PrizeDef[] data = new PrizeDef[303];

    /// <summary>
    /// The groups can be added in any order because no id occurs twice, but the last statement
    /// changes prize 139 and so must come after the group that adds it. Take care when extending a
    /// Gold row, since it uses up consecutive ids. Gold(7, 40, 50, 60) fills 7 to 9. A fourth
    /// amount would take id 10, and the key item with that id, added later, would silently replace
    /// it.
    /// </summary>
    public PrizeData()
    {
        // Prizes for scores: first for archery, and then for the six challenges. Boss Rush also has the first three
        // prizes.
        AddPrizes("New Prize!", once,
        [
            Item(0,           "Snowball x 10",           25, 10, score: 250),
            Item(1,           "Shuriken x 5",            19, 5,  score: 750),
            Item(2,           "Throwing Axes x 3",       34, 3,  score: 1250),
            Item(3,           "Dagger Fan x 2",          48, 2,  score: 1750),
            Item(102,         "Bombs x 5",               20, 5,  score: 100),
            Item(103,         "Fireball Scroll x 3",     36, 3,  score: 750),
            Item(104,         "Elixir x 1",              4,      score: 5000),
            Item(105,         "Skill Point Potion x 1",  21,     score: 10000),
            Gear(106,         "Goblin's Toolkit",        94,     score: 15000),
            Item(107,         "Poison Ampule x 10",      38, 10, score: 300),
            Item(108,         "Mega Bomb x 2",           23, 2,  score: 1000),
            Item(109,         "Pet Treat x 5",           26, 5,  score: 3000),
            Item(110,         "Lightning Scroll x 2",    41, 2,  score: 4000),
            Gear(111,         "Venom Gland",             116,    score: 6000),
            Item(112,         "Holy Gel x 2",            14, 2,  score: 1000),
            Item(113,         "Bomb Brigade x 2",        44, 2,  score: 3000),
            Item(114,         "Colossus Potion x 3",     37, 3,  score: 5000),
            Item(115,         "Magic Ticket x 2",        33, 2,  score: 7500),
            Gear(116,         "Yeti Pelt",               117,    score: 10000),
            Item(117,         "Latte x 2",               30, 2,  score: 1000),
            Item(118,         "Throwing Axes x 4",       34, 4,  score: 3000),
            Item(119,         "Gourmet Pet Treat x 3",   43, 3,  score: 5000),
            Item(120,         "Magical Apple x 2",       22, 2,  score: 7500),
            Gear(121,         "Skull Pendant",           118,    score: 10000),
            GoldWithText(122, "500 Gold",                2000,   score: 3000),
            GoldWithText(123, "1000 Gold",               2500,   score: 4000),
            GoldWithText(124, "1500 Gold",               3000,   score: 5000),
            GoldWithText(125, "2000 Gold",               3500,   score: 6000),
            Unlock(126,       "Ghost Knight Epic Spell", 20,     score: 7000),
            GoldWithText(127, "500 Gold",                3000,   score: 3500),
            GoldWithText(128, "1000 Gold",               4000,   score: 4500),
            GoldWithText(129, "1500 Gold",               5000,   score: 5500),
            GoldWithText(130, "2000 Gold",               6000,   score: 6500),
            GoldWithText(131, "7000 Gold",               7000,   score: 7500),
            GoldWithText(132, "100 Gold",                100,    score: 250),
            GoldWithText(133, "200 Gold",                200,    score: 750),
            GoldWithText(134, "300 Gold",                300,    score: 1250),
            GoldWithText(135, "500 Gold",                500,    score: 1750),
            Item(136,         "Star Chunk",              11,     score: 2000),
        ]);

        // Prizes for completing a level
        AddPrizes("First Time Bonus!", once,
        [
            .. Gold(7, 40, 50, 60), Tickets(11, 5),
            .. Gold(18, 100, 110, 120, 130, 140), Tickets(23, 5),
            .. Gold(30, 180, 190, 200, 220, 250, 300), Tickets(36, 5),
            .. Gold(44, 400, 410, 430, 450, 460, 480, 500), Tickets(51, 5),
            .. Gold(60, 600, 625, 650, 675, 700, 750, 800), Tickets(67, 5),
            .. Gold(76, 1000, 1500, 2000, 2500, 3000, 3500, 4000, 4500, 5000), Tickets(85, 5),
            Item(96,  "Knight's Draught x 1", 27),
            Item(101, "Elixir x 1",           4),
            Item(137, "Warrior's Drink x 1",  1),
        ]);

        // Five separate prizes with the same content. Their ids are not consecutive, 6 and then 97
        // to 100, so each one is written out.
        AddPrizes("Area Complete Bonus!", once,
        [
            Tickets(6, 5), Tickets(97, 5), Tickets(98, 5), Tickets(99, 5), Tickets(100, 5),
        ]);

        // These rows fill the id ranges left free between the rows of the first time bonus, such
        // as 13 to 17 and 24 to 28. The last row has ten amounts and ends at 86 + 9 = 95. An
        // eleventh would overwrite prize 96, the Knight's Draught, which was added before.
        AddPrizes("Master Bonus!", once,
        [
            .. Gold(13, 70, 80, 90, 100, 150),
            .. Gold(24, 125, 135, 145, 155, 165),
            .. Gold(37, 250, 300, 350, 400, 450, 500, 600),
            .. Gold(52, 500, 550, 600, 650, 700, 750, 800, 850),
            .. Gold(68, 700, 800, 900, 1000, 1100, 1500, 3000, 5000),
            .. Gold(86, 2000, 2500, 3000, 3500, 4000, 4500, 5000, 5500, 6000, 10000),
        ]);

        // Prizes for completing the master level of a stage five times. Some give more gold than their text says.
        AddPrizes("Mastered Bonus!", once,
        [
            .. Gold(195, 140, 160, 180, 200),
            Item(199,         "Elixir x 1",              4),
            .. Gold(200, 150, 170, 190, 210, 230),
            Item(205,         "Knight's Draught x 1",    27),
            .. Gold(206, 275, 350, 375, 450, 500, 550),
            Item(212,         "Warlock's Tonic x 1",     28),
            GoldWithText(213, "275 Gold",                500),
            GoldWithText(214, "275 Gold",                550),
            GoldWithText(215, "350 Gold",                600),
            GoldWithText(216, "375 Gold",                650),
            GoldWithText(217, "450 Gold",                700),
            GoldWithText(218, "500 Gold",                750),
            GoldWithText(219, "550 Gold",                800),
            Item(220,         "Knight's Soul Shard x 1", 45),
            GoldWithText(221, "275 Gold",                700),
            GoldWithText(222, "275 Gold",                800),
            GoldWithText(223, "350 Gold",                900),
            GoldWithText(224, "375 Gold",                1000),
            GoldWithText(225, "450 Gold",                1100),
            GoldWithText(226, "500 Gold",                1500),
            GoldWithText(227, "550 Gold",                3000),
            Item(228,         "Star Chunk x 1",          11),
            .. Gold(229, 2000, 2500, 3000, 3500, 4000, 4500, 5000, 5500, 6000),
            Item(238,         "Megalixir x 1",           40),
        ]);

        // This prize is won by score like those of the first group, but it needs a title of its
        // own and therefore its own call. The 4 is the prize id and the 16 is the id of the key
        // item.
        AddPrizes("You won a Key Item!", once,
        [
            KeyItem(4, "Goblin King Plush", 16, score: 2000),
        ]);

        // Prizes for reaching a map node
        AddPrizes("You got a Key Item!", once,
        [
            KeyItem(5,  "Speaking Stone",     11),
            KeyItem(10, "Special Invitation", 17),
            KeyItem(29, "Ghost's Lantern",    15),
        ]);

        // A group can mix types of prizes, since it shares only the title and the flag. The unlock
        // id 21 is the same number as specialUnlockID of the ghost in PetData, so the two must be
        // changed together.
        AddPrizes("CONGRATS!", once,
        [
            KeyItem(12, "Ancient Grimoire", 6),
            Unlock(139, "Ghost Unlocked!",  21),
        ]);

        // The 4 is PetId.Ghost. This is the prize whose popup announces the ghost, because the
        // popup of prize 139 is turned off at the end.
        AddPrizes("You got a new Pet!", once,
        [
            Pet(138, "Ghost Pet", 4),
        ]);

        // The title is the same as that of the consolation prizes below, but these can be won only
        // once, so they need a separate call.
        AddPrizes("New Prize!", once,
        [
            Tickets(140, 10),
            Item(141,   "Knight's Soul Shard x 3", 45, 3),
            Unlock(142, "Hydra Epic Spell",        22),
        ]);

        // Consolation prizes
        AddPrizes("New Prize!", repeatable,
        [
            Item(143, "Antidote",             16),
            Item(144, "Antidote x 2",         16, 2),
            Item(145, "Snowball x 2",         25, 2),
            Item(146, "Snowball x 5",         25, 5),
            Item(147, "HP Potion",            0),
            Item(148, "HP Potion x 2",        0, 2),
            Item(149, "MP Potion",            2),
            Item(150, "MP Potion x 2",        2, 2),
            Item(151, "Armor Polish",         6),
            Item(152, "NRG Drink",            7),
            Item(153, "Clover Cookie",        9),
            Item(154, "Bomb x 4",             20, 4),
            Item(155, "Pet Treat x 2",        26, 2),
            Item(156, "Latte",                30),
            Item(157, "Poison Ampule x 2",    38, 2),
            Item(158, "Shuriken x 2",         19, 2),
            .. Gold(159, 100, 250),
            Item(161, "NRG Drink x 2",        7, 2),
            Item(162, "Clover Cookie x 2",    9, 2),
            Item(163, "Warrior's Drink",      1),
            Item(164, "Mage's Juice",         3),
            Item(165, "Grindstone x 2",       5, 2),
            Item(166, "Smoke Bomb x 5",       8, 5),
            Item(167, "Hourglass",            10),
            Item(168, "Funky Mushroom",       15),
            Item(169, "Barrier Scroll",       32),
            Item(171, "Recover Scroll",       35),
            Item(172, "Fireball Scroll",      36),
            Item(174, "Lightning Scroll",     41),
            Item(175, "Bomb Brigade",         44),
            Item(176, "Funky Mushroom x 2",   15, 2),
            Item(177, "Barrier Scroll x 2",   32, 2),
            Item(178, "Elixir",               4),
            Item(179, "Holy Gel",             14),
            Item(180, "Magical Apple",        22),
            Item(181, "Mega Bomb",            23),
            Item(182, "Throwing Axes x 5",    34, 5),
            Item(183, "Holy Bomb",            29),
            Item(184, "Colossus Potion",      37),
            Item(185, "Bomb Brigade x 3",     44, 3),
            Item(186, "Mega Bomb x 3",        23, 3),
            Item(187, "Holy Gel x 3",         14, 3),
            Item(188, "Dagger Fan x 2",       48, 2),
            Item(189, "Doom Skull x 3",       24, 3),
            Item(190, "Holy Bomb x 2",        29, 2),
            Item(192, "Chance Scroll x 2",    46, 2),
            Item(193, "Knight's Draught",     27),
            Item(194, "Warlock's Tonic",      28),
            Item(240, "Fireball Scroll x 2",  36, 2),
            Item(241, "Recover Scroll x 2",   35, 2),
            Item(242, "Latte x 2",            30, 2),
            .. Gold(243, 150),
            Item(244, "Magic Missile Scroll", 31),
            Item(245, "Hourglass x 2",        10, 2),
            Item(246, "Enchant Scroll",       42),
            .. Gold(247, 300, 500, 750),
        ]);

        // These ids lie in gaps between the ids of the repeatable group above: 170, 173 and 191
        // are surrounded by consolation prizes. An id range such as 143 to 194 therefore holds
        // both kinds, and only awardedMultipleTimes tells them apart.
        AddPrizes("New Prize!", once,
        [
            Item(170, "Magic Missile Scroll x 2", 31, 2),
            Item(173, "Enchant Scroll x 2",       42, 2),
            Item(191, "Skill Point Potion",       21),
            .. Gold(239, 5000),
        ]);

        // The ids 250 to 254 are LoginDay1 to LoginDay5 in PrizeId, so the id of a row decides
        // which day it belongs to. Gold with a single amount creates just one prize.
        AddPrizes("Daily Login Prize!", repeatable,
        [
            .. Gold(250, 500),
            Item(251, "3 x Warrior's Drink", 1, 3),
            Item(252, "5 x Throwing Axes",   34, 5),
            Item(253, "Elixir",              4),
            Item(254, "Skill Point Potion",  21),
        ]);

        // Five amounts fill the ids 255 to 259. A sixth would land on 260, where the next group
        // would replace it with its first prize.
        AddPrizes("Login Streak Bonus!", repeatable,
        [
            .. Gold(255, 500, 1000, 1500, 2000, 2500),
        ]);

        // Prizes in the daily dungeon, in the order of E.OtherPrizes
        AddPrizes("You reached a milestone!", repeatable,
        [
            Item(260,            "2 x Warlock's Tonic",     28, 2),
            Item(261,            "2 x Warrior's Drink",     1, 2),
            Item(262,            "5 x Throwing Axes",       34, 5),
            Item(263,            "Elixir",                  4),
            Item(264,            "Skill Point Potion",      21),
            .. Gold(265, 5000, 15000),
            Coins(267,           "500 Dozu Voded",          500),
            Coins(268,           "250 Dozu Voded",          250),
            Orbs(269,            "10 Pet Orbs",             10),
            Orbs(270,            "15 Pet Orbs",             15),
            TicketsWithText(271, "10 Challenge Tickets",    10),
            TicketsWithText(272, "5 Challenge Tickets",     5),
            Item(273,            "Megalixir",               40),
            Item(274,            "2 x Lightning Scroll",    41, 2),
            Item(275,            "3 x Bomb Brigade",        44, 3),
            Item(276,            "2 x Doom Skull",          24, 2),
            Item(277,            "4 x Magical Apple",       22, 4),
            Item(278,            "5 x Pet Treat",           26, 5),
            Item(279,            "2 x Knight's Soul Shard", 45, 2),
            Item(280,            "5 x Holy Bomb",           29, 5),
        ]);

        // Prizes of the fountain in the daily dungeon
        AddPrizes("You've received a gift!", repeatable,
        [
            Item(281,         "10 x Throwing Axes",     34, 10),
            XP(282,           "1000 XP",                1000),
            Item(283,         "10 x Warriors Drink",    1, 10),
            Item(284,         "10 x Mages Juice",       3, 10),
            Item(285,         "5 x Knights Draught",    27, 5),
            Item(286,         "5 x Warlocks Tonic",     28, 5),
            GoldWithText(287, "25,000 Gold",            25000),
            XP(288,           "3000 XP",                3000),
            Gear(289,         "Raptor Talon",           120),
            Gear(290,         "Cat's Eye Band",         121),
            Gear(291,         "Dragoon Casque",         122),
            Gear(292,         "Blessed Vestments",      123),
            Gear(293,         "Ghost Knight's Sabre",   124),
            Gear(294,         "Hydra's Fang",           125),
            Gear(295,         "Staff of Wither",        126),
            Gear(296,         "Blade of Sagas",         127),
            Gear(297,         "Knife of Fates",         128),
            Gear(298,         "Reckoning Wand",         129),
            Item(299,         "4 x Skill Point Potion", 21, 4),
            Item(300,         "4 x Charged Relic",      39, 4),
            Item(301,         "2 x Megalixir",          40, 2),
            XP(302,           "10,000 XP",              10000),
        ]);

        // The ghost has another prize with a popup, so this one shows none.
        data[139].showPopup = false;
    }

    /// <summary>
    /// Completes the prizes of one group and puts them into the table. The factory methods set
    /// neither the title nor the repeat flag, so a prize has to pass through here to get them. It
    /// changes the given objects themselves and stores those same objects.
    /// </summary>
    void AddPrizes(string title, bool isRepeatable, PrizeDef[] prizes)
    {
        // The order of the prizes in the list has no effect, because the slot comes from the id of
        // each prize.
        foreach (var prize in prizes)
        {
            // The title is kept in each prize, so code that has only the prize can show its popup
            // without knowing the group.
            prize.popupTitle = title;
            // The flag depends on the group and not on the type: the gold of prize 159 can be won
            // again, but the gold of prize 239 can't.
            prize.awardedMultipleTimes = isRepeatable;
            // A second prize with the same id replaces the first one without an error, so ids must
            // be unique. An id outside 0 to 302 throws an IndexOutOfRangeException.
            data[prize.id] = prize;
        }
    }

    /// <summary>
    /// Creates a prize for each amount. The first one gets the given id, and the others the following ids.
    /// </summary>
    static IEnumerable<PrizeDef> Gold(int firstId, params int[] amounts) =>
        amounts.Select((amount, i) => GoldWithText(firstId + i, $"{amount} Gold", amount));

    /// <summary>
    /// Creates a prize of gold with its own text. Intended: some texts name a different amount, but no screen shows
    /// these texts.
    /// </summary>
    static PrizeDef GoldWithText(int id, string text, int amount, int score = 0) =>
        new(id, score, PrizeTypes.Gold, amount, text);

    /// <summary>
    /// Derives the text from the amount, so the two can't differ: Tickets(6, 5) gives "Challenge
    /// Tickets x 5".
    /// </summary>
    static PrizeDef Tickets(int id, int amount) =>
        TicketsWithText(id, $"Challenge Tickets x {amount}", amount);

    /// <summary>
    /// For rows that word their text differently, such as "10 Challenge Tickets". Nothing compares
    /// the text with the amount, so change both together.
    /// </summary>
    static PrizeDef TicketsWithText(int id, string text, int amount) =>
        new(id, scoreRequired: 0, PrizeTypes.ChallengeTickets, amount, text);

    /// <summary>
    /// The type is EpicCoins, although the texts in the table call this currency Dozu Voded.
    /// </summary>
    static PrizeDef Coins(int id, string text, int amount) =>
        new(id, scoreRequired: 0, PrizeTypes.EpicCoins, amount, text);

    /// <summary>
    /// Like the other currencies, the amount takes the place in the constructor where an item has
    /// its id.
    /// </summary>
    static PrizeDef Orbs(int id, string text, int amount) =>
        new(id, scoreRequired: 0, PrizeTypes.PetOrbs, amount, text);

    /// <summary>
    /// The text is fixed and not formatted from the amount, so "10,000 XP" has its separator
    /// written by hand beside the amount 10000.
    /// </summary>
    static PrizeDef XP(int id, string text, int amount) =>
        new(id, scoreRequired: 0, PrizeTypes.XP, amount, text);

    /// <summary>
    /// The constructor's fourth argument holds the item id here, so the number of items goes into
    /// quantity instead. Item(0, "Snowball x 10", 25, 10, score: 250) is prize 0, which gives item
    /// 25 ten times for a score of 250. Without a quantity it gives one. Rows with a score but no
    /// quantity must name the score, or it would be taken as the quantity.
    /// </summary>
    static PrizeDef Item(int id, string text, int itemId, int quantity = 1, int score = 0) =>
        new(id, score, PrizeTypes.Item, itemId, text) { quantity = quantity };

    /// <summary>
    /// Takes no quantity, so a number after the gear id is the score. Gear ids are separate from
    /// prize ids: prize 106 gives gear 94.
    /// </summary>
    static PrizeDef Gear(int id, string text, int gearId, int score = 0) =>
        new(id, score, PrizeTypes.Gear, gearId, text);

    /// <summary>
    /// The score stays 0 for key items that are not won by score, such as those for reaching a map
    /// node.
    /// </summary>
    static PrizeDef KeyItem(int id, string text, int keyItemId, int score = 0) =>
        new(id, score, PrizeTypes.KeyItem, keyItemId, text);

    /// <summary>
    /// The unlock id is stored with the type SpecialUnlock, which keeps it apart from item or gear
    /// ids with the same number: 21 is also the id of the Skill Point Potion.
    /// </summary>
    static PrizeDef Unlock(int id, string text, int unlockId, int score = 0) =>
        new(id, score, PrizeTypes.SpecialUnlock, unlockId, text);

    /// <summary>
    /// The pet id is one of the numbers in PetId. There is no score parameter, so a pet can't be
    /// given a required score here.
    /// </summary>
    static PrizeDef Pet(int id, string text, int petId) => new(id, scoreRequired: 0, PrizeTypes.Pet, petId, text);
}
