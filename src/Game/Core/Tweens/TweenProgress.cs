namespace Tormalyn;

/// <summary>Measures how much of a tween's duration has passed, from 0 to 1.</summary>
struct TweenProgress(float seconds)
{
    float elapsed;

    /// <summary>The progress without a limit of 1. The last frame may exceed 1 slightly.</summary>
    public float Unclamped { get; private set; }
    public readonly float Fraction => Math.Clamp(Unclamped, 0, 1);

    /// <summary>Adds the time of one frame. Returns false if the tween had already ended before this frame.</summary>
    public bool Advance(float deltaTime)
    {
        bool isRunning = elapsed < seconds;
        if (!isRunning) return false;

        elapsed += deltaTime;
        Unclamped = elapsed / seconds;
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
