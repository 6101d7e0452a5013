/*
 * Builds the templates of short effects from a table and adds them to Resources, where they are
 * found by path. Register stores a factory for each row; when it is called, CreateTemplate
 * combines the parts that the row asks for. Layer builds both the main animation and, through
 * Glow, the rays behind it, while Sparks adds a burst of particles. The motions come from
 * EffectMotions and work on progress instead of seconds, so the same motion fits effects of
 * different lengths. KeyItemGlow is registered beside the table because it repeats until something
 * else ends it.
 */
using static Tormalyn.Content.EffectMotions;

namespace Tormalyn.Content;

/// <summary>
/// Effects that play once, such as hits, explosions and the beams around a healed hero. Each consists of an animated
/// sprite, and optionally of a glow behind it and of sparks.
/// </summary>
static class OneShotEffects
{
    /// <summary>Sorting orders in front of the characters, behind them, and on the ground.</summary>
    const int inFront = 300, behind = -200, onGround = -900;

    /// <summary>
    /// Name becomes the resource key and the root node's name; Sprite is the animation looked up by
    /// Layer. Motion receives the progress from 0 to 1, so its timing stretches with Seconds:
    /// FadeOnGround starts to fade at 0.75, which is after 3 seconds for the 4 seconds of
    /// fxCometCrater.
    /// </summary>
    record Effect(string Name, string Sprite, float Seconds, float Scale, Func<float, Pose> Motion)
    {
        /// <summary>
        /// Order of the main animation, from which the others are derived: Glow subtracts 1 and
        /// Sparks adds 1. For fxAppearRear that puts the animation at -200 and its sparks at -199,
        /// still behind the characters.
        /// </summary>
        public int SortingOrder { get; init; } = inFront;

        /// <summary>Vertical offset from the position at which the effect is created.</summary>
        public float Y { get; init; }

        /// <summary>If true, the effect scrolls down the screen with the ground.</summary>
        public bool MovesWithGround { get; init; }

        /// <summary>Name of a second animation, which is shown behind the first one.</summary>
        public string GlowSprite { get; init; } = "";

        /// <summary>
        /// Left out, this is the default tuple with a Count of 0, which CreateTemplate takes as no
        /// sparks. Sprite is then null, so check Count before using it.
        /// </summary>
        public (string Sprite, int Count, uint Color) Sparks { get; init; }
    }

