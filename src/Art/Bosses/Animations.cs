namespace Art;

// The animations that all bosses have.
public static partial class Bosses
{
    static Pose RestPose => new();

    /// <summary>Returns the idle animation: the boss breathes and blinks once.</summary>
    static BossAnimation CreateIdle(Pose? rest = null, float breath = 0.03f, float rise = 0) =>
        new("idle", 6, Loops: true, Movement: CreateLoop(
            rest ?? RestPose,
            new() { Squash = -breath, LeftArm = 5, RightArm = -5, Head = -2, Rise = rise },
            new() { Squash = breath, LeftArm = -3, RightArm = 3, Head = 2, Blink = 1 }));

    /// <summary>
    /// Returns the walk animation. <paramref name="roll"/> is the angle by which the heavy body leans from foot to
    /// foot, <paramref name="step"/> the height of the feet, and <paramref name="hop"/> that of the whole body.
    /// </summary>
    static BossAnimation CreateWalk(Pose? rest = null, float roll = 5, float step = 26, float hop = 8)
    {
        var leftStep = new Pose { Lean = roll, LeftLeg = step, LeftArm = 14, RightArm = 10, Head = -roll, Rise = hop, Squash = 0.03f };
        var rightStep = new Pose { Lean = -roll, RightLeg = step, LeftArm = -10, RightArm = -14, Head = roll, Rise = hop, Squash = -0.03f };
        return new("walk", 6, CreateLoop(rest ?? RestPose, leftStep, rightStep), Loops: true);
    }

    /// <summary>
    /// Returns an attack animation of 8 frames. All attacks have the same timing, which players can learn: four frames
    /// of wind-up, the hit on frame 4 (counted from 0), and the return to the resting pose.
    /// </summary>
    static BossAnimation CreateAttack(string name, Pose windUp, Pose hit, Pose? rest = null)
    {
        var restPose = rest ?? RestPose;
        return new(name, 8, IsAttack: true, Movement: new Movement(
            (0, Pose.Mix(restPose, windUp, 0.4f)),
            (1 / 7f, Pose.Mix(restPose, windUp, 0.85f)),
            (2 / 7f, windUp),
            (3 / 7f, Pose.Mix(restPose, windUp, 1.07f) with { Power = windUp.Power }),
            (4 / 7f, hit),
            (5 / 7f, Pose.Mix(restPose, hit, 0.85f)),
            (6 / 7f, Pose.Mix(restPose, hit, 0.3f)),
            (1, restPose)));
    }

    /// <summary>Returns the animation of a boss that is hit.</summary>
    static BossAnimation CreateHurt(Pose? rest = null)
    {
        var restPose = rest ?? RestPose;
        var recoil = new Pose { Lean = -9, Head = -12, Squash = -0.1f, LeftArm = 45, RightArm = -45, Mouth = 1, Rise = 12 };
        var recovery = new Pose { Lean = -4, Head = -5, Squash = 0.03f, LeftArm = 20, RightArm = -20, Mouth = 0.4f };
        var movement = new Movement((0, Add(restPose, recoil)), (1, Add(restPose, recovery)));
        return new("hurt", 2, movement, EyeState.Hurt);
    }

    /// <summary>Returns the animation of a stunned boss, who sways from side to side.</summary>
    static BossAnimation CreateStunned(Pose? rest = null) =>
        new("stunned", 4, Eyes: EyeState.Dizzy, Loops: true, Movement: CreateLoop(
            rest ?? RestPose,
            new() { Lean = 6, Head = 12, Squash = -0.06f, LeftArm = -8, RightArm = 14, Mouth = 0.35f },
            new() { Lean = -6, Head = -12, Squash = -0.04f, LeftArm = -14, RightArm = 8, Mouth = 0.35f }));

    /// <summary>
    /// Returns a looping movement between two poses, each given as its difference to the resting pose.
    /// </summary>
    static Movement CreateLoop(Pose rest, Pose firstDifference, Pose secondDifference) => new(
        (0, Add(rest, firstDifference)),
        (0.5f, Add(rest, secondDifference)),
        (1, Add(rest, firstDifference)));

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
