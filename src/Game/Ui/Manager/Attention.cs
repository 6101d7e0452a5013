namespace Tormalyn;

/// What ends a fight comes under the finger of somebody who is still striking. Its buttons wait until he pauses, wherever he strikes,
/// or has had `longest` seconds to see it.
sealed class Attention(float longest)
{
    const float pause = 0.6f;
    float time, quiet;

    public bool IsThere { get; private set; }

    /// Once a frame.
    public void Advance(float seconds)
    {
        time += seconds;
        quiet = Input.PointerPressed ? 0 : quiet + seconds;
        IsThere |= quiet > pause || time > longest;
    }
}
