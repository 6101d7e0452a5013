/*
 * Draws the little dragon for a given pose, in layers from the wings at the back to the head in
 * front. The pose is the only input that changes: its arms move the wings, its lean bends the
 * tail, and its mouth and power tilt the head. The mouth value also switches on the fire and sets
 * its size. Tones are chosen once and handed down, so that all parts match.
 */
using static Art.BodyParts;
using static Art.Colors;
using static Art.PetParts;
using static Art.Outlines;

namespace Art;

/// <summary>The little red dragon, which breathes fire.</summary>
static class DragonHatchling
{
    public static void DrawHatchling(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 56, () =>
    {
        var scale = Tone.FromRgb(0xe8483a, 0.3f);
        var spine = Tone.FromRgb(0xffc24a);
        var leather = Tone.FromRgb(0xf29a3c);

        DrawHatchlingWings(pen, pose, scale, leather);
        DrawHatchlingBody(pen, pose, scale, spine);

        // The kerchief covers the seam between body and head, so it has to come between the two.
        DrawKerchief(pen, y: -110, halfWidth: 28, flutter: pose.LeftArm * 0.12f);

        DrawHatchlingHead(pen, pose, scale, spine);
    });

    static void DrawHatchlingWings(Pen pen, Pose pose, Tone scale, Tone leather)
    {
        foreach (int side in Sides)
        {
            pen.FillShaded(Limb(side * 24, -36, 26, side * 28, -4, 20), scale.Darker(0.1f));
            // The right arm's value is negated, so arms of opposite sign lift both wings equally.
            // With the left at 20 and the right at -20, each gets 20 * 0.8 - 8 = 8.
            Wings.DrawLeatherWing(
                pen,
                lift: (side < 0 ? pose.LeftArm : -pose.RightArm) * 0.8f - 8,
                side, 22, -88, size: 0.74f, scale, leather);
        }
    }

    static void DrawHatchlingBody(Pen pen, Pose pose, Tone scale, Tone spine)
    {
        pen.FillShaded(Blob(-42, -34, -40, -88, -20, -108, 20, -108, 40, -88, 42, -34, 0, -16), scale);
        // The tip moves twice as far as the middle, so the tail bends instead of sliding. A lean
        // of 10 moves the middle from -50 to -40 and the tip from -86 to -66.
        var tail = Tube.Create(0, -36, 40, -14, -2, 26, -50 + pose.Lean, 14, 17, -86 + pose.Lean * 2, -6, 7);
        pen.FillShaded(tail, scale);
        for (int i = 0; i < 4; i++)
        {
            // The spikes climb the body in steps of 19, and the head, drawn later, covers those
            // that reach it.
            var spike = CurvedPoly(
                -10, -46 - i * 19, -9, -56 - i * 19, 0, -68 - i * 19,
                9, -56 - i * 19, 10, -46 - i * 19, 0, -42 - i * 19);
            pen.FillShaded(spike, spine, 2.6f);
        }
    }

    static void DrawHatchlingHead(Pen pen, Pose pose, Tone scale, Tone spine)
    {
        pen.DrawRotated(0, -114, -16 * pose.Mouth - pose.Power * 6, () =>
        {
            // Fire and horns come before the head, which hides their lower ends. Being inside the
            // rotation, the fire turns with the snout.
            DrawFireBreath(pen, pose);
            DrawHatchlingHorns(pen);

            var head = Blob(-44, -34, -34, -74, 6, -84, 36, -66, 62, -52, 82, -42, 80, -24, 52, -16, 24, 0, -22, 0);
            pen.FillShaded(head, scale);
            pen.Fill(Oval(74, -42, 4, 5, 20), scale.Line);
            pen.DrawLine(Curve(80, -26, 58, -24, 42, -30), scale.Line, 3.4f);
            pen.FillShaded(Poly(1, 64, -25, 73, -27, 69, -12), ToothTone, 2);
            DrawHeadSpikes(pen, spine);

            DrawVisibleEye(pen, pose, 34, -50, size: 8, iris: new SKColor(0xffffe27a));
        });
    }

    static void DrawFireBreath(Pen pen, Pose pose)
    {
        // A mouth open by 0.2 or less gives no fire, which also avoids flames of zero size.
        if (pose.Mouth <= 0.2f) return;

        // The colors go from large to small around the same foot, so that each smaller flame stays
        // visible. At a mouth value of 0.5 the lengths are 70, 50.4 and 29.4.
        foreach (var (fraction, color) in new[] { (1f, Red), (0.72f, Orange), (0.42f, Yellow) })
        {
            // The flame is turned at the origin and only then moved to the snout, which keeps its
            // foot in place at every size.
            var flame = Flame(0, 0, 27 * fraction, 140 * pose.Mouth * fraction, 8).Rotate(38).Move(82, -46);
            pen.Fill(flame, color);
        }
    }

    static void DrawHatchlingHorns(Pen pen)
    {
        foreach (int side in Sides)
        {
            // The growing offsets 4, 8 and 12 shift both horns to the left, so they sweep back,
            // away from the snout.
            var horn = Tube.Create(side * 20 - 4, -66, 18, side * 34 - 8, -92, 13, side * 30 - 12, -116, 4);
            pen.FillShaded(horn, ToothTone);
        }
    }

    static void DrawHeadSpikes(Pen pen, Tone spine)
    {
        for (int i = 0; i < 3; i++)
        {
            // The spikes run up the back of the head in steps of about 20, each overlapping the
            // one below.
            var spike = CurvedPoly(
                -20 + i * 2, -28 - i * 22, -34, -34 - i * 20, -46 + i * 9, -44 - i * 20,
                -28, -44 - i * 20, -14 + i * 3, -46 - i * 18, -10, -36 - i * 20);
            pen.FillShaded(spike, spine, 2.6f);
        }
    }
}
