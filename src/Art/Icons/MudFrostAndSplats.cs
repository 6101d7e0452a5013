using static Art.Ink.Figure;

namespace Art;

public static partial class Icons
{
    /// <summary>The mud and frost on blocked buttons, and the splats that cover the screen.</summary>
    static IEnumerable<Sprite> MudFrostAndSplats =>
    [
        // Shown over the buttons of items and spells while they are blocked by mud or frost
        CreateIcon(
            "overlay_mud",
            Shaded(
                SvgPath("M-58 -30C-50 -62 -20 -48 -8 -58C14 -70 26 -46 44 -52C66 -56 60 -24 56 -8C64 6 52 20 44 18C42 44 30 44 28 20C14 22 10 30 8 50C4 64 -8 62 -10 44C-12 26 -22 20 -30 24C-36 40 -48 34 -46 16C-64 10 -62 -12 -58 -30Z"),
                bark),
            150),
        new Sprite("overlay_frost", DrawFrost) { Sheet = "icons" },

        .. Enumerable.Range(1, 3).Select(kind =>
            new Sprite($"screenSplat{kind}", pen => DrawSplat(pen, kind)) { Sheet = "splats" }),
    ];

    /// <summary>Draws a pane of ice with crystals in its corners.</summary>
    static void DrawFrost(Pen pen)
    {
        var pane = Box(-66, -66, 66, 66, 22);
        (float X, float Y, float Angle)[] corners = [(-66, -66, 0), (66, -66, 90), (66, 66, 180), (-66, 66, 270)];
        pen.Fill(pane, new SKColor(0x90a8e4ff));
        foreach (var (x, y, angle) in corners) pen.DrawRotated(x, y, angle, () => DrawFrostCrystal(pen));
        pen.DrawLine(pane, SKColors.White, 6);
    }

    static void DrawFrostCrystal(Pen pen)
    {
        (float Degrees, float Length)[] rays = [(8, 62), (45, 84), (82, 62), (26, 46), (64, 46)];
        foreach (var (degrees, length) in rays)
            pen.Fill(Poly(1, 0, -7, length, 0, 0, 7).Rotate(degrees), SKColors.White.WithAlpha(220));
    }

    /// <summary>Draws a white splat, which the game tints in the color of the thrown item.</summary>
    static void DrawSplat(Pen pen, int kind)
    {
        int armCount = 7 + kind;
        var splat = Circle(0, 0, 150);
        for (int i = 0; i < armCount; i++)
        {
            var (sin, cos) = SinCos((i + kind * 0.4f) * 2 * PI / armCount);
            float length = 196 + 44 * Sin(i * 2.3f + kind * 1.7f);
            float endWidth = 58 + 16 * Sin(i * 3.1f);
            splat = splat.Union(Limb(cos * 60, sin * 60, 130, cos * length, sin * length, endWidth));
        }

        // Two drips and two drops
        splat = splat
            .Union(Limb(-70, 60, 74, -80, 330, 46))
            .Union(Limb(50, 60, 64, 56, 262 + kind * 26, 38))
            .Union(Circle(246, -206, 30))
            .Union(Circle(-276, 130, 24));

        pen.Fill(splat, new SKColor(0xffd8d2e2));
        pen.FillInside(splat, splat.Move(-12, -16), SKColors.White);
        pen.FillInside(splat, Oval(-70, -90, 52, 22, -34), new SKColor(0xffece8f2));
    }
}
