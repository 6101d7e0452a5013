using static Tormalyn.E.SoundList;
using static Tormalyn.E.SpellMaterials;

namespace Tormalyn.Content;

/// <summary>What the hero's spells, effects and blows send up the road.</summary>
static class HeroProjectiles
{
    const string spells = "Prefabs/Spells/", projectiles = "Prefabs/Projectiles/";

    record Throw(string Path, string Name, E.SpellMaterials Material, float Reach, float Round, E.SoundList Sound = E.SoundList.None)
    {
        /// <summary>Turns about itself, once in each round, and shows one of its pictures.</summary>
        public bool Tumbles { get; init; }

        /// <summary>Degrees a second by which it turns to whom it is aimed at.</summary>
        public float Nimble { get; init; } = 250;
    }

    static readonly Throw[] all =
    [
        //                                material   reach  round  sound of a hit
        new(spells,      "MagicMissile",    E.SpellMaterials.None, 0.2f, 0.25f) { Nimble = 500 },
        new(spells,      "IceProjectile",   Ice,       0.2f,  0.3f),
        new(spells,      "FlakeProjectile", Ice,       0.2f,  0.4f),
        new(projectiles, "Fireball",        Fire,      0.35f, 0.3f, MagicDamage),
        new(projectiles, "LightningBall",   Lightning, 0.35f, 0.2f, MagicDamage) { Nimble = 2500 },
        new(projectiles, "Snowball",        Ice,       0.22f, 0.4f),
        new(projectiles, "Poison",          E.SpellMaterials.None, 0.22f, 0.3f),
        new(projectiles, "ThrowingAxe",     Physical,  0.28f, 0.4f, PlayerSharpHit),
        new(projectiles, "DaggerFan",       Physical,  0.18f, 1,    PlayerSharpHit),
        new(projectiles, "Debris",          Physical,  0.22f, 0.5f, PlayerBluntHit) { Tumbles = true },
    ];

    public static void Register()
    {
        foreach (var shot in all) Resources.Add(shot.Path + shot.Name, () => Missile(shot));
        Resources.Add(projectiles + "Iceblast", () => Frost);
    }

    static Node Missile(Throw shot) => new(shot.Name, tag: "Projectile")
    {
        With<CircleCollider>(c => c.Radius = shot.Reach),
        With<Projectile>(p =>
        {
            p.material = shot.Material;
            p.sound = shot.Sound;
            p.rotateSpeed = shot.Nimble;
        }),
        With<SpriteRenderer>(s => s.Sprite = shot.Name + "_0"),
        Each(shot.Tumbles ? [With<SetRandomSprite>()] : []),
        With<Animator>(a => a.Clips =
            [new("Fly", shot.Tumbles ? null : shot.Name, shot.Round) { Loops = true, Pose = shot.Tumbles ? Tumble : null }]),
        // It flies above the heads of those on the ground.
        With<SortOnLayer>(s => s.offSetY = -1),
    };

    static Pose Tumble(float time) => Pose.Identity with { Angle = time * 360 };

    /// <summary>
    /// Spikes of ice that come out of the ground in a moment, stand for a while and melt. It is shown up to three times
    /// as large.
    /// </summary>
    static Node Frost => new("Iceblast", tag: "Projectile")
    {
        With<CircleCollider>(c => c.Radius = 1),
        With<Projectile>(p => p.material = Ice),
        new("spikes", at: (0, -0.1f))
        {
            With<SpriteRenderer>(s => s.Order = -450),
            With<EffectLayer>(layer => layer.frames = Growing(Sprites.GetFrames("Spell_5"), standing: 70)),
            With<ReplayOnEnable>(replay => replay.seconds = 5),
        },
        new("ring")
        {
            With<SpriteRenderer>(s => s.Order = 300),
            With<EffectLayer>(layer =>
            {
                layer.frames = ["PlayerBlast_4"];
                layer.motion = EffectMotions.Expand;
            }),
            With<ReplayOnEnable>(replay => replay.seconds = 0.5f),
        },
    };

    /// <summary>The third picture stays; those before and after it pass.</summary>
    static Sprite[] Growing(Sprite[] ice, int standing) =>
        ice.Length < 3 ? ice : [.. ice[..2], .. Enumerable.Repeat(ice[2], standing), .. ice[3..]];
}
