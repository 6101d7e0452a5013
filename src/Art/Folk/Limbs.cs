using static Art.Faces;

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
        var pen = body.Pen;
        var pose = body.Pose;
        if (fistSize == 0) fistSize = width * 0.62f;
        splay *= 1 - body.Closeness * 0.8f;
        float leftGrip = pose.LeftArm * 0.3f - (shield == null ? tilt : 0);
        float rightGrip = pose.RightArm + pose.Weapon + tilt * Math.Clamp(1 - pose.Weapon / 90, 0, 1);
        AddArm(-1, pose.LeftArm, leftGrip, leftItem);
        AddArm(1, pose.RightArm, rightGrip, rightItem);

        // The grip is the angle of the item in the hand.
        void AddArm(int side, float poseAngle, float grip, Action? drawItem)
        {
            float angle = Math.Clamp(poseAngle - side * splay, -150, 150);

            // After a hit, the arm stays in front of the body until the creature has drawn it back.
            bool isReturning = body.Closeness > 0.3f && poseAngle * side > 6;
            bool isInwards = angle * side > 6 || isReturning;
            bool isRaised = angle * -side > 95;
            float closeness = isInwards ? body.Closeness : 0;
            float size = 1 + closeness * (drawItem == null ? 0.5f : 0.3f);
            float reach = length * (1 + closeness * 0.35f) * (isRaised && !inFront ? 1.25f : 1);

            var (sin, cos) = SinCos(angle);
            float shoulderX = side * body.Chest * (isInwards ? 1.1f : 1);
            float shoulderY = -body.Shoulder + closeness * 16;
            float handX = shoulderX - sin * reach;
            float handY = shoulderY + cos * reach;

            var layer = GetLayer(side, isInwards, isRaised, holdsSomething: drawItem != null);
            bool hitsWithHand = body.AttackStyle == AttackStyle.Claws;
            bool hitsWithItem = drawItem != null && itemLength > 0 && !hitsWithHand;
            bool isHitting = isInwards && pose.Power >= 1 && (hitsWithHand || hitsWithItem);

            if (isHitting) body.AddPart(layer, DrawHit);
            body.AddPart(layer, DrawArm);

            void DrawHit()
            {
                var (tipX, tipY) = hitsWithHand ? (-sin, -cos) : SinCos(grip);
                float distance = hitsWithHand ? fistSize * 1.6f : itemLength * size;
                float hitX = handX + tipX * distance;
                float hitY = handY - tipY * distance;

                if (body.AttackStyle == AttackStyle.Thrust)
                    HitTrails.DrawThrustLines(pen, hitX, hitY, grip, distance);
                else
                    HitTrails.DrawTrail(pen, side, shoulderX, shoulderY, hitX, hitY, claws: hitsWithHand && body.Claws);
                body.DrawImpact(hitX, hitY, hitsWithHand ? fistSize * 2 : 44);
            }

            void DrawArm()
            {
                float bend = length * 0.16f * cos * side;
                float elbowX = (shoulderX + handX) / 2 + cos * bend;
                float elbowY = (shoulderY + handY) / 2 + sin * bend;
                float elbowWidth = width * (0.5f + forearmScale * 0.5f) * elbowScale;
                var arm = Tube.Create(
                    shoulderX, shoulderY, width, elbowX, elbowY, elbowWidth,
                    handX, handY, width * forearmScale * size);
                pen.FillShaded(AddHair(body, arm), tone);
                if (drawItem != null) pen.DrawAt(handX, handY, grip, size, size, drawItem);
                pen.DrawAt(handX, handY, angle * 0.8f, -side * size, size, () =>
                    DrawHand(pen, hand ?? tone, fistSize, isClosed: drawItem != null, body.Claws));
                if (side < 0 && shield != null) pen.DrawAt(handX - 4, handY - 4, grip, size, size, shield);
            }
        }

        // An arm that reaches towards the player is drawn in front of everything else. So is a raised weapon, since
        // it must not be hidden by an ear.
        BodyLayer GetLayer(int side, bool isInwards, bool isRaised, bool holdsSomething)
        {
            bool isRaisedWeapon = isRaised && holdsSomething && !inFront;
            bool hasShield = side < 0 && shield != null;
            if (isInwards || isRaisedWeapon) return BodyLayer.Front;
            return inFront || hasShield ? BodyLayer.Over : BodyLayer.Behind;
        }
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

                pen.FillShaded(AddHair(body, leg), tone);
                pen.DrawAt(side * body.Stance, ankleY, degrees: 0, -side * footSize, footSize, drawFoot);
            }
        }
    }

    /// <summary>Draws the left hand: a fist around something, or an open hand with its thumb.</summary>
    static void DrawHand(Pen pen, Tone tone, float size, bool isClosed, bool hasClaws)
    {
        if (hasClaws && !isClosed)
        {
            foreach (float x in new float[] { -0.62f, 0, 0.62f })
            {
                var claw = Poly(
                    1,
                    size * (x - 0.26f), size * 0.6f, size * (x + 0.26f), size * 0.6f,
                    size * x * 1.15f, size * 1.55f);
                pen.FillShaded(claw, ToothTone, 2.4f);
            }
        }

        var palm = Blob(
            -size, 0, -size * 0.7f, -size * 0.8f, size * 0.6f, -size * 0.8f,
            size, 0, size * 0.7f, size * 0.9f, -size * 0.7f, size * 0.9f);
        pen.FillShaded(palm, tone);
        if (isClosed)
        {
            foreach (float y in new float[] { -0.28f, 0.28f })
                pen.DrawLine(Curve(-size * 0.95f, size * y, -size * 0.2f, size * y), tone.Line, 2.4f);
        }
        else
        {
            pen.FillShaded(Oval(size * 0.85f, size * 0.05f, size * 0.32f, size * 0.5f, -20), tone);
            foreach (float x in new float[] { -0.3f, 0.2f })
                pen.DrawLine(Curve(size * x, size * 0.35f, size * x, size * 0.85f), tone.Line, 2.4f);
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

    static SKPath AddHair(Body body, SKPath limb) =>
        body.Shaggy > 0 ? limb.WithTufts(body.Shaggy * 2.6f, body.Shaggy, 0.7f) : limb;

    static (float Sin, float Cos) SinCos(float degrees) => MathF.SinCos(degrees * PI / 180);
}
