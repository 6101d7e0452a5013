using System.Xml.Serialization;

namespace Tormalyn;

public enum TableType { Enemy, Level, Promo, LootChest }

/// <summary>What can be drawn, and how often each of it comes.</summary>
public partial class LootTable
{
    [XmlAttribute] public int id;
    [XmlAttribute] public string name = "";
    [XmlAttribute] public TableType type;

    /// <summary>Where a level's own table counts.</summary>
    public List<LootTableRule> rules = [];
    public List<Item> items = [];

    /// <summary>The weights of the draw, one for each item.</summary>
    public int[] chances = [];

    /// <summary>One thing, by its weight. Lucky heroes find more chests.</summary>
    public Item TableRoll()
    {
        float luck = Game.GetAttrib(E.Attribs.GiftChance);
        return items[ZelkRand.Weights(luck > 0 ? WithMoreChests(luck) : chances)];
    }

    int[] WithMoreChests(float luck)
    {
        int[] raised = [.. chances];
        for (int i = 0; i < raised.Length; i++)
            if (items[i].type is E.LootItemTypes.LootChestTier1 or E.LootItemTypes.LootChestTier2 or E.LootItemTypes.LootChestTier3)
                raised[i] += (int)MathF.Round(luck / 100 * raised[i]);
        return raised;
    }

    /// <summary>The same items with weights that may be changed. The table itself serves the whole evening.</summary>
    public LootTable ChanceClone() => new() { chances = [.. chances], items = [.. items] };

    public bool DoesTablePass(BattleObjectDef enemy, LevelDef level)
    {
        foreach (var rule in rules)
            if (!rule.Matches(enemy, level)) return false;
        return true;
    }

    /// <summary>What a promotion adds, it adds everywhere.</summary>
    public bool DoesTablePass(BattleObjectDef enemy, GamePromo promo) => true;

    /// <summary>Why nothing can be drawn from it, or nothing. One without items is only a free place.</summary>
    internal string? FindError() =>
        chances.Length != items.Count ? $"has {items.Count} items but {chances.Length} chances"
        : Array.Exists(chances, chance => chance < 0) ? "has a chance below zero"
        : null;
}
