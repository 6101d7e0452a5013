namespace Tormalyn;

/// <summary>
/// Describes how an attribute is shown to the player. If both clamps are set, the value is scaled from the range of
/// <see cref="valueClamp"/> to that of <see cref="displayClamp"/>.
/// </summary>
public class AttributeDef(
    E.Attribs attrib, string name, string desc, bool showInAttributes, float[]? valueClamp, int[]? displayClamp,
    bool isLowerBetter, float displayValueModifier)
{
    public string name = name, desc = desc;
    public E.Attribs attrib = attrib;
    public bool showInAttributes = showInAttributes;
    public float[]? valueClamp = valueClamp;
    public int[]? displayClamp = displayClamp;
    public bool isLowerBetter = isLowerBetter;
    public float displayValueModifier = displayValueModifier;
}
