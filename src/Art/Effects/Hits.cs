using static Art.Colors;
using static Art.EffectSprites;

namespace Art;

/// <summary>
/// Flashes of hits, and the trails of slashes. They have no bold outline, since they are visible for less than a second
/// and lie over everything else.
/// </summary>
static class Hits
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("fxHit", 4, DrawHit),
        .. CreateEffect("fxSlash", 4, (pen, time) =>
            DrawSlash(pen, time * 0.75f, new(0xff4aa8ee), new(0xffbdeaff))),
        .. CreateEffect("fxReap", 5, (pen, time) =>
            pen.DrawScaled(0, 0, 1.3f, () => DrawSlash(pen, time, new(0xff6a3fc0), new(0xff9ff0c8)))),
    ];

    /// <summary>
    /// Draws the flash of a hit: two long spikes that show its direction, a few short ones, and sparks that fly off.
    /// </summary>
    static void DrawHit(Pen pen, float time)
    {
        float lengthScale = 1.05f + time * 0.3f;
        float thickness = 1.35f - time * 1.15f;
        foreach (var (size, color) in new[] { (1f, Orange), (0.8f, Yellow), (0.58f, PaleYellow) })
        {
            if (time > 0.6f && color == PaleYellow) continue;
            foreach (var (angle, length) in new[] { (32f, 118f), (122f, 70f), (77f, 54f), (167f, 48f) })
            {
                // In the last frame, only the tips are left.
                float tip = length * lengthScale * size;
                float halfWidth = 19 * thickness * size;
                float gap = time > 0.9f ? tip * 0.7f : 0;
                var spike = Poly(1, 0, -tip, halfWidth, -gap, -halfWidth, -gap);
                pen.Fill(spike.Rotate(angle), color);
                pen.Fill(spike.Rotate(angle + 180), color);
            }
        }

        if (time < 0.1f) pen.Fill(Circle(0, 0, 33), SKColors.White);
        for (int i = 0; i < 7; i++)
        {
            float distance = (62 + 26 * GetNoise(i)) * (0.9f + 0.75f * Sqrt(time));
            float length = 24 * (1.15f - time);
            var spark = Poly(1, 0, -length, length * 0.28f, 0, 0, length * 0.5f, -length * 0.28f, 0)
                .Move(0, -distance)
                .Rotate(i * 51 + 8);
            pen.Fill(spark, i % 2 == 0 ? Yellow : Orange);
        }
    }

    /// <summary>
    /// Draws the crescent of a slash that moves from the right over the top to the left, and shrinks from its tail.
    /// </summary>
    static void DrawSlash(Pen pen, float time, SKColor edge, SKColor light)
    {
        float head = 20 - 225 * Min(1, time * 1.5f + 0.5f);
        float tail = 20 - 225 * Max(0, time * 1.2f - 0.27f);
        float thickness = Min(92 * (1 - time * 0.62f), (tail - head) * 0.5f);
        foreach (var (fraction, color) in new[] { (1f, edge), (0.74f, light), (0.46f, SKColors.White) })
        {
            const int steps = 16;
            var xy = new List<float>();
            for (int i = 0; i <= steps; i++) AddPoint(i, 165);
            for (int i = steps; i >= 0; i--)
                AddPoint(i, 165 - thickness * fraction * Sin(PI * Pow(i / (float)steps, 1.6f)));
            pen.Fill(Poly(0.5f, [.. xy]), color);

            void AddPoint(int i, float radius)
            {
                float angle = (tail + (head - tail) * i / steps) * PI / 180;
                xy.AddRange([Cos(angle) * radius, Sin(angle) * radius * 0.74f]);
            }
        }
    }
}
