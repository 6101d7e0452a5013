using System.Xml.Serialization;

namespace Tormalyn;

public enum TableType { Enemy, Level, Promo, LootChest }

/// <summary>A drop table: the possible items and their chances.</summary>
public partial class LootTable
{
    [XmlAttribute] public int id;
    [XmlAttribute] public string name = "";
    [XmlAttribute] public TableType type;

    /// <summary>
    /// Conditions for the drop tables of levels. Enemies that don't meet all of them drop nothing from the table.
    /// </summary>
    public List<LootTableRule> rules = [];
    public List<Item> items = [];

    /// <summary>The weight of each item in <see cref="items"/>.</summary>
    public int[] chances = [];

    /// <summary>Draws a random item. The hero's gift chance makes chests more likely.</summary>
    public Item TableRoll()
    {
        float giftChance = Game.GetAttrib(E.Attribs.GiftChance);
        int[] weights = giftChance > 0 ? GetChancesWithMoreChests(giftChance) : chances;
        return items[ZelkRand.Weights(weights)];
    }

    int[] GetChancesWithMoreChests(float percent)
    {
        int[] raisedChances = [.. chances];
        for (int i = 0; i < raisedChances.Length; i++)
        {
            bool isChest = items[i].type is E.LootItemTypes.LootChestTier1
                or E.LootItemTypes.LootChestTier2
                or E.LootItemTypes.LootChestTier3;
            if (isChest) raisedChances[i] += (int)MathF.Round(percent / 100 * raisedChances[i]);
        }
        return raisedChances;
    }

    /// <summary>Returns a copy whose chances can be changed without affecting this table.</summary>
    public LootTable ChanceClone() => new() { chances = [.. chances], items = [.. items] };

    /// <summary>True if the enemy and the level meet all <see cref="rules"/>.</summary>
    public bool DoesTablePass(BattleObjectDef enemy, LevelDef level)
    {
        foreach (var rule in rules)
        {
            if (!rule.Matches(enemy, level)) return false;
        }
        return true;
    }

    /// <summary>Always true, because all enemies can drop the items of a promotion.</summary>
    public bool DoesTablePass(BattleObjectDef enemy, GamePromo promo) => true;

    /// <summary>Describes an error in the table, or returns null if there is none. Empty tables are valid.</summary>
    internal string? FindError()
    {
        if (chances.Length != items.Count) return $"has {items.Count} items but {chances.Length} chances";
        if (Array.Exists(chances, chance => chance < 0)) return "has a chance below zero";
        return null;
    }
}
