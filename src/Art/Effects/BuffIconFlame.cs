/*
 * Draws a looping blaze as four nested layers, from a large red one to a small pale yellow one,
 * with sparks on top. The layers share the same beats and differ only in scale and color, so they
 * flicker together.
 */
using static Art.Colors;
using static Art.EffectSprites;
using static Art.Outlines;

namespace Art;

/// <summary>The flame behind the icon of an active buff.</summary>
static class BuffIconFlame
{
    public static IEnumerable<Sprite> All => CreateEffect("fxFire", 6, DrawBlaze, loops: true);

    /// <summary>Draws flickering flames with sparks.</summary>
    public static void DrawBlaze(Pen pen, float time)
    {
        foreach (var (fraction, color) in new[] { (1f, Red), (0.74f, Orange), (0.5f, Yellow), (0.28f, PaleYellow) })
        {
            var fire = new SKPath();
            for (int i = -2; i <= 2; i++)
            {
                // The offset keeps the five flames out of step, and the whole sine period closes
                // the loop. The middle flame is 114 to 158 high, the outermost ones 48 to 92.
                float beat = Sin((time + i * 0.37f) * 2 * PI);
                float height = 136 - Abs(i) * 33 + beat * 22;
                var flame = Flame(i * 21 * fraction, -6, 23 * fraction, height * fraction, beat * 13 * fraction);
                fire = fire.Union(flame);
            }

            pen.Fill(fire, color);
        }

        for (int i = 0; i < 4; i++)
        {
            float rise = (time + i * 0.25f) % 1;
            var spark = Poly(1, 0, -10, 6, 0, 0, 10, -6, 0)
                .Scale(1.2f - rise)
                .Move(Sin(i * 2.3f + rise * 4) * 42, -66 - rise * 112);
            pen.Fill(spark, rise < 0.5f ? Yellow : Orange);
        }
    }
}