    /// <summary>
    /// Each name must differ from the others and from fxKeyItem, which Register adds under the same
    /// path. Y and MovesWithGround are independent: fxDustCircle sets both, while fxDustBurst
    /// scrolls with the ground but starts exactly where it is created.
    /// </summary>
    static readonly Effect[] effects =
    [
        //   name                 sprite          seconds  scale  motion
        // Shown where a character appears, disappears or is hit.
        new("fxAppear",           "fxAppear",         0.5f,  1.1f,  FadeAtEnd) { GlowSprite = "fxRays", Sparks = ("fxStar", 7, 0xffffff) },
        new("fxAppearRear",       "fxAppear",         0.5f,  0.9f,  FadeAtEnd) { SortingOrder = behind, Sparks = ("fxSparkle", 5, 0xffffff) },
        new("fxPetAppear",        "fxAppear",         0.6f,  0.9f,  FadeAtEnd) { GlowSprite = "fxRays", Sparks = ("fxStar", 9, 0xffe27a) },
        new("fxBurstShort",       "fxHit",            0.22f, 1.1f,  Pop),
        new("fxBlock",            "fxBlock",          0.3f,  0.9f,  Rise),
        new("fxFairySpark",       "fxFairySpark",     0.35f, 1.2f,  FadeAtEnd) { Sparks = ("fxSparkle", 4, 0xffb8f0) },
        new("fxMagicMissileHit",  "fxMagicMissileHit", 0.35f, 1.4f, FadeAtEnd) { Sparks = ("fxSparkle", 5, 0xd9a8ff) },
        new("fxLightningballHit", "fxLightningballHit", 0.35f, 1.4f, FadeAtEnd) { Sparks = ("fxSparkle", 5, 0xfff07a) },
        new("fxSnowballHit",      "fxSnowballHit",    0.4f,  1.5f,  FadeAtEnd) { Sparks = ("fxSnowflake", 5, 0xffffff) },
        new("HitEffect_Poison",   "HitEffect_Poison", 0.35f, 1.3f,  FadeAtEnd),
        new("HitEffect_Fire",     "HitEffect_Fire",   0.35f, 1.3f,  FadeAtEnd),
        new("HitEffect_Ice",      "HitEffect_Ice",    0.35f, 1.3f,  FadeAtEnd),
        new("fxFreezeBreak",      "fxFreezeBreak",    0.45f, 1,     FadeAtEnd) { Y = HeroTemplates.FeetY, Sparks = ("fxSnowflake", 8, 0xe0f6ff) },
        new("fxReap",             "fxReap",           0.4f,  1.5f,  FadeAtEnd),

        // Shown around the hero when he is healed or becomes stronger.
        new("fxBeams",            "fxBeams",          0.9f,  0.9f,  ShootUp) { Y = HeroTemplates.FeetY, Sparks = ("fxSparkle", 8, 0xffffff) },
        new("fxBeamsGold",        "fxBeamsGold",      0.9f,  0.9f,  ShootUp) { Y = HeroTemplates.FeetY, Sparks = ("fxStar", 8, 0xffe27a) },
        new("fxBeamsPurple",      "fxBeamsPurple",    0.9f,  0.9f,  ShootUp) { Y = HeroTemplates.FeetY, Sparks = ("fxSparkle", 8, 0xd9a8ff) },
        new("fxHeal",             "fxHeal",           0.9f,  1.6f,  Rise) { Y = HeroTemplates.FeetY, Sparks = ("fxSparkle", 6, 0x9cf07a) },
        new("fxMana",             "fxMana",           0.9f,  1.6f,  Rise) { Y = HeroTemplates.FeetY, Sparks = ("fxSparkle", 6, 0x7ac8ff) },
        new("fxBuff",             "fxBuff",           0.9f,  1.6f,  Rise) { Y = HeroTemplates.FeetY, Sparks = ("fxSparkle", 6, 0xffd06a) },
        new("fxChakra",           "fxChakra",         1.1f,  1.6f,  Rise) { Y = HeroTemplates.FeetY, GlowSprite = "fxRays" },
        new("fxMagicTicket",      "fxMagicTicket",    1.1f,  1.6f,  Rise) { Y = HeroTemplates.FeetY, Sparks = ("fxStar", 8, 0xffe27a) },

        // Shown on the ground.
        new("fxDustCircle",       "fxDustRing",       0.45f, 1.5f,  FadeAtEnd) { SortingOrder = behind, Y = HeroTemplates.FeetY, MovesWithGround = true },
        new("fxDustBurst",        "fxDust",           0.5f,  2,     FadeAtEnd) { MovesWithGround = true, Sparks = ("fxDust_2", 5, 0xf4e8d4) },
        new("fxExplosionSm",      "fxExplosion",      0.5f,  0.75f, FadeAtEnd) { MovesWithGround = true, Sparks = ("fxSparkle", 5, 0xffb84a) },
        new("fxLightningScorch",  "fxLightningScorch", 3,    0.5f,  FadeOnGround) { SortingOrder = onGround, MovesWithGround = true },
        new("fxCometCrater",      "fxCometCrater",    4,     1,     FadeOnGround) { SortingOrder = onGround, MovesWithGround = true },
        new("fxMeltedSnowman",    "fxMeltedSnowman",  3,     1,     FadeOnGround) { SortingOrder = onGround, MovesWithGround = true },
    ];

    /// <summary>
    /// The path must end with a slash, since the names are appended directly: "Prefabs/FX/" and
    /// "fxHeal" give "Prefabs/FX/fxHeal".
    /// </summary>
    public static void Register(string path)
    {
        // Only the factory is stored here, so no nodes are built and no frames are looked up
        // during registration. Each pass has its own loop variable, which keeps every factory tied
        // to its own effect.
        foreach (var effect in effects) Resources.Add(path + effect.Name, () => CreateTemplate(effect));
        Resources.Add(path + "fxKeyItem", () => KeyItemGlow);
    }

