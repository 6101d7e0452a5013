namespace Tormalyn;

/// <summary>Keeps track of how much of a tween's duration has passed, as a fraction from 0 to 1.</summary>
struct TweenProgress(float seconds)
{
    float elapsed;

    /// <summary>Like <see cref="Fraction"/>, but slightly above 1 if the last frame ends after the tween.</summary>
    public float UnclampedFraction { get; private set; }
    public readonly float Fraction => Math.Clamp(UnclampedFraction, 0, 1);

    /// <summary>Adds the duration of a frame. Returns false if the tween had already ended before this frame.</summary>
    public bool Advance(float deltaTime)
    {
        bool isRunning = elapsed < seconds;
        if (!isRunning) return false;

        elapsed += deltaTime;
        UnclampedFraction = elapsed / seconds;
        return true;
    }

    public bool Advance() => Advance(Time.DeltaTime);
}

static class CurveExtensions
{
    /// <summary>Returns the value of the curve at this progress, or the progress itself if there is no curve.</summary>
    public static float Ease(this Curve? curve, float progress) =>
        curve is { Length: > 0 } ? curve.Evaluate(progress) : progress;
}
