namespace Tormalyn.Content;

/// <summary>
/// Weather that comes over the whole view. The emitters stand far out at the right and blow to the left; each storm
/// turns them its own way, so "up" is not the same for all.
/// </summary>
static class Storms
{
    public static void Register()
    {
        Resources.Add("Prefabs/SnowStorm", () => new("SnowStorm")
        {
            With<SnowStorm>(storm => storm.maxBGAlpha = 200),
            Veil("veil_snow", new(-2.2f, -2.6f), 1),
            Flakes(new(8.5f, -8.6f), 0.26f, 0.8f),
            new("Emitter2") { Flakes(new(8.5f, -8.6f), 0.4f, 0.95f) },
            new("Emitter3") { Flakes(new(8.5f, -8.6f), 0.62f, 0.5f) },
        });
        Resources.Add("Prefabs/SandStorm", () => new("SandStorm")
        {
            With<SandStorm>(storm => storm.maxBGAlpha = 215),
            Veil("veil_sand", new(-7, 0.4f), 1.3f),
            With<Particles>(p =>
            {
                (p.Sprites, p.Color, p.MaxCount, p.SpawnArea, p.Offset) =
                    (["fxConfettiBit"], Color.FromRgb(0x7a4218, 0.8f), 240, new(12, 0.5f), new(3.3f, 6.5f));
                (p.Lifetime, p.Speed, p.Size, p.Spread, p.EndScale) = (new(0.9f, 1.3f), new(8, 11), new(0.1f, 0.3f), 6, 1);
            }),
        });
        Resources.Add("Prefabs/FogStorm", () => new("FogStorm")
        {
            With<FogStorm>(storm => (storm.maxBGAlpha, storm.maxParticles) = (250, 6)),
            Veil("veil_fog", new(-0.5f, 0.06f), 1.6f),
            With<Particles>(p =>
            {
                (p.Sprites, p.Color, p.MaxCount, p.SpawnArea, p.Offset) = (["fxDust_3"], Color.FromRgb(0xeef2fa, 0.3f), 40, new(8, 11), new(9.5f, -1.1f));
                (p.Lifetime, p.Speed, p.Size, p.Direction, p.Spread) = (new(4, 6), new(0.3f, 0.9f), new(4, 8), -90, 10);
                (p.EndScale, p.FadeStart) = (1.5f, 0.2f);
            }),
        });
        Resources.Add("Prefabs/ThunderStorm", () => new("ThunderStorm") { Veil("veil_storm", new(-0.6f, 0), 1.4f) });
    }

    static Node Veil(string picture, Vector2 drift, float scale) => new("Bg")
    {
        With<TiledSpriteRenderer>(t => (t.Sprite, t.ScrollSpeed, t.Scale, t.Color) = (picture, drift, scale, Color.Clear with { R = 1, G = 1, B = 1 })),
    };

    /// <summary>From above the view, down and to the left. This storm stands on its head.</summary>
    static Node Flakes(Vector2 from, float size, float speed) => With<Particles>(p =>
    {
        (p.Sprites, p.MaxCount, p.Offset, p.SpawnArea) = (["fxSnowflake"], 200, from, new(12, 1));
        (p.Lifetime, p.Speed, p.Size, p.Spin) = (new(2.2f, 3), new Vector2(4.5f, 6.5f) * speed, new Vector2(0.5f, 1) * size, new(-160, 160));
        (p.Direction, p.Spread, p.FadeStart) = (-20, 8, 0.9f);
    });
}
