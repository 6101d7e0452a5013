/*
 * Draws a ghost in an old diving suit who thrusts a harpoon. DrawGhostDiver sets the body's
 * measurements and then hands it a callback for each layer: hose and bubbles behind, then legs,
 * arms, trunk and head. DrawDiverHead paints the helmet around DrawGhostBehindGlass, which clips
 * the face to the round window. The moving parts read Pose and Time from the shared body, while
 * the colours are made in DrawGhostDiver and passed down where several methods need them.
 */
using static Art.EnemyMaterials;

namespace Art;

static class GhostDiver
{
    public static IEnumerable<Biped> All =>
    [
        new(109, DrawGhostDiver, new(Weight: 0.8f, Bounce: 0.7f, LimbSwing: 0.6f, HeadTilt: -4, Attack: AttackStyle.Thrust)),
    ];

    /// <summary>Draws the ghost of a diver in his old diving suit.</summary>
    static void DrawGhostDiver(Pen pen, Body body)
    {
        var suit = Tone.FromRgb(0x6fa8a0);
        var copper = Tone.FromRgb(0xc8744a, 0.6f);
        var lead = Tone.FromRgb(0x5a5870, 0.3f);
        var ghost = new SKColor(0xff8affe0);

        body.Hip = 44;
        body.Shoulder = 112;
        body.Neck = 112;
        body.Chest = 46;
        body.Stance = 30;
        body.Shadow = 88;

        // Air hose
        body.AddBehindBody(() =>
        {
            // The first two points stay fixed while the last two move with Pose.Head, so the hose
            // swings at its free end.
            var hose = Tube.Create(
                40, -176, 12, 84, -198, 12, 104 + body.Pose.Head * 2, -150, 12, 92, -112 + body.Pose.Head * 2, 11);
            pen.FillShaded(hose, lead);
        });
        body.AddBehindBody(() => DrawAirBubbles(pen, body.Time));
        body.AddLegs(suit, width: 30, () =>
        {
            // Lead shoe
            pen.FillShaded(Blob(-30, 10, -26, -6, -10, -18, 15, -16, 17, 10, -6, 13), lead);
            pen.DrawLine(Curve(-26, 1, 16, 1), lead.Line, 3);
        });

        body.AddArms(
            suit, width: 26, length: 64, hand: lead, fistSize: 18, forearmScale: 1.15f, splay: 38, tilt: 18,
            itemLength: 130,
            rightItem: () => pen.DrawPole(96, 50, Wood, () => DrawHarpoonTip(pen)));
        body.AddTrunk(() => DrawDivingSuit(pen, suit, copper, lead));
        body.AddHead(() => DrawDiverHead(pen, body, copper, ghost));
    }

    /// <summary>
    /// Draws two bubbles that rise from the helmet together and grow until they burst. More bubbles would seem to sink,
    /// since each would take the place of the one above it.
    /// </summary>
    static void DrawAirBubbles(Pen pen, float time)
    {
        var air = Tone.FromRgb(0xc8f4f0, 0.9f);
        float x = -95 + Sin(time * 2 * PI) * 7;
        // From time 0 to 1, the first bubble climbs from y -128 to -224 and its radius grows from
        // 6 to 14. The second crosses from 14 right of it to 14 left, so the two don't rise as one
        // rigid shape.
        float y = -128 - time * 96;
        pen.FillShaded(Circle(x, y, 6 + time * 8), air, 2.6f);
        pen.FillShaded(Circle(x + 14 - time * 28, y + 18, 4 + time * 3), air, 2.6f);
    }

    static void DrawHarpoonTip(Pen pen) =>
        pen.FillShaded(Poly(2, -5, 8, -6, -14, -18, -6, 0, -48, 18, -6, 6, -14, 5, 8), Steel);

    static void DrawDivingSuit(Pen pen, Tone suit, Tone copper, Tone lead)
    {
        // Suit
        pen.FillShaded(Blob(-50, -120, 0, -126, 50, -120, 52, -80, 44, -38, 0, -32, -44, -38, -52, -80), suit);

        // Belt with weights
        pen.FillShaded(Box(-46, -64, 46, -50, 5), Leather, 2.8f);
        foreach (float x in new float[] { -28, 28 })
            pen.FillShaded(Box(x - 10, -70, x + 10, -42, 4), lead, 2.8f);

        // Copper collar
        pen.FillShaded(Blob(-54, -116, 0, -130, 54, -116, 44, -96, 0, -84, -44, -96), copper);
        foreach (float x in new float[] { -32, 0, 32 })
            pen.Fill(Circle(x, -97 - Abs(x) * 0.25f, 3.4f), copper.Line);
    }

