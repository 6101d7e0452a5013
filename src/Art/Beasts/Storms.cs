/*
 * Draws a whirlwind, a raining cloud and beams of light as functions of a time from 0 to 1. The
 * whirlwind is one drawing used for three effects: it forms, turns in a loop and shrinks again,
 * controlled by the fraction that has formed. The parts of a scene are painted from back to front,
 * so the order of the calls decides what covers what. Looping parts use whole turns or positions
 * modulo 1, with an offset for each index, so that drops, leaves and streaks don't move together.
 */
namespace Art;

static partial class Beasts
{
    /// <summary>Weather spells of the hero: a whirlwind, a thundercloud and beams of light from above.</summary>
    static IEnumerable<Sprite> Storms =>
    [
        .. CreateEffect("Tornado_0", 5, (pen, time) => DrawTornado(pen, time, 0.15f + 0.85f * time), sheet: "storms"),
        .. CreateEffect("Tornado_1", 6, (pen, time) => DrawTornado(pen, time, 1), loops: true, sheet: "storms"),
        .. CreateEffect("Tornado_2", 5, (pen, time) => DrawTornado(pen, time, 1 - 0.9f * time), sheet: "storms"),
        .. CreateEffect("AcidRain", 6, DrawCloudburst, loops: true, sheet: "storms"),
        .. CreateLightBeam("HolyBeam", yellow, paleYellow),
        .. CreateLightBeam("SmiteBeam", new(0xff5a8cff), new(0xffc8f0ff)),
    ];

    /// <summary>Draws a whirlwind. <paramref name="formedFraction"/> is the fraction of it that has formed.</summary>
    static void DrawTornado(Pen pen, float time, float formedFraction)
    {
        var wind = Tone.FromRgb(0xc4cfe4);
        // The angle makes one full turn and is shared by dust, funnel and leaves, which keeps
        // their movements together. The leaves come last and therefore always lie over the funnel.
        float angle = time * 2 * PI;
        DrawTornadoDust(pen, formedFraction, angle);
        DrawFunnel(pen, time, formedFraction, wind, angle);
        DrawFlyingLeaves(pen, time, formedFraction, angle);
    }

    static void DrawTornadoDust(Pen pen, float formedFraction, float angle)
    {
        var lumps = Enumerable.Range(0, 7).Select(i =>
        {
            float x = (i - 3) * 26 * formedFraction + Sin(angle + i) * 6;
            // The lumps get smaller toward the sides, from 20 in the middle to 12.8 at the ends
            // when fully formed.
            float size = 20f * formedFraction * (1 - Abs(i - 3) * 0.12f);
            return (x, -8f, size);
        });
        DrawLumps(pen, lumps, shrinkage: 0, new SKColor(0xfff6ecd8), new SKColor(0xffcbb8a4));
    }

    static void DrawFunnel(Pen pen, float time, float formedFraction, Tone wind, float angle)
    {
        pen.DrawOutlined(() =>
        {
            const int rings = 8;
            // The rings are stacked from the foot upward, and each covers part of the one below.
            for (int i = 0; i < rings; i++)
            {
                // Dividing by one less than the number of rings makes this exactly 0 at the foot
                // and 1 at the top.
                float up = i / (rings - 1f);
                // When fully formed, the half width grows from 24 at the foot to 142 at the top,
                // faster and faster because of the square. A funnel that has barely formed still
                // has at least 0.3 of its width.
                float width = (24 + 96 * up * up + 22 * up) * (0.3f + 0.7f * formedFraction);
                float y = -14 - up * 236 * formedFraction;
                // The height shifts the phase, so the funnel bends like a snake instead of swaying
                // as a whole. The foot swings by 16, the top by only 8.
                float x = Sin(angle + up * 4) * (16 - 8 * up) * formedFraction;
                var ring = Oval(x, y, width, 13 + 17 * up, Sin(angle + up * 5) * 5);
                pen.FillShaded(ring, wind.Darker(0.18f * (1 - up)), 3);

                // Streaks of air run around the whirlwind.
                float run = (time + i * 0.29f) % 1 * 2 - 1;
                // The streak crosses the ring from left to right, then starts again. At the ends
                // it sticks out beyond the ring, so it is clipped to it.
                var streak = Oval(x + run * width * 0.8f, y + 7 + 5 * up, width * 0.34f, 4 + 2 * up);
                pen.FillInside(ring, streak, SKColors.White);
            }

            // This oval has the same center as the highest ring but is smaller, 118 against 142,
            // so it looks like the dark opening inside a rim.
            var top = Oval(
                Sin(angle + 4) * 8 * formedFraction, -14 - 236 * formedFraction, 118 * (0.3f + 0.7f * formedFraction),
                20);
            pen.Fill(top, wind.Shade);
        }, 5);
    }

