namespace Tormalyn;

/// <summary>Tweens for the user interface.</summary>
public static partial class Coroutines
{
    /// <summary>
    /// Enlarges an object and shrinks it back to its size. Calls <paramref name="onFinish"/> once, unless the tween is
    /// stopped before its end. If the object is missing or inactive, calls it immediately and returns null.
    /// </summary>
    /// <param name="childWidgets">Not needed, since all widgets are redrawn in every frame.</param>
    public static Routine? Pop(Transform? transform, float popTime = 0.1f, float growth = 0.1f, Action? onFinish = null,
        IEnumerable<Widget>? childWidgets = null)
    {
        if (!transform.Exists() || !transform.Object.IsActive)
        {
            onFinish?.Invoke();
            return null;
        }

        var originalScale = transform.LocalScale;
        float largestScale = originalScale.X + growth;
        return Game.StartCR(Scale(transform, new Vector3(largestScale, largestScale, 1),
            originalScale with { Z = 1 }, popTime, onFinish: onFinish));
    }

    public static IEnumerator<Wait> Fade(Layer panel, float startAlpha, float endAlpha, float time,
        Curve? animCurve = null, float startDelay = 0, Action? onFinished = null) =>
        Fade(alpha => panel.Alpha = alpha, startAlpha, endAlpha, time, animCurve, startDelay, onFinished);

    /// <summary>
    /// Fades a widget. If <paramref name="time"/> is 0, sets the final alpha immediately and ignores the delay.
    /// </summary>
    public static IEnumerator<Wait> Fade(Widget widget, float startAlpha, float endAlpha, float time,
        Curve? animCurve = null, float startDelay = 0, Action? onFinished = null)
    {
        if (time > 0) return Fade(SetAlpha, startAlpha, endAlpha, time, animCurve, startDelay, onFinished);
        return Fade(SetAlpha, endAlpha, endAlpha, 0, null, 0, onFinished);

        void SetAlpha(float alpha) => widget.Alpha = alpha;
    }

    static IEnumerator<Wait> Fade(Action<float> setAlpha, float startAlpha, float endAlpha, float time,
        Curve? animCurve, float startDelay, Action? onFinished)
    {
        setAlpha(startAlpha);
        if (startDelay > 0) yield return Wait.Seconds(startDelay);

        for (var progress = new TweenProgress(time); progress.Advance();)
        {
            setAlpha(startAlpha + (endAlpha - startAlpha) * animCurve.Ease(progress.Fraction));
            yield return Wait.Frame;
        }
        onFinished?.Invoke();
    }

    public static IEnumerator<Wait> Tint(Widget widget, Color startColor, Color endColor, float time,
        Curve? animCurve = null, float startDelay = 0) =>
        Tint(color => widget.Color = color, startColor, endColor, time, animCurve, startDelay);

    /// <summary>
    /// Fades a sprite back and forth <paramref name="count"/> times, and then sets it to <paramref name="endAlpha"/>.
    /// </summary>
    public static IEnumerator<Wait> FlickerAlpha(Picture sprite, float startAlpha, float endAlpha,
        float time, int count, Action? onFinished = null)
    {
        for (int i = 0; i < count; i++)
        {
            bool isForward = i % 2 == 0;
            yield return Wait.For(isForward
                ? Fade(sprite, startAlpha, endAlpha, time)
                : Fade(sprite, 1 - startAlpha, 1 - endAlpha, time));
        }
        sprite.Alpha = endAlpha;
        onFinished?.Invoke();
    }

    public static IEnumerator<Wait> SizeChange(Picture sprite, Vector2 start, Vector2 end, float time,
        Curve? animCurve = null, bool hideWhenFinished = false, float startDelay = 0, Action? finishAction = null)
    {
        SetSize(start);
        if (startDelay > 0) yield return Wait.Seconds(startDelay);

        for (var progress = new TweenProgress(time); progress.Advance();)
        {
            SetSize(Vector2.Lerp(start, end, animCurve.Ease(progress.Fraction)));
            yield return Wait.Frame;
        }
        Finish(sprite.Transform, hideWhenFinished, finishAction);

        void SetSize(Vector2 size)
        {
            sprite.Width = (int)size.X;
            sprite.Height = (int)size.Y;
        }
    }
}
