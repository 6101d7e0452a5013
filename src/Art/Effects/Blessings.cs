/*
 * Creates the sprites of helpful effects. Most of them share CreateBlessing, which takes only a
 * tone and a function that returns the symbol's path at a given scale, and which animates ring and
 * symbols itself. The turning rays and the bubble have their own drawing methods, and fxRays is a
 * single still picture. Every frame is calculated from its time alone, so frames can be drawn in
 * any order.
 */
using static Art.Colors;
using static Art.EffectParts;
using static Art.Outlines;

namespace Art;

/// <summary>Helpful effects, such as healing: symbols that rise from a ring on the ground.</summary>
static class Blessings
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateBlessing("fxHeal", Tone.FromRgb(0x5fd35a, 0.3f), scale =>
            Box(-25, -9.5f, 25, 9.5f, 4).Union(Box(-9.5f, -25, 9.5f, 25, 4)).Scale(scale)),
        .. CreateBlessing("fxMana", Tone.FromRgb(0x4f9cf6, 0.4f), scale =>
            CurvedPoly(2, -32, 6, -16, 17, -3, 30, 20, 0, 24, -30, 20, -17, -3, -4, -14).Scale(scale)),
        .. CreateBlessing("fxBuff", Tone.FromRgb(0xff9a2e, 0.3f), scale =>
            Poly(4, 0, -28, 26, 0, 11, 0, 11, 24, -11, 24, -11, 0, -26, 0).Scale(scale)),
        .. CreateBlessing("fxChakra", Tone.FromRgb(0xff7fc8, 0.3f), scale =>
            CurvedPoly(
                0, 26, -34, 16, -28, -8, -12, -2, -12, -8, -10, -20, 0, -32, 10, -20, 12, -8, 12, -2, 28, -8,
                34, 16).Scale(scale)),
        .. CreateBlessing("fxMagicTicket", Tone.FromRgb(0xb45cf0, 0.2f), tumbles: true, symbol: scale =>
            Box(-28, -16, 28, 16, 3).Subtract(Circle(-28, 0, 6)).Subtract(Circle(28, 0, 6)).Scale(scale)),
        .. CreateEffect("fxKeyItem", 6, DrawTurningRays, loops: true),
        .. CreateEffect("fxBubble", 7, DrawBubble),
        CreateFxSprite("fxRays", pen =>
            DrawRays(pen, count: 16, reach: 190, hollowFraction: 0.1f, width: 34, SKColors.White)),
    ];

    /// <summary>
    /// Returns an effect of five symbols that jump out of a ring on the ground, slow down and fan out. If <paramref
    /// name="tumbles"/> is true, they turn over like paper in the air.
    /// </summary>
    static IEnumerable<Sprite> CreateBlessing(string name, Tone tone, Func<float, SKPath> symbol, bool tumbles = false)
    {
        return CreateEffect(name, 6, (pen, time) =>
        {
            // The ring reaches its full size of 106 by 34 at time 0.625, while its line thins from
            // 14.5 to 1.5. The alpha falls to 0 at time 1; a later time would make it negative and
            // break the cast to byte.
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
                // Stretches the time left after the delay to 0 to 1, so that late symbols live
                // faster and all end together: with a delay of 0.3, time 0.65 gives a life of 0.5.
                // A negative life means that the symbol hasn't appeared yet.
                float life = (time - delay) / (1 - delay);
                if (life < 0) continue;

                // Fast at first, then slower: at half its life, a symbol has made 75 % of its
                // flight.
                float flight = 1 - (1 - life) * (1 - life);
                float x = side * (36 + 60 * flight);
                // The last term grows with the square of life, like gravity, and lets the symbol
                // sink a little at the end. At life 1 it cancels the -26, so the symbol ends
                // exactly at its height.
                float y = -26 - height * flight + 26 * life * life;
                // Grows from 75 % to full size by life 0.125, keeps it until 0.6, then shrinks to
                // 40 %.
                float scale = size * Min(1, 0.75f + life * 2) * (life > 0.6f ? 1 - (life - 0.6f) * 1.5f : 1);
                float angle = tumbles ? side * 50 + (side < 0 ? -150 : 150) * life : side * 24 * flight;
                // The changing width looks like a turn in depth; the minimum of 0.3 keeps the
                // symbol from vanishing when seen edge-on.
                float width = tumbles ? Max(0.3f, Abs(Cos(life * 5 + side * 2))) : 1;
                pen.DrawAt(x, y, angle, width, 1, () =>
                    pen.DrawOutlined(() => pen.FillShaded(symbol(scale), tone), 4 * scale));
            }
        });
    }

    /// <summary>Draws light rays that turn behind an important object.</summary>
    static void DrawTurningRays(Pen pen, float time)
    {
        pen.DrawGlow(0, 0, 120, Yellow.WithAlpha(150));
        // Twelve evenly spread rays are 30 degrees apart, so a turn by 60 degrees ends on the same
        // picture and the loop is seamless. Keep the turn a multiple of 30 if the count stays 12.
        DrawRays(pen, count: 12, reach: 112, hollowFraction: 0.25f, width: 17, Yellow.WithAlpha(190), angle: time * 60);
        DrawRays(
            pen, count: 12, reach: 84, hollowFraction: 0.3f, width: 12, PaleYellow.WithAlpha(220),
            angle: 15 - time * 60);
        for (int i = 0; i < 4; i++)
        {
            // The stars start a quarter of a cycle apart. Their size is 0 at both ends of the
            // sine, which hides the jump from distance 110 back to 40.
            float progress = (time + i / 4f) % 1;
            var (sin, cos) = SinCos(i * 1.7f);
            var star = Star(
                cos * (40 + 70 * progress), sin * (40 + 70 * progress), 4, 15 * Sin(progress * PI),
                4 * Sin(progress * PI));
            pen.Fill(star, SKColors.White);
        }
    }

    /// <summary>Draws a bubble that swells, trembles and bursts.</summary>
    static void DrawBubble(Pen pen, float time)
    {
        if (time < 0.7f)
        {
            // One axis is multiplied by this and the other divided by it, so the bubble trembles
            // without changing its area.
            float width = 1 + 0.07f * Sin(time * 14);
            float size = 92 * Min(1, 0.7f + time);
            var skin = Oval(0, 0, size * width, size / width);

            pen.Fill(skin, new SKColor(0x60c4ecff));
            pen.FillInside(skin, skin.Subtract(skin.Move(-9, -11)), new SKColor(0x907fb8f4));
            var highlight = Oval(-size * 0.42f, -size * 0.46f, size * 0.24f, size * 0.11f, -42);
            pen.FillInside(skin, highlight, SKColors.White.WithAlpha(230));
            pen.FillInside(skin, Circle(-size * 0.66f, -size * 0.1f, size * 0.06f), SKColors.White.WithAlpha(230));
            pen.DrawLine(skin, new SKColor(0xe0ffffff), 5);
            return;
        }

        // At time 0.7, when the bubble bursts, this is 93, about the bubble's size of 92, so the
        // splashes start where the skin was.
        float distance = (time - 0.6f) * 90 + 84;
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = SinCos(i * PI / 6 + 0.2f);
            var splash = Limb(cos * distance, sin * distance, 3, cos * (distance + 22), sin * (distance + 22), 1);
            pen.DrawLine(splash, new SKColor(0xffe8f8ff), 9 * (1.1f - time));
        }
    }
}
