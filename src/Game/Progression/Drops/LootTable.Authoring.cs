using System.Xml.Serialization;

namespace Tormalyn;

/// <summary>Members that are only used by the tool that edits the drop tables.</summary>
public partial class LootTable
{
    [XmlIgnore] public bool selected, percentMode;

    /// <summary>The sum of all chances.</summary>
    [XmlIgnore] public int totalRange;

    /// <summary>The highest chance of an item.</summary>
    [XmlIgnore] public int maxHeight;

    [XmlIgnore] public float totalPercent;

    public void AddItem()
    {
        var randomColor = new MyColor(Rng.NextFraction(), Rng.NextFraction(), Rng.NextFraction(), 1);
        items.Add(new Item { type = E.LootItemTypes.None, color = randomColor });
    }

    public void RemoveItem(int i) => items.RemoveAt(i);
    public void AddRule() => rules.Add(new LootTableRule());
    public void RemoveRule() => rules.RemoveAt(rules.Count - 1);

    public void CalculateTotals()
    {
        chances = [.. items.Select(item => item.itemWeight)];
        maxHeight = chances.DefaultIfEmpty().Max();
        totalRange = chances.Sum();
        totalPercent = items.Sum(item => item.itemPercent);
    }
}
