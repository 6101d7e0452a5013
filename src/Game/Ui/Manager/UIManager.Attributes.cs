namespace Tormalyn;

/// <summary>Converts the values of attributes into the numbers that screens show.</summary>
public partial class UIManager
{
    /// <summary>Pass this as the value to get the hero's current value.</summary>
    public const float useHeroValue = -9999;

    public float GetAttribDisplayValue(E.Attribs attrib, float attribValue = useHeroValue, bool isDiff = false, GearDef? gear = null)
    {
        if (Game.Data is null) return 0;

        var row = Game.Data.attributes.attributeData[(int)attrib];
        float value = gear is { legendaryLevelCount: > 0 } ? Game.GearM.GetLegendaryGearAttribValue(attrib, gear)
            : attribValue == useHeroValue ? Game.GetAttrib(attrib)
            : attribValue;

        if (row.valueClamp is { } inner)
        {
            if (value < inner[0] || isDiff) value += inner[0];
            if (row.displayClamp is { } shown) value = ZelkUtils.Remap(value, inner[0], inner[1], shown[0], shown[1]);
        }

        if (row.displayClamp is null) value = row.displayValueModifier == 1 ? value : MathF.Round(value * row.displayValueModifier);
        else if (row.isLowerBetter) value = -value;
        return MathF.Round(value);
    }
}
