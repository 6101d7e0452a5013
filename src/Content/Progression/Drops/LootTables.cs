using System.Xml.Serialization;

namespace Tormalyn.Content;

/// <summary>Registers the loot tables for defeated enemies and chests.</summary>
public static class LootTables
{
    const string folder = "LootTable/";

    static readonly Lazy<string> normalTables = new(() => SerializeTables(isHoliday: false));
    static readonly Lazy<string> holidayTables = new(() => SerializeTables(isHoliday: true));

    public static void Register()
    {
        Resources.Add(folder + "DropTables_0", normalTables.Value);
        Resources.Add(folder + "DropTables_Holiday", holidayTables.Value);
    }

    /// <summary>
    /// Returns all tables as XML, which is the format that the game loads. A table's index in the list is its id.
    /// </summary>
    static string SerializeTables(bool isHoliday)
    {
        var dropTables = new DropTables
        {
            tables = [.. EnemyDrops.CreateTables(isHoliday), .. ChestDrops.CreateTables(isHoliday)],
        };

        // In the file, TableCount is the id of the last table.
        dropTables.TableCount = dropTables.tables.Count - 1;
        for (int i = 0; i < dropTables.tables.Count; i++) dropTables.tables[i].id = i;

        using var text = new StringWriter();
        new XmlSerializer(typeof(DropTables)).Serialize(text, dropTables);
        return text.ToString();
    }
}
