using static Art.BodyParts;
using static Art.Colors;
using static Art.Outlines;

namespace Art;

/// <summary>
/// The hero's five pets. They run ahead of the player like the hero, so they are seen from behind, and each wears a
/// piece of his scarf.
/// </summary>
static class Pets
{
    sealed record Pet(int Id, Gait Gait, Action<Pen, Pose> Draw)
    {
        const float size = 0.72f;

        public IEnumerable<Sprite> Sprites =>
        [
            .. CreateClip("idle", 4, Gait.Idle),
            .. CreateClip("walk", 6, Gait.Walk),
            .. CreateClip("act", 5, Gait.Attack, loops: false),
        ];

        IEnumerable<Sprite> CreateClip(string name, int frameCount, Movement movement, bool loops = true)
        {
            var clip = new AnimationClip($"pet_{Id}_{name}", frameCount, DrawFrame, loops) { Sheet = "pets" };
            return clip.Sprites;

            void DrawFrame(Pen pen, float time)
            {
                // An enemy attacks towards the player, which is a negative Rise. A pet attacks away from the player, so
                // its Rise is positive.
                var pose = movement[time];
                var petPose = pose with { Rise = Abs(pose.Rise), Time = time };
                pen.DrawScaled(0, 0, size, () => Draw(pen, petPose));
            }
        }
    }

    static readonly Tone scarf = Tone.FromRgb(0x16b3b0);

    public static IEnumerable<Sprite> All =>
    [
        .. new Pet[]
        {
            new(0, FlyAndDart, DrawFairy),
            new(1, FlyAndDart, DrawHatchling),
            new(2, ShuffleAndSwipe, DrawBearCub),
            new(3, FlyAndDart, DrawOwl),
            new(4, FloatAndReap, DrawGhostWithScythe),
        }.SelectMany(pet => pet.Sprites),
        .. new AnimationClip("PetActionBear", 5, DrawClawMarks, Loops: false) { Sheet = "pets" }.Sprites,
        .. new AnimationClip("PetActionOwl", 5, DrawOwlSpell, Loops: false) { Sheet = "pets" }.Sprites,
    ];

    /// <summary>The gait of flying pets. They swing back, and then dart up the screen.</summary>
    static Gait FlyAndDart => Gait.Flap with
    {
        Attack = new(
            (0, new() { Rise = 62, LeftArm = 34, RightArm = -34, Power = 0.4f, Squash = 0.96f }),
            (0.25f, new() { Rise = 46, LeftArm = 60, RightArm = -60, Power = 1, Squash = 0.88f, Lean = -8 }),
            (0.5f, new() { Rise = 112, LeftArm = -46, RightArm = 46, Mouth = 1, Squash = 1.1f, Lean = 3 }),
            (0.75f, new() { Rise = 96, LeftArm = -14, RightArm = 14, Mouth = 0.5f }),
            (1, new() { Rise = 74, LeftArm = 26, RightArm = -26 })),
    };

    /// <summary>The gait of the ghost, whose scythe swings from the lower right up over its head.</summary>
    static Gait FloatAndReap => Gait.Float with
    {
        Attack = new(
            (0, new() { Rise = 22, Power = 0.5f, Weapon = 56, Squash = 0.97f, Lean = -5, Head = -4 }),
            (0.25f, new() { Rise = 14, Power = 1, Weapon = 112, Squash = 0.9f, Lean = -11, Head = -8 }),
            (0.5f, new() { Rise = 66, Mouth = 1, Weapon = -10, Squash = 1.12f, Lean = 5, Head = 8 }),
            (0.75f, new() { Rise = 54, Mouth = 0.8f, Weapon = -46, Squash = 1.02f, Lean = 2, Head = 5 }),
            (1, new() { Rise = 32, Weapon = -8, Squash = 0.98f })),
    };

    /// <summary>
    /// The gait of the bear cub. It shifts from one foot to the other while it waits, and attacks with a leap and a
    /// swipe of its right paw.
    /// </summary>
    static Gait ShuffleAndSwipe => Gait.Prowl with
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

