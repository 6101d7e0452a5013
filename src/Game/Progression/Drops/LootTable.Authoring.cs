using System.Xml.Serialization;

namespace Tormalyn;

/// <summary>What a tool needs to write tables.</summary>
public partial class LootTable
{
    [XmlIgnore] public bool selected, percentMode;
    [XmlIgnore] public int totalRange, maxHeight;
    [XmlIgnore] public float totalPercent;

    public void AddItem() => items.Add(new Item { type = E.LootItemTypes.None, color = new(Rng.NextFraction(), Rng.NextFraction(), Rng.NextFraction(), 1) });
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
