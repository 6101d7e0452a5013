namespace Art;

/// <summary>Arms and legs that follow the pose, with what the hands hold.</summary>
static class Limbs
{
    /// <summary>
    /// Adds two arms that hang from the shoulders, <paramref name="splay"/> degrees away from the body. What they
    /// hold leans outwards by <paramref name="tilt"/> degrees, and its tip is <paramref name="itemLength"/> pixels
    /// from the hand (0 for magic, which leaves no trail). A shield hides the left hand. With <paramref
    /// name="inFront"/>, the arms are drawn in front of the body.
    /// </summary>
    public static void AddArms(
        this Body body, Tone tone, float width, float length, Tone? hand = null, float fistSize = 0,
        float forearmScale = 0.95f, float elbowScale = 1, float splay = 26, bool inFront = false,
        Action? rightItem = null, Action? leftItem = null, Action? shield = null,
        float tilt = 42, float itemLength = 96)
    {
        if (fistSize == 0) fistSize = width * 0.62f;
        var look = new ArmLook(
            tone, hand ?? tone, width, length, fistSize, forearmScale, elbowScale, inFront, itemLength);

        var pose = body.Pose;
        splay *= 1 - body.Closeness * 0.8f - pose.Pain * 0.5f;
        float leftGrip = pose.LeftArm * 0.3f - (shield == null ? tilt : 0);
        float rightGrip = pose.RightArm + pose.Weapon + tilt * Math.Clamp(1 - pose.Weapon / 90, 0, 1);
        var leftArm = new Arm(body, look, -1, splay, leftGrip, leftItem, shield);
        var rightArm = new Arm(body, look, 1, splay, rightGrip, rightItem);

        bool usesBothHands = body.AttackStyle == AttackStyle.Smash && pose.Power > 0;
        if (usesBothHands)
        {
            leftArm.HelpToHold(rightArm);
            rightArm.AddToBody();
            leftArm.AddToBody();
            return;
        }

        if (pose.Pain > 0)
        {
            bool isLeftHandFree = shield == null;
            bool isRightHandFree = rightItem == null || body.AttackStyle == AttackStyle.Claws;
            if (isLeftHandFree) leftArm.ClutchBelly();
            if (isRightHandFree || !isLeftHandFree) rightArm.ClutchBelly();
            leftArm.LowerItem();
            rightArm.LowerItem();
        }

        if (pose.Pain == 1) body.AddPart(BodyLayer.Over, () => DrawWound(body));

        leftArm.AddToBody();
        rightArm.AddToBody();
    }

    /// <summary>Draws a red star on the belly, under the hand that clutches it.</summary>
    static void DrawWound(Body body)
    {
        var pen = body.Pen;
        float size = 16 + body.Chest * 0.75f;
        pen.Fill(Star(0, body.BellyY, 9, size * 1.2f, size * 0.78f, 2, 12), new SKColor(0xfffff6d8));
        pen.Fill(Star(0, body.BellyY, 9, size, size * 0.6f, 2, 12), new SKColor(0xffe8402f));
        pen.Fill(Star(0, body.BellyY, 9, size * 0.72f, size * 0.42f, 2, 12), new SKColor(0xffffd060));
    }

    /// <summary>
    /// Adds two legs. <paramref name="drawFoot"/> draws the left foot with its ankle at the origin. The right one
    /// is its mirror image. <paramref name="kneeOffset"/> moves the knees outwards, and <paramref
    /// name="kneeScale"/> is their width relative to that of the legs. A foot that the pose lowers below the ground
    /// is closer to the player, and larger.
    /// </summary>
    public static void AddLegs(
        this Body body, Tone tone, float width, Action? drawFoot = null, float kneeOffset = 5, float kneeScale = 1)
    {
        drawFoot ??= () => body.DrawFoot(tone, width);
        body.AddPart(BodyLayer.Legs, DrawLegs);

        void DrawLegs()
        {
            var pen = body.Pen;
            var pose = body.Pose;
            foreach (int side in Sides)
            {
                float lift = side < 0 ? pose.LeftLeg : pose.RightLeg;
                float ankleY = -12 - lift;
                float footSize = 1 + Max(0, -lift) * 0.012f;
                float kneeX = body.Stance * 0.95f + kneeOffset + lift * 0.25f;
                var leg = Tube.Create(
                    side * body.Stance * 0.8f, -body.Hip - 6, width * 1.15f,
                    side * kneeX, (ankleY - body.Hip) / 2, width * kneeScale,
                    side * body.Stance, ankleY, width * 0.8f);

                pen.FillShaded(body.AddHair(leg), tone);
                pen.DrawAt(side * body.Stance, ankleY, degrees: 0, -side * footSize, footSize, drawFoot);
            }
        }
    }

    /// <summary>Draws the left foot: bare with toes, or a shoe if <paramref name="toeCount"/> is 0.</summary>
    public static void DrawFoot(this Body body, Tone tone, float legWidth, int toeCount = 0)
    {
        var pen = body.Pen;
        float footWidth = legWidth * 0.78f;
        var foot = Blob(
            -footWidth * 1.25f, 9, -footWidth * 0.95f, -4, 0, -legWidth * 0.42f,
            footWidth * 0.85f, -3, footWidth, 9, 0, 14);
        pen.FillShaded(foot, tone);
        for (int toe = 0; toe < toeCount; toe++)
        {
            var toeShape = Oval(
                -footWidth * 1.05f + toe * footWidth * 1.9f / Max(1, toeCount - 1),
                10,
                footWidth * 0.8f / toeCount + 2,
                5.5f);
            pen.FillShaded(toeShape, tone, 2.4f);
        }
    }
}
