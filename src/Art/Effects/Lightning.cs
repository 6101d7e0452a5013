using static Art.Colors;
using static Art.EffectSprites;

namespace Art;

/// <summary>A lightning bolt that strikes the road.</summary>
static class Lightning
{
    public static IEnumerable<Sprite> All => CreateEffect("fxLightning", 4, DrawLightning, sheet: "lights");

    /// <summary>
    /// Draws a lightning bolt that strikes the ground. Its path changes in each frame, and it breaks up at the end.
    /// </summary>
    static void DrawLightning(Pen pen, float time)
    {
        // The bolt is so long that its upper end is off screen, even if it is drawn small and strikes close to the
        // hero.
        const float height = 1700;
        const float spacing = 110;
        int frame = (int)Round(time * 3);
        float thickness = frame switch
        {
            0 => 1,
            1 => 1.15f,
            2 => 0.6f,
            _ => 0.3f,
        };

        foreach (var (width, color) in new[] { (120f, LightningViolet), (76f, Yellow), (34f, SKColors.White) })
        {
            if (frame < 3)
            {
                var bolt = ElementalShapes.Arc(0, -height, 0, 0, width * thickness, frame, spacing, endWidth: 0.4f);
                pen.Fill(bolt, color);
                DrawBoltBranches(pen, frame, width * thickness, spacing, color);
            }
            else
            {
                // Only pieces of the bolt are left.
                for (int i = 0; i < 7; i++)
                {
                    float y = -60 - i * 240;
                    var piece = ElementalShapes.Arc(
                        (GetNoise(i) - 0.5f) * 90, y - 130, (GetNoise(i + 9) - 0.5f) * 90, y, width * thickness, i, 46);
                    pen.Fill(piece, color);
                }
            }
        }

        DrawLightningImpact(pen, frame);
    }

    /// <summary>Draws arcs that branch off a bolt on both sides.</summary>
    static void DrawBoltBranches(Pen pen, int frame, float width, float spacing, SKColor color)
    {
        for (int i = 0; i < 6; i++)
        {
            int side = (i + frame) % 2 == 0 ? 1 : -1;
            float y = -spacing * (1.5f + i * 2.5f + frame % 2);
            float length = 150 + 60 * GetNoise(i + frame * 7);
            pen.Fill(ElementalShapes.Arc(0, y, side * length, y + length, width * 0.5f, i + frame * 7, 52), color);
        }
    }

    /// <summary>Draws the flash where a bolt strikes the ground, with sparks that jump over the ground.</summary>
    static void DrawLightningImpact(Pen pen, int frame)
    {
        if (frame == 3) return;
        foreach (var (width, color) in new[] { (34f, Yellow), (15f, SKColors.White) })
        {
            for (int i = 0; i < 8; i++)
            {
                var (sin, cos) = SinCos((i + 0.6f * GetNoise(i + frame * 8)) * PI / 4);
                float start = frame == 2 ? 70 : 0;
                float end = 110 + 50 * GetNoise(i + frame * 5) + frame * 14;
                var spark = ElementalShapes.Arc(
                    cos * start, sin * start * 0.55f, cos * end, sin * end * 0.55f, width * (1 - frame * 0.28f),
                    i + frame * 8);
                pen.Fill(spark, color);
            }
        }

        if (frame < 2)
            pen.Fill(Star(0, 0, 11, 92 - frame * 26, 54 - frame * 18, 2, frame * 16).Flatten(), SKColors.White);
    }
}
