namespace Tormalyn.Content;

/// <summary>All that pops, splashes, smokes and sparkles.</summary>
public static class EffectTemplates
{
    const string fx = "Prefabs/FX/";

    /// <summary>On the ground, under everybody's feet; above everybody's head.</summary>
    const int ground = -1000, over = 300;

    public static void Register()
    {
        Resources.Add("EffectsData", new EffectsData { whiteHighlight = new() { color = Color.White, highlightMax = 0.9f, time = 0.18f } });
        OneShotEffects.Register(fx);
        Explosions.Register(fx);

        Resources.Add(fx + "fxCoinGold", () => Picture("fxCoinGold", "coinGold_0", 0.9f, over));
        Resources.Add(fx + "fxCoinEpic", () => Picture("fxCoinEpic", "coinEpic_0", 0.9f, over));
        Resources.Add(fx + "fxSplat", () => Picture("fxSplat", "fxEnemySplat_0", 0.72f, ground));
        Resources.Add(fx + "fxBurst", () => Picture("fxBurst", "fxBurst_0", 1.2f, over));
        Resources.Add(fx + "fxRunSmoke", () => RunSmoke);
        Resources.Add(fx + "fxGibs1", () => Gibs("fxGibs1", 9, new(1.6f, 4.2f), new(0.8f, 1.25f)));
        Resources.Add(fx + "fxGibs2", () => Gibs("fxGibs2", 14, new(2.4f, 5), new(0.5f, 0.95f)));

        // These belong to the interface, whose whole height is two units.
        Resources.Add(fx + "fxConfettiBit", () => Bit("fxConfettiBit", "fxConfettiBit", 0.22f));
        Resources.Add(fx + "fxSnowBit", () => Bit("fxSnowBit", "fxSnowflake", 0.12f, underPopups));
        Resources.Add(fx + "fxBalloon", () => Bit("fxBalloon", "fxBalloon", 0.16f));
        Resources.Add(fx + "fxFireWork", () => Show("fxFireWork", 1));
        Resources.Add(fx + "fxClickEffect", () => Show("fxClickEffect", 0.3f));
        Resources.Add("UI/cmpArcLabel", () => Words);
    }

    static Node Picture(string name, string sprite, float size, int order) => new(name)
    {
        new("sprite", scale: size) { With<SpriteRenderer>(s => (s.Sprite, s.Order) = (sprite, order)) },
    };

    /// <summary>Puffs that the hero's heels leave behind.</summary>
    static Node RunSmoke => new("fxRunSmoke")
    {
        new UprightNode("smoke", scale: 0.2f) { With<SpriteRenderer>(s => (s.Sprite, s.Order) = ("fxDustRing_0", -100)) },
    };

    /// <summary>Light pieces take the color of whoever they come from.</summary>
    static Node Gibs(string name, int count, Vector2 speed, Vector2 size) => new(name)
    {
        new("particle1")
        {
            With<Particles>(p =>
            {
                (p.Sprites, p.BurstCount, p.MaxCount, p.Order) = (Sprites.GetFrames("fxGib"), count, count, over);
                (p.Speed, p.Size, p.Lifetime, p.Spin) = (speed, size, new(0.45f, 0.9f), new(-500, 500));
                (p.Acceleration, p.EndScale, p.FadeStart, p.Spread) = (new(0, -9), 0.6f, 0.6f, 100);
            }),
        },
    };

    const int underPopups = LayerDepths.Panel + 10;

    static Node Bit(string name, string sprite, float size, int? order = null) => new(name)
    {
        With<SpriteRenderer>(s => (s.Sprite, s.Pose) = (sprite, Pose.Identity with { Scale = new(size) })),
        With<ScreenSpaceEffect>(screen => screen.Order = order ?? screen.Order),
    };

    /// <summary>Plays anew each time it is taken out of its pool.</summary>
    static Node Show(string name, float size) => new(name)
    {
        With<SpriteRenderer>(),
        With<EffectLayer>(layer => (layer.frames, layer.motion) = (Sprites.GetFrames(name), _ => Pose.Identity with { Scale = new(size) })),
        With<ReplayOnEnable>(),
        With<ScreenSpaceEffect>(),
    };

    /// <summary>Words and numbers that leap up and are gone.</summary>
    static Node Words => new("cmpArcLabel")
    {
        new("label") { With<Label>(label => (label.FontSize, label.Extrusion, label.Depth) = (62, 0.04f, 500)) },
    };
}
