namespace Tormalyn;

/// Lets a colour flare up in a sprite, or in the pictures of a screen.
public sealed class ZelkSprite
{
    SpriteRenderer? spriteRenderer;
    Picture[] widgets = [];
    Routine? currentEffectCR;

    public Color highlightColor = Color.White;
    public float highlightAmount;

    public sealed class HighlightArgs
    {
        public Color color = Color.White;
        public float highlightMax, time;
        public Curve? curve;
    }

    public void Init(SpriteRenderer renderer) => spriteRenderer = renderer;
    public void Init(params Picture[] widgets) => this.widgets = widgets;

    /// Shows the colour and the amount as they are now.
    public void Apply()
    {
        var look = Look.Highlight(highlightColor, highlightAmount);
        if (spriteRenderer is not null) spriteRenderer.Look = look;
        foreach (var widget in widgets) widget.Look = look;
    }

    public Routine Highlight(HighlightArgs args, Action? onFinished = null, float startDelay = 0) =>
        Highlight(args.color, args.highlightMax, args.time, args.curve, onFinished, startDelay);

    /// Grows up to the most and is gone. A later one takes the place of an earlier one.
    public Routine Highlight(Color color, float highlightMax, float time, Curve? curve = null, Action? onFinished = null, float startDelay = 0)
    {
        Game.StopCR(ref currentEffectCR);
        return currentEffectCR = Game.StartCR(Flare(color, highlightMax, time, curve, onFinished, startDelay));
    }

    IEnumerator<Wait> Flare(Color color, float highlightMax, float time, Curve? curve, Action? onFinished, float startDelay)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        highlightColor = color;
        for (var way = new Progress(time); way.Advance();)
        {
            highlightAmount = curve.Ease(way.Share) * highlightMax;
            Apply();
            yield return Wait.Frame;
        }
        (highlightAmount, highlightColor) = (0, Color.White);
        Apply();
        onFinished?.Invoke();
    }
}
