/*
 * Draws explosions in three color schemes, and a burst of rays. DrawExplosion gets the outline of
 * the cloud from CreateExplosionCloud, and paints it several times in colors that GetColor picks
 * by age. Rays go behind the cloud and the flash in front of it. Everything follows from time and
 * the color list, so another scheme needs nothing but another list.
 */
using static Art.Colors;
using static Art.DustClouds;
using static Art.EffectSprites;
using static Art.LightRays;

namespace Art;

/// <summary>Explosions of fire, holy light and snow, and a star that bursts into rays.</summary>
static class Explosions
{
    // The colors of explosions, from the first frame to the last.
    static readonly SKColor[] fireColors =
        [PaleYellow, Yellow, Orange, Red, new(0xff8a3350), new(0xff5a4a72), new(0xff7d7094)];
    static readonly SKColor[] holyColors =
    [
        SKColors.White, PaleYellow, new(0xffffe98a), Yellow, new(0xffe8b04a), new(0xffc9b8e0), new(0xffe4dcf4),
    ];
    static readonly SKColor[] snowColors =
    [
        SKColors.White, new(0xffe6f8ff), new(0xffa8e0fa), new(0xff6fb8ee), new(0xff8fc4ea), new(0xffc4def2),
        new(0xffeaf6ff),
    ];

    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("fxExplosion", 8, (pen, time) => DrawExplosion(pen, time, fireColors), sheet: "blasts"),
        .. CreateEffect("ExplosionHoly", 8, (pen, time) => DrawExplosion(pen, time, holyColors), sheet: "blasts"),
        .. CreateEffect("ExplosionSnowMan", 8, (pen, time) => DrawExplosion(pen, time, snowColors), sheet: "blasts"),
        .. CreateEffect("fxBurst", 8, DrawBurst),
    ];

    /// <summary>
    /// Draws an explosion: a flash, a fireball and then smoke. <paramref name="colors"/> lists its colors from the
    /// first frame to the last.
    /// </summary>
    static void DrawExplosion(Pen pen, float time, SKColor[] colors)
    {
        // Blends neighboring colors: with seven colors, age 0.25 gives position 1.5, halfway
        // between the second and the third. The limit of 0.999 keeps the index + 1 inside the
        // array. The number of colors needn't match the number of frames, but DrawExplosion reads
        // colors[2] and so needs at least three.
        SKColor GetColor(float age)
        {
            float position = Math.Clamp(age, 0, 0.999f) * (colors.Length - 1);
            return Tone.Mix(colors[(int)position], colors[(int)position + 1], position % 1);
        }

        var cloud = CreateExplosionCloud(time);

        if (time is > 0.05f and < 0.5f)
        {
            DrawRays(
                pen, count: 14, reach: 136 + 150 * time, time, width: 34,
                color: time < 0.25f ? colors[1] : colors[2], angle: 8);
        }

        if (time > 0.05f)
        {
            // The mask removes the alpha byte, as FromRgb is given plain RGB values here.
            pen.DrawOutlined(
                () => pen.FillShaded(cloud, Tone.FromRgb((uint)GetColor(time * 0.9f + 0.3f) & 0xffffff), 0, 9),
                4.5f);
            // Smaller layers use a lower age and so an earlier color. At time 0.4 the body has age
            // 0.66, and the layers have 0.52, 0.34 and 0.16, which makes the middle look hottest.
            foreach (var (fraction, age) in new[] { (0.82f, 0.1f), (0.62f, -0.08f), (0.4f, -0.26f) })
            {
                if (time < 0.58f)
                {
                    // The pivot rises by time * 46 like the cloud in CreateExplosionCloud. Change
                    // both together, or the inner layers slide out of the center.
                    var innerCloud = cloud.Rotate(fraction * 150, 0, -time * 46)
                        .Scale(fraction - time * 0.34f, 0, -time * 46);
                    pen.Fill(innerCloud, GetColor(time * 1.05f + age));
                }
            }
        }

        if (time < 0.1f) pen.Fill(Star(0, 0, 8, 128, 62, 3, 12), colors[1]);
        if (time < 0.2f) pen.Fill(Star(0, 0, 8, 106, 50, 3, 12), colors[0]);
    }

    static SKPath CreateExplosionCloud(float time)
    {
        // Without the central circle, the smoke can break up into separate lumps after time 0.6.
        var cloud = time < 0.6f ? Circle(0, -time * 46, 64) : new SKPath();
        float fade = Max(0, time - 0.5f) * 2;
        for (int i = 1; i < 13; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, together with the square root in distance
            // spread the lumps evenly over the disk without visible rows.
            float angle = i * 2.4f;
            float distance = Sqrt(i / 12f) * 84 * (0.5f + 0.95f * Sqrt(time) + fade * 0.2f);
            float fullSize = 30 + 24 * GetNoise(i + 4);
            // Lumps start at 60% of their size and are full-grown at time 1/6; fade starts to
            // shrink them at time 0.5.
            float growth = Min(1, 0.6f + time * 2.4f);
            float shrinkage = fade * (0.72f + 0.26f * GetNoise(i));
            float size = fullSize * growth * (1 - shrinkage);
            float x = Cos(angle) * distance;
            float y = Sin(angle) * distance * 0.86f - time * 46;
            cloud = cloud.Union(CreateSmallCloud(x, y, size, i));
        }

        return cloud;
    }

    /// <summary>Draws a star that bursts into rays, which get thinner until they disappear.</summary>
    static void DrawBurst(Pen pen, float time)
    {
        float reach = 112 + 72 * Sqrt(time);
        // The rays stay whole until about time 0.1. The limit of 0.9 leaves a remainder even in
        // the yellow layer, where the factor 1.04 raises it to 0.936.
        float hollow = Math.Clamp(time * 1.15f - 0.12f, 0, 0.9f);
        float width = 36 * (1.02f - time);

        DrawRays(pen, count: 12, reach, hollow, width, Orange);
        DrawRays(pen, count: 12, reach * 0.88f, hollow * 1.04f, width * 0.72f, Yellow);
        if (time < 0.6f) DrawRays(pen, count: 12, reach * 0.7f, hollow, width * 0.6f, PaleYellow);
        if (time < 0.3f) pen.Fill(Star(0, 0, 9, 84 - time * 160, 56 - time * 130, 2), PaleYellow);
    }
}
