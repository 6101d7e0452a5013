using static Tormalyn.Content.EffectMotions;

namespace Tormalyn.Content;

/// <summary>
/// Everything that flashes up once, by name: what is seen, for how long, how large and how it moves, and what flies
/// off.
/// </summary>
static class OneShotEffects
{
    /// <summary>Over those who fight, behind them, and on the ground under them.</summary>
    const int over = 300, behind = -200, ground = -900;

    record Flash(string Name, string Picture, float Life, float Size, Func<float, Pose> Motion)
    {
        public int Order { get; init; } = over;

        /// <summary>Where it begins, seen from the place that it is shown at.</summary>
        public float Y { get; init; }

        /// <summary>It stays on the road.</summary>
        public bool Stays { get; init; }
        public Color Tint { get; init; } = Color.White;

        /// <summary>A second picture behind the first.</summary>
        public string Glow { get; init; } = "";
        public (string Picture, int Count, uint Color) Sparks { get; init; }
    }

    static readonly Flash[] all =
    [
        //   name                 picture             life  size   motion
        // at somebody who comes, goes or is hit
        new("fxAppear",           "fxAppear",         0.5f,  1.1f,  FadeAtEnd) { Glow = "fxRays", Sparks = ("fxStar", 7, 0xffffff) },
        new("fxAppearRear",       "fxAppear",         0.5f,  0.9f,  FadeAtEnd) { Order = behind, Sparks = ("fxSparkle", 5, 0xffffff) },
        new("fxPetAppear",        "fxAppear",         0.6f,  0.9f,  FadeAtEnd) { Glow = "fxRays", Sparks = ("fxStar", 9, 0xffe27a) },
        new("fxBurstShort",       "fxHit",            0.22f, 1.1f,  Pop),
        new("fxFairySpark",       "fxFairySpark",     0.35f, 1.2f,  FadeAtEnd) { Sparks = ("fxSparkle", 4, 0xffb8f0) },
        new("fxMagicMissileHit",  "fxMagicMissileHit", 0.35f, 1.4f, FadeAtEnd) { Sparks = ("fxSparkle", 5, 0xd9a8ff) },
        new("fxLightningballHit", "fxLightningballHit", 0.35f, 1.4f, FadeAtEnd) { Sparks = ("fxSparkle", 5, 0xfff07a) },
        new("fxSnowballHit",      "fxSnowballHit",    0.4f,  1.5f,  FadeAtEnd) { Sparks = ("fxSnowflake", 5, 0xffffff) },
        new("HitEffect_Poison",   "HitEffect_Poison", 0.35f, 1.3f,  FadeAtEnd),
        new("HitEffect_Fire",     "HitEffect_Fire",   0.35f, 1.3f,  FadeAtEnd),
        new("HitEffect_Ice",      "HitEffect_Ice",    0.35f, 1.3f,  FadeAtEnd),
        new("fxFreezeBreak",      "fxFreezeBreak",    0.45f, 1,     FadeAtEnd) { Y = HeroTemplates.FeetY, Sparks = ("fxSnowflake", 8, 0xe0f6ff) },
        new("fxReap",             "fxReap",           0.4f,  1.5f,  FadeAtEnd),

        // around the hero when something does him good
        new("fxBeams",            "fxBeams",          0.9f,  0.9f,  ShootUp) { Y = HeroTemplates.FeetY, Sparks = ("fxSparkle", 8, 0xffffff) },
        new("fxBeamsGold",        "fxBeamsGold",      0.9f,  0.9f,  ShootUp) { Y = HeroTemplates.FeetY, Sparks = ("fxStar", 8, 0xffe27a) },
        new("fxBeamsPurple",      "fxBeamsPurple",    0.9f,  0.9f,  ShootUp) { Y = HeroTemplates.FeetY, Sparks = ("fxSparkle", 8, 0xd9a8ff) },
        new("fxHeal",             "fxHeal",           0.9f,  1.6f,  Rise) { Y = HeroTemplates.FeetY, Sparks = ("fxSparkle", 6, 0x9cf07a) },
        new("fxMana",             "fxMana",           0.9f,  1.6f,  Rise) { Y = HeroTemplates.FeetY, Sparks = ("fxSparkle", 6, 0x7ac8ff) },
        new("fxBuff",             "fxBuff",           0.9f,  1.6f,  Rise) { Y = HeroTemplates.FeetY, Sparks = ("fxSparkle", 6, 0xffd06a) },
        new("fxChakra",           "fxChakra",         1.1f,  1.6f,  Rise) { Y = HeroTemplates.FeetY, Glow = "fxRays" },
        new("fxMagicTicket",      "fxMagicTicket",    1.1f,  1.6f,  Rise) { Y = HeroTemplates.FeetY, Sparks = ("fxStar", 8, 0xffe27a) },

        // on the road
        new("fxDustCircle",       "fxDustRing",       0.45f, 1.5f,  FadeAtEnd) { Order = behind, Y = HeroTemplates.FeetY, Stays = true },
        new("fxDustBurst",        "fxDust",           0.5f,  2,     FadeAtEnd) { Stays = true, Sparks = ("fxDust_2", 5, 0xf4e8d4) },
        new("fxExplosionSm",      "fxExplosion",      0.5f,  0.75f, FadeAtEnd) { Stays = true, Sparks = ("fxSparkle", 5, 0xffb84a) },
        new("fxLightningScorch",  "fxLightningScorch", 3,    0.5f,  FadeOnGround) { Order = ground, Stays = true },
        new("fxCometCrater",      "fxCometCrater",    4,     1,     FadeOnGround) { Order = ground, Stays = true },
        new("fxMeltedSnowman",    "fxMeltedSnowman",  3,     1,     FadeOnGround) { Order = ground, Stays = true },
    ];

