namespace Tormalyn;

public enum InvItemType { Gear, Spell, Item, GearOrb }

/// <summary>A thing of chance: a piece of gear, a spell or a use item, with a level and gifts of its own.</summary>
public class InvItem
{
    public string name = "";
    public Rarity rarity;
    public InvItemType type;
    public E.GearTypes gearType;

    /// <summary>The row that it is made after.</summary>
    public int baseDefId;
    public int level, quantity = 1, maxStack = 99;
    public bool canStack;

    /// <summary>How well each attribute turned out, from 0 to 1.</summary>
    public Dictionary<E.Attribs, float> normalizedMod = [];
    public List<SavedSpecialAttrib> specialAttribs = [];
}

public struct SavedSpecialAttrib(int index, float value)
{
    /// <summary>Its id.</summary>
    public int DefIndex = index;
    public float Value = value;
}
