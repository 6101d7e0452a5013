/*
 * Follows loot from the drop table files to the hero. The first tests check the content of the
 * shipped tables and the odds of a roll, the next ones the rules that decide whether a table
 * applies and what HandleLootDrop does with the result. The last ones cover loading, where
 * Game.LoadUpLootTables replaces Game.curDropTables or keeps it after an error. Tests of
 * HandleLootDrop first give the tables one known entry, which takes chance out of the result.
 */
using Tormalyn;
using static Tormalyn.E.LootItemTypes;

namespace Tests.Progression;

public class LootDropTests : LootTestBase
{
    /// <summary>Returns a goblin with these drop tables.</summary>
    static BattleObjectDef CreateEnemy(params int[] tableIds)
    {
        // The table ids are set on a copy, so the goblin in the shared game data keeps its own.
        var definition = BattleObjectDef.CopyDef(Game.Data.battleObjects.battleObjectData[(int)E.Enemies.Goblin]);
        definition.lootTableIds = tableIds;
        return definition;
    }

    /// <summary>
    /// Items and chances are parallel: the chance at an index is the weight of the item at the same
    /// index, so both need the same length.
    /// </summary>
    static LootTable CreateTable(params (E.LootItemTypes Type, int Chance)[] items) => new()
    {
        items = [.. items.Select(item => new Item { type = item.Type })],
        chances = [.. items.Select(item => item.Chance)],
    };

    [Theory]
    [InlineData("LootTable/DropTables_0"), InlineData("LootTable/DropTables_Holiday")]
    public void Drop_tables_contain_only_items_that_enemies_or_chests_can_give(string path)
    {
        var drops = XMLUtil.LoadXMLAsFromResources<DropTables>(path)!;
        // Twelve tables for enemies and at least nine for chests. Their positions carry meaning,
        // so a new table must not be inserted among the first twelve.
        Assert.True(drops.tables.Count >= 21);
        Assert.All(drops.tables, table => Assert.Equal(table.items.Count, table.chances.Length));

        // The first twelve tables are for enemies, the others are for chests.
        Assert.All(drops.tables.Take(12).SelectMany(table => table.items),
            item => Assert.True(item.type
                is < RuneCommon or RuneCommon or RuneEpic or LootChestTier1 or LootChestTier2 or LootChestTier3));
        Assert.All(drops.tables.Skip(12).SelectMany(table => table.items),
            item => Assert.False(item.type is None or LootChestTier1 or LootChestTier2 or LootChestTier3));
        // A table for chests has to start with a common rune whose chance is above zero. Keep this
        // entry first when editing the files.
        Assert.All(drops.tables.Skip(12),
            table => Assert.True(table.items[0].type == RuneCommon && table.chances[0] > 0));
        Assert.Equal(1, drops.tables[14].items.Count(item => item.type == GuarenteedRandLegendary));
    }

    [Fact]
    public void Enemies_drop_common_chests_more_often_than_legendary_ones()
    {
        // The rarest chest sets the number of kills: its range of 0.00003 to 0.0003 means 6 to 60
        // finds in 200,000 kills. Fewer kills would make the test fail by chance.
        const int kills = 200_000;
        var table = Game.curDropTables!.tables[5];
        var found = new List<Item>();
        // This overload adds to the list only if something drops, so most kills leave it
        // unchanged: 4 to 8 finds are expected in 100 kills.
        for (int i = 0; i < kills; i++) DropTables.TableRoll(table, found);
        Assert.InRange(found.Count / (float)kills, 0.04f, 0.08f);
        Assert.InRange(found.Count(item => item.type == LootChestTier1) / (float)kills, 0.002f, 0.004f);
        Assert.InRange(found.Count(item => item.type == LootChestTier3) / (float)kills, 0.00003f, 0.0003f);
    }

    [Fact]
    public void Higher_gift_chance_makes_chests_more_likely()
    {
        const int rolls = 40_000;
        Game.PlayerM.usingFinalAttribValues = true;
        (int GiftChance, int Weight, int IncreasedWeight)[] chestWeights =
            [(0, 1, 1), (50, 10, 15), (25, 2, 2), (25, 6, 8)];
        // The gift chance raises the weight by that percentage, and halves are rounded to the even
        // number: 10 becomes 15 at 50%, while at 25% 2 becomes 2.5 and then 2, and 6 becomes 7.5
        // and then 8.
        foreach (var (giftChance, weight, increasedWeight) in chestWeights)
        {
            Game.PlayerM.finalAttribValues[E.Attribs.GiftChance] = giftChance;
            var table = CreateTable((LootChestTier1, weight), (HPPotion, 20));
            int chests = 0;
            for (int i = 0; i < rolls; i++)
            {
                if (table.TableRoll().type == LootChestTier1) chests++;
            }
            // The tolerance separates both cases: a weight of 15 against 20 gives 0.429, the
            // original 10 would give 0.333.
            Assert.Equal(increasedWeight / (20f + increasedWeight), chests / (float)rolls, 0.01f);
            // The raised weight may count for the roll only. If it were stored, it would grow with
            // each further roll.
            Assert.Equal([weight, 20], table.chances);
        }
    }

