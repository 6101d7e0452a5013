namespace Tormalyn.Content;

/// <summary>The size and the animations of a boss.</summary>
/// <param name="Size">Scale of the sprites.</param>
/// <param name="Width">Width of the collider.</param>
/// <param name="Height">Height of the collider.</param>
public sealed record BossBody(
    float Size, float Width, float Height, float IdleSeconds, float WalkSeconds, params BossAction[] Actions)
{
    /// <summary>
    /// Distance from the position of the boss down to the center of its body. A positive distance brings bosses that
    /// stay away from the hero within reach of his weapon. A negative distance keeps the boss out of reach for longer.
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
        return new Pose(offset, Angle: 2.5f * strength, scale, Color.White);
    }
}

/// <summary>
/// A boss's attack or other action, with an animation of eight frames. An attack hits on the fourth frame.
/// </summary>
/// <param name="Name">Name of the animation. For example, "jump" is started by the animator trigger "trigJump".</param>
/// <param name="EventMethod">Method of <see cref="BossAnimEvent"/> that is called when the attack hits.</param>
/// <param name="AttackIndex">Argument for <paramref name="EventMethod"/>.</param>
public sealed record BossAction(string Name, float Seconds, string EventMethod = "", int AttackIndex = 0)
{
    const float hitTime = 4 / 8f;

    /// <summary>
    /// Time between a hit and the start of the next attack, in seconds. Slightly more than one time step of the game.
    /// </summary>
    const float margin = 0.02f;

    /// <summary>
    /// Creates an attack that is repeated every <paramref name="secondsApart"/> seconds. Its animation is as long as
    /// possible while each hit still happens before the next attack starts.
    /// </summary>
    public static BossAction CreateComboHit(string name, float secondsApart, string eventMethod, int attackIndex) =>
        new(name, (secondsApart - margin) / hitTime, eventMethod, attackIndex);

    /// <summary>Name of another action whose sprites are used, or null if this action has its own.</summary>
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
