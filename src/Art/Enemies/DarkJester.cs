/*
 * Defines a jester enemy with a staff, built from layered shapes. DrawDarkJester sets the body's
 * measures and hands over legs, arms, trunk and head as callbacks; Biped calls it for each frame
 * with a fresh body and then calls body.Draw. Within each part the order of painting matters,
 * because later shapes hide the roots and edges of earlier ones. Only the head's code reads the
 * pose itself, to swing the cap.
 */
namespace Art;

static class DarkJester
{
    /// <summary>
    /// The size keeps the tall cap within the limit that Biped sets: the bell on its tip alone
    /// reaches 182 units above the origin of the head, before scaling.
    /// </summary>
    public static IEnumerable<Biped> All =>
    [
        new(93, DrawDarkJester, new(Weight: 0.0f, Bounce: 1.8f, LimbSwing: 1.5f, HeadTilt: 11, Attack: AttackStyle.Slash), Size: 0.89f),
    ];

    /// <summary>Draws an evil jester with bells and sharp teeth.</summary>
    static void DrawDarkJester(Pen pen, Body body)
    {
        var violet = Tone.FromRgb(0x7a3fc0);
        var lime = Tone.FromRgb(0xa8d83a);
        var face = Tone.FromRgb(0xfff4ec);
        var bell = Tone.FromRgb(0xd0d4e8, 0.9f);

        body.Hip = 58;
        body.Shoulder = 108;
        body.Neck = 114;
        body.Chest = 28;
        body.Stance = 22;
        body.Shadow = 66;
        body.AddLegs(violet, width: 15, () =>
        {
            // Curled shoe with a bell
            pen.FillShaded(Tube.Create(8, 2, 17, -14, 4, 16, -34, -4, 9, -34, -18, 4), lime);
            // The bell sits on the end of the toe. The last two points of the shoe share x = -34,
            // which turns the toe straight up.
            pen.FillShaded(Circle(-34, -20, 6), bell, 2.4f);
        });

        body.AddArms(
            lime, width: 15, length: 56, hand: face, fistSize: 13, splay: 40, itemLength: 80,
            rightItem: () => pen.DrawPole(54, 22, violet, () => DrawJesterStaffHead(pen, body, lime, face, bell), 9));

        body.AddTrunk(() => DrawJesterCoat(pen, violet, lime, face, bell));
        body.AddHead(() => DrawJesterHead(pen, body, violet, lime, face, bell));
    }

    /// <summary>Draws the small jester's head on the staff.</summary>
    static void DrawJesterStaffHead(Pen pen, Body body, Tone lime, Tone face, Tone bell)
    {
        // The cap's two ends come first, so that the face covers their roots. Each path must go
        // through mirrorIfLeft to fit both sides.
        body.DrawMirroredPair(12, -24, 20, mirrorIfLeft =>
        {
            pen.FillShaded(mirrorIfLeft(Tube.Create(-6, 6, 14, 10, -12, 12, 24, 0, 4)), lime, 2.8f);
            pen.FillShaded(mirrorIfLeft(Circle(26, 3, 6)), bell, 2.4f);
        });

        pen.FillShaded(Circle(0, -14, 19), face);
        foreach (float x in new float[] { -7, 7 }) pen.Fill(Circle(x, -17, 3.6f), Tone.Ink);
        pen.Fill(Blob(-11, -10, 0, -7, 11, -10, 0, 1), Tone.Ink);
    }

    static void DrawJesterCoat(Pen pen, Tone violet, Tone lime, Tone face, Tone bell)
    {
        // Two-colored coat
        var coat = Poly(
            8,
            -30, -122, 30, -122, 24, -82, 40, -38, 22, -48, 8, -30, -6, -48, -20, -32, -40, -44, -24, -82);
        pen.FillShaded(coat, lime);
        // The flat violet covers the right half of the lime coat up to its edge, including any
        // line there, so the outline is drawn again afterwards. The cap below is colored the same
        // way, with lime laid over violet on the left.
        pen.FillInside(coat, Box(0, -140, 60, 0), violet.Base);
        pen.DrawLine(coat, lime.Line, 3.2f);
        foreach (float y in new float[] { -98, -82, -66 }) pen.FillShaded(Circle(0, y, 5), bell, 2.4f);

        // Ruff
        pen.FillShaded(Star(0, -116, 9, 50, 30, 5), face.Darker(0.06f));
    }

    static void DrawJesterHead(Pen pen, Body body, Tone violet, Tone lime, Tone face, Tone bell)
    {
        // Sway and hop move only the ends of the cap, while their roots stay on the head. With a
        // Head of 4 the sway is 10, and the ends go from -112 and 112 to -122 and 102: both shift
        // the same way.
        float sway = body.Pose.Head * 2.5f;
        float hop = body.Pose.Rise * 0.8f;

        // Ends of the cap, with bells
        DrawCapEnd(-1, lime, -112 - sway, -58 - hop);
        DrawCapEnd(1, violet, 112 - sway, -62 - hop);

        // Painted face
        var faceShape = Blob(-54, -48, -46, -90, 0, -104, 46, -90, 54, -48, 38, -8, 0, 14, -38, -8);
        pen.FillShaded(faceShape, face);
        // The diamonds swap the colors of the cap, with violet on the lime side and lime on the
        // violet side. They come before the eyes, which lie on top of them.
        var leftDiamond = Poly(3, -28, -80, -19, -48, -28, -18, -37, -48);
        pen.Fill(leftDiamond, violet.Base);
        var rightDiamond = Poly(3, 28, -80, 37, -48, 28, -18, 19, -48);
        pen.Fill(rightDiamond, lime.Base);
        body.DrawEyes(
            27, -50, halfWidth: 16, halfHeight: 18, face, anger: 18, lid: 0.2f, rightScale: 0.8f, white: 0xfff08a);
        body.DrawMouth(-18, halfWidth: 43, smile: 28, gap: 13, upper: "vvvvvvv", lower: "vvvvvv", gape: 0.6f);
        pen.FillShaded(Circle(0, -33, 9), Tone.FromRgb(0xe0485a, 0.6f), 2.8f);

        var cap = Blob(-58, -62, -50, -100, 0, -122, 50, -100, 58, -62, 28, -76, 0, -60, -28, -76);
        pen.FillShaded(cap, violet);
        pen.FillInside(cap, Box(-80, -140, 0, 0), lime.Base);
        pen.DrawLine(cap, violet.Line, 3.2f);
        // The tip takes the hop with the opposite sign and less strongly: with a Rise of 10, the
        // side ends go up by 8 and the tip comes down by 2.4. The bell repeats both terms, or else
        // it would come off the tip.
        var capTip = Tube.Create(0, -112, 30, -4, -142, 24, 14 - sway, -168 + hop * 0.3f, 8);
        pen.FillShaded(capTip, violet);
        pen.FillShaded(Circle(16 - sway, -172 + hop * 0.3f, 10), bell, 2.8f);

        // Draws one side end of the cap, which tapers from 38 at the head to 8 at the given point.
        // The bell hangs 8 below that point and moves with it.
        void DrawCapEnd(int side, Tone tone, float x, float y)
        {
            pen.FillShaded(Tube.Create(side * 30, -92, 38, side * 78, -112, 28, x, y, 8), tone);
            pen.FillShaded(Circle(x, y + 8, 11), bell, 2.8f);
            pen.DrawLine(Curve(x - 6, y + 11, x + 6, y + 11), bell.Line, 2.4f);
        }
    }
}
