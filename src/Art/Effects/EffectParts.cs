using static Art.Colors;
using static Art.Outlines;

namespace Art;

/// <summary>Rays, clouds and flames that several effects use.</summary>
static class EffectParts
{
    public static IEnumerable<Sprite> CreateEffect(
        string name, int frameCount, Action<Pen, float> draw, bool loops = false, string sheet = "fx") =>
        new AnimationClip(name, frameCount, draw, loops) { Sheet = sheet }.Sprites;

    /// <summary>
    /// Draws spikes around the center, every second one shorter. <paramref name="hollowFraction"/> removes them from
    /// the inside outwards.
    /// </summary>
    public static void DrawRays(
        Pen pen, int count, float reach, float hollowFraction, float width, SKColor color, float angle = 0)
    {
        for (int i = 0; i < count; i++)
        {
            float tip = reach * (i % 2 == 0 ? 1 : 0.68f + 0.14f * GetNoise(i));
            float innerEnd = hollowFraction * tip;
            float halfWidth = width * (i % 2 == 0 ? 1 : 0.8f);

            if (tip - innerEnd < 3) continue;

            var ray = Poly(
                1.5f,
                0, -tip, halfWidth, -innerEnd - (tip - innerEnd) * 0.3f, 0, -innerEnd,
                -halfWidth, -innerEnd - (tip - innerEnd) * 0.3f)
                .Rotate(angle + i * 360f / count + GetNoise(i + 11) * 9);
            pen.Fill(ray, color);
        }
    }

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

    /// <summary>Draws flickering flames with sparks.</summary>
    public static void DrawBlaze(Pen pen, float time)
    {
        foreach (var (fraction, color) in new[] { (1f, Red), (0.74f, Orange), (0.5f, Yellow), (0.28f, PaleYellow) })
        {
            var fire = new SKPath();
            for (int i = -2; i <= 2; i++)
            {
                float beat = Sin((time + i * 0.37f) * 2 * PI);
                float height = 136 - Abs(i) * 33 + beat * 22;
                var flame = Flame(i * 21 * fraction, -6, 23 * fraction, height * fraction, beat * 13 * fraction);
                fire = fire.Union(flame);
            }

            pen.Fill(fire, color);
        }

        for (int i = 0; i < 4; i++)
        {
            float rise = (time + i * 0.25f) % 1;
            var spark = Poly(1, 0, -10, 6, 0, 0, 10, -6, 0)
                .Scale(1.2f - rise)
                .Move(Sin(i * 2.3f + rise * 4) * 42, -66 - rise * 112);
            pen.Fill(spark, rise < 0.5f ? Yellow : Orange);
        }
    }

    public static Sprite CreateFxSprite(string name, Action<Pen> draw) => new(name, draw) { Sheet = "fx" };

    /// <summary>Flattens a shape, so that it seems to lie on the ground.</summary>
    public static SKPath Flatten(this SKPath path)
    {
        var flat = new SKPath(path);
        flat.Transform(SKMatrix.CreateScale(1, 0.5f));
        return flat;
    }
}
