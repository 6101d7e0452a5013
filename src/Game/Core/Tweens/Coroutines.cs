namespace Tormalyn;

/// <summary>
/// Tweens that tell when they have ended. Each changes one thing of one target; who lets two of them fight over it sees
/// the later one win.
/// </summary>
public static partial class Coroutines
{
    public const float HALF_PI = MathF.PI / 2;

    public static IEnumerator<Wait> Scale(Transform? trans, Vector3 startScale, Vector3 endScale, float time, Curve? animCurve = null,
        bool hideWhenFinished = false, float startDelay = 0, bool bounceEffect = false, Action? onFinish = null)
    {
        if (trans.Exists())
        {
            trans.LocalScale = startScale;
            if (startDelay > 0) yield return Wait.Seconds(startDelay);
            for (var way = new TweenProgress(time); trans.Exists() && way.Advance();)
            {
                trans.LocalScale = Vector3.Lerp(startScale, endScale, animCurve.Ease(way.Fraction));
                yield return Wait.Frame;
            }
            if (trans.Exists()) trans.LocalScale = endScale;
        }
        onFinish?.Invoke();
    }

    public static IEnumerator<Wait> ScaleFromCurve(Transform trans, float time, Curve? animCurve)
    {
        for (var way = new TweenProgress(time); way.Advance();)
        {
            float size = animCurve.Ease(way.Fraction);
            trans.LocalScale = new Vector3(size, size, trans.LocalScale.Z);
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
        Curve? animCurve = null, bool hideWhenFinished = false,
        float startDelay = 0, Action? finishAction = null, Func<bool>? stopMovePredicate = null, bool pauseOnGamePause = false) =>
        Move(place => trans.LocalPosition = place, startPos, endPos, time, animCurve, startDelay,
            () => Finish(trans, hideWhenFinished, finishAction), stopMovePredicate, pauseOnGamePause);

    /// <summary>
    /// Between two places that may move themselves; on the flat of the screen, and never beyond them.
    /// </summary>
    public static IEnumerator<Wait> Move(Transform trans, Func<Vector3> startPos, Func<Vector3> endPos, float time,
        Curve? animCurve = null, bool hideWhenFinished = false,
        float startDelay = 0, Action? finishAction = null, Func<bool>? stopMovePredicate = null, bool pauseOnGamePause = false) =>
        Follow(share => trans.LocalPosition = Vector3.Lerp(startPos(), endPos(), Math.Clamp(share, 0, 1)) with { Z = 0 },
            () => trans.LocalPosition = startPos(),
            time, animCurve, startDelay, () => Finish(trans, hideWhenFinished, finishAction),
            stopMovePredicate, pauseOnGamePause, lingers: true);

    public static IEnumerator<Wait> Move(Action<Vector3> action, Vector3 startPos, Vector3 endPos, float time, Curve? animCurve = null,
        float startDelay = 0, Action? finishAction = null, Func<bool>? stopMovePredicate = null, bool pauseOnGamePause = false) =>
        Follow(share => action(Vector3.Lerp(startPos, endPos, share)), () => action(startPos),
            time, animCurve, startDelay, finishAction, stopMovePredicate, pauseOnGamePause, lingers: true);

    public static IEnumerator<Wait> MoveAlongBezier(Transform trans, Bezier2 bez, float time, Curve? animCurve = null, float startDelay = 0,
        Action? finishAction = null, Func<bool>? stopMovePredicate = null, bool pauseOnGamePause = false) =>
        Follow(share => trans.LocalPosition = bez.Evaluate(share), () => trans.LocalPosition = bez.A, time, animCurve, startDelay,
            () => { trans.LocalPosition = bez.C; finishAction?.Invoke(); }, stopMovePredicate, pauseOnGamePause);

    public static IEnumerator<Wait> MoveAlongBezierWorld(Transform trans, Bezier2 bez, float time,
        Curve? animCurve = null, float startDelay = 0,
        Action? finishAction = null, Func<bool>? stopMovePredicate = null, bool pauseOnGamePause = false) =>
        Follow(share => trans.Position = bez.Evaluate(share), () => trans.Position = bez.A, time, animCurve, startDelay,
            () => { trans.Position = bez.C; finishAction?.Invoke(); }, stopMovePredicate, pauseOnGamePause);

    /// <summary>The way of all moves. Stopped halfway it calls nobody back.</summary>
    static IEnumerator<Wait> Follow(Action<float> go, Action start, float time, Curve? animCurve, float startDelay,
        Action? finish, Func<bool>? stop, bool waitsWhilePaused, bool lingers = false)
    {
        start();
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        for (var way = new TweenProgress(time); way.Advance();)
        {
            go(animCurve.Ease(way.Fraction));
            if (stop?.Invoke() ?? false) yield break;
            do yield return Wait.Frame;
            while (waitsWhilePaused && Game.Clock.isPaused);
        }
        finish?.Invoke();
        if (lingers) yield return Wait.Frame;
    }

    static void Finish(Transform trans, bool hide, Action? finishAction)
    {
        if (hide && trans.Exists()) trans.Object.SetActive(false);
        finishAction?.Invoke();
    }

    public static IEnumerator<Wait> Shake(Transform transform, float magnitude, float frequency, float time,
        Curve? magnitudeCurve = null, Curve? frequencyCurve = null, float startDelay = 0) =>
        Shake([transform], magnitude, frequency, time, magnitudeCurve, frequencyCurve, startDelay);

    /// <summary>From side to side around where each of them is, and back there in the end.</summary>
    public static IEnumerator<Wait> Shake(Transform[] transforms, float magnitude, float frequency, float time,
        Curve? magnitudeCurve = null, Curve? frequencyCurve = null, float startDelay = 0)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        var places = Array.ConvertAll(transforms, static transform => transform.LocalPosition);
        float i = 0, freq = 0;
        while (i < time)
        {
            i += Game.Clock.deltaTime;
            float offset = ShakeXOffsetCalculation(i, time, magnitude, frequency, magnitudeCurve, frequencyCurve, ref freq);
            for (int at = 0; at < transforms.Length; at++) transforms[at].LocalPosition = places[at] + new Vector3(offset, 0, 0);
            yield return Wait.Frame;
        }
        for (int at = 0; at < transforms.Length; at++) transforms[at].LocalPosition = places[at];
    }

