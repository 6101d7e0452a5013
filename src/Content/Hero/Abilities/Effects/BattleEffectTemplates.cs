namespace Tormalyn.Content;

/// <summary>
/// Templates for battle effects, which fight for the hero for a limited time. Most of them are invisible and only
/// create projectiles.
/// </summary>
public static class BattleEffectTemplates
{
    const string path = "Prefabs/BattleEffects/";

    public static void Register()
    {
        Add<BattleEffectAcidrain>("AcidRain", children: RainCloud(1, Color.White));
        Add<BattleEffectAcidrain>("MegaAcidRain", children: RainCloud(1.35f, Color.FromRgb(0xd8b8ff)));
        Add<BattleEffectGhostKnight>("GhostKnight", tag: "Ghost Knight", children: Summons.Knight);
        Add<BattleEffectHydra>("Hydra", children: Summons.Hydra);
        Add<BattleEffectTornado>("Tornado", children: Summons.Tornado);
        Add<BattleEffectSmash>("Smash", children: Shockwave);
        Add<BattleEffectNinjitsu>("Ninjitsu");
        Add<BattleEffectChakra>("Chakra");
        Add<BattleEffectLightningBall>("LightningBall");
        Add<BattleEffectSnowBall>("Snowball");
        Add<BattleEffectPoison>("Poison");
        Add<BattleEffectThrowingAxe>("ThrowingAxe");
        Add<BattleEffectDaggerFan>("DaggerFan");
        Add<BattleEffectMeteor>("Meteor");
        Add<BattleEffectBombBrigade>("BombBrigade");
        Add<BattleEffectBoomerang>("Boomerang");
        Add<BattleEffectBoomerangBasic>("BoomerangBasic");
        Add<BattleEffectSlingShot>("SlingShot");
        Add<BattleEffectSlingShotEpic>("SlingShotEpic");
        Add<BattleEffectHerosBow>("HerosBow");
        Add<BattleEffectHerosBow>("HerosBowEpic", bow =>
        {
            bow.isEpic = true;
            bow.numArrows = 5;
        });
        Add<BattleEffectWindRod>("WindRod");
        Add<BattleEffectWindRod>("HeroWindRod", rod => rod.isEpic = true);
        Add<BattleEffectFlameStaff>("FlameStaff");
        Add<BattleEffectFlameStaff>("HeroFlameStaff", staff =>
        {
            staff.heroVersion = true;
            staff.numBalls = 8;
        });

        // The area of a ghost knight's attack. The game scales it by 5 or 10, so that it covers the enemies around the
        // knight and those next to the hero.
        Resources.Add(path + "DamageAoE", () => new("DamageAoE", tag: "Magic")
        {
            With<CircleCollider>(circle =>
            {
                circle.Offset = new(0, -0.12f);
                circle.Radius = 0.33f;
            }),
            With<DamageAoE>(),
        });
    }

    static void Add<T>(string name, Action<T>? setUp = null, string tag = "", params Node[] children)
        where T : BattleEffect, new() =>
        Resources.Add(path + "BattleEffect" + name, () => new("BattleEffect" + name, tag: tag)
        {
            With(setUp),
            Each(children),
        });

    /// <summary>
    /// An acid cloud over a puddle. Each hit pushes an enemy to the far edge of the collider. So the collider covers
    /// only the puddle, and the enemy stays in the rain.
    /// </summary>
    static Node RainCloud(float scale, Color tint) => Each(
    [
        With<BoxCollider>(puddle =>
        {
            puddle.Offset = new(0, -0.05f * scale);
            puddle.Size = new Vector2(1.5f, 0.4f) * scale;
        }),
        new("sprite", scale: 1.5f * scale)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "AcidRain_0";
                s.Color = tint;
            }),
            With<Animator>(a => a.Clips = [new("Idle", "AcidRain", 0.6f) { Loops = true }]),
            With<SortOnLayer>(s =>
            {
                s.useParentTransform = true;
                s.offSetY = -0.5f;
            }),
        },
    ]);

    /// <summary>A ring around a heavy impact. The game scales it to twice this size.</summary>
    static Node Shockwave => Each(
    [
        With<CircleCollider>(c => c.Radius = 0.7f),
        new("ring", scale: 0.5f)
        {
            With<SpriteRenderer>(s => s.Order = 250),
            With<EffectLayer>(layer =>
            {
                layer.frames = Sprites.GetFrames("Smash");
                layer.motion = EffectMotions.FadeAtEnd;
            }),
            With<ReplayOnEnable>(replay => replay.seconds = 0.3f),
        },
    ]);
}
