namespace Tormalyn;

/// <summary>Gives each of many alike movements a length of its own.</summary>
public sealed class RandomTweenValues : Component
{
    public PositionTween? tweenPos;
    public ScaleTween? tweenScale;

    /// <summary>By how many seconds they may differ.</summary>
    public float positionDuration, scaleDuration;

    protected override void OnCreate()
    {
        Vary(tweenPos ??= Get<PositionTween>(), positionDuration);
        Vary(tweenScale ??= Get<ScaleTween>(), scaleDuration);
    }

    static void Vary(Tween? tween, float by)
    {
        if (tween is not null) tween.Duration += Rng.Range(-by, by);
    }
}
