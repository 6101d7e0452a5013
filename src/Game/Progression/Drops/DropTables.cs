using System.Xml.Serialization;

namespace Tormalyn;

/// <summary>All drop tables of a season. Enemies, levels and chests name them by their places.</summary>
public class DropTables
{
    public List<LootTable> tables = [];

    /// <summary>Counts for the tool that writes them.</summary>
    [XmlAttribute] public int TableCount;

    public static void TableRoll(LootTable? table, List<Item> rewards, BattleObjectDef? enemy = null)
    {
        if (table is not { items.Count: > 0 }) return;
        var drawn = table.TableRoll();
        if (drawn.type != E.LootItemTypes.None) rewards.Add(drawn);
    }

    /// <summary>One draw from each.</summary>
    public static void TablesRoll(LootTable?[] tables, List<Item> rewards, BattleObjectDef? enemy = null)
    {
        foreach (var table in tables) TableRoll(table, rewards, enemy);
    }

    /// <summary>All of them, or none when one is missing.</summary>
    public void GetTablesOfIds(int[] ids, out LootTable?[]? found)
    {
        found = new LootTable?[ids.Length];
        for (int i = 0; i < ids.Length; i++)
            if ((found[i] = GetTableOfId(ids[i])) is null)
            {
                found = null;
                return;
            }
    }

    public LootTable? GetTableOfId(int position) => position >= 0 && position < tables.Count ? tables[position] : null;

    public void AddTable()
    {
        if (tables.Count > 0) TableCount++;
        tables.Add(new LootTable { id = TableCount });
    }

    public void RemoveTable(int i)
    {
        tables.RemoveAt(i);
        TableCount--;
        for (int place = 0; place < tables.Count; place++) tables[place].id = place;
    }

    public void LoadAllChanceArrays()
    {
        foreach (var table in tables) table.chances = [.. table.items.Select(item => item.itemWeight)];
    }

    /// <summary>Names the first damaged table and what is wrong with it, or nothing.</summary>
    internal string? FindError()
    {
        for (int i = 0; i < tables.Count; i++)
            if (tables[i].FindError() is { } fault) return $"Table {i} \"{tables[i].name}\" {fault}";
        return tables.Count == 0 ? "There is no table in it" : null;
    }
}
