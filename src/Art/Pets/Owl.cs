/*
 * Draws an owl from behind with its face turned to the viewer, and separately the effect of its
 * spell. DrawOwl paints from back to front: wings and tail, body, kerchief, head. Power and Mouth
 * make the head glow and change the eyes, and Mouth alone adds rays. DrawOwlSpell needs no pose,
 * only a time from 0 to 1, and is centered on the origin.
 */
using static Art.BodyParts;
using static Art.Colors;
using static Art.PetParts;
using static Art.Outlines;

namespace Art;

/// <summary>The owl, and the symbols of its spell.</summary>
static class Owl
{
    /// <summary>Draws an owl that flies ahead of the player and looks back.</summary>
    public static void DrawOwl(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 50, () =>
    {
        var coat = Tone.FromRgb(0x8a6244);
        var pale = Tone.FromRgb(0xe8cda4);

        // Wings and tail
        Wings.DrawFeatherWings(pen, pose, 26, -84, size: 0.86f, coat.Darker(0.12f), coat);
        for (int i = -1; i <= 1; i++)
            pen.FillShaded(Blob(i * 16 - 11, -30, i * 20, 16, i * 16 + 11, -30), coat.Darker(0.16f));

        DrawOwlBack(pen, coat);

        DrawKerchief(pen, y: -108, halfWidth: 32, flutter: pose.LeftArm * 0.12f);

        DrawOwlHead(pen, pose, coat, pale);
    });

    static void DrawOwlBack(Pen pen, Tone coat)
    {
        var back = Blob(-42, -54, -36, -100, 0, -114, 36, -100, 42, -54, 24, -22, -24, -22);
        pen.FillShaded(back, coat);
        for (int row = 0; row < 3; row++)
        {
            // The middle row is shifted by 12, half the spacing of 24, so that the feathers
            // overlap like tiles.
            for (int i = -1; i <= 1; i++)
            {
                var feather = Curve(
                    i * 24 - 8 + row % 2 * 12, -82 + row * 20, i * 24 + row % 2 * 12, -74 + row * 20,
                    i * 24 + 8 + row % 2 * 12, -82 + row * 20);
                pen.DrawLine(feather, coat.Shade, 4);
            }
        }
    }

    /// <summary>Draws the head, which glows while the owl casts its spell.</summary>
    static void DrawOwlHead(Pen pen, Pose pose, Tone coat, Tone pale)
    {
        pen.DrawRotated(0, -108, -pose.Lean, () =>
        {
            // Either value is enough to light up the head. Power 1 alone gives a glow of 110, and
            // Mouth 1 alone gives 160. Glow and rays come before the head, which covers their
            // inner part.
            float magic = Max(pose.Power, pose.Mouth);
            if (magic > 0.1f) pen.DrawGlow(0, -42, 110 * magic + 50 * pose.Mouth, Violet.WithAlpha(200));
            if (pose.Mouth > 0.2f) DrawRays(pen, pose.Mouth);
            var head = CurvedPoly(
                -56, -94, -44, -72, -28, -78, 0, -82, 28, -78, 44, -72, 56, -94,
                58, -60, 52, -30, 34, 8, 0, 8, -34, 8, -52, -30, -58, -60);
            pen.FillShaded(head, coat);
            foreach (int side in Sides)
            {
                pen.FillShaded(Circle(side * 23, -42, 25), pale, 2.6f);
                pen.Fill(Circle(side * 22, -41, 16), magic > 0.3f ? Violet : Orange);
                // The pupil narrows from 10 to 6 as the magic grows.
                pen.Fill(Circle(side * 21, -41, 10 - 4 * magic), Tone.Ink);
                pen.Fill(Circle(side * 21 - 4, -46, 4), SKColors.White);
            }

            pen.FillShaded(Poly(3, -9, -30, 9, -30, 0, -6), Tone.FromRgb(0xff9a2e), 2.6f);
        });
    }

    /// <summary>Draws the rays of a spell around the owl's head.</summary>
    static void DrawRays(Pen pen, float strength)
    {
        for (int i = 0; i < 9; i++)
        {
            float length = (i % 2 == 0 ? 84 : 56) * strength;
            // The ray is built pointing up from the origin, so it must be rotated before it moves
            // to the middle of the face. The angles run from -100 to 100, with ray 4 upright.
            var ray = Poly(1, -11, -80, 11, -80, 0, -80 - length).Rotate(-100 + i * 25).Move(0, -42);
            FillWithoutOutline(pen, ray, i % 2 == 0 ? PaleYellow : Violet);
        }
    }

    /// <summary>Draws the owl's spell: a ring of symbols that opens like an eye.</summary>
    public static void DrawOwlSpell(Pen pen, float time)
    {
        // The root makes the ring open fast and then slow down: 66 at time 0, already 98 at 0.25,
        // and 130 at 1.
        float size = 66 + 64 * Sqrt(time);
        // Stays at 255 until a time of about 0.66, then falls to about 33 at 1. A time above 1.05
        // would make the value negative before the cast to a byte.
        byte alpha = (byte)(255 * Min(1, 2.6f * (1.05f - time)));
        pen.DrawGlow(0, 0, size * 1.5f, Violet.WithAlpha((byte)(alpha * 0.7f)));
        pen.DrawLine(Circle(0, 0, size), Violet.WithAlpha(alpha), 15 * (1.1f - time));
        pen.DrawLine(Circle(0, 0, size * 0.74f), PaleYellow.WithAlpha(alpha), 7 * (1.1f - time));
        for (int i = 0; i < 8; i++)
        {
            // Adding the time in radians turns the ring by about 57 degrees over the whole clip.
            var (sin, cos) = SinCos(i * PI / 4 + time);
            var star = Star(cos * size, sin * size, 4, 22 * (1.2f - time), 7 * (1.2f - time), 1, i * 20);
            pen.Fill(star, SKColors.White.WithAlpha(alpha));
        }

        if (time < 0.7f) pen.Fill(Star(0, 0, 6, size * 0.6f, size * 0.24f, 2, time * 60), PaleYellow.WithAlpha(alpha));
    }
}
