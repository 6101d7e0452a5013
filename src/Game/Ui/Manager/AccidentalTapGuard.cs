namespace Tormalyn;

/// What ends a fight comes under the finger of somebody who is still striking. Its buttons wait until he pauses, wherever he strikes,
/// or has had `longest` seconds to see it.
sealed class AccidentalTapGuard(float maxSeconds)
{
    const float pause = 0.6f;
    float time, quiet;

    public bool HasEnded { get; private set; }

    /// Once a frame.
    public void Advance(float deltaTime)
    {
        time += deltaTime;
        quiet = Input.WasPointerPressed ? 0 : quiet + deltaTime;
        HasEnded |= quiet > pause || time > maxSeconds;
    }
}
