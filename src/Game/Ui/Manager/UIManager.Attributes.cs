namespace Tormalyn;

/// <summary>Converts the values of attributes into the numbers that screens show.</summary>
public partial class UIManager
{
    /// <summary>Pass this as the value to get the hero's current value.</summary>
    public const float useHeroValue = -9999;

    public float GetAttribDisplayValue(
        E.Attribs attrib, float attribValue = useHeroValue, bool isDiff = false, GearDef? gear = null)
    {
        if (Game.Data is null) return 0;

        var row = Game.Data.attributes.attributeData[(int)attrib];
        float value = attribValue;
        if (gear is { legendaryLevelCount: > 0 }) value = Game.GearM.GetLegendaryGearAttribValue(attrib, gear);
        else if (attribValue == useHeroValue) value = Game.GetAttrib(attrib);

        if (row.valueClamp is { } valueRange)
        {
            // Intended: values below the range are increases, such as 0.25 speed from a skill. Adding the minimum moves
            // them into the range, so that they are shown on the same scale as the hero's total.
            if (value < valueRange[0] || isDiff) value += valueRange[0];
            if (row.displayClamp is { } displayRange)
            {
                value = ZelkUtils.Remap(value, valueRange[0], valueRange[1], displayRange[0], displayRange[1]);
            }
        }

        if (row.displayClamp is not null)
        {
            if (row.isLowerBetter) value = -value;
        }
        else if (row.displayValueModifier != 1)
        {
            value = MathF.Round(value * row.displayValueModifier);
        }

        return MathF.Round(value);
    }
}
