/*
 * Registers the templates of thrown items, bombs, the comet and the smite beam under one resource
 * path. Register hands a factory for each to Add, which takes the resource name from the node
 * itself. Small builders cover the recurring shapes: a root with a collider and a behavior, plus a
 * "picture" child with a looping animation. The comet and the beam are built by hand, since they
 * consist of several objects that start inactive or have to line up with the ground.
 */
using static Tormalyn.E.SoundList;

namespace Tormalyn.Content;

/// <summary>
/// Templates for the items that the hero throws, and for the comet and the beam that some items call down.
/// </summary>
public static class ItemTemplates
{
    const string path = "Prefabs/UseItems/";

    /// <summary>Sorting order in front of all characters.</summary>
    const int inFront = 280;

    /// <summary>Distance from the center of the smite beam to the ground.</summary>
    const float beamHalfLength = 4.5f;

    /// <summary>Height of the rounded lower end of the beam's sprite, which lies below the ground.</summary>
    const float beamRoundedEnd = 0.11f;

    /// <summary>Additional length at the top, so that the beam starts outside the screen.</summary>
    const float beamExtraLength = 1.3f;

    public static void Register()
    {
        // The four bombs differ only in their name, which also selects their frames. The templates
        // for the damaging explosions are in Explosions.
        Add(() => Bomb("Bomb"));
        Add(() => Bomb("MegaBomb"));
        Add(() => Bomb("HolyBomb"));
        Add(() => Bomb("OrnamentBomb"));
        Add(() => FallingBomb("BombBrigade"));
        Add(() => FallingBomb("MegaBombBrigade"));
        Add(() => Starburst);
        Add(() => SmiteBeam);
        Add(() => ThrowingStar("NinjaStar", radius: 0.3f, scale: 1.2f, loopSeconds: 0.15f,
            E.SpellMaterials.Physical, PlayerSharpHit));
        Add(() => ThrowingStar("Death", radius: 0.5f, scale: 1.8f, loopSeconds: 0.3f,
            E.SpellMaterials.None, MagicDamage));

        // Width 2 and length 5 give the points (1.4, 2), (2, 3.75), (0, 6), (-2, 3.75) and (-1.4,
        // 2). The turning point lies one unit beyond the given length.
        Add(() => ThrownItem<BoomerangLauncher>("BoomerangBasic", radius: 0.4f, loopSeconds: 0.3f,
            boomerang => boomerang.destinationsBig = CreateBoomerangPath(2, 5)));
        Add(() => ThrownItem<BoomerangLauncher>("Boomerang", radius: 0.5f, loopSeconds: 0.25f, boomerang =>
        {
            boomerang.isEpic = true;
            // This path turns at a height of 6.8 instead of 6 and swings out 2.4 to each side
            // instead of 2.
            boomerang.destinationsBig = CreateBoomerangPath(2.4f, 5.8f);
        }));
        Add(() => ThrownItem<FlameStaffLauncher>("FlameStaff", radius: 0.35f, loopSeconds: 0.25f));
        Add(() => ThrownItem<HerosBowLauncher>("HerosBow", radius: 0.2f, loopSeconds: 1, bow => bow.maxAccel = 11));
        Add(() => ThrownItem<HerosBowLauncher>("HerosBowEpic", radius: 0.25f, loopSeconds: 0.3f, bow =>
        {
            bow.isEpic = true;
            bow.maxAccel = 13;
        }));
        Add(() => ThrownItem<WindProj>("WindRod", radius: 0.6f, loopSeconds: 0.3f, wind => wind.maxAccel = 6));
        Add(() => ThrownItem<WindProj>("HerosWindRod", radius: 1, loopSeconds: 0.3f, wind =>
        {
            // The flag for the stronger version has a different name in each launcher: isEpic,
            // heroVersion or isEpicVersion.
            wind.heroVersion = true;
            wind.maxAccel = 6;
        }));
        Add(() => ThrownItem<SlingShotLauncher>("SlingShot", radius: 0.25f, loopSeconds: 0.4f, slingshot =>
        {
            slingshot.accel = 30;
            slingshot.maxAccel = 9;
        }));
        Add(() => ThrownItem<SlingShotLauncher>("SlingShotEpic", radius: 0.3f, loopSeconds: 0.4f, slingshot =>
        {
            slingshot.isEpicVersion = true;
            slingshot.accel = 30;
            slingshot.maxAccel = 9;
        }));
    }

    /// <summary>
    /// Runs the factory once during registration just to read the root's name, then drops that node
    /// and registers the factory. The resource name therefore can't differ from the node's name,
    /// but a factory must not have side effects.
    /// </summary>
    static void Add(Func<Node> createTemplate) => Resources.Add(path + createTemplate().Name, createTemplate);

    /// <summary>Returns a path that leads up on the right side and back on the left side.</summary>
    static Vector3[] CreateBoomerangPath(float sideDistance, float length) =>
    [
        new(sideDistance * 0.7f, length * 0.4f, 0),
        new(sideDistance, length * 0.75f, 0),
        new(0, length + 1, 0),
        new(-sideDistance, length * 0.75f, 0),
        new(-sideDistance * 0.7f, length * 0.4f, 0),
    ];

    /// <summary>
    /// The scale applies only to the picture, not to the collider on the root. To resize a star
    /// completely, change radius and scale together.
    /// </summary>
    static Node ThrowingStar(string name, float radius, float scale, float loopSeconds,
        E.SpellMaterials material, E.SoundList sound) =>
        new(name, tag: "Projectile")
        {
            With<CircleCollider>(c => c.Radius = radius),
            With<Projectile>(p =>
            {
                p.material = material;
                p.sound = sound;
            }),
            Animation(name, loopSeconds, scale),
        };

