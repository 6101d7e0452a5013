/*
 * Draws five obstacles that block the road, each in a whole and a broken state. The table pairs
 * each obstacle with a method that gets the pen and the broken flag, and passes the work on to
 * helpers for the single parts. All of them share one coordinate system: x = 0 is the middle of
 * the road, the ground is near y = 0, and negative y is up. Parts are painted from back to front,
 * so the order of the calls decides what covers what. Broken shapes vary by noise that is looked
 * up by the index of a part.
 */
using static Art.Colors;
using static Art.Debris;
using static Art.Outlines;

namespace Art;

/// <summary>Barriers, gates, chains and pipes across the road.</summary>
static class GatesAndChains
{
    /// <summary>
    /// The gate lock, the padlock and the hub of the valve wheel share this tone.
    /// </summary>
    static readonly Tone brass = Tone.FromRgb(0xe8b13c, 0.5f);

    /// <summary>
    /// Both chains use the same method, and the lambdas fix its extra argument. Every read of this
    /// property creates new obstacles.
    /// </summary>
    public static IEnumerable<Obstacle> All =>
    [
        new(46, 112, DrawBarrier),
        new(69, 108, DrawGate),
        new(70, 112, (pen, broken) => DrawChain(pen, broken, padlock: true)),
        new(74, 112, (pen, broken) => DrawChain(pen, broken, padlock: false)),
        new(73, 112, DrawPipe),
    ];

    static void DrawBarrier(Pen pen, bool broken)
    {
        // The stake is built upright with its foot at x = 0, then leaned, then moved. Moving it
        // first would swing it around the middle of the road. A positive lean tips it to the
        // right. The length must be well above 18, or the shoulders at -length + 26 would sink
        // below the foot at 8.
        void DrawStake(float x, float lean, float length)
        {
            var stake = Poly(3, -14, 8, -14, -length + 26, 0, -length, 14, -length + 26, 14, 8).Rotate(lean).Move(x, 0);
            pen.FillShaded(stake, Timber);
            // The bare wood takes the same turn and move as the stake. It is 3 narrower on each
            // side and starts 4 below the tip, which leaves a rim of the stake visible.
            var tip = Poly(2, -11, -length + 26, 0, -length + 4, 11, -length + 26).Rotate(lean).Move(x, 0);
            pen.Fill(tip, new SKColor(0xfff0cf98));
        }

        if (broken)
        {
            DrawStake(-72, -38, 74);
            DrawStake(66, 30, 88);
            pen.FillShaded(Poly(4, -66, 14, -60, -10, 14, -20, 26, -6, 12, 2, 20, 8), Timber.Lighter(0.1f));
            DrawDebris(pen, Timber, spread: 104, count: 6, size: 15, y: 12);
            return;
        }

        // Each stake of this row crosses one of the next row, which stands 20 to 22 further right
        // and leans the other way. Outer stakes are a little shorter: the one at -96 gets 154 -
        // 5.76 = 148.24.
        foreach (float x in new[] { -96f, -10f, 76f }) DrawStake(x, 24, 154 - Abs(x) * 0.06f);
        foreach (float x in new[] { -76f, 12f, 98f }) DrawStake(x, -26, 160 - Abs(x) * 0.1f);
        DrawCrossbeam(pen);
    }

    /// <summary>
    /// The beam has to come after the stakes, since the ropes seem to tie it to them. It rises to
    /// the right, and the rope positions follow that slope by hand, so they must be changed along
    /// with it.
    /// </summary>
    static void DrawCrossbeam(Pen pen)
    {
        pen.FillShaded(Poly(5, -122, -52, -118, -80, 122, -92, 120, -62), Timber.Lighter(0.1f));
        pen.DrawLine(Curve(-90, -66, -20, -68, 40, -74), Timber.Shade, 3.4f);
        foreach (var (x, y) in new[] { (-66f, -69f), (0f, -73f), (66f, -77f) })
        {
            var rope = Poly(5, x - 15, y - 22, x + 15, y - 24, x + 16, y + 21, x - 14, y + 23);
            pen.FillShaded(rope, Tone.FromRgb(0xe2c48a), 2.6f);
            pen.DrawLine(Curve(x - 13, y - 7, x + 14, y - 9), Timber.Line, 2.6f);
            pen.DrawLine(Curve(x - 13, y + 8, x + 14, y + 6), Timber.Line, 2.6f);
        }
    }

    static void DrawGate(Pen pen, bool broken)
    {
        // The bars are drawn in both states and come first, so that crossbars, lock and debris lie
        // in front.
        DrawGateBars(pen, broken);

        // Broken: the crossbars lie on the ground.
        if (broken)
        {
            pen.FillShaded(Poly(4, -112, -14, -110, -32, 8, -22, 16, -10, 6, -4), Iron.Darker(0.14f));
            pen.FillShaded(Limb(24, 8, 17, 110, -6, 17), Iron.Darker(0.14f));
            DrawDebris(pen, Iron, spread: 92, count: 5, size: 12, y: 14);
            return;
        }

        DrawGateCrossbars(pen);
        DrawGateLock(pen);
    }

