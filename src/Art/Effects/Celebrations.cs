/*
 * Creates one animated firework and two still sprites, all in white or shades of it. The firework
 * has no stored particles: each frame calculates its streaks from the time.
 */
using static Art.Colors;
using static Art.EffectSprites;

namespace Art;

/// <summary>Fireworks, confetti and balloons.</summary>
static class Celebrations
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("fxFireWork", 8, DrawFireWork, sheet: "blasts"),
        CreateStillEffect("fxConfettiBit", pen => pen.FillShaded(Poly(2, -15, -9, 14, -13, 16, 9, -13, 13), White, 2)),
        CreateStillEffect("fxBalloon", pen => pen.DrawOutlined(() => DrawBalloon(pen), outline: 5)),
    ];

    static void DrawFireWork(Pen pen, float time)
    {
        // The root makes the burst fast at first: half of the 190 pixels are covered at time 0.25.
        float distance = 40 + 190 * Sqrt(time);
        for (int ring = 0; ring < 2; ring++)
        {
            for (int i = 0; i < 14; i++)
            {
                var (sin, cos) = SinCos(i * PI / 7 + ring * 0.22f);
                float outerEnd = distance * (ring == 0 ? 1 : 0.62f);
                // The inner end catches up with the outer one, from 15 % to 90 % of its distance,
                // so the streaks shorten as they fly.
                float innerEnd = outerEnd * Math.Clamp(0.15f + time * 0.75f, 0, 0.92f);
                float width = (ring == 0 ? 17 : 13) * (1.1f - time);
                // Both ends sink with the square of time, the outer one further, so the streaks
                // droop.
                var streak = Limb(
                    cos * innerEnd, sin * innerEnd + 26 * time * time, 2,
                    cos * outerEnd, sin * outerEnd + 34 * time * time, width);
                pen.Fill(streak, SKColors.White);
            }
        }

        if (time < 0.2f) pen.Fill(Star(0, 0, 8, 66, 36, 2), SKColors.White);
    }

    static void DrawBalloon(Pen pen)
    {
        // String and knot come first, so that the balloon covers their upper ends.
        pen.DrawLine(Curve(0, 62, -7, 92, 6, 118, 0, 146), White.Shade, 3.5f);
        pen.FillShaded(Poly(3, 0, 52, 12, 70, -12, 70), White);
        var balloon = Blob(-46, -14, -34, -54, 0, -68, 34, -54, 46, -14, 28, 34, 0, 56, -28, 34);
        pen.FillShaded(balloon, White with { Gloss = 0.8f });
    }
}
