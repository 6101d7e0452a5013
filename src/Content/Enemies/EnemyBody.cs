#pragma warning disable format // Keep the columns of the tables.
namespace Tormalyn.Content;

/// <summary>The size and the animation speeds of a type of enemy.</summary>
/// <param name="FlinchStrength">How strongly a hit shakes the enemy; 1 is normal.</param>
/// <param name="Width">Width of the collider.</param>
/// <param name="Height">Height of the collider, which ends at the top of the head.</param>
sealed record EnemyBody(
    float IdleSeconds, float WalkSeconds, float AttackSeconds, float FlinchStrength, float Width, float Height)
{
    //                     seconds: idle  walk   attack flinch  width  height
    public static readonly EnemyBody
        Small   = new(0.7f, 0.32f, 0.2f,  1.4f, 0.7f,  0.8f),
        Light   = new(0.9f, 0.5f,  0.24f, 1.2f, 0.8f,  1),
        Steady  = new(1,    0.62f, 0.26f, 1,    0.85f, 1.05f),
        Heavy   = new(1.3f, 0.85f, 0.3f,  0.5f, 1.1f,  1.15f),
        Winged  = new(0.5f, 0.4f,  0.22f, 1.3f, 0.9f,  1),
        Airy    = new(1.2f, 0.9f,  0.26f, 1.1f, 0.8f,  1.05f),
        Beast   = new(0.9f, 0.42f, 0.22f, 0.9f, 0.9f,  1);

    /// <summary>
    /// The progress of a wind-up, from 0 to 1, when the second and the third sprite appear: after 0.04 and 0.08 seconds.
    /// The last sprite stays until the blow.
    /// </summary>
    static readonly float[] windUpFrameEnds = [0.04f / Enemy.windUpSeconds, 0.08f / Enemy.windUpSeconds];

    /// <summary>
    /// Returns the animations of an enemy that has sprites for standing, walking, attacking and being hurt.
    /// </summary>
    /// <param name="windUpFrames">The number of attack sprites in which the enemy raises its weapon.</param>
    /// <param name="blowFrame">The number of the attack sprite that shows the blow.</param>
    public Clip[] CreateClips(string sprite, int windUpFrames = 2, int blowFrame = 2) =>
    [
        new("Idle", sprite + "_idle", IdleSeconds) { Loops = true },
        new("Walk", sprite + "_walk", WalkSeconds) { Loops = true },
        // The enemy raises its weapon quickly, and then gathers force until the blow.
        new("WindUp", sprite + "_attack", Enemy.windUpSeconds)
        {
            Frames = ..windUpFrames,
            FrameEnds = windUpFrameEnds,
            KeepsSprites = true,
            Pose = GatherForce,
        },
        new("Attack", sprite + "_attack", AttackSeconds) { Frames = blowFrame.. },
        CreateHurtClip(sprite + "_hurt"),
        CreateBlockedClip(sprite + "_hurt"),
    ];

    /// <summary>
    /// Returns the animations of an enemy that has only sprites for standing. It sways while it slides along, and
    /// attacks by moving back a little and then forward quickly.
    /// </summary>
    public Clip[] CreateSlidingClips(string sprite) =>
    [
        new("Idle", sprite + "_idle", IdleSeconds) { Loops = true },
        new("Walk", null, WalkSeconds) { Loops = true, Pose = Sway },
        new("WindUp", null, Enemy.windUpSeconds) { Pose = JumpBack },
        new("Attack", null, AttackSeconds) { Pose = MoveForward },
        CreateHurtClip(sprites: null),
        CreateBlockedClip(sprite + "_idle"),
    ];

    /// <summary>The enemy flinches. Its second sprite leads back to the clip that was interrupted.</summary>
    Clip CreateHurtClip(string? sprites) =>
        new("Hurt", sprites, 0.3f) { Trigger = "trigHit", IsOverlay = true, FrameEnds = [0.67f, 1], Pose = Flinch };

    /// <summary>
    /// The enemy bounces off the hero's shield. The sprites hide the rest of its attack, and end before the enemy has
    /// returned to its place.
    /// </summary>
    Clip CreateBlockedClip(string sprites) => new("Blocked", sprites, 0.7f)
    {
        Trigger = "trigBlocked",
        IsOverlay = true,
        FrameEnds = [0.36f, 0.5f],
        Pose = BounceOff,
    };

    static Pose Sway(float time) => Pose.Identity with { Angle = 6 * MathF.Sin(time * MathF.Tau) };

    /// <summary>Moves the enemy back and tilts it. It trembles more and more until the blow.</summary>
    static Pose GatherForce(float time)
    {
        float tremble = time * time * MathF.Sin(time * 6 * MathF.Tau);
        Vector2 offset = new(0.02f * tremble, 0.15f * time);
        return Pose.Identity with { Offset = offset, Angle = 2 * tremble - 5 * time };
    }

    /// <summary>
    /// Moves the enemy back abruptly, as a warning to the player, and then lets it tremble until the blow.
    /// </summary>
    static Pose JumpBack(float time)
    {
        var pose = GatherForce(time);
        float distance = 0.15f * MathF.Min(time / 0.2f, 1);
        return pose with { Offset = pose.Offset with { Y = distance } };
    }

    static Pose MoveForward(float time) => Pose.Identity with { Offset = new(0, -0.25f * (1 - time)) };

    /// <summary>Pushes the enemy back and squashes it abruptly, and then lets it return smoothly.</summary>
    Pose Flinch(float time)
    {
        float strength = FlinchStrength * 3.5f * MathF.Sqrt(time) * (1 - time) * (1 - time);
        Vector2 offset = new(0, 0.08f * strength);
        Vector2 scale = new(1 + 0.12f * strength, 1 - 0.14f * strength);
        return new Pose(offset, Angle: 9 * strength, scale, Color.White);
    }

    /// <summary>Flattens the enemy on the shield, throws it back, and lets it return with a wobble.</summary>
    Pose BounceOff(float time)
    {
        const float contactFraction = 0.12f;
        if (time < contactFraction) return Pose.Identity with { Offset = new(0, 0.2f), Scale = new(1.25f, 0.65f) };

        float flight = (time - contactFraction) / (1 - contactFraction);
        float strength = FlinchStrength * MathF.Sin(MathF.Pow(flight, 0.45f) * MathF.PI);
        float wobble = -30 * MathF.Cos(flight * 3 * MathF.PI) * (1 - flight);
        Vector2 scale = new(1 - 0.1f * strength, 1 + 0.12f * strength);
        return new Pose(new(0, 0.85f * strength), wobble, scale, Color.White);
    }
}
