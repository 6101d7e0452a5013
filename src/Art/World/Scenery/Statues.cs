/*
 * Draws statues from fixed points in pixels, standing on an origin near the foot with y negative
 * upwards, so the caller places them through the pen. Each method paints from back to front inside
 * a DrawThinlyOutlined callback, and later parts hide the loose ends of earlier ones; changing the
 * order exposes those ends. Paired parts come from a loop over Sides that multiplies x by the
 * side. Only the rune stone takes a seed, so the others look the same whenever their colors are
 * the same.
 */
using static Art.Animals;
using static Art.Brushes;
using static Art.SceneryColors;

namespace Art;

/// <summary>Gargoyles, jackals, obelisks, rune stones and suits of armor.</summary>
static class Statues
{
    /// <summary>Draws a gargoyle on a plinth, about 300 pixels high.</summary>
    public static void DrawGargoyle(Pen pen, Tone stone, SKColor eyes) => pen.DrawThinlyOutlined(() =>
    {
        // Wings
        foreach (int side in Sides)
        {
            // The wings come first because their inner ends, 24 from the middle, have to disappear
            // behind the body.
            var wing = Blob(
                side * 24, -150, side * 60, -236, side * 118, -262, side * 104, -216,
                side * 122, -176, side * 88, -166, side * 84, -128, side * 40, -120);
            pen.FillShaded(wing, stone.Darker(0.12f));
        }

        // Pedestal
        var pedestal = Poly(6, -66, -74, 66, -74, 74, 8, -74, 8);
        // The slab painted next reaches down to -66 and so covers the pedestal's upper edge at
        // -74.
        pen.FillShaded(pedestal, stone);
        pen.FillShaded(Box(-76, -88, 76, -66, 6), stone.Lighter(0.1f));

        // Body, front legs and horns
        var body = Blob(-48, -86, -50, -140, -28, -178, 28, -178, 50, -140, 48, -86, 0, -78);
        pen.FillShaded(body, stone);

        foreach (int side in Sides)
        {
            pen.FillShaded(Limb(side * 30, -134, 26, side * 22, -88, 22), stone.Lighter(0.06f));
            // The horns start inside the head, which is painted later and hides their roots. The
            // bend changes sign with the side, so they curve as mirror images.
            pen.FillShaded(Limb(side * 26, -226, 20, side * 50, -266, 6, side * -6), Bone);
        }

        // Head
        var head = Blob(-44, -196, -40, -236, 0, -252, 40, -236, 44, -196, 22, -166, -22, -166);
        pen.FillShaded(head, stone.Lighter(0.08f));
        DrawEyes(pen, 0, -208, 17, eyes, 18);
        var mouth = Blob(-20, -186, 0, -190, 20, -186, 12, -174, -12, -174);
        pen.Fill(mouth, stone.Line);
        // The fangs start at the upper lip and end at -177, just above the mouth's lower edge at
        // -174, so they stand out against the dark mouth.
        pen.Fill(Poly(1, -13, -187, -5, -187, -9, -177), Bone.Base);
        pen.Fill(Poly(1, 13, -187, 5, -187, 9, -177), Bone.Base);
    });

    /// <summary>Draws the statue of a jackal, about 300 pixels high.</summary>
    public static void DrawJackal(Pen pen, Tone stone, Tone trim, SKColor eyes) => pen.DrawThinlyOutlined(() =>
    {
        // Pedestal
        pen.FillShaded(Box(-84, -50, 84, 8, 6), stone.Darker(0.06f));
        pen.Fill(Box(-70, -34, 70, -22, 3), trim.Base);

        // Body, legs and ears
        pen.FillShaded(Blob(-56, -48, -62, -110, -34, -168, 34, -168, 62, -110, 56, -48), stone);

        foreach (int side in Sides)
        {
            pen.FillShaded(Limb(side * 26, -150, 32, side * 24, -56, 28), stone.Lighter(0.06f));
            // The ears begin at about -240, below the top of the head at -262, so the head covers
            // their bases when it is painted.
            var ear = Blob(side * 12, -244, side * 26, -320, side * 46, -326, side * 50, -236);
            pen.FillShaded(ear, stone.Darker(0.06f));
            pen.Fill(Blob(side * 22, -250, side * 32, -300, side * 41, -246), trim.Base);
        }

        // Collar and head
        pen.FillShaded(Blob(-58, -160, -52, -196, 0, -210, 52, -196, 58, -160, 0, -146), trim);
        // The outline narrows from 48 to 12 on each side as it goes down, which forms the muzzle.
        // The nose at -180 sits near its lower end.
        var head = Blob(-48, -222, -34, -262, 34, -262, 48, -222, 20, -190, 12, -172, -12, -172, -20, -190);
        pen.FillShaded(head, stone.Lighter(0.08f));

        // Eyes and nose
        DrawEyes(pen, 0, -226, 19, eyes, 12);
        pen.Fill(Oval(0, -180, 10, 7), stone.Line);
    });

