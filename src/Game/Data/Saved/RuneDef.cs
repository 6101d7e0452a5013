namespace Tormalyn;

/// <summary>
/// The rarity of a rune. Runes are never <see cref="Any"/>: this value is only for requests that accept every rarity.
/// </summary>
public enum RuneRarity { Common, Epic, Any }

/// <summary>A type of rune, or a stack of runes of this type that the hero owns.</summary>
public class RuneDef
{
    public RuneRarity rarity;
    public int id, stackAmount;
    public List<E.Attribs>? attribsApplied;
    public List<int>? attribsAppliedLevel;

    // Only set for the types of runes in the table, not for the runes of a hero.
    [NonSerialized] public string Name, desc;
    [NonSerialized] public Dictionary<E.Attribs, ValWeight>? attribsCommon, attribsEpic;
    [NonSerialized] public bool toggle;
}

/// <summary>
/// The values that a rune gives to an attribute at each level, and how likely each level is. The first value always
/// counts, and each higher level adds its value.
/// </summary>
public record struct ValWeight(float[] vals, int[] weights);