    public static float ShakeXOffsetCalculation(float i, float time, float magnitude, float frequency,
        Curve? magnitudeCurve, Curve? frequencyCurve, ref float freq)
    {
        float share = Math.Clamp(i / time, 0, 1);
        freq += At(frequencyCurve) * Time.DeltaTime * frequency;
        float side = Math.Clamp((MathF.Sin(freq) + HALF_PI) / MathF.PI, 0, 1);
        return (2 * side - 1) * At(magnitudeCurve) * magnitude;

        float At(Curve? curve) => curve is { Length: > 0 } ? curve.Evaluate(share) : 1;
    }

    public static IEnumerator<Wait> Tint(SpriteRenderer renderer, Color startColor, Color endColor, float time,
        Curve? animCurve = null, float startDelay = 0) =>
        Tint(color => renderer.Color = color, startColor, endColor, time, animCurve, startDelay);

    /// <summary>In the game's time.</summary>
    static IEnumerator<Wait> Tint(Action<Color> set, Color startColor, Color endColor, float time, Curve? animCurve, float startDelay)
    {
        set(startColor);
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        for (var way = new TweenProgress(time); way.Advance(Game.Clock.deltaTime);)
        {
            set(Mix(startColor, endColor, animCurve.Ease(way.Fraction)));
            yield return Wait.Frame;
        }
    }

    /// <summary>Unlike <see cref="Color.Lerp"/> it follows a curve that overshoots.</summary>
    static Color Mix(Color a, Color b, float share) =>
        new(a.R + (b.R - a.R) * share, a.G + (b.G - a.G) * share, a.B + (b.B - a.B) * share, a.A + (b.A - a.A) * share);

    public static IEnumerator<Wait> Fade(SpriteRenderer renderer, float startAlpha, float endAlpha, float time, Curve? animCurve = null,
        float startDelay = 0, Action? finishedAction = null)
    {
        ZelkUtils.SetAlpha(renderer, startAlpha);
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        var way = new TweenProgress(time);
        while (way.Advance())
        {
            ZelkUtils.SetAlpha(renderer, startAlpha + (endAlpha - startAlpha) * animCurve.Ease(way.Fraction));
            if (way.Unclamped < 1) yield return Wait.Frame;
        }
        finishedAction?.Invoke();
    }

    /// <summary>
    /// Flickers between the two alphas, ever slower or faster as the curve says, and ends on the second.
    /// </summary>
    public static IEnumerator<Wait> RetroAlphaFlicker(SpriteRenderer renderer, float startAlpha,
        float endAlpha, float maxFlickerTime, float time,
        Curve? animCurve = null, Action? onFinished = null, float startDelay = 0)
    {
        if (startDelay > 0) yield return Wait.Seconds(startDelay);
        float left = 0;
        bool isStart = false;
        for (var way = new TweenProgress(time); way.Advance(Game.Clock.deltaTime);)
        {
            if ((left -= Game.Clock.deltaTime) <= 0)
            {
                left = maxFlickerTime * animCurve.Ease(way.Fraction);
                isStart = !isStart;
                ZelkUtils.SetAlpha(renderer, isStart ? startAlpha : endAlpha);
            }
            yield return Wait.Frame;
        }
        ZelkUtils.SetAlpha(renderer, endAlpha);
        onFinished?.Invoke();
    }
}
