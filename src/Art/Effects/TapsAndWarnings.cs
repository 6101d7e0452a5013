using static Art.Colors;
using static Art.EffectSprites;
using static Art.LightRays;

namespace Art;

/// <summary>
/// Signs for the player: where to tap, that a tap has been received, and that an enemy is about to hit.
/// </summary>
static class TapsAndWarnings
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("tapRing", 6, DrawTapRing, loops: true),
        .. CreateEffect("fxClickEffect", 5, DrawClickEffect),
        .. CreateEffect("fxAttackSign", 4, DrawAttackSign),
    ];

    /// <summary>Draws a ring that shows the player where to tap.</summary>
    static void DrawTapRing(Pen pen, float time)
    {
        pen.DrawLine(Circle(0, 0, 54 + 8 * Sin(time * 2 * PI)), Tone.Ink, 22);
        pen.DrawLine(Circle(0, 0, 54 + 8 * Sin(time * 2 * PI)), PaleYellow, 12);
        pen.DrawLine(Circle(0, 0, 66 + 56 * time), PaleYellow.WithAlpha((byte)(255 * (1 - time))), 9 * (1 - time) + 1);
    }

    static void DrawClickEffect(Pen pen, float time)
    {
        pen.DrawLine(Circle(0, 0, 22 + 44 * Sqrt(time)), SKColors.White, 13 * (1 - time) + 1);
        for (int i = 0; i < 8; i++)
        {
            var ray = Poly(
                1,
                0, -34 - 40 * time, 6 * (1 - time) + 0.5f, -44 - 46 * time,
                0, -58 - 46 * time, -6 * (1 - time) - 0.5f, -44 - 46 * time)
                .Rotate(i * 45 + 22);
            pen.Fill(ray, SKColors.White);
        }
    }

    /// <summary>
    /// Draws the red "!" that warns the player before a hit. It appears too large, then shrinks and trembles.
    /// </summary>
    static void DrawAttackSign(Pen pen, float time)
    {
        (float stretchX, float stretchY, float angle) = time switch
        {
            < 0.1f => (0.62f, 0.7f, -10f),
            < 0.4f => (1.25f, 1.2f, 6),
            < 0.8f => (0.98f, 0.9f, -4),
            _ => (1.04f, 1.04f, 3),
        };
        if (time is > 0.1f and < 0.5f)
            DrawRays(pen, count: 12, reach: 104, hollowFraction: 0.62f, width: 12, Yellow);

        pen.DrawAt(0, 0, angle, stretchX, stretchY, () => pen.DrawOutlined(() =>
        {
            var bar = Poly(9, -25, -70, 25, -74, 13, 12, -11, 12);
            var dot = Blob(-17, 36, 0, 20, 17, 36, 0, 53);
            pen.FillShaded(bar, Tone.FromRgb(0xf2382e, 0.5f));
            pen.FillShaded(dot, Tone.FromRgb(0xf2382e, 0.3f));
        }));
    }
}
