namespace Tormalyn;

/// <summary>Replaces values of the hero's attributes for a few seconds during a run.</summary>
static class AttributeBoosts
{
    /// <summary>
    /// For each boosted attribute: its value without boosts, and the number of boosts that are running.
    /// </summary>
    static readonly Dictionary<E.Attribs, (float BaseValue, int BoostCount)> boosts = [];

    public static void Clear() => boosts.Clear();

    /// <summary>
    /// Sets an attribute to <paramref name="value"/> for <paramref name="delay"/> seconds. If several boosts overlap,
    /// the base value returns when the last one ends.
    /// </summary>
    public static void AlterAttribForTime(E.Attribs attrib, float delay, float value)
    {
        // While another boost is running, the attribute's current value isn't its base value.
        bool isBoosted = boosts.TryGetValue(attrib, out var boost);
        float baseValue = isBoosted ? boost.BaseValue : Game.PlayerM.finalAttribValues[attrib];
        boosts[attrib] = (baseValue, boost.BoostCount + 1);

        SetAttrib(attrib, value);
        Game.DelayedFunctionInRun(delay, () => EndBoost(attrib));
    }

    /// <summary>
    /// Returns an attribute's value after its base value was recalculated, and stores the new base value for the end of
    /// the boost. Without a running boost, the attribute has its new base value.
    /// </summary>
    public static float ApplyBoost(E.Attribs attrib, float newBaseValue)
    {
        if (!boosts.TryGetValue(attrib, out var boost)) return newBaseValue;

        boosts[attrib] = (newBaseValue, boost.BoostCount);
        float boostedValue = Game.PlayerM.finalAttribValues[attrib];

        // Boosts of these attributes set a fixed value, such as a critical chance of 75%, which has to stay as it is.
        bool isFixedValue = attrib is E.Attribs.ManaCost or E.Attribs.CritChance;
        if (isFixedValue) return boostedValue;

        float baseValueChange = newBaseValue - boost.BaseValue;
        return boostedValue + baseValueChange;
    }

    static void EndBoost(E.Attribs attrib)
    {
        var (baseValue, boostCount) = boosts[attrib];
        if (boostCount > 1)
        {
            boosts[attrib] = (baseValue, boostCount - 1);
        }
        else
        {
            boosts.Remove(attrib);
            SetAttrib(attrib, baseValue);
        }
    }

    static void SetAttrib(E.Attribs attrib, float value)
    {
        Game.PlayerM.finalAttribValues[attrib] = value;
        Game.UI.hud.UpdateSpells();
    }
}
