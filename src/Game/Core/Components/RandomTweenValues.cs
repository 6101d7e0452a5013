namespace Tormalyn;

/// <summary>
/// Varies the durations of its object's tweens randomly, so that several such objects don't move in sync.
/// </summary>
public sealed class RandomTweenValues : Component
{
    public PositionTween? tweenPos;
    public ScaleTween? tweenScale;

    /// <summary>The largest change of each duration, in seconds.</summary>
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
