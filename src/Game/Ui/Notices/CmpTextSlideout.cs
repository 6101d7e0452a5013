/*
 * Queues texts for the base class, whose frame loop calls back here to fill and then empty the
 * label.
 */
namespace Tormalyn;

/// <summary>A banner that shows a short text.</summary>
public sealed class CmpTextSlideout : SlidingBanner<string>
{
    public Label labelText;

    protected override void OnCreate()
    {
        // Finds the widget that the base class moves in OnFrame.
        base.OnCreate();
        labelText = Get<Label>("labelText");
    }

    public void AddText(string text) => toDisplay.Add(text);

    protected override void ShowEntry(string entry) => labelText.Text = entry;
    protected override void ClearContent() => labelText.Text = "";
}
