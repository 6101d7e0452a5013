using static Tormalyn.E.LootItemTypes;

namespace Tormalyn.Content;

/// <summary>
/// The items that defeated enemies drop. On average, the hero gets a useful item once a minute and a chest every one or
/// two runs. Legendary chests are very rare.
/// </summary>
static class EnemyDrops
{
    // The tables have the ids 0 and 3 to 11, which are used in the enemy data. The promotion tables are only used if
    // the game's settings refer to them.
    static readonly string[] names =
    [
        "Cursed ghosts", "Promotion: runes", "Promotion: chests",
        "Enemies", "Bosses", "The Lich's hoard", "Rare monsters",
        "First bosses", "Strong bosses", "Last bosses",
    ];

    static readonly Drop[] rows =
    [
        //                     ghosts  runes chests | enemies bosses Lich  rare | first strong last
        new(None,                8600,   970,   985,  9400,   10,    0,   30,     50,    42,  30),
        new(HPVial,               200,     0,     0,   140,    0,    0,    0,      0,     0,   0),
        new(ManaVial,             200,     0,     0,   110,    0,    0,    0,      0,     0,   0),
        new(HPPotion,             200,     0,     0,    70,   25,    0,   12,      0,     0,   0),
        new(ManaPot,              200,     0,     0,    60,   20,    0,   12,      0,     0,   0),
        new(Antidote,               0,     0,     0,    40,    0,    0,    0,      0,     0,   0),
        new(Snowball,               0,     0,     0,    25,    0,    0,    0,      0,     0,   0),
        new(Bomb,                  60,     0,     0,    30,   15,    0,    8,      0,     0,   0),
        new(SmokeBomb,             60,     0,     0,    15,    0,    0,    6,      0,     0,   0),
        new(PetTreat,               0,     0,     0,    15,    8,    0,    8,      0,     0,   0),
        new(RecoverScroll,        120,     0,     0,    10,    5,    0,    4,      0,     0,   0),
        new(BarrierScroll,        100,     0,     0,     8,    5,    0,    4,      0,     0,   0),
        new(MagicMissileScroll,     0,     0,     0,     8,    5,    0,    4,      0,     0,   0),
        new(WarriorsDrink,          0,     0,     0,     2,   10,    0,    6,      0,     0,   0),
        new(MagesJuice,             0,     0,     0,     2,   10,    0,    6,      0,     0,   0),
        new(Elixir,                 0,     0,     0,     0,    2,   25,    1,      0,     0,   0),
        new(KnightsSoulShard,       0,     0,     0,     0,    1,   20,    1,      0,     0,   0),
        new(StarChunk,              0,     0,     0,     0,    1,   20,    1,      0,     0,   0),
        new(LightningScroll,        0,     0,     0,     0,    1,   20,    1,      0,     0,   0),
        new(Megalixir,              0,     0,     0,     0,    0,    5,    0,      0,     0,   0),
        new(RuneCommon,           220,    27,     0,    28,    0,    0,   10,     12,    16,  18),
        new(RuneEpic,              40,     3,     0,     2,    0,   10,    1,      1,     3,   8),
        new(LootChestTier1,         0,     0,    12,    28,    0,    0,    8,     32,    25,  14),
        new(LootChestTier2,         0,     0,     3,     6,    0,    0,    2,      5,    13,  26),
        new(LootChestTier3,         0,     0,     0,     1,    0,    0,    0,      0,     1,   4),
    ];

    /// <summary>Additional items during the winter holidays.</summary>
    static readonly Drop[] holidayRows =
    [
        new(Snowball,             300,     0,     0,   150,   10,    0,   12,      0,     0,   0),
        new(LootChestTier1,         0,     0,     5,     8,    0,    0,    2,      8,     6,   4),
    ];

    public static IEnumerable<LootTable> CreateTables(bool isHoliday)
    {
        Drop[] allRows = isHoliday ? [.. rows, .. holidayRows] : rows;
        List<LootTable> tables = [.. Drop.CreateTables(TableType.Enemy, names, allRows)];

        // The id of a table is its index. Ids 1 and 2 aren't used, so they get empty tables.
        tables.InsertRange(1, [CreateEmptyTable(), CreateEmptyTable()]);

        // These are the two promotion tables.
        tables[3].type = TableType.Promo;
        tables[4].type = TableType.Promo;
        return tables;
    }

    static LootTable CreateEmptyTable() =>
        new()
        {
            name = "Vacant",
            items = [new() { type = None, itemWeight = 1, itemPercent = 100 }],
            chances = [1],
        };
}
