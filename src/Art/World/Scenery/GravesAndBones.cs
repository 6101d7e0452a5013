/*
 * Draws graveyard and dungeon props from simple shapes, with negative y pointing up. DrawSkull and
 * DrawChain take a position, while the others draw around an origin near their foot. Shapes are
 * painted back to front, so that later fills hide the ends of earlier ones. A callback given to
 * DrawThinlyOutlined can run more than once, so its random numbers must be the same in each run.
 */
using static Art.Animals;
using static Art.BannersAndSigns;
using static Art.Brushes;
using static Art.SceneryColors;

namespace Art;

/// <summary>Gravestones, iron fences, skulls, bones, chains and cages.</summary>
static class GravesAndBones
{
    public enum GravestoneShape { Round, Cross, Broken }

    /// <summary>Draws a gravestone with moss on it, about 140 pixels high.</summary>
    public static void DrawGravestone(Pen pen, Tone stone, GravestoneShape shape, int seed)
    {
        // Taken before the drawing callback, so that each pass tilts the stone by the same angle.
        float tilt = new SeededRandom(seed).Jitter(9);
        var outline = shape switch
        {
            GravestoneShape.Cross => Poly(
                cornerRadius: 6,
                -16, 4, -17, -66, -52, -68, -52, -100,
                -18, -100, -18, -146, 18, -146, 18, -100,
                52, -100, 52, -68, 17, -66, 16, 4),
            GravestoneShape.Broken => Poly(7, -50, 4, -50, -90, -26, -74, -8, -100, 18, -70, 50, -66, 50, 4),
            _ => Blob(-48, 6, -50, -60, -46, -112, 0, -140, 46, -112, 50, -60, 48, 6, 0, 8),
        };

        pen.DrawRotated(0, 0, tilt, () => pen.DrawThinlyOutlined(DrawStone));

        void DrawStone()
        {
            pen.FillShaded(outline, stone);

            if (shape == GravestoneShape.Round)
            {
                // The line below is 56 wide and is not cut to the outline. On the cross, whose
                // shaft is about 34 wide, it would stick out.
                pen.DrawScaled(0, -64, 0.9f, () => DrawSkullMark(pen, stone.Shade, stone.Base));
                pen.DrawLine(Curve(-28, -26, 28, -26), stone.Shade, 5);
            }

            var moss = Blob(-80, 10, -60, -26, -34, -8, -10, -24, 20, -4, 46, -20, 80, 10);
            var soil = Blob(-66, 10, -40, -8, 40, -8, 66, 10, 0, 20);
            // The moss is wider than the stone, so it is cut to the outline. The soil is not cut,
            // because it has to cover the foot.
            pen.FillInside(outline, moss, Rgb(0x6f9a6a));
            pen.FillShaded(soil, Tone.FromRgb(0x6f6258));
        }
    }

    /// <summary>Draws an iron fence on a low wall. <paramref name="halfWidth"/> is half its width.</summary>
    public static void DrawIronFence(Pen pen, Tone metal, Tone stone, float halfWidth) => pen.DrawThinlyOutlined(() =>
    {
        // With a halfWidth of 100 the bars stand at -86, -54, -22, 10, 42 and 74. The next, 106,
        // is past the limit of 90.
        for (float x = -halfWidth + 14; x <= halfWidth - 10; x += 32)
        {
            pen.FillShaded(Limb(x, -10, 9, x, -118, 8), metal, 2);
            pen.FillShaded(Poly(2, x, -150, x + 12, -122, x, -110, x - 12, -122), metal, 2);
        }

        foreach (float y in new float[] { -96, -46 })
            pen.FillShaded(Box(-halfWidth, y - 5, halfWidth, y + 5, 3), metal, 2);
        pen.FillShaded(Box(-halfWidth - 6, -22, halfWidth + 6, 8, 5), stone);

        foreach (int side in Sides)
        {
            pen.FillShaded(Box(side * halfWidth - 20, -140, side * halfWidth + 20, 10, 5), stone);
            pen.FillShaded(Box(side * halfWidth - 27, -154, side * halfWidth + 27, -134, 6), stone.Lighter(0.12f));
        }
    });

