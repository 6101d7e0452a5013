namespace Tormalyn;

/// <summary>
/// Delays buttons that would appear in the middle of a fight. Otherwise, the player could hit them by accident while
/// tapping to attack. The delay ends when the player has stopped tapping for <see cref="minPauseSeconds"/> seconds, or
/// after <paramref name="maxSeconds"/> seconds.
/// </summary>
sealed class AccidentalTapGuard(float maxSeconds)
{
    const float minPauseSeconds = 0.6f;

    float totalSeconds;
    float secondsSinceTap;

    /// <summary>True once the buttons can be shown.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>Measures the time and the player's taps. Must be called once per frame.</summary>
    public void Advance(float deltaTime)
    {
        totalSeconds += deltaTime;
        secondsSinceTap = Input.WasPointerPressed ? 0 : secondsSinceTap + deltaTime;
        if (secondsSinceTap > minPauseSeconds || totalSeconds > maxSeconds) HasEnded = true;
    }
}
