using static Art.EffectSprites;
using static Art.Outlines;

namespace Art;

/// <summary>Healing and other helpful effects: symbols that rise from a ring on the ground.</summary>
static class HealingAndBuffs
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateRisingSymbols("fxHeal", Tone.FromRgb(0x5fd35a, 0.3f), scale =>
            Box(-25, -9.5f, 25, 9.5f, 4).Union(Box(-9.5f, -25, 9.5f, 25, 4)).Scale(scale)),
        .. CreateRisingSymbols("fxMana", Tone.FromRgb(0x4f9cf6, 0.4f), scale =>
            CurvedPoly(2, -32, 6, -16, 17, -3, 30, 20, 0, 24, -30, 20, -17, -3, -4, -14).Scale(scale)),
        .. CreateRisingSymbols("fxBuff", Tone.FromRgb(0xff9a2e, 0.3f), scale =>
            Poly(4, 0, -28, 26, 0, 11, 0, 11, 24, -11, 24, -11, 0, -26, 0).Scale(scale)),
        .. CreateRisingSymbols("fxChakra", Tone.FromRgb(0xff7fc8, 0.3f), scale =>
            CurvedPoly(
                0, 26, -34, 16, -28, -8, -12, -2, -12, -8, -10, -20, 0, -32, 10, -20, 12, -8, 12, -2, 28, -8,
                34, 16).Scale(scale)),
        .. CreateRisingSymbols("fxMagicTicket", Tone.FromRgb(0xb45cf0, 0.2f), tumbles: true, symbol: scale =>
            Box(-28, -16, 28, 16, 3).Subtract(Circle(-28, 0, 6)).Subtract(Circle(28, 0, 6)).Scale(scale)),
    ];

    /// <summary>
    /// Returns an effect of five symbols that jump out of a ring on the ground, slow down and fan out. If <paramref
    /// name="tumbles"/> is true, they turn over like paper in the air.
    /// </summary>
    static IEnumerable<Sprite> CreateRisingSymbols(
        string name, Tone tone, Func<float, SKPath> symbol, bool tumbles = false)
    {
        return CreateEffect(name, 6, (pen, time) =>
        {
            float ring = Min(1, time * 1.6f);
            var groundRing = Oval(0, 0, 40 + 66 * ring, 13 + 21 * ring);
            pen.DrawLine(groundRing, tone.Light.WithAlpha((byte)(255 * (1 - time))), 13 * (1 - ring) + 1.5f);

            // The side to which a symbol flies, its height, the time at which it appears, and its size
            var symbols = new[]
            {
                (-0.55f, 146f, 0.05f, 0.85f), (0.14f, 92f, 0f, 1.15f), (0.88f, 114f, 0.15f, 0.95f),
                (-1f, 62f, 0.3f, 0.62f), (0.62f, 44f, 0.35f, 0.7f),
            };
            foreach (var (side, height, delay, size) in symbols)
            {
                float life = (time - delay) / (1 - delay);
                if (life < 0) continue;

                float flight = 1 - (1 - life) * (1 - life);
                float x = side * (36 + 60 * flight);
                float y = -26 - height * flight + 26 * life * life;
                float growth = Min(1, 0.75f + life * 2);
                float shrinkage = life > 0.6f ? 1 - (life - 0.6f) * 1.5f : 1;
                float scale = size * growth * shrinkage;
                float tumblingAngle = side * 50 + Sign(side) * 150 * life;
                float angle = tumbles ? tumblingAngle : side * 24 * flight;
                float width = tumbles ? Max(0.3f, Abs(Cos(life * 5 + side * 2))) : 1;
                pen.DrawAt(x, y, angle, width, 1, () =>
                    pen.DrawOutlined(() => pen.FillShaded(symbol(scale), tone), 4 * scale));
            }
        });
    }
}
