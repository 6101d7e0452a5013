using static Art.BodyParts;
using static Art.Colors;
using static Art.PetParts;
using static Art.Outlines;

namespace Art;

/// <summary>The bear cub, and the claw marks of its attack.</summary>
static class BearCub
{
    /// <summary>
    /// The gait of the bear cub. It shifts from one foot to the other while it waits, and attacks with a leap and a
    /// swipe of its right paw.
    /// </summary>
    public static Gait ShuffleAndSwipe => Gait.Prowl with
    {
        Idle = Gait.Loop(
            new() { Squash = 1.05f, Head = -4 },
            new() { Squash = 0.98f, Lean = -6, Head = 20, RightLeg = 26 },
            new() { Squash = 0.91f, Head = 6 },
            new() { Squash = 0.98f, Lean = 6, Head = -20, LeftLeg = 26 }),
        Attack = new(
            (0, new() { Squash = 0.95f, Lean = -6, Power = 0.85f, Head = 6 }),
            (0.25f, new() { Squash = 0.86f, Lean = -14, Power = 1, Head = 20 }),
            (0.5f, new() { Squash = 1.08f, Lean = 14, Rise = 50, Mouth = 1, Head = -52 }),
            (0.75f, new() { Squash = 0.9f, Lean = 8, Rise = 12, Mouth = 0.5f, Head = -8 }),
            (1, new() { Squash = 1.03f })),
    };

    public static void DrawBearCub(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 72, () =>
    {
        var fur = Tone.FromRgb(0xa5683c);

        // In an attack, the bear turns to the right, which moves its right arm in front of its body.
        float turn = Max(pose.Power, pose.Mouth);
        bool isAttacking = turn > 0.3f;

        DrawBearLeftArm(pen, pose, fur);
        if (!isAttacking) DrawBearRightArm(pen, pose, fur);

        // Body
        pen.FillShaded(Fur(0, -74, 60, 52, tufts: 5, depth: 7), fur);
        DrawBearLegs(pen, pose, fur);
        pen.FillShaded(Circle(-2 - turn * 30, -66, 14), fur.Lighter(0.2f));
        DrawKerchief(pen, y: -118, halfWidth: 38, pose.Head * 0.4f + Swing(pose, 0) * 12);

        if (pose.Mouth > 0.8f) DrawClawTrails(pen);
        if (isAttacking)
        {
            DrawBearRightArm(pen, pose, fur);
            DrawBearClaws(pen, pose);
        }

        DrawBearHead(pen, pose, fur);
    });

    /// <summary>Draws the hind legs. They hang down in a leap, and a raised paw shows its pads.</summary>
    static void DrawBearLegs(Pen pen, Pose pose, Tone fur)
    {
        var pad = Tone.FromRgb(0xf2b8a0).Base;
        foreach (int side in Sides)
        {
            float lift = (side < 0 ? pose.LeftLeg : pose.RightLeg) * (1 - pose.Mouth) * 0.8f - pose.Mouth * 14;
            var leg = Blob(
                side * 8, -46, side * 46, -50, side * 60, -16 - lift, side * 40, 6 - lift, side * 12, 0 - lift);
            pen.FillShaded(leg, fur.Darker(0.07f));

            bool showsPads = lift > 8 || pose.Mouth > 0.5f;
            if (!showsPads) continue;

            pen.Fill(Oval(side * 36, -10 - lift, 14, 10), pad);
            for (int toe = -1; toe <= 1; toe++) pen.Fill(Circle(side * 36 + toe * 11, -25 - lift, 4.5f), pad);
        }
    }

    /// <summary>Draws the left arm, which swings back while the right one strikes.</summary>
    static void DrawBearLeftArm(Pen pen, Pose pose, Tone fur)
    {
        float swing = pose.RightLeg;
        var (x, y) = GetStrikePoint(
            pose, rest: (-70 - swing * 0.2f, -56 - swing * 0.7f), back: (78, -74), front: (-116, -72));
        float bend = -6 - 14 * pose.Power - 20 * pose.Mouth;
        pen.FillShaded(Limb(-46, -92, 34, x, y, 30, bend), fur.Darker(0.05f));
    }