    static void DrawFlyingLeaves(Pen pen, float time, float formedFraction, float angle)
    {
        for (int i = 0; i < 5; i++)
        {
            var (sin, cos) = SinCos(angle + i * 1.26f);
            // Leaves on the far side are skipped, since they would otherwise appear in front of
            // the funnel.
            if (cos < -0.1f) continue;
            float up = 0.25f + i * 0.15f;
            // This is wider than the funnel at the same height, so the leaves circle outside it:
            // at 0.25 it is 65, where the funnel has 35.5.
            float width = (40 + 100 * up) * (0.3f + 0.7f * formedFraction);
            var leaf = Poly(2, -12, 2, -4, -11, 11, -6, 8, 10)
                .Rotate(i * 70 + time * 360)
                .Move(sin * width, -up * 236 * formedFraction);
            var tone = i % 2 == 0 ? timber : Tone.FromRgb(0x7db545);
            pen.DrawOutlined(() => pen.FillShaded(leaf, tone, 2.4f), outline: 3.5f);
        }
    }

    static void DrawCloudburst(Pen pen, float time)
    {
        var acid = Tone.FromRgb(0x9fe03a, 0.7f);
        // The drops come before the cloud, which hides the place where they begin.
        DrawAcidDrops(pen, time, acid);
        DrawAngryCloud(pen, time);
    }

    static void DrawAcidDrops(Pen pen, float time, Tone acid)
    {
        for (int i = 0; i < 9; i++)
        {
            // Multiples of 0.41 spread the drops over the cycle. At time 0.1, the third one is at
            // 0.92 and already splashes.
            float fall = (time + i * 0.41f) % 1;
            float x = -86 + i * 21.5f;
            float y = -196 + fall * 190;
            // A drop falls until it is at about y = -33. For the rest of its cycle, a flat ring on
            // the ground takes its place.
            if (fall < 0.86f)
            {
                var drop = CurvedPoly(
                    x, y - 17, x + 2, y - 8, x + 8, y, x + 10, y + 11,
                    x, y + 12, x - 10, y + 11, x - 8, y, x - 2, y - 8);
                pen.DrawOutlined(() => pen.FillShaded(drop, acid, 2), outline: 3);
            }
            else
            {
                pen.DrawLine(Oval(x, -4, 20, 7), acid.Base, 4);
            }
        }
    }

    static void DrawAngryCloud(Pen pen, float time)
    {
        float breath = Sin(time * 2 * PI) * 4;
        // The face is drawn relative to the cloud's center, so it moves up and down with the cloud
        // by 4.
        pen.DrawAt(0, -232 + breath, () => pen.DrawOutlined(() =>
        {
            var cloud = Blob(
                -96, 22, -112, -8, -82, -34, -54, -34, -34, -66, 12, -70, 38, -44, 78, -44, 110, -10, 94, 22, 0, 30)
                .WithBumps(46, 12);
            pen.FillShaded(cloud, Tone.FromRgb(0x6f8a54));
            foreach (int side in Sides)
            {
                pen.Fill(Blob(side * 12, -6, side * 40, -20, side * 42, 2, side * 24, 8), paleYellow);
                pen.Fill(Circle(side * 25, -3, 6), Tone.Ink);
            }

            pen.Fill(Blob(-20, 20, 0, 13, 20, 20, 0, 27), Tone.Ink);
        }));
    }

    /// <summary>
    /// Returns the sprites of a light beam and of the flash around its foot. The beam's foot keeps its shape when the
    /// game stretches the beam.
    /// </summary>
    static IEnumerable<Sprite> CreateLightBeam(string name, SKColor light, SKColor core) =>
    [
        .. CreateEffect(name + "_center", 4, (pen, time) =>
        {
            float beat = Sin(time * 2 * PI) * 6;

            // The beat widens the second layer while it narrows the third, so the light flickers.
            // The ranges of 56 to 68 and 35 to 41 don't overlap, so each layer always fits inside
            // the one before.
            var layers = new[]
            {
                (88f, light.WithAlpha(120)), (62f + beat, light), (38f - beat * 0.5f, core), (16f, SKColors.White),
            };
            foreach (var (halfWidth, color) in layers)
            {
                // The oval rounds off the lower end of the box, so the beam seems to stand on the
                // ground.
                var beam = Box(-halfWidth, -130, halfWidth, -10).Union(Oval(0, -10, halfWidth, halfWidth * 0.36f));
                pen.Fill(beam, color);
            }
        }, loops: true, sheet: "lights").Select(beam => beam with { Border = 28 }),
        .. CreateEffect(name + "_blast", 4, (pen, time) =>
        {
            pen.DrawLine(Oval(0, 0, 90 + 60 * time, 34 + 24 * time), core, 14 * (1 - time) + 2);
            for (int i = 0; i < 12; i++)
            {
                var (sin, cos) = SinCos(i * PI / 6 + time);
                // Each spark moves from 70 to 130 and then starts again, at a different moment for
                // each index. The same progress lifts it by up to 30.
                float distance = 70 + 60 * ((time + i * 0.31f) % 1);
                // The cosine tilts the sparks by up to 50 degrees toward their own side, while
                // those in front and behind stay upright.
                var spark = Poly(1, 0, -26, 7, 0, 0, 14, -7, 0)
                    .Rotate(cos * 50)
                    .Move(cos * distance, sin * distance * 0.4f - 30 * ((time + i * 0.31f) % 1));
                pen.Fill(spark, i % 2 == 0 ? core : light);
            }
        }, loops: true, sheet: "lights"),
    ];
}
