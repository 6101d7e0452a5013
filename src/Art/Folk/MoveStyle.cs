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

/// <summary>
/// How a creature attacks. Swing and Thrust use the weapon in its right hand, and Talons uses both feet.
/// </summary>
enum AttackStyle { Swing, Thrust, Claws, Spell, Bite, Talons }
