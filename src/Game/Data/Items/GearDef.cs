namespace Tormalyn;

public enum Rarity { Any = -1, Basic, Magic, Rare, Epic, Legendary, Count }

public class GearDef : BaseItemDef
{
    public E.GearTypes gearType;
    public float[] attribs;
    public int[] statusEffects, statusEffectChances;
    public E.Attribs[] specialAttribs;
    public E.SoundList weaponHitSound;
    [Deprecated] public int damageType;
    public DamageType attackType;
    public E.GearSubType subType;

    /// <summary>More than 0 makes it a legendary item.</summary>
    public int legendaryLevelCount;
    public string nextText;
    public float[]? nextLevelIncrements;
    public bool isLegacy;
    public Rarity rarity = Rarity.Any;
    public int[]? specialAttribIds;
    public int[] keyValues;

    /// <summary>What wearing it gives. Only the rows of the table have this.</summary>
    [Ignore] public Dictionary<E.Attribs, GearAttrib> attribsD;

    /// <summary>For gear that is read from a saved game, where nothing but the id counts.</summary>
    public GearDef() { }

    public GearDef(int id, E.GearTypes gearType, string name, int cost, int reqLevel, int costType)
    {
        (this.id, this.gearType, this.name, this.cost, this.reqLevel, this.costType) = (id, gearType, name, cost, reqLevel, costType);
        itemType = E.ShopItemTypes.Gear;
        attribs = new float[GameDetails.attribCount];
        attribsD = [];
        (statusEffects, statusEffectChances, keyValues) = ([], [], [1, 1, 1]);
        specialAttribs = [E.Attribs.None, E.Attribs.None];
        weaponHitSound = E.SoundList.PlayerSharpHit;
        nextText = "";
    }

    public void SetAttrib(E.Attribs attrib, float value, float growth = 0, float modifier = 0) =>
        attribsD[attrib] = new(value, growth, modifier);

    public bool TryGetValue(E.Attribs attrib, out float value)
    {
        bool has = attribsD.TryGetValue(attrib, out var entry);
        value = entry.Value;
        return has;
    }

    public override bool GetIsOwned() => Hero.ownedGear[id];
    public override bool GetIsMaxed() => GetIsOwned();

    public override bool GetIsEquipped()
    {
        foreach (var worn in Hero.curGear)
            if (worn?.id == id) return true;
        return false;
    }

    public override string ToString() => name;
}

public readonly record struct GearAttrib(float Value, float Growth = 0, float Modifier = 0)
{
    public static implicit operator GearAttrib(float value) => new(value);
    public static implicit operator float(GearAttrib attrib) => attrib.Value;
}

/// <summary>A word before or after the name of a piece of gear, and what it adds.</summary>
public class SpecialAttribDef(int id, E.Attribs type, float valueMin, float valueMax, string preFixName, string postFixName)
{
    public int Id = id;
    public E.Attribs Type = type;
    public string PreFixName = preFixName, PostFixName = postFixName;
    public float ValueMin = valueMin, ValueMax = valueMax;
}
