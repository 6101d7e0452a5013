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
    Transform verticalPart, radialPart;
    Vector3 verticalStart, radialStart;

    protected override void OnCreate()
    {
        verticalPart = GetChild("vertical").Transform;
        radialPart = verticalPart.GetChild("radial").Transform;
        verticalStart = verticalPart.LocalPosition;
        radialStart = radialPart.LocalPosition;
    }

    protected override void OnEnable()
    {
        timer = 0;
        verticalPart.LocalPosition = verticalStart;
        radialPart.LocalPosition = radialStart;
    }

    protected override void OnFrame()
    {
        float deltaTime = Game.Clock.deltaTime;
        timer += deltaTime;
        verticalPart.Translate(new Vector3(0, vertSpeed * deltaTime, 0));
        verticalPart.Rotate(new Vector3(0, rotSpeed * deltaTime, 0));
        radialPart.Translate(new Vector3(horSpeed * deltaTime, 0, 0));
        if (timer > lifeTime) Game.EffectDead(Object, Object.Name);
    }
}
