namespace Tormalyn;

/// <summary>The table of all gear: weapons, armor and accessories.</summary>
public partial class GearData
{
    /// <summary>All gear, ordered by id.</summary>
    public GearDef[] gearData = [.. Weapons.Concat(Armor).Concat(Accessories).OrderBy(row => row.id)];

    readonly record struct Price(int Amount, E.Currency Currency);

    static Price Gold(int amount) => new(amount, E.Currency.Gold);
    static Price Coins(int amount) => new(amount, E.Currency.Epic);

    /// <summary>For gear that can't be bought, but found or won.</summary>
    static Price Free => Gold(0);

    /// <param name="swingSeconds">The time of one swing in seconds, so a lower value is better.</param>
    static GearDef Weapon(int id, string name, E.GearSubType subType, DamageType damageType, Price price,
        int level, float damage, float swingSeconds, float range, params (E.Attribs, float)[] bonuses)
    {
        var weapon = CreateGear(id, E.GearTypes.Weapon, name, price, level,
            [(E.Attribs.Damage, damage), (E.Attribs.AtkRate, swingSeconds), (E.Attribs.Range, range)], bonuses);
        weapon.subType = subType;
        weapon.attackType = damageType;
        return weapon;
    }

    static GearDef ArmorPiece(int id, string name, Price price, int level, float health, float defense,
        float speed, params (E.Attribs, float)[] bonuses) =>
        CreateGear(id, E.GearTypes.Armor, name, price, level,
            [(E.Attribs.MaxHP, health), (E.Attribs.Defense, defense), (E.Attribs.MoveSpeedMax, speed)], bonuses);

    static GearDef Accessory(
        int id, string name, Price price, int level, string desc, params (E.Attribs, float)[] bonuses)
    {
        var accessory = CreateGear(id, E.GearTypes.Accessory, name, price, level, [], bonuses);
        accessory.desc = desc;
        return accessory;
    }

    /// <summary>Removes gear from the shop.</summary>
    static GearDef[] Unsold(GearDef[] rows)
    {
        foreach (var row in rows) row.enabled = false;
        return rows;
    }

    /// <summary>Hides gear in the shop until the hero owns it.</summary>
    static GearDef[] Secret(GearDef[] rows)
    {
        foreach (var row in rows) row.hiddenUntilOwned = true;
        return rows;
    }

    /// <summary>Creates a row of the table. The shop shows the bonuses, but not the base attributes.</summary>
    /// <param name="baseAttribs">The attributes that all gear of this type has.</param>
    static GearDef CreateGear(int id, E.GearTypes type, string name, Price price, int level,
        ReadOnlySpan<(E.Attribs, float)> baseAttribs, (E.Attribs Attrib, float)[] bonuses)
    {
        var gear = new GearDef(id, type, name, price.Amount, level, (int)price.Currency);
        foreach (var (attrib, value) in baseAttribs) gear.SetAttrib(attrib, value);
        foreach (var (attrib, value) in bonuses) gear.SetAttrib(attrib, value);

        // The shop always has space for two bonuses.
        if (bonuses.Length > 2) gear.specialAttribs = new E.Attribs[bonuses.Length];
        for (int i = 0; i < bonuses.Length; i++) gear.specialAttribs[i] = bonuses[i].Attrib;
        return gear;
    }
}

/// <summary>Methods that set values which only few rows need.</summary>
static class GearRowExtensions
{
    /// <summary>Heroes can only buy the gear after they have earned a special unlock.</summary>
    public static GearDef RequiringUnlock(this GearDef row, int unlockId)
    {
        row.specialUnlockID = unlockId;
        return row;
    }

    public static GearDef WithBluntHitSound(this GearDef row)
    {
        row.weaponHitSound = E.SoundList.PlayerBluntHit;
        return row;
    }

    /// <summary>Only legends can buy the gear.</summary>
    public static GearDef RequiringLegendLevel(this GearDef row)
    {
        row.reqLegendLevel = 1;
        return row;
    }

    /// <summary>The player gets the gear for visiting a web page of the developers.</summary>
    public static GearDef FreeForPageVisit(this GearDef row, int costType)
    {
        row.costType = costType;
        return row;
    }

    /// <summary>Adds an attribute that the shop doesn't show.</summary>
    public static GearDef WithHiddenAttribute(this GearDef row, E.Attribs attrib, float value)
    {
        row.SetAttrib(attrib, value);
        return row;
    }

    /// <summary>Sets the attributes that the shop shows.</summary>
    public static GearDef ShowingOnly(this GearDef row, params E.Attribs[] attribs)
    {
        row.specialAttribs = attribs;
        return row;
    }

    /// <summary>
    /// Sets the improvements of the next level: more damage for weapons, more defense and health for armor.
    /// </summary>
    public static GearDef WithNextLevel(this GearDef row, string text, params float[] increments)
    {
        row.nextText = text;
        if (increments.Length > 0) row.nextLevelIncrements = increments;
        return row;
    }

    /// <summary>
    /// Marks legendary gear, which gets better each time the hero finds it again. The values in its row are those of
    /// the last level.
    /// </summary>
    public static GearDef Legendary(this GearDef row, string text, params float[] increments)
    {
        row.legendaryLevelCount = 10;
        return row.WithNextLevel(text, increments);
    }
}
