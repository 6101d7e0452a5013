using static Art.Colors;
using static Art.EffectParts;

namespace Art;

/// <summary>Weather spells of the hero: a whirlwind, a thundercloud and beams of light from above.</summary>
static class Storms
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("Tornado_0", 5, DrawStartingTornado, loops: true, sheet: "storms"),
        .. CreateEffect("Tornado_1", 6, (pen, time) =>
            DrawTornado(pen, time, height: 1, width: 1), loops: true, sheet: "storms"),
        .. CreateEffect("Tornado_2", 5, DrawEndingTornado, loops: true, sheet: "storms"),
        .. CreateEffect("AcidRain", 6, DrawCloudburst, loops: true, sheet: "storms"),
        .. CreateLightBeam("HolyBeam", Orange, Yellow, PaleYellow),
        .. CreateLightBeam("SmiteBeam", new(0xff2f55d8), new(0xff5a8cff), new(0xffc8f0ff)),
    ];

    /// <summary>Draws a whirlwind that shoots up as a thin rope of air, and then widens.</summary>
    static void DrawStartingTornado(Pen pen, float time) =>
        DrawTornado(pen, time, height: Min(1, 0.45f + 0.7f * time), width: 0.22f + 0.95f * time);

    /// <summary>Draws a whirlwind that narrows to a thin rope of air and sinks.</summary>
    static void DrawEndingTornado(Pen pen, float time) =>
        DrawTornado(pen, time, height: 1 - 0.8f * time * time * time, width: 1 - time);

    /// <summary>Draws a whirlwind. A full-grown one has the height 1 and the width 1.</summary>
    static void DrawTornado(Pen pen, float time, float height, float width)
    {
        var wind = Tone.FromRgb(0xc4cfe4);
        float angle = time * 2 * PI;
        DrawTornadoDust(pen, width, angle);
        DrawFunnel(pen, time, height, width, wind, angle);
        DrawFlyingLeaves(pen, time, height, width, angle);
    }

    static void DrawTornadoDust(Pen pen, float width, float angle)
    {
        var lumps = Enumerable.Range(0, 7).Select(i =>
        {
            float x = (i - 3) * (32 - 6 * width) + Sin(angle + i) * 6;
            float size = 22 * (0.3f + 0.7f * width) * (1 - Abs(i - 3) * 0.12f);
            return (x, -8 - 5 * Sin(angle + i * 2), size);
        });
        DrawLumps(pen, lumps, shrinkage: 0, new SKColor(0xfff6ecd8), new SKColor(0xffcbb8a4));
    }

    /// <summary>Draws the funnel: bands of wind that run up around it, and its open top.</summary>
    static void DrawFunnel(Pen pen, float time, float height, float width, Tone wind, float angle)
    {
        float GetWidth(float up) => (20 + 100 * up * Sqrt(up)) * width;
        float GetX(float up) => Sin(angle + up * 4) * (16 - 8 * up);
        float GetY(float up) => -12 - up * 236 * height;

        pen.DrawOutlined(() =>
        {
            // The dark inside of the funnel, which is visible between the bands
            const int steps = 6;
            var edge = new List<float>();
            for (int i = 0; i <= steps; i++)
                edge.AddRange([GetX(i / 6f) - GetWidth(i / 6f) * 0.92f, GetY(i / 6f)]);
            for (int i = steps; i >= 0; i--)
                edge.AddRange([GetX(i / 6f) + GetWidth(i / 6f) * 0.92f, GetY(i / 6f)]);
            pen.Fill(Poly(4, [.. edge]), wind.Shade);
            pen.Fill(Oval(GetX(0), GetY(0), GetWidth(0) * 0.92f, 11 * width), wind.Shade);
            pen.FillShaded(Oval(GetX(1), GetY(1), GetWidth(1), 25 * width), wind.Darker(0.25f), 3);

            const int bandCount = 6;
            for (int i = 0; i < bandCount; i++)
            {
                float up = (i + time) / bandCount;
                float reach = GetWidth(up) * 1.08f;
                float sag = up * width;
                float thickness = (16 + 26 * up) * height * Min(1, (1 - up) * 5);
                float x = GetX(up);
                float y = GetY(up);
                if (thickness < 3 || up > 0.93f) continue;

                var band = Tube.Create(
                    x - reach, y - 12 * width, 2, x - reach * 0.6f, y + 10 * sag, thickness * 0.8f,
                    x, y + 5 * width + 16 * sag, thickness, x + reach * 0.62f, y + 4 * sag, thickness * 0.8f,
                    x + reach * (1.15f - 0.25f * up), y - 22 * (1 - up) * width, 1);
                pen.FillShaded(band, wind.Lighter(0.25f * up), 3);
                var shine = Tube.Create(
                    x - reach * 0.5f, y + 6 * sag, 1, x - reach * 0.1f, y + 1 + 14 * sag, thickness * 0.3f,
                    x + reach * 0.36f, y + 7 * sag, 1);
                pen.FillInside(band, shine, SKColors.White);
            }
        }, 5);
    }

    static void DrawFlyingLeaves(Pen pen, float time, float height, float width, float angle)
    {
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = SinCos(angle + i * 1.26f);
            if (cos < -0.1f) continue;
            float up = 0.25f + i * 0.15f;
            float distance = (40 + 100 * up) * (0.3f + 0.7f * width);
            var leaf = Poly(2, -12, 2, -4, -11, 11, -6, 8, 10)
                .Rotate(i * 70 + time * 360)
                .Move(sin * distance, -up * 236 * height);
            var tone = i % 2 == 0 ? Timber : Tone.FromRgb(0x7db545);
            pen.DrawOutlined(() => pen.FillShaded(leaf, tone, 2.4f), outline: 3.5f);
        }
    }

    static void DrawCloudburst(Pen pen, float time)
    {
        var acid = Tone.FromRgb(0x9fe03a, 0.7f);
        DrawAcidDrops(pen, time, acid);
        DrawAngryCloud(pen, time);
    }

    /// <summary>Draws drops of acid that fall and splash on the ground.</summary>
    static void DrawAcidDrops(Pen pen, float time, Tone acid)
    {
        for (int i = 0; i < 7; i++)
        {
            float fall = (time + i * 0.41f) % 1;
            float x = -84 + i * 28;
            if (fall < 0.72f)
            {
                var drop = Elements.Tongue(x, -186 + fall * 250, 27, 48, 0);
                pen.DrawOutlined(() => pen.FillShaded(drop, acid, 2), outline: 3.5f);
                continue;
            }

            // The splash throws up two drops, which fly apart.
            float age = (fall - 0.72f) / 0.28f;
            pen.DrawOutlined(() =>
            {
                pen.DrawLine(Oval(x, -2, 12 + 16 * age, 4 + 4 * age), acid.Base, 6 - 3 * age);
                foreach (int side in Sides)
                {
                    var drop = Elements.Tongue(0, 0, 13 - 5 * age, 26 - 8 * age, 0)
                        .Rotate(side * -150)
                        .Move(x + side * (15 + 13 * age), -24 - 14 * age);
                    pen.FillShaded(drop, acid with { Gloss = 0 }, 2);
                }
            }, outline: 3);
        }
    }

    static void DrawAngryCloud(Pen pen, float time)
    {
        float breath = Sin(time * 2 * PI);
        float width = 1 + breath * 0.05f;
        float height = 1 - breath * 0.08f;
        pen.DrawAt(0, -232 + breath * 5, degrees: 0, width, height, () => pen.DrawOutlined(() =>
        {
            var cloud = Blob(
                -96, 22, -112, -8, -82, -34, -54, -34, -34, -66, 12, -70, 38, -44, 78, -44, 110, -10, 94, 22, 0, 30)
                .WithBumps(46, 12);
            pen.FillShaded(cloud, Tone.FromRgb(0x6f8a54));
            foreach (int side in Sides)
            {
                pen.Fill(Blob(side * 12, -6, side * 40, -20, side * 42, 2, side * 24, 8), PaleYellow);
                pen.Fill(Circle(side * 25, -3, 6), Tone.Ink);
            }

            pen.Fill(Blob(-20, 20, 0, 13, 20, 20, 0, 28 - breath * 6), Tone.Ink);
        }));
    }

    /// <summary>
    /// Returns the sprites of a light beam and of the flash around its foot. The beam's foot keeps its shape when the
    /// game stretches the beam.
    /// </summary>
    static IEnumerable<Sprite> CreateLightBeam(string name, SKColor edge, SKColor light, SKColor core) =>
    [
        .. CreateEffect(name + "_center", 4, (pen, time) =>
            DrawLightBeam(pen, time, light, core), loops: true, sheet: "lights")
            .Select(beam => beam with { Border = 28 }),
        .. CreateEffect(name + "_blast", 4, (pen, time) =>
            DrawBeamFoot(pen, time, edge, light, core), loops: true, sheet: "lights"),
    ];

    /// <summary>
    /// Draws the beam with waves and sparks that run through it. The game stretches its middle to many times its
    /// height, so that the sparks become long streaks.
    /// </summary>
    static void DrawLightBeam(Pen pen, float time, SKColor light, SKColor core)
    {
        const float top = -130;
        const float foot = -10;
        pen.Fill(CreateBeam(80, 8), light.WithAlpha(45));
        pen.Fill(CreateBeam(70, 8), light.WithAlpha(110));
        pen.Fill(CreateBeam(58, 9), light);
        pen.Fill(CreateBeam(40, 8), core);
        pen.Fill(CreateBeam(18, 6), SKColors.White);

        // Sparks grow and shrink on their way up, so that the ends of the beam never cut them off.
        for (int i = 0; i < 7; i++)
        {
            float rise = (time + i * 0.37f) % 1;
            float size = Sin((0.1f + 0.8f * rise) * PI);
            float x = -48 + i * 16;
            float y = foot - 16 - 74 * rise;
            var spark = Poly(1, x, y - 32 * size, x + 7 * size, y, x, y + 24 * size, x - 7 * size, y);

            // A spark in the white middle of the beam needs a darker color.
            pen.Fill(spark, Abs(x) < 20 ? Tone.Mix(light, core, 0.5f) : SKColors.White);
        }

        // Returns a beam with wavy edges and a round foot.
        SKPath CreateBeam(float halfWidth, float amplitude)
        {
            const int steps = 8;
            var edge = new float[(steps + 1) * 4];
            for (int i = 0; i <= steps; i++)
            {
                float y = top + (foot - top) * i / steps;
                float angle = (time + i / (float)steps) * 2 * PI;
                edge[i * 2] = -halfWidth + amplitude * Sin(angle + halfWidth);
                edge[i * 2 + 1] = y;
                edge[^(i * 2 + 2)] = halfWidth + amplitude * Sin(angle + 2);
                edge[^(i * 2 + 1)] = y;
            }

            return Poly(8, edge).Union(Oval(0, foot, halfWidth, halfWidth * 0.36f));
        }
    }

    /// <summary>
    /// Draws the light that splashes up around the foot of a beam. Its flames shoot up together, and then their tips
    /// tear off, while a ring spreads on the ground.
    /// </summary>
    static void DrawBeamFoot(Pen pen, float time, SKColor edge, SKColor light, SKColor core)
    {
        var ring = Oval(0, 0, 74 + 76 * time, 28 + 30 * time);
        pen.DrawLine(ring, core.WithAlpha((byte)(255 * (1 - time))), 20 * (1 - time) + 1);

        // A pool of light, from which two rows of flames rise: one behind the beam, and one in front of it
        var pool = Oval(0, 0, 100, 38);
        var aboveFrontEdge = pool.Union(Box(-200, -200, 200, 0, 0));
        pen.Fill(pool, light.WithAlpha(150));
        foreach (int row in Sides)
        {
            foreach (var (size, color) in new[] { (1f, edge), (0.72f, light), (0.4f, SKColors.White) })
            {
                var flames = Enumerable.Range(0, 6).Select(i => CreateFlame(i, row, size));
                pen.Fill(flames.Aggregate((sum, flame) => sum.Union(flame)).Intersect(aboveFrontEdge), color);
            }
        }

        // Returns a flame with the wisp that tears off its tip. Smaller sizes are for the colors inside it.
        SKPath CreateFlame(int i, int row, float size)
        {
            float noise = GetNoise(i + row * 3 + 5);
            var (sin, cos) = SinCos((i + 0.5f) * PI / 6);
            float x = -cos * 76;
            float y = row * sin * 29;

            // The flame is highest at about the time 0.4.
            float age = time + 0.24f * (noise - 0.5f);
            float leap = Sin(Math.Clamp(age * 1.25f, 0, 1) * PI);
            float height = 44 + (62 + 34 * noise) * leap;
            float sway = 10 * Sin(time * 2 * PI + i * 2) - cos * 24 * leap;
            var flame = Elements.Tongue(x, y + 10, 52 * size, height * (0.25f + 0.75f * size), sway * size);

            float wispAge = (age - 0.58f) * 2.2f;
            if (wispAge < 0) return flame;

            float wispSize = (1.2f - wispAge) * size;
            return flame.Union(Elements.Wisp(x - cos * 26, y - 82 - 18 * wispAge, 25 * wispSize, cos * -8));
        }
    }
}
