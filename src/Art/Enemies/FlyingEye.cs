/*
 * Draws a winged eyeball and lists it in All. DrawFlyingEye paints from back to front: nerves,
 * wings, ball, veins, then either the wincing eye or the iris with its lids, and the lid spikes at
 * the end. Pain above zero picks the wincing branch, while Power and Mouth shape iris, lids and
 * nerves. The methods share no fields but rely on common coordinates, with the ball centred at (0,
 * -76) and y growing downwards, so moving the ball means moving the rest.
 */
using static Art.BodyParts;
using static Art.HurtFace;
using static Art.Outlines;

namespace Art;

static class FlyingEye
{
    public static IEnumerable<Beast> All =>
    [
        new(63, Gait.Flap, DrawFlyingEye),
    ];

    static void DrawFlyingEye(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 66, () =>
    {
        var lid = Tone.FromRgb(0xa84a8c);
        var leather = Tone.FromRgb(0xe08a5a);
        var white = Tone.FromRgb(0xfff6ea, 0.4f);
        float sway = pose.Lean * 2;

        DrawNerves(pen, pose, sway);

        // Wings
        foreach (int side in Sides)
        {
            Wings.DrawLeatherWing(
                pen, lift: side < 0 ? pose.LeftArm : -pose.RightArm, side, 52, -84, size: 0.76f, lid, leather);
        }

        // Eyeball with veins. In pain, it turns red.
        var ball = Circle(0, -76, 68);
        pen.FillShaded(ball, white.Tinted(Colors.Red, pose.Pain * 0.3f));
        DrawVeins(pen, pose.Pain);

        if (pose.Pain > 0)
        {
            DrawWincingEye(pen, pose, lid, ball);
        }
        else
        {
            // The iris narrows before the attack, and widens with the attack.
            float iris = 38 - pose.Power * 6 + pose.Mouth * 6;
            // Power shrinks the pupil and Mouth widens it: 20 at rest, 10 at Power 1, 26 at Mouth
            // 1. Together with the iris formula, this keeps the fibers in DrawIris 12 + 4 * Power
            // long.
            float pupil = 20 - pose.Power * 10 + pose.Mouth * 6;
            // The rim of the upper lid rests at -108, sinks to -88 at Power 1 and rises to -134 at
            // Mouth 1.
            float top = -108 + pose.Power * 20 - pose.Mouth * 26;
            DrawIris(pen, iris, pupil, Tone.FromRgb(IsThreatening(pose) ? 0xe8402au : 0x3fb86a));
            DrawEyelids(pen, pose, lid, ball, top);
        }

        DrawLidSpikes(pen, lid);
    });

    /// <summary>Draws the nerves below the eye, which lash out at the player in an attack.</summary>
    static void DrawNerves(Pen pen, Pose pose, float sway)
    {
        float size = 1 + pose.Mouth * 0.6f;
        foreach (var (x, length) in new[] { (-20f, 30f), (20f, 34f), (0f, 52f) })
        {
            // Mouth spreads the outer tips, so 20 becomes 52 at Mouth 1. Sway is subtracted here
            // but added at the nerve's middle point, so the nerve bends instead of shifting as a
            // whole.
            float tipX = x * (1 + pose.Mouth * 1.6f) + 5 - sway + Swing(pose, x / 90) * 7;
            // The middle nerve is left out because Sign(0) is 0, which would flatten its whip onto
            // the line x = 0.
            if (IsThreatening(pose) && x != 0)
            {
                // Before the attack, the outer nerves are raised like whips.
                int side = Sign(x);
                var whip = Tube.Create(
                    side * 24, -20, 20, side * 78, 6, 18, side * 108, -40, 14, side * 92, -84, 10, side * 116, -104, 4);
                pen.FillShaded(whip, Tone.FromRgb(0xe0566a));
                continue;
            }

            var nerve = Tube.Create(
                x * 0.6f, -20, 15 * size,
                x * size - 6 + sway, length * 0.4f, 11 * size,
                tipX, length * size, 6 * size);
            pen.FillShaded(nerve, Tone.FromRgb(0xe0566a));
        }
    }

    static void DrawVeins(Pen pen, float pain)
    {
        SKPath[] veins =
        [
            Curve(-66, -60, -50, -58, -42, -48),
            Curve(-58, -44, -48, -46),
            Curve(66, -66, 52, -58, 44, -62),
            Curve(58, -38, 46, -44, 40, -36),
        ];
        var color = Tone.Mix(new SKColor(0xffe8788a), Colors.Red, pain);
        foreach (var vein in veins) pen.DrawLine(vein, color, 3.6f + pain * 2);
    }

