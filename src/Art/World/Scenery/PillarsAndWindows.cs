/*
 * Draws the upright parts of buildings around an origin at their foot, or at the sill for a
 * window. DrawPillar builds the stone, lets DrawBrickRow add the joints row by row, and then calls
 * back for whatever hangs on the front. Hall uses that callback to put windows and banners on
 * pillars. DrawWindow adds no outline, so its caller has to.
 */
using static Art.Brushes;

namespace Art;

/// <summary>Pillars, columns and windows.</summary>
static class PillarsAndWindows
{
    /// <summary>
    /// Draws a pillar that stands out from the wall, 340 pixels high. <paramref name="drawFront"/> draws something on
    /// its front.
    /// </summary>
    public static void DrawPillar(Pen pen, Tone stone, float halfWidth, Action? drawFront = null)
    {
        pen.DrawThinlyOutlined(() =>
        {
            var face = Box(-halfWidth, -250, halfWidth, 6, 5);
            var top = Poly(5, -halfWidth - 10, -330, halfWidth + 10, -330, halfWidth + 10, -252, -halfWidth - 10, -252);
            pen.FillShaded(top, stone.Lighter(0.12f));
            pen.FillShaded(face, stone.InShade(0.22f));
            // Six rows of 42 pixels fill the face from -250 to 2. The two bands drawn next cover
            // the first and last joints.
            for (int row = 0; row < 6; row++) DrawBrickRow(pen, face, stone, halfWidth, row);
            pen.FillShaded(Box(-halfWidth - 14, -266, halfWidth + 14, -236, 6), stone);
            pen.FillShaded(Box(-halfWidth - 10, -26, halfWidth + 10, 10, 5), stone);
        });

        // Runs after the outlined drawing, so the decoration lies on top and needs its own
        // outline. The origin is still the foot of the pillar.
        drawFront?.Invoke();
    }

    /// <summary>Draws the gaps between the bricks of a pillar, and lightens some bricks.</summary>
    static void DrawBrickRow(Pen pen, SKPath face, Tone stone, float halfWidth, int row)
    {
        float y = -250 + row * 42;
        pen.FillInside(face, Box(-halfWidth, y - 2, halfWidth, y + 2), stone.Shade.WithAlpha(150));

        // Odd rows start 44 pixels later, half a brick. With a halfWidth of 128, the joints are at
        // -108, -20 and 68 in even rows, and at -64, 24 and 112 in odd ones.
        for (float x = -halfWidth + row % 2 * 44 + 20; x < halfWidth; x += 88)
        {
            pen.FillInside(face, Box(x - 2, y, x + 2, y + 42), stone.Shade.WithAlpha(150));
            // The step of 88 is a multiple of 4, so with a whole halfWidth a row is light
            // throughout or not at all. For 128, these are rows 0 and 4.
            bool isLight = (row * 3 + (int)x) % 4 == 0;
            if (isLight) pen.FillInside(face, Box(x + 6, y + 6, x + 80, y + 36, 4), stone.Light.WithAlpha(60));
        }
    }

    /// <summary>Draws a fluted column, 400 pixels high if it is whole.</summary>
    public static void DrawColumn(Pen pen, Tone stone, bool isBroken = false) => pen.DrawThinlyOutlined(() =>
    {
        float top = isBroken ? -210 : -350;
        var shaft = isBroken
            ? Poly(5, -40, -20, -36, top + 20, -16, top - 14, 4, top + 14, 24, top - 4, 37, top + 34, 40, -20)
            : Box(-38, top, 38, -20);
        pen.FillShaded(shaft, stone);
        // The grooves start above the shaft and are cut to it, so they also follow a jagged break.
        foreach (float x in new float[] { -22, 0, 22 })
            pen.FillInside(shaft, Box(x - 3, top - 20, x + 4, 0, 3), stone.Shade.WithAlpha(150));
        pen.FillShaded(Box(-54, -34, 54, -10, 8), stone.Lighter(0.08f));
        pen.FillShaded(Box(-62, -16, 62, 10, 6), stone);
        if (isBroken) return;
        pen.FillShaded(Poly(8, -40, top + 6, -60, top - 26, 60, top - 26, 40, top + 6), stone.Lighter(0.08f));
        pen.FillShaded(Box(-68, top - 50, 68, top - 20, 6), stone);
    });

    /// <summary>
    /// Draws a pointed window, either whole or with broken panes and the moon behind it. The origin is the window sill.
    /// </summary>
    public static void DrawWindow(Pen pen, Tone frame, SKColor glass, bool isBroken)
    {
        var arch = Blob(-44, 0, -46, -90, -34, -134, 0, -172, 34, -134, 46, -90, 44, 0, 0, 4);
        // The same arch, enlarged around its middle and drawn first, shows as a frame around the
        // glass.
        pen.FillShaded(arch.Scale(1.2f, 0, -80), frame);

        var glassTone = new Tone(
            Base: glass,
            Light: Tone.Mix(glass, SKColors.White, 0.5f),
            Shade: Tone.Mix(glass, Tone.ShadowTint, 0.5f),
            Line: frame.Line);
        pen.FillShaded(arch, glassTone);

        if (isBroken)
        {
            var hole = Poly(2, -20, -150, 26, -130, 10, -92, 34, -66, 2, -40, -30, -62, -16, -96, -40, -116);
            var nightColor = Tone.Mix(frame.Line, Tone.Ink, 0.5f);
            pen.FillInside(arch, hole, nightColor);
            pen.FillInside(arch, Circle(8, -112, 17), Rgb(0xeef4ff));
        }
        else
        {
            (float X, float Y)[] ornaments = [(-22, -40), (22, -100), (0, -134)];
            foreach (var (x, y) in ornaments)
                pen.FillInside(arch, Star(x, y, 4, 24, 14, 3), Tone.Mix(glass, Rgb(0xffd24a), 0.6f));
        }

        // The bars come after the hole and the moon, so they cross a broken window too.
        pen.DrawLine(Curve(0, -166, 0, 0), frame.Line, 6);
        pen.DrawLine(Curve(-44, -72, 44, -72), frame.Line, 6);
        pen.FillShaded(Box(-62, -4, 62, 14, 5), frame);
    }
}