    /// <summary>
    /// The name identifies the object and also its animation frames, so a new item needs frames of
    /// the same name. Without setUp, as for the flame staff, the component keeps its own default
    /// values.
    /// </summary>
    static Node ThrownItem<T>(string name, float radius, float loopSeconds, Action<T>? setUp = null)
        where T : ThrownItem, new() =>
        new(name, tag: "Projectile")
        {
            With<CircleCollider>(c => c.Radius = radius),
            With(setUp),
            Animation(name, loopSeconds),
        };

    /// <summary>
    /// Unlike stars and other thrown items, a bomb has no "Projectile" tag.
    /// </summary>
    static Node Bomb(string name) => new(name)
    {
        With<CircleCollider>(c => c.Radius = 0.2f),
        With<ObjectLauncher>(),
        Animation(name, 0.3f),
    };

    /// <summary>
    /// Same build as Bomb, but BombBrigade controls it instead of ObjectLauncher.
    /// </summary>
    static Node FallingBomb(string name) => new(name)
    {
        With<CircleCollider>(c => c.Radius = 0.2f),
        With<BombBrigade>(),
        Animation(name, 0.3f),
    };

    /// <summary>
    /// The picture is a separate child, so that its scale leaves the root and its collider alone.
    /// </summary>
    static Node Animation(string name, float loopSeconds, float scale = 1) => new("picture", scale: scale)
    {
        With<SpriteRenderer>(s =>
        {
            // Taking the first frame requires that at least one exists for this name; an empty
            // array would fail here.
            s.Sprite = Sprites.GetFrames(name)[0];
            s.Order = inFront;
        }),
        With<Animator>(a => a.Clips = [new("Fly", name, loopSeconds) { Loops = true }]),
    };

    /// <summary>A comet that falls on the road and leaves a crater.</summary>
    static Node Starburst => new("Starburst", tag: "Magic")
    {
        With<CircleCollider>(c => c.Radius = 0.7f),
        With<Starburst>(),
        new("spriteCollide", active: false)
        {
            With<SpriteRenderer>(s =>
            {
                // The crater is the parent of the flash, so activating "spriteCollide" shows both.
                // The comet is a separate sibling, so it can be hidden while the crater is
                // visible.
                s.Sprite = "Starburst_crater";
                s.Order = -300;
            }),
            new("flash", scale: 0.9f)
            {
                With<SpriteRenderer>(s =>
                {
                    s.Sprite = "fxExplosion_2";
                    s.Order = inFront;
                }),
            },
        },
        new("comet", active: false)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "Starburst_comet_0";
                s.Order = inFront;
            }),
            With<Animator>(a => a.Clips = [new("Fall", "Starburst_comet", 0.25f) { Loops = true }]),
        },
    };

    /// <summary>A beam of light from the sky that holds one enemy in place and damages it.</summary>
    static Node SmiteBeam => new("SmiteBeam")
    {
        With<SmiteBeam>(beam => beam.gotoCurve = new(new(0, 0, 0, 0.4f), new(1, 1, 2, 0))),
        new("spriteBeam")
        {
            new("spriteBottom", at: (0, -beamHalfLength)),
            new("spriteCenter", at: (0, (beamExtraLength - beamRoundedEnd) / 2))
            {
                With<SpriteRenderer>(s =>
                {
                    s.Sprite = "SmiteBeam_center_0";
                    // The length is 9 + 0.11 + 1.3 = 10.41. With its center at 0.595, the sprite
                    // reaches from -4.61, which is the ground at -4.5 minus the rounded end, up to
                    // 5.8.
                    s.Size = new(0.88f, 2 * beamHalfLength + beamRoundedEnd + beamExtraLength);
                    s.Order = inFront;
                }),
                With<Animator>(a => a.Clips = [new("Burn", "SmiteBeam_center", 0.2f) { Loops = true }]),
            },
            new("spriteBlast", at: (0, -beamHalfLength), active: false, scale: 1.3f)
            {
                With<SpriteRenderer>(s =>
                {
                    s.Sprite = "SmiteBeam_blast_0";
                    // The blast covers the beam's lower end, and the sparks, one order higher,
                    // cover the blast.
                    s.Order = inFront + 2;
                }),
                With<Animator>(a => a.Clips = [new("Burn", "SmiteBeam_blast", 0.25f) { Loops = true }]),
            },
            new("spriteParticles", at: (0, -beamHalfLength), active: false)
            {
                Sparks("leftSide", x: -0.25f, direction: 35),
                Sparks("rightSide", x: 0.25f, direction: -35),
            },
        },
    };

    /// <param name="direction">Angle from the vertical in degrees, counter-clockwise.</param>
    static Node Sparks(string name, float x, float direction) => new(name, at: (x, 0))
    {
        With<Particles>(p =>
        {
            p.Sprites = ["fxSparkle"];
            p.ParticlesPerSecond = 20;
            // At 20 particles per second that live at most 0.5 s, about 10 exist at once, so this
            // limit leaves a little room.
            p.MaxCount = 12;
            p.Order = inFront + 3;
            p.Color = Color.FromRgb(0xbfe6ff);
            // Positive angles lean left, so 35 on the left side and -35 on the right make the
            // sparks fly outward.
            p.Direction = direction;
            p.Spread = 20;
            p.Lifetime = new(0.25f, 0.5f);
            p.Speed = new(1.5f, 3);
            p.Size = new(0.3f, 0.6f);
            // The pull downward bends the paths: a spark that starts at 1.5 and 35 degrees rises
            // at about 1.2 and begins to fall after 0.3 s.
            p.Acceleration = new(0, -4);
        }),
    };
}
