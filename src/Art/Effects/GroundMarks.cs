/*
 * Draws still marks that lie on the road, seen at a slant. Shapes made as round stars go through
 * Flatten, while ovals and free outlines are already drawn low and wide. DrawCrater serves both
 * craters, which differ in the tone of the earth, the glow and the light around them.
 */
using static Art.Colors;
using static Art.EffectSprites;

namespace Art;

/// <summary>Craters, scorch marks and puddles, which stay on the road and scroll away with it.</summary>
static class GroundMarks
{
    public static IEnumerable<Sprite> All =>
    [
        CreateStillEffect("fxLightningScorch", DrawLightningScorch),
        CreateStillEffect("fxCometCrater", pen => DrawCrater(pen, Tone.FromRgb(0x8a6a54), Orange)),
        CreateStillEffect("Starburst_crater", pen =>
        {
            // Must come before the crater, which would otherwise be covered by the glow.
            pen.DrawGlow(0, -10, 170, Yellow.WithAlpha(190));
            DrawCrater(pen, Tone.FromRgb(0xa87a54), Yellow);
        }),
        CreateStillEffect("fxMeltedSnowman", DrawMeltedSnowman),
    ];

    /// <summary>Flattens a shape, so that it seems to lie on the ground.</summary>
    public static SKPath Flatten(this SKPath path)
    {
        // Transform changes a path in place, so a copy protects the caller's shape. Heights shrink
        // towards y = 0: a point at -66 moves to -33.
        var flat = new SKPath(path);
        flat.Transform(SKMatrix.CreateScale(1, 0.5f));
        return flat;
    }

    static void DrawLightningScorch(Pen pen)
    {
        // Both stars are partly transparent, so the road shows through and the scorch is darkest
        // where they overlap.
        pen.Fill(Star(0, 0, 13, 128, 66, 6).Flatten(), new SKColor(0x8034244a));
        pen.Fill(Star(0, 0, 11, 92, 50, 5, 9).Flatten(), new SKColor(0xb02a1c3c));
        foreach (var (x, y) in new[] { (-36f, -8f), (30f, 10f), (6f, -16f), (-8f, 14f) })
            pen.Fill(Poly(1, x - 9, y, x, y - 5, x + 10, y + 1, x + 1, y + 5), Orange);
    }

    static void DrawMeltedSnowman(Pen pen)
    {
        pen.DrawOutlined(() =>
        {
            // The parts are painted from the ground up, each covering those before it. The bar in
            // the color of the hat comes after the hat and hides its lower edge.
            var puddle = Blob(-92, 6, -70, -18, -20, -26, 34, -22, 88, -10, 96, 12, 40, 28, -40, 26);
            pen.FillShaded(puddle, Tone.FromRgb(0xdff2ff, 0.5f));
            var remains = Blob(-40, -6, -30, -40, 4, -50, 36, -34, 42, -4);
            pen.FillShaded(remains, Tone.FromRgb(0xf8fcff));
            pen.Fill(Circle(-10, -28, 5), Tone.Ink);
            pen.Fill(Circle(14, -26, 5), Tone.Ink);
            var carrot = Poly(2, 0, -20, 34, -8, 2, -9);
            pen.FillShaded(carrot, Tone.FromRgb(0xff8a2e), 2.6f);
            var hat = Poly(4, -22, -44, -14, -82, 26, -74, 24, -38);
            pen.FillShaded(hat, Tone.FromRgb(0x41345e));
            pen.FillShaded(Limb(-36, -42, 11, 38, -32, 11), Tone.FromRgb(0x41345e));
            pen.FillShaded(Limb(58, 10, 7, 104, -20, 4), Tone.FromRgb(0x8a5a3a), 2.6f);
        });
    }

    static void DrawCrater(Pen pen, Tone earth, SKColor glow)
    {
        pen.DrawOutlined(() =>
        {
            pen.FillShaded(Oval(0, 0, 126, 58).WithBumps(34, 13), earth);
            pen.FillShaded(Oval(0, 3, 92, 38), earth.Darker(0.45f));
        }, 5);

        // The glow is painted after the outlined part, so it gets no outline. Its lowest point, 14
        // + 20 = 34, stays above that of the pit, 3 + 38 = 41.
        pen.Fill(Oval(0, 14, 62, 20), glow);
        pen.Fill(Oval(-6, 12, 36, 10), PaleYellow);
    }
}
