/*
 * Draws a whirlwind in three looping clips: it rises, stands at full size and dies down. Each clip
 * goes through DrawTornado and differs from the others only in its frame count and in the height
 * and width it passes. DrawTornado turns the time into an angle and paints dust, funnel and leaves
 * in that order, so that later parts cover earlier ones. Nothing is kept between frames, and
 * smaller y values are higher up.
 */
using static Art.Colors;
using static Art.DustClouds;
using static Art.EffectSprites;

namespace Art;

/// <summary>The hero's spell that creates a whirlwind.</summary>
static class Tornado
{
    /// <summary>
    /// The ending clip starts at height 1 and width 1, the size of the standing one, so the two
    /// join without a jump. Its height falls with the cube of the time, so it narrows before it
    /// sinks: at time 0.5 the width is 0.5, but the height is still 0.9.
    /// </summary>
    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("Tornado_0", 5, DrawStartingTornado, loops: true, sheet: "storms"),
        .. CreateEffect("Tornado_1", 6, (pen, time) =>
            DrawTornado(pen, time, height: 1, width: 1), loops: true, sheet: "storms"),
        .. CreateEffect("Tornado_2", 5, DrawEndingTornado, loops: true, sheet: "storms"),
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
        // One full turn per clip brings the sines of this angle back to their start at time 1,
        // which keeps the loop smooth.
        float angle = time * 2 * PI;
        DrawTornadoDust(pen, width, angle);
        DrawFunnel(pen, time, height, width, wind, angle);
        DrawFlyingLeaves(pen, time, height, width, angle);
    }

    static void DrawTornadoDust(Pen pen, float width, float angle)
    {
        var lumps = Enumerable.Range(0, 7).Select(i =>
        {
            // The middle lump has i = 3. At width 1 the lumps lie 26 apart and shrink from 22 in
            // the middle to about 14 at the ends. A thin whirlwind has smaller lumps that lie
            // farther apart.
            float x = (i - 3) * (32 - 6 * width) + Sin(angle + i) * 6;
            float size = 22 * (0.3f + 0.7f * width) * (1 - Abs(i - 3) * 0.12f);
            return (x, -8 - 5 * Sin(angle + i * 2), size);
        });
        DrawLumps(pen, lumps, shrinkage: 0, new SKColor(0xfff6ecd8), new SKColor(0xffcbb8a4));
    }

    /// <summary>Draws the funnel: bands of wind that run up around it, and its open top.</summary>
    static void DrawFunnel(Pen pen, float time, float height, float width, Tone wind, float angle)
    {
        // Half the funnel's width, where up runs from 0 at the foot to 1 at the top. The power of
        // 1.5 keeps the lower part thin: at width 1 it gives 20 at the foot, 32.5 at a quarter of
        // the height and 120 at the top.
        float GetWidth(float up) => (20 + 100 * up * Sqrt(up)) * width;
        // The phase shifts by 4 radians from foot to top, so the funnel bends instead of swaying
        // as a whole.
        float GetX(float up) => Sin(angle + up * 4) * (16 - 8 * up);
        float GetY(float up) => -12 - up * 236 * height;

        pen.DrawOutlined(() =>
        {
            // The dark inside of the funnel, which is visible between the bands
            const int steps = 6;
            var edge = new List<float>();
            for (int i = 0; i <= steps; i++)
                edge.AddRange([GetX(i / 6f) - GetWidth(i / 6f) * 0.92f, GetY(i / 6f)]);
            // The right side runs back down, so that the points go around the shape once and the
            // edge doesn't cross itself.
            for (int i = steps; i >= 0; i--)
                edge.AddRange([GetX(i / 6f) + GetWidth(i / 6f) * 0.92f, GetY(i / 6f)]);
            pen.Fill(Poly(4, [.. edge]), wind.Shade);
            pen.Fill(Oval(GetX(0), GetY(0), GetWidth(0) * 0.92f, 11 * width), wind.Shade);
            pen.FillShaded(Oval(GetX(1), GetY(1), GetWidth(1), 25 * width), wind.Darker(0.25f), 3);

            const int bandCount = 6;
            for (int i = 0; i < bandCount; i++)
            {
                // At time 1 a band stands where the next one stood at time 0. The bands thus seem
                // to climb without end, though each rises by only a sixth of the height.
                float up = (i + time) / bandCount;
                float reach = GetWidth(up) * 1.08f;
                float sag = up * width;
                // The last factor thins a band above 0.8 of the height, and at 0.9 it is halved.
                // The last band passes the limit of 0.93 at about time 0.58 and is then left out.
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
            // The sine places a leaf sideways and the cosine tells its depth. Leaves are painted
            // over the funnel, so those on its far side must be skipped.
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
}