    static void DrawIris(Pen pen, float iris, float pupil, Tone tone)
    {
        pen.FillShaded(Circle(0, -68, iris), tone);
        for (int i = 0; i < 12; i++)
        {
            // The fibers stand 30 degrees apart. With iris 38 and pupil 20, the one at i = 3 runs
            // straight down from y -48 to -36.
            var fiber = Curve(
                Cos(i * PI / 6) * pupil, -68 + Sin(i * PI / 6) * pupil,
                Cos(i * PI / 6) * (iris - 6), -68 + Sin(i * PI / 6) * (iris - 6));
            pen.DrawLine(fiber, tone.Light, 3);
        }

        pen.Fill(Oval(0, -68, pupil * 0.8f, pupil * 1.2f), Tone.Ink);
        pen.Fill(Circle(-15, -84, 9), SKColors.White);
        pen.Fill(Circle(13, -56, 4.5f), SKColors.White);
    }

    static void DrawEyelids(Pen pen, Pose pose, Tone lid, SKPath ball, float top)
    {
        // The ball's radius of 68 grows to about 73 around its own centre, so the lid covers the
        // ball's outline. The polygon reaches well beyond the ball elsewhere, which leaves its
        // lower edge, set by top, as the visible rim.
        var upper = ball.Scale(1.07f, 0, -76)
            .Intersect(
                CurvedPoly(
                    -90, top - 8, -30, top - 4, 0, top + 12, 30, top - 4, 90, top - 8, 90, -220, 0, -220, -90, -220));
        pen.FillShaded(upper, lid);
        var lower = ball.Scale(1.07f, 0, -76)
            .Intersect(CurvedPoly(-90, -46, 0, 6 + pose.Mouth * 8, 90, -46, 90, 40, 0, 40, -90, 40));
        pen.FillShaded(lower, lid.Darker(0.06f));
    }

    /// <summary>
    /// Draws the eye in pain. It is squeezed shut, and while the pain fades, it opens halfway and is sore.
    /// </summary>
    static void DrawWincingEye(Pen pen, Pose pose, Tone lid, SKPath ball)
    {
        var socket = ball.Scale(1.07f, 0, -76);
        if (IsInAgony(pose))
        {
            pen.FillShaded(socket, lid);
            pen.Fill(Oval(-4, -72, 50, 40), lid.Lighter(0.3f).Base);
            pen.DrawLine(Curve(-40, -104, -10, -92, 32, -72, -10, -54, -40, -42), Tone.Ink, 13);
            foreach (float angle in new[] { -32f, 0f, 32f })
                pen.DrawLine(Curve(44, 0, 60, 0).Rotate(angle).Move(0, -72), Tone.Ink, 7);
        }
        else
        {
            foreach (int side in Sides)
            {
                pen.DrawLine(Curve(side * 70, -84, side * 52, -72, side * 40, -80, side * 26, -70), Colors.Red, 5);
                pen.DrawLine(Curve(side * 52, -72, side * 38, -60, side * 28, -62), Colors.Red, 5);
            }

            // DrawIris centres on y -68. Halved, that is -34, and the offset of -36 brings it to
            // -70, inside the gap. The iris must come before the lid, which trims it.
            pen.DrawAt(0, -36, degrees: 0, stretchX: 0.5f, stretchY: 0.5f, () =>
                DrawIris(pen, iris: 38, pupil: 14, Tone.FromRgb(0x3fb86a)));
            var gap = Blob(-76, -58, -44, -88, 0, -102, 44, -88, 76, -58, 40, -56, 0, -50, -40, -56);
            pen.FillShaded(socket.Subtract(gap), lid);
            pen.DrawLine(gap.Intersect(socket), lid.Line, 5);
            foreach (int side in Sides) pen.DrawLine(Curve(side * 10, -112, side * 40, -100), lid.Line, 5);
            foreach (int side in Sides) pen.DrawLine(Curve(side * 12, -36, side * 36, -42), lid.Line, 5);
        }

        DrawTear(pen, -76, -44, 12, side: -1);
        DrawTear(pen, 78, -48, 12, side: 1);
    }

    /// <summary>Draws the spikes on the upper eyelid.</summary>
    static void DrawLidSpikes(Pen pen, Tone lid)
    {
        foreach (var (x, angle) in new[] { (-46f, -38f), (-17f, -14f), (17f, 14f), (46f, 38f) })
        {
            // Each spike is shaped upright at the origin, tilted, then moved. The inner ones sit
            // higher to follow the round lid: x 46 gives y -134, x 17 about -142.
            var spike = CurvedPoly(-9, 6, -5, -12, 0, -30, 5, -12, 9, 6, 0, 12)
                .Rotate(angle)
                .Move(x, -134 - 12 * (1 - Abs(x) / 46));
            pen.FillShaded(spike, lid.Darker(0.1f));
        }
    }
}
