namespace Art;

/// <summary>
/// The animations of enemies that move in the same way. In an attack, <see cref="Pose.Power"/> is 1 at the end of
/// the wind-up, and <see cref="Pose.Mouth"/> is 1 during the hit, even if the enemy doesn't bite. If the enemy
/// lunges at the player, <see cref="Pose.Rise"/> is below 0, which draws the body lower and larger. <paramref
/// name="Hurt"/> is the pose right after a hit on the enemy.
/// </summary>
sealed record Gait(Movement Idle, Movement Walk, Movement Attack, Pose Hurt)
{
    /// <summary>The first half of the way from the pain of a hit back to the idle pose.</summary>
    public Movement Recovery
    {
        get
        {
            var pain = Hurt with { Pain = 1 };
            return new((0, pain), (1, Pose.Mix(pain, Idle[0], 0.5f)));
        }
    }

    /// <summary>Hopping, with a soft body that squashes and stretches.</summary>
    public static readonly Gait Hop = new(
        Idle: Loop(
            new() { Squash = 1.02f, Head = -2 },
            new() { Squash = 0.95f, Head = 3 },
            new() { Squash = 0.9f, Head = 4 },
            new() { Squash = 0.97f, Head = -3 }),
        Walk: Loop(
            new() { Squash = 0.76f, Head = 4 },
            new() { Squash = 1.22f, Rise = 10, Head = -6 },
            new() { Squash = 1.1f, Rise = 44, LeftLeg = -6, RightLeg = -3, Head = -3 },
            new() { Squash = 0.98f, Rise = 58, LeftLeg = 14, RightLeg = 8, Head = 3 },
            new() { Squash = 1.08f, Rise = 34, LeftLeg = 6, RightLeg = 10, Head = 7 },
            new() { Squash = 0.92f, Head = 8 }),
        Attack: new(
            (0, new() { Squash = 0.9f, Power = 0.3f }),
            (0.25f, new() { Squash = 1.16f, Rise = 20, Power = 1, Head = -6 }),
            (0.5f, new() { Squash = 1.14f, Rise = -46, Mouth = 1, Head = 5 }),
            (0.75f, new() { Squash = 0.82f, Rise = -18, Mouth = 0.5f }),
            (1, new() { Squash = 1.05f })),
        Hurt: new() { Squash = 0.98f, Rise = 12, Lean = -14, Head = 10 });

    /// <summary>Flying: the body is low while the wings are up, and high while they are down.</summary>
    public static readonly Gait Flap = new(
        Idle: Loop(Wings(46, 60), Wings(-4, 76), Wings(-42, 84), Wings(22, 66)),
        Walk: Loop(
            Wings(58, 54) with { Lean = -4, Head = 3 },
            Wings(36, 60) with { Lean = -2 },
            Wings(-14, 78) with { Lean = 2, Head = -3 },
            Wings(-52, 92) with { Lean = 4, Head = -4 },
            Wings(-34, 86) with { Lean = 3 },
            Wings(12, 68) with { Lean = -1, Head = 4 }),
        Attack: new(
            (0, Wings(30, 84) with { Power = 0.4f }),
            (0.25f, Wings(60, 118) with { Power = 1, Lean = -8, Squash = 0.9f }),
            (0.5f, Wings(-46, -40) with { Mouth = 1, Squash = 1.08f }),
            (0.75f, Wings(-10, 24) with { Mouth = 0.5f }),
            (1, Wings(30, 64))),
        Hurt: Wings(-34, 62) with { Lean = -10, Head = -6 });

    /// <summary>Floating, with slow movements of the arms.</summary>
    public static readonly Gait Float = new(
        Idle: Loop(
            Arms(0, 24) with { Head = -3 },
            Arms(10, 33) with { Head = 2 },
            Arms(16, 39) with { Head = 6 },
            Arms(4, 31) with { Head = 1 }),
        Walk: Loop(
            Arms(22, 24) with { Lean = -6, Head = -10, Squash = 0.97f },
            Arms(34, 32) with { Lean = -2, Head = -5 },
            Arms(48, 44) with { Lean = 4, Head = 3, Squash = 1.03f },
            Arms(40, 48) with { Lean = 7, Head = 10, Squash = 1.02f },
            Arms(26, 40) with { Lean = 3, Head = 6 },
            Arms(14, 28) with { Lean = -3, Head = -4, Squash = 0.96f }),
        Attack: new(
            (0, Arms(22, 34) with { Power = 0.4f, Squash = 0.97f }),
            (0.25f, Arms(38, 60) with { Power = 1, Squash = 0.94f, Lean = -8 }),
            (0.5f, Arms(-20, -40) with { Mouth = 1, Squash = 1.08f }),
            (0.75f, Arms(-8, 4) with { Mouth = 0.6f, Squash = 0.94f }),
            (1, Arms(4, 24))),
        Hurt: Arms(76, 34) with { Lean = -14, Head = 12 });

