namespace Art;

/// <summary>
/// The way a creature moves. All creatures share the same animations, which these values change.
/// <paramref name="Weight"/> goes from 0 (floats) to 1 (stamps), <paramref name="Bounce"/> scales the height of its
/// jumps, <paramref name="LimbSwing"/> the movements of arms and legs, and <paramref name="HeadTilt"/> is the angle
/// of its head. If it <paramref name="Flies"/>, its wings lift it, and not its steps.
/// </summary>
readonly record struct MoveStyle(
    float Weight, float Bounce, float LimbSwing, float HeadTilt, AttackStyle Attack = AttackStyle.Swing,
    bool Flies = false);

/// <summary>How a creature attacks.</summary>
enum AttackStyle
{
    /// <summary>The creature leaps into the air with a raised weapon, and springs back after the hit.</summary>
    Swing,

    /// <summary>The creature leans back on one leg, as if to throw a ball, and whips its weapon forward.</summary>
    Slash,

    /// <summary>
    /// The creature slowly heaves its weapon over its head with both hands. The hit shakes its whole body.
    /// </summary>
    Smash,

    /// <summary>The creature thrusts its weapon forward.</summary>
    Thrust,

    /// <summary>The creature hits with its right hand.</summary>
    Claws,

    Spell,
    Bite,

    /// <summary>The creature hits with both feet.</summary>
    Talons,
}
