namespace Tormalyn;

/// <summary><see cref="Any"/> is only asked for, never kept.</summary>
public enum RuneRarity { Common, Epic, Any }

/// <summary>A kind of rune, and a stack of such that the hero has.</summary>
public class RuneDef
{
    public RuneRarity rarity;
    public int id, stackAmount;
    public List<E.Attribs>? attribsApplied;
    public List<int>? attribsAppliedLevel;

    // What the table knows of its kind; a copy goes without.
    [NonSerialized] public string Name, desc;
    [NonSerialized] public Dictionary<E.Attribs, ValWeight>? attribsCommon, attribsEpic;
    [NonSerialized] public bool toggle;
}

/// <summary>
/// What the first of <see cref="vals"/> gives in any case and each later one on top, and how often a level comes.
/// </summary>
public record struct ValWeight(float[] vals, int[] weights);
