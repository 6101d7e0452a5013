using static Art.BodyParts;

namespace Art;

/// <summary>
/// The face of an enemy that was hit. While <see cref="Pose.Pain"/> is 1, the eyes are squeezed shut and the teeth
/// clenched. While the pain fades, the eyes open again and the teeth disappear.
/// </summary>
static class HurtFace
{
    static readonly Tone tearTone = Tone.FromRgb(0x8fdcff, 0.5f);

    /// <summary>Returns true if the enemy feels so much pain that it squeezes its eyes shut.</summary>
    public static bool IsInAgony(in Pose pose) => pose.Pain > 0.75f;

    /// <summary>
    /// Returns true if the eye on this side is squeezed shut. While the pain fades, the right eye is open again.
    /// </summary>
    public static bool IsEyeShut(in Pose pose, float side) => IsInAgony(pose) || (pose.Pain > 0 && side < 0);

    /// <summary>Draws an eye that is squeezed shut, on an eyelid that is lighter than the skin.</summary>
    public static void DrawSqueezedEye(Pen pen, float x, float y, float size, Tone skin, int side)
    {
        var eyelid = skin.Lighter(0.45f);
        pen.Fill(Oval(x, y, size * 1.08f, size * 1.04f), eyelid.Base);
        pen.DrawLine(Squint(x, y + size * 0.08f, size * 0.62f, side), Tone.Ink, 7.5f);
    }

    /// <summary>Draws an eyebrow above an eye. Its end next to the nose is raised.</summary>
    public static void DrawWorriedBrow(Pen pen, float x, float y, float size, Tone skin, int side)
    {
        var brow = Tube.Create(
            x + side * size * 1.2f, y - size * 0.95f, 5,
            x + side * size * 0.2f, y - size * 1.35f, 9,
            x - side * size * 0.75f, y - size * 1.85f, 8);
        pen.FillShaded(brow, skin.Darker(0.55f), 2.4f);
    }

    /// <summary>Draws a tear that flies off to one side.</summary>
    public static void DrawTear(Pen pen, float x, float y, float size, int side)
    {
        var tear = Outlines.CurvedPoly(0, -size * 1.5f, size * 1.1f, -size * 0.1f, 0, size, -size * 1.1f, -size * 0.1f)
            .Rotate(side * -50)
            .Move(x, y);
        pen.FillShaded(tear, tearTone, 2.6f);
    }

    /// <summary>Draws a crooked mouth with clenched teeth, whose corners point down.</summary>
    public static void DrawGrimace(Pen pen, in Pose pose, float x, float y, float halfWidth, Tone skin)
    {
        if (!IsInAgony(pose))
        {
            var lips = Curve(
                x - halfWidth * 0.7f, y + halfWidth * 0.3f, x - halfWidth * 0.35f, y - halfWidth * 0.1f,
                x + halfWidth * 0.1f, y - halfWidth * 0.12f, x + halfWidth * 0.6f, y + halfWidth * 0.36f);
            pen.DrawLine(lips, skin.Line, 5.5f);
            return;
        }

        float height = halfWidth * 0.85f;
        var mouth = Blob(
            x - halfWidth, y + height * 0.75f, x - halfWidth * 0.85f, y + height * 0.05f,
            x, y - height * 0.5f, x + halfWidth * 0.85f, y + height * 0.05f, x + halfWidth, y + height * 0.75f,
            x + halfWidth * 0.55f, y + height * 0.55f, x, y + height * 0.42f,
            x - halfWidth * 0.55f, y + height * 0.55f);
        pen.Fill(mouth, ToothTone.Base);

        // The gap between the upper and the lower teeth, and the gaps beside each tooth
        var bite = Curve(
            x - halfWidth, y + height * 0.45f, x - halfWidth * 0.5f, y + height * 0.08f, x, y - height * 0.05f,
            x + halfWidth * 0.5f, y + height * 0.08f, x + halfWidth, y + height * 0.45f);
        pen.FillInside(mouth, Thicken(bite, 3), skin.Line);
        foreach (float position in new[] { -0.62f, -0.22f, 0.2f, 0.6f })
        {
            float gapX = x + halfWidth * position;
            pen.FillInside(mouth, Box(gapX - 1.5f, y - height, gapX + 1.5f, y + height), skin.Line);
        }

        pen.DrawLine(mouth, skin.Line, 4.5f);
    }
}
