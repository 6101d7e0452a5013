namespace Tormalyn;

/// <summary>
/// A small effect that is created once and shown many times. If <see cref="LifeTime"/> is 0, the effect is hidden, and
/// its slot can be used again.
/// </summary>
public class FXBase
{
    public Transform Transform;
    public float Timer, LifeTime;
}

public class FXAnimatedSprite : FXBase
{
    public IReadOnlyList<Sprite> Sprites = [];
    public SpriteRenderer Renderer;
    public int CurrentFrameIndex;
    public float FrameTimer, FrameDelay;
}

public sealed class FXCoin : FXBase
{
    public readonly FXAnimatedSprite Sprite = new();
    public Vector3 SpawnPosition;
}

public sealed class FXRunSmoke : FXBase
{
    public SpriteRenderer Renderer;

    /// <summary>Degrees per second.</summary>
    public float Rotation;
    public float MaxScale, Scale, Alpha;
}

public sealed class FXLabel : FXBase
{
    public Label Label;

    /// <summary>
    /// Factor for the vertical speed. It decreases until it is negative, so that the label rises and then falls.
    /// </summary>
    public float Force;
    public Vector2 Velocity;
}

public sealed class FXSplat : FXBase
{
    public SpriteRenderer Renderer;
}

public sealed class FXParticles : FXBase
{
    public Particles[] Particles;
}