    static void DrawDiverHead(Pen pen, Body body, Tone copper, SKColor ghost)
    {
        // Side windows
        body.DrawMirroredPair(58, -54, 0, mirrorIfLeft =>
        {
            pen.FillShaded(mirrorIfLeft(Oval(4, 0, 12, 20)), copper);
            pen.FillShaded(mirrorIfLeft(Oval(8, 0, 5, 11)), Tone.FromRgb(0x2a4a5a), 2.6f);
        });

        // Helmet
        pen.FillShaded(Circle(0, -54, 62), copper);
        pen.FillShaded(Circle(0, -50, 45), copper.Darker(0.22f));

        // This comes before the screws and the seaweed, so that they lie over the glow, which
        // spills past the glass.
        DrawGhostBehindGlass(pen, body, ghost);

        // Screws
        for (int i = 0; i < 6; i++)
            pen.Fill(Circle(41 * Cos(i * PI / 3 + 0.5f), -50 + 41 * Sin(i * PI / 3 + 0.5f), 3), copper.Line);

        var seaweed = Tube.Create(22, -118, 8, -2, -122, 13, -30, -108, 11, -46, -84, 13, -58, -58, 10, -52, -34, 4);
        pen.FillShaded(seaweed, Tone.FromRgb(0x5f9a4a), 2.8f);
    }

    static void DrawGhostBehindGlass(Pen pen, Body body, SKColor ghost)
    {
        var pose = body.Pose;
        var glass = Circle(0, -50, 36);
        pen.Fill(glass, new SKColor(0xff1f3f52));

        // The ghost looks from side to side, except in anger and pain.
        bool isCalm = pose.Power == 0 && pose.Pain == 0;
        // The same value serves as degrees for the face and as a distance for the eyes and mouth:
        // at 9, the face tilts by 9 degrees and the eyes shift by 10.8.
        float look = isCalm ? Sin(body.Time * 2 * PI) * 9 : 0;
        var face = Blob(-26, -50, -20, -76, 0, -84, 20, -76, 26, -50, 24, -6, -24, -6).Rotate(look, 0, -10);
        pen.FillInside(glass, face, ghost.WithAlpha(215));
        foreach (float x in new float[] { -11, 11 })
        {
            var eye = Oval(x + look * 1.2f, -56, 6.5f, 9, x);
            if (HurtFace.IsEyeShut(pose, x))
            {
                eye = Thicken(Squint(x, -56, 6, x), 5);
            }
            else if (!isCalm)
            {
                // The lid slants towards the nose in anger, and away from it in pain.
                float slant = Sign(x) * (pose.Pain > 0 ? 24 : -32);
                // The box's lower edge passes 2 above the eye's centre and turns about that point,
                // which cuts off a slanted upper part. Look is 0 in this branch, since it needs
                // anger or pain, so x is still the eye's centre.
                eye = eye.Subtract(Box(x - 20, -90, x + 20, -58).Rotate(slant, x, -58));
            }

            pen.FillInside(glass, eye, Tone.Ink);
        }

        var mouth = Oval(look, -34, 7, 4 + pose.Mouth * 9 + body.Fidget * 4);
        // Pain is tested before anger, so it wins when both are above zero.
        if (pose.Pain > 0) mouth = Thicken(Curve(-12, -27, -6, -35, 0, -37, 6, -35, 12, -27), 5);
        else if (pose.Power > 0) mouth = Blob(-14, -24, -9, -36, 0, -39, 9, -36, 14, -24, 0, -27);
        pen.FillInside(glass, mouth, Tone.Ink);
        pen.FillInside(glass, Blob(-32, -56, -22, -76, -10, -82, -25, -58), SKColors.White.WithAlpha(150));
        // Unlike the face, the glow isn't clipped to the glass. At Power 1, its radius has grown
        // from 44 to 70 and its alpha from 50 to 140. The alpha has to fit a byte, which it does
        // up to a Power of about 2.2.
        pen.DrawGlow(0, -50, 44 + body.Pose.Power * 26, ghost.WithAlpha((byte)(50 + 90 * body.Pose.Power)));
    }
}
