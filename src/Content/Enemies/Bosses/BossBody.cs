namespace Tormalyn.Content;

/// <summary>
/// A boss's size on the road, how wide and high it can be hit, how it breathes and walks, and what else it does.
/// </summary>
public sealed record BossBody(float Size, float Width, float Height, float IdleSeconds, float WalkSeconds, params BossAction[] Actions)
{
    /// <summary>
    /// How much lower its body is than the places it goes to. So those who keep their distance still come within reach
    /// of a blade. Below 0 it stays further off, and is within reach for a shorter time.
    /// </summary>
    public float DistanceBelowPosition { get; init; }

    public Clip[] CreateClips(string picture) =>
    [
        new("Idle", picture + "_idle", IdleSeconds) { Loops = true },
        .. Actions.Select(act => act.CreateClip(picture)),
        new("Hurt", picture + "_hurt", 0.22f) { Trigger = "trigHit", IsOverlay = true, Pose = Flinch },
        new("Stunned", picture + "_stunned", 0.6f) { Loops = true, PlaysWhileTrue = "isStunned" },
        new("Walk", picture + "_walk", WalkSeconds) { Loops = true, PlaysWhileTrue = "isOnTheWay" },
        new("Death", picture + "_death", 1.4f),
    ];

    /// <summary>Too heavy to be thrown back.</summary>
    static Pose Flinch(float time)
    {
        float strength = MathF.Sin(MathF.Sqrt(time) * MathF.PI);
        return new(new(0, 0.04f * strength), 2.5f * strength, new(1 + 0.03f * strength, 1 - 0.05f * strength), Color.White);
    }
}

/// <summary>
/// Something a boss does. Its pictures are named like the trigger; the fourth of the eight is the blow.
/// </summary>
public sealed record BossAction(string Name, float Seconds, string EventMethod = "", int AttackIndex = 0)
{
    const float blow = 4 / 8f;

    /// <summary>A little more than a step, in seconds.</summary>
    const float margin = 0.02f;

    /// <summary>
    /// One of several blows so many seconds apart. It draws back for as long as it can and still lands before the next
    /// begins.
    /// </summary>
    public static BossAction CreateComboHit(string name, float secondsApart, string call, int hit) =>
        new(name, (secondsApart - margin) / blow, call, hit);

    /// <summary>Another act may be drawn the same.</summary>
    public string? SpriteAction { get; init; }

    /// <summary>Goes on until something else begins.</summary>
    public bool IsLooping { get; init; }

    /// <summary>Holds for as long as this switch is on, instead of being set off.</summary>
    public string? While { get; init; }

    string Trigger => "trig" + char.ToUpperInvariant(Name[0]) + Name[1..];

    public Clip CreateClip(string picture) => new(Name, $"{picture}_{SpriteAction ?? Name}", Seconds)
    {
        Loops = IsLooping || While is not null,
        Trigger = While is null ? Trigger : null,
        PlaysWhileTrue = While,
        Events = EventMethod == "" ? [] : [(blow, EventMethod, AttackIndex)],
    };
}
