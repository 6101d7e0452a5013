/*
 * Draws bursts, a cloud, a tap ring and two still sprites for celebrations. Each animated method
 * computes its whole picture from the time and shares no fields with the others, so one can change
 * without affecting the rest. Widths shrink with time but keep a small remainder, which lets lines
 * thin out rather than reach zero. Only the tap ring loops, so only its end has to lead back into
 * its start.
 */
using static Art.Colors;
using static Art.EffectParts;

namespace Art;

/// <summary>
/// Short effects for creatures and objects that appear, for taps on the screen, and for celebrations.
/// </summary>
static class Pops
{
    public static IEnumerable<Sprite> All =>
    [
        .. CreateEffect("fxAppear", 6, DrawAppearance),
        .. CreateEffect("fxFireWork", 8, DrawFireWork, sheet: "blasts"),
        .. CreateEffect("fxClickEffect", 5, DrawClickEffect),
        .. CreateEffect("tapRing", 6, DrawTapRing, loops: true),
        CreateFxSprite("fxConfettiBit", pen => pen.FillShaded(Poly(2, -15, -9, 14, -13, 16, 9, -13, 13), White, 2)),
        CreateFxSprite("fxBalloon", pen => pen.DrawOutlined(() => DrawBalloon(pen), outline: 5)),
    ];

    static void DrawBalloon(Pen pen)
    {
        // The string and the knot come first because the balloon covers their upper ends.
        pen.DrawLine(Curve(0, 62, -7, 92, 6, 118, 0, 146), White.Shade, 3.5f);
        pen.FillShaded(Poly(3, 0, 52, 12, 70, -12, 70), White);
        var balloon = Blob(-46, -14, -34, -54, 0, -68, 34, -54, 46, -14, 28, 34, 0, 56, -28, 34);
        // The with expression makes a changed copy, so the shared White tone keeps its own gloss.
        pen.FillShaded(balloon, White with { Gloss = 0.8f });
    }

    /// <summary>Draws the effect for an object or creature that appears: a light, then a cloud that opens.</summary>
    static void DrawAppearance(Pen pen, float time)
    {
        // The stages overlap: rays and star before 0.25, rays behind the cloud until 0.45, then
        // the cloud alone.
        if (time < 0.45f)
        {
            DrawRays(pen, count: 14, reach: 130 + 90 * time, hollowFraction: time * 1.3f, width: 26, Sky);
            DrawRays(pen, count: 14, reach: 104 + 80 * time, hollowFraction: time * 1.3f, width: 20, SKColors.White);
        }

        if (time < 0.25f)
        {
            pen.Fill(Star(0, 0, 8, 84, 50, 3), SKColors.White);
            return;
        }

        var lumps = Enumerable.Range(0, 11).Select(i =>
        {
            // Eleven steps of 0.571 radians make about 6.28, a full turn, so a new lump count
            // needs a new step.
            float x = Cos(i * 0.571f) * (46 + 78 * time);
            float y = Sin(i * 0.571f) * (40 + 62 * time) - 24 * time;
            float size = (24 + 14 * GetNoise(i)) * (1.15f - time * 0.5f);
            return (x, y, size);
        });
        // This stays 0 until time 0.24, just before the cloud first shows, and reaches 0.95 at
        // time 1.
        float shrinkage = Math.Clamp(time * 1.25f - 0.3f, 0, 0.95f);
        DrawLumps(pen, lumps, shrinkage, SKColors.White, new SKColor(0xffc9d8f2));
    }

    static void DrawFireWork(Pen pen, float time)
    {
        float distance = 40 + 190 * Sqrt(time);
        for (int ring = 0; ring < 2; ring++)
        {
            for (int i = 0; i < 14; i++)
            {
                // The offset of 0.22 is about half the step of PI / 7, which puts the inner
                // streaks between the outer ones.
                var (sin, cos) = SinCos(i * PI / 7 + ring * 0.22f);
                float outerEnd = distance * (ring == 0 ? 1 : 0.62f);
                float innerEnd = outerEnd * Math.Clamp(0.15f + time * 0.75f, 0, 0.92f);
                float width = (ring == 0 ? 17 : 13) * (1.1f - time);
                // The outer end sinks by 34 and the inner one by 26 at time 1, so the streaks
                // droop as they fly.
                var streak = Limb(
                    cos * innerEnd, sin * innerEnd + 26 * time * time, 2,
                    cos * outerEnd, sin * outerEnd + 34 * time * time, width);
                pen.Fill(streak, SKColors.White);
            }
        }

        if (time < 0.2f) pen.Fill(Star(0, 0, 8, 66, 36, 2), SKColors.White);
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

    /// <summary>Draws a ring that shows the player where to tap.</summary>
    static void DrawTapRing(Pen pen, float time)
    {
        pen.DrawLine(Circle(0, 0, 54 + 8 * Sin(time * 2 * PI)), Tone.Ink, 22);
        // The narrower yellow line leaves 5 units of ink on either side.
        pen.DrawLine(Circle(0, 0, 54 + 8 * Sin(time * 2 * PI)), PaleYellow, 12);
        // This ring is fully transparent at time 1, which hides its jump back to radius 66.
        pen.DrawLine(Circle(0, 0, 66 + 56 * time), PaleYellow.WithAlpha((byte)(255 * (1 - time))), 9 * (1 - time) + 1);
    }
}
