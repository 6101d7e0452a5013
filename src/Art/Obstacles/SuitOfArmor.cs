/*
 * Draws a standing suit of armor that falls apart into a breastplate, two loose limbs and a helmet
 * when it is broken. Both states share only the helmet, which is drawn around its own origin and
 * then placed and turned. The standing figure is layered from the ax at the back to the helmet in
 * front, so the order of its draw calls decides which part hides which joint.
 */
using static Art.Colors;
using static Art.Outlines;

namespace Art;

/// <summary>An empty suit of armor with an ax.</summary>
static class SuitOfArmor
{
    /// <summary>
    /// Shared by the nose guard, the knees and the belt, so a change here recolors all three.
    /// </summary>
    static readonly Tone brass = Tone.FromRgb(0xe8b13c, 0.5f);

    public static IEnumerable<Obstacle> All => [new(50, 74, DrawArmorSuit)];

    /// <summary>Draws an empty suit of armor with an ax, and two eyes that glow inside its helmet.</summary>
    static void DrawArmorSuit(Pen pen, bool broken)
    {
        var plume = Tone.FromRgb(0xd8324a);

        // Coordinates inside are relative to the point (x, y), so one drawing serves the helmet on
        // the shoulders, at (0, -170) with a tilt of -5 degrees, and the one on the ground, at
        // (54, -22) with 64 degrees.
        void DrawHelmet(float x, float y, float angle) => pen.DrawRotated(x, y, angle, () =>
        {
            var plumeShape = Tube.Create(0, -42, 12, -8, -74, 26, 28, -86, 24, 52, -64, 10);
            pen.FillShaded(plumeShape, plume);
            var dome = Blob(-38, 20, -42, -14, -26, -44, 0, -54, 26, -44, 42, -14, 38, 20, 0, 32);
            pen.FillShaded(dome, Iron);
            var eyeSlit = Poly(3, -33, -12, 0, -4, 33, -12, 31, 2, 0, 12, -31, 2);
            pen.Fill(eyeSlit, Tone.Ink);
            // The eyes lie on the dark slit and must follow it. They go out when the armor breaks.
            if (!broken)
            {
                foreach (int side in Sides) pen.Fill(Circle(side * 15, -2, 3.6f), new SKColor(0xffffe14a));
            }

            var noseGuard = Poly(3, -5, -46, 5, -46, 7, 30, -7, 30);
            pen.FillShaded(noseGuard, brass, 2.6f);
        });

        // Broken: the parts of the armor lie on the ground.
        if (broken)
        {
            var brokenBreastplate = Blob(-74, 4, -80, -36, -40, -54, 10, -46, 26, -14, 12, 8);
            pen.FillShaded(brokenBreastplate, Iron);
            pen.FillShaded(Limb(-96, 0, 20, -60, 12, 24), Iron.Darker(0.1f));
            pen.FillShaded(Limb(20, 12, 24, 108, 2, 20), Iron.Darker(0.1f));
            DrawHelmet(54, -22, 64);
            return;
        }

        // The ax comes first, so that the right hand covers its shaft. The legs precede the
        // breastplate, whose belt hides their upper ends.
        DrawAx(pen);
        DrawArmorLegs(pen);
        DrawBreastplate(pen);
        DrawArmorShoulders(pen);

        DrawHelmet(0, -170, -5);
    }

    static void DrawAx(Pen pen)
    {
        pen.FillShaded(Limb(88, 6, 11, 92, -196, 10), Timber);
        // The blade follows the shaft and covers its top, which ends at y = -196, between the
        // blade's limits of -250 and -166.
        var blade = CurvedPoly(
            92, -250, 102, -226, 99, -202, 128, -212, 136, -188, 120, -166, 99, -172,
            92, -166, 85, -172, 72, -176, 68, -196, 78, -204, 85, -202, 82, -226);
        pen.FillShaded(blade, Iron.Lighter(0.15f));
    }

    static void DrawArmorLegs(Pen pen)
    {
        foreach (int side in Sides)
        {
            pen.FillShaded(Limb(side * 24, -66, 30, side * 28, -8, 26), Iron.Darker(0.08f));
            pen.FillShaded(Blob(side * 10, 4, side * 14, -16, side * 34, -18, side * 52, -2, side * 48, 6), Iron);
            pen.FillShaded(Circle(side * 26, -44, 13), brass, 2.6f);
        }
    }

    static void DrawBreastplate(Pen pen)
    {
        // The left arm hangs down, while the right one ends at (84, -98), where the ax shaft
        // passes at about x = 90. Moving either the hand or the shaft alone would loosen the grip.
        pen.FillShaded(Limb(-58, -134, 28, -64, -82, 24, 4), Iron.Darker(0.08f));
        pen.FillShaded(Limb(58, -134, 28, 84, -98, 24, 6), Iron.Darker(0.08f));
        pen.FillShaded(Blob(-54, -140, -50, -92, -34, -60, 34, -60, 50, -92, 54, -140, 0, -156), Iron);
        pen.DrawLine(Curve(0, -142, 3, -104, 0, -72), Iron.Line, 3.6f);
        pen.FillShaded(Box(-41, -76, 41, -60, 5), brass);
    }

    static void DrawArmorShoulders(Pen pen)
    {
        foreach (int side in Sides)
        {
            // The pads cover the upper ends of the arms at x = -58 and x = 58, so they have to
            // come after the breastplate and its arms.
            var pad = Blob(side * 34, -128, side * 38, -156, side * 66, -158, side * 84, -130, side * 70, -114);
            pen.FillShaded(pad, Iron.Lighter(0.08f));
        }
    }
}
