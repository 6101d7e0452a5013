namespace Tormalyn;

/// <summary>Lets a color flare up in a sprite, or in the widgets of a screen.</summary>
public sealed class ZelkSprite
{
    SpriteRenderer? spriteRenderer;
    Widget[] widgets = [];
    Routine? currentEffectCR;

    public Color highlightColor = Color.White;
    public float highlightAmount;
    public bool usePinkMask;
    public PinkMask? currentPinkMask;

    /// <summary>A picture that runs over the target, so many of its widths and heights a second.</summary>
    public sealed class PinkMask
    {
        public Sprite? texture;
        public float pinkMaskTransX = 0.5f, pinkMaskTransY = 0.5f;
    }

    public sealed class HighlightArgs
    {
        public Color color = Color.White;
        public float highlightMax, time;
        public Curve? curve;
    }

    public void Init(SpriteRenderer renderer) => spriteRenderer = renderer;
    public void Init(Widget? widget) => Init(widget.Exists() ? [widget] : []);

    public void Init(IReadOnlyList<Widget>? widgets)
    {
        if (widgets is { Count: > 0 }) this.widgets = [.. widgets];
    }

    public void UsePinkMask(bool use, PinkMask? pinkMask)
    {
        (usePinkMask, currentPinkMask) = (use, use ? pinkMask : null);
        Apply();
    }

    /// <summary>Shows the color, its amount and the mask as they are now.</summary>
    public void Apply()
    {
        var look = Look.Highlight(highlightColor, highlightAmount);
        var mask = usePinkMask && currentPinkMask is { texture: { } texture } pink
            ? new ScrollingOverlay(texture, new(pink.pinkMaskTransX, pink.pinkMaskTransY)) : null;
        if (spriteRenderer is not null) (spriteRenderer.Look, spriteRenderer.Overlay) = (look, mask);
        foreach (var widget in widgets) (widget.Look, widget.Overlay) = (look, mask);
    }

    public Routine Highlight(HighlightArgs args, Action? onFinished = null, float startDelay = 0) =>
        Highlight(args.color, args.highlightMax, args.time, args.curve, onFinished, startDelay);

    /// <summary>Grows up to the most and is gone. A later one takes the place of an earlier one.</summary>
    public Routine Highlight(Color color, float highlightMax, float time, Curve? curve = null,
        Action? onFinished = null, float startDelay = 0)
    {
        Game.StopCR(ref currentEffectCR);
        return currentEffectCR = Game.StartCR(Flare(color, highlightMax, time, curve, onFinished, startDelay));
    }

    IEnumerator<Wait> Flare(Color color, float highlightMax, float time, Curve? curve, Action? onFinished, float startDelay)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        highlightColor = color;
        for (var way = new TweenProgress(time); way.Advance();)
        {
            highlightAmount = curve.Ease(way.Fraction) * highlightMax;
            Apply();
            yield return Wait.Frame;
        }
        (highlightAmount, highlightColor) = (0, Color.White);
        Apply();
        onFinished?.Invoke();
    }
}
