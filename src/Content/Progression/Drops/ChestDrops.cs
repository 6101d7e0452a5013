/*
 * Builds the loot tables for chests, pouches and offers from two weight matrices, with one row per
 * item and one column per table. CreateTables picks the normal rows, or those plus the holiday
 * rows, and passes them with the names to Drop.CreateTables, which turns each column into a
 * LootTable. LootTables then puts these tables after the twelve from EnemyDrops and numbers the
 * whole list by index, so the first name here gets id 12. A table added to or removed from
 * EnemyDrops, or a name inserted in the middle here, therefore shifts the ids of the tables after
 * it.
 */
using static Tormalyn.E.LootItemTypes;

namespace Tormalyn.Content;

/// <summary>
/// The contents of chests, pouches and offers. A chest contains most items only once, so that chests differ from each
/// other. Its gold is about as much as the hero earns in a minute, and very valuable items are rare.
/// </summary>
static class ChestDrops
{
    // The tables have the ids 12 to 20, in the order of the chest tiers.
    static readonly string[] names =
    [
        "Common Chest", "Epic Chest", "Legendary Chest", "Small Pouch", "Medium Pouch", "Large Pouch",
        "Epic Pouch", "Tier 1 offer", "Tier 2 offer",
    ];

    /// <summary>
    /// Weights are matched to names by position only. A row with fewer weights than there are names
    /// compiles, but throws an IndexOutOfRangeException when the tables are built, and surplus
    /// weights are ignored. A new table thus needs a name and a weight at the same position in each
    /// row, holidayRows included. Weights count relative to the sum of their column, which needn't
    /// be 100, so a change to one weight shifts the percentages of the whole column.
    /// Drop.ListedOnly adds nothing to that sum: the item is listed with weight 0 and 0 percent,
    /// whereas a 0 here leaves it out.
    /// </summary>
    static readonly Drop[] rows =
    [
        // The items of the first group can be in a chest several times, and all others only once. Each table needs some
        // items of the first group, since a chest could run out of items otherwise.
        //                               chests: common epic legendary | pouches: small medium large epic | offers: first second
        new(RuneCommon,                              50,  60,       10,             40,    45,   50,  50,              50,    50),
        new(RuneEpic,                                 3,  20,       60,              0,     3,    8,  20,               8,    30),
        new(PetOrbs1,                                40,  25,        0,             50,    45,   30,   0,              20,     0),
        new(PetOrbs2,                                 6,  35,       20,              5,    12,   30,  35,              25,    25),
        new(PetOrbs3,                                 0,  12,       45,              0,     2,    6,  25,               8,    35),
        new(Tickets1,                                30,  30,        0,             40,    35,   25,   0,              20,     0),
        new(Tickets2,                                 4,  20,       40,              4,     8,   20,  35,              15,    40),

        new(HPPotion,                               110,   0,        0,            110,    70,    0,   0,               0,     0),
        new(ManaPot,                                110,   0,        0,            110,    70,    0,   0,               0,     0),
        new(Bomb,                                    80,   0,        0,             80,    50,    0,   0,               0,     0),
        new(SmokeBomb,                               60,   0,        0,             60,    40,    0,   0,               0,     0),
        new(PetTreat,                                60,  20,        0,             60,    50,   30,   0,              40,     0),
        new(MagicMissileScroll,                      50,  20,        0,             40,    50,   40,   0,              40,     0),
        new(BarrierScroll,                           50,  30,        0,             40,    50,   40,   0,              40,    20),
        new(WarriorsDrink,                           45,  80,        0,             20,    50,   80,  50,              80,    60),
        new(MagesJuice,                              45,  80,        0,             20,    50,   80,  50,              80,    60),
        new(Shuriken,                                25,  50,        0,             10,    25,   50,  40,              50,    40),
        new(FireballScroll,                          20,  60,       20,             10,    20,   50,  50,              40,    50),
        new(EnchantScroll,                           10,  50,       30,              0,    15,   40,  50,              40,    50),
        new(MegaBomb,                                10,  55,       30,              0,    15,   40,  50,              40,    50),
        new(E.LootItemTypes.BombBrigade,              5,  45,       40,              0,     8,   30,  50,              30,    50),
        new(ThrowingAxes,                             5,  45,       40,              0,     8,   30,  50,              30,    50),
        new(KnightsDraught,                           4,  45,       50,              0,     6,   25,  50,              30,    55),
        new(WarlocksTonic,                            4,  45,       50,              0,     6,   25,  50,              30,    55),
        new(MagicTicket,                              0,  25,       40,              0,     2,   12,  30,              15,    35),
        new(KnightsSoulShard,                         2,  25,       50,              0,     2,   12,  35,              15,    40),
        new(LightningScroll,                          2,  25,       50,              0,     2,   12,  35,              15,    40),
        new(DaggerFan,                                2,  20,       40,              0,     2,   10,  30,              15,    35),
        new(StarChunk,                                1,  18,       50,              0,     1,    8,  30,              10,    35),
        new(MagicalApple,                             1,  18,       50,              0,     1,    8,  30,              10,    35),
        new(Elixir,                                   4,  30,       60,              1,     4,   12,  40,              20,    45),
        new(Megalixir,                                0,   3,       25,              0,     0,    1,   8,               2,    10),
        new(RandUseItem,                             20,  20,        0,             20,    20,   20,  20,              20,    20),
        new(RandTimedBuff,                           12,  45,       70,              5,    15,   35,  60,              30,    70),

        new(Gold250,                                 70,   0,        0,             80,    40,    0,   0,               0,     0),
        new(Gold500,                                 45,   0,        0,             30,    50,   40,   0,              60,     0),
        new(Gold1000,                                15,  70,        0,              5,    20,   50,  40,              50,    40),
        new(Gold1750,                                 5,  45,       30,              0,     5,   20,  40,              25,    50),
        new(Gold2500,                                 2,  25,       50,              0,     2,   10,  30,              10,    50),
        new(Gold3500,                                 0,   8,       40,              0,     0,    3,  15,               4,    25),
        new(Gold5000,                                 0,   3,       30,              0,     0,    1,   6,               1,    15),

        // Chests contain Dozu Voded only if the hero owns the Epic Key.
        new(Epic10,                                  18,  20,        0,             10,    20,   25,   0,              30,     0),
        new(Epic15,                                   8,  25,        0,              3,    10,   20,  25,              25,    20),
        new(Epic25,                                   2,  25,       20,              0,     3,   10,  25,              15,    40),
        new(Epic50,                                   1,  12,       40,              0,     1,    4,  15,               6,    25),
        new(Epic75,                                   0,   4,       30,              0,     0,    1,   6,               2,    12),
        new(Epic150,                                  0,   1,       15,              0,     0,    0,   2,               0,     5),
        new(Epic300,                                  0,   0,        5,              0,     0,    0,   0,               0,     1),
        new(Epic500,                                  0,   0,        1,              0,     0,    0,   0,               0,     0),

        new(RandLegendary,                            1,   8,       20,              0,     1,    3,  10,               3,    15),
        new(GuarenteedRandLegendary,                  0,   0, Drop.ListedOnly,       0,     0,    0,   0,               0,     0),
    ];