    /// <summary>Draws the vertical bars with their pointed tips.</summary>
    static void DrawGateBars(Pen pen, bool broken)
    {
        // The five bars stand at -88, -44, 0, 44 and 88. A broken bar is a stump of uneven height:
        // a noise of 0.5 gives a top of -46 - 15 = -61 and no lean. Height and lean read different
        // noise indices, 2 to 6 and 7 to 11, so they don't go together.
        for (int i = -2; i <= 2; i++)
        {
            float x = i * 44;
            float top = broken ? -46 - 30 * GetNoise(i + 4) : -178;
            float lean = broken ? (GetNoise(i + 9) - 0.5f) * 46 : 0;

            // A broken bar has its right corner 12 higher, which looks like a slanted break. It
            // turns around its own foot at (x, 0), so it keeps its place in the row.
            var bar = Poly(2, x - 9, -12, x - 9, top, x + 9, top - (broken ? 12 : 0), x + 9, -12, x, 12)
                .Rotate(lean, x, 0);
            pen.FillShaded(bar, Iron);
            if (!broken)
            {
                var tip = CurvedPoly(
                    x, top - 40, x + 8, top - 20, x + 18, top - 4, x, top + 6, x - 18, top - 4, x - 8, top - 20);
                pen.FillShaded(tip, Iron.Lighter(0.12f));
            }
        }
    }

    static void DrawGateCrossbars(Pen pen)
    {
        foreach (float y in new[] { -146f, -46f })
        {
            pen.FillShaded(Box(-112, y - 10, 112, y + 10, 4), Iron.Darker(0.14f));
            // The rivets must use the same spacing of 44 as the bars, or they would miss them.
            for (int i = -2; i <= 2; i++) pen.FillShaded(Circle(i * 44, y, 7), Iron.Lighter(0.2f), 2.4f);
        }
    }

    /// <summary>
    /// The lock sits on the middle bar, halfway between the crossbars at -146 and -46.
    /// </summary>
    static void DrawGateLock(Pen pen)
    {
        pen.FillShaded(Circle(0, -96, 27), brass);
        pen.Fill(Circle(0, -102, 7), Tone.Ink);
        pen.Fill(Poly(1, -4, -100, 4, -100, 7, -82, -7, -82), Tone.Ink);
    }

    /// <summary>
    /// The padlock or sign comes last, as it hangs in front of the links. When the chain breaks,
    /// the padlock stays and lies open on the ground, but the sign disappears.
    /// </summary>
    static void DrawChain(Pen pen, bool broken, bool padlock)
    {
        DrawChainPosts(pen, broken);
        DrawChainLinks(pen, broken);

        // Padlock
        if (padlock)
        {
            DrawPadlock(pen, broken);
        }
        else if (!broken)
        {
            DrawWarningSign(pen);
        }
    }

    static void DrawChainPosts(Pen pen, bool broken)
    {
        foreach (int side in Sides)
        {
            var post = Poly(5, side * 112 - 17, 8, side * 112 - 14, -112, side * 112 + 14, -112, side * 112 + 17, 8);
            // Only the right post breaks. It is cut off at y = -50 and so gets no cap below, while
            // the left one still holds its end of the chain.
            pen.FillShaded(broken && side > 0 ? GetLowerPart(post, -50) : post, Timber);
            if (!broken || side < 0)
            {
                var cap = Blob(
                    side * 112 - 22, -106, side * 112 - 14, -128, side * 112 + 14, -128, side * 112 + 22, -106);
                pen.FillShaded(cap, Iron);
            }
        }
    }

    static void DrawChainLinks(Pen pen, bool broken)
    {
        for (int i = -4; i <= 4; i++)
        {
            // The chain hangs in a parabola. The middle link has a sag of 1 and lies at y = -44,
            // and the end links have 1 - 16 / 20 = 0.2 and lie at -79.2.
            float sag = 1 - i * i / 20f;
            float x = i * 23;
            float y = -88 + sag * 44;
            // The two skipped links leave the gap in which the open padlock lies. Of the rest,
            // links -4 and -3 are raised by 54 and 20, and the others stay near the ground.
            if (broken)
            {
                // The middle links are missing. The left end still hangs from its post.
                if (i is 0 or 1) continue;
                float height = i switch
                {
                    -4 => 54,
                    -3 => 20,
                    _ => 0,
                };
                y = 6 - 9 * GetNoise(i + 8) - height;
            }

            // Whole links tilt along the curve, from 28 degrees at the left end to -28 at the
            // right.
            float angle = broken ? GetNoise(i + 5) * 60 - 30 : -i * 7;
            // Even links show their hole, and odd ones are seen from the side. They are 23 apart
            // but up to 20 and 18 wide to each side, so neighbors overlap.
            var link =
                i % 2 == 0 ? Oval(x, y, 20, 14, angle).Subtract(Oval(x, y, 10, 5, angle)) : Oval(x, y, 18, 7, angle);
            pen.FillShaded(link, i % 2 == 0 ? Iron : Iron.Darker(0.12f), 2.8f);
        }
    }

