/*
 * Defines how the hero moves: for each animation, a table of key poses at points in time, with its
 * view, mood and weapon states. HeroAnimation turns a frame number into a time and looks up two
 * poses in the table, one for the body and one 0.11 earlier for hair, scarf and cape. Key poses
 * are variations of two resting poses, so a value that a key doesn't name falls back to the
 * resting pose and not to the key before it: in "run", Weapon is -96 at 0.125 but -112 again at
 * 0.25.
 */
namespace Art;

/// <summary>The hero's animations, as tables of poses.</summary>
static class HeroAnimations
{
    // Negative angles swing the right arm outwards, and positive angles the left arm.

    /// <summary>The resting pose when the hero is seen from behind.</summary>
    public static readonly Pose RestAway = new() { RightArm = -30, LeftArm = 26, Weapon = -112 };

    /// <summary>The resting pose when the hero is seen from the front.</summary>
    static readonly Pose restFacing = new() { RightArm = -26, LeftArm = 30, Weapon = -112 };

    /// <summary>
    /// Must stay below the resting poses, since static fields are initialized in textual order.
    /// Looping animations divide the frame by Frames: "run" shows 0 to 0.875, and its key at 1
    /// repeats the first pose to close the loop. The others divide by Frames - 1, so "hack" shows
    /// 0, 0.2 and so on up to 1, and they need at least two frames. Changing a frame count
    /// therefore shifts which keys are hit exactly. In "222100", frames 0 to 2 are blurred, frame 3
    /// swings and the rest are at rest.
    /// </summary>
    public static readonly HeroAnimation[] Animations =
    [
        new("idle", 6, HeroView.Away, 0.15f, HeroMood.Bold, true, "0", new(
            (0.0f, RestAway with { Squash = 1.02f, Lean = -1, Weapon = -116, Head = -2 }),
            (0.5f, RestAway with { Squash = 0.94f, Lean = 2, RightArm = -42, LeftArm = 36, Weapon = -100, Head = 4 }),
            (0.83f, RestAway with { Squash = 0.99f, RightArm = -35, Weapon = -112 }),
            (1.0f, RestAway with { Squash = 1.02f, Lean = -1, Weapon = -116, Head = -2 }))),

        new("run", 8, HeroView.Away, 1, HeroMood.Bold, true, "0", new(
            (0.000f, RestAway with { Squash = 0.95f, Lean = 6, RightLeg = 30, LeftLeg = 4, RightArm = -72, LeftArm = 22, Weapon = -92, Head = -2 }),
            (0.125f, RestAway with { Squash = 0.89f, Lean = 7, RightLeg = 42, RightArm = -78, LeftArm = 18, Weapon = -96 }),
            (0.250f, RestAway with { Squash = 1.03f, Lean = 5, Rise = 7, RightLeg = 28, RightArm = -60, LeftArm = 32 }),
            (0.375f, RestAway with { Squash = 1.08f, Lean = 3, Rise = 18, RightLeg = 6, LeftLeg = 18, RightArm = -38, LeftArm = 48, Head = 2 }),
            (0.500f, RestAway with { Squash = 0.95f, Lean = 1, LeftLeg = 30, RightLeg = 4, RightArm = -24, LeftArm = 62, Head = 3 }),
            (0.625f, RestAway with { Squash = 0.89f, Lean = 0, LeftLeg = 42, RightArm = -18, LeftArm = 66 }),
            (0.750f, RestAway with { Squash = 1.03f, Lean = 2, Rise = 7, LeftLeg = 28, RightArm = -34, LeftArm = 52 }),
            (0.875f, RestAway with { Squash = 1.08f, Lean = 4, Rise = 18, LeftLeg = 6, RightLeg = 18, RightArm = -52, LeftArm = 36, Head = -2 }),
            (1.000f, RestAway with { Squash = 0.95f, Lean = 6, RightLeg = 30, LeftLeg = 4, RightArm = -72, LeftArm = 22, Weapon = -92, Head = -2 }))),

        // The first frame already shows the hit, so the hero lunges at the enemy there.
        // The pose at -0.2 is never shown: it only makes hair, scarf and cape lag behind the body.
        new("hack", 6, HeroView.Away, 0.6f, HeroMood.Bold, false, "222100", new(
            (-0.2f, RestAway with { Squash = 0.85f, Lean = -34, RightArm = -150, Weapon = -90, LeftArm = 30 }),
            (0.0f, RestAway with { Squash = 1.24f, Lean = 10, Rise = 22, RightArm = -168, Weapon = -46, LeftArm = 92, LeftLeg = 26, Head = -12, Power = 2.2f }),
            (0.2f, RestAway with { Squash = 1.1f, Lean = 15, Rise = 12, RightArm = -138, Weapon = -16, LeftArm = 88, LeftLeg = 24, RightLeg = 6, Head = -6, Power = 1.4f }),
            (0.4f, RestAway with { Squash = 0.86f, Lean = 17, RightArm = -96, Weapon = 4, LeftArm = 76, Head = 4, Power = 1.1f }),
            (0.6f, RestAway with { Squash = 0.85f, Lean = 14, RightArm = -76, Weapon = 4, LeftArm = 66, LeftLeg = 4, Head = 7, Power = 0.5f }),
            (0.8f, RestAway with { Squash = 0.93f, Lean = 11, RightArm = -66, Weapon = -20, LeftArm = 50, LeftLeg = 26, Head = -2, Power = 0.3f }),
            (1.0f, RestAway with { Squash = 1.04f, Lean = 5, Rise = 8, RightArm = -52, Weapon = -70, LeftArm = 36, LeftLeg = 4, RightLeg = 30 }))),

        // In the first two frames, the hero thrusts his shield forward and braces himself. In the next two, he runs
        // behind it, and then he lowers it.
        new("block", 6, HeroView.Away, 0.7f, HeroMood.Bold, true, "0", new(
            (0 / 6f, RestAway with { Squash = 1.02f, Lean = 13, LeftArm = 162, RightArm = -72, Weapon = -42, LeftLeg = 32, Head = -18, Power = 1.2f }),
            (1 / 6f, RestAway with { Squash = 0.82f, Lean = 12, LeftArm = 168, RightArm = -70, Weapon = -38, LeftLeg = 18, Head = 4, Power = 1 }),
            (2 / 6f, RestAway with { Squash = 0.89f, Lean = 15, Rise = 5, LeftArm = 156, RightArm = -56, Weapon = -66, RightLeg = 34, Head = -14, Power = 0.6f }),
            (3 / 6f, RestAway with { Squash = 0.84f, Lean = 10, LeftArm = 163, RightArm = -74, Weapon = -36, LeftLeg = 34, Head = -3, Power = 0.6f }),
            (4 / 6f, RestAway with { Squash = 0.95f, Lean = 6, LeftArm = 146, RightArm = -52, Weapon = -84, RightLeg = 26, Head = -4 }),
            (5 / 6f, RestAway with { Squash = 1.03f, Lean = -2, Rise = 4, LeftArm = 125, RightArm = -38, Weapon = -106, LeftLeg = 6, RightLeg = 18, Head = -6 }))),

        // A hit meets the shield. The second pose is never shown: it only makes hair and scarf lag behind the body.
        new("recoil", 1, HeroView.Away, 0.7f, HeroMood.Bold, true, "0", new(
            (0.0f, RestAway with { Squash = 0.75f, Lean = 4, LeftArm = 152, RightArm = -78, Weapon = -46, Head = 18, Power = 1.2f }),
            (0.8f, RestAway with { Squash = 0.8f, Lean = 12, LeftArm = 168, Head = -4 }))),

        new("hit", 3, HeroView.Facing, 0.5f, HeroMood.Hurt, false, "0", new(
            (0.0f, restFacing with { Squash = 0.84f, Lean = 14, Head = 12, LeftArm = 100, RightArm = -96, Weapon = -60, Mouth = 1, Blink = 1, LeftLeg = 14 }),
            (0.5f, restFacing with { Squash = 1.06f, Lean = 8, Head = -6, Rise = 8, LeftArm = 70, RightArm = -64, Weapon = -90, Mouth = 0.7f, Blink = 1 }),
            (1.0f, restFacing with { Squash = 0.96f, Lean = 2, Mouth = 0.3f }))),

        new("stun", 4, HeroView.Facing, 0.2f, HeroMood.Dizzy, true, "0", new(
            (0.00f, restFacing with { Lean = -7, Head = -8, LeftArm = 16, RightArm = -40, Weapon = -26 }),
            (0.25f, restFacing with { Squash = 0.95f, Head = 3, Weapon = -18 }),
            (0.50f, restFacing with { Lean = 7, Head = 9, LeftArm = 40, RightArm = -16, Weapon = -10 }),
            (0.75f, restFacing with { Squash = 0.95f, Head = -3, Weapon = -18 }),
            (1.00f, restFacing with { Lean = -7, Head = -8, LeftArm = 16, RightArm = -40, Weapon = -26 }))),

        new("item", 4, HeroView.Facing, 0.2f, HeroMood.Joy, false, "^", new(
            (0.00f, restFacing with { Squash = 0.88f, LeftArm = 70, RightArm = -70, LeftLeg = 8 }),
            (0.33f, restFacing with { Squash = 1.12f, Rise = 22, LeftArm = 150, RightArm = -150, LeftLeg = 4, RightLeg = 14, Mouth = 1, Power = 0.7f }),
            (0.67f, restFacing with { Squash = 0.98f, Rise = 28, LeftArm = 140, RightArm = -140, LeftLeg = 12, RightLeg = 20, Mouth = 0.8f, Blink = 1, Power = 1 }),
            (1.00f, restFacing with { Squash = 1.04f, Rise = 14, LeftArm = 145, RightArm = -145, LeftLeg = 14, RightLeg = 4, Mouth = 1, Power = 0.85f }))),

        new("cheer", 6, HeroView.Facing, 0.4f, HeroMood.Joy, true, "0", new(
            (0.00f, restFacing with { Squash = 0.82f, LeftArm = 40, RightArm = -40, Mouth = 0.3f }),
            (0.17f, restFacing with { Squash = 1.14f, Rise = 20, LeftArm = 130, RightArm = -90, Weapon = -40, Mouth = 0.8f }),
            (0.33f, restFacing with { Squash = 1.05f, Rise = 46, Lean = -4, LeftArm = 140, RightArm = -120, Weapon = -44, LeftLeg = 20, RightLeg = 10, Mouth = 1, Blink = 1 }),
            (0.50f, restFacing with { Squash = 1.02f, Rise = 50, Lean = 4, LeftArm = 144, RightArm = -128, Weapon = -34, LeftLeg = 10, RightLeg = 22, Mouth = 1, Blink = 1 }),
            (0.67f, restFacing with { Squash = 1.10f, Rise = 20, LeftArm = 134, RightArm = -110, Weapon = -46, Mouth = 1 }),
            (0.83f, restFacing with { Squash = 0.86f, LeftArm = 96, RightArm = -70, Weapon = -70, Mouth = 0.7f }),
            (1.00f, restFacing with { Squash = 0.82f, LeftArm = 40, RightArm = -40, Mouth = 0.3f }))),

        new("death", 6, HeroView.Facing, 0.1f, HeroMood.Out, false, "0", new(
            (0.0f, restFacing with { Squash = 0.86f, Lean = 10, Head = 8, LeftArm = 90, RightArm = -90, Mouth = 1 }),
            (0.2f, restFacing with { Squash = 1.08f, Lean = -8, Head = -10, LeftArm = 120, RightArm = -60, Weapon = -20, Rise = 6, Mouth = 0.6f }),
            (0.4f, restFacing with { Squash = 1.02f, Lean = 38, Head = 10, LeftArm = 130, RightArm = -110, Weapon = 24, LeftLeg = 14, Mouth = 0.6f }),
            (0.6f, restFacing with { Squash = 0.90f, Lean = 92, Head = 4, LeftArm = 110, RightArm = -120, Weapon = 60, Rise = 30, Mouth = 0.4f }),
            (0.8f, restFacing with { Squash = 1.04f, Lean = 84, Head = -4, LeftArm = 62, RightArm = -90, Weapon = 52, Rise = 46 }),
            (1.0f, restFacing with { Lean = 90, LeftArm = 22, RightArm = -64, Weapon = 28, Rise = 32 }))),
    ];
}
