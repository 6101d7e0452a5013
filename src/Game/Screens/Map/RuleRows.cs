namespace Tormalyn;

/// <summary>
/// Shows the special rules of a run in the labels of a screen, and hides the labels that aren't needed.
/// </summary>
public static class RuleRows
{
    static readonly Color activeColor = new(1, 0.92156863f, 0.015686275f);

    public static void Show(GameModeDef mode, IReadOnlyList<Label> rows)
    {
        int usedRowCount = 0;
        for (int rule = 0; rule < mode.modeRules.Length && usedRowCount < rows.Count; rule++)
        {
            if (mode.modeRules[rule] != 1) continue;
            rows[usedRowCount].Text = GameDetails.conditionsText[rule];
            usedRowCount++;
        }

        for (int i = 0; i < rows.Count; i++)
        {
            bool isUsed = i < usedRowCount;
            rows[i].Object.SetActive(isUsed);
            if (!isUsed) rows[i].Text = "";
        }
    }

    /// <summary>
    /// Shows the rules of all floors of a dungeon, and highlights those that apply to the current floor. Hides the
    /// labels together with their parents, which contain a bullet too.
    /// </summary>
    public static void Show(DailyDungeonDef dungeon, IReadOnlyList<Label> rows)
    {
        foreach (var label in rows) label.Transform.Parent!.Object.SetActive(false);

        int[] rules = dungeon.GetAllRules();
        int usedRowCount = 0;
        for (int rule = 0; rule < rules.Length && usedRowCount < rows.Count; rule++)
        {
            if (rules[rule] != 1) continue;

            var label = rows[usedRowCount];
            usedRowCount++;
            label.Transform.Parent!.Object.SetActive(true);
            label.Text = GameDetails.conditionsText[rule];
            label.Color = dungeon.IsRuleInCurrentSet(rule) ? activeColor : Color.White;
        }
    }
}
