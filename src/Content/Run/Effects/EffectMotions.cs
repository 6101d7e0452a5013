namespace Tormalyn.Content;

/// <summary>How a flash comes and goes, by the share of its time.</summary>
static class EffectMotions
{
    /// <summary>Bursts open, rests a moment and fades.</summary>
    public static Pose Pop(float t) => Sized(0.45f + 0.65f * Out(t * 2.2f), Fade(t, 0.55f));

    /// <summary>Grows all the time and thins out.</summary>
    public static Pose Expand(float t) => Sized(0.5f + 0.8f * Out(t), Fade(t, 0.3f));

    /// <summary>Its frames do everything.</summary>
    public static Pose FadeAtEnd(float t) => Sized(1, Fade(t, 0.8f));

    /// <summary>Floats up.</summary>
    public static Pose Rise(float t) => new(new(0, 0.7f * Out(t)), 0, new(0.8f + 0.3f * Out(t * 3)), Color.White.WithAlpha(Fade(t, 0.6f)));

    /// <summary>Shoots up wide and closes to a thread.</summary>
    public static Pose ShootUp(float t) =>
        new(default, 0, new(1.15f * Out(t * 5) * (1 - t * t * t), 0.7f + 0.3f * Out(t * 4)), Color.White.WithAlpha(Fade(t, 0.65f)));

    /// <summary>Lies there and is forgotten.</summary>
    public static Pose FadeOnGround(float t) => Sized(0.8f + 0.2f * Out(t * 12), Fade(t, 0.75f));

    /// <summary>Rays that turn behind something.</summary>
    public static Pose TurnRays(float t) =>
        new(default, 50 * t, new(0.4f + 0.7f * Out(t * 3)), Color.White.WithAlpha(0.45f * Fade(t, 0.3f)));

    static Pose Sized(float size, float alpha) => new(default, 0, new(size), Color.White.WithAlpha(alpha));

    static float Out(float t) => t >= 1 ? 1 : 1 - (1 - t) * (1 - t) * (1 - t);

    static float Fade(float t, float from) => t <= from ? 1 : (1 - t) / (1 - from);
}
