namespace Tormalyn.Content;

/// <summary>What bombs leave behind: it hurts whoever stands in it. They are shown up to five times as large.</summary>
static class Explosions
{
    const float seconds = 0.5f, reach = 0.55f;
    const int over = 310;

    /// <summary>The snowman is always shown in its own size.</summary>
    static readonly (string Name, string Picture, float Size, bool MeltsSnowMan)[] all =
    [
        ("Explosion",        "fxExplosion",      1,    false),
        ("ExplosionHoly",    "ExplosionHoly",    1,    false),
        ("ExplosionSnowMan", "ExplosionSnowMan", 2.2f, true),
    ];

    public static void Register(string path)
    {
        foreach (var (name, picture, size, melts) in all)
            Resources.Add(path + name, () => new(name, tag: "Magic")
            {
                With<CircleCollider>(blast => blast.Radius = reach * size),
                With<Explosion>(blast => blast.meltedSnowMan = melts),
                new("fire", scale: size)
                {
                    With<SpriteRenderer>(s => s.Order = over),
                    With<EffectLayer>(layer =>
                    {
                        layer.frames = Sprites.GetFrames(picture);
                        layer.motion = EffectMotions.FadeAtEnd;
                    }),
                    With<ReplayOnEnable>(replay => replay.seconds = seconds),
                },
            });
    }
}
