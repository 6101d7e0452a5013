using System.Xml.Serialization;

namespace Tormalyn;

/// <summary>The drop tables of one season. Enemies, levels and chests refer to a table by its index.</summary>
public class DropTables
{
    public List<LootTable> tables = [];

    /// <summary>Number of tables. Only used by the tool that edits the tables.</summary>
    [XmlAttribute] public int TableCount;

    /// <summary>
    /// Draws an item from a table and adds it to the rewards. Adds nothing if the table's entry for "no item" is drawn.
    /// </summary>
    public static void TableRoll(LootTable? table, List<Item> rewards, BattleObjectDef? enemy = null)
    {
        if (table is not { items.Count: > 0 }) return;
        var item = table.TableRoll();
        if (item.type != E.LootItemTypes.None) rewards.Add(item);
    }

    /// <summary>Draws one item from each table.</summary>
    public static void TablesRoll(LootTable?[] tables, List<Item> rewards, BattleObjectDef? enemy = null)
    {
        foreach (var table in tables) TableRoll(table, rewards, enemy);
    }

    /// <summary>Returns the tables with these indexes, or null if one of them doesn't exist.</summary>
    public void GetTablesOfIds(int[] ids, out LootTable?[]? found)
    {
        found = null;
        var tablesOfIds = new LootTable?[ids.Length];
        for (int i = 0; i < ids.Length; i++)
        {
            tablesOfIds[i] = GetTableOfId(ids[i]);
            if (tablesOfIds[i] is null) return;
        }
        found = tablesOfIds;
    }

    public LootTable? GetTableOfId(int position) =>
        position >= 0 && position < tables.Count ? tables[position] : null;

    public void AddTable()
    {
        if (tables.Count > 0) TableCount++;
        tables.Add(new LootTable { id = TableCount });
    }

    public void RemoveTable(int i)
    {
        tables.RemoveAt(i);
        TableCount--;

        // The id of a table is its index.
        for (int id = 0; id < tables.Count; id++) tables[id].id = id;
    }

    public void LoadAllChanceArrays()
    {
        foreach (var table in tables) table.chances = [.. table.items.Select(item => item.itemWeight)];
    }

    /// <summary>Describes the first error in the tables, or returns null if there is none.</summary>
    internal string? FindError()
    {
        for (int i = 0; i < tables.Count; i++)
        {
            if (tables[i].FindError() is { } error) return $"Table {i} \"{tables[i].name}\" {error}";
        }
        return tables.Count == 0 ? "There are no tables" : null;
    }
}
