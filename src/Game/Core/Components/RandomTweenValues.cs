namespace Tormalyn;

/// <summary>
/// Changes the duration of its object's tweens at random, so that several such objects don't move in sync.
/// </summary>
public sealed class RandomTweenValues : Component
{
    public PositionTween? tweenPos;
    public ScaleTween? tweenScale;

    /// <summary>The durations of the tweens change at random by up to these numbers of seconds.</summary>
    public float positionDuration, scaleDuration;

    protected override void OnCreate()
    {
        ChangeDuration(tweenPos ??= Get<PositionTween>(), positionDuration);
        ChangeDuration(tweenScale ??= Get<ScaleTween>(), scaleDuration);
    }

    static void ChangeDuration(Tween? tween, float maxChange)
    {
        if (tween is not null) tween.Duration += Rng.Range(-maxChange, maxChange);
    }
}
