namespace Tormalyn.Content;

/// <summary>
/// Animations for the sprites of effects. Each method returns the position, angle, scale and color at the progress
/// <c>t</c> of the effect, from 0 to 1.
/// </summary>
static class EffectMotions
{
    /// <summary>Grows quickly, stays and then fades out.</summary>
    public static Pose Pop(float t) => CreatePose(0.45f + 0.65f * EaseOut(t * 2.2f), FadeOut(t, 0.55f));

    /// <summary>Grows during the whole effect and fades out early.</summary>
    public static Pose Expand(float t) => CreatePose(0.5f + 0.8f * EaseOut(t), FadeOut(t, 0.3f));

    /// <summary>Only fades out at the end. For effects whose frames contain the whole animation.</summary>
    public static Pose FadeAtEnd(float t) => CreatePose(1, FadeOut(t, 0.8f));

    /// <summary>Moves up.</summary>
    public static Pose Rise(float t)
    {
        Vector2 position = new(0, 0.7f * EaseOut(t));
        Vector2 scale = new(0.8f + 0.3f * EaseOut(t * 3));
        return new Pose(position, Angle: 0, scale, Color.White.WithAlpha(FadeOut(t, 0.6f)));
    }

    /// <summary>Shoots up as a wide beam that becomes narrower until it disappears.</summary>
    public static Pose ShootUp(float t)
    {
        float width = 1.15f * EaseOut(t * 5) * (1 - t * t * t);
        float height = 0.7f + 0.3f * EaseOut(t * 4);
        return new Pose(default, Angle: 0, new(width, height), Color.White.WithAlpha(FadeOut(t, 0.65f)));
    }

    /// <summary>Appears quickly, stays on the ground and fades out slowly.</summary>
    public static Pose FadeOnGround(float t) => CreatePose(0.8f + 0.2f * EaseOut(t * 12), FadeOut(t, 0.75f));

    /// <summary>Rotates slowly while growing. For the light rays behind an effect.</summary>
    public static Pose TurnRays(float t)
    {
        Vector2 scale = new(0.4f + 0.7f * EaseOut(t * 3));
        return new Pose(default, Angle: 50 * t, scale, Color.White.WithAlpha(0.45f * FadeOut(t, 0.3f)));
    }

    static Pose CreatePose(float scale, float alpha) => new(default, 0, new(scale), Color.White.WithAlpha(alpha));

    /// <summary>Rises from 0 to 1, first quickly and then more and more slowly.</summary>
    static float EaseOut(float t) => t >= 1 ? 1 : 1 - (1 - t) * (1 - t) * (1 - t);

    /// <summary>Stays at 1 until <paramref name="start"/> and then falls to 0.</summary>
    static float FadeOut(float t, float start) => t <= start ? 1 : (1 - t) / (1 - start);
}
