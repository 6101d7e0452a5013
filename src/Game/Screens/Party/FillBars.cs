namespace Tormalyn;

/// <summary>Progress bars that fill up from zero at the same time.</summary>
public sealed class FillBars
{
    readonly List<(Picture Fill, float Progress)> bars = [];

    public bool IsDone { get; private set; }

    /// <summary>Adds an empty bar, and sets its text. Bars of completed goals are golden.</summary>
    /// <param name="incompleteText">The text if the goal isn't completed yet.</param>
    public void Add(Picture fill, Label label, float progress, bool isDone, string incompleteText)
    {
        bars.Add((fill, progress));
        label.Text = isDone ? "Complete!" : incompleteText;
        if (isDone) label.Outline = Colors.UIYellowOL;
        fill.Color = isDone ? Colors.UIYellow : Colors.UIFillBar;
        fill.FillAmount = 0;
    }

    /// <summary>Fills all bars up to their progress.</summary>
    public IEnumerator<Wait> FillAll(float seconds)
    {
        float time = 0;
        while (time < seconds)
        {
            time += Time.DeltaTime;
            float fraction = Math.Clamp(Game.curves.slowIn.Evaluate(Math.Min(1, time / seconds)), 0, 1);
            foreach (var (fill, progress) in bars) fill.FillAmount = progress * fraction;
            yield return Wait.Frame;
        }
        IsDone = true;
    }
}
