namespace Tormalyn;

public enum InvItemType { Gear, Spell, Item, GearOrb }

/// <summary>A randomly generated item: gear, a spell or a consumable.</summary>
public class InvItem
{
    public string name = "";
    public Rarity rarity;
    public InvItemType type;
    public E.GearTypes gearType;

    /// <summary>Id of the gear, spell or consumable on which this item is based.</summary>
    public int baseDefId;
    public int level, quantity = 1, maxStack = 99;
    public bool canStack;

    /// <summary>The random quality of each attribute, from 0 to 1.</summary>
    public Dictionary<E.Attribs, float> normalizedMod = [];
    public List<SavedSpecialAttrib> specialAttribs = [];
}

public struct SavedSpecialAttrib(int index, float value)
{
    /// <summary>Id of the <see cref="SpecialAttribDef"/>.</summary>
    public int DefIndex = index;
    public float Value = value;
}
