/*
 * Lists one crawling beast and paints it directly from the pose, without a Body that sorts its
 * parts. The order of the calls is therefore the depth: flames, rear arms, trunk, eyes and mouth,
 * with the front arms either under the trunk or on top of everything. The helpers keep no state;
 * each reads the same pose, so arms, eyes and mouth stay in step.
 */
using static Art.BodyParts;
using static Art.HurtFace;
using static Art.Outlines;

namespace Art;

static class ShadowCrawler
{
    public static IEnumerable<Beast> All =>
    [
        new(98, Gait.Crawl, DrawShadowCrawler),
    ];

    /// <summary>Draws a living shadow with claws and five glowing eyes.</summary>
    static void DrawShadowCrawler(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 124, () =>
    {
        var dark = Tone.FromRgb(0x4a3a7c);
        var glow = new SKColor(0xffff5ad0);

        // Dark flames on the back
        foreach (var (x, height) in new[] { (-62f, 84f), (60f, 92f), (-26f, 112f), (28f, 104f) })
        {
            // The flame's position shifts its phase, so that the four flames don't flicker in
            // unison.
            float flicker = Swing(pose, x / 90);
            pen.FillShaded(Flame(x, -84, 33, height + flicker * 12, flicker * 14 - x * 0.3f), dark.Darker(0.2f));
        }

        // A striking arm must pass in front of the face, so the front pair is then drawn last.
        // Otherwise it is drawn before the trunk, which hides the shoulders. Exactly one of the
        // two calls runs.
        bool isStriking = IsThreatening(pose) || pose.Mouth > 0.2f;
        DrawShadowArms(pen, pose, dark.Darker(0.1f), isFront: false);
        if (!isStriking) DrawShadowArms(pen, pose, dark, isFront: true);

        var body = CurvedPoly(
            -84, -4, -88, -72, -52, -112, 0, -146, 52, -112, 88, -72, 84, -4, 66, -16,
            50, 6, 30, -10, 12, 10, -8, -10, -28, 8, -46, -12, -62, 6, -72, -12);
        pen.FillShaded(body, dark);

        DrawShadowEyes(pen, pose, glow);
        DrawShadowMouth(pen, pose, dark, glow);
        if (isStriking) DrawShadowArms(pen, pose, dark.Lighter(0.06f), isFront: true);
    });

    /// <summary>Draws the front or rear pair of arms. In an attack, only the front pair strikes.</summary>
    static void DrawShadowArms(Pen pen, Pose pose, Tone dark, bool isFront)
    {
        float size = isFront ? 1 + pose.Mouth * 0.6f : 1;
        foreach (int side in Sides)
        {
            // Diagonal arms move together: the front left and rear right arms follow LeftLeg, and
            // the front right and rear left arms follow RightLeg.
            float lift = isFront == (side < 0) ? pose.LeftLeg : pose.RightLeg;
            (float X, float Y) elbow = (112, -128 - lift * 0.6f);
            (float X, float Y) hand = (140, -48 - lift);
            if (isFront)
            {
                elbow = GetStrikePoint(pose, (92, -84 - lift * 0.7f), back: (120, -150), front: (126, -74));
                hand = GetStrikePoint(pose, (92, -2 - lift * 1.2f), back: (124, -214), front: (72, 30));
            }

            float x = side * hand.X;
            float y = hand.Y;
            // The limb stops 16 * size above the hand's center, where the claws begin, so that
            // both stay joined at any size.
            var limb = Tube.Create(
                side * (isFront ? 66 : 34), -50, 26 * size,
                side * elbow.X, elbow.Y, 22 * size,
                x, y - 16 * size, 17 * size);
            pen.FillShaded(limb, dark);
            for (int claw = -1; claw <= 1; claw++)
            {
                var talon = CurvedPoly(
                    claw * 8 - 7, -16, claw * 15 - 8, 0, claw * 17, 18, claw * 13 + 6, 0, claw * 8 + 7, -16, 0, -24);
                // The claws turn around the hand, in opposite directions on the two sides: a
                // quarter turn at power 0.5, and a half turn at 1. This must happen before the
                // move, while the hand is still at the origin.
                if (isFront) talon = talon.Rotate(-side * pose.Power * 180);
                pen.FillShaded(talon.Scale(size).Move(x, y), Tone.FromRgb(0xd8c8ff), 2.4f);
            }
        }
    }

    static void DrawShadowEyes(Pen pen, Pose pose, SKColor glow)
    {
        var eyes = new[]
        {
            (-30f, -80f, 1f), (30f, -80f, 1f), (-54f, -54f, 0.5f), (54f, -54f, 0.5f), (0f, -108f, 0.55f),
        };
        foreach (var (x, y, size) in eyes)
        {
            float scale = size * (1 + pose.Power * 0.25f);
            // A positive tilt on the right lowers the inner corner, which looks angry. Pain
            // reverses it: the factor is 1 without pain, 0 at a third, and -2 at full pain. The
            // middle eye has x = 0 and stays level.
            float tilt = Sign(x) * 12 * size * (1 - pose.Pain * 3);
            pen.DrawGlow(x, y, 40 * scale, glow.WithAlpha(90));
            if (IsEyeShut(pose, side: x))
            {
                pen.DrawLine(Squint(x, y, 13 * scale, x), glow, 7 * scale);
                continue;
            }

            var eye = CurvedPoly(
                x - 20 * scale, y + tilt * 0.8f - 4, x, y - 17 * scale, x + 20 * scale, y - tilt * 0.8f - 4,
                x + 12 * scale, y + 17 * scale, x, y + 15 * scale, x - 12 * scale, y + 17 * scale);
            pen.Fill(eye, glow);
            pen.Fill(Oval(x, y + 2, 4 * scale, 9 * scale), SKColors.White);
        }
    }

    static void DrawShadowMouth(Pen pen, Pose pose, Tone dark, SKColor glow)
    {
        if (pose.Pain > 0)
        {
            DrawGrimace(pen, pose, 0, -38, 36, dark);
            return;
        }

        // Only the lower lip moves: its middle goes from -27 at a gape of 0 to -1 at a gape of 1.
        // The tooth tips follow at 0.3 of that, from about -32 to -24, so the gap below them
        // widens.
        float gape = 7 + GetGape(pose) * 26;
        var mouth = CurvedPoly(
            -46, -50, -24, -40, 0, -42, 24, -40, 46, -50, 36, -32 + gape, 0, -34 + gape, -36, -32 + gape);
        pen.Fill(mouth, glow);
        for (int i = -3; i <= 3; i++)
            pen.Fill(Poly(1, i * 12 - 6, -46, i * 12 + 6, -46, i * 12, -34 + gape * 0.3f), dark.Line);
    }
}
