namespace Tormalyn;

/// <summary>
/// A veil over the whole view that comes, hangs and goes, and then takes itself away. There is one at a time.
/// </summary>
public abstract class Storm : Component
{
    /// <summary>Over everything while the game runs, under the screens of a pause.</summary>
    const int veilOrder = 90, particleOrder = 1006;

    // Seconds.
    public float climbTime = 5, hangTime = 10, fallOffTime = 10;

    /// <summary>Particles a second and the veil's alpha, in 255ths, at its height.</summary>
    public int maxParticles = 200, maxBGAlpha = 60;

    protected TiledSpriteRenderer? veil;
    protected Particles[] emitters = [];

    protected abstract (Vector3 Place, float Angle) Home { get; }

    /// <summary>How much of it is seen.</summary>
    protected virtual float Strength => 1;

    protected override void OnCreate()
    {
        (Transform.Position, Transform.Rotation) = (Home.Place, Rotations.AroundZ(Home.Angle));
        veil = Find("Bg")?.Get<TiledSpriteRenderer>();
        emitters = [.. Object.All<Particles>(inactive: true)];
        OnWorldPause(IsPaused);
        Show(0);
        StartRoutine(Life());
    }

    protected override void OnWorldPause(bool isPaused)
    {
        if (veil is not null) veil.Order = isPaused ? 0 : veilOrder;
        foreach (var emitter in emitters) emitter.Order = isPaused ? 0 : particleOrder;
    }

    protected static float Passed => Game.Clock.deltaTime;

    /// <summary>Each frame until it begins to fall.</summary>
    protected virtual void Blow() { }

    /// <summary>After it has fallen.</summary>
    protected virtual Wait Rest => Wait.Seconds(0);

    void Show(float share)
    {
        foreach (var emitter in emitters) emitter.ParticlesPerSecond = MathF.Round(share * Strength * maxParticles);
        if (veil is not null) veil.Color = veil.Color.WithAlpha(MathF.Round(share * Strength * maxBGAlpha) / 255);
    }

    IEnumerator<Wait> Life()
    {
        for (float time = 0; time < climbTime;)
        {
            time = MathF.Min(time + Passed, climbTime);
            Blow();
            if (time < climbTime) Show(time / climbTime);
            yield return Wait.Frame;
        }
        for (float time = 0; time < hangTime; time += Passed)
        {
            Blow();
            Show(1);
            yield return Wait.Frame;
        }
        for (float time = fallOffTime; time > 0;)
        {
            time = MathF.Max(time - Passed, 0);
            Show(time / fallOffTime);
            yield return Wait.Frame;
        }
        yield return Rest;
        Game.ZelkDestroy(Object);
    }
}

/// <summary>Those whose grains hurt.</summary>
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

    protected override void Blow()
    {
        curDamageTickTime += Passed;
        if (curDamageTickTime <= damageTickTime) return;
        curDamageTickTime = 0;
        Game.PlayerM.TakeDamage(damageDef);
    }
}

public sealed class SnowStorm : Storm
{
    /// <summary>The last flakes have to fall.</summary>
    public float waitAfterfallTime = 4;

    public float freezeTickTime = 3, curFreezeTickTime;

    protected override (Vector3, float) Home => (new(10.04f, 0.409f, 0.0742f), -180);
    protected override Wait Rest => Wait.Seconds(waitAfterfallTime);

    protected override void Blow()
    {
        curFreezeTickTime += Passed;
        if (curFreezeTickTime > freezeTickTime) curFreezeTickTime = 0;
    }

    /// <summary>The cold rises with the weather alone.</summary>
    public void IncreaseFreezeAmount() { }
}

public sealed class SandStorm : DamagingStorm
{
    protected override (Vector3, float) Home => (new(11.011f, -0.696f, 0.0742f), 90);
}

public sealed class FogStorm : DamagingStorm
{
    /// <summary>Somebody with a light thins it out.</summary>
    public float maxParticleMult = 1;

    protected override (Vector3, float) Home => (new(10.13f, 1.46f, 0.0742f), 180);
    protected override float Strength => maxParticleMult;

    protected override void OnEnable() => maxParticleMult = 1;
}
