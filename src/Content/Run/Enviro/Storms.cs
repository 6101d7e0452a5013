/*
 * Registers four storm templates, each a factory that builds a new node tree when it runs. Snow,
 * sand and fog combine a storm component that holds the alpha limit, a scrolling texture and
 * particles, while the thunder storm has only the texture. The texture starts fully transparent in
 * all four, so it shows nothing until its alpha is raised.
 */
namespace Tormalyn.Content;

/// <summary>
/// Storms that cover the whole screen with particles and a scrolling texture. Each type of storm rotates its particle
/// emitters differently, so their offsets and directions can't be compared.
/// </summary>
static class Storms
{
    public static void Register()
    {
        // Three layers of flakes share one offset but differ in size and speed, which gives depth.
        // The third has the largest flakes and the slowest. Each layer has its own limit of 200,
        // so up to 600 flakes can exist.
        Resources.Add("Prefabs/SnowStorm", () => new("SnowStorm")
        {
            With<SnowStorm>(storm => storm.maxBGAlpha = 200),
            ScrollingTexture("veil_snow", new(-2.2f, -2.6f), 1),
            Snowflakes(new(8.5f, -8.6f), 0.26f, 0.8f),
            new("Emitter2") { Snowflakes(new(8.5f, -8.6f), 0.4f, 0.95f) },
            new("Emitter3") { Snowflakes(new(8.5f, -8.6f), 0.62f, 0.5f) },
        });
        Resources.Add("Prefabs/SandStorm", () => new("SandStorm")
        {
            With<SandStorm>(storm => storm.maxBGAlpha = 215),
            ScrollingTexture("veil_sand", new(-7, 0.4f), 1.3f),
            With<Particles>(p =>
            {
                p.Sprites = ["fxConfettiBit"];
                p.Color = Color.FromRgb(0x7a4218, 0.8f);
                p.MaxCount = 240;
                p.SpawnArea = new(12, 0.5f);
                p.Offset = new(3.3f, 6.5f);
                p.Lifetime = new(0.9f, 1.3f);
                p.Speed = new(8, 11);
                p.Size = new(0.1f, 0.3f);
                p.Spread = 6;
                p.EndScale = 1;
            }),
        });
        Resources.Add("Prefabs/FogStorm", () => new("FogStorm")
        {
            With<FogStorm>(storm =>
            {
                storm.maxBGAlpha = 250;
                storm.maxParticles = 6;
            }),
            ScrollingTexture("veil_fog", new(-0.5f, 0.06f), 1.6f),
            With<Particles>(p =>
            {
                p.Sprites = ["fxDust_3"];
                p.Color = Color.FromRgb(0xeef2fa, 0.3f);
                p.MaxCount = 40;
                // Fog starts anywhere in an area slightly larger than the view of 7.68 by 10.24,
                // not in a thin strip like snow and sand. It is too slow to cross the view from an
                // edge: at most 0.9 * 6 = 5.4 in its lifetime.
                p.SpawnArea = new(8, 11);
                p.Offset = new(9.5f, -1.1f);
                p.Lifetime = new(4, 6);
                p.Speed = new(0.3f, 0.9f);
                p.Size = new(4, 8);
                p.Direction = -90;
                p.Spread = 10;
                p.EndScale = 1.5f;
                p.FadeStart = 0.2f;
            }),
        });
        Resources.Add("Prefabs/ThunderStorm", () => new("ThunderStorm")
        {
            ScrollingTexture("veil_storm", new(-0.6f, 0), 1.4f),
        });
    }

    static Node ScrollingTexture(string sprite, Vector2 speed, float scale) => new("Bg")
    {
        With<TiledSpriteRenderer>(t =>
        {
            t.Sprite = sprite;
            t.ScrollSpeed = speed;
            t.Scale = scale;
            // White with zero alpha, so that raising only the alpha shows the texture in its own
            // colors. Plain Color.Clear would tint it black.
            t.Color = Color.Clear with { R = 1, G = 1, B = 1 };
        }),
    };

    /// <summary>
    /// Snowflakes that fall from above the screen, down and to the left. The snow storm is rotated by 180 degrees, so
    /// positions and directions are upside down.
    /// </summary>
    static Node Snowflakes(Vector2 offset, float size, float speed) => With<Particles>(p =>
    {
        p.Sprites = ["fxSnowflake"];
        p.MaxCount = 200;
        p.Offset = offset;
        p.SpawnArea = new(12, 1);
        p.Lifetime = new(2.2f, 3);
        // The factor scales both ends of the range: 0.8 gives speeds from 3.6 to 5.2. The size
        // below works the same way, so 0.26 gives 0.13 to 0.26.
        p.Speed = new Vector2(4.5f, 6.5f) * speed;
        p.Size = new Vector2(0.5f, 1) * size;
        p.Spin = new(-160, 160);
        p.Direction = -20;
        p.Spread = 8;
        p.FadeStart = 0.9f;
    });
}
