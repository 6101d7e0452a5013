namespace Tormalyn;

/// <summary>
/// Tweens that can call an action when they end. Each one animates a single property. If two tweens animate the same
/// property at the same time, the one that was started later wins.
/// </summary>
public static partial class Coroutines
{
    public const float HALF_PI = MathF.PI / 2;

    public static IEnumerator<Wait> Scale(Transform? trans, Vector3 startScale, Vector3 endScale, float time,
        Curve? animCurve = null, bool hideWhenFinished = false, float startDelay = 0, bool bounceEffect = false,
        Action? onFinish = null)
    {
        if (trans.Exists())
        {
            trans.LocalScale = startScale;
            if (startDelay > 0) yield return Wait.Seconds(startDelay);

            for (var progress = new TweenProgress(time); trans.Exists() && progress.Advance();)
            {
                trans.LocalScale = Vector3.Lerp(startScale, endScale, animCurve.Ease(progress.Fraction));
                yield return Wait.Frame;
            }
            if (trans.Exists()) trans.LocalScale = endScale;
        }
        onFinish?.Invoke();
    }

    /// <summary>Sets the scale of an object to the values of the curve.</summary>
    public static IEnumerator<Wait> ScaleFromCurve(Transform trans, float time, Curve? animCurve)
    {
        for (var progress = new TweenProgress(time); progress.Advance();)
        {
            float scale = animCurve.Ease(progress.Fraction);
            trans.LocalScale = new Vector3(scale, scale, trans.LocalScale.Z);
            yield return Wait.Frame;
        }
        yield return Wait.Frame;
    }

