namespace Tormalyn;

/// <summary>What a rune is worth, and how it looks.</summary>
public static partial class RuneManager
{
    public static RuneDef? GetRuneDefOfId(int id)
    {
        foreach (var kind in runeData)
            if (kind.id == id) return kind;
        return null;
    }

    public static Dictionary<E.Attribs, ValWeight>? GetAppliedValWeights(RuneDef rune)
    {
        var kind = GetRuneDefOfId(rune.id);
        return rune.rarity == RuneRarity.Epic ? kind?.attribsEpic : kind?.attribsCommon;
    }

    public static ValWeight? GetValWeightsForAttrib(E.Attribs attrib, RuneDef rune) =>
        GetAppliedValWeights(rune) is { } ladders && ladders.TryGetValue(attrib, out var ladder) ? ladder : null;

    public static int GetAttribLevel(E.Attribs attrib, RuneDef rune)
    {
        int place = rune.attribsApplied?.IndexOf(attrib) ?? -1;
        return place >= 0 && place < rune.attribsAppliedLevel?.Count ? rune.attribsAppliedLevel[place] : 1;
    }

    public static bool GetAttribMaxed(E.Attribs attrib, RuneDef rune) =>
        GetValWeightsForAttrib(attrib, rune) is { } ladder && GetAttribLevel(attrib, rune) == ladder.vals.Length - 1;

    public static float GetFinalAttrib(E.Attribs attrib, RuneDef rune) =>
        GetValWeightsForAttrib(attrib, rune) is { vals: var vals }
            ? vals[0] + vals[Math.Clamp(GetAttribLevel(attrib, rune), 1, vals.Length - 1)]
            : 0;

    public static string GetFinalAttribString(E.Attribs attrib, RuneDef rune) =>
        $"{GameDetails.GetAttribText(attrib)} [00FF00]+{Invariant.Format(Game.UI.GetAttribDisplayValue(attrib, GetFinalAttrib(attrib, rune)))}[-]";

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

    public static Color GetTextColor(RuneDef? rune) => OfRarity(rune, Colors.UIYellow);
    public static Color GetFrameColor(RuneDef? rune) => OfRarity(rune, Colors.Brown);

    static Color OfRarity(RuneDef? rune, Color common) => rune?.rarity switch
    {
        RuneRarity.Common => common,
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
