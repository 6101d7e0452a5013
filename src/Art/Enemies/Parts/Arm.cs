namespace Art;

/// <summary>How both arms of a creature look. <see cref="Limbs.AddArms"/> explains the values.</summary>
sealed record ArmLook(
    Tone Tone, Tone HandTone, float Width, float Length, float FistSize, float ForearmScale, float ElbowScale,
    bool InFront, float ItemLength);

/// <summary>One arm of a body, with what it holds.</summary>
sealed class Arm
{
    readonly Body body;
    readonly Pen pen;
    readonly Pose pose;
    readonly ArmLook look;

    /// <summary>-1 for the left arm, and 1 for the right one.</summary>
    readonly int side;

    /// <summary>The angle between the shoulder and the hand: 0 hangs down.</summary>
    readonly float angle;

    readonly Action? drawItem;
    readonly Action? drawShield;

    /// <summary>True if the arm reaches towards the player or across the body.</summary>
    readonly bool isInwards;

    readonly bool isRaised;

    /// <summary>The scale of the hand and its item. A hand that reaches towards the player looks larger.</summary>
    readonly float handScale;

    readonly SKPoint shoulder;
    SKPoint hand;

    /// <summary>The angle of the item in the hand: 0 points up.</summary>
    float grip;

    bool holdsOtherItem;
    bool isOverHead;
    bool clutchesBelly;

    /// <summary>
    /// Creates an arm whose hand is <paramref name="splay"/> degrees farther away from the body than in the pose.
    /// </summary>
    public Arm(
        Body body, ArmLook look, int side, float splay, float grip, Action? drawItem, Action? drawShield = null)
    {
        this.body = body;
        this.look = look;
        this.side = side;
        this.grip = grip;
        this.drawItem = drawItem;
        this.drawShield = drawShield;
        pen = body.Pen;
        pose = body.Pose;

        // Claws are raised less, since they would otherwise seem to hold the creature's own head.
        float maxAngle = HitsWithHand ? 122 : 150;
        float poseAngle = side < 0 ? pose.LeftArm : pose.RightArm;
        angle = Math.Clamp(poseAngle - side * splay, -maxAngle, maxAngle);

        // After a hit, the arm stays in front of the body until the creature has drawn it back.
        bool isReturning = body.Closeness > 0.3f && poseAngle * side > 6;
        isInwards = angle * side > 6 || isReturning;
        isRaised = angle * -side > 95;

        float closeness = isInwards ? body.Closeness : 0;
        handScale = 1 + closeness * (drawItem == null ? 0.5f : 0.3f);
        shoulder = new(side * body.Chest * (isInwards ? 1.1f : 1), -body.Shoulder + closeness * 16);

        var (sin, cos) = SinCos(angle);
        float reach = look.Length * (1 + closeness * 0.35f) * (isRaised && !look.InFront ? 1.45f : 1);
        hand = new(shoulder.X - sin * reach, shoulder.Y + cos * reach);
    }

    /// <summary>True if the creature fights with its bare hands, even if something else hangs from them.</summary>
    bool HitsWithHand => body.AttackStyle == AttackStyle.Claws;

    bool HitsWithItem => drawItem != null && look.ItemLength > 0 && !HitsWithHand;

    BodyLayer Layer
    {
        get
        {
            if (clutchesBelly) return BodyLayer.Over;

            // Thin arms would disappear behind the head that they lift something over.
            if (isOverHead) return look.InFront ? BodyLayer.Over : BodyLayer.Front;

            // An arm that reaches towards the player is drawn in front of everything else. So is a raised weapon, since
            // it must not be hidden by an ear.
            bool isRaisedWeapon = isRaised && drawItem != null && !look.InFront;
            if (isInwards || isRaisedWeapon) return BodyLayer.Front;
            return look.InFront || drawShield != null ? BodyLayer.Over : BodyLayer.Behind;
        }
    }

    /// <summary>Adds the arm to the body, behind all arms that are added later.</summary>
    public void AddToBody()
    {
        bool isHitting = isInwards && pose.Power >= 1 && (HitsWithHand || HitsWithItem);
        if (isHitting) body.AddPart(Layer, DrawHit);
        body.AddPart(Layer, Draw);
    }

    /// <summary>
    /// Lets this hand hold the lower end of the item in the other hand. If the other hand is raised, both lift the item
    /// over the head.
    /// </summary>
    public void HelpToHold(Arm other)
    {
        holdsOtherItem = true;
        if (other.isRaised)
        {
            isOverHead = true;
            other.isOverHead = true;
            other.hand = new(14, -body.Neck - (look.InFront ? 128 : 146));
        }

        var (sin, cos) = SinCos(other.grip);
        float distance = look.FistSize * 1.5f;
        hand = new(other.hand.X - sin * distance, other.hand.Y + cos * distance);
    }

