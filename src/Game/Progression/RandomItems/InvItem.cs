namespace Tormalyn;

public enum InvItemType { Gear, Spell, Item, GearOrb }

/// A thing of chance: a piece of gear, a spell or a use item, with a level and gifts of its own.
public class InvItem
{
    public string name = "";
    public Rarity rarity;
    public InvItemType type;
    public E.GearTypes gearType;

    /// The row that it is made after.
    public int baseDefId;
    public int level, quantity = 1, maxStack = 99;
    public bool canStack;

    /// How well each attribute turned out, from 0 to 1.
    public Dictionary<E.Attribs, float> normalizedMod = [];
    public List<SavedSpecialAttrib> specialAttribs = [];
}

public struct SavedSpecialAttrib(int index, float value)
{
    /// Its id.
    public int DefIndex = index;
    public float Value = value;
}
