namespace Tormalyn;

/// <summary>
/// The strength of a visual effect that fades in, stays for a while and fades out again, in game time.
/// </summary>
struct FadeInOut(float fadeSeconds, float holdSeconds)
{
    float elapsedSeconds;

    public readonly bool HasEnded => elapsedSeconds >= 2 * fadeSeconds + holdSeconds;

    /// <summary>The current strength of the effect, from 0 to 1.</summary>
    public readonly float Strength
    {
        get
        {
            if (fadeSeconds <= 0) return HasEnded ? 0 : 1;

            float secondsLeft = 2 * fadeSeconds + holdSeconds - elapsedSeconds;
            return Math.Clamp(MathF.Min(elapsedSeconds, secondsLeft) / fadeSeconds, 0, 1);
        }
    }

    public void Step(float deltaTime) => elapsedSeconds += deltaTime;
}