    /// <summary>Draws the one eye that is visible from behind.</summary>
    static void DrawVisibleEye(Pen pen, Pose pose, float x, float y, float size, SKColor? iris = null)
    {
        if (pose.Blink > 0.5f)
        {
            pen.DrawLine(Curve(x - size, y, x, y + size * 0.4f, x + size, y), Tone.Ink, 4);
            return;
        }

        if (iris is { } color) pen.Fill(Oval(x, y, size * 1.25f, size * 1.45f), color);
        pen.Fill(Oval(x, y, size * 0.85f, size * 1.15f), Tone.Ink);
        pen.Fill(Circle(x - size * 0.25f, y - size * 0.4f, size * 0.34f), SKColors.White);
    }

    static void DrawKerchief(Pen pen, float y, float halfWidth, float flutter)
    {
        var looseEnd = Tube.Create(
            -halfWidth * 0.5f, y + 4, 17, -halfWidth - 22, y + 14 + flutter, 20,
            -halfWidth - 54, y + 8 - flutter, 15);
        pen.FillShaded(looseEnd, scarf.Darker(0.12f), 2.8f);
        var kerchief = Blob(
            -halfWidth, y - 6, 0, y - 2, halfWidth, y - 8, halfWidth, y + 10, 0, y + 18, -halfWidth, y + 12);
        pen.FillShaded(kerchief, scarf, 2.8f);
    }

    static void DrawFairy(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 44, () =>
    {
        var hair = Tone.FromRgb(0xf060b8);
        var skin = Tone.FromRgb(0xffcb9a);
        var dress = Tone.FromRgb(0xa4d93a);
        var wing = Tone.FromRgb(0xc8f0fc);

        DrawFairyWings(pen, pose, skin, wing);

        // Dress
        pen.FillShaded(Blob(-22, -92, -34, -44, -20, -30, 0, -36, 20, -30, 34, -44, 22, -92), dress);

        DrawFairyWand(pen, pose, skin);
        DrawKerchief(pen, y: -98, halfWidth: 24, flutter: pose.LeftArm * 0.12f);

        DrawFairyHead(pen, pose, hair, skin);
    });

    static void DrawFairyWings(Pen pen, Pose pose, Tone skin, Tone wing)
    {
        foreach (int side in Sides)
        {
            float lift = side < 0 ? pose.LeftArm : -pose.RightArm;
            pen.FillShaded(Limb(side * 9, -40, 15, side * 12, -6 + lift * 0.06f, 11), skin);
            var lowerWing = Blob(0, 0, 26, 10, 66, 34, 74, 60, 40, 56, 6, 22);
            pen.FillShaded(AttachPart(lowerWing, side, lift * 0.5f, 10, -92), wing);
            var upperWing = Blob(-4, 4, 30, -50, 86, -84, 116, -64, 92, -18, 40, 16);
            pen.FillShaded(AttachPart(upperWing, side, lift * 0.7f, 10, -96), wing);
        }
    }

    /// <summary>Draws the right arm with a magic wand. At rest, it hangs beside the dress, away from the face.</summary>
    static void DrawFairyWand(Pen pen, Pose pose, Tone skin)
    {
        float raise = pose.Power * 0.7f + pose.Mouth;
        float handX = 44 + 22 * pose.Power + 34 * pose.Mouth;
        float handY = -58 - 74 * raise;
        pen.FillShaded(Limb(20, -84, 14, handX, handY, 11), skin);
        var wand = Limb(handX - 2, handY + 4, 6, handX + 18, handY - 24 - 22 * raise, 6);
        pen.FillShaded(wand, Tone.FromRgb(0xfff0cf), 2.4f);

        float starX = handX + 19;
        float starY = handY - 32 - 22 * raise;
        if (raise > 0.2f) pen.DrawGlow(starX, starY, 70 * raise, PaleYellow.WithAlpha(200));
        var star = Star(starX, starY, 5, 19 + 9 * raise, 9 + 4 * raise, 2, raise * 40);
        pen.FillShaded(star, Gold with { Gloss = 0 }, 2.8f);
        if (pose.Mouth > 0.2f) DrawSparkles(pen, starX, starY, pose.Mouth);
    }

