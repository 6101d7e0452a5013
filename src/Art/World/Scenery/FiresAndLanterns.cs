using static Art.Brushes;
using static Art.SceneryColors;

namespace Art;

/// <summary>Flames, torches, campfires, cauldrons and lanterns.</summary>
static class FiresAndLanterns
{
    /// <summary>Draws a flickering flame. Its animation repeats, with a time from 0 to 1.</summary>
    public static void DrawFlame(
        Pen pen, float x, float y, float size, float time, uint outer = 0xf0602a, uint inner = 0xffc53a)
    {
        float angle = time * 2 * PI;
        float sway = Sin(angle) * 0.16f;
        float flicker = 1 + Cos(angle * 2) * 0.08f;

        pen.DrawGlow(x, y - size * 0.5f, size * 2.1f, Rgb(inner, 0.42f));
        pen.Fill(CreateTongue(1, sway), Rgb(outer));
        pen.Fill(CreateTongue(0.72f, sway * 0.6f - 0.05f), Rgb(inner));
        pen.Fill(CreateTongue(0.38f, sway * 0.4f), Rgb(0xfff6c8));

        SKPath CreateTongue(float scale, float lean) =>
            Blob(
                x - size * 0.42f * scale, y - size * 0.22f * scale,
                x - size * 0.34f * scale + lean * size * 0.4f, y - size * 0.7f * scale * flicker,
                x + lean * size, y - size * 1.5f * scale * flicker,
                x + size * 0.3f * scale + lean * size * 0.3f, y - size * 0.78f * scale,
                x + size * 0.42f * scale, y - size * 0.24f * scale,
                x, y + size * 0.1f * scale);
    }

    /// <summary>
    /// Draws a fire with several tongues and sparks, which stands at (x, y). The animation loops once while <paramref
    /// name="time"/> goes from 0 to 1.
    /// </summary>
    static void DrawFire(
        Pen pen, float x, float y, float halfWidth, float height, float time, uint outer = 0xf0602a,
        uint inner = 0xffc53a)
    {
        pen.DrawGlow(x, y - height * 0.4f, height * 1.15f, Rgb(inner, 0.36f + 0.08f * Sin(time * 4 * PI)));

        // Without the delay, the third of four frames would be the mirror image of the first one.
        const float delay = 0.06f;
        foreach (var (size, color) in new[] { (1f, outer), (0.7f, inner), (0.4f, 0xfff6c8u) })
            pen.Fill(ElementalShapes.Fire(x, y, halfWidth * size, height * size, time + delay), Rgb(color));

        for (int i = 0; i < 3; i++)
        {
            float rise = (time + i / 3f) % 1;
            float size = halfWidth * 0.2f * (1.3f - rise);
            var spark = Poly(1, 0, -size * 1.5f, size, 0, 0, size * 1.5f, -size, 0)
                .Move(x + Sin(i * 2.4f + rise * 5) * halfWidth * 0.9f, y - height * (0.65f + 0.75f * rise));
            pen.FillInside(spark, spark, Rgb(inner));
        }
    }

    /// <summary>Draws a torch on a pole, about 230 pixels high.</summary>
    public static void DrawTorch(Pen pen, Tone pole, float time, uint outer = 0xf0602a, uint inner = 0xffc53a)
    {
        pen.DrawThinlyOutlined(() =>
        {
            pen.FillShaded(Limb(0, 0, 20, 0, -150, 15), pole);
            DrawFire(pen, 0, -176, halfWidth: 29, height: 92, time, outer, inner);
            pen.FillShaded(Poly(5, -28, -178, 28, -178, 15, -138, -15, -138), Iron);
        });
    }

