namespace Tormalyn;

/// <summary>Bars that run up together to where they belong.</summary>
public sealed class FillBars
{
    readonly List<(Picture Fill, float Share)> bars = [];

    public bool IsDone { get; private set; }

    /// <summary>A bar with what is still missing written at it. One that is done turns golden.</summary>
    public void Add(Picture fill, Label label, float share, bool isDone, string missing)
    {
        bars.Add((fill, share));
        label.Text = isDone ? "Complete!" : missing;
        if (isDone) label.Outline = Colors.UIYellowOL;
        fill.Color = isDone ? Colors.UIYellow : Colors.UIFillBar;
        fill.FillAmount = 0;
    }

    public IEnumerator<Wait> Run(float seconds)
    {
        for (float time = 0; time < seconds;)
        {
            time += Time.DeltaTime;
            float way = Math.Clamp(Game.curves.slowIn.Evaluate(Math.Min(1, time / seconds)), 0, 1);
            foreach (var (fill, share) in bars) fill.FillAmount = share * way;
            yield return Wait.Frame;
        }
        IsDone = true;
    }
}