    /// <summary>Draws the right arm. In an attack, its paw is large.</summary>
    static void DrawBearRightArm(Pen pen, Pose pose, Tone fur)
    {
        var (x, y) = GetBearPaw(pose);
        float shoulderX = 46 - 44 * pose.Power;
        float bend = 6 + 14 * pose.Power + 20 * pose.Mouth;
        float pawRadius = 15 + 10 * pose.Power + 19 * pose.Mouth;
        var arm = Limb(shoulderX, -92, 34, x, y, 30, bend).Union(Circle(x, y, pawRadius));
        pen.FillShaded(arm, fur.Darker(0.05f));
    }

    /// <summary>Draws the claws of the right paw, which point back in the wind-up and forward in the hit.</summary>
    static void DrawBearClaws(Pen pen, Pose pose)
    {
        var (x, y) = GetBearPaw(pose);
        float degrees = 62 * pose.Mouth - 24 * pose.Power;
        float size = 1 + 0.4f * pose.Power + 0.8f * pose.Mouth;
        var paw = new Joint(x, y, degrees, size);
        for (int claw = -1; claw <= 1; claw++)
            pen.FillShaded(paw.Place(Spike(claw * 10, -10, 5, -24, claw * 3)), ToothTone, 2.2f);
    }

    /// <summary>Returns the position of the right paw.</summary>
    static (float X, float Y) GetBearPaw(Pose pose)
    {
        float swing = pose.LeftLeg;
        return GetStrikePoint(
            pose, rest: (70 + swing * 0.2f, -56 - swing * 0.7f), back: (-98, -132), front: (134, -196));
    }

    /// <summary>Draws the trails of the claws, an arc over the head that ends shortly before the right paw.</summary>
    static void DrawClawTrails(Pen pen)
    {
        for (int claw = 0; claw < 3; claw++)
        {
            float radius = 140 + claw * 25;
            var trail = Tube.Create(
                -radius, -10, 1, -radius * 0.8f, -radius * 0.6f, 9, -radius * 0.3f, -radius * 0.95f, 15,
                radius * 0.2f, -radius * 0.98f, 18, radius * 0.59f, -radius * 0.81f, 18);
            FillWithoutOutline(pen, trail.Move(0, -100), new SKColor(0xe0fff6dc));
        }
    }

    static void DrawBearHead(Pen pen, Pose pose, Tone fur)
    {
        var innerEar = Circle(42, -72, 8);
        var muzzle = Oval(48, -22, 24, 19);
        var muzzleFront = Oval(54, -18, 18, 15);
        var head = Blob(-54, -34, -40, -78, 4, -88, 42, -74, 50, -40, 40, -10, 0, 4, -40, -4);
        var nose = Oval(68, -30, 9, 7);
        pen.DrawRotated(0, -122, pose.Head * 0.5f, () =>
        {
            foreach (int side in Sides) pen.FillShaded(Circle(side * 36 + 2, -72, 18), fur);
            pen.Fill(innerEar, Tone.FromRgb(0xf2a08a).Base);

            if (pose.Mouth > 0.2f) DrawBearJaw(pen, pose.Mouth, fur);
            pen.FillShaded(muzzle, fur.Lighter(0.42f));
            pen.FillShaded(head, fur);
            pen.Fill(nose, Tone.Ink);
            pen.FillInside(muzzle, muzzleFront, fur.Lighter(0.42f).Base);
            DrawVisibleEye(pen, pose, 34, -42, size: 8);
        });
    }

    /// <summary>Draws the open mouth below the muzzle.</summary>
    static void DrawBearJaw(Pen pen, float openness, Tone fur)
    {
        var jaw = Oval(46, 6 + 8 * openness, 24, 12, degrees: 20);
        pen.FillShaded(jaw, fur.Lighter(0.42f));
        pen.Fill(Blob(30, -14, 66, -14, 62, 6 + 6 * openness, 40, 4 + 4 * openness), Throat);
    }

    /// <summary>Draws four claw marks, the attack of the bear cub.</summary>
    public static void DrawClawMarks(Pen pen, float time)
    {
        float growth = Min(1, 0.6f + time * 1.9f);
        float thickness = 1.1f - time * 1.03f;
        for (int i = 0; i < 4; i++)
        {
            float x = -84 + i * 54;
            float top = -130 + Abs(i - 1.6f) * 20;
            float bottom = top + 250 * growth;
            foreach (var (fraction, color) in new[] { (1f, Orange), (0.66f, Yellow), (0.34f, SKColors.White) })
            {
                var scratch = Tube.Create(
                    x + 34, top, 1, x + 20, top + (bottom - top) * 0.45f, 30 * thickness * fraction,
                    x - 22, bottom, 1);
                pen.Fill(scratch, color);
            }
        }
    }
}
