namespace Tormalyn;

/// <summary>
/// A burst of particles that returns to its pool after a while. Killed enemies use
/// <see cref="FXManager.SpawnParticles"/> instead.
/// </summary>
public sealed class FXDeathParticles : Component
{
    public int particleCount = 1;

    /// <summary>Seconds until the effect returns to its pool. -1 means that it stays.</summary>
    public float destroyTime = 1;
    public Particles[] particles = [];

    protected override void OnCreate()
    {
        particles = new Particles[particleCount];
        for (int i = 0; i < particleCount; i++) particles[i] = Get<Particles>($"particle{i + 1}");
    }

    protected override void OnEnable()
    {
        foreach (var emitter in particles) emitter.Play();
        if (destroyTime != -1) Game.TimedEffectPoolDestroy(Object, destroyTime);
    }

    public void SetValues(Color color)
    {
        foreach (var emitter in particles) emitter.Color = color;
    }
}

/// <summary>A colored splat on the ground. Killed enemies use <see cref="FXSplat"/> instead.</summary>
public sealed class FXDeathSplat : Component
{
    SpriteRenderer splat;

    protected override void OnCreate() => splat = Get<SpriteRenderer>("enemy_splat");

    public void SetValues(Color color) => splat.Color = color;
}

/// <summary>
/// An effect that rises in a widening spiral and then returns to its pool. The game doesn't use it at the moment.
/// </summary>
public sealed class FXSwirl : Component
{
    public float lifeTime = 1, vertSpeed, horSpeed, rotSpeed, timer;
    Transform vertical, radial;
    Vector3 verticalStart, radialStart;

    protected override void OnCreate()
    {
        vertical = GetChild("vertical").Transform;
        radial = vertical.GetChild("radial").Transform;
        verticalStart = vertical.LocalPosition;
        radialStart = radial.LocalPosition;
    }

    protected override void OnEnable()
    {
        timer = 0;
        vertical.LocalPosition = verticalStart;
        radial.LocalPosition = radialStart;
    }

    protected override void OnFrame()
    {
        float deltaTime = Game.Clock.deltaTime;
        timer += deltaTime;
        vertical.Translate(new Vector3(0, vertSpeed * deltaTime, 0));
        vertical.Rotate(new Vector3(0, rotSpeed * deltaTime, 0));
        radial.Translate(new Vector3(horSpeed * deltaTime, 0, 0));
        if (timer > lifeTime) Game.EffectDead(Object, Object.Name);
    }
}
