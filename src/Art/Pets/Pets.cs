using static Art.BearCub;
using static Art.DragonHatchling;
using static Art.Fairy;
using static Art.GhostWithScythe;
using static Art.Owl;

namespace Art;

/// <summary>
/// The hero's five pets. They run ahead of the player like the hero, so they are seen from behind, and each wears a
/// piece of his scarf.
/// </summary>
static class Pets
{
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
}