    /// <summary>
    /// The root holds only the lifetime; everything visible is in child nodes. Each receives an
    /// empty list for a missing glow or missing sparks, so those nodes don't exist at all.
    /// </summary>
    static Node CreateTemplate(Effect effect) => new(effect.Name)
    {
        With<PooledEffect>(pooled =>
        {
            pooled.life = effect.Seconds;
            // Set for the whole effect and not for each layer, so glow, animation and sparks share
            // one setting.
            pooled.isOnGround = effect.MovesWithGround;
        }),
        Each(effect.GlowSprite == "" ? [] : [Glow(effect)]),
        Layer(effect.Sprite, effect.Scale, effect.Motion, effect.SortingOrder, effect.Y),
        Each(effect.Sparks.Count == 0 ? [] : [Sparks(effect)]),
    };

    /// <summary>
    /// The rays always use TurnRays, whatever the motion of the effect. The factor 0.55 ties their
    /// size to the effect: fxAppear with scale 1.1 gets rays with a node scale of 0.605.
    /// </summary>
    static Node Glow(Effect effect) =>
        Layer(effect.GlowSprite, effect.Scale * 0.55f, TurnRays, effect.SortingOrder - 1, effect.Y);

    /// <summary>
    /// The renderer is given only its order. The frames and the pose over time go to EffectLayer,
    /// so a layer needs both components.
    /// </summary>
    static Node Layer(string sprite, float scale, Func<float, Pose> motion, int order, float y) =>
        new("layer", at: (0, y), scale: scale)
        {
            With<SpriteRenderer>(s => s.Order = order),
            With<EffectLayer>(layer =>
            {
                layer.frames = Sprites.GetFrames(sprite);
                layer.motion = motion;
            }),
        };

    /// <summary>
    /// An offset of exactly 0 means that the effect is centered, and the sparks stay there too.
    /// Otherwise they start 0.5 above the offset, so that sparks of an effect at the feet don't all
    /// start at the ground: a Y of -1 would give -0.5.
    /// </summary>
    static Node Sparks(Effect effect) => new("sparks", at: (0, effect.Y == 0 ? 0 : effect.Y + 0.5f))
    {
        With<Particles>(p =>
        {
            // This is the name of one sprite, so it isn't passed through GetFrames as the names of
            // layers are.
            p.Sprites = [effect.Sparks.Sprite];
            p.BurstCount = effect.Sparks.Count;
            p.Color = Color.FromRgb(effect.Sparks.Color);
            p.Order = effect.SortingOrder + 1;
            // Both factors are below 1, so sparks from the initial burst are gone before the
            // effect ends: 0.9 seconds give lifetimes from 0.54 to 0.855. Raising the upper factor
            // above 1 would let sparks outlast the effect.
            p.Lifetime = new(effect.Seconds * 0.6f, effect.Seconds * 0.95f);
            p.Speed = new(1.2f, 3.2f);
            p.Size = new(0.25f, 0.55f);
            p.Spin = new(-200, 200);
            p.Acceleration = new(0, -2.5f);
            p.EndScale = 0.3f;
            p.FadeStart = 0.5f;
            p.SpawnArea = new(0.3f);
        }),
    };

    /// <summary>Light rays and sparks around a valuable item on the road. Shown until the item is collected.</summary>
    static Node KeyItemGlow => new("fxKeyItem")
    {
        new("rays", scale: 0.75f)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "fxKeyItem_0";
                // Drawn behind the characters, while the sparks below use inFront, so the glow
                // surrounds the item on both sides.
                s.Order = behind;
            }),
            With<Animator>(a => a.Clips = [new("Idle", "fxKeyItem", 0.7f) { Loops = true }]),
        },
        new("sparks")
        {
            With<Particles>(p =>
            {
                p.Sprites = ["fxSparkle"];
                p.ParticlesPerSecond = 5;
                // An upper limit that the rate doesn't normally reach: 5 particles per second that
                // live at most 1.1 seconds give about 5 or 6 at a time.
                p.MaxCount = 8;
                p.Order = inFront;
                p.Color = Color.FromRgb(0xfff2b0);
                p.Lifetime = new(0.6f, 1.1f);
                p.Speed = new(0.1f, 0.4f);
                p.Size = new(0.25f, 0.5f);
                p.SpawnArea = new(0.9f);
                p.EndScale = 0.2f;
            }),
        },
    };
}