    public static void DrawCampfire(Pen pen, float time) => pen.DrawThinlyOutlined(() =>
    {
        pen.FillShaded(Limb(-54, -4, 26, 44, -34, 22), Oak.Darker(0.12f));
        DrawFire(pen, 0, -22, halfWidth: 45, height: 114, time);
        pen.FillShaded(Limb(54, -4, 26, -40, -26, 22), Oak);

        // Ring of stones
        (float X, float Y, float Size)[] stones = [(-66, 4, 17), (-36, 14, 19), (0, 17, 18), (36, 14, 20), (66, 3, 17)];
        foreach (var (x, y, size) in stones)
            pen.FillShaded(Oval(x, y, size, size * 0.76f), Iron with { Gloss = 0 }, 2.6f);
    });

    /// <summary>Draws a black cauldron over a fire, with a bubbling brew.</summary>
    public static void DrawCauldron(Pen pen, uint brew, float time) => pen.DrawThinlyOutlined(() =>
    {
        DrawFire(pen, -58, 2, halfWidth: 30, height: 78, time);
        DrawFire(pen, 58, 2, halfWidth: 30, height: 78, (time + 0.4f) % 1);
        pen.DrawAt(0, -32, () => DrawPot(pen, brew, time));
        DrawFire(pen, 0, 10, halfWidth: 40, height: 50, (time + 0.7f) % 1);
    });

    static void DrawPot(Pen pen, uint brew, float time)
    {
        foreach (float x in new float[] { -44, 44 })
            pen.FillShaded(Limb(x, -10, 18, x * 1.3f, 32, 12), Tone.FromRgb(0x5a5570));

        var pot = Blob(-78, -70, -68, -22, -30, 2, 30, 2, 68, -22, 78, -70, 60, -112, -60, -112);
        pen.FillShaded(pot, Tone.FromRgb(0x5a5570, 0.3f));
        pen.FillShaded(Oval(0, -112, 70, 20), Tone.FromRgb(0x6d6884));
        pen.Fill(Oval(0, -110, 56, 13), Rgb(brew));

        // Bubbles that rise, swell and burst into drops
        for (int i = 0; i < 4; i++)
        {
            float age = (time + i * 0.3f) % 1;
            float x = -36 + i * 24;
            if (age < 0.7f)
            {
                pen.FillShaded(Circle(x, -112 - 22 * age, 7 + 14 * age), Tone.FromRgb(brew, 0.8f), 2);
                continue;
            }

            foreach (int side in Sides) pen.FillShaded(Circle(x + side * 13, -146, 4.5f), Tone.FromRgb(brew), 1.5f);
        }
    }

    /// <summary>Draws a lamp on a bent pole, about 240 pixels high.</summary>
    public static void DrawLantern(Pen pen, Tone pole, SKColor light) => pen.DrawThinlyOutlined(() =>
    {
        pen.FillShaded(Limb(0, 2, 20, -4, -220, 13, 3), pole);
        pen.FillShaded(Limb(-6, -214, 13, 52, -206, 10, -9), pole);
        pen.DrawGlow(52, -162, 120, light.WithAlpha(130));

        var glass = new Tone(
            Base: light,
            Light: Tone.Mix(light, SKColors.White, 0.7f),
            Shade: Tone.Mix(light, Tone.ShadowTint, 0.3f),
            Line: Iron.Line);
        pen.FillShaded(Box(34, -186, 70, -138, 9), glass, 3);
        pen.FillShaded(Poly(4, 28, -182, 76, -182, 52, -206), Iron);
        pen.FillShaded(Box(30, -142, 74, -132, 4), Iron);
    });

    /// <summary>
    /// Adds a lamp beside the road, towards which its light hangs. <paramref name="side"/> is -1 (left) or 1 (right).
    /// </summary>
    public static void AddLantern(
        Section section, float x, float y, int side, Tone pole, SKColor light, float scale = 1.1f)
    {
        section.KeepLandmarkVisible(x, y, halfWidth: 70, height: 260);
        section.AddUpright(x, y, 30, () => DrawLantern(section.Pen, pole, light), scale, isMirrored: side > 0);
    }
}
