/*
 * Paints three small props around an origin at the centre of their foot, with negative y pointing
 * up. Each method runs its strokes inside one DrawThinlyOutlined call and works from back to
 * front, so a later shape covers an earlier one. Gaps, hoops and bands go through FillInside with
 * the body's outline, which lets them overrun the silhouette without showing outside it.
 */
using static Art.SceneryColors;

namespace Art;

/// <summary>Barrels, crates and urns.</summary>
static class BarrelsAndCrates
{
    public static void DrawBarrel(Pen pen, Tone wood) => pen.DrawThinlyOutlined(() =>
    {
        var body = Blob(-40, 2, -50, -50, -40, -104, 0, -110, 40, -104, 50, -50, 40, 2, 0, 10);
        var gapColor = Tone.Mix(wood.Shade, wood.Line, 0.3f);
        pen.FillShaded(body, wood);
        foreach (float x in new float[] { -24, -2, 22 })
            pen.FillInside(body, Limb(x, -100, 3, x * 1.1f, 4, 3, x * 0.06f), gapColor);

        foreach (float y in new float[] { -84, -22 })
        {
            // The hoop reaches 60 to each side while the body is at most 50 wide, so clipping
            // gives it ends that follow the barrel's curve.
            var hoop = Blob(-60, y - 6, 0, y + 4, 60, y - 6, 60, y + 8, 0, y + 18, -60, y + 8);
            pen.FillInside(body, hoop, Iron.Base);
        }

        pen.FillShaded(Oval(0, -104, 40, 12), wood.Lighter(0.14f));
    });

    public static void DrawCrate(Pen pen, Tone wood) => pen.DrawThinlyOutlined(() =>
    {
        pen.FillShaded(Poly(4, -56, -78, -40, -108, 62, -108, 56, -78), wood.Lighter(0.16f));
        var front = Box(-58, -82, 56, 4, 5);
        pen.FillShaded(front, wood);
        foreach (float y in new float[] { -54, -26 }) pen.FillInside(front, Box(-60, y - 2, 60, y + 2), wood.Shade);
        pen.FillShaded(Limb(-44, -10, 16, 44, -68, 16), wood.Lighter(0.08f), 2.6f);
        foreach (float x in new float[] { -50, 48 })
            pen.FillShaded(Box(x - 9, -82, x + 9, 4, 3), wood.Lighter(0.08f), 2.6f);
    });

    /// <summary>Draws a tall jar with a painted band, about 120 pixels high.</summary>
    public static void DrawUrn(Pen pen, Tone clay, Tone paint) => pen.DrawThinlyOutlined(() =>
    {
        foreach (int side in Sides)
            pen.DrawLine(Curve(side * 22, -104, side * 50, -96, side * 42, -66), clay.Shade, 10);
        var body = Blob(-22, 4, -46, -46, -40, -82, -18, -104, 18, -104, 40, -82, 46, -46, 22, 4, 0, 8);
        pen.FillShaded(body, clay);
        pen.FillInside(body, Box(-60, -66, 60, -46), paint.Base);
        // Starts at -40, -20, 0, 20 and 40 give five triangles; the last would end at x = 60 and
        // is cut off by the body.
        for (float x = -40; x < 44; x += 20) pen.FillInside(body, Poly(1, x, -48, x + 10, -64, x + 20, -48), Bone.Base);
        pen.FillShaded(Box(-26, -118, 26, -100, 7), clay.Lighter(0.1f));
    });
}
