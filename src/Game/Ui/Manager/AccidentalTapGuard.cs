namespace Tormalyn;

/// <summary>
/// Protects buttons that appear in the middle of a fight, while the player is still tapping to attack. The buttons are
/// shown once the player has stopped tapping for a moment, or after <paramref name="maxSeconds"/> seconds.
/// </summary>
sealed class AccidentalTapGuard(float maxSeconds)
{
    const float minPauseSeconds = 0.6f;

    float totalSeconds;
    float secondsSinceTap;

    /// <summary>True once the buttons can be shown.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>Must be called once per frame.</summary>
    public void Advance(float deltaTime)
    {
        totalSeconds += deltaTime;
        secondsSinceTap = Input.WasPointerPressed ? 0 : secondsSinceTap + deltaTime;
        if (secondsSinceTap > minPauseSeconds || totalSeconds > maxSeconds) HasEnded = true;
    }
}
