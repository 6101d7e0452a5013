namespace Tormalyn.Content;

/// <summary>What comes out of the hero's bag and flies.</summary>
public static class ItemTemplates
{
    /// <summary>Over everybody's head.</summary>
    const int over = 280;

    public static void Register()
    {
        const string path = "Prefabs/UseItems/";
        foreach (var node in (Func<Node>[])
        [
            // thrown: the way a bomb flies is its own, here is how wide it lies on the ground
            () => Bomb("Bomb"), () => Bomb("MegaBomb"), () => Bomb("HolyBomb"), () => Bomb("OrnamentBomb"),
            () => Falling("BombBrigade"), () => Falling("MegaBombBrigade"),
            () => Comet, () => Beam,

            //                 reach  size  seconds for a round
            () => Star("NinjaStar", 0.3f,  1.2f, 0.15f, E.SpellMaterials.Physical, E.SoundList.PlayerSharpHit),
            () => Star("Death",     0.5f,  1.8f, 0.3f,  E.SpellMaterials.None,     E.SoundList.MagicDamage),

            () => Thrown<BoomerangLauncher>("BoomerangBasic", 0.4f, 0.3f, b => b.destinationsBig = Around(2, 5)),
            () => Thrown<BoomerangLauncher>("Boomerang", 0.5f, 0.25f, b =>
            {
                b.isEpic = true;
                b.destinationsBig = Around(2.4f, 5.8f);
            }),
            () => Thrown<FlameStaffLauncher>("FlameStaff", 0.35f, 0.25f),
            () => Thrown<HerosBowLauncher>("HerosBow", 0.2f, 1, b => b.maxAccel = 11),
            () => Thrown<HerosBowLauncher>("HerosBowEpic", 0.25f, 0.3f, b =>
            {
                b.isEpic = true;
                b.maxAccel = 13;
            }),
            () => Thrown<WindProj>("WindRod", 0.6f, 0.3f, w => w.maxAccel = 6),
            () => Thrown<WindProj>("HerosWindRod", 1, 0.3f, w =>
            {
                w.heroVersion = true;
                w.maxAccel = 6;
            }),
            () => Thrown<SlingShotLauncher>("SlingShot", 0.25f, 0.4f, s =>
            {
                s.accel = 30;
                s.maxAccel = 9;
            }),
            () => Thrown<SlingShotLauncher>("SlingShotEpic", 0.3f, 0.4f, s =>
            {
                s.isEpicVersion = true;
                s.accel = 30;
                s.maxAccel = 9;
            }),
        ]) Resources.Add(path + node().Name, node);
    }

    /// <summary>Out on the right side of the road and home on the left.</summary>
    static Vector3[] Around(float side, float far) =>
        [new(side * 0.7f, far * 0.4f, 0), new(side, far * 0.75f, 0), new(0, far + 1, 0), new(-side, far * 0.75f, 0),
            new(-side * 0.7f, far * 0.4f, 0)];

    static Node Picture(string name, float round, float size = 1) => new("picture", scale: size)
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = Sprites.GetFrames(name)[0];
            s.Order = over;
        }),
        With<Animator>(a => a.Clips = [new("Fly", name, round) { Loops = true }]),
    };

    static Node Star(string name, float reach, float size, float round, E.SpellMaterials material, E.SoundList sound) =>
        new(name, tag: "Projectile")
        {
            With<CircleCollider>(c => c.Radius = reach),
            With<Projectile>(p =>
            {
                p.material = material;
                p.sound = sound;
            }),
            Picture(name, round, size),
        };

    static Node Thrown<T>(string name, float reach, float round, Action<T>? setUp = null) where T : ThrownItem, new() =>
        new(name, tag: "Projectile")
        {
            With<CircleCollider>(c => c.Radius = reach),
            With(setUp),
            Picture(name, round),
        };

    static Node Bomb(string name) => new(name)
    {
        With<CircleCollider>(c => c.Radius = 0.2f),
        With<ObjectLauncher>(),
        Picture(name, 0.3f),
    };

    static Node Falling(string name) => new(name)
    {
        With<CircleCollider>(c => c.Radius = 0.2f),
        With<BombBrigade>(),
        Picture(name, 0.3f),
    };

    static Node Comet => new("Starburst", tag: "Magic")
    {
        With<CircleCollider>(c => c.Radius = 0.7f),
        With<Starburst>(),
        new("spriteCollide", active: false)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "Starburst_crater";
                s.Order = -300;
            }),
            new("flash", scale: 0.9f)
            {
                With<SpriteRenderer>(s =>
                {
                    s.Sprite = "fxExplosion_2";
                    s.Order = over;
                }),
            },
        },
        new("comet", active: false)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "Starburst_comet_0";
                s.Order = over;
            }),
            With<Animator>(a => a.Clips = [new("Fall", "Starburst_comet", 0.25f) { Loops = true }]),
        },
    };

    /// <summary>
    /// From its object down to where it strikes, its round foot below that, and what it needs above to come from beyond
    /// the view.
    /// </summary>
    const float half = 4.5f, foot = 0.11f, above = 1.3f;

    static Node Beam => new("SmiteBeam")
    {
        With<SmiteBeam>(beam => beam.gotoCurve = new(new(0, 0, 0, 0.4f), new(1, 1, 2, 0))),
        new("spriteBeam")
        {
            new("spriteBottom", at: (0, -half)),
            new("spriteCenter", at: (0, (above - foot) / 2))
            {
                With<SpriteRenderer>(s =>
                {
                    s.Sprite = "SmiteBeam_center_0";
                    s.Size = new(0.88f, 2 * half + foot + above);
                    s.Order = over;
                }),
                With<Animator>(a => a.Clips = [new("Burn", "SmiteBeam_center", 0.2f) { Loops = true }]),
            },
            new("spriteBlast", at: (0, -half), active: false, scale: 1.3f)
            {
                With<SpriteRenderer>(s =>
                {
                    s.Sprite = "SmiteBeam_blast_0";
                    s.Order = over + 2;
                }),
                With<Animator>(a => a.Clips = [new("Burn", "SmiteBeam_blast", 0.25f) { Loops = true }]),
            },
            new("spriteParticles", at: (0, -half), active: false) { Sparks("leftSide", -0.25f, 35), Sparks("rightSide", 0.25f, -35) },
        },
    };

    static Node Sparks(string name, float x, float lean) => new(name, at: (x, 0))
    {
        With<Particles>(p =>
        {
            p.Sprites = ["fxSparkle"];
            p.ParticlesPerSecond = 20;
            p.MaxCount = 12;
            p.Order = over + 3;
            p.Color = Color.FromRgb(0xbfe6ff);
            p.Direction = lean;
            p.Spread = 20;
            p.Lifetime = new(0.25f, 0.5f);
            p.Speed = new(1.5f, 3);
            p.Size = new(0.3f, 0.6f);
            p.Acceleration = new(0, -4);
        }),
    };
}
