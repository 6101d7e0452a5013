using System.Xml.Serialization;

namespace Tormalyn;

/// One thing that a drop table can give, and one that was drawn.
public class Item
{
    [XmlAttribute("Type")] public E.LootItemTypes type;
    [XmlAttribute("Weight")] public int itemWeight;

    /// For whoever writes the tables; the draw doesn't read it.
    [XmlAttribute("Perc")] public float itemPercent;
    [XmlIgnore] public MyColor color;

    /// How many of a use item. Everything else carries its amount in the name of its type.
    [XmlIgnore] public int amount, rolledAmount;
}

public struct MyColor(float r, float g, float b, float a)
{
    public float r = r, g = g, b = b, a = a;

    public readonly Color ToColor() => new(r, g, b, a);
    public static MyColor FromColor(Color color) => new(color.R, color.G, color.B, color.A);
}
