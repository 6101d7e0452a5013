namespace Tormalyn;

/// <summary>
/// Protects buttons that appear in the middle of a fight, while the player is still tapping to attack. The buttons are
/// shown once the player has stopped tapping for a moment, or after <paramref name="maxSeconds"/> seconds.
/// </summary>
sealed class AccidentalTapGuard(float maxSeconds)
{
    const float pause = 0.6f;
    float time, quiet;

    public bool HasEnded { get; private set; }

    /// <summary>Must be called once per frame.</summary>
    public void Advance(float deltaTime)
    {
        time += deltaTime;
        quiet = Input.WasPointerPressed ? 0 : quiet + deltaTime;
        HasEnded |= quiet > pause || time > maxSeconds;
    }
}