    [Fact]
    public void Drop_table_of_a_level_is_used_only_if_all_its_rules_match()
    {
        var level = new LevelDef { id = 7, enviroPrefabIndex = 5 };
        // The level has the id 7 and the environment 5. A value rule matches if one of its values
        // fits, so [2, 5] passes for environment 5. The table also has a first rule that passes
        // here, so a false result comes from the second rule alone.
        foreach (var (type, value, passes) in new[]
        {
            (LootTableRuleType.OnlyEnviroIDs, 5, true), (LootTableRuleType.OnlyEnviroIDs, 4, false), (LootTableRuleType.OnlyLevelsSpecific, 7, true),
            (LootTableRuleType.OnlyLevelsSpecific, 5, false), (LootTableRuleType.NoStatic, 0, true), (LootTableRuleType.OnlyStatic, 0, false), (LootTableRuleType.OnlyBosses, 0, true),
        })
        {
            var table = new LootTable
            {
                rules = [new() { type = LootTableRuleType.OnlyLevelsLower }, new() { type = type, values = [2, value] }],
            };
            // The message names the failing row, which the loop would otherwise hide.
            Assert.True(passes == table.DoesTablePass(CreateEnemy(), level), $"{type} {value}");
        }
    }

    [Fact]
    public void Enemy_with_an_unknown_drop_table_drops_nothing()
    {
        UseSameDropTableEverywhere((RuneCommon, 1));
        // The unknown id -1 cancels the whole drop: even the valid table 3 gives nothing.
        Game.HandleLootDrop(CreateEnemy(3, -1), Game.Instance.Transform);
        Assert.Empty(Hero.inventoryRunes);
        Game.HandleLootDrop(CreateEnemy(3, 4), Game.Instance.Transform);
        // Tables 3 and 4 give one rune each. The stack sizes are added up because equal runes can
        // share one entry.
        Assert.Equal(2, Hero.inventoryRunes.Sum(rune => rune.stackAmount));
    }

    [Fact]
    public void Enemies_drop_chests_from_their_tables_but_no_gold()
    {
        UseSameDropTableEverywhere((Gold500, 1));
        Game.HandleLootDrop(CreateEnemy(5), Game.Instance.Transform);
        // Gold in an enemy's table is skipped, although the same item type pays out when it comes
        // from a chest.
        Assert.Equal(0, Hero.currentGold);

        UseSameDropTableEverywhere((LootChestTier2, 1));
        Game.HandleLootDrop(CreateEnemy(5), Game.Instance.Transform);
        Assert.Equal(UseableItemType.LootChestTier2, Game.CurPlayerInv.items![0]!.itemType);
        Assert.Empty(Game.curLootDrops);
    }

    /// <summary>
    /// Three kinds of damage: XML that breaks off, a known item without a chance, and an item type
    /// that doesn't exist. The second one can be parsed and is found only by comparing the two
    /// counts.
    /// </summary>
    [Theory]
    [InlineData("<DropTables", "can't be read")]
    [InlineData("<DropTables><tables><LootTable name=\"Wolves\"><items><Item Type=\"Bomb\" /></items></LootTable></tables></DropTables>", "\"Wolves\" has 1 items but 0 chances")]
    [InlineData("<DropTables><tables><LootTable name=\"Wolves\"><items><Item Type=\"Cake\" /></items></LootTable></tables></DropTables>", "can't be read")]
    public void Invalid_drop_table_file_logs_an_error_and_the_previous_tables_stay_in_use(
        string text, string expectedError)
    {
        ExpectsErrors = true;
        string path = Game.dropTablePath;
        string originalText = Resources.Load<string>(path)!;
        var previousTables = Game.curDropTables;
        Resources.Add(path, text);
        Game.LoadUpLootTables();
        // The original text is restored before the assertions, so a failed assertion can't leave
        // the broken file to later tests.
        Resources.Add(path, originalText);
        Assert.Same(previousTables, Game.curDropTables);
        Assert.Contains(Errors, line => line.Contains(path) && line.Contains(expectedError));
    }

    [Fact]
    public void Christmas_event_replaces_the_drop_tables()
    {
        Game.ServerSettings.ActiveEvent = new EventSettings { EventType = E.EventType.Christmas };
        Game.LoadUpLootTables();
        Assert.Contains(Game.curDropTables!.tables[13].items, item => item.type == GiftPiece);
        // An event without tables of its own must bring the normal ones back, not keep those of
        // the previous event.
        Game.ServerSettings.ActiveEvent = new EventSettings { EventType = E.EventType.Anniversary };
        Game.LoadUpLootTables();
        Assert.DoesNotContain(Game.curDropTables!.tables[13].items, item => item.type == GiftPiece);
    }
}
