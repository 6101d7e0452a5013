namespace Tormalyn.Content;

/// <summary>The hero's strength made visible: shield, charge, waves and rings.</summary>
static class HeroEffects
{
    public static readonly Color Turquoise = Color.FromRgb(0x7FF0E6), Gold = Color.FromRgb(0xFFD25A);

    public static Node Shield => new("shield", at: (0, -0.1f), active: false, scale: 1.15f)
    {
        With<SpriteRenderer>(s => s.Sprite = "fxShield_0"),
        With<Animator>(a => a.Clips = [new("Idle", "fxShield", 0.25f) { Loops = true }]),
        With<SortOnLayer>(s =>
        {
            s.useParentTransform = true;
            s.offSetY = -0.1f;
        }),
    };

    /// <summary>It is shown four to six times as large.</summary>
    public static Node ChargeGlow(string name, Color color) => new(name, active: false)
    {
        With<AudioSource>(s =>
        {
            s.Clip = "Sounds/sfx/player_charge_attack";
            s.Loops = true;
        }),
        With<CircleCollider>(heat => heat.Radius = 0.25f),
        With<ChargeAoEDamage>(),
        new("glow", scale: 0.22f)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "fxRays";
                s.Color = color.WithAlpha(0.6f);
            }),
            With<Animator>(a => a.Clips =
                [new("Idle", null, 0.8f) { Loops = true, Pose = static time => new(default, time * 30, Pulse(time), Color.White) }]),
            With<SortOnLayer>(s =>
            {
                s.useParentTransform = true;
                s.offSetY = 0.2f;
            }),
        },
    };

    static Vector2 Pulse(float time) => new(1 + 0.1f * MathF.Sin(time * MathF.Tau));

    /// <summary>The bow wave of a hero at full speed.</summary>
    public static Node BowWave(string name, Color color) => new(name, active: false)
    {
        With<BoxCollider>(air => air.Size = new(1.7f, 1.3f)),
        With<Derivavir>(),
        Arc(0, 1.1f, color.WithAlpha(0.8f)),
        Arc(-0.35f, 1.35f, color.WithAlpha(0.45f)),
        Arc(-0.75f, 1.6f, color.WithAlpha(0.2f)),
    };

    static Node Arc(float y, float size, Color color) => new("arc", at: (0, y + HeroTemplates.FeetY), scale: size)
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = "fxShield_1";
            s.Color = color;
        }),
        With<SortOnLayer>(s => s.offSetY = -0.1f),
    };

    /// <summary>It runs up the road through everybody.</summary>
    public static Node ChargeWave(string name) => new(name, tag: "Magic")
    {
        With<BoxCollider>(air => air.Size = new(1.7f, 0.8f)),
        With<ChargeAttack>(),
        With<SpriteRenderer>(s => s.Sprite = name + "_0"),
        With<Animator>(a => a.Clips = [new("Idle", name, 0.6f)]),
        With<SortOnLayer>(s => s.offSetY = -0.5f),
    };

    /// <summary>Grows from half a unit to ten.</summary>
    public static Node BlastRing => new("PlayerBlast", tag: "Magic", scale: 0.5f)
    {
        With<CircleCollider>(ring => ring.Radius = 0.5f),
        With<PlayerBlast>(),
        new("ring", scale: 0.42f)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "PlayerBlast_3";
                s.Order = 400;
            }),
            With<Animator>(a => a.Clips = [new("Idle", null, 0.48f) { Pose = Fade }]),
        },
    };

    static Pose Fade(float time) => new(default, 0, Vector2.One, Color.White.WithAlpha(1 - time * time * time));

    public static Node LevelUp => new("prefabLevelUp")
    {
        With<DestroyTime>(d => d.destroyTime = 1.1f),
        new("beam", at: (0, HeroTemplates.FeetY))
        {
            With<SpriteRenderer>(s => s.Sprite = "fxBeamsGold_0"),
            With<Animator>(a => a.Clips = [new("Idle", "fxBeamsGold", 0.5f) { Loops = true }]),
            With<SortOnLayer>(s => s.offSetY = 1.2f),
        },
        Each(Enumerable.Range(0, 8).Select(Rising)),
    };

    static Node Rising(int number) =>
        new("star", at: (MathF.Sin(number * 2.4f) * 0.55f, HeroTemplates.FeetY), scale: 0.5f + number % 3 * 0.15f)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = number % 2 == 0 ? "fxStar" : "fxSparkle";
                s.Order = 300;
            }),
            With<Animator>(a => a.Clips =
            [
                new("Idle", null, 1.1f)
                {
                    Pose = time => new(new(0, time * (2.5f + number * 0.35f)), time * 200, new(1 - time * 0.4f),
                        Color.White.WithAlpha(1 - time * time)),
                },
            ]),
        };
}
