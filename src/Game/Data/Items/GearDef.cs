namespace Tormalyn;

public enum Rarity { Any = -1, Basic, Magic, Rare, Epic, Legendary, Count }

/// <summary>A weapon, armor or accessory.</summary>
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

    /// <summary>Number of levels of a legendary item, or 0 for other gear.</summary>
    public int legendaryLevelCount;
    public string nextText;
    public float[]? nextLevelIncrements;
    public bool isLegacy;
    public Rarity rarity = Rarity.Any;
    public int[]? specialAttribIds;
    public int[] keyValues;

    /// <summary>
    /// The attributes that the gear gives to the hero who wears it. Only set for the rows of <see cref="GearData"/>.
    /// </summary>
    [Ignore] public Dictionary<E.Attribs, GearAttrib> attribsD;

    /// <summary>Used for gear in saved games. Only the id of such gear is valid.</summary>
    public GearDef() { }

    public GearDef(int id, E.GearTypes gearType, string name, int cost, int reqLevel, int costType)
    {
        this.id = id;
        this.gearType = gearType;
        this.name = name;
        this.cost = cost;
        this.reqLevel = reqLevel;
        this.costType = costType;
        itemType = E.ShopItemTypes.Gear;
        attribs = new float[GameDetails.attribCount];
        attribsD = [];
        statusEffects = [];
        statusEffectChances = [];
        keyValues = [1, 1, 1];
        specialAttribs = [E.Attribs.None, E.Attribs.None];
        weaponHitSound = E.SoundList.PlayerSharpHit;
        nextText = "";
    }

    public void SetAttrib(E.Attribs attrib, float value, float growth = 0, float modifier = 0) =>
        attribsD[attrib] = new(value, growth, modifier);

    public bool TryGetValue(E.Attribs attrib, out float value)
    {
        bool hasAttrib = attribsD.TryGetValue(attrib, out var gearAttrib);
        value = gearAttrib.Value;
        return hasAttrib;
    }

    public override bool GetIsOwned() => Hero.ownedGear[id];
    public override bool GetIsMaxed() => GetIsOwned();

    public override bool GetIsEquipped()
    {
        foreach (var equippedGear in Hero.curGear)
        {
            if (equippedGear?.id == id) return true;
        }
        return false;
    }

    public override string ToString() => name;
}

/// <summary>The value of an attribute that a piece of gear gives, and how it grows with the gear's level.</summary>
public readonly record struct GearAttrib(float Value, float Growth = 0, float Modifier = 0)
{
    public static implicit operator GearAttrib(float value) => new(value);
    public static implicit operator float(GearAttrib attrib) => attrib.Value;
}

/// <summary>
/// An extra attribute that a piece of gear can get by chance, and the words that it adds to the gear's name.
/// </summary>
public class SpecialAttribDef(
    int id, E.Attribs type, float valueMin, float valueMax, string preFixName, string postFixName)
{
    public int Id = id;
    public E.Attribs Type = type;
    public string PreFixName = preFixName, PostFixName = postFixName;
    public float ValueMin = valueMin, ValueMax = valueMax;
}
