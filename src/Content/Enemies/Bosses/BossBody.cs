namespace Tormalyn.Content;

/// <summary>The size and the animations of a boss.</summary>
/// <param name="Size">Scale of the sprites.</param>
/// <param name="Width">Width of the collider.</param>
/// <param name="Height">Height of the collider.</param>
public sealed record BossBody(
    float Size, float Width, float Height, float IdleSeconds, float WalkSeconds, params BossAction[] Actions)
{
    /// <summary>
    /// How far the body is below the positions that the boss moves to. A positive distance brings bosses that stay away
    /// from the hero within reach of his weapon. With a negative distance, the boss is out of reach for longer.
    /// </summary>
    public float DistanceBelowPosition { get; init; }

    public Clip[] CreateClips(string sprite) =>
    [
        new("Idle", sprite + "_idle", IdleSeconds) { Loops = true },
        .. Actions.Select(action => action.CreateClip(sprite)),
        new("Hurt", sprite + "_hurt", 0.22f) { Trigger = "trigHit", IsOverlay = true, Pose = Flinch },
        new("Stunned", sprite + "_stunned", 0.6f) { Loops = true, PlaysWhileTrue = "isStunned" },
        new("Walk", sprite + "_walk", WalkSeconds) { Loops = true, PlaysWhileTrue = "isOnTheWay" },
        new("Death", sprite + "_death", 1.4f),
    ];

    /// <summary>Shakes the boss slightly. Unlike other enemies, bosses are too heavy to be pushed back.</summary>
    static Pose Flinch(float time)
    {
        float strength = MathF.Sin(MathF.Sqrt(time) * MathF.PI);
        Vector2 offset = new(0, 0.04f * strength);
        Vector2 scale = new(1 + 0.03f * strength, 1 - 0.05f * strength);
        return new Pose(offset, 2.5f * strength, scale, Color.White);
    }
}

/// <summary>
/// An attack or another action of a boss, with an animation of eight frames. An attack hits on the fourth frame.
/// </summary>
/// <param name="Name">Name of the animation. The trigger that starts it is "trig" and this name.</param>
/// <param name="EventMethod">Method of <see cref="BossAnimEvent"/> that is called when the attack hits.</param>
/// <param name="AttackIndex">Argument for <paramref name="EventMethod"/>.</param>
public sealed record BossAction(string Name, float Seconds, string EventMethod = "", int AttackIndex = 0)
{
    const float hitTime = 4 / 8f;

    /// <summary>Slightly more than one time step of the game, in seconds.</summary>
    const float margin = 0.02f;

    /// <summary>
    /// Creates an attack that is repeated every <paramref name="secondsApart"/> seconds. Its animation is as long as
    /// possible while each hit still happens before the next attack starts.
    /// </summary>
    public static BossAction CreateComboHit(string name, float secondsApart, string eventMethod, int attackIndex) =>
        new(name, (secondsApart - margin) / hitTime, eventMethod, attackIndex);

    /// <summary>Name of the action whose sprites are used, if this action has no sprites of its own.</summary>
    public string? SpriteAction { get; init; }

    /// <summary>If true, the animation repeats until another one starts.</summary>
    public bool IsLooping { get; init; }

    /// <summary>
    /// Name of an animator parameter. If set, the animation plays while this parameter is true, and has no trigger.
    /// </summary>
    public string? PlaysWhileTrue { get; init; }

    string Trigger => "trig" + char.ToUpperInvariant(Name[0]) + Name[1..];

    public Clip CreateClip(string sprite) => new(Name, $"{sprite}_{SpriteAction ?? Name}", Seconds)
    {
        Loops = IsLooping || PlaysWhileTrue is not null,
        Trigger = PlaysWhileTrue is null ? Trigger : null,
        PlaysWhileTrue = PlaysWhileTrue,
        Events = EventMethod == "" ? [] : [(hitTime, EventMethod, AttackIndex)],
    };
}
