namespace Tormalyn;

/// <summary>
/// Movements of the screens, as routines for whoever wants to start or await them. They pause with their host and end
/// exactly on their last value. <see cref="Coroutines"/> has more of them, which never overshoot without a curve.
/// </summary>
public static partial class ZelkUtils
{
    public static IEnumerator<Wait> Move(Transform trans, Vector3 startPos, Vector3 endPos, float time, Curve? animCurve = null,
        bool hideWhenFinished = false, float startDelay = 0, Action? finishAction = null)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        trans.LocalPosition = startPos;
        for (var way = new TweenProgress(time); way.Advance();)
        {
            if (!trans.Exists()) yield break;
            trans.LocalPosition = startPos + (endPos - startPos) * animCurve.Ease(way.Unclamped);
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

    /// <summary>The last two switches are there for callers of old and change nothing.</summary>
    public static IEnumerator<Wait> Scale(Transform trans, Vector3 startScale, Vector3 endScale, float time, Curve? animCurve = null,
        bool hideWhenFinished = false, float startDelay = 0, bool bounceEffect = false)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        trans.LocalScale = startScale;
        for (var way = new TweenProgress(time); way.Advance();)
        {
            if (!trans.Exists()) yield break;
            trans.LocalScale = startScale + (endScale - startScale) * animCurve.Ease(way.Unclamped);
            yield return Wait.Frame;
        }
        trans.LocalScale = endScale;
        yield return Wait.Frame;
    }

    /// <summary>Grows to a size and back to where it was.</summary>
    public static IEnumerator<Wait> Bulge(Transform trans, Vector3 scaleTo, float time,
        Curve? animCurveOut = null, Curve? animCurveIn = null)
    {
        var start = trans.LocalScale;
        float half = time / 2, i = 0;
        while (i < half && trans.Exists())
        {
            i += Time.DeltaTime;
            trans.LocalScale = start + (scaleTo - start) * animCurveOut.Ease(i / half);
            yield return Wait.Frame;
        }
        while (i > 0 && trans.Exists())
        {
            i -= Time.DeltaTime;
            trans.LocalScale = start + (scaleTo - start) * animCurveIn.Ease(i / half);
            yield return Wait.Frame;
        }
        if (trans.Exists()) trans.LocalScale = start;
        yield return Wait.Frame;
    }

    /// <summary>For pictures and labels alike.</summary>
    public static IEnumerator<Wait> Fade(Widget sprite, float startAlpha, float endAlpha, float time, Curve? animCurve = null,
        bool hideWhenFinished = false, float startDelay = 0) =>
        Fade(sprite, alpha => sprite.Alpha = alpha, startAlpha, endAlpha, time, animCurve, startDelay);

    /// <summary>The curve scales the whole alpha, not the way from one to the other.</summary>
    static IEnumerator<Wait> Fade(Component target, Action<float> setAlpha, float startAlpha, float endAlpha,
        float time, Curve? animCurve, float startDelay)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        setAlpha(startAlpha);
        for (var way = new TweenProgress(time); way.Advance();)
        {
            if (!target.Exists()) yield break;
            setAlpha((animCurve?.Evaluate(way.Unclamped) ?? 1) * (startAlpha + way.Unclamped * (endAlpha - startAlpha)));
            yield return Wait.Frame;
        }
        setAlpha(endAlpha);
        yield return Wait.Frame;
    }

    public static IEnumerator<Wait> FadeSprite(SpriteRenderer sprite, float startAlpha, float endAlpha, float time, Curve? animCurve = null,
        bool hideWhenFinished = false, float startDelay = 0) =>
        Fade(sprite, alpha => SetAlpha(sprite, alpha), startAlpha, endAlpha, time, animCurve, startDelay);

    /// <summary>Here the curve does scale the way.</summary>
    public static IEnumerator<Wait> FadeUIObject(Widget widget, float startAlpha, float endAlpha, float time, Curve? animCurve = null)
    {
        widget.Alpha = startAlpha;
        for (var way = new TweenProgress(time); way.Advance();)
        {
            widget.Alpha = startAlpha + (animCurve?.Evaluate(way.Unclamped) ?? 1) * way.Unclamped * (endAlpha - startAlpha);
            yield return Wait.Frame;
        }
        widget.Alpha = endAlpha;
        yield return Wait.Frame;
    }

    public static IEnumerator<Wait> IncrementNumber(float start, float end, Action<float> setValue, float time, Curve? animCurve = null)
    {
        for (var way = new TweenProgress(time); way.Advance();)
        {
            setValue(start + animCurve.Ease(way.Unclamped) * (end - start));
            yield return Wait.Frame;
        }
        setValue(end);
    }
}
