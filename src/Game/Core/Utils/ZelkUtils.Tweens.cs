namespace Tormalyn;

/// <summary>
/// Tweens for screens. They are routines that the caller starts or waits for, and they pause when their host object is
/// paused. See <see cref="Coroutines"/> for more tweens.
/// </summary>
public static partial class ZelkUtils
{
    public static IEnumerator<Wait> Move(Transform trans, Vector3 startPos, Vector3 endPos, float time,
        Curve? animCurve = null, bool hideWhenFinished = false, float startDelay = 0, Action? finishAction = null)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);

        trans.LocalPosition = startPos;
        for (var progress = new TweenProgress(time); progress.Advance();)
        {
            if (!trans.Exists()) yield break;
            trans.LocalPosition = startPos + (endPos - startPos) * animCurve.Ease(progress.Unclamped);
            yield return Wait.Frame;
        }

        if (trans.Exists())
        {
            trans.LocalPosition = endPos;
            if (hideWhenFinished) trans.Object.SetActive(false);
        }
        finishAction?.Invoke();
        yield return Wait.Frame;
    }

    /// <summary>Changes the scale of an object gradually.</summary>
    /// <param name="hideWhenFinished">Has no effect. Some callers still pass it.</param>
    /// <param name="bounceEffect">Has no effect. Some callers still pass it.</param>
    public static IEnumerator<Wait> Scale(Transform trans, Vector3 startScale, Vector3 endScale, float time,
        Curve? animCurve = null, bool hideWhenFinished = false, float startDelay = 0, bool bounceEffect = false)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);

        trans.LocalScale = startScale;
        for (var progress = new TweenProgress(time); progress.Advance();)
        {
            if (!trans.Exists()) yield break;
            trans.LocalScale = startScale + (endScale - startScale) * animCurve.Ease(progress.Unclamped);
            yield return Wait.Frame;
        }
        trans.LocalScale = endScale;
        yield return Wait.Frame;
    }

    /// <summary>Scales an object to <paramref name="scaleTo"/> and then back to its original size.</summary>
    public static IEnumerator<Wait> Bulge(Transform trans, Vector3 scaleTo, float time,
        Curve? animCurveOut = null, Curve? animCurveIn = null)
    {
        var start = trans.LocalScale;
        float halfTime = time / 2;
        float elapsed = 0;
        while (elapsed < halfTime && trans.Exists())
        {
            elapsed += Time.DeltaTime;
            trans.LocalScale = start + (scaleTo - start) * animCurveOut.Ease(elapsed / halfTime);
            yield return Wait.Frame;
        }
        while (elapsed > 0 && trans.Exists())
        {
            elapsed -= Time.DeltaTime;
            trans.LocalScale = start + (scaleTo - start) * animCurveIn.Ease(elapsed / halfTime);
            yield return Wait.Frame;
        }
        if (trans.Exists()) trans.LocalScale = start;
        yield return Wait.Frame;
    }

    /// <summary>Fades any widget, such as a picture or a label. The curve multiplies the alpha.</summary>
    public static IEnumerator<Wait> Fade(Widget sprite, float startAlpha, float endAlpha, float time,
        Curve? animCurve = null, bool hideWhenFinished = false, float startDelay = 0) =>
        Fade(sprite, alpha => sprite.Alpha = alpha, startAlpha, endAlpha, time, animCurve, startDelay);

    /// <summary>
    /// Fades from one alpha to another. The curve doesn't change the progress of the fade, but multiplies the resulting
    /// alpha.
    /// </summary>
    static IEnumerator<Wait> Fade(Component target, Action<float> setAlpha, float startAlpha, float endAlpha,
        float time, Curve? animCurve, float startDelay)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);

        setAlpha(startAlpha);
        for (var progress = new TweenProgress(time); progress.Advance();)
        {
            if (!target.Exists()) yield break;
            float factor = animCurve?.Evaluate(progress.Unclamped) ?? 1;
            setAlpha(factor * (startAlpha + progress.Unclamped * (endAlpha - startAlpha)));
            yield return Wait.Frame;
        }
        setAlpha(endAlpha);
        yield return Wait.Frame;
    }

    public static IEnumerator<Wait> FadeSprite(SpriteRenderer sprite, float startAlpha, float endAlpha, float time,
        Curve? animCurve = null, bool hideWhenFinished = false, float startDelay = 0) =>
        Fade(sprite, alpha => SetAlpha(sprite, alpha), startAlpha, endAlpha, time, animCurve, startDelay);

    /// <summary>
    /// Fades a widget. Unlike in <see cref="Fade(Widget, float, float, float, Curve, bool, float)"/>, the curve
    /// multiplies the progress of the fade, not the alpha.
    /// </summary>
    public static IEnumerator<Wait> FadeUIObject(Widget widget, float startAlpha, float endAlpha, float time,
        Curve? animCurve = null)
    {
        widget.Alpha = startAlpha;
        for (var progress = new TweenProgress(time); progress.Advance();)
        {
            float factor = animCurve?.Evaluate(progress.Unclamped) ?? 1;
            widget.Alpha = startAlpha + factor * progress.Unclamped * (endAlpha - startAlpha);
            yield return Wait.Frame;
        }
        widget.Alpha = endAlpha;
        yield return Wait.Frame;
    }

    public static IEnumerator<Wait> IncrementNumber(float start, float end, Action<float> setValue, float time,
        Curve? animCurve = null)
    {
        for (var progress = new TweenProgress(time); progress.Advance();)
        {
            setValue(start + animCurve.Ease(progress.Unclamped) * (end - start));
            yield return Wait.Frame;
        }
        setValue(end);
    }
}