    /// <summary>Draws a ring of small stars that fly out of the magic wand.</summary>
    static void DrawSparkles(Pen pen, float x, float y, float strength)
    {
        float distance = 92 - 32 * strength;
        for (int i = 0; i < 7; i++)
        {
            var (sin, cos) = SinCos(i * Tau / 7 - 0.3f);
            float size = (i % 2 == 0 ? 25 : 17) * (0.4f + 0.6f * strength);
            var sparkle = Star(x + cos * distance, y + sin * distance, 4, size, size * 0.36f, 1, i * 25);
            FillWithoutOutline(pen, sparkle, i % 2 == 0 ? SKColors.White : PaleYellow);
        }
    }

    static void DrawFairyHead(Pen pen, Pose pose, Tone hair, Tone skin)
    {
        pen.DrawRotated(0, -98, pose.Lean, () =>
        {
            pen.FillShaded(Circle(4, -42, 41), skin);
            var curls = Blob(
                -46, -44, -34, -84, 6, -94, 36, -78, 34, -56, 20, -42, 22, -14, 12, 12, -14, 4, -40, 14, -50, -12);
            pen.FillShaded(curls, hair);
            pen.DrawLine(Curve(-22, -76, -30, -40, -26, -6), hair.Shade, 4);
            pen.DrawLine(Curve(4, -80, 0, -42, 4, -4), hair.Shade, 4);
            var ear = Blob(20, -26, 4, -34, -18, -56, 12, -50, 22, -42);
            pen.FillShaded(ear, skin);
            DrawVisibleEye(pen, pose, 34, -42, size: 8);
            pen.Fill(Oval(35, -24, 6, 4), new SKColor(0xffff9a9a));
        });
    }

    static void DrawHatchling(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 56, () =>
    {
        var scale = Tone.FromRgb(0xe8483a, 0.3f);
        var spine = Tone.FromRgb(0xffc24a);
        var leather = Tone.FromRgb(0xf29a3c);

        DrawHatchlingWings(pen, pose, scale, leather);
        DrawHatchlingBody(pen, pose, scale, spine);

        DrawKerchief(pen, y: -110, halfWidth: 28, flutter: pose.LeftArm * 0.12f);

        DrawHatchlingHead(pen, pose, scale, spine);
    });

    static void DrawHatchlingWings(Pen pen, Pose pose, Tone scale, Tone leather)
    {
        foreach (int side in Sides)
        {
            pen.FillShaded(Limb(side * 24, -36, 26, side * 28, -4, 20), scale.Darker(0.1f));
            Wings.DrawLeatherWing(
                pen,
                lift: (side < 0 ? pose.LeftArm : -pose.RightArm) * 0.8f - 8,
                side, 22, -88, size: 0.74f, scale, leather);
        }
    }

