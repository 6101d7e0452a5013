/*
 * Draws signs of help and reward as functions of a time t from 0 to 1. The rising signs share one
 * method, which is given a tone and a function that returns the sign's outline at a requested
 * scale, so a new kind needs only a shape centered on the origin. The other effects have drawings
 * of their own: turning rays with stars, a bubble that bursts, and a still picture of rays.
 */
namespace Art;

/// <summary>What does good: signs that rise from a ring on the ground, each kind with its own.</summary>
static partial class Beasts
{
    static IEnumerable<Sprite> Blessings =>
    [
        .. Blessing("fxHeal", Tone.FromRgb(0x5fd35a, 0.3f), big => Box(-25, -9.5f, 25, 9.5f, 4).Union(Box(-9.5f, -25, 9.5f, 25, 4)).Scale(big)),
        .. Blessing("fxMana", Tone.FromRgb(0x4f9cf6, 0.4f),
            big => CurvedPoly(2, -32, 6, -16, 17, -3, 30, 20, 0, 24, -30, 20, -17, -3, -4, -14).Scale(big)),
        .. Blessing("fxBuff", Tone.FromRgb(0xff9a2e, 0.3f), big => Poly(4, 0, -28, 26, 0, 11, 0, 11, 24, -11, 24, -11, 0, -26, 0).Scale(big)),
        .. Blessing("fxChakra", Tone.FromRgb(0xff7fc8, 0.3f),
            big => CurvedPoly(0, 26, -34, 16, -28, -8, -12, -2, -12, -8, -10, -20, 0, -32, 10, -20, 12, -8, 12, -2, 28, -8, 34, 16).Scale(big)),
        .. Blessing("fxMagicTicket", Tone.FromRgb(0xb45cf0, 0.2f),
            big => Box(-28, -16, 28, 16, 3).Subtract(Circle(-28, 0, 6)).Subtract(Circle(28, 0, 6)).Rotate(-16).Scale(big)),
        .. Effect("fxKeyItem", 6, Find, loops: true),
        .. Effect("fxBubble", 7, Bubble),
        Mark("fxRays", pen => Rays(pen, 16, 190, 0.1f, 34, SKColors.White)),
    ];

    static IEnumerable<Sprite> Blessing(string name, Tone tone, Func<float, SKPath> sign) => Effect(name, 6, (pen, t) =>
    {
        // The ring reaches its full width at t = 0.625 but goes on fading until 1. The alpha value
        // fits into a byte only while t is between 0 and 1.
        float ring = Min(1, t * 1.6f);
        pen.DrawLine(Oval(0, 0, 40 + 66 * ring, 13 + 21 * ring), tone.Light.WithAlpha((byte)(255 * (1 - t))), 13 * (1 - ring) + 1.5f);
        foreach (var (x, delay, size) in new[]
        {
            (-52f, 0.1f, 0.8f), (0f, 0f, 1.2f), (50f, 0.2f, 0.9f), (-24f, 0.35f, 0.62f), (30f, 0.42f, 0.6f),
        })
        {
            // Each sign has its own life from 0 to 1, which lasts 0.62 of the effect. The one with
            // delay 0.42 is still visible at the end, at life 0.94.
            float life = (t - delay) / 0.62f;
            if (life is < 0 or > 1.02f) continue;
            // A sign grows to full size by life 0.21 and shrinks after 0.7. For the middle one at
            // t = 0.5, life is 0.81 and the scale about 0.87. The limit of 1.02 above keeps the
            // scale positive.
            float big = size * Min(1, 0.5f + life * 2.4f) * (life > 0.7f ? 1 - (life - 0.7f) * 2.6f : 1);
            pen.DrawOutlined(() => pen.FillShaded(sign(big).Move(x, -30 - life * 126), tone), 4 * big);
        }
    });

    /// <summary>Turns behind a thing that matters.</summary>
    static void Find(Pen pen, float t)
    {
        pen.DrawGlow(0, 0, 120, Yellow.WithAlpha(150));
        Rays(pen, 12, 112, 0.25f, 17, Yellow.WithAlpha(190), t * 60);
        // These rays turn against the first ones. Both turn by 60 degrees per loop, twice the 30
        // degrees between twelve rays, so the end matches the start.
        Rays(pen, 12, 84, 0.3f, 12, Hot.WithAlpha(220), 15 - t * 60);
        for (int i = 0; i < 4; i++)
        {
            float way = (t + i / 4f) % 1;
            var (sin, cos) = SinCos(i * 1.7f);
            // The star's size is zero at both ends of its way, so its jump back to the middle
            // can't be seen.
            pen.Fill(Star(cos * (40 + 70 * way), sin * (40 + 70 * way), 4, 15 * Sin(way * PI), 4 * Sin(way * PI)), SKColors.White);
        }
    }

    /// <summary>Swells, trembles, bursts and gives free what was in it.</summary>
    static void Bubble(Pen pen, float t)
    {
        if (t < 0.7f)
        {
            // One radius is multiplied by the same factor that divides the other, so the bubble
            // wobbles without changing its area. It grows from 64 to 92 by t = 0.3.
            float wide = 1 + 0.07f * Sin(t * 14), size = 92 * Min(1, 0.7f + t);
            var skin = Oval(0, 0, size * wide, size / wide);
            pen.Fill(skin, new SKColor(0x60c4ecff));
            // Subtracting a copy moved to the upper left leaves a crescent at the lower right,
            // which serves as the shaded rim.
            pen.FillInside(skin, skin.Subtract(skin.Move(-9, -11)), new SKColor(0x907fb8f4));
            pen.FillInside(skin, Oval(-size * 0.42f, -size * 0.46f, size * 0.24f, size * 0.11f, -42), SKColors.White.WithAlpha(230));
            pen.FillInside(skin, Circle(-size * 0.66f, -size * 0.1f, size * 0.06f), SKColors.White.WithAlpha(230));
            pen.DrawLine(skin, new SKColor(0xe0ffffff), 5);
            return;
        }
        // The splashes start at 93 when t is 0.7, just outside the bubble's radius of 92, and
        // reach 120 at the end.
        float far = (t - 0.6f) * 90 + 84;
        for (int i = 0; i < 12; i++)
        {
            var (sin, cos) = SinCos(i * PI / 6 + 0.2f);
            pen.DrawLine(Limb(cos * far, sin * far, 3, cos * (far + 22), sin * (far + 22), 1), new SKColor(0xffe8f8ff), 9 * (1.1f - t));
        }
    }
}
