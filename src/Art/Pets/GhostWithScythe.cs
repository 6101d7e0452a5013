/*
 * Draws a ghost with a scythe and defines how it moves. FloatAndReap keeps Gait.Float but replaces
 * its attack, in which Weapon climbs from 56 to 112, drops to -46 and settles at -8.
 * DrawGhostWithScythe turns the pose into a scythe angle and one hand point, which joins scythe
 * and arm. The scythe is painted before the sheet and the arm after it, so the weapon passes
 * behind the body.
 */
using static Art.BodyParts;
using static Art.Colors;
using static Art.PetParts;
using static Art.Outlines;

namespace Art;

/// <summary>The little ghost with its large scythe.</summary>
static class GhostWithScythe
{
    /// <summary>The gait of the ghost, whose scythe swings from the lower right up over its head.</summary>
    public static Gait FloatAndReap => Gait.Float with
    {
        Attack = new(
            (0, new() { Rise = 22, Power = 0.5f, Weapon = 56, Squash = 0.97f, Lean = -5, Head = -4 }),
            (0.25f, new() { Rise = 14, Power = 1, Weapon = 112, Squash = 0.9f, Lean = -11, Head = -8 }),
            (0.5f, new() { Rise = 66, Mouth = 1, Weapon = -10, Squash = 1.12f, Lean = 5, Head = 8 }),
            (0.75f, new() { Rise = 54, Mouth = 0.8f, Weapon = -46, Squash = 1.02f, Lean = 2, Head = 5 }),
            (1, new() { Rise = 32, Weapon = -8, Squash = 0.98f })),
    };

    /// <summary>Draws a small ghost with a large scythe.</summary>
    public static void DrawGhostWithScythe(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 46, () =>
    {
        var sheet = Tone.FromRgb(0xcfe8fb);
        // Only points along the hem add sway, in different shares, so the top stays put. Head 8
        // gives 12.8, which moves some points fully and others by 6.4.
        float sway = pose.Head * 1.6f;
        var (handX, handY) = GetStrikePoint(pose, rest: (58, -78), back: (76, -56), front: (84, -162));

        // The trail has fixed coordinates, so it fits only the height of the strike. A Mouth of
        // exactly 0.8 does not show it.
        if (pose.Mouth > 0.8f) DrawScytheTrail(pen);
        DrawScythe(pen, handX, handY, degrees: 16 + pose.Weapon);

        // Sheet
        var cloth = CurvedPoly(
            -54, -90, -58, -164, 0, -164, 58, -164, 54, -90, 58, -50, 48 + sway * 0.5f, -16,
            38, -24, 30 + sway * 0.6f, -34, 26, 0, 8 + sway, 14, 0, -4, -10 + sway * 0.5f, -22,
            -18, 4, -36 + sway, 10, -36, -12, -52 + sway * 0.5f, -24, -58, -50);
        pen.FillShaded(cloth, sheet);
        pen.DrawLine(Curve(-24, -100, -28, -60, -22, -36), sheet.Shade, 4);
        pen.DrawLine(Curve(4, -92, 2, -56, 6, -34), sheet.Shade, 4);

        // Arm, kerchief and face
        pen.FillShaded(Limb(42, -82, 24, handX, handY, 18), sheet);
        DrawKerchief(pen, y: -100, halfWidth: 48, sway);
        DrawVisibleEye(pen, pose, 34, -126, size: 10);
        pen.Fill(Oval(44, -104, 5, 7 + 5 * pose.Mouth), Tone.Ink);
        pen.Fill(Oval(26, -106, 7, 4), new SKColor(0xffffa8b8));
    });

    static void DrawScythe(Pen pen, float x, float y, float degrees)
    {
        pen.DrawRotated(x - 6, y - 6, degrees, () =>
        {
            pen.FillShaded(Limb(0, 62, 9, 0, -84, 9), Timber);
            pen.FillShaded(CurvedPoly(6, -88, -30, -104, -84, -52, -40, -72, 4, -66, 10, -76), Iron);
        });
    }

    /// <summary>Draws the trail of the scythe, which ends at the tip of the raised blade.</summary>
    static void DrawScytheTrail(Pen pen)
    {
        // With the hand at (84, -162) and a turn of 6 degrees, the blade's tip lands near (0,
        // -228), close to (-4, -234) here. Change these together.
        var trail = CurvedPoly(160, -52, 186, -262, -4, -234, 118, -222, 130, -62, 146, -54);
        FillWithoutOutline(pen, trail, new SKColor(0xd0f0fcff));
    }
}
