using System.Xml.Serialization;

namespace Tormalyn;

/// <summary>One thing that a drop table can give, and one that was drawn.</summary>
public class Item
{
    [XmlAttribute("Type")] public E.LootItemTypes type;
    [XmlAttribute("Weight")] public int itemWeight;

    /// <summary>For whoever writes the tables; the draw doesn't read it.</summary>
    [XmlAttribute("Perc")] public float itemPercent;
    [XmlIgnore] public MyColor color;

    /// <summary>How many of a use item. Everything else carries its amount in the name of its type.</summary>
    [XmlIgnore] public int amount, rolledAmount;
}

public struct MyColor(float r, float g, float b, float a)
{
    public float r = r, g = g, b = b, a = a;

    public readonly Color ToColor() => new(r, g, b, a);
    public static MyColor FromColor(Color color) => new(color.R, color.G, color.B, color.A);
}
