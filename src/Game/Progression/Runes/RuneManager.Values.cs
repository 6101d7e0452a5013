/*
 * Looks up what a rune is worth and how it is shown. A rune itself carries its id, rarity and
 * rolled levels, while the values, name and description come from the definition with the same id
 * in runeData. GetFinalAttrib joins both: it takes the value table for the rarity and picks the
 * bonus for the level. Init has to fill runeData first, otherwise the lookups fall back to null, 0
 * or an empty text.
 */
namespace Tormalyn;

/// <summary>Returns the values, names, sprites and colors of runes.</summary>
public static partial class RuneManager
{
    public static RuneDef? GetRuneDefOfId(int id)
    {
        foreach (var definition in runeData)
        {
            if (definition.id == id) return definition;
        }
        return null;
    }

    /// <summary>
    /// Returns the attributes that a rune changes, with their possible values. The values depend on the
    /// rarity of the rune.
    /// </summary>
    public static Dictionary<E.Attribs, ValWeight>? GetAppliedValWeights(RuneDef rune)
    {
        var definition = GetRuneDefOfId(rune.id);
        return rune.rarity == RuneRarity.Epic ? definition?.attribsEpic : definition?.attribsCommon;
    }

    public static ValWeight? GetValWeightsForAttrib(E.Attribs attrib, RuneDef rune)
    {
        if (GetAppliedValWeights(rune) is not { } valWeights) return null;
        return valWeights.TryGetValue(attrib, out var valWeight) ? valWeight : null;
    }

    /// <summary>
    /// The two lists run in parallel: the level at an index belongs to the attribute at the same
    /// index. If a list is null or too short, the level is 1, whereas GetLevel returns 0 without a
    /// level.
    /// </summary>
    public static int GetAttribLevel(E.Attribs attrib, RuneDef rune)
    {
        int index = rune.attribsApplied?.IndexOf(attrib) ?? -1;
        bool hasLevel = index >= 0 && index < rune.attribsAppliedLevel?.Count;
        return hasLevel ? rune.attribsAppliedLevel![index] : 1;
    }

    public static bool GetAttribMaxed(E.Attribs attrib, RuneDef rune)
    {
        if (GetValWeightsForAttrib(attrib, rune) is not { } valWeight) return false;
        // Index 0 holds the base value, so the last index is the highest level: 11 values give
        // level 10.
        return GetAttribLevel(attrib, rune) == valWeight.vals.Length - 1;
    }

    /// <summary>Returns the value that a rune adds to an attribute.</summary>
    public static float GetFinalAttrib(E.Attribs attrib, RuneDef rune)
    {
        if (GetValWeightsForAttrib(attrib, rune) is not { } valWeight) return 0;

        // The first value is the base value. The others are the bonus for each level.
        float[] values = valWeight.vals;
        float baseValue = values[0];
        // The lower limit of 1 keeps the base value from being added twice. A common Damage Rune
        // of level 3 has the values 1, 0, 1, 2 and so on, which gives 1 + 2 = 3.
        int level = Math.Clamp(GetAttribLevel(attrib, rune), 1, values.Length - 1);
        float levelBonus = values[level];
        return baseValue + levelBonus;
    }

    public static string GetFinalAttribString(E.Attribs attrib, RuneDef rune)
    {
        var displayValue = Game.UI.GetAttribDisplayValue(attrib, GetFinalAttrib(attrib, rune));
        return $"{GameDetails.GetAttribText(attrib)} [00FF00]+{Invariant.Format(displayValue)}[-]";
    }

    /// <summary>
    /// Reads the first level only, which is enough while each definition has one attribute.
    /// </summary>
    public static int GetLevel(RuneDef? rune) => rune?.attribsAppliedLevel is [var level, ..] ? level : 0;
    public static string GetName(RuneDef rune) => GetRuneDefOfId(rune.id)?.Name ?? "";
    public static string GetDesc(RuneDef rune) => GetRuneDefOfId(rune.id)?.desc ?? "";
    public static string GetFinalName(RuneDef rune) => $"{GetName(rune)} +{GetLevel(rune)}";

    public static string GetMiniIconName() => "icon_smallRune";

    public static string GetRuneSprite(RuneDef? rune) => rune?.rarity switch
    {
        RuneRarity.Common => $"runeIcon_{rune.id}_0",
        RuneRarity.Epic => $"runeIconEpic_{rune.id}_0",
        _ => "",
    };

    public static Color GetTextColor(RuneDef? rune) => GetRarityColor(rune, Colors.UIYellow);
    public static Color GetFrameColor(RuneDef? rune) => GetRarityColor(rune, Colors.Brown);

    static Color GetRarityColor(RuneDef? rune, Color commonColor) => rune?.rarity switch
    {
        RuneRarity.Common => commonColor,
        RuneRarity.Epic => Colors.UIPurple,
        _ => Color.White,
    };

    public static Color GetRuneColor(RuneDef rune) => rune.id switch
    {
        1 => Colors.Rune_1,
        3 => Colors.Rune_3,
        4 => Colors.Rune_4,
        5 => Colors.Rune_5,
        6 => Colors.Rune_6,
        9 => Colors.Rune_9,
        _ => Colors.Rune_0,
    };
}
