using System.Xml.Serialization;

namespace Tormalyn.Content;

/// <summary>What can be found, won and opened.</summary>
public static class LootTables
{
    const string folder = "LootTable/";

    static readonly Lazy<string> usual = new(() => Write(isFestive: false)), festive = new(() => Write(isFestive: true));

    public static void Register()
    {
        Resources.Add(folder + "DropTables_0", usual.Value);
        Resources.Add(folder + "DropTables_Holiday", festive.Value);
    }

    /// <summary>The tables of a season in their order, as the document that the game reads.</summary>
    static string Write(bool isFestive)
    {
        var drops = new DropTables { tables = [.. EnemyDrops.CreateTables(isFestive), .. ChestDrops.CreateTables(isFestive)] };
        drops.TableCount = drops.tables.Count - 1;
        for (int i = 0; i < drops.tables.Count; i++) drops.tables[i].id = i;
        using var text = new StringWriter();
        new XmlSerializer(typeof(DropTables)).Serialize(text, drops);
        return text.ToString();
    }
}
