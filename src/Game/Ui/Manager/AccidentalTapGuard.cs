namespace Tormalyn;

/// <summary>
/// What ends a fight comes under the finger of somebody who is still striking. Its buttons wait until he pauses,
/// wherever he strikes, or has had <paramref name="maxSeconds"/> seconds to see it.
/// </summary>
sealed class AccidentalTapGuard(float maxSeconds)
{
    const float pause = 0.6f;
    float time, quiet;

    public bool HasEnded { get; private set; }

    /// <summary>Once a frame.</summary>
    public void Advance(float deltaTime)
    {
        time += deltaTime;
        quiet = Input.WasPointerPressed ? 0 : quiet + deltaTime;
        HasEnded |= quiet > pause || time > maxSeconds;
    }
}
