namespace Tormalyn;

/// <summary>Every piece of gear there is: what it costs, who may buy it and what wearing it gives.</summary>
public partial class GearData
{
    /// <summary>By id.</summary>
    public GearDef[] gearData = [.. Weapons.Concat(Armor).Concat(Accessories).OrderBy(row => row.id)];

    readonly record struct Price(int Amount, E.Currency Currency);

    static Price Gold(int amount) => new(amount, E.Currency.Gold);
    static Price Coins(int amount) => new(amount, E.Currency.Epic);

    /// <summary>Found, won or given, never sold.</summary>
    static Price Free => Gold(0);

    /// <summary>The delay is the time of one swing in seconds, so less is faster.</summary>
    static GearDef Weapon(int id, string name, E.GearSubType kind, DamageType deals, Price price,
        int level, float damage, float delay, float range,
        params (E.Attribs, float)[] lines)
    {
        var row = Row(id, E.GearTypes.Weapon, name, price, level,
            [(E.Attribs.Damage, damage), (E.Attribs.AtkRate, delay), (E.Attribs.Range, range)], lines);
        (row.subType, row.attackType) = (kind, deals);
        return row;
    }

    static GearDef Wear(int id, string name, Price price, int level, float health, float defense,
        float speed, params (E.Attribs, float)[] lines) =>
        Row(id, E.GearTypes.Armor, name, price, level,
            [(E.Attribs.MaxHP, health), (E.Attribs.Defense, defense), (E.Attribs.MoveSpeedMax, speed)], lines);

    static GearDef Extra(int id, string name, Price price, int level, string desc, params (E.Attribs, float)[] lines)
    {
        var row = Row(id, E.GearTypes.Accessory, name, price, level, [], lines);
        row.desc = desc;
        return row;
    }

    /// <summary>Not in the shop.</summary>
    static GearDef[] Unsold(GearDef[] rows)
    {
        foreach (var row in rows) row.enabled = false;
        return rows;
    }

    /// <summary>The shop keeps silent about these until the hero has them.</summary>
    static GearDef[] Secret(GearDef[] rows)
    {
        foreach (var row in rows) row.hiddenUntilOwned = true;
        return rows;
    }

    /// <summary>Each line is an attribute that the shop names beside the piece; there is always room for two.</summary>
    static GearDef Row(int id, E.GearTypes type, string name, Price price, int level,
        ReadOnlySpan<(E.Attribs, float)> always, (E.Attribs attrib, float)[] lines)
    {
        var row = new GearDef(id, type, name, price.Amount, level, (int)price.Currency);
        foreach (var (attrib, value) in always) row.SetAttrib(attrib, value);
        foreach (var (attrib, value) in lines) row.SetAttrib(attrib, value);

        if (lines.Length > 2) row.specialAttribs = new E.Attribs[lines.Length];
        for (int i = 0; i < lines.Length; i++) row.specialAttribs[i] = lines[i].attrib;
        return row;
    }
}

/// <summary>The columns that few rows fill.</summary>
static class GearRowExtensions
{
    /// <summary>Sold only to heroes who have earned that special unlock.</summary>
    public static GearDef RequiringUnlock(this GearDef row, int unlock)
    {
        row.specialUnlockID = unlock;
        return row;
    }

    public static GearDef WithBluntHitSound(this GearDef row)
    {
        row.weaponHitSound = E.SoundList.PlayerBluntHit;
        return row;
    }

    /// <summary>Sold only to heroes who have begun anew.</summary>
    public static GearDef RequiringLegendLevel(this GearDef row)
    {
        row.reqLegendLevel = 1;
        return row;
    }

    /// <summary>A present for looking at one of the makers' pages.</summary>
    public static GearDef FreeForPageVisit(this GearDef row, int costType)
    {
        row.costType = costType;
        return row;
    }

    /// <summary>Gives this as well, without a word.</summary>
    public static GearDef WithHiddenAttribute(this GearDef row, E.Attribs attrib, float value)
    {
        row.SetAttrib(attrib, value);
        return row;
    }

    /// <summary>Names these attributes only.</summary>
    public static GearDef ShowingOnly(this GearDef row, params E.Attribs[] attribs)
    {
        row.specialAttribs = attribs;
        return row;
    }

    /// <summary>What its next level would bring: more damage for a weapon, more defense and health for armor.</summary>
    public static GearDef WithNextLevel(this GearDef row, string text, params float[] steps)
    {
        row.nextText = text;
        if (steps.Length > 0) row.nextLevelIncrements = steps;
        return row;
    }

    /// <summary>Gets better each time it is found again. Its lines are written as they are at the last level.</summary>
    public static GearDef Legendary(this GearDef row, string text, params float[] steps)
    {
        row.legendaryLevelCount = 10;
        return row.WithNextLevel(text, steps);
    }
}
