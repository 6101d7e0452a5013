/*
 * Draws an enemy made of three flying books, whose covers beat like wings. DrawFlyingBooks places
 * two small books and then the large one, all through DrawBook, which paints the two halves and
 * then the mouth over them. The pose drives everything: its left arm lifts the covers, while pain
 * and threat change the face. Both halves come from the same code, with side as the sign of x.
 */
using static Art.BodyParts;
using static Art.HurtFace;
using static Art.Outlines;

namespace Art;

static class FlyingBooks
{
    public static IEnumerable<Beast> All =>
    [
        new(30, Gait.Flap, DrawFlyingBooks),
    ];

    /// <summary>Draws a large flying book between two small ones.</summary>
    static void DrawFlyingBooks(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 84, () =>
    {
        // The small books beat against the large one, and more weakly. With a LeftArm of 20, the
        // outer edges of the large book rise by 12.4, while those of the small ones sink by about
        // 8.7 before scaling.
        var laggingPose = pose with { LeftArm = -pose.LeftArm * 0.7f, RightArm = -pose.RightArm * 0.7f };
        pen.DrawAt(-96, -134 + laggingPose.LeftArm * 0.3f, degrees: -16, stretchX: 0.46f, stretchY: 0.46f, () =>
            DrawBook(pen, laggingPose, Tone.FromRgb(0x3f8f6a)));
        // The sign of the arm is opposite to that of the left book, so one small book rises while
        // the other sinks.
        pen.DrawAt(98, -112 - laggingPose.LeftArm * 0.3f, degrees: 14, stretchX: 0.5f, stretchY: 0.5f, () =>
            DrawBook(pen, laggingPose, Tone.FromRgb(0x3f6fc0)));
        // The large book is painted last, so that it lies in front of the small ones.
        DrawBook(pen, pose, Tone.FromRgb(0xa8384a));
    });

    static void DrawBook(Pen pen, Pose pose, Tone leather)
    {
        var paper = Tone.FromRgb(0xfff2d0);
        var brass = Tone.FromRgb(0xf0b93a, 0.4f);
        float lift = pose.LeftArm * 0.62f;

        DrawBookHalves(pen, pose, leather, paper, brass, lift);
        DrawBookMouth(pen, pose);
    }

    static void DrawBookHalves(Pen pen, Pose pose, Tone leather, Tone paper, Tone brass, float lift)
    {
        foreach (int side in Sides)
        {
            // The outer edges of the covers move like wings.
            float outer = -lift;

            // Returns the outline of a cover or page on one side. The spine at x = 0 stays in
            // place, only the outer edge moves by outer, and bow raises the middle of the upper
            // and lower edges. Shapes that lie on a leaf need a share of outer that fits their
            // distance from the spine.
            SKPath Leaf(float reach, float top, float bottom, float bow) =>
                CurvedPoly(
                    0, top, side * reach * 0.5f, top - bow, side * reach, top + outer,
                    side * (reach + 3), (top + bottom) / 2 + outer, side * reach, bottom + outer,
                    side * reach * 0.5f, bottom - bow, 0, bottom, 0, (top + bottom) / 2);

            // Leather cover with brass corners
            pen.FillShaded(Leaf(112, -134, -6, 4), leather);
            var upperCorner = Poly(2, side * 92, -132 + outer, side * 113, -134 + outer, side * 113, -112 + outer);
            pen.FillShaded(upperCorner, brass, 2.6f);
            var lowerCorner = Poly(2, side * 92, -8 + outer, side * 113, -6 + outer, side * 113, -28 + outer);
            pen.FillShaded(lowerCorner, brass, 2.6f);

            // Pages
            for (int i = 0; i < 3; i++)
                pen.FillShaded(Leaf(103 - i * 5, -128 - i * 2, -17 - i * 4, 13 + i * 4), paper, 2.6f);

            // Lines of text
            var page = Leaf(93, -132, -25, 21);
            for (float y = -48; y < -20; y += 10)
            {
                // The three lines start at y = -48, -38 and -28. They follow the bend of the page:
                // the shift grows from none near the spine to 0.9 of outer at x = 82.
                var line = Curve(side * 16, y, side * 46, y - 10 + outer * 0.4f, side * 82, y + outer * 0.9f);
                // The page has the same measures as the last and topmost one of the loop above (i
                // = 2), so the text is cut off at the visible edge. Change both together.
                pen.FillInside(page, Thicken(line, 3.6f), paper.Shade);
            }

            float eyeY = -98 + outer * 0.42f;
            DrawEye(pen, pose, side * 42, eyeY, size: 22, paper, slant: side * 26, lid: 0.2f, side);
            if (IsThreatening(pose))
            {
                var brow = Limb(side * 76, eyeY - 34, 9, side * 16, eyeY - 2, 15);
                pen.FillShaded(brow, leather.Darker(0.2f), 2.6f);
            }
        }
    }

    /// <summary>Draws the mouth between the pages. The bookmark is its tongue.</summary>
    static void DrawBookMouth(Pen pen, Pose pose)
    {
        // In pain, a grimace replaces the mouth, the teeth and the bookmark.
        if (pose.Pain > 0)
        {
            DrawGrimace(pen, pose, 0, -44, 32, ToothTone);
            return;
        }

        // Half the width of the mouth; its height doesn't change. A GetGape of 0.5 gives 32, so
        // the mouth is 64 wide.
        float gape = 16 + GetGape(pose) * 32;
        pen.Fill(Blob(-gape, -66, 0, -76, gape, -66, gape * 0.9f, -24, 0, -12, -gape * 0.9f, -24), Throat);
        foreach (int side in Sides)
        {
            for (int i = 0; i < 3; i++)
            {
                // Each tooth points inward, with its base 3 outside the edge of the mouth. At the
                // smallest gape of 16, the tips are at -3 and 3 and don't touch.
                var tooth = Poly(
                    1,
                    side * (gape + 3), -66 + i * 16, side * (gape - 13), -58 + i * 16,
                    side * (gape + 3), -50 + i * 16);
                pen.FillShaded(tooth, ToothTone, 2.2f);
            }
        }

        // A threatening book shows only its teeth, without the tongue.
        if (IsThreatening(pose)) return;

        var bookmark = Tube.Create(0, -36, 12, 3, -8, 14, -5 - pose.Lean, 20 + pose.Mouth * 14, 13);
        pen.FillShaded(bookmark, Tone.FromRgb(0xe8455a), 2.6f);
    }
}