    public static void Register(string path)
    {
        foreach (var flash in all) Resources.Add(path + flash.Name, () => Template(flash));
        Resources.Add(path + "fxKeyItem", () => Shimmer);
    }

    static Node Template(Flash flash) => new(flash.Name)
    {
        With<PooledEffect>(effect => (effect.life, effect.isOnGround) = (flash.Life, flash.Stays)),
        Each(flash.Glow == "" ? [] : [Layer(flash.Glow, flash.Size * 0.55f, TurnRays, flash.Order - 1, flash.Y)]),
        Layer(flash.Picture, flash.Size, flash.Motion, flash.Order, flash.Y),
        Each(flash.Sparks.Count == 0 ? [] : [Sparks(flash)]),
    };

    static Node Layer(string picture, float size, Func<float, Pose> motion, int order, float y) => new("layer", at: (0, y), scale: size)
    {
        With<SpriteRenderer>(s => s.Order = order),
        With<EffectLayer>(layer => (layer.frames, layer.motion) = (Sprites.GetFrames(picture), motion)),
    };

    static Node Sparks(Flash flash) => new("sparks", at: (0, flash.Y == 0 ? 0 : flash.Y + 0.5f))
    {
        With<Particles>(p =>
        {
            (p.Sprites, p.BurstCount, p.Color, p.Order) =
                ([flash.Sparks.Picture], flash.Sparks.Count, Color.FromRgb(flash.Sparks.Color), flash.Order + 1);
            (p.Lifetime, p.Speed, p.Size, p.Spin) =
                (new(flash.Life * 0.6f, flash.Life * 0.95f), new(1.2f, 3.2f), new(0.25f, 0.55f), new(-200, 200));
            (p.Acceleration, p.EndScale, p.FadeStart, p.SpawnArea) = (new(0, -2.5f), 0.3f, 0.5f, new(0.3f));
        }),
    };

    /// <summary>Lies around something precious until somebody takes it away.</summary>
    static Node Shimmer => new("fxKeyItem")
    {
        new("rays", scale: 0.75f)
        {
            With<SpriteRenderer>(s => (s.Sprite, s.Order) = ("fxKeyItem_0", behind)),
            With<Animator>(a => a.Clips = [new("Idle", "fxKeyItem", 0.7f) { Loops = true }]),
        },
        new("sparks")
        {
            With<Particles>(p =>
            {
                (p.Sprites, p.ParticlesPerSecond, p.MaxCount, p.Order, p.Color) = (["fxSparkle"], 5, 8, over, Color.FromRgb(0xfff2b0));
                (p.Lifetime, p.Speed, p.Size, p.SpawnArea, p.EndScale) = (new(0.6f, 1.1f), new(0.1f, 0.4f), new(0.25f, 0.5f), new(0.9f), 0.2f);
            }),
        },
    };
}
