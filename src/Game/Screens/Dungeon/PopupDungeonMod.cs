namespace Tormalyn;

/// The rules of the daily dungeon. Those that hold on this floor stand out.
public sealed class PopupDungeonMod : Component
{
    const int kNumModifiers = 4;

    static readonly Color holds = new(1, 0.92156863f, 0.015686275f);

    public Label[] labelDescs;

    public void Initialize() =>
        labelDescs = [.. Enumerable.Range(0, kNumModifiers).Select(row => Find("container/parentMod/mod" + row)!.GetBelow<Label>(inactive: true)!)];

    public void SetContent(DailyDungeonDef dungeon)
    {
        foreach (var label in labelDescs) label.Transform.Parent!.Object.SetActive(false);
        var rules = dungeon.GetAllRules();
        int row = 0;
        for (int rule = 0; rule < rules.Length && row < kNumModifiers; rule++)
        {
            if (rules[rule] != 1) continue;
            var label = labelDescs[row++];
            label.Transform.Parent!.Object.SetActive(true);
            label.Text = GameDetails.conditionsText[rule];
            label.Color = dungeon.IsRuleInCurrentSet(rule) ? holds : Color.White;
        }
    }
}
