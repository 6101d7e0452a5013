namespace Tormalyn;

/// <summary>
/// A storm that covers the whole screen. It becomes stronger, stays for a while, becomes weaker and then removes
/// itself. There is only one storm at a time.
/// </summary>
public abstract class Storm : Component
{
    /// <summary>Draw orders in front of the game. During a pause the order is 0, so that popups are in front.</summary>
    const int overlayOrder = 90, particleOrder = 1006;

    /// <summary>Seconds until the storm has its full strength.</summary>
    public float climbTime = 5;

    /// <summary>Seconds for which the storm keeps its full strength.</summary>
    public float hangTime = 10;

    /// <summary>Seconds that the storm needs to become weaker and end.</summary>
    public float fallOffTime = 10;

    /// <summary>Particles per second at full strength.</summary>
    public int maxParticles = 200;

    /// <summary>Opacity of the overlay at full strength, from 0 to 255.</summary>
    public int maxBGAlpha = 60;

    protected TiledSpriteRenderer? overlay;
    protected Particles[] emitters = [];

    protected static float DeltaTime => Game.Clock.deltaTime;

    protected abstract (Vector3 Position, float Angle) StartPose { get; }

    /// <summary>Factor for the number of particles and the opacity of the overlay.</summary>
    protected virtual float Visibility => 1;

    /// <summary>The time between the end of the storm and its removal.</summary>
    protected virtual Wait WaitBeforeRemoval => Wait.Seconds(0);

    /// <summary>Called every frame until the storm becomes weaker.</summary>
    protected virtual void OnStormFrame() { }

    protected override void OnCreate()
    {
        Transform.Position = StartPose.Position;
        Transform.Rotation = Rotations.AroundZ(StartPose.Angle);
        overlay = Find("Bg")?.Get<TiledSpriteRenderer>();
        emitters = [.. Object.All<Particles>(inactive: true)];
        OnWorldPause(IsPaused);
        SetStrength(0);
        StartRoutine(RunStorm());
    }

    protected override void OnWorldPause(bool isPaused)
    {
        if (overlay is not null) overlay.Order = isPaused ? 0 : overlayOrder;
        foreach (var emitter in emitters) emitter.Order = isPaused ? 0 : particleOrder;
    }

    /// <summary>Sets the strength of the storm, from 0 to 1.</summary>
    void SetStrength(float strength)
    {
        float particlesPerSecond = MathF.Round(strength * Visibility * maxParticles);
        foreach (var emitter in emitters) emitter.ParticlesPerSecond = particlesPerSecond;

        if (overlay is null) return;
        float alpha = MathF.Round(strength * Visibility * maxBGAlpha) / 255;
        overlay.Color = overlay.Color.WithAlpha(alpha);
    }

    IEnumerator<Wait> RunStorm()
    {
        float time = 0;
        while (time < climbTime)
        {
            time = MathF.Min(time + DeltaTime, climbTime);
            OnStormFrame();
            if (time < climbTime) SetStrength(time / climbTime);
            yield return Wait.Frame;
        }

        for (time = 0; time < hangTime; time += DeltaTime)
        {
            OnStormFrame();
            SetStrength(1);
            yield return Wait.Frame;
        }

        float timeLeft = fallOffTime;
        while (timeLeft > 0)
        {
            timeLeft = MathF.Max(timeLeft - DeltaTime, 0);
            SetStrength(timeLeft / fallOffTime);
            yield return Wait.Frame;
        }
        yield return WaitBeforeRemoval;
        Game.ZelkDestroy(Object);
    }
}

/// <summary>A storm that damages the hero at regular intervals.</summary>
public abstract class DamagingStorm : Storm
{
    public float damageAmount = 1;

    /// <summary>Seconds between two hits.</summary>
    public float damageTickTime = 3;
    public float curDamageTickTime;
    DamageDef damageDef = new();

    protected override void OnCreate()
    {
        damageDef = new DamageDef(damage: damageAmount);
        base.OnCreate();
    }

    protected override void OnStormFrame()
    {
        curDamageTickTime += DeltaTime;
        if (curDamageTickTime <= damageTickTime) return;
        curDamageTickTime = 0;
        Game.PlayerM.TakeDamage(damageDef);
    }
}

public sealed class SnowStorm : Storm
{
    /// <summary>Seconds until the last flakes have fallen.</summary>
    public float waitAfterfallTime = 4;

    public float freezeTickTime = 3, curFreezeTickTime;

    protected override (Vector3, float) StartPose => (new(10.04f, 0.409f, 0.0742f), -180);
    protected override Wait WaitBeforeRemoval => Wait.Seconds(waitAfterfallTime);

    protected override void OnStormFrame()
    {
        curFreezeTickTime += DeltaTime;
        if (curFreezeTickTime > freezeTickTime) curFreezeTickTime = 0;
    }

    /// <summary>Does nothing, because <see cref="EnviroEffect"/> already increases the cold.</summary>
    public void IncreaseFreezeAmount() { }
}

public sealed class SandStorm : DamagingStorm
{
    protected override (Vector3, float) StartPose => (new(11.011f, -0.696f, 0.0742f), 90);
}

public sealed class FogStorm : DamagingStorm
{
    /// <summary>Factor for the density of the fog. Light sources reduce it.</summary>
    public float maxParticleMult = 1;

    protected override (Vector3, float) StartPose => (new(10.13f, 1.46f, 0.0742f), 180);
    protected override float Visibility => maxParticleMult;

    protected override void OnEnable() => maxParticleMult = 1;
}
