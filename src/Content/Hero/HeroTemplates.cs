namespace Tormalyn.Content;

/// <summary>Templates for the hero and his attacks.</summary>
public static class HeroTemplates
{
    /// <summary>Position of the hero's feet, relative to the center of his body.</summary>
    public const float FeetY = -0.75f;

    public static void Register()
    {
        Resources.Add("Prefabs/Player", () => Hero);
        Resources.Add("Prefabs/ChargeAttack", () => HeroEffects.ChargeWave("ChargeAttack"));
        Resources.Add("Prefabs/ChargeAttack2", () => HeroEffects.ChargeWave("ChargeAttack2"));
        Resources.Add("Prefabs/Spells/PlayerBlast", () => HeroEffects.BlastRing);
        Resources.Add("Prefabs/prefabLevelUp", () => HeroEffects.LevelUp);
    }

    static Node Hero => new("Player", tag: "Player")
    {
        With<BoxCollider>(box => box.Size = new(0.6f, 0.9f)),
        With<PlayerController>(),
        Body,
        new("weaponPivot")
        {
            new("weaponCol", tag: "Weapon", active: false)
            {
                With<BoxCollider>(box =>
                {
                    box.Offset = new(0, 0.55f);
                    box.Size = new(1.7f, 0.9f);
                }),
                With<Weapon>(),
            },
        },
        // The large slash of an attack with "Super Range"
        new("weaponSprite", at: (0, 3), active: false, scale: 5)
        {
            With<SpriteRenderer>(s => s.Sprite = "fxSlash_0"),
            With<AnimatedSprite>(s => s.playOnAwake = false),
            With<SortOnLayer>(s =>
            {
                s.useParentTransform = true;
                s.offSetY = 0.1f;
            }),
        },
        HeroEffects.Shield,
        HeroEffects.ChargeGlow("charge", HeroEffects.Turquoise),
        HeroEffects.ChargeGlow("charge2", HeroEffects.Gold),
        HeroEffects.Airstream("derivavir"),
        HeroEffects.Airstream("derivavir2"),
        new("dummyFXRunSmoke", at: (0, FeetY)),
        Each(StatusEffectSprites.All),
    };

    /// <summary>
    /// The animated hero with his clothes and his weapon. Screens that show the hero use only this part.
    /// </summary>
    public static Node Body => new("playerAnimCont", at: (0, FeetY))
    {
        With<SpriteRenderer>(s => s.Sprite = "player_default_idle_0"),
        With<Animator>(a => a.Clips = Clips),
        With<PlayerAnimation>(),
        With<SortOnLayer>(s => s.useParentTransform = true),
        // The weapon is drawn behind the hero, so that his fist covers its handle.
        new("hand") { With<SpriteRenderer>(), With<HeldWeapon>() },
    };

    static Clip[] Clips =>
    [
        new(AnimatorCashe.anim_default, "player_default_idle", 0.9f) { Loops = true },
        new("run", "player_default_run", 0.42f) { Loops = true, PlaysWhilePositive = AnimatorCashe.floatMoveSpeed },
        new(AnimatorCashe.anim_hack, "player_default_hack", 0.25f) { Pose = Lunge },
        new(AnimatorCashe.anim_block, "player_default_block", 0.5f) { Pose = PushShield },
        new(AnimatorCashe.anim_recoil, "player_default_recoil", 0.13f) { Pose = StepBack },
        new(AnimatorCashe.anim_hit, "player_default_hit", 0.2f),
        new(AnimatorCashe.anim_stun, "player_default_stun", 0.6f) { Loops = true },
        new(AnimatorCashe.anim_item, "player_default_item", 0.25f),
        new(AnimatorCashe.anim_cheer, "player_default_cheer", 0.5f)
        {
            Loops = true,
            Events = [(0.85f, nameof(PlayerAnimation.ShowDustCloud), 0)],
        },
        new(AnimatorCashe.anim_death, "player_default_death", 0.8f),
    ];

    /// <summary>Moves the hero towards the enemy while his blade meets it, and back in the follow-through.</summary>
    static Pose Lunge(float time)
    {
        const float distance = 0.22f;
        return Pose.Identity with { Offset = new(0, distance * MathF.Sin(MathF.PI * MathF.Pow(time, 0.6f))) };
    }

    /// <summary>
    /// Moves the hero forward with his shield, and back when he lowers it. While he runs behind it, he sways with his
    /// steps.
    /// </summary>
    static Pose PushShield(float time)
    {
        // The distances at the start of each frame and at the end of the last one
        ReadOnlySpan<float> distances = [0.45f, 0.38f, 0.1f, 0.1f, 0.1f, 0.03f, 0];
        float position = time * (distances.Length - 1);
        int frame = Math.Min((int)position, distances.Length - 2);
        float distance = float.Lerp(distances[frame], distances[frame + 1], position - frame);

        // He runs in the third and the fourth frame.
        float strideProgress = (position - 2) / 2;
        float angle = strideProgress is >= 0 and < 1 ? 4 * MathF.Cos(strideProgress * MathF.Tau) : 0;
        return Pose.Identity with { Offset = new(0, distance), Angle = angle };
    }

    /// <summary>Pushes the hero back when a hit meets his shield.</summary>
    static Pose StepBack(float time) => Pose.Identity with { Offset = new(0, -0.1f) };
}