    /// <summary>Crawling on many quick feet, low over the ground.</summary>
    public static readonly Gait Crawl = new(
        Idle: Loop(
            new() { LeftArm = 4, RightArm = -4 },
            new() { Squash = 0.94f, Head = 4 },
            new() { Squash = 0.87f, Head = 2, LeftArm = -4, RightArm = 4, Mouth = 0.14f },
            new() { Squash = 0.97f, Head = -4 }),
        Walk: CreateWalk(height: 34, lean: 3, head: 5, bounce: 0.04f, arms: 12),
        Attack: new(
            (0, new() { Squash = 0.92f, Power = 0.4f, LeftArm = 20, RightArm = -20 }),
            (0.25f, new() { Squash = 1.08f, Rise = 14, Power = 1, LeftArm = 60, RightArm = -60, Head = -14 }),
            (0.5f, new() { Squash = 0.96f, Rise = -44, Mouth = 1, LeftArm = -24, RightArm = 24, Head = 16 }),
            (0.75f, new() { Squash = 0.86f, Rise = -16, Mouth = 0.5f }),
            (1, new() { Squash = 1.03f })),
        Hurt: new() { Rise = 10, Lean = -11, Head = -9, LeftArm = -20, RightArm = 20, LeftLeg = 26, RightLeg = 26 });

    /// <summary>Prowling on four legs with a low head. The enemy rises and lifts a paw before it leaps.</summary>
    public static readonly Gait Prowl = new(
        Idle: Loop(
            new(),
            new() { Squash = 0.96f, Head = 5 },
            new() { Squash = 0.92f, Head = 3, Mouth = 0.14f },
            new() { Squash = 0.97f, Head = -4 }),
        Walk: CreateWalk(height: 36, lean: 4, head: 9, bounce: 0.06f),
        Attack: new(
            (0, new() { Squash = 0.88f, Power = 0.4f, Head = -4 }),
            (0.25f, new() { Squash = 1.06f, Rise = 12, Power = 1, Head = -10 }),
            (0.5f, new() { Squash = 1.08f, Rise = -50, Mouth = 1, LeftLeg = 44, RightLeg = 30, Head = 6 }),
            (0.75f, new() { Squash = 0.86f, Rise = -20, Mouth = 0.5f }),
            (1, new() { Squash = 1.03f })),
        Hurt: new() { Rise = 8, Lean = -10, Head = -16, LeftLeg = 8 });

    /// <summary>Walking with heavy steps, and striking with both arms.</summary>
    public static readonly Gait Lumber = new(
        Idle: Loop(
            new(),
            new() { Squash = 0.97f, LeftArm = 5, RightArm = -3 },
            new() { Squash = 0.93f, LeftArm = 8, RightArm = -8, Mouth = 0.14f },
            new() { Squash = 0.98f, LeftArm = 2, RightArm = -5 }),
        Walk: CreateWalk(height: 30, lean: 7, head: 4, bounce: 0.05f, arms: 16),
        Attack: new(
            (0, new() { LeftArm = 50, RightArm = -50, Power = 0.5f }),
            (0.25f, new() { LeftArm = 150, RightArm = -150, Squash = 1.08f, Power = 1 }),
            (0.5f, new() { LeftArm = -16, RightArm = 16, Squash = 0.88f, Rise = -36, Mouth = 1 }),
            (0.75f, new() { LeftArm = -8, RightArm = 8, Squash = 0.9f, Rise = -18, Mouth = 0.6f }),
            (1, new() { LeftArm = 8, RightArm = -8 })),
        Hurt: new() { LeftArm = -22, RightArm = 16, Rise = 10, Lean = -10 });

    /// <summary>Returns a movement with these poses at equal intervals, which ends where it starts.</summary>
    public static Movement Loop(params Pose[] poses) =>
        new([.. poses.Append(poses[0]).Select((pose, i) => (i / (float)poses.Length, pose))]);

    /// <summary>
    /// Returns a walk with six frames: the left foot takes a step, then the right one. If a creature has more legs,
    /// half of them move like the left foot, and the others like the right one.
    /// </summary>
    static Movement CreateWalk(float height, float lean, float head, float bounce, float arms = 0)
    {
        // The height of a foot in each frame: it is lifted, moved forward and put down, and then the body moves
        // past it. A foot ahead of the body is closer to the player, so it is drawn lower than at rest.
        float[] foot = [0.8f, 1, 0.4f, -0.35f, -0.15f, 0.1f];

        // The body leans toward the foot that takes the step, and the arms swing to that side, too. The body is
        // highest in the middle of a step.
        float[] tilt = [-0.3f, 0.6f, 1, 0.3f, -0.6f, -1];
        float[] stretch = [-0.4f, 1, -1, -0.4f, 1, -1];

        return Loop([.. Enumerable.Range(0, 6).Select(frame => new Pose
        {
            LeftLeg = height * foot[frame],
            RightLeg = height * foot[(frame + 3) % 6],
            Lean = -lean * tilt[frame],
            Head = head * tilt[(frame + 5) % 6],
            Squash = 1 + bounce * stretch[frame],
            LeftArm = arms * tilt[frame],
            RightArm = arms * tilt[frame],
        })]);
    }

    static Pose Wings(float lift, float rise) => new() { LeftArm = lift, RightArm = -lift, Rise = rise };
    static Pose Arms(float lift, float rise) => Wings(lift, rise);
}