    /// <summary>Additional items during the winter holidays, such as presents and winter clothes.</summary>
    static readonly Drop[] holidayRows =
    [
        new(GiftPiece,                               60,  90,       60,             60,    70,   80,  90,              70,    90),
        new(Snowball,                                60,  20,        0,             60,    50,   30,   0,              30,     0),
        new(GearUnlock136,                            0,   1,        4,              0,     0,    1,   2,               1,     2),
        new(GearUnlock137,                            0,   1,        4,              0,     0,    1,   2,               1,     2),
        new(GearUnlock138,                            0,   1,        4,              0,     0,    1,   2,               1,     2),
        new(GearUnlock139,                            0,   1,        4,              0,     0,    1,   2,               1,     2),
        new(GearUnlock140,                            0,   1,        3,              0,     0,    0,   1,               0,     1),
        new(GearUnlock141,                            0,   1,        3,              0,     0,    0,   1,               0,     1),
    ];

    /// <summary>
    /// Holiday rows join the same columns, so they lower the share of the other items although
    /// their weights stay the same. For example, the Small Pouch column sums to 853, which gives
    /// HPPotion 100 * 110 / 853, about 12.9 percent. GiftPiece and Snowball add 60 each, so the sum
    /// becomes 973 and the share about 11.3 percent. Rows aren't merged by item: one that occurs in
    /// both arrays would get two entries in a table. The result is lazy and creates new tables each
    /// time it is enumerated, so a caller that changes them, for instance to set ids, has to copy
    /// them into a list first.
    /// </summary>
    public static IEnumerable<LootTable> CreateTables(bool isHoliday) =>
        Drop.CreateTables(TableType.LootChest, names, isHoliday ? [.. rows, .. holidayRows] : rows);
}