    public static IEnumerator<Wait> Bulge(Transform trans, Vector3 scaleTo, float time, Curve? animCurveOut = null,
        Curve? animCurveIn = null, float startDelay = 0)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        yield return Wait.For(ZelkUtils.Bulge(trans, scaleTo, time, animCurveOut, animCurveIn));
    }

    public static IEnumerator<Wait> Move(Transform trans, Vector3 startPos, Vector3 endPos, float time,
        Curve? animCurve = null, bool hideWhenFinished = false, float startDelay = 0, Action? finishAction = null,
        Func<bool>? stopMovePredicate = null, bool pauseOnGamePause = false) =>
        Move(position => trans.LocalPosition = position, startPos, endPos, time, animCurve, startDelay,
            () => Finish(trans, hideWhenFinished, finishAction), stopMovePredicate, pauseOnGamePause);

    /// <summary>
    /// Moves an object between two positions that may change during the movement. The object stays at z = 0, and never
    /// moves past the end position, even if the curve rises above 1.
    /// </summary>
    public static IEnumerator<Wait> Move(Transform trans, Func<Vector3> startPos, Func<Vector3> endPos, float time,
        Curve? animCurve = null, bool hideWhenFinished = false, float startDelay = 0, Action? finishAction = null,
        Func<bool>? stopMovePredicate = null, bool pauseOnGamePause = false) =>
        RunMove(
            progress => trans.LocalPosition =
                Vector3.Lerp(startPos(), endPos(), Math.Clamp(progress, 0, 1)) with { Z = 0 },
            () => trans.LocalPosition = startPos(), time, animCurve, startDelay,
            () => Finish(trans, hideWhenFinished, finishAction), stopMovePredicate, pauseOnGamePause,
            hasExtraFrame: true);

    public static IEnumerator<Wait> Move(Action<Vector3> action, Vector3 startPos, Vector3 endPos, float time,
        Curve? animCurve = null, float startDelay = 0, Action? finishAction = null,
        Func<bool>? stopMovePredicate = null, bool pauseOnGamePause = false) =>
        RunMove(progress => action(Vector3.Lerp(startPos, endPos, progress)), () => action(startPos),
            time, animCurve, startDelay, finishAction, stopMovePredicate, pauseOnGamePause, hasExtraFrame: true);

    public static IEnumerator<Wait> MoveAlongBezier(Transform trans, Bezier2 bez, float time, Curve? animCurve = null,
        float startDelay = 0, Action? finishAction = null,
        Func<bool>? stopMovePredicate = null, bool pauseOnGamePause = false)
    {
        return RunMove(progress => trans.LocalPosition = bez.Evaluate(progress), () => trans.LocalPosition = bez.A,
            time, animCurve, startDelay, FinishAtEnd, stopMovePredicate, pauseOnGamePause);

        void FinishAtEnd()
        {
            trans.LocalPosition = bez.C;
            finishAction?.Invoke();
        }
    }

    public static IEnumerator<Wait> MoveAlongBezierWorld(Transform trans, Bezier2 bez, float time,
        Curve? animCurve = null, float startDelay = 0, Action? finishAction = null,
        Func<bool>? stopMovePredicate = null, bool pauseOnGamePause = false)
    {
        return RunMove(progress => trans.Position = bez.Evaluate(progress), () => trans.Position = bez.A,
            time, animCurve, startDelay, FinishAtEnd, stopMovePredicate, pauseOnGamePause);

        void FinishAtEnd()
        {
            trans.Position = bez.C;
            finishAction?.Invoke();
        }
    }

    /// <summary>
    /// Runs the movement for all Move methods. If <paramref name="shouldStop"/> ends the movement early,
    /// <paramref name="onFinish"/> isn't called.
    /// </summary>
    /// <param name="hasExtraFrame">If true, the routine ends one frame after the movement.</param>
    static IEnumerator<Wait> RunMove(Action<float> setProgress, Action moveToStart, float time, Curve? animCurve,
        float startDelay, Action? onFinish, Func<bool>? shouldStop, bool waitsWhilePaused, bool hasExtraFrame = false)
    {
        moveToStart();
        if (startDelay > 0) yield return Wait.Seconds(startDelay);

        for (var progress = new TweenProgress(time); progress.Advance();)
        {
            setProgress(animCurve.Ease(progress.Fraction));
            if (shouldStop?.Invoke() ?? false) yield break;

            do
            {
                yield return Wait.Frame;
            }
            while (waitsWhilePaused && Game.Clock.isPaused);
        }
        onFinish?.Invoke();
        if (hasExtraFrame) yield return Wait.Frame;
    }

    static void Finish(Transform trans, bool hide, Action? finishAction)
    {
        if (hide && trans.Exists()) trans.Object.SetActive(false);
        finishAction?.Invoke();
    }

    public static IEnumerator<Wait> Shake(Transform transform, float magnitude, float frequency, float time,
        Curve? magnitudeCurve = null, Curve? frequencyCurve = null, float startDelay = 0) =>
        Shake([transform], magnitude, frequency, time, magnitudeCurve, frequencyCurve, startDelay);

    /// <summary>Shakes objects from side to side, and then moves them back to their original positions.</summary>
    public static IEnumerator<Wait> Shake(Transform[] transforms, float magnitude, float frequency, float time,
        Curve? magnitudeCurve = null, Curve? frequencyCurve = null, float startDelay = 0)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);

        var positions = Array.ConvertAll(transforms, static transform => transform.LocalPosition);
        float elapsed = 0;
        float freq = 0;
        while (elapsed < time)
        {
            elapsed += Game.Clock.deltaTime;
            float offset = ShakeXOffsetCalculation(elapsed, time, magnitude, frequency, magnitudeCurve, frequencyCurve,
                ref freq);
            for (int i = 0; i < transforms.Length; i++)
            {
                transforms[i].LocalPosition = positions[i] + new Vector3(offset, 0, 0);
            }

            yield return Wait.Frame;
        }

        for (int i = 0; i < transforms.Length; i++) transforms[i].LocalPosition = positions[i];
    }

    /// <summary>Returns the horizontal offset of a shake after <paramref name="i"/> seconds.</summary>
    /// <param name="freq">Current angle of the shake, in radians. Advances with each call.</param>
    public static float ShakeXOffsetCalculation(float i, float time, float magnitude, float frequency,
        Curve? magnitudeCurve, Curve? frequencyCurve, ref float freq)
    {
        float progress = Math.Clamp(i / time, 0, 1);
        freq += GetFactor(frequencyCurve) * Time.DeltaTime * frequency;
        float position = Math.Clamp((MathF.Sin(freq) + HALF_PI) / MathF.PI, 0, 1);
        return (2 * position - 1) * GetFactor(magnitudeCurve) * magnitude;

        float GetFactor(Curve? curve) => curve is { Length: > 0 } ? curve.Evaluate(progress) : 1;
    }

    public static IEnumerator<Wait> Tint(SpriteRenderer renderer, Color startColor, Color endColor, float time,
        Curve? animCurve = null, float startDelay = 0) =>
        Tint(color => renderer.Color = color, startColor, endColor, time, animCurve, startDelay);

    /// <summary>Changes a color gradually. Runs in game time, so the tween stops while the game is paused.</summary>
    static IEnumerator<Wait> Tint(Action<Color> setColor, Color startColor, Color endColor, float time,
        Curve? animCurve, float startDelay)
    {
        setColor(startColor);
        if (startDelay > 0) yield return Wait.Seconds(startDelay);

        for (var progress = new TweenProgress(time); progress.Advance(Game.Clock.deltaTime);)
        {
            setColor(LerpUnclamped(startColor, endColor, animCurve.Ease(progress.Fraction)));
            yield return Wait.Frame;
        }
    }

    /// <summary>
    /// Interpolates between two colors. Unlike <see cref="Color.Lerp"/>, also works for values below 0 and above 1,
    /// which curves that overshoot need.
    /// </summary>
    static Color LerpUnclamped(Color a, Color b, float t) =>
        new(a.R + (b.R - a.R) * t, a.G + (b.G - a.G) * t, a.B + (b.B - a.B) * t, a.A + (b.A - a.A) * t);

    public static IEnumerator<Wait> Fade(SpriteRenderer renderer, float startAlpha, float endAlpha, float time,
        Curve? animCurve = null, float startDelay = 0, Action? finishedAction = null)
    {
        ZelkUtils.SetAlpha(renderer, startAlpha);
        if (startDelay > 0) yield return Wait.Seconds(startDelay);

        var progress = new TweenProgress(time);
        while (progress.Advance())
        {
            ZelkUtils.SetAlpha(renderer, startAlpha + (endAlpha - startAlpha) * animCurve.Ease(progress.Fraction));
            if (progress.UnclampedFraction < 1) yield return Wait.Frame;
        }
        finishedAction?.Invoke();
    }

    /// <summary>
    /// Switches a sprite back and forth between two alphas, and ends with <paramref name="endAlpha"/>. The curve controls
    /// how long each alpha is shown, from 0 to <paramref name="maxFlickerTime"/> seconds.
    /// </summary>
    public static IEnumerator<Wait> RetroAlphaFlicker(SpriteRenderer renderer, float startAlpha,
        float endAlpha, float maxFlickerTime, float time,
        Curve? animCurve = null, Action? onFinished = null, float startDelay = 0)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);

        float secondsUntilNextAlpha = 0;
        bool showsStartAlpha = false;
        for (var progress = new TweenProgress(time); progress.Advance(Game.Clock.deltaTime);)
        {
            secondsUntilNextAlpha -= Game.Clock.deltaTime;
            if (secondsUntilNextAlpha <= 0)
            {
                secondsUntilNextAlpha = maxFlickerTime * animCurve.Ease(progress.Fraction);
                showsStartAlpha = !showsStartAlpha;
                ZelkUtils.SetAlpha(renderer, showsStartAlpha ? startAlpha : endAlpha);
            }
            yield return Wait.Frame;
        }
        ZelkUtils.SetAlpha(renderer, endAlpha);
        onFinished?.Invoke();
    }
}
