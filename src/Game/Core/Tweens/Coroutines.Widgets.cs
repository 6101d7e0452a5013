namespace Tormalyn;

/// <summary>The tweens of the interface.</summary>
public static partial class Coroutines
{
    /// <summary>
    /// Larger at once, then back to its size. Calls back exactly once unless it is stopped; without anything to see it
    /// does so now, and gives no routine. Widgets are drawn anew in every frame, so the children need no care.
    /// </summary>
    public static Routine? Pop(Transform? transform, float popTime = 0.1f, float growth = 0.1f, Action? onFinish = null,
        IEnumerable<Widget>? childWidgets = null)
    {
        if (!transform.Exists() || !transform.Object.IsActive)
        {
            onFinish?.Invoke();
            return null;
        }
        var size = transform.LocalScale;
        return Game.StartCR(Scale(transform, new Vector3(size.X + growth, size.X + growth, 1),
            size with { Z = 1 }, popTime, onFinish: onFinish));
    }

    public static IEnumerator<Wait> Fade(Layer panel, float startAlpha, float endAlpha, float time, Curve? animCurve = null,
        float startDelay = 0, Action? onFinished = null) =>
        Fade(alpha => panel.Alpha = alpha, startAlpha, endAlpha, time, animCurve, startDelay, onFinished);

    /// <summary>Without any time it is there at once, whatever the delay.</summary>
    public static IEnumerator<Wait> Fade(Widget widget, float startAlpha, float endAlpha, float time, Curve? animCurve = null,
        float startDelay = 0, Action? onFinished = null) =>
        time > 0 ? Fade(alpha => widget.Alpha = alpha, startAlpha, endAlpha, time, animCurve, startDelay, onFinished)
            : Fade(alpha => widget.Alpha = alpha, endAlpha, endAlpha, 0, null, 0, onFinished);

    static IEnumerator<Wait> Fade(Action<float> set, float startAlpha, float endAlpha, float time,
        Curve? animCurve, float startDelay, Action? onFinished)
    {
        set(startAlpha);
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        for (var way = new TweenProgress(time); way.Advance();)
        {
            set(startAlpha + (endAlpha - startAlpha) * animCurve.Ease(way.Fraction));
            yield return Wait.Frame;
        }
        onFinished?.Invoke();
    }

    public static IEnumerator<Wait> Tint(Widget widget, Color startColor, Color endColor, float time,
        Curve? animCurve = null, float startDelay = 0) =>
        Tint(color => widget.Color = color, startColor, endColor, time, animCurve, startDelay);

    /// <summary>There and back so many times, and then as the end says.</summary>
    public static IEnumerator<Wait> FlickerAlpha(Picture sprite, float startAlpha, float endAlpha,
        float time, int count, Action? onFinished = null)
    {
        for (int i = 0; i < count; i++)
            yield return Wait.For(i % 2 == 0 ? Fade(sprite, startAlpha, endAlpha, time) : Fade(sprite, 1 - startAlpha, 1 - endAlpha, time));
        sprite.Alpha = endAlpha;
        onFinished?.Invoke();
    }

    public static IEnumerator<Wait> SizeChange(Picture sprite, Vector2 start, Vector2 end, float time, Curve? animCurve = null,
        bool hideWhenFinished = false, float startDelay = 0, Action? finishAction = null)
    {
        Resize(start);
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        for (var way = new TweenProgress(time); way.Advance();)
        {
            Resize(Vector2.Lerp(start, end, animCurve.Ease(way.Fraction)));
            yield return Wait.Frame;
        }
        Finish(sprite.Transform, hideWhenFinished, finishAction);

        void Resize(Vector2 size) => (sprite.Width, sprite.Height) = ((int)size.X, (int)size.Y);
    }
}
