namespace Tormalyn.Content;

/// <summary>Visual effects of the hero's shield, charged attacks, sprints and level-ups.</summary>
static class HeroEffects
{
    public static readonly Color Turquoise = Color.FromRgb(0x7FF0E6), Gold = Color.FromRgb(0xFFD25A);

    /// <summary>The light around the shield that the hero holds up.</summary>
    public static Node Shield => new("shield", at: (0.11f, 0.26f), active: false, scale: 0.98f)
    {
        With<SpriteRenderer>(s => s.Sprite = "fxShield_0"),
        With<Animator>(a => a.Clips = [new("Idle", "fxShield", 0.42f) { Pose = FollowShield }]),
        With<SortOnLayer>(s =>
        {
            s.useParentTransform = true;
            s.offSetY = 0.1f;
        }),
    };

    /// <summary>Keeps the light behind the shield, which the hero first thrusts far forward.</summary>
    static Pose FollowShield(float time)
    {
        const float thrustEnd = 0.11f, returnEnd = 0.43f;
        var position = time < thrustEnd
            ? new Vector2(0.06f, 0.5f)
            : new Vector2(0, 0.28f * MathF.Max(0, (returnEnd - time) / (returnEnd - thrustEnd)));
        return new Pose(position, Angle: 0, Vector2.One, Color.White.WithAlpha(MathF.Min(1, 5 * (1 - time))));
    }

    /// <summary>
    /// Light rays around the hero while he charges an attack. The game enlarges this object four to six times.
    /// </summary>
    public static Node ChargeGlow(string name, Color color) => new(name, active: false)
    {
        With<AudioSource>(s =>
        {
            s.Clip = "Sounds/sfx/player_charge_attack";
            s.Loops = true;
        }),
        With<CircleCollider>(circle => circle.Radius = 0.25f),
        With<ChargeAoEDamage>(),
        new("glow", scale: 0.22f)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "fxRays";
                s.Color = color.WithAlpha(0.6f);
            }),
            With<Animator>(a => a.Clips = [new("Idle", null, 0.8f) { Loops = true, Pose = RotateAndPulse }]),
            With<SortOnLayer>(s =>
            {
                s.useParentTransform = true;
                s.offSetY = 0.2f;
            }),
        },
    };

    static Pose RotateAndPulse(float time)
    {
        Vector2 scale = new(1 + 0.1f * MathF.Sin(time * MathF.Tau));
        return new Pose(default, Angle: time * 30, scale, Color.White);
    }

    /// <summary>The airstream around the hero while he runs at full speed. It damages enemies.</summary>
    public static Node Airstream(string name) => new(name, active: false)
    {
        With<BoxCollider>(box => box.Size = new(1.7f, 1.3f)),
        With<Derivavir>(),
        new("wave", at: (0, HeroTemplates.FeetY), scale: 1.2f)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = name + "_0";
                s.Color = Color.White.WithAlpha(0.8f);
            }),
            With<Animator>(a => a.Clips = [new("Idle", name, 0.3f) { Loops = true }]),
            // The wave is drawn behind the hero.
            With<SortOnLayer>(s =>
            {
                s.useParentTransform = true;
                s.offSetY = 0.1f;
            }),
        },
    };

    /// <summary>The wave of a charged attack. It moves up the road and passes through all enemies.</summary>
    public static Node ChargeWave(string name) => new(name, tag: "Magic")
    {
        With<BoxCollider>(box => box.Size = new(1.7f, 0.8f)),
        With<ChargeAttack>(),
        With<SpriteRenderer>(s => s.Sprite = name + "_0"),
        With<Animator>(a => a.Clips = [new("Idle", name, 0.4f) { Loops = true }]),
        With<SortOnLayer>(s => s.offSetY = -0.5f),
    };

    /// <summary>
    /// A ring that damages enemies around the hero. The game enlarges it from a diameter of half a unit to ten units.
    /// </summary>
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
            With<Animator>(a => a.Clips = [new("Idle", null, 0.48f) { Pose = FadeOut }]),
        },
    };

    static Pose FadeOut(float time) => new(default, 0, Vector2.One, Color.White.WithAlpha(1 - time * time * time));

    public static Node LevelUp => new("prefabLevelUp")
    {
        With<DestroyTime>(d => d.destroyTime = 1.1f),
        new("beam", at: (0, HeroTemplates.FeetY))
        {
            With<SpriteRenderer>(s => s.Sprite = "fxBeamsGold_0"),
            With<Animator>(a => a.Clips = [new("Idle", "fxBeamsGold", 0.5f) { Loops = true }]),
            With<SortOnLayer>(s => s.offSetY = 1.2f),
        },
        Each(Enumerable.Range(0, 8).Select(RisingStar)),
    };

    /// <summary>One of several stars that rise from the ground, each with another position, size and speed.</summary>
    static Node RisingStar(int number)
    {
        // The sine spreads the stars irregularly, but in the same way each time.
        float x = MathF.Sin(number * 2.4f) * 0.55f;
        float speed = 2.5f + number * 0.35f;
        return new("star", at: (x, HeroTemplates.FeetY), scale: 0.5f + number % 3 * 0.15f)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = number % 2 == 0 ? "fxStar" : "fxSparkle";
                s.Order = 300;
            }),
            With<Animator>(a => a.Clips = [new("Idle", null, 1.1f) { Pose = Rise }]),
        };

        Pose Rise(float time)
        {
            Vector2 position = new(0, time * speed);
            Vector2 scale = new(1 - time * 0.4f);
            return new Pose(position, Angle: time * 200, scale, Color.White.WithAlpha(1 - time * time));
        }
    }
}
