namespace Tormalyn;

/// <summary>The rules of the daily dungeon. Those that hold on this floor stand out.</summary>
public sealed class PopupDungeonMod : OviPopup
{
    const int kNumModifiers = 4;

    public Label[] labelDescs = [];

    public void Initialize() =>
        labelDescs = [.. Enumerable.Range(0, kNumModifiers).Select(row => Get<Label>($"container/parentMod/mod{row}/labelDesc"))];

    public void SetContent(DailyDungeonDef dungeon) => RuleRows.Show(dungeon, labelDescs);
}
