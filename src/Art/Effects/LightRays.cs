using static Art.Colors;
using static Art.EffectSprites;

namespace Art;

/// <summary>Beams of light from above and out of the ground, and rays behind important objects.</summary>
static class LightRays
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateLightBeam("HolyBeam", Orange, Yellow, PaleYellow),
        .. CreateLightBeam("SmiteBeam", new(0xff2f55d8), new(0xff5a8cff), new(0xffc8f0ff)),
        .. CreateEffect("fxBeams", 6, (pen, time) =>
            DrawBeam(pen, time, new(0xffd9ecff), SKColors.White), loops: true, sheet: "lights"),
        .. CreateEffect("fxBeamsGold", 6, (pen, time) =>
            DrawBeam(pen, time, Yellow, PaleYellow), loops: true, sheet: "lights"),
        .. CreateEffect("fxBeamsPurple", 6, (pen, time) =>
            DrawBeam(pen, time, new(0xffb86cff), new(0xfff3e0ff)), loops: true, sheet: "lights"),
        .. CreateEffect("fxKeyItem", 6, DrawTurningRays, loops: true),
        CreateStillEffect("fxRays", pen =>
            DrawRays(pen, count: 16, reach: 190, hollowFraction: 0.1f, width: 34, SKColors.White)),
    ];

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
            var flame = ElementalShapes.Tongue(x, y + 10, 52 * size, height * (0.25f + 0.75f * size), sway * size);

            float wispAge = (age - 0.58f) * 2.2f;
            if (wispAge < 0) return flame;

            float wispSize = (1.2f - wispAge) * size;
            return flame.Union(ElementalShapes.Wisp(x - cos * 26, y - 82 - 18 * wispAge, 25 * wispSize, cos * -8));
        }
    }

    /// <summary>Draws shafts of light that shoot out of the ground, with twinkles that rise.</summary>
    static void DrawBeam(Pen pen, float time, SKColor light, SKColor center)
    {
        pen.Fill(Oval(0, 0, 112, 36), light.WithAlpha(90));

        // Light runs over the ground in two rings, which fade while they grow.
        for (int i = 0; i < 2; i++)
        {
            float age = (time + i * 0.5f) % 1;
            byte alpha = (byte)(230 * (1 - age));
            pen.DrawLine(Oval(0, 0, 62 + 56 * age, 20 + 18 * age), center.WithAlpha(alpha), 13 * (1 - age) + 1);
        }

        // The outer shafts come first, so that the bright ones in the middle cover them.
        foreach (int i in new[] { -4, 4, -3, 3, -2, 2, -1, 1, 0 })
        {
            float beat = Sin((time + i * 0.37f) * 2 * PI);
            float x = i * 21;
            float y = 26 * Sqrt(1 - i * i / 25f);
            float height = 590 - Abs(i) * 86 + beat * 60;
            float halfWidth = 22 - Abs(i) * 2.2f + beat * 5;
            var color = Abs(i) < 2 ? center : light;
            var shaft = Poly(
                3, x - halfWidth, y, x + halfWidth, y, x + halfWidth * 0.8f, y - height * 0.7f, x, y - height,
                x - halfWidth * 0.8f, y - height * 0.7f);
            pen.Fill(shaft, color.WithAlpha((byte)(115 + 45 * beat)));
        }

        for (int i = 0; i < 8; i++)
        {
            float rise = (time + GetNoise(i)) % 1;
            float size = 34 * Sin(rise * PI);
            float x = (i % 2 == 0 ? -1 : 1) * (30 + 24 * (i / 2));
            pen.Fill(Star(x, -40 - rise * 420, 4, size, size * 0.24f, 1), SKColors.White);
        }
    }

    /// <summary>Draws light rays that turn behind an important object.</summary>
    static void DrawTurningRays(Pen pen, float time)
    {
        pen.DrawGlow(0, 0, 120, Yellow.WithAlpha(150));
        DrawRays(pen, count: 12, reach: 112, hollowFraction: 0.25f, width: 17, Yellow.WithAlpha(190), angle: time * 60);
        DrawRays(
            pen, count: 12, reach: 84, hollowFraction: 0.3f, width: 12, PaleYellow.WithAlpha(220),
            angle: 15 - time * 60);
        for (int i = 0; i < 4; i++)
        {
            float progress = (time + i / 4f) % 1;
            var (sin, cos) = SinCos(i * 1.7f);
            var star = Star(
                cos * (40 + 70 * progress), sin * (40 + 70 * progress), 4, 15 * Sin(progress * PI),
                4 * Sin(progress * PI));
            pen.Fill(star, SKColors.White);
        }
    }
}
