/*
 * Turns a table of short visual effects into node templates and adds them to Resources under a
 * path prefix. Register stores one factory for each row, and Template builds the nodes only when
 * that factory is called. Under one root it puts the main picture, an optional glow behind it and
 * an optional burst of sparks; Layer makes the first two and Sparks the last. All of them take
 * their place and sorting order from the same row, so changing a row shifts them together. Shimmer
 * stands outside the table because it loops and has no fixed life.
 */
using static Tormalyn.Content.FlashMotions;

namespace Tormalyn.Content;

/// Everything that flashes up once, by name: what is seen, for how long, how large and how it moves, and what flies off.
static class Flashes
{
    /// Over those who fight, behind them, and on the ground under them.
    const int over = 300, behind = -200, ground = -900;

    /// <summary>
    /// Name is the resource key and the name of the root node, while Picture names the series of
    /// frames. They may differ, so several rows can share one picture: fxAppear, fxAppearRear and
    /// fxPetAppear all show the frames of fxAppear.
    /// </summary>
    record Flash(string Name, string Picture, float Life, float Size, Func<float, Pose> Motion)
    {
        /// <summary>
        /// This is the order of the main picture. The glow is drawn one below it and the sparks one
        /// above, so the default gives 299, 300 and 301. Leave a gap of at least one on both sides
        /// when adding another base order.
        /// </summary>
        public int Order { get; init; } = over;

        /// Where it begins, seen from the place that it is shown at.
        public float Y { get; init; }

        /// It stays on the road.
        public bool Stays { get; init; }
        public Color Tint { get; init; } = Color.White;

        /// A second picture behind the first.
        public string Glow { get; init; } = "";
        /// <summary>
        /// A row that leaves this out gets the default tuple, whose Count is 0, and Template then
        /// adds no sparks node. Picture is a single sprite such as fxDust_2, not a series like the
        /// main picture. The color is written as six hex digits without alpha.
        /// </summary>
        public (string Picture, int Count, uint Color) Sparks { get; init; }
    }

    /// <summary>
    /// A new row is enough to register a new effect. Life also sets how long the sparks last, and
    /// Size also scales the glow, so tuning either one changes more than the main picture.
    /// </summary>
    static readonly Flash[] all =
    [
        //   name                 picture             life  size   motion
        // at somebody who comes, goes or is hit
        new("fxAppear",           "fxAppear",         0.5f,  1.1f,  Still) { Glow = "fxRays", Sparks = ("fxStar", 7, 0xffffff) },
        new("fxAppearRear",       "fxAppear",         0.5f,  0.9f,  Still) { Order = behind, Sparks = ("fxSparkle", 5, 0xffffff) },
        new("fxPetAppear",        "fxAppear",         0.6f,  0.9f,  Still) { Glow = "fxRays", Sparks = ("fxStar", 9, 0xffe27a) },
        new("fxBurstShort",       "fxHit",            0.22f, 1.1f,  Pop),
        new("fxFairySpark",       "fxFairySpark",     0.35f, 1.2f,  Still) { Sparks = ("fxSparkle", 4, 0xffb8f0) },
        new("fxMagicMissileHit",  "fxMagicMissileHit", 0.35f, 1.4f, Still) { Sparks = ("fxSparkle", 5, 0xd9a8ff) },
        new("fxLightningballHit", "fxLightningballHit", 0.35f, 1.4f, Still) { Sparks = ("fxSparkle", 5, 0xfff07a) },
        new("fxSnowballHit",      "fxSnowballHit",    0.4f,  1.5f,  Still) { Sparks = ("fxSnowflake", 5, 0xffffff) },
        new("HitEffect_Poison",   "HitEffect_Poison", 0.35f, 1.3f,  Still),
        new("HitEffect_Fire",     "HitEffect_Fire",   0.35f, 1.3f,  Still),
        new("HitEffect_Ice",      "HitEffect_Ice",    0.35f, 1.3f,  Still),
        new("fxFreezeBreak",      "fxFreezeBreak",    0.45f, 1,     Still) { Y = HeroTemplates.Feet, Sparks = ("fxSnowflake", 8, 0xe0f6ff) },
        new("fxReap",             "fxReap",           0.4f,  1.5f,  Still),

        // around the hero when something does him good
        new("fxBeams",            "fxBeams",          0.9f,  0.9f,  Beam) { Y = HeroTemplates.Feet, Sparks = ("fxSparkle", 8, 0xffffff) },
        new("fxBeamsGold",        "fxBeamsGold",      0.9f,  0.9f,  Beam) { Y = HeroTemplates.Feet, Sparks = ("fxStar", 8, 0xffe27a) },
        new("fxBeamsPurple",      "fxBeamsPurple",    0.9f,  0.9f,  Beam) { Y = HeroTemplates.Feet, Sparks = ("fxSparkle", 8, 0xd9a8ff) },
        new("fxHeal",             "fxHeal",           0.9f,  1.6f,  Rise) { Y = HeroTemplates.Feet, Sparks = ("fxSparkle", 6, 0x9cf07a) },
        new("fxMana",             "fxMana",           0.9f,  1.6f,  Rise) { Y = HeroTemplates.Feet, Sparks = ("fxSparkle", 6, 0x7ac8ff) },
        new("fxBuff",             "fxBuff",           0.9f,  1.6f,  Rise) { Y = HeroTemplates.Feet, Sparks = ("fxSparkle", 6, 0xffd06a) },
        new("fxChakra",           "fxChakra",         1.1f,  1.6f,  Rise) { Y = HeroTemplates.Feet, Glow = "fxRays" },
        new("fxMagicTicket",      "fxMagicTicket",    1.1f,  1.6f,  Rise) { Y = HeroTemplates.Feet, Sparks = ("fxStar", 8, 0xffe27a) },

        // on the road
        new("fxDustCircle",       "fxDustRing",       0.45f, 1.5f,  Still) { Order = behind, Y = HeroTemplates.Feet, Stays = true },
        new("fxDustBurst",        "fxDust",           0.5f,  2,     Still) { Stays = true, Sparks = ("fxDust_2", 5, 0xf4e8d4) },
        new("fxExplosionSm",      "fxExplosion",      0.5f,  0.75f, Still) { Stays = true, Sparks = ("fxSparkle", 5, 0xffb84a) },
        new("fxLightningScorch",  "fxLightningScorch", 3,    0.5f,  Mark) { Order = ground, Stays = true },
        new("fxCometCrater",      "fxCometCrater",    4,     1,     Mark) { Order = ground, Stays = true },
        new("fxMeltedSnowman",    "fxMeltedSnowman",  3,     1,     Mark) { Order = ground, Stays = true },
    ];