    static void DrawHatchlingBody(Pen pen, Pose pose, Tone scale, Tone spine)
    {
        pen.FillShaded(Blob(-42, -34, -40, -88, -20, -108, 20, -108, 40, -88, 42, -34, 0, -16), scale);
        var tail = Tube.Create(0, -36, 40, -14, -2, 26, -50 + pose.Lean, 14, 17, -86 + pose.Lean * 2, -6, 7);
        pen.FillShaded(tail, scale);
        for (int i = 0; i < 4; i++)
        {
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
        if (pose.Mouth <= 0.2f) return;

        foreach (var (fraction, color) in new[] { (1f, Red), (0.72f, Orange), (0.42f, Yellow) })
        {
            var flame = Flame(0, 0, 27 * fraction, 140 * pose.Mouth * fraction, 8).Rotate(38).Move(82, -46);
            pen.Fill(flame, color);
        }
    }

    static void DrawHatchlingHorns(Pen pen)
    {
        foreach (int side in Sides)
        {
            var horn = Tube.Create(side * 20 - 4, -66, 18, side * 34 - 8, -92, 13, side * 30 - 12, -116, 4);
            pen.FillShaded(horn, ToothTone);
        }
    }

    static void DrawHeadSpikes(Pen pen, Tone spine)
    {
        for (int i = 0; i < 3; i++)
        {
            var spike = CurvedPoly(
                -20 + i * 2, -28 - i * 22, -34, -34 - i * 20, -46 + i * 9, -44 - i * 20,
                -28, -44 - i * 20, -14 + i * 3, -46 - i * 18, -10, -36 - i * 20);
            pen.FillShaded(spike, spine, 2.6f);
        }
    }

    static void DrawBearCub(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 72, () =>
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

    /// <summary>Draws an owl that flies ahead of the player and looks back.</summary>
    static void DrawOwl(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 50, () =>
    {
        var coat = Tone.FromRgb(0x8a6244);
        var pale = Tone.FromRgb(0xe8cda4);

        // Wings and tail
        Wings.DrawFeatherWings(pen, pose, 26, -84, size: 0.86f, coat.Darker(0.12f), coat);
        for (int i = -1; i <= 1; i++)
            pen.FillShaded(Blob(i * 16 - 11, -30, i * 20, 16, i * 16 + 11, -30), coat.Darker(0.16f));

        DrawOwlBack(pen, coat);

        DrawKerchief(pen, y: -108, halfWidth: 32, flutter: pose.LeftArm * 0.12f);

        DrawOwlHead(pen, pose, coat, pale);
    });

    static void DrawOwlBack(Pen pen, Tone coat)
    {
        var back = Blob(-42, -54, -36, -100, 0, -114, 36, -100, 42, -54, 24, -22, -24, -22);
        pen.FillShaded(back, coat);
        for (int row = 0; row < 3; row++)
        {
            for (int i = -1; i <= 1; i++)
            {
                var feather = Curve(
                    i * 24 - 8 + row % 2 * 12, -82 + row * 20, i * 24 + row % 2 * 12, -74 + row * 20,
                    i * 24 + 8 + row % 2 * 12, -82 + row * 20);
                pen.DrawLine(feather, coat.Shade, 4);
            }
        }
    }

    /// <summary>Draws the head, which glows while the owl casts its spell.</summary>
    static void DrawOwlHead(Pen pen, Pose pose, Tone coat, Tone pale)
    {
        pen.DrawRotated(0, -108, -pose.Lean, () =>
        {
            float magic = Max(pose.Power, pose.Mouth);
            if (magic > 0.1f) pen.DrawGlow(0, -42, 110 * magic + 50 * pose.Mouth, Violet.WithAlpha(200));
            if (pose.Mouth > 0.2f) DrawRays(pen, pose.Mouth);
            var head = CurvedPoly(
                -56, -94, -44, -72, -28, -78, 0, -82, 28, -78, 44, -72, 56, -94,
                58, -60, 52, -30, 34, 8, 0, 8, -34, 8, -52, -30, -58, -60);
            pen.FillShaded(head, coat);
            foreach (int side in Sides)
            {
                pen.FillShaded(Circle(side * 23, -42, 25), pale, 2.6f);
                pen.Fill(Circle(side * 22, -41, 16), magic > 0.3f ? Violet : Orange);
                pen.Fill(Circle(side * 21, -41, 10 - 4 * magic), Tone.Ink);
                pen.Fill(Circle(side * 21 - 4, -46, 4), SKColors.White);
            }

            pen.FillShaded(Poly(3, -9, -30, 9, -30, 0, -6), Tone.FromRgb(0xff9a2e), 2.6f);
        });
    }

    /// <summary>Draws the rays of a spell around the owl's head.</summary>
    static void DrawRays(Pen pen, float strength)
    {
        for (int i = 0; i < 9; i++)
        {
            float length = (i % 2 == 0 ? 84 : 56) * strength;
            var ray = Poly(1, -11, -80, 11, -80, 0, -80 - length).Rotate(-100 + i * 25).Move(0, -42);
            FillWithoutOutline(pen, ray, i % 2 == 0 ? PaleYellow : Violet);
        }
    }

    /// <summary>Draws a small ghost with a large scythe.</summary>
    static void DrawGhostWithScythe(Pen pen, Pose pose) => DrawStanding(pen, pose, halfWidth: 46, () =>
    {
        var sheet = Tone.FromRgb(0xcfe8fb);
        float sway = pose.Head * 1.6f;
        var (handX, handY) = GetStrikePoint(pose, rest: (58, -78), back: (76, -56), front: (84, -162));

        if (pose.Mouth > 0.8f) DrawScytheTrail(pen);
        DrawScythe(pen, handX, handY, degrees: 16 + pose.Weapon);

        // Sheet
        var cloth = CurvedPoly(
            -54, -90, -58, -164, 0, -164, 58, -164, 54, -90, 58, -50, 48 + sway * 0.5f, -16,
            38, -24, 30 + sway * 0.6f, -34, 26, 0, 8 + sway, 14, 0, -4, -10 + sway * 0.5f, -22,
            -18, 4, -36 + sway, 10, -36, -12, -52 + sway * 0.5f, -24, -58, -50);
        pen.FillShaded(cloth, sheet);
        pen.DrawLine(Curve(-24, -100, -28, -60, -22, -36), sheet.Shade, 4);
        pen.DrawLine(Curve(4, -92, 2, -56, 6, -34), sheet.Shade, 4);

        // Arm, kerchief and face
        pen.FillShaded(Limb(42, -82, 24, handX, handY, 18), sheet);
        DrawKerchief(pen, y: -100, halfWidth: 48, sway);
        DrawVisibleEye(pen, pose, 34, -126, size: 10);
        pen.Fill(Oval(44, -104, 5, 7 + 5 * pose.Mouth), Tone.Ink);
        pen.Fill(Oval(26, -106, 7, 4), new SKColor(0xffffa8b8));
    });

    static void DrawScythe(Pen pen, float x, float y, float degrees)
    {
        pen.DrawRotated(x - 6, y - 6, degrees, () =>
        {
            pen.FillShaded(Limb(0, 62, 9, 0, -84, 9), Timber);
            pen.FillShaded(CurvedPoly(6, -88, -30, -104, -84, -52, -40, -72, 4, -66, 10, -76), Iron);
        });
    }

    /// <summary>Draws the trail of the scythe, which ends at the tip of the raised blade.</summary>
    static void DrawScytheTrail(Pen pen)
    {
        var trail = CurvedPoly(160, -52, 186, -262, -4, -234, 118, -222, 130, -62, 146, -54);
        FillWithoutOutline(pen, trail, new SKColor(0xd0f0fcff));
    }

    /// <summary>Draws four claw marks, the attack of the bear cub.</summary>
    static void DrawClawMarks(Pen pen, float time)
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

    /// <summary>Draws the owl's spell: a ring of symbols that opens like an eye.</summary>
    static void DrawOwlSpell(Pen pen, float time)
    {
        float size = 66 + 64 * Sqrt(time);
        byte alpha = (byte)(255 * Min(1, 2.6f * (1.05f - time)));
        pen.DrawGlow(0, 0, size * 1.5f, Violet.WithAlpha((byte)(alpha * 0.7f)));
        pen.DrawLine(Circle(0, 0, size), Violet.WithAlpha(alpha), 15 * (1.1f - time));
        pen.DrawLine(Circle(0, 0, size * 0.74f), PaleYellow.WithAlpha(alpha), 7 * (1.1f - time));
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = SinCos(i * PI / 4 + time);
            var star = Star(cos * size, sin * size, 4, 22 * (1.2f - time), 7 * (1.2f - time), 1, i * 20);
            pen.Fill(star, SKColors.White.WithAlpha(alpha));
        }

        if (time < 0.7f) pen.Fill(Star(0, 0, 6, size * 0.6f, size * 0.24f, 2, time * 60), PaleYellow.WithAlpha(alpha));
    }
}
