using static Art.Colors;
using static Art.EffectSprites;
using static Art.LightRays;

namespace Art;

/// <summary>Fireworks, confetti, balloons, and the light for a new level.</summary>
static class Celebrations
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("prefabLevelUp", 8, DrawLevelUp, sheet: "waves"),
        .. CreateEffect("fxFireWork", 8, DrawFireWork, sheet: "blasts"),
        .. new uint[] { 0xf0405a, 0xffc92e, 0x4fc3f2, 0x6fd05a, 0xb45cf0, 0xff8a3c }.Select((color, i) =>
            CreateStillEffect($"fxConfetti_{i}", pen => DrawConfetti(pen, Tone.FromRgb(color), i))),
        CreateStillEffect("fxConfettiBit", pen => pen.FillShaded(Poly(2, -15, -9, 14, -13, 16, 9, -13, 13), White, 2)),
        CreateStillEffect("fxBalloon", pen => pen.DrawOutlined(() => DrawBalloon(pen), outline: 5)),
    ];

    /// <summary>Draws light, rings and stars for a new level.</summary>
    static void DrawLevelUp(Pen pen, float time)
    {
        byte alpha = (byte)(255 * Math.Clamp(2.4f - time * 2.4f, 0, 1));
        float reach = 250 * Min(1, 0.4f + time * 1.4f);
        float hollowFraction = 0.2f + time * 0.7f;
        float width = 34 * (1 - time * 0.6f);
        DrawRays(pen, count: 16, reach, hollowFraction, width, Yellow.WithAlpha(alpha), angle: time * 40);
        for (int ring = 0; ring < 3; ring++)
        {
            float rise = Math.Clamp(time * 1.6f - ring * 0.2f, 0, 1);
            if (rise is > 0 and < 1)
                pen.DrawLine(Oval(0, 60 - rise * 240, 96 + 20 * rise, 34), PaleYellow, 15 * (1 - rise) + 1);
        }

        for (int i = 0; i < 9; i++)
        {
            var (sin, cos) = SinCos(i * 0.7f + 0.3f);
            float distance = 40 + 170 * Sqrt(time);
            float size = (1.15f - time) * (0.7f + 0.5f * GetNoise(i));
            pen.DrawOutlined(
                () =>
                {
                    var star = Star(
                        cos * distance, sin * distance * 0.8f - 30 * time, 5, 30 * size, 14 * size, 3,
                        i * 30 + time * 120);
                    pen.FillShaded(star, Gold with { Gloss = 0 }, 2.4f);
                },
                4 * size);
        }
    }

    static void DrawFireWork(Pen pen, float time)
    {
        float distance = 40 + 190 * Sqrt(time);
        for (int ring = 0; ring < 2; ring++)
        {
            for (int i = 0; i < 14; i++)
            {
                var (sin, cos) = SinCos(i * PI / 7 + ring * 0.22f);
                float outerEnd = distance * (ring == 0 ? 1 : 0.62f);
                float innerEnd = outerEnd * Math.Clamp(0.15f + time * 0.75f, 0, 0.92f);
                float width = (ring == 0 ? 17 : 13) * (1.1f - time);
                var streak = Limb(
                    cos * innerEnd, sin * innerEnd + 26 * time * time, 2,
                    cos * outerEnd, sin * outerEnd + 34 * time * time, width);
                pen.Fill(streak, SKColors.White);
            }
        }

        if (time < 0.2f) pen.Fill(Star(0, 0, 8, 66, 36, 2), SKColors.White);
    }

    static void DrawConfetti(Pen pen, Tone paper, int kind)
    {
        var scrap = (kind % 3) switch
        {
            0 => Poly(2, -15, -8, 13, -13, 16, 8, -12, 13),
            1 => Tube.Create(-19, 7, 8, -7, -10, 9, 6, 9, 9, 19, -7, 8),
            _ => Poly(3, 0, -16, 16, 11, -15, 13),
        };

        pen.FillShaded(scrap, paper, 2.4f);
    }

    static void DrawBalloon(Pen pen)
    {
        pen.DrawLine(Curve(0, 62, -7, 92, 6, 118, 0, 146), White.Shade, 3.5f);
        pen.FillShaded(Poly(3, 0, 52, 12, 70, -12, 70), White);
        var balloon = Blob(-46, -14, -34, -54, 0, -68, 34, -54, 46, -14, 28, 34, 0, 56, -28, 34);
        pen.FillShaded(balloon, White with { Gloss = 0.8f });
    }
}
