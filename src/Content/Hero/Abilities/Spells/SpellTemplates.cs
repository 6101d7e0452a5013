/*
 * Fills Resources with the spell templates, each stored under "Prefabs/Spells/" and the name of
 * its class, so Register has to run before one of these paths is loaded. Add builds a root node
 * that carries the spell's component and hangs the visuals under it. These visuals come from the
 * private members below or from Beams, and spells registered without children are bare roots. The
 * node properties have no backing field, so each read builds a new tree.
 */
namespace Tormalyn.Content;

/// <summary>
/// Templates for spells. Most spells aren't visible themselves, but create projectiles and battle effects, which have
/// their own templates.
/// </summary>
public static class SpellTemplates
{
    const string path = "Prefabs/Spells/";

    public static void Register()
    {
        HeroProjectiles.Register();
        Add<Spell_0>(Barrier);                                                                   // Barrier
        Add<Spell_1>();                                                                          // Magic Missile
        // Add takes single nodes but Sparks returns a sequence, so Each has to wrap it.
        Add<Spell_2>(HealingAura, Each(Sparks("fxSparkle", 0x9cf07a, particlesPerSecond: 12)));  // Recover
        Add<Spell_3>();                                                                          // Fireball
        Add<Spell_4>();                                                                          // Haste
        Add<Spell_5>();                                                                          // Ice Nova
        Add<Spell_6>(RageHalo, Each(Sparks("fxStar", 0xff5a4a, particlesPerSecond: 9)));         // Berserk
        Add<Spell_7>(Blades);                                                                    // Blade Ring
        Add<Spell_8>(Beams.HolyBeam);                                                            // Holy
        Add<Spell_9>();                                                                          // Lightning
        Add<Spell_10>(EnchantHalo, Each(Sparks("fxSparkle", 0xd9a8ff, particlesPerSecond: 12))); // Enchant
        Add<Spell_11>();                                                                         // Acid Rain
        Add<Spell_12>();                                                                         // Ghost Knight
        Add<Spell_13>();                                                                         // Lightning Orb
        Add<Spell_14>();                                                                         // Ninjitsu
        Add<Spell_15>();                                                                         // Chakra
        Add<Spell_16>();                                                                         // Tornado
        Add<Spell_17>();                                                                         // Hydra
        // This path isn't the name of a spell class, so it bypasses Add and the node gets no
        // component from here. The bolt is built anew whenever the factory runs.
        Resources.Add(path + "LightningStrike", () => Beams.LightningBolt);
    }

    /// <summary>
    /// The class name is both the last part of the path and the name of the node, so renaming a
    /// spell class changes the path it is loaded by. The children are built once, when Add is
    /// called, and each root that the factory makes receives those same nodes.
    /// </summary>
    static void Add<T>(params Node[] children) where T : Spell, new() =>
        Resources.Add(path + typeof(T).Name, () => new(typeof(T).Name, tag: "Magic") { With<T>(), Each(children) });

    static Node Barrier => new("vfx", at: (0, HeroTemplates.FeetY), scale: 1.2f)
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = "Spell_0_0";
            s.Color = Color.White.WithAlpha(0.8f);
        }),
        With<Animator>(a => a.Clips =
            [new("Idle", "Spell_0", 0.6f) { Loops = true, Pose = static time => Pulse(time, 0.03f) }]),
        With<SortOnLayer>(s =>
        {
            // Sorting follows the parent, and the negative offset is the reverse of the positive
            // one that puts Halo behind the hero.
            s.useParentTransform = true;
            s.offSetY = -0.3f;
        }),
    };

    static Node HealingAura => new("vfx", at: (0, HeroTemplates.FeetY), scale: 2.1f)
    {
        With<SpriteRenderer>(s => s.Sprite = "fxHeal_0"),
        With<Animator>(a => a.Clips = [new("Idle", "fxHeal", 0.8f) { Loops = true }]),
        With<SortOnLayer>(s =>
        {
            s.useParentTransform = true;
            s.offSetY = -0.3f;
        }),
    };

    /// <summary>
    /// A shorter clip pulses faster: 0.3 seconds here against 0.8 for the enchantment.
    /// </summary>
    static Node RageHalo => Halo(color: 0xff3a2a, scale: 0.85f, seconds: 0.3f, y: 0);
    static Node EnchantHalo => Halo(color: 0xb070ff, scale: 0.75f, seconds: 0.8f, y: 0.5f);

    /// <summary>Rotating and pulsing light rays behind the hero.</summary>
    static Node Halo(uint color, float scale, float seconds, float y) => new("halo", at: (0, y), scale: scale)
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = "fxRays";
            s.Color = Color.FromRgb(color).WithAlpha(0.85f);
        }),
        With<Animator>(a => a.Clips =
        [
            new("Idle", null, seconds)
            {
                // The scale is 1 at both ends of the clip, with 1.12 at a quarter and 0.88 at
                // three quarters, so the size doesn't jump when it repeats.
                Loops = true,
                Pose = static time => Pulse(time, 0.12f) with { Angle = time * 30 },
            },
        ]),
        With<SortOnLayer>(s =>
        {
            s.useParentTransform = true;
            // Gives 0.3 for RageHalo and 0.8 for EnchantHalo, which sits half a unit higher.
            s.offSetY = y + 0.3f;
        }),
    };

    static IEnumerable<Node> Sparks(string sprite, uint color, float particlesPerSecond) =>
    [
        new("sparks")
        {
            With<Particles>(p =>
            {
                p.Sprites = [sprite];
                p.ParticlesPerSecond = particlesPerSecond;
                // At 12 particles a second that live 0.8 seconds at most, about 10 exist at once.
                // The cap can matter only above 20 a second.
                p.MaxCount = 16;
                // A fixed order instead of SortOnLayer, above the 200 of the blades.
                p.Order = 300;
                p.Color = Color.FromRgb(color);
                p.Lifetime = new(0.4f, 0.8f);
                p.Speed = new(0.5f, 1.2f);
                p.Size = new(0.25f, 0.5f);
                p.SpawnArea = new(0.9f, 0.6f);
                p.EndScale = 0.2f;
                p.Spread = 15;
                p.Spin = new(-200, 200);
            }),
        },
    ];

    /// <summary>A sprite of five blades that rotate around the hero, with a collider for each blade.</summary>
    static Node Blades => new("vfx")
    {
        With<Spell_Blades>(),
        new("2DGameFix")
        {
            With<SpriteRenderer>(s =>
            {
                // One image shows all five blades. The colliders are children of the same node, so
                // turning it keeps them on the image.
                s.Sprite = "Spell_7_0";
                s.Order = 200;
            }),
            Each(Enumerable.Range(0, 5).Select(Blade)),
        },
    };

    static Node Blade(int number)
    {
        // Has to equal the count in Blades, or the colliders are spaced unevenly or overlap. Sine
        // gives x and cosine y, so blade 0 is at the top (0, 0.7) and blade 1 is 72 degrees
        // clockwise, near (0.67, 0.22).
        const int bladeCount = 5;
        const float distance = 0.7f;
        var (sin, cos) = Rotations.SinCos(number * MathF.Tau / bladeCount);
        return new("blade", at: (sin * distance, cos * distance), tag: "Weapon")
        {
            With<CircleCollider>(c => c.Radius = 0.28f),
            With<Spell_Blade>(),
        };
    }

    /// <summary>Changes the scale up and down by <paramref name="amount"/>.</summary>
    static Pose Pulse(float time, float amount) =>
        Pose.Identity with { Scale = new(1 + amount * MathF.Sin(time * MathF.Tau)) };
}
