namespace Tormalyn;

/// Bars that run up together to where they belong.
public sealed class FillBars
{
    readonly List<(Picture Fill, float Share)> bars = [];

    public bool IsDone { get; private set; }

    public void Add(Picture fill, float share)
    {
        bars.Add((fill, share));
        fill.FillAmount = 0;
    }

    public IEnumerator<Wait> Run(float seconds)
    {
        for (float time = 0; time < seconds;)
        {
            time += Time.Frame;
            float way = Math.Clamp(Game.curves.slowIn.At(Math.Min(1, time / seconds)), 0, 1);
            foreach (var (fill, share) in bars) fill.FillAmount = share * way;
            yield return Wait.Frame;
        }
        IsDone = true;
    }
}
