using static Art.Colors;
using static Art.EffectSprites;
using static Art.LightRays;

namespace Art;

/// <summary>Clouds of dust, and the white cloud out of which creatures and objects appear.</summary>
static class DustClouds
{
    static readonly SKColor dustLight = new(0xfffff3dc);
    static readonly SKColor dustShade = new(0xffd2b89c);

    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("fxDust", 6, DrawPuff),
        .. CreateEffect("fxDustRing", 6, DrawDustRing),
        .. CreateEffect("fxAppear", 6, DrawAppearance),
    ];

    /// <summary>
    /// Draws a cloud of round lumps that are lit from one side. <paramref name="shrinkage"/> makes them smaller.
    /// </summary>
    public static void DrawLumps(
        Pen pen, IEnumerable<(float X, float Y, float Size)> lumps, float shrinkage, SKColor light, SKColor shade)
    {
        var cloud = new SKPath();
        int i = 0;
        foreach (var (x, y, size) in lumps)
        {
            cloud = cloud.Union(CreateSmallCloud(x, y, size * (1 - shrinkage * 0.6f), i));
            i++;
        }

        pen.Fill(cloud, shade);
        pen.FillInside(cloud, cloud.Move(-5, -7), light);
    }

    /// <summary>
    /// Returns a small cloud of three bumps. Neighboring clouds get a different <paramref name="kind"/>, so that they
    /// don't look alike.
    /// </summary>
    public static SKPath CreateSmallCloud(float x, float y, float size, int kind)
    {
        var (sin, cos) = SinCos(kind * 1.9f);
        return Circle(x, y, size * 0.86f)
            .Union(Circle(x + cos * size * 0.72f, y + sin * size * 0.42f, size * 0.6f))
            .Union(Circle(x - cos * size * 0.8f, y + (1 - sin) * size * 0.2f, size * 0.5f));
    }

    /// <summary>Draws the effect for an object or creature that appears: a light, then a cloud that opens.</summary>
    static void DrawAppearance(Pen pen, float time)
    {
        if (time < 0.45f)
        {
            DrawRays(pen, count: 14, reach: 130 + 90 * time, hollowFraction: time * 1.3f, width: 26, Sky);
            DrawRays(pen, count: 14, reach: 104 + 80 * time, hollowFraction: time * 1.3f, width: 20, SKColors.White);
        }

        if (time < 0.25f)
        {
            pen.Fill(Star(0, 0, 8, 84, 50, 3), SKColors.White);
            return;
        }

        var lumps = Enumerable.Range(0, 11).Select(i =>
        {
            float x = Cos(i * 0.571f) * (46 + 78 * time);
            float y = Sin(i * 0.571f) * (40 + 62 * time) - 24 * time;
            float size = (24 + 14 * GetNoise(i)) * (1.15f - time * 0.5f);
            return (x, y, size);
        });
        float shrinkage = Math.Clamp(time * 1.25f - 0.3f, 0, 0.95f);
        DrawLumps(pen, lumps, shrinkage, SKColors.White, new SKColor(0xffc9d8f2));
    }

    /// <summary>
    /// Draws the dust of a step or a landing: a dense puff that bursts into billows. They rise, drift apart and open
    /// from the inside.
    /// </summary>
    static void DrawPuff(Pen pen, float time)
    {
        // The direction and the size of each billow, the rear ones first
        (float X, float Y, float Size)[] billows =
            [(-0.5f, -0.8f, 22), (0.35f, -1, 26), (-1, -0.25f, 27), (1, -0.3f, 21), (0.1f, -0.2f, 30)];
        float spread = Sqrt(time);
        for (int i = 0; i < billows.Length; i++)
        {
            // In the end, only three wisps are left.
            if (time == 1 && (i is 0 or 4)) continue;

            var (x, y, size) = billows[i];
            size *= 0.75f + 0.55f * Sin(Min(1, time * 2.2f) * PI / 2) - 0.5f * time * time;
            float centerX = x * (14 + 74 * spread);
            float centerY = -size * 0.7f + y * 56 * spread;

            var billow = CreateSmallCloud(centerX, centerY, size, i);
            float hole = time > 0.5f ? size * (0.7f * time - 0.08f) : 0;
            if (hole > 0) billow = billow.Subtract(Circle(centerX + size * 0.3f, centerY + size * 0.36f, hole));
            pen.Fill(billow, dustShade);
            pen.FillInside(billow, billow.Move(-size * 0.24f, -size * 0.32f), dustLight);
        }
    }

    static void DrawDustRing(Pen pen, float time)
    {
        // The rear lumps come first, so that the front ones cover them.
        float reach = 58 + 112 * Sqrt(time);
        var lumps = Enumerable.Range(0, 15).OrderBy(i => Sin(i * PI / 7.5f)).Select(i =>
        {
            float size = (15 + 19 * GetNoise(i)) * (1 - time * 0.4f);
            float x = Cos(i * PI / 7.5f) * reach;
            float y = Sin(i * PI / 7.5f) * reach * 0.42f - size * 0.5f - time * 12 * GetNoise(i + 5);
            return (x, y, size);
        });
        float shrinkage = Math.Clamp(time * 1.25f - 0.3f, 0, 0.95f);
        DrawLumps(pen, lumps, shrinkage, dustLight, dustShade);
    }
}
