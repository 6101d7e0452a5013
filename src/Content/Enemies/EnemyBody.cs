namespace Tormalyn.Content;

/// <summary>
/// How a kind of body gets along: seconds for a breath, for a round of steps and for a blow, how much a hit shakes it,
/// and how high and wide it can be hit. The hero's blade reaches what is in the box; its height is also how high the
/// head is.
/// </summary>
sealed record EnemyBody(float IdleSeconds, float WalkSeconds, float AttackSeconds, float FlinchStrength, float Width, float Height)
{
    //                                      breath steps  blow   gives  wide   high
    public static readonly EnemyBody
        Small   = new(0.7f, 0.32f, 0.2f,  1.4f, 0.7f,  0.8f),
        Light   = new(0.9f, 0.5f,  0.24f, 1.2f, 0.8f,  1),
        Steady  = new(1,    0.62f, 0.26f, 1,    0.85f, 1.05f),
        Heavy   = new(1.3f, 0.85f, 0.3f,  0.5f, 1.1f,  1.15f),
        Winged  = new(0.5f, 0.4f,  0.22f, 1.3f, 0.9f,  1),
        Airy    = new(1.2f, 0.9f,  0.26f, 1.1f, 0.8f,  1.05f),
        Beast   = new(0.9f, 0.42f, 0.22f, 0.9f, 0.9f,  1);

    /// <summary>The movements of one who has drawings for breathing, walking and striking.</summary>
    public Clip[] CreateClips(string picture) =>
    [
        new("Idle", picture + "_idle", IdleSeconds) { Loops = true },
        new("Walk", picture + "_walk", WalkSeconds) { Loops = true },
        new("Attack", picture + "_attack", AttackSeconds),
        Hurt,
    ];

    /// <summary>
    /// The movements of one who is a single drawing: he slides along, rocking, and throws himself forward.
    /// </summary>
    public Clip[] CreateSlidingClips(string picture) =>
    [
        new("Idle", picture + "_idle", IdleSeconds) { Loops = true },
        new("Walk", null, WalkSeconds) { Loops = true, Pose = static time =>
            new(default, 6 * MathF.Sin(time * MathF.Tau), Vector2.One, Color.White) },
        new("Attack", null, AttackSeconds) { Pose = static time => new(new(0, -0.25f * MathF.Sin(time * MathF.PI)), 0, Vector2.One, Color.White) },
        Hurt,
    ];

    Clip Hurt => new("Hurt", null, 0.2f) { Trigger = "trigHit", IsOverlay = true, Pose = Flinch };

    /// <summary>Thrown back and pressed flat for a moment, then upright again.</summary>
    Pose Flinch(float time)
    {
        float strength = FlinchStrength * MathF.Sin(MathF.Sqrt(time) * MathF.PI);
        return new(new(0, 0.08f * strength), 9 * strength, new(1 + 0.12f * strength, 1 - 0.14f * strength), Color.White);
    }
}
