/*
 * Draws a web between timber posts that blocks the road, in an intact and a torn state. The broken
 * flag of the obstacle decides which threads exist, where the prey lies and whether it has eyes,
 * while the posts stay the same. Threads are first collected as curves and only then painted,
 * because each one is painted in two passes.
 */
using static Art.Colors;

namespace Art;

/// <summary>A spider's web across the road, with something wrapped up in it.</summary>
static class SpiderWeb
{
    /// <summary>
    /// The obstacle yields the sprites enemy_71_idle_0 and enemy_71_death, and 104 sets the width
    /// of the shadow below both.
    /// </summary>
    public static IEnumerable<Obstacle> All => [new(71, 104, DrawWeb)];

    static void DrawWeb(Pen pen, bool broken)
    {
        // The order is from back to front: the threads cross the posts, and the prey hides the
        // hub.
        DrawWebPosts(pen);
        var threads = CreateWebThreads(broken);
        DrawWebThreads(pen, threads);
        DrawWrappedPrey(pen, broken);
    }

    static void DrawWebPosts(Pen pen)
    {
        pen.FillShaded(Tube.Create(-104, 8, 30, -108, -80, 24, -84, -176, 13), Timber);
        pen.FillShaded(Limb(-104, -90, 15, -134, -124, 8), Timber);
        pen.FillShaded(Tube.Create(106, 8, 30, 104, -90, 23, 84, -186, 12), Timber);
    }

    /// <summary>
    /// An intact web has four curves for each of the eight rim points: a spoke, and a segment on
    /// the rings at 0.3, 0.61 and 0.92 of the way out. That makes 32 threads.
    /// </summary>
    static List<SKPath> CreateWebThreads(bool broken)
    {
        (float X, float Y)[] rim =
            [(-90, -160), (0, -138), (88, -166), (96, -86), (100, -18), (4, -8), (-100, -18), (-102, -88)];
        float hubX = -4f;
        float hubY = -80f;
        var threads = new List<SKPath>();

        for (int i = 0; i < rim.Length; i++)
        {
            var (x, y) = rim[i];
            // The remainder leads from the last rim point back to the first, which closes the
            // rings.
            var (nextX, nextY) = rim[(i + 1) % rim.Length];
            if (!broken)
            {
                threads.Add(Curve(hubX, hubY, x, y));
            }
            else if (Abs(x) > 20)
            {
                // A torn thread hangs from its rim point and drifts inward; Min keeps its end from
                // going below y = 4. The rim points near the middle, at x = 0 and x = 4, get none,
                // so six threads remain.
                threads.Add(Curve(x, y, x * 0.84f, y + 26, x * 0.76f, Min(4, y + 50 + 20 * GetNoise(i))));
            }

            if (broken) continue;
            for (float ring = 0.3f; ring < 1; ring += 0.31f)
            {
                float startX = hubX + (x - hubX) * ring;
                float startY = hubY + (y - hubY) * ring;
                float endX = hubX + (nextX - hubX) * ring;
                float endY = hubY + (nextY - hubY) * ring;
                // The weights 0.44, 0.44 and 0.12 add up to 1, so the middle of each segment is
                // pulled 12% of the way from its midpoint to the hub, and the ring sags inward.
                threads.Add(
                    Curve(
                        startX, startY, (startX + endX) * 0.44f + hubX * 0.12f, (startY + endY) * 0.44f + hubY * 0.12f,
                        endX, endY));
            }
        }

        return threads;
    }

    static void DrawWebThreads(Pen pen, List<SKPath> threads)
    {
        // The threads get no bold outline, since it would be thicker than they are. They are drawn twice instead: first
        // broad and dark, then thin and white.
        foreach (var (width, color) in new[] { (9f, Tone.Ink.WithAlpha(110)), (4.5f, new SKColor(0xfffbf8ff)) })
        {
            // Each pass covers all threads before the next begins, so that no dark edge lies on a
            // white thread where two cross. The box is larger than the web and cuts nothing off.
            foreach (var thread in threads) pen.FillInside(Box(-200, -300, 200, 60), Thicken(thread, width), color);
        }
    }

    /// <summary>Draws prey that is wrapped in silk.</summary>
    static void DrawWrappedPrey(Pen pen, bool broken)
    {
        var bundle = broken ? Oval(20, -12, 34, 21, 12) : Oval(40, -62, 19, 33, 14);
        pen.FillShaded(bundle, Tone.FromRgb(0xe6e2f4));
        for (int i = -2; i <= 2; i++)
        {
            // The bands reach beyond the bundle and rise by 34 from left to right. FillInside
            // trims them, so the same five bands fit both the hanging and the fallen bundle.
            var band = Poly(1, -20, i * 24 - 50, 90, i * 24 - 84, 90, i * 24 - 79, -20, i * 24 - 45);
            pen.FillInside(bundle, band, new SKColor(0xffa9a2cc));
        }

        if (!broken)
        {
            foreach (int side in Sides) pen.Fill(Circle(42 + side * 6, -72, 3.6f), Tone.Ink);
        }
    }
}
