namespace Tormalyn;

/// <summary>How far a tween has come, from 0 to 1.</summary>
struct TweenProgress(float seconds)
{
    float elapsed;

    /// <summary>Not held back at 1: the last step may pass it by a part of a frame.</summary>
    public float Unclamped { get; private set; }
    public readonly float Fraction => Math.Clamp(Unclamped, 0, 1);

    /// <summary>Another frame's step, if there is time left for one.</summary>
    public bool Advance(float deltaTime)
    {
        if (!(elapsed < seconds)) return false;
        elapsed += deltaTime;
        Unclamped = elapsed / seconds;
        return true;
    }

    public bool Advance() => Advance(Time.DeltaTime);
}

static class CurveExtensions
{
    /// <summary>The curve's value, or the share itself without a curve.</summary>
    public static float Ease(this Curve? curve, float progress) => curve is { Length: > 0 } ? curve.Evaluate(progress) : progress;
}