    /// <summary>
    /// The path is joined to the name without a separator, so it must already end with a slash.
    /// </summary>
    public static void Register(string path)
    {
        // The loop variable is new in each pass, so each factory keeps its own row even though it
        // runs after the loop has ended.
        foreach (var flash in all) Resources.Add(path + flash.Name, () => Template(flash));
        // Shimmer is a property that builds new nodes each time it is read, so it is read inside
        // the factory and not here.
        Resources.Add(path + "fxKeyItem", () => Shimmer);
    }

    /// <summary>
    /// An empty Glow or a spark count of 0 gives Each an empty list, so the optional node is left
    /// out entirely instead of being created and hidden. Life goes to PooledEffect and not to the
    /// layers.
    /// </summary>
    static Node Template(Flash flash) => new(flash.Name)
    {
        With<PooledEffect>(effect => (effect.life, effect.isOnGround) = (flash.Life, flash.Stays)),
        Each(flash.Glow == "" ? [] : [Layer(flash.Glow, flash.Size * 0.55f, Turning, flash.Order - 1, flash.Y)]),
        Layer(flash.Picture, flash.Size, flash.Motion, flash.Order, flash.Y),
        Each(flash.Sparks.Count == 0 ? [] : [Sparks(flash)]),
    };

    /// <summary>
    /// Height and size are set on the node, and the motion is handed to EffectLayer separately, so
    /// one motion can serve rows of different sizes and heights.
    /// </summary>
    static Node Layer(string picture, float size, Func<float, Pose> motion, int order, float y) => new("layer", at: (0, y), scale: size)
    {
        With<SpriteRenderer>(s => s.Order = order),
        With<EffectLayer>(layer => (layer.frames, layer.motion) = (Sprites.Series(picture), motion)),
    };

    /// <summary>
    /// Sparks start half a unit above the flash when it has an offset, so those of a flash at the
    /// feet come from higher up the body; without an offset they start at its center. They last 60
    /// to 95 percent of the flash: a life of 0.5 gives 0.3 to 0.475 seconds.
    /// </summary>
    static Node Sparks(Flash flash) => new("sparks", at: (0, flash.Y == 0 ? 0 : flash.Y + 0.5f))
    {
        With<Particles>(p =>
        {
            (p.Sprites, p.Burst, p.Color, p.Order) =
                ([flash.Sparks.Picture], flash.Sparks.Count, Color.Of(flash.Sparks.Color), flash.Order + 1);
            (p.Life, p.Speed, p.Size, p.Spin) =
                (new(flash.Life * 0.6f, flash.Life * 0.95f), new(1.2f, 3.2f), new(0.25f, 0.55f), new(-200, 200));
            (p.Pull, p.Growth, p.FadesFrom, p.Area) = (new(0, -2.5f), 0.3f, 0.5f, new(0.3f));
        }),
    };

    /// Lies around something precious until somebody takes it away.
    static Node Shimmer => new("fxKeyItem")
    {
        new("rays", scale: 0.75f)
        {
            // The rays use the order behind and the sparks the order over, so an item whose order
            // lies between -200 and 300 appears between them.
            With<SpriteRenderer>(s => (s.Sprite, s.Order) = ("fxKeyItem_0", behind)),
            With<Animator>(a => a.Clips = [new("Idle", "fxKeyItem", 0.7f) { Loops = true }]),
        },
        new("sparks")
        {
            With<Particles>(p =>
            {
                (p.Sprites, p.Rate, p.Most, p.Order, p.Color) = (["fxSparkle"], 5, 8, over, Color.Of(0xfff2b0));
                (p.Life, p.Speed, p.Size, p.Area, p.Growth) = (new(0.6f, 1.1f), new(0.1f, 0.4f), new(0.25f, 0.5f), new(0.9f), 0.2f);
            }),
        },
    };
}
