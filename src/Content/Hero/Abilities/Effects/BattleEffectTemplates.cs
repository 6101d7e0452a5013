namespace Tormalyn.Content;

/// <summary>
/// What fights for the hero for a while, by name. Most effects are not seen themselves: they throw what is seen.
/// </summary>
public static class BattleEffectTemplates
{
    const string path = "Prefabs/BattleEffects/";

    public static void Register()
    {
        Add<BattleEffectAcidrain>("AcidRain", looks: Cloud(1, Color.White));
        Add<BattleEffectAcidrain>("MegaAcidRain", looks: Cloud(1.35f, Color.FromRgb(0xd8b8ff)));
        Add<BattleEffectGhostKnight>("GhostKnight", tag: "Ghost Knight", looks: Summons.Knight);
        Add<BattleEffectHydra>("Hydra", looks: Summons.Hydra);
        Add<BattleEffectTornado>("Tornado", looks: Summons.Tornado);
        Add<BattleEffectSmash>("Smash", looks: Shock);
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

        // A blow reaches five or ten times as far: around the knight, and back to those who stand at the hero.
        Resources.Add(path + "DamageAoE", () => new("DamageAoE", tag: "Magic")
        {
            With<CircleCollider>(blow =>
            {
                blow.Offset = new(0, -0.12f);
                blow.Radius = 0.33f;
            }),
            With<DamageAoE>(),
        });
    }

    static void Add<T>(string name, Action<T>? setUp = null, string tag = "", params Node[] looks) where T : BattleEffect, new() =>
        Resources.Add(path + "BattleEffect" + name, () => new("BattleEffect" + name, tag: tag) { With(setUp), Each(looks) });

    /// <summary>
    /// A cloud in a bad mood over a puddle. Each hit throws a walker back to the far edge of what hurts, so that is the
    /// puddle, in the rain.
    /// </summary>
    static Node Cloud(float size, Color tint) => Each(
    [
        With<BoxCollider>(rain =>
        {
            rain.Offset = new(0, -0.05f * size);
            rain.Size = new Vector2(1.5f, 0.4f) * size;
        }),
        new("sprite", scale: 1.5f * size)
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

    /// <summary>It is shown twice as large.</summary>
    static Node Shock => Each(
    [
        With<CircleCollider>(ring => ring.Radius = 0.7f),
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