    /// <summary>Presses the hand on the belly, or next to it if it holds something that would hide the wound.</summary>
    public void ClutchBelly()
    {
        clutchesBelly = true;
        hand = new(side * body.Chest * (drawItem == null ? 0.15f : 0.85f), body.BellyY);
    }

    /// <summary>Lets the item in the hand sink to the ground.</summary>
    public void LowerItem()
    {
        if (drawItem == null) return;

        const float groundY = 42;
        float length = look.ItemLength > 0 ? look.ItemLength : 96;
        grip = side * Acos(-Min(0.92f, (groundY - hand.Y) / length)) * 180 / PI;
    }

    void Draw()
    {
        var elbow = GetElbow();
        float elbowWidth = look.Width * (0.5f + look.ForearmScale * 0.5f) * look.ElbowScale;
        var arm = Tube.Create(
            shoulder.X, shoulder.Y, look.Width, elbow.X, elbow.Y, elbowWidth,
            hand.X, hand.Y, look.Width * look.ForearmScale * handScale);
        pen.FillShaded(body.AddHair(arm), look.Tone);

        if (drawItem != null)
        {
            // A weapon over the head of a thin creature is larger, so that the horns and flames there don't hide it.
            float itemScale = handScale * (isOverHead && !look.InFront ? 1.2f : 1);

            // The item keeps its shape while the body is squashed.
            pen.DrawAt(hand.X, hand.Y, degrees: 0, pose.Squash, 1 / pose.Squash, () =>
                pen.DrawAt(0, 0, grip, itemScale, itemScale, drawItem));
        }

        pen.DrawAt(hand.X, hand.Y, angle * 0.8f, -side * handScale, handScale, DrawHand);
        if (drawShield != null) pen.DrawAt(hand.X - 4, hand.Y - 4, grip, handScale, handScale, drawShield);
    }

    SKPoint GetElbow()
    {
        if (isOverHead && look.InFront)
            return new(side * (body.Chest + look.Length * 0.55f), shoulder.Y - look.Length * 0.5f);

        // Arms that are drawn in front of the head bend farther outwards, since they must not hide the face.
        if (isOverHead)
            return new(side * (body.Chest + look.Length), shoulder.Y - look.Length * 1.1f);

        if (clutchesBelly)
            return new(shoulder.X + side * look.Length * 0.35f, hand.Y - look.Length * 0.15f);

        var (sin, cos) = SinCos(angle);
        float bend = look.Length * 0.16f * cos * side;
        return new((shoulder.X + hand.X) / 2 + cos * bend, (shoulder.Y + hand.Y) / 2 + sin * bend);
    }

    /// <summary>Draws the left hand: a fist around something, or an open hand with its thumb.</summary>
    void DrawHand()
    {
        var tone = look.HandTone;
        float size = look.FistSize;
        bool isClosed = drawItem != null || holdsOtherItem;
        if (body.Claws && !isClosed)
        {
            foreach (float x in new float[] { -0.62f, 0, 0.62f })
            {
                var claw = Poly(
                    1,
                    size * (x - 0.26f), size * 0.6f, size * (x + 0.26f), size * 0.6f,
                    size * x * 1.15f, size * 1.55f);
                pen.FillShaded(claw, BodyParts.ToothTone, 2.4f);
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

    /// <summary>Draws the flash of a hit, and the trail that leads to it.</summary>
    void DrawHit()
    {
        var (tipX, tipY) = HitsWithHand ? SinCos(angle + 180) : SinCos(grip);
        float distance = HitsWithHand ? look.FistSize * 1.6f : look.ItemLength * handScale;
        float stretchX = HitsWithHand ? 1 : pose.Squash;
        float hitX = hand.X + tipX * distance * stretchX;
        float hitY = hand.Y - tipY * distance / stretchX;

        switch (body.AttackStyle)
        {
            case AttackStyle.Thrust:
                HitTrails.DrawStraightLines(pen, hitX, hitY, grip, distance, gap: 20);
                break;
            case AttackStyle.Smash:
                HitTrails.DrawStraightLines(pen, hitX, hitY, grip, distance, gap: 62);
                break;
            default:
                bool isClaw = HitsWithHand && body.Claws;
                HitTrails.DrawArc(pen, side, shoulder.X, shoulder.Y, hitX, hitY, isClaw);
                break;
        }

        float flashSize = body.AttackStyle switch
        {
            AttackStyle.Smash => 66,
            AttackStyle.Slash => 34,
            _ => 44,
        };
        body.DrawImpact(hitX, hitY, HitsWithHand ? look.FistSize * 2 : flashSize);
    }

    static (float Sin, float Cos) SinCos(float degrees) => MathF.SinCos(degrees * PI / 180);
}
