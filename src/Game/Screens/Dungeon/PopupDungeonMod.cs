namespace Tormalyn;

/// <summary>Lists the rules of the daily dungeon. Rules that apply to the current floor are highlighted.</summary>
public sealed class PopupDungeonMod : OviPopup
{
    const int kNumModifiers = 4;

    public Label[] labelDescs = [];

    public void Initialize() => labelDescs = [.. Enumerable.Range(0, kNumModifiers)
        .Select(row => Get<Label>($"container/parentMod/mod{row}/labelDesc"))];

    public void SetContent(DailyDungeonDef dungeon) => RuleRows.Show(dungeon, labelDescs);
}
