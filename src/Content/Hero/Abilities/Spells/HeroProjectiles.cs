using static Tormalyn.E.SoundList;
using static Tormalyn.E.SpellMaterials;

namespace Tormalyn.Content;

/// <summary>Templates for the projectiles of the hero's attacks, spells and battle effects.</summary>
static class HeroProjectiles
{
    const string spellPath = "Prefabs/Spells/", projectilePath = "Prefabs/Projectiles/";

    /// <param name="Radius">Radius of the collider.</param>
    /// <param name="Seconds">Duration of one loop of the animation.</param>
    /// <param name="Sound">Sound of a hit.</param>
    record ProjectileSettings(string Path, string Name, E.SpellMaterials Material, float Radius, float Seconds,
        E.SoundList Sound = E.SoundList.None)
    {
        /// <summary>If true, the projectile shows a single random sprite and rotates once per loop.</summary>
        public bool Tumbles { get; init; }

        /// <summary>Degrees per second by which the projectile turns toward its target.</summary>
        public float TurnSpeed { get; init; } = 250;
    }

    static readonly ProjectileSettings[] all =
    [
        //                                     material          radius seconds sound
        new(spellPath,      "MagicMissile",    E.SpellMaterials.None, 0.2f, 0.25f) { TurnSpeed = 500 },
        new(spellPath,      "IceProjectile",   Ice,              0.2f,  0.3f),
        new(spellPath,      "FlakeProjectile", Ice,              0.2f,  0.4f),
        new(projectilePath, "Fireball",        Fire,             0.35f, 0.3f, MagicDamage),
        new(projectilePath, "LightningBall",   Lightning,        0.35f, 0.2f, MagicDamage) { TurnSpeed = 2500 },
        new(projectilePath, "Snowball",        Ice,              0.22f, 0.4f),
        new(projectilePath, "Poison",          E.SpellMaterials.None, 0.22f, 0.3f),
        new(projectilePath, "ThrowingAxe",     Physical,         0.28f, 0.4f, PlayerSharpHit),
        new(projectilePath, "DaggerFan",       Physical,         0.18f, 1,    PlayerSharpHit),
        new(projectilePath, "Debris",          Physical,         0.22f, 0.5f, PlayerBluntHit) { Tumbles = true },
    ];

    public static void Register()
    {
        foreach (var definition in all)
            Resources.Add(definition.Path + definition.Name, () => CreateTemplate(definition));
        Resources.Add(projectilePath + "Iceblast", () => IceBlast);
    }

    static Node CreateTemplate(ProjectileSettings definition) => new(definition.Name, tag: "Projectile")
    {
        With<CircleCollider>(c => c.Radius = definition.Radius),
        With<Projectile>(p =>
        {
            p.material = definition.Material;
            p.sound = definition.Sound;
            p.rotateSpeed = definition.TurnSpeed;
        }),
        With<SpriteRenderer>(s => s.Sprite = definition.Name + "_0"),
        Each(definition.Tumbles ? [With<SetRandomSprite>()] : []),
        With<Animator>(a => a.Clips = [CreateClip(definition)]),
        // Projectiles fly in front of all characters on the ground.
        With<SortOnLayer>(s => s.offSetY = -1),
    };

    static Clip CreateClip(ProjectileSettings definition) => definition.Tumbles
        ? new Clip("Fly", null, definition.Seconds) { Loops = true, Pose = RotateOnce }
        : new Clip("Fly", definition.Name, definition.Seconds) { Loops = true };

    static Pose RotateOnce(float time) => Pose.Identity with { Angle = time * 360 };

    /// <summary>
    /// Ice spikes that shoot out of the ground, stay for a few seconds and melt. The game enlarges them up to three
    /// times.
    /// </summary>
    static Node IceBlast => new("Iceblast", tag: "Projectile")
    {
        With<CircleCollider>(c => c.Radius = 1),
        With<Projectile>(p => p.material = Ice),
        new("spikes", at: (0, -0.1f))
        {
            With<SpriteRenderer>(s => s.Order = -450),
            With<EffectLayer>(layer => layer.frames = HoldThirdFrame(Sprites.GetFrames("Spell_5"), count: 70)),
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

    /// <summary>Repeats the third frame, so that the fully grown spikes stay visible for most of the time.</summary>
    static Sprite[] HoldThirdFrame(Sprite[] frames, int count)
    {
        if (frames.Length < 3) return frames;
        return [.. frames[..2], .. Enumerable.Repeat(frames[2], count), .. frames[3..]];
    }
}
