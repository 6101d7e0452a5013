namespace Tormalyn;

/// <summary>What a hero can learn after a new beginning. Each level costs one perk point.</summary>
public class PerkDef : BaseItemDef
{
    public string nextDesc = "";
    public E.Attribs[] attribs;

    /// <summary>For each attribute, its value at each level from 0.</summary>
    public float[,] values;

    public PerkDef(int id, string name, string desc, int reqLegendLevel, float[,] values, E.Attribs[]? attribs = null)
    {
        (this.id, this.name, this.desc, this.reqLegendLevel, this.values) = (id, name, desc, reqLegendLevel, values);
        this.attribs = attribs ?? [E.Attribs.None];
        cost = 1;
    }

    public int MaxLevel => values.GetLength(1) - 1;
    public bool IsUnlocked => Hero.LegendInfo.legendLevel >= reqLegendLevel;
    public bool IsMaxed => GetLevel() == MaxLevel;
    public int GetLevel() => Math.Min(Hero.LegendInfo.perkLevels[id], MaxLevel);
}

/// <summary>What a new beginning itself gives.</summary>
public class LegendBonusDef(string desc)
{
    public string desc = desc;
    public float[] values = [];
    public E.Attribs[] attribs = [];
}

/// <summary>A reward for owning much of one kind, in steps.</summary>
public class BonusDef(E.PlayerBonuses bonus, string name, string desc, int[] reqValues)
{
    public int id = (int)bonus;
    public E.PlayerBonuses bonus = bonus;
    public string name = name, desc = desc;
    public bool enabled = true;
    public E.Attribs[] attribs = [];

    /// <summary>For each attribute, its value at each step.</summary>
    public float[,] attribValues = new float[0, 0];
    public int[] reqValues = reqValues;
    public int levels = 4, requireKeyItem = -1;
}
