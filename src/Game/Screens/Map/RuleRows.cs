namespace Tormalyn;

/// <summary>The special rules of a run in a few lines of a screen; lines that are not needed are hidden.</summary>
public static class RuleRows
{
    static readonly Color holds = new(1, 0.92156863f, 0.015686275f);

    public static void Show(GameModeDef mode, IReadOnlyList<Label> rows)
    {
        int row = 0;
        for (int rule = 0; rule < mode.modeRules.Length && row < rows.Count; rule++)
            if (mode.modeRules[rule] == 1) rows[row++].Text = GameDetails.conditionsText[rule];
        for (int i = 0; i < rows.Count; i++)
        {
            rows[i].Object.SetActive(i < row);
            if (i >= row) rows[i].Text = "";
        }
    }

    /// <summary>
    /// Those of a whole dungeon, in rows that have more than a text. What holds on this floor stands out.
    /// </summary>
    public static void Show(DailyDungeonDef dungeon, IReadOnlyList<Label> rows)
    {
        foreach (var label in rows) label.Transform.Parent!.Object.SetActive(false);
        int[] rules = dungeon.GetAllRules();
        int row = 0;
        for (int rule = 0; rule < rules.Length && row < rows.Count; rule++)
        {
            if (rules[rule] != 1) continue;
            var label = rows[row++];
            label.Transform.Parent!.Object.SetActive(true);
            label.Text = GameDetails.conditionsText[rule];
            label.Color = dungeon.IsRuleInCurrentSet(rule) ? holds : Color.White;
        }
    }
}
