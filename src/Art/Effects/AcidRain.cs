/*
 * Draws a looping effect in which each frame depends only on its time: first the acid drops, then
 * the cloud, which covers them where they overlap. The drops wrap around with % 1 and the cloud
 * moves by a whole sine period, so the picture at time 1 equals the one at time 0 and the loop
 * doesn't jump.
 */
using static Art.Colors;
using static Art.EffectSprites;

namespace Art;

/// <summary>The hero's spell that creates a cloud with a face, from which acid falls.</summary>
static class AcidRain
{
    public static IEnumerable<Sprite> All => CreateEffect("AcidRain", 6, DrawCloudburst, loops: true, sheet: "storms");

    static void DrawCloudburst(Pen pen, float time)
    {
        var acid = Tone.FromRgb(0x9fe03a, 0.7f);
        DrawAcidDrops(pen, time, acid);
        DrawAngryCloud(pen, time);
    }

    /// <summary>Draws drops of acid that fall and splash on the ground.</summary>
    static void DrawAcidDrops(Pen pen, float time, Tone acid)
    {
        for (int i = 0; i < 7; i++)
        {
            // The offset spreads the drops over the cycle: at time 0, drop 1 is at 0.41 and still
            // falls, while drop 2 is at 0.82 and already splashes. A drop starts at -186 and has
            // come down to -6, just above the ground, when fall reaches 0.72.
            float fall = (time + i * 0.41f) % 1;
            float x = -84 + i * 28;
            if (fall < 0.72f)
            {
                var drop = ElementalShapes.Tongue(x, -186 + fall * 250, 27, 48, 0);
                pen.DrawOutlined(() => pen.FillShaded(drop, acid, 2), outline: 3.5f);
                continue;
            }

            // The splash throws up two drops, which fly apart.
            float age = (fall - 0.72f) / 0.28f;
            pen.DrawOutlined(() =>
            {
                pen.DrawLine(Oval(x, -2, 12 + 16 * age, 4 + 4 * age), acid.Base, 6 - 3 * age);
                foreach (int side in Sides)
                {
                    var drop = ElementalShapes.Tongue(0, 0, 13 - 5 * age, 26 - 8 * age, 0)
                        .Rotate(side * -150)
                        .Move(x + side * (15 + 13 * age), -24 - 14 * age);
                    pen.FillShaded(drop, acid with { Gloss = 0 }, 2);
                }
            }, outline: 3);
        }
    }

    static void DrawAngryCloud(Pen pen, float time)
    {
        float breath = Sin(time * 2 * PI);
        float width = 1 + breath * 0.05f;
        // The height shrinks while the width grows: at breath 1 the cloud is 5 % wider and 8 %
        // flatter, and its mouth is least open.
        float height = 1 - breath * 0.08f;
        pen.DrawAt(0, -232 + breath * 5, degrees: 0, width, height, () => pen.DrawOutlined(() =>
        {
            var cloud = Blob(
                -96, 22, -112, -8, -82, -34, -54, -34, -34, -66, 12, -70, 38, -44, 78, -44, 110, -10, 94, 22, 0, 30)
                .WithBumps(46, 12);
            pen.FillShaded(cloud, Tone.FromRgb(0x6f8a54));
            foreach (int side in Sides)
            {
                pen.Fill(Blob(side * 12, -6, side * 40, -20, side * 42, 2, side * 24, 8), PaleYellow);
                pen.Fill(Circle(side * 25, -3, 6), Tone.Ink);
            }

            pen.Fill(Blob(-20, 20, 0, 13, 20, 20, 0, 28 - breath * 6), Tone.Ink);
        }));
    }
}
