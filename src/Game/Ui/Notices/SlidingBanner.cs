namespace Tormalyn;

/// <summary>
/// A banner that slides in from the left, stays for two seconds and slides out. Shows its entries one after the other.
/// </summary>
public abstract class SlidingBanner<T> : Component
{
    const int hiddenOffset = -880;
    const int visibleOffset = 400;
    const int slideDistance = 1340;

    /// <summary>Seconds for sliding in, staying and sliding out.</summary>
    public float[] phaseTimes = [0.25f, 2, 0.25f];

    /// <summary>The entries to show. The first one is visible.</summary>
    public readonly List<T> toDisplay = [];

    /// <summary>Seconds since the current phase began.</summary>
    public float timer;

    /// <summary>0 while the banner slides in, 1 while it stays, 2 while it slides out.</summary>
    public int phase;

    public Widget widget;

    protected override void OnCreate()
    {
        widget = Get<Widget>()!;
        widget.LeftAnchor.Offset = hiddenOffset;
    }

    protected abstract void ShowEntry(T entry);

    /// <summary>Called after an entry has slid out.</summary>
    protected virtual void ClearContent() { }

    protected override void OnFrame()
    {
        if (toDisplay.Count == 0) return;

        if (phase == 0 && timer == 0) ShowEntry(toDisplay[0]);
        timer += Game.Clock.deltaTime;
        if (timer >= phaseTimes[phase]) StartNextPhase();

        float progress = timer / phaseTimes[phase];
        if (phase == 0) widget.LeftAnchor.Offset = (int)MathF.Round(hiddenOffset + progress * slideDistance);
        else if (phase == 2) widget.LeftAnchor.Offset = (int)MathF.Round(visibleOffset - progress * slideDistance);
    }

    void StartNextPhase()
    {
        timer = 0;
        phase++;

        // The last frame of sliding in ends before the banner has reached the center of the screen.
        if (phase == 1) widget.LeftAnchor.Offset = hiddenOffset + slideDistance;
        if (phase < phaseTimes.Length) return;

        phase = 0;
        toDisplay.RemoveAt(0);
        ClearContent();
    }
}
