/*
 * Draws a skull in layers, from the lower jaw at the back to the cranium with its eyes, ridges,
 * nose and tooth gaps in front. Coordinates are fixed around the origin, with y growing downwards.
 * The pose drives the variations: Pain shuts eyes and dislocates the jaw, Power tilts the sockets
 * and enlarges the eyes, and the gape chooses between a closed and an open jaw. DrawOnJaw lets
 * other drawings follow the same jaw movement.
 */
using static Art.BodyParts;
using static Art.HurtFace;

namespace Art;

/// <summary>A skull, as an enemy, on gravestones and as a symbol.</summary>
static class Skull
{
    public static void DrawSkull(Pen pen, Pose pose, Tone bone, SKColor spark)
    {
        // The jaw has to come first, so that the cranium covers its upper edge.
        DrawOnJaw(pen, pose, () => DrawSkullJaw(pen, pose, bone));
        var skull = Blob(
            -52, -14, -40, -52, 0, -66, 40, -52, 52, -14, 44, 14, 28, 22, 26, 38, 0, 42, -26, 38, -28, 22, -44, 14);
        pen.FillShaded(skull, bone);
        foreach (int side in Sides)
        {
            // Multiplying by side mirrors both the shape and its turn. With Power 1 and no pain,
            // the angle is -20 for side 1 and 20 for side -1, which lowers the ends next to the
            // nose. Pain turns them the other way.
            var eyeSocket = Blob(
                side * 8, -6, side * 22, -20, side * 40, -16, side * 38, 6, side * 22, 12, side * 10, 6)
                .Rotate(side * (pose.Pain * 24 - pose.Power * 20), side * 23, -3);
            pen.Fill(eyeSocket, Tone.Ink);
            var eye = IsEyeShut(pose, side)
                ? Thicken(Squint(side * 23, -3, 9, side), 6)
                : Circle(side * 22, -3, 7 + pose.Power * 4);
            pen.Fill(eye, spark);
        }

        // Ridges above the sockets, which sink towards the nose before an attack, and rise in pain
        if (pose.Power > 0.2f || pose.Pain > 0)
        {
            foreach (int side in Sides)
            {
                // Pain takes precedence over Power and uses fixed ends. With Power 1, the outer
                // end is at y -28 and the inner one at -6.
                var ridge = pose.Pain > 0
                    ? Limb(side * 48, -20, 8, side * 9, -38, 12)
                    : Limb(side * 46, -16 - pose.Power * 12, 8, side * 6, -12 + pose.Power * 6, 13);
                pen.FillShaded(ridge, bone, 2.6f);
            }
        }

        pen.Fill(Poly(2, 0, 8, 7, 22, -7, 22), Tone.Ink);
        if (pose.Pain > 0) pen.DrawLine(Curve(14, -64, 6, -50, 16, -42, 8, -28), bone.Line, 4);
        for (int i = -1; i <= 1; i++) pen.DrawLine(Curve(i * 12, 30, i * 12, 40), bone.Line, 3);
    }

    /// <summary>Draws something on the lower jaw, which a hit knocks out of its joint.</summary>
    public static void DrawOnJaw(Pen pen, in Pose pose, Action draw) =>
        pen.DrawAt(pose.Pain * -10, pose.Pain * 26, pose.Pain * 30, stretchX: 1, stretchY: 1, draw);

    /// <summary>Draws the lower jaw, which hangs from the cheeks and shows its own teeth when it is open.</summary>
    static void DrawSkullJaw(Pen pen, Pose pose, Tone bone)
    {
        float gape = GetGape(pose);
        if (gape < 0.2f)
        {
            float chatter = 3 + 4 * Swing(pose, 0.2f);
            if (pose.Pain > 0)
            {
                // The jaw is drawn afterwards and hides the lower ends of these teeth, which don't
                // move with the chatter.
                foreach (float x in new[] { -17f, -6f, 6f, 17f })
                    pen.FillShaded(Box(x - 5, 16, x + 5, 32, 2), bone.Lighter(0.2f), 2.4f);
            }

            pen.FillShaded(Blob(-28, 26, -24, 48, 0, 54, 24, 48, 28, 26).Move(0, chatter), bone.Darker(0.1f));
            return;
        }

        // With a gape of 1, the chin sinks from y 56 to 96 and the jaw gets 1.2 times as wide,
        // while its upper corners stay at y 8.
        float drop = gape * 40;
        float width = 1 + gape * 0.2f;
        var openJaw = Blob(
            -36 * width, 8, -33 * width, 30 + drop * 0.7f, -22 * width, 50 + drop, 0, 56 + drop, 22 * width, 50 + drop,
            33 * width, 30 + drop * 0.7f, 36 * width, 8, 0, 0);
        pen.FillShaded(openJaw, bone.Darker(0.1f));
        pen.Fill(Blob(-28, 16, -28, 30 + drop * 0.7f, 0, 46 + drop, 28, 30 + drop * 0.7f, 28, 16), Throat);
        foreach (float x in new[] { -17f, -6f, 6f, 17f })
        {
            // Outer teeth are rooted higher, to follow the curve of the jaw: with a drop of 40, at
            // 74.8 for x 17 and at 81.4 for x 6.
            float root = 45 + drop - Abs(x) * 0.6f;
            pen.FillShaded(Box(x - 5, root - 11, x + 5, root, 2), bone.Lighter(0.2f), 2.4f);
        }
    }
}
