namespace Tormalyn.Content;

/// <summary>Templates for the visual effects of a run and of the user interface.</summary>
public static class EffectTemplates
{
    const string path = "Prefabs/FX/";

    /// <summary>Sorting orders behind and in front of all characters.</summary>
    const int onGround = -1000, inFront = 300;

    /// <summary>Sorting order of coins, in front of the characters and behind the other effects.</summary>
    public const int CoinOrder = 200;

    /// <summary>Sorting order in front of the screens, but behind popups.</summary>
    const int behindPopups = LayerDepths.Panel + 10;

    public static void Register()
    {
        Resources.Add("EffectsData", new EffectsData
        {
            whiteHighlight = new() { color = Color.White, highlightMax = 0.9f, time = 0.18f },
        });
        OneShotEffects.Register(path);
        Explosions.Register(path);

        Resources.Add(path + "fxCoinGold", () => SingleSprite("fxCoinGold", "coinGold_0", scale: 0.9f, CoinOrder));
        Resources.Add(path + "fxCoinEpic", () => SingleSprite("fxCoinEpic", "coinEpic_0", scale: 0.9f, CoinOrder));
        Resources.Add(path + "fxSplat", () => SingleSprite("fxSplat", "fxEnemySplat_0", scale: 0.72f, onGround));
        Resources.Add(path + "fxBurst", () => SingleSprite("fxBurst", "fxBurst_0", scale: 1.2f, inFront));
        Resources.Add(path + "fxRunSmoke", () => RunSmoke);
        Resources.Add(path + "fxGibs1", () =>
            Gibs("fxGibs1", count: 9, speed: new(1.6f, 4.2f), size: new(0.8f, 1.25f)));
        Resources.Add(path + "fxGibs2", () =>
            Gibs("fxGibs2", count: 14, speed: new(2.4f, 5), size: new(0.5f, 0.95f)));

        // Effects for the user interface, whose height is two units.
        Resources.Add(path + "fxConfettiBit", () => ScreenSprite("fxConfettiBit", "fxConfettiBit", scale: 0.22f));
        Resources.Add(path + "fxSnowBit", () => ScreenSprite("fxSnowBit", "fxSnowflake", scale: 0.12f, behindPopups));
        Resources.Add(path + "fxBalloon", () => ScreenSprite("fxBalloon", "fxBalloon", scale: 0.16f));
        Resources.Add(path + "fxFireWork", () => ScreenAnimation("fxFireWork", scale: 1));
        Resources.Add(path + "fxClickEffect", () => ScreenAnimation("fxClickEffect", scale: 0.3f));
        Resources.Add("UI/cmpArcLabel", () => RisingText);
    }

    static Node SingleSprite(string name, string sprite, float scale, int order) => new(name)
    {
        new("sprite", scale: scale)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = sprite;
                s.Order = order;
            }),
        },
    };

    /// <summary>Dust behind the feet of the running hero.</summary>
    static Node RunSmoke => new("fxRunSmoke")
    {
        new UprightNode("smoke", scale: 0.2f)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "fxDustRing_0";
                s.Order = -100;
            }),
        },
    };

    /// <summary>
    /// Fragments of a defeated enemy. They are white, so that they can be tinted in the color of the enemy.
    /// </summary>
    static Node Gibs(string name, int count, Vector2 speed, Vector2 size) => new(name)
    {
        new("particle1")
        {
            With<Particles>(p =>
            {
                p.Sprites = Sprites.GetFrames("fxGib");
                p.BurstCount = count;
                p.MaxCount = count;
                p.Order = inFront;
                p.Speed = speed;
                p.Size = size;
                p.Lifetime = new(0.45f, 0.9f);
                p.Spin = new(-500, 500);
                p.Acceleration = new(0, -9);
                p.EndScale = 0.6f;
                p.FadeStart = 0.6f;
                p.Spread = 100;
            }),
        },
    };

    static Node ScreenSprite(string name, string sprite, float scale, int? order = null) => new(name)
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = sprite;
            s.Pose = Pose.Identity with { Scale = new(scale) };
        }),
        With<ScreenSpaceEffect>(effect => effect.Order = order ?? effect.Order),
    };

    /// <summary>An animation that starts again each time it is taken from its pool.</summary>
    static Node ScreenAnimation(string name, float scale) => new(name)
    {
        With<SpriteRenderer>(),
        With<EffectLayer>(layer =>
        {
            layer.frames = Sprites.GetFrames(name);
            layer.motion = _ => Pose.Identity with { Scale = new(scale) };
        }),
        With<ReplayOnEnable>(),
        With<ScreenSpaceEffect>(),
    };

    /// <summary>Text that rises from a character and disappears, such as the damage of a hit.</summary>
    static Node RisingText => new("cmpArcLabel")
    {
        new("label")
        {
            With<Label>(label =>
            {
                label.FontSize = 62;
                label.Extrusion = 0.04f;
                label.Depth = 500;
            }),
        },
    };
}
