namespace Tormalyn.Content;

/// <summary>
/// A row of a drop sheet: one thing, and its weight in each of the tables that stand side by side. 0 is not in the
/// table.
/// </summary>
readonly record struct Drop(E.LootItemTypes ItemType, params int[] Weights)
{
    /// <summary>Listed but never drawn. Some things are given for being in the table.</summary>
    public const int ListedOnly = -1;

    /// <summary>A table for each name, from the rows that have a weight there.</summary>
    public static IEnumerable<LootTable> CreateTables(TableType type, string[] names, IReadOnlyCollection<Drop> rows) =>
        names.Select((name, column) =>
        {
            var table = new LootTable { name = name, type = type };
            float sum = rows.Sum(row => Math.Max(0, row.Weights[column]));
            foreach (var row in rows)
            {
                if (row.Weights[column] == 0) continue;
                int weight = Math.Max(0, row.Weights[column]);
                table.items.Add(new Item { type = row.ItemType, itemWeight = weight, itemPercent = 100 * weight / sum });
            }
            table.chances = [.. table.items.Select(item => item.itemWeight)];
            return table;
        });
}
