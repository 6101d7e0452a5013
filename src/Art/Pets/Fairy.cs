/*
 * Draws a fairy as a stack of filled shapes in which later shapes cover earlier ones. DrawFairy
 * fixes that order: wings and legs, dress, wand arm, kerchief, head. The helpers share no state
 * and work from the pose or values derived from it. Power and Mouth drive the wand and its
 * effects, LeftArm and RightArm move the wings, and Lean turns the head.
 */
using static Art.BodyParts;
using static Art.Colors;
using static Art.PetParts;

namespace Art;

/// <summary>The fairy with her magic wand.</summary>
static class Fairy
{
    public static void DrawFairy(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 44, () =>
    {
        var hair = Tone.FromRgb(0xf060b8);
        var skin = Tone.FromRgb(0xffcb9a);
        var dress = Tone.FromRgb(0xa4d93a);
        var wing = Tone.FromRgb(0xc8f0fc);

        DrawFairyWings(pen, pose, skin, wing);

        // Dress
        pen.FillShaded(Blob(-22, -92, -34, -44, -20, -30, 0, -36, 20, -30, 34, -44, 22, -92), dress);

        DrawFairyWand(pen, pose, skin);
        DrawKerchief(pen, y: -98, halfWidth: 24, flutter: pose.LeftArm * 0.12f);

        DrawFairyHead(pen, pose, hair, skin);
    });

    static void DrawFairyWings(Pen pen, Pose pose, Tone skin, Tone wing)
    {
        foreach (int side in Sides)
        {
            // The arms have opposite signs in a symmetrical pose, so the right one is negated.
            // LeftArm 34 and RightArm -34 both give a lift of 34, and the wings beat together.
            float lift = side < 0 ? pose.LeftArm : -pose.RightArm;
            pen.FillShaded(Limb(side * 9, -40, 15, side * 12, -6 + lift * 0.06f, 11), skin);
            var lowerWing = Blob(0, 0, 26, 10, 66, 34, 74, 60, 40, 56, 6, 22);
            pen.FillShaded(AttachPart(lowerWing, side, lift * 0.5f, 10, -92), wing);
            var upperWing = Blob(-4, 4, 30, -50, 86, -84, 116, -64, 92, -18, 40, 16);
            pen.FillShaded(AttachPart(upperWing, side, lift * 0.7f, 10, -96), wing);
        }
    }

    /// <summary>
    /// Draws the right arm with a magic wand. At rest, it hangs beside the dress, away from the face.
    /// </summary>
    static void DrawFairyWand(Pen pen, Pose pose, Tone skin)
    {
        // Smaller y is higher. Power 1 alone gives raise 0.7 and a hand at (66, -109.8), while
        // Mouth 1 alone gives raise 1 and (78, -132).
        float raise = pose.Power * 0.7f + pose.Mouth;
        float handX = 44 + 22 * pose.Power + 34 * pose.Mouth;
        float handY = -58 - 74 * raise;
        pen.FillShaded(Limb(20, -84, 14, handX, handY, 11), skin);
        var wand = Limb(handX - 2, handY + 4, 6, handX + 18, handY - 24 - 22 * raise, 6);
        pen.FillShaded(wand, Tone.FromRgb(0xfff0cf), 2.4f);

        // The star repeats the 22 * raise of the wand's end, so it stays 1 to the right and 8
        // above it at any height.
        float starX = handX + 19;
        float starY = handY - 32 - 22 * raise;
        if (raise > 0.2f) pen.DrawGlow(starX, starY, 70 * raise, PaleYellow.WithAlpha(200));
        var star = Star(starX, starY, 5, 19 + 9 * raise, 9 + 4 * raise, 2, raise * 40);
        pen.FillShaded(star, Gold with { Gloss = 0 }, 2.8f);
        if (pose.Mouth > 0.2f) DrawSparkles(pen, starX, starY, pose.Mouth);
    }

    /// <summary>Draws a ring of small stars that fly out of the magic wand.</summary>
    static void DrawSparkles(Pen pen, float x, float y, float strength)
    {
        // The ring widens as the strength fades: the distance is 60 at strength 1 and 76 at 0.5,
        // while the stars shrink.
        float distance = 92 - 32 * strength;
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = SinCos(i * Tau / 7 - 0.3f);
            float size = (i % 2 == 0 ? 25 : 17) * (0.4f + 0.6f * strength);
            var sparkle = Star(x + cos * distance, y + sin * distance, 4, size, size * 0.36f, 1, i * 25);
            FillWithoutOutline(pen, sparkle, i % 2 == 0 ? SKColors.White : PaleYellow);
        }
    }

    static void DrawFairyHead(Pen pen, Pose pose, Tone hair, Tone skin)
    {
        pen.DrawRotated(0, -98, pose.Lean, () =>
        {
            pen.FillShaded(Circle(4, -42, 41), skin);
            // The hair leaves the right edge of the head circle uncovered, where the eye and cheek
            // go.
            var curls = Blob(
                -46, -44, -34, -84, 6, -94, 36, -78, 34, -56, 20, -42, 22, -14, 12, 12, -14, 4, -40, 14, -50, -12);
            pen.FillShaded(curls, hair);
            pen.DrawLine(Curve(-22, -76, -30, -40, -26, -6), hair.Shade, 4);
            pen.DrawLine(Curve(4, -80, 0, -42, 4, -4), hair.Shade, 4);
            var ear = Blob(20, -26, 4, -34, -18, -56, 12, -50, 22, -42);
            pen.FillShaded(ear, skin);
            DrawVisibleEye(pen, pose, 34, -42, size: 8);
            pen.Fill(Oval(35, -24, 6, 4), new SKColor(0xffff9a9a));
        });
    }
}
