namespace Tormalyn;

/// <summary>
/// A burst of pieces that goes back into its pool when they have fallen. Enemies burst with
/// <see cref="FXManager.SpawnParticles"/> instead.
/// </summary>
public sealed class FXDeathParticles : Component
{
    public int particleCount = 1;

    /// <summary>-1 stays.</summary>
    public float destroyTime = 1;
    public Particles[] particles = [];

    protected override void OnCreate()
    {
        particles = new Particles[particleCount];
        for (int i = 0; i < particleCount; i++) particles[i] = Get<Particles>($"particle{i + 1}");
    }

    protected override void OnEnable()
    {
        foreach (var burst in particles) burst.Play();
        if (destroyTime != -1) Game.TimedEffectPoolDestroy(Object, destroyTime);
    }

    public void SetValues(Color color)
    {
        foreach (var burst in particles) burst.Color = color;
    }
}

/// <summary>What is left on the ground. Enemies leave an <see cref="FXSplat"/> instead.</summary>
public sealed class FXDeathSplat : Component
{
    SpriteRenderer splat;

    protected override void OnCreate() => splat = Get<SpriteRenderer>("enemy_splat");

    public void SetValues(Color color) => splat.Color = color;
}

/// <summary>
/// Rises, turns and widens, and goes back into its pool. The game's effects are slots of <see cref="FXManager"/>
/// instead.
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
        (verticalStart, radialStart) = (vertical.LocalPosition, radial.LocalPosition);
    }

    protected override void OnEnable()
    {
        timer = 0;
        (vertical.LocalPosition, radial.LocalPosition) = (verticalStart, radialStart);
    }

    protected override void OnFrame()
    {
        float time = Game.Clock.deltaTime;
        timer += time;
        vertical.Translate(new Vector3(0, vertSpeed * time, 0));
        vertical.Rotate(new Vector3(0, rotSpeed * time, 0));
        radial.Translate(new Vector3(horSpeed * time, 0, 0));
        if (timer > lifeTime) Game.EffectDead(Object, Object.Name);
    }
}
