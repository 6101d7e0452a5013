namespace Tormalyn;

/// <summary>
/// Highlights a sprite or the widgets of a screen with a color, and draws a scrolling mask over them.
/// </summary>
public sealed class ZelkSprite
{
    SpriteRenderer? spriteRenderer;
    Widget[] widgets = [];
    Routine? currentEffectCR;

    public Color highlightColor = Color.White;
    public float highlightAmount;
    public bool usePinkMask;
    public PinkMask? currentPinkMask;

    /// <summary>A texture that scrolls over the target.</summary>
    public sealed class PinkMask
    {
        public Sprite? texture;

        /// <summary>
        /// Horizontal and vertical speed of the mask, in widths and heights of its target per second.
        /// </summary>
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
        usePinkMask = use;
        currentPinkMask = use ? pinkMask : null;
        Apply();
    }

    /// <summary>Shows the current highlight and mask on the sprite and the widgets.</summary>
    public void Apply()
    {
        var look = Look.Highlight(highlightColor, highlightAmount);
        ScrollingOverlay? overlay = null;
        if (usePinkMask && currentPinkMask?.texture is { } texture)
        {
            Vector2 speed = new(currentPinkMask.pinkMaskTransX, currentPinkMask.pinkMaskTransY);
            overlay = new ScrollingOverlay(texture, speed);
        }

        if (spriteRenderer is not null)
        {
            spriteRenderer.Look = look;
            spriteRenderer.Overlay = overlay;
        }
        foreach (var widget in widgets)
        {
            widget.Look = look;
            widget.Overlay = overlay;
        }
    }

    public Routine Highlight(HighlightArgs args, Action? onFinished = null, float startDelay = 0) =>
        Highlight(args.color, args.highlightMax, args.time, args.curve, onFinished, startDelay);

    /// <summary>
    /// Fades a highlight in and then removes it abruptly. Replaces a highlight that is still running.
    /// </summary>
    public Routine Highlight(Color color, float highlightMax, float time, Curve? curve = null,
        Action? onFinished = null, float startDelay = 0)
    {
        Game.StopCR(ref currentEffectCR);
        currentEffectCR = Game.StartCR(FadeHighlightIn(color, highlightMax, time, curve, onFinished, startDelay));
        return currentEffectCR;
    }

    IEnumerator<Wait> FadeHighlightIn(Color color, float highlightMax, float time, Curve? curve,
        Action? onFinished, float startDelay)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);

        highlightColor = color;
        for (var progress = new TweenProgress(time); progress.Advance();)
        {
            highlightAmount = curve.Ease(progress.Fraction) * highlightMax;
            Apply();
            yield return Wait.Frame;
        }

        highlightAmount = 0;
        highlightColor = Color.White;
        Apply();
        onFinished?.Invoke();
    }
}
