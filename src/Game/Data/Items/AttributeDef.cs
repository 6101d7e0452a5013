namespace Tormalyn;

/// <summary>
/// How an attribute is told to the player. With both clamps, the inner range is stretched onto the shown one.
/// </summary>
public class AttributeDef(
    E.Attribs attrib, string name, string desc, bool showInAttributes, float[]? valueClamp, int[]? displayClamp, bool isLowerBetter,
    float displayValueModifier)
{
    public string name = name, desc = desc;
    public E.Attribs attrib = attrib;
    public bool showInAttributes = showInAttributes;
    public float[]? valueClamp = valueClamp;
    public int[]? displayClamp = displayClamp;
    public bool isLowerBetter = isLowerBetter;
    public float displayValueModifier = displayValueModifier;
}