    /// <summary>Draws an obelisk with glowing symbols, about 350 pixels high.</summary>
    public static void DrawObelisk(Pen pen, Tone stone, SKColor glyphs) => pen.DrawThinlyOutlined(() =>
    {
        // Base, shaft and golden tip
        pen.FillShaded(Box(-58, -30, 58, 8, 5), stone.Darker(0.05f));
        // The shaft narrows from 42 to 30 on each side. The tip starts 2 pixels below its top and
        // is 1 pixel wider on each side, so no seam shows.
        var body = Poly(4, -42, -28, -30, -296, 30, -296, 42, -28);
        pen.FillShaded(body, stone);
        pen.FillShaded(Poly(3, -31, -294, 0, -352, 31, -294), Tone.FromRgb(0xe8b84a, 0.4f));

        // Carved symbols, with an eye in the middle
        pen.DrawLine(Circle(0, -250, 12), glyphs, 6);
        // The last point repeats the first to close the outline of the eye.
        pen.DrawLine(Curve(-16, -208, 0, -218, 16, -208, 0, -200, -16, -208), glyphs, 5);
        pen.Fill(Circle(0, -208, 4), glyphs);
        foreach (float y in new float[] { -170, -156 })
            pen.DrawLine(Curve(-16, y, -6, y - 8, 4, y, 14, y - 8), glyphs, 5);
        pen.Fill(Poly(2, -14, -92, 0, -128, 14, -92), glyphs);
        pen.Fill(Box(-12, -72, 12, -60, 3), glyphs);
    });

    /// <summary>Draws a tall stone with a glowing rune, about 230 pixels high.</summary>
    public static void DrawRuneStone(Pen pen, Tone stone, SKColor rune, int seed)
    {
        var random = new SeededRandom(seed);
        var body = Poly(16, -54, 6, -50, -130, -34, -212, 20, -232, 46, -190, 52, -90, 58, 6);
        // Both shifts are used only by the first rune, but they are drawn for the others too. The
        // tilt below is drawn after them, so removing a draw would change it.
        float topShift = random.Jitter(14);
        float bottomShift = random.Jitter(14);
        // The seed also picks the rune: 6 gives the first, 7 the second and 8 the third. A
        // negative seed can leave -1 or -2, which falls to the last case.
        SKPath[] runeLines = (seed % 3) switch
        {
            0 =>
            [
                Curve(topShift - 6, -178, 0, -126, bottomShift, -82),
                Curve(-22, -140 + topShift, 0, -122, 24, -146 + bottomShift),
            ],
            1 =>
            [
                Circle(0, -152, 20),
                Circle(0, -152, 3),
                Curve(-22, -104, 0, -118, 22, -104),
                Curve(-22, -80, 0, -94, 22, -80),
            ],
            _ =>
            [
                Poly(2, 0, -176, 24, -132, -24, -132),
                Curve(-20, -108, -7, -116, 7, -104, 20, -112),
                Curve(-20, -86, -7, -94, 7, -82, 20, -90),
            ],
        };

        // The tilt is worked out once as an argument, before the callback, and turns the stone
        // about its foot.
        pen.DrawRotated(0, 0, random.Jitter(7), () => pen.DrawThinlyOutlined(() =>
        {
            var moss = Blob(-70, 10, -60, -50, -30, -18, 0, -34, 30, -12, 70, -40, 70, 10);
            pen.FillShaded(body, stone);
            pen.FillInside(body, moss, Tone.Mix(stone.Shade, Rgb(0x3d8a62), 0.55f));
            // The glow lies over the stone and moss but under the rune, whose lines stay sharp.
            pen.DrawGlow(0, -126, 84, rune.WithAlpha(120));

            foreach (var line in runeLines)
            {
                // A wide line in the rune's color and a narrow whitish one on top make the rune
                // look lit from within.
                pen.DrawLine(line, rune, 10);
                pen.DrawLine(line, SKColors.White.WithAlpha(190), 3.5f);
            }
        }));
    }

    /// <summary>
    /// Draws a suit of armor, about 270 pixels high. If <paramref name="eyes"/> has a color, they glow inside its
    /// helmet.
    /// </summary>
    public static void DrawSuitOfArmor(Pen pen, Tone metal, Tone plume, SKColor eyes = default)
    {
        pen.DrawThinlyOutlined(() =>
        {
            // Pedestal
            pen.FillShaded(Box(-64, -22, 64, 8, 6), Tone.FromRgb(0x8a6a58));

            // Legs
            foreach (int side in Sides)
                pen.FillShaded(Limb(side * 22, -92, 34, side * 24, -26, 28), metal.Darker(0.08f));

            // Spear
            pen.FillShaded(Limb(62, -24, 12, 66, -262, 10), Oak);
            // The spearhead reaches down to -248 and covers the end of the shaft at -262.
            var spearhead = Poly(4, 66, -310, 84, -262, 66, -248, 48, -262);
            pen.FillShaded(spearhead, metal);

            // Breastplate
            var breastplate = Blob(-44, -96, -50, -160, -30, -186, 30, -186, 50, -160, 44, -96, 0, -80);
            pen.FillShaded(breastplate, metal);
            pen.DrawLine(Curve(0, -180, 2, -130, 0, -92), metal.Shade, 4);

            // Arms and shoulder pads
            foreach (int side in Sides)
            {
                pen.FillShaded(Limb(side * 52, -162, 30, side * 60, -108, 24), metal);
                pen.FillShaded(Circle(side * 48, -168, 24), metal.Lighter(0.08f));
            }

            // Plume
            var plumeShape = Blob(-2, -238, -20, -286, 20, -306, 58, -276, 44, -250, 22, -262);
            pen.FillShaded(plumeShape, plume);

            // Helmet with a visor
            var helmet = Blob(-34, -196, -38, -232, 0, -262, 38, -232, 34, -196, 0, -180);
            pen.FillShaded(helmet, metal);
            pen.Fill(Box(-26, -228, 26, -214, 5), metal.Line);

            // The default color has an alpha of 0, which leaves the visor dark. Otherwise the eyes
            // sit at -221, the middle of the slit between -228 and -214.
            if (eyes.Alpha > 0)
            {
                pen.DrawGlow(0, -221, 40, eyes.WithAlpha(130));
                pen.Fill(Circle(-11, -221, 5), eyes);
                pen.Fill(Circle(11, -221, 5), eyes);
            }
        });
    }
}