    static void DrawPadlock(Pen pen, bool broken)
    {
        float y = broken ? 2 : -24;
        // The closed shackle ends at y - 8, where the body covers it. The open one ends at (30, y
        // - 20), outside the body. It is therefore drawn before the body, first wide and dark,
        // then narrow and light, which leaves a rim of 3 on both sides.
        var shackle = broken
            ? Curve(-15, y - 8, -14, y - 32, 22, y - 32, 30, y - 20)
            : Curve(-15, y - 8, -14, y - 32, 14, y - 32, 15, y - 8);
        pen.DrawLine(shackle, Iron.Line, 13);
        pen.DrawLine(shackle, Iron.Light, 7);
        pen.FillShaded(Blob(-28, y - 12, 0, y - 17, 28, y - 12, 27, y + 20, 0, y + 28, -27, y + 20), brass);
        pen.Fill(Circle(0, y + 1, 6), Tone.Ink);
        pen.Fill(Poly(1, -3, y + 3, 3, y + 3, 5, y + 16, -5, y + 16), Tone.Ink);
    }

    /// <summary>Draws a warning sign with a skull.</summary>
    static void DrawWarningSign(Pen pen)
    {
        pen.FillShaded(Poly(5, -44, -46, 42, -50, 45, 6, -42, 8), Timber.Lighter(0.14f));
        pen.DrawAt(0, -16, degrees: -3, stretchX: 0.36f, stretchY: 0.36f, () =>
            Skull.DrawSkull(pen, new Pose(), Tone.FromRgb(0xd8324a), Tone.Ink));
    }

    static void DrawPipe(Pen pen, bool broken)
    {
        var copper = Tone.FromRgb(0xc8744a, 0.4f);

        // Broken: two ends of the pipe and a puddle.
        if (broken)
        {
            DrawBrokenPipe(pen, copper);
        }
        else
        {
            DrawWholePipe(pen, copper);
        }

        // Rings around the pipe
        foreach (float x in new[] { -116f, 116f, -34f, 34f })
        {
            // The inner rings at -34 and 34 would float in the gap of the broken pipe, so only the
            // outer two remain.
            if (!broken || Abs(x) > 50) pen.FillShaded(Box(x - 13, -72, x + 13, 12, 5), copper.Darker(0.12f));
        }
    }

    static void DrawBrokenPipe(Pen pen, Tone copper)
    {
        pen.FillShaded(Poly(7, -122, 4, -122, -50, -44, -50, -56, -34, -38, -22, -54, -8, -42, 4), copper);
        pen.FillShaded(Poly(7, 122, 4, 122, -50, 50, -50, 62, -36, 44, -22, 58, -10, 46, 4), copper);
        // The puddle fits between the two ends of the pipe and is painted after them, so it lies
        // in front.
        var puddle = Blob(-38, 8, -26, -10, -8, -6, 8, -26, 20, -6, 44, 6, 20, 18, -18, 18);
        pen.FillShaded(puddle, Tone.FromRgb(0x6fd0ea, 0.7f));
        DrawDebris(pen, copper, spread: 60, count: 3, size: 13, y: 16);
    }

    static void DrawWholePipe(Pen pen, Tone copper)
    {
        pen.FillShaded(Box(-122, -62, 122, 4, 6), copper);
        pen.Fill(Poly(2, -104, -50, 104, -50, 104, -43, -104, -43), copper.Light);

        // Valve with a wheel
        pen.FillShaded(Limb(0, -58, 18, 0, -96, 16), copper.Darker(0.1f));
        // The wheel is a flat ring, as if seen from a low angle. Its spoke ends at -40 and 40,
        // between the inner edge at 34 and the outer one at 48, so the ring, which is painted
        // later, hides both ends.
        var wheel = Oval(0, -106, 48, 21).Subtract(Oval(0, -106, 34, 12));
        pen.FillShaded(Limb(-40, -106, 9, 40, -106, 9), Tone.FromRgb(0xd8324a));
        pen.FillShaded(wheel, Tone.FromRgb(0xd8324a, 0.4f));
        pen.FillShaded(Circle(0, -106, 9), brass, 2.6f);
        pen.FillShaded(Limb(64, -30, 4, 66, 2, 13), Tone.FromRgb(0x6fd0ea, 0.6f), 2.6f);
    }
}