    /// <summary>
    /// Draws a skull 66 pixels high at size 1. The default for eyes has an alpha of 0, which leaves
    /// the sockets dark. It adds no outline, so callers wrap it as DrawBones does.
    /// </summary>
    public static void DrawSkull(Pen pen, float x, float y, float size, float degrees = 0, SKColor eyes = default) =>
        pen.DrawAt(x, y, degrees, stretchX: size, stretchY: size, () =>
        {
            var skull = Blob(-30, -20, -24, -50, 0, -60, 24, -50, 30, -20, 18, -8, 15, 6, -15, 6, -18, -8);
            pen.FillShaded(skull, Bone, 2.6f);

            foreach (int side in Sides)
            {
                pen.Fill(Oval(side * 12, -24, 8, 10), Bone.Line);
                if (eyes.Alpha > 0) pen.Fill(Circle(side * 12, -23, 4), eyes);
            }

            pen.Fill(Poly(1, 0, -16, 4, -7, -4, -7), Bone.Line);
            pen.DrawLine(Curve(-5, -2, -5, 5), Bone.Line, 2.4f);
            pen.DrawLine(Curve(5, -2, 5, 5), Bone.Line, 2.4f);
        });

    /// <summary>Draws bones and a skull on the ground.</summary>
    public static void DrawBones(Pen pen, int seed) => pen.DrawThinlyOutlined(() =>
    {
        // Created here, so that both passes of DrawOutlined get the same numbers.
        var random = new SeededRandom(seed);
        (float X, float Y, float Angle)[] bones = [(-34, -2, 20), (30, 0, -24), (2, 4, 4)];
        // The generator is read in a fixed order, bones before skulls, so another bone would also
        // change the angles of the skulls.
        foreach (var (x, y, angle) in bones)
        {
            pen.DrawRotated(x, y, angle + random.Jitter(14), () =>
            {
                // Joined into one path, so that the shading treats shaft and knobs as a single
                // bone.
                var shape = Limb(-36, 0, 12, 36, 0, 12)
                    .Union(Circle(-40, -6, 9))
                    .Union(Circle(-40, 6, 9))
                    .Union(Circle(40, -6, 9))
                    .Union(Circle(40, 6, 9));
                pen.FillShaded(shape, Bone, 2.6f);
            });
        }

        DrawSkull(pen, -14, -10, 1, random.Jitter(16));
        DrawSkull(pen, 40, -6, 0.76f, random.Jitter(30));
    });

    /// <summary>Draws a chain that hangs from <paramref name="top"/> to <paramref name="bottom"/>.</summary>
    public static void DrawChain(Pen pen, float x, float top, float bottom, Tone metal)
    {
        // The last link can hang below bottom. From 0 to 50, links start at 0, 22 and 44, and the
        // last oval ends at 69.
        for (float y = top; y < bottom; y += 22)
        {
            bool isSeenFromSide = (int)((y - top) / 22) % 2 == 1;
            var link = isSeenFromSide ? Curve(x, y, x, y + 22) : Oval(x, y + 11, 8, 14);
            // The wide dark line under the narrower one leaves an edge of 2 pixels, which serves
            // as the outline here.
            pen.DrawLine(link, metal.Line, 9);
            pen.DrawLine(link, metal.Base, 5);
        }
    }

    /// <summary>
    /// Draws an iron cage on a chain. If <paramref name="eyes"/> has a color, something looks out of it.
    /// </summary>
    public static void DrawCage(Pen pen, Tone metal, SKColor eyes) => pen.DrawThinlyOutlined(() =>
    {
        // The dark inside, the eyes and then the bars: this order puts the eyes behind the bars.
        pen.Fill(Box(-54, -168, 54, -6, 14), Tone.Ink);
        DrawEyes(pen, 0, -84, 15, eyes);
        for (float x = -50; x <= 50; x += 25) pen.FillShaded(Limb(x, -166, 9, x, -8, 9), metal, 2);
        pen.FillShaded(Poly(8, -62, -160, 62, -160, 20, -208, -20, -208), metal);
        pen.FillShaded(Box(-64, -16, 64, 8, 6), metal);
        pen.DrawLine(Circle(0, -220, 13), metal.Base, 6);
    });
}
