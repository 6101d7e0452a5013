namespace Art;

/// <summary>The animations that all bosses have.</summary>
static class CommonAnimations
{
    public static Pose RestPose => new();

    /// <summary>
    /// Returns the idle animation: the boss breathes. It doesn't blink, since the animation is so short that the boss
    /// would blink every second.
    /// </summary>
    public static BossAnimation CreateIdle(float breath = 0.035f) =>
        new("idle", 6, Loops: true, Movement: CreateLoop(
            RestPose,
            new() { Squash = -breath, LeftArm = 7, RightArm = -7, Head = -3, Lean = -1 },
            new() { Squash = breath, LeftArm = -4, RightArm = 4, Head = 3, Lean = 1 }));

    /// <summary>
    /// Returns the walk animation: the heavy body leans over the foot on the ground, which moves back (up on the
    /// screen), while the other foot is lifted by <paramref name="step"/> pixels.
    /// </summary>
    public static BossAnimation CreateWalk(float step = 34)
    {
        return new("walk", 6, CreateMovement(GetPose), Loops: true);

        Pose GetPose(float time)
        {
            float angle = time * Tau + PI / 6;
            float swing = Sin(angle);
            float lateSwing = Sin(angle - 0.9f);
            float liftedLeg = Abs(swing) * step;
            float backwardLeg = Cos(angle) * step * 0.3f;
            return new()
            {
                Rise = swing * swing * 12,
                Lean = swing * 6,
                Squash = 1 + (Abs(lateSwing) - 0.6f) * 0.1f,
                Head = lateSwing * -6,
                LeftLeg = (swing > 0 ? liftedLeg : 0) + backwardLeg,
                RightLeg = (swing < 0 ? liftedLeg : 0) - backwardLeg,
                LeftArm = 4 + lateSwing * 14,
                RightArm = -4 + lateSwing * 14,
            };
        }
    }

    /// <summary>
    /// Returns an attack animation of 8 frames. All attacks have the same timing, which players can learn: four frames
    /// of wind-up, the hit on frame 4 (counted from 0), and the return to the resting pose, with a blink.
    /// </summary>
    public static BossAnimation CreateAttack(string name, Pose windUp, Pose hit, Pose? rest = null)
    {
        var restPose = rest ?? RestPose;
        return new(name, 8, IsAttack: true, Movement: new Movement(
            (0, Pose.Mix(restPose, windUp, 0.35f)),
            (1 / 7f, Pose.Mix(restPose, windUp, 0.8f)),
            (2 / 7f, windUp),
            (3 / 7f, Pose.Mix(restPose, windUp, 1.12f) with { Power = windUp.Power, Squash = windUp.Squash * 0.95f }),
            (4 / 7f, hit),
            (5 / 7f, Pose.Mix(restPose, hit, 0.85f)),
            (6 / 7f, Pose.Mix(restPose, hit, 0.4f) with { Blink = 1 }),
            (1, restPose)));
    }

    /// <summary>Returns the animation of a boss that is hit.</summary>
    public static BossAnimation CreateHurt(Pose? rest = null)
    {
        var restPose = rest ?? RestPose;
        var recoil = new Pose
        {
            Rise = 12, Lean = -9, Head = -12, Squash = -0.1f, LeftArm = 45, RightArm = -45, Mouth = 1,
        };
        var recovery = new Pose { Lean = -4, Head = -5, Squash = 0.03f, LeftArm = 20, RightArm = -20, Mouth = 0.4f };
        var movement = new Movement((0, Add(restPose, recoil)), (1, Add(restPose, recovery)));
        return new("hurt", 2, movement, EyeState.Hurt);
    }

    /// <summary>Returns the animation of a stunned boss, who sways from side to side.</summary>
    public static BossAnimation CreateStunned(Pose? rest = null) =>
        new("stunned", 4, Eyes: EyeState.Dizzy, Loops: true, Movement: CreateLoop(
            rest ?? RestPose,
            new() { Lean = 6, Head = 12, Squash = -0.06f, LeftArm = -8, RightArm = 14, Mouth = 0.35f },
            new() { Lean = -6, Head = -12, Squash = -0.04f, LeftArm = -14, RightArm = 8, Mouth = 0.35f }));

    /// <summary>
    /// Returns a looping movement between two poses, each given as its difference from the resting pose. Head and arms
    /// follow slightly later than the body.
    /// </summary>
    public static Movement CreateLoop(Pose rest, Pose firstDifference, Pose secondDifference)
    {
        var first = Add(rest, firstDifference);
        var loop = new Movement((0, first), (0.5f, Add(rest, secondDifference)), (1, first));
        return CreateMovement(GetPose);

        Pose GetPose(float time)
        {
            var latePose = loop[(time + 0.88f) % 1];
            return loop[time] with { Head = latePose.Head, LeftArm = latePose.LeftArm, RightArm = latePose.RightArm };
        }
    }

    /// <summary>
    /// Returns a movement through the results of <paramref name="getPose"/> at 12 equal steps from 0 to 1. The frames
    /// of a loop with 4 or 6 frames fall exactly on these steps.
    /// </summary>
    public static Movement CreateMovement(Func<float, Pose> getPose) =>
        new([.. Enumerable.Range(0, 13).Select(i => (i / 12f, getPose(i / 12f)))]);

    /// <summary>Adds a difference to a pose. Here, a Squash of 0.1 makes the body 10 % taller.</summary>
    static Pose Add(Pose pose, Pose difference) => new()
    {
        Rise = pose.Rise + difference.Rise,
        Lean = pose.Lean + difference.Lean,
        Squash = pose.Squash + (difference.Squash == 1 ? 0 : difference.Squash), // 1 means that it was not set
        Head = pose.Head + difference.Head,
        LeftArm = pose.LeftArm + difference.LeftArm,
        RightArm = pose.RightArm + difference.RightArm,
        LeftLeg = pose.LeftLeg + difference.LeftLeg,
        RightLeg = pose.RightLeg + difference.RightLeg,
        Weapon = pose.Weapon + difference.Weapon,
        Mouth = Min(1, pose.Mouth + difference.Mouth),
        Blink = Min(1, pose.Blink + difference.Blink),
        Power = pose.Power + difference.Power,
    };
}
