namespace Tormalyn;

/// <summary>Something that flashes up, plays once and goes back into its pool by itself.</summary>
public sealed class PooledEffect : Component
{
    public float life = 0.5f;

    /// <summary>It is a mark on the road and goes by with it.</summary>
    public bool isOnGround;

    float timer;
    EffectLayer[] layers = [];
    Particles[] sparks = [];

    protected override void OnCreate()
    {
        layers = [.. Object.All<EffectLayer>(inactive: true)];
        sparks = [.. Object.All<Particles>(inactive: true)];
    }

    protected override void OnEnable()
    {
        timer = 0;
        // The last user may have taken it to a screen or made it larger.
        Transform.SetParent(Game.EffectsParent.Transform);
        Transform.LocalScale = Vector3.One;
        foreach (var layer in layers) layer.Show(0);
        foreach (var burst in sparks) burst.Play();
    }

    protected override void OnFrame()
    {
        timer += Time.DeltaTime;
        bool isSeen = !isOnGround || TYUtils.StayOnGround(Transform);
        if (timer >= life || !isSeen) Game.EffectDead(Object, Object.Name);
        else
            foreach (var layer in layers) layer.Show(timer / life);
    }
}

/// <summary>One picture of an effect, and how it moves from the effect's beginning to its end.</summary>
public sealed class EffectLayer : Component
{
    public Sprite[] frames = [];
    public Func<float, Pose>? motion;
    SpriteRenderer? picture;

    /// <summary>At a share of the time, from 0 to 1.</summary>
    public void Show(float progress)
    {
        // The effect begins before its layers are created.
        picture ??= Get<SpriteRenderer>()!;
        picture.Sprite = frames[Math.Min((int)(progress * frames.Length), frames.Length - 1)];
        if (motion is not null) picture.Pose = motion(progress);
    }
}

/// <summary>
/// Plays the layer beside it from the beginning each time somebody takes it out of its pool, and waits to be given
/// back.
/// </summary>
public sealed class ReplayOnEnable : Component
{
    public float seconds = 0.5f;
    EffectLayer layer;
    float time;

    protected override void OnCreate() => layer = Get<EffectLayer>()!;

    protected override void OnEnable()
    {
        time = 0;
        layer.Show(0);
    }

    protected override void OnFrame()
    {
        time += Time.DeltaTime;
        layer.Show(MathF.Min(time / seconds, 1));
    }
}
