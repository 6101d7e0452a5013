namespace Tormalyn;

/// <summary>A perk that legends can learn: heroes who have given up their progress to start again at level 1.</summary>
public class PerkDef : BaseItemDef
{
    public string nextDesc = "";
    public E.Attribs[] attribs;

    /// <summary>A row for each attribute, with its value at each level from 0.</summary>
    public float[,] values;

    public PerkDef(int id, string name, string desc, int reqLegendLevel, float[,] values, E.Attribs[]? attribs = null)
    {
        this.id = id;
        this.name = name;
        this.desc = desc;
        this.reqLegendLevel = reqLegendLevel;
        this.values = values;
        this.attribs = attribs ?? [E.Attribs.None];
        cost = 1;
    }

    public int MaxLevel => values.GetLength(1) - 1;
    public bool IsUnlocked => Hero.LegendInfo.legendLevel >= reqLegendLevel;
    public bool IsMaxed => GetLevel() == MaxLevel;
    public int GetLevel() => Math.Min(Hero.LegendInfo.perkLevels[id], MaxLevel);
}

/// <summary>The bonuses that a hero gets for a legend level.</summary>
public class LegendBonusDef(string desc)
{
    public string desc = desc;
    public float[] values = [];
    public E.Attribs[] attribs = [];
}

/// <summary>A bonus for a large collection. It grows in steps with the number of items that the hero owns.</summary>
public class BonusDef(E.PlayerBonuses bonus, string name, string desc, int[] reqValues)
{
    public int id = (int)bonus;
    public E.PlayerBonuses bonus = bonus;
    public string name = name, desc = desc;
    public bool enabled = true;
    public E.Attribs[] attribs = [];

    /// <summary>A row for each attribute, with its value at each step.</summary>
    public float[,] attribValues = new float[0, 0];
    public int[] reqValues = reqValues;
    public int levels = 4, requireKeyItem = -1;
}
