namespace Tormalyn.Content;

/// <summary>Templates for the spells Holy Beam and Lightning.</summary>
static class Beams
{
    /// <summary>Sorting orders in front of and behind the characters.</summary>
    const int inFront = 290, behind = -500;

    /// <summary>Distance of the beam's lower end from the hero.</summary>
    const float startY = 0.5f;

    const float length = 11.3f;

    /// <summary>Height of the rounded lower end of the sprite, which lies below <see cref="startY"/>.</summary>
    const float roundedEnd = 0.11f;

    /// <summary>Width of the sprite. The spell scales the beam horizontally.</summary>
    const float width = 0.88f;

    /// <summary>A beam of light from the hero to the top of the screen.</summary>
    public static Node HolyBeam => Each(
    [
        With<BoxCollider>(box =>
        {
            box.Offset = new(0, startY + length / 2);
            box.Size = new(width, length);
        }),
        new("spriteBeam")
        {
            new("spriteCenter", at: (0, startY - roundedEnd + length / 2))
            {
                With<SpriteRenderer>(s =>
                {
                    s.Sprite = "HolyBeam_center_0";
                    s.Order = behind;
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
        new("spriteBlast", at: (0, startY))
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "HolyBeam_blast_0";
                s.Order = behind + 1;
            }),
            With<Animator>(a => a.Clips = [new("Idle", "HolyBeam_blast", 0.3f) { Loops = true }]),
        },
        new("spriteParticles") { Stars("leftSide", offsetY: 0), Stars("rightSide", offsetY: 0.6f) },
    ]);

    /// <summary>A row of stars along one edge of the beam.</summary>
    static Node Stars(string name, float offsetY) => new(name)
    {
        Each(Enumerable.Range(0, 5).Select(number =>
            Star(startY + 1 + offsetY + number * 1.3f, isLarge: number % 2 == 1))),
    };

    static Node Star(float y, bool isLarge) => new("star", at: (0, y), scale: isLarge ? 0.75f : 0.5f)
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = "fxSparkle";
            s.Order = inFront;
        }),
    };

    /// <summary>A lightning bolt that strikes the position of this object.</summary>
    public static Node LightningBolt => new("LightningStrike", tag: "Magic")
    {
        With<CircleCollider>(c => c.Radius = 0.45f),
        With<LightningStrike>(),
        new("bolt")
        {
            With<SpriteRenderer>(s => s.Order = inFront),
            With<EffectLayer>(layer =>
            {
                layer.frames = Sprites.GetFrames("fxLightning");
                layer.motion = EffectMotions.FadeAtEnd;
            }),
            With<ReplayOnEnable>(replay => replay.seconds = 0.3f),
        },
    };
}
