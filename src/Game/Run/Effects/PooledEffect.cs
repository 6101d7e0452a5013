namespace Tormalyn;

/// <summary>An effect that plays once and then returns to its pool.</summary>
public sealed class PooledEffect : Component
{
    /// <summary>Duration of the effect in seconds.</summary>
    public float life = 0.5f;

    /// <summary>True if the effect moves with the ground while the hero runs.</summary>
    public bool isOnGround;

    float timer;
    EffectLayer[] layers = [];
    Particles[] particles = [];

    protected override void OnCreate()
    {
        layers = [.. Object.All<EffectLayer>(inactive: true)];
        particles = [.. Object.All<Particles>(inactive: true)];
    }

    protected override void OnEnable()
    {
        timer = 0;

        // The code that used the effect last may have changed its parent or its size.
        Transform.SetParent(Game.EffectsParent.Transform);
        Transform.LocalScale = Vector3.One;
        foreach (var layer in layers) layer.Show(0);
        foreach (var emitter in particles) emitter.Play();
    }

    protected override void OnFrame()
    {
        timer += Time.DeltaTime;
        bool isOnScreen = !isOnGround || TYUtils.StayOnGround(Transform);
        if (timer >= life || !isOnScreen)
        {
            Game.EffectDead(Object, Object.Name);
            return;
        }
        foreach (var layer in layers) layer.Show(timer / life);
    }
}

/// <summary>An animated sprite of an effect. It can also move, grow or fade during the effect.</summary>
public sealed class EffectLayer : Component
{
    public Sprite[] frames = [];

    /// <summary>Returns the pose of the sprite for a progress from 0 to 1.</summary>
    public Func<float, Pose>? motion;
    SpriteRenderer? spriteRenderer;

    /// <summary>Shows the frame for a progress from 0 to 1.</summary>
    public void Show(float progress)
    {
        // PooledEffect can call this before OnCreate, so the renderer is looked up here.
        spriteRenderer ??= Get<SpriteRenderer>()!;
        int frameIndex = Math.Min((int)(progress * frames.Length), frames.Length - 1);
        spriteRenderer.Sprite = frames[frameIndex];
        if (motion is not null) spriteRenderer.Pose = motion(progress);
    }
}

/// <summary>
/// Plays the <see cref="EffectLayer"/> of the same object once, each time the object is taken from its pool. Doesn't
/// return the object to the pool.
/// </summary>
public sealed class ReplayOnEnable : Component
{
    /// <summary>Duration of the animation.</summary>
    public float seconds = 0.5f;
    EffectLayer layer;
    float timer;

    protected override void OnCreate() => layer = Get<EffectLayer>()!;

    protected override void OnEnable()
    {
        timer = 0;
        layer.Show(0);
    }

    protected override void OnFrame()
    {
        timer += Time.DeltaTime;
        layer.Show(MathF.Min(timer / seconds, 1));
    }
}
