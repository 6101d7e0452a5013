namespace Tormalyn;

/// The special rules of a run in a few lines of a screen; lines that are not needed are hidden.
public static class RuleRows
{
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
}
