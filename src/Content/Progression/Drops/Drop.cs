namespace Tormalyn.Content;

/// <summary>An item that can drop, with its weight in several loot tables.</summary>
/// <param name="Weights">
/// The weight in each table. The higher it is, the more often the item drops. If it is 0, the table doesn't contain the
/// item.
/// </param>
readonly record struct Drop(E.LootItemTypes ItemType, params int[] Weights)
{
    /// <summary>
    /// Weight of an item that is in the table but never drawn at random. The game adds some items just because they are
    /// in the table.
    /// </summary>
    public const int ListedOnly = -1;

    /// <summary>
    /// Creates a loot table for each name. The first weight of each row is for the first table, and so on.
    /// </summary>
    public static IEnumerable<LootTable> CreateTables(TableType type, string[] names, IReadOnlyCollection<Drop> rows) =>
        names.Select((name, column) =>
        {
            var table = new LootTable { name = name, type = type };
            float weightSum = rows.Sum(row => Math.Max(0, row.Weights[column]));
            foreach (var row in rows)
            {
                if (row.Weights[column] == 0) continue;
                int weight = Math.Max(0, row.Weights[column]);
                float percent = 100 * weight / weightSum;
                table.items.Add(new Item { type = row.ItemType, itemWeight = weight, itemPercent = percent });
            }
            table.chances = [.. table.items.Select(item => item.itemWeight)];
            return table;
        });
}
