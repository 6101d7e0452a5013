using static Art.Brushes;
using static Art.Rocks;
using static Art.SceneryColors;

namespace Art;

/// <summary>Rails, carts and supports of a mine.</summary>
static class Mine
{
    /// <summary>Draws the two rails of a mine along one side of the road.</summary>
    public static void DrawRails(Section section, int side, float distance)
    {
        section.RepeatAlongRoad(spacing: 54, seed: 26, (random, y) =>
        {
            float x = GetCenter(y);
            var sleeper = Box(x - 72, y - 11, x + 72, y + 11, 5).Rotate(random.Jitter(3), x, y);
            section.Pen.Fill(sleeper.Move(4, 8), Tone.Ink.WithAlpha(90));
            section.Pen.Fill(sleeper, Oak.InShade(random.Between(0.2f, 0.6f)).Base);
            section.Pen.FillInside(sleeper, sleeper.Move(0, -14), Oak.Base);
        });

        foreach (int rail in Sides)
        {
            DrawStrip(rail * 44 + 6, 8, Tone.Ink.WithAlpha(90));
            DrawStrip(rail * 44, 7, Iron.Line);
            DrawStrip(rail * 44, 5, Iron.Base);
            DrawStrip(rail * 44 - 1.5f, 1.8f, Iron.Light);
        }

        // The rails follow the edge of the road, but with softer curves.
        float GetCenter(float y) =>
            Enumerable.Range(-4, 9).Average(i => section.GetEdge(side, y + i * 44)) + side * distance;

        void DrawStrip(float offset, float halfWidth, SKColor color)
        {
            var strip = section.CreateStrip(
                y => GetCenter(y) + offset - halfWidth,
                y => GetCenter(y) + offset + halfWidth);
            section.Pen.Fill(strip, color);
        }
    }

    /// <summary>Draws a mine cart on the rails, full of ore.</summary>
    public static void DrawMineCart(Pen pen, Tone load, int seed) => pen.DrawThinlyOutlined(() =>
    {
        // Created here, so that both passes of DrawOutlined get the same numbers.
        var random = new SeededRandom(seed);
        for (int i = 0; i < 7; i++)
        {
            var ore = Crag(random, -54 + i * 18, -118 - random.Between(0, 22), 22, 20, pointCount: 6, cornerRadius: 3);
            pen.FillShaded(ore, load, 2.6f);
        }

        var box = Poly(8, -78, -112, 78, -112, 60, -26, -60, -26);
        pen.FillShaded(box, Tone.FromRgb(0x77708c, 0.2f));
        pen.FillInside(box, Box(-90, -76, 90, -66), Iron.Shade);
        pen.FillShaded(Box(-84, -120, 84, -102, 6), Iron);

        foreach (float x in new float[] { -38, 38 })
        {
            pen.FillShaded(Circle(x, -18, 21), Iron.Darker(0.2f));
            pen.Fill(Circle(x, -18, 7), Iron.Light);
        }
    });

    /// <summary>
    /// Draws wooden supports with a lamp. <paramref name="direction"/> is the side of the bracket: -1 or 1.
    /// </summary>
    public static void DrawMineSupport(Pen pen, Tone wood, int direction)
    {
        pen.DrawFacing(0, 0, direction, () => pen.DrawThinlyOutlined(() =>
        {
            var brace = Limb(10, -190, 24, 90, -292, 22);
            var post = Box(-26, -310, 26, 6, 6);
            var beam = Box(-60, -342, 150, -292, 8);
            pen.FillShaded(brace, wood.Darker(0.12f));
            pen.FillShaded(post, wood);
            pen.FillShaded(beam, wood.Lighter(0.08f));
            foreach (float y in new float[] { -150, -60 }) pen.Fill(Box(-26, y, 26, y + 9), wood.Shade);

            DrawMineLamp(pen);
        }));
    }

    /// <summary>Draws the lamp that hangs from the beam.</summary>
    static void DrawMineLamp(Pen pen)
    {
        var wire = Curve(112, -292, 112, -262);
        var glass = Box(94, -262, 130, -212, 9);
        var lid = Box(88, -270, 136, -256, 4);
        var bottom = Box(90, -218, 134, -206, 4);
        pen.DrawLine(wire, Iron.Line, 5);
        pen.DrawGlow(112, -236, 110, Rgb(0xffcf6a, 0.6f));
        pen.FillShaded(glass, Tone.FromRgb(0xffd873), 3);
        pen.FillShaded(lid, Iron);
        pen.FillShaded(bottom, Iron);
    }
}
