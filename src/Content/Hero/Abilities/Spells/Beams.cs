namespace Tormalyn.Content;

/// <summary>Light that falls from the sky, and light that goes up the road.</summary>
static class Beams
{
    /// <summary>The beam shines behind those who stand in it.</summary>
    const int over = 290, beam = -500;

    /// <summary>Where it begins, seen from the hero, its round foot before that, and how far it reaches.</summary>
    const float root = 0.5f, foot = 0.11f, length = 11.3f;

    /// <summary>The width of the picture. The spell makes it wider.</summary>
    const float width = 0.88f;

    /// <summary>The parts of the spell that stands in it.</summary>
    public static Node HolyBeam => Each(
    [
        With<BoxCollider>(box =>
        {
            box.Offset = new(0, root + length / 2);
            box.Size = new(width, length);
        }),
        new("spriteBeam")
        {
            new("spriteCenter", at: (0, root - foot + length / 2))
            {
                With<SpriteRenderer>(s =>
                {
                    s.Sprite = "HolyBeam_center_0";
                    s.Order = beam;
                    s.Size = new(width, length);
                }),
                With<AnimatedSprite>(s =>
                {
                    s.spriteCount = 4;
                    s.switchRate = 0.07f;
                    s.canPause = true;
                    s.destroyOnFinished = false;
                }),
            },
        },
        new("spriteBlast", at: (0, root))
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "HolyBeam_blast_0";
                s.Order = beam + 1;
            }),
            With<Animator>(a => a.Clips = [new("Idle", "HolyBeam_blast", 0.3f) { Loops = true }]),
        },
        new("spriteParticles") { Glitter("leftSide", 0), Glitter("rightSide", 0.6f) },
    ]);

    /// <summary>Stars along one edge.</summary>
    static Node Glitter(string name, float shift) => new(name)
    {
        Each(Enumerable.Range(0, 5).Select(number => new Node("star", at: (0, root + 1 + shift + number * 1.3f),
            scale: 0.5f + number % 2 * 0.25f)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "fxSparkle";
                s.Order = over;
            }),
        })),
    };

    /// <summary>The bolt comes down at its place.</summary>
    public static Node LightningBolt => new("LightningStrike", tag: "Magic")
    {
        With<CircleCollider>(c => c.Radius = 0.45f),
        With<LightningStrike>(),
        new("bolt")
        {
            With<SpriteRenderer>(s => s.Order = over),
            With<EffectLayer>(layer =>
            {
                layer.frames = Sprites.GetFrames("fxLightning");
                layer.motion = EffectMotions.FadeAtEnd;
            }),
            With<ReplayOnEnable>(replay => replay.seconds = 0.3f),
        },
    };
}
