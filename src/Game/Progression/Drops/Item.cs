using System.Xml.Serialization;

namespace Tormalyn;

/// <summary>An entry of a drop table, or an item that was drawn from one.</summary>
public class Item
{
    [XmlAttribute("Type")] public E.LootItemTypes type;
    [XmlAttribute("Weight")] public int itemWeight;

    /// <summary>The item's chance in percent. Only used by the tool that edits the tables.</summary>
    [XmlAttribute("Perc")] public float itemPercent;
    [XmlIgnore] public MyColor color;

    /// <summary>
    /// Number of items. Only used for consumables such as potions. The names of other types contain their amount, for
    /// example "Gold500".
    /// </summary>
    [XmlIgnore] public int amount;

    /// <summary>Not used.</summary>
    [XmlIgnore] public int rolledAmount;
}

public struct MyColor(float r, float g, float b, float a)
{
    public float r = r, g = g, b = b, a = a;

    public readonly Color ToColor() => new(r, g, b, a);
    public static MyColor FromColor(Color color) => new(color.R, color.G, color.B, color.A);
}
