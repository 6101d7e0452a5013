namespace Tormalyn.Content;

/// <summary>
/// Templates for the explosions of bombs, which damage enemies inside them. The game scales them to up to five times
/// this size.
/// </summary>
static class Explosions
{
    const float seconds = 0.5f;
    const float radius = 0.55f;

    /// <summary>Sorting order in front of all characters.</summary>
    const int inFront = 310;

    /// <summary>The explosion of the snowman is larger than the others, since the game doesn't scale it.</summary>
    static readonly (string Name, string Sprite, float Scale, bool MeltsSnowman)[] all =
    [
        ("Explosion",        "fxExplosion",      1,    false),
        ("ExplosionHoly",    "ExplosionHoly",    1,    false),
        ("ExplosionSnowMan", "ExplosionSnowMan", 2.2f, true),
    ];

    public static void Register(string path)
    {
        foreach (var (name, sprite, scale, meltsSnowman) in all)
            Resources.Add(path + name, () => CreateTemplate(name, sprite, scale, meltsSnowman));
    }

    static Node CreateTemplate(string name, string sprite, float scale, bool meltsSnowman) => new(name, tag: "Magic")
    {
        With<CircleCollider>(c => c.Radius = radius * scale),
        With<Explosion>(explosion => explosion.meltedSnowMan = meltsSnowman),
        new("fire", scale: scale)
        {
            With<SpriteRenderer>(s => s.Order = inFront),
            With<EffectLayer>(layer =>
            {
                layer.frames = Sprites.GetFrames(sprite);
                layer.motion = EffectMotions.FadeAtEnd;
            }),
            With<ReplayOnEnable>(replay => replay.seconds = seconds),
        },
    };
}
