namespace Tormalyn.Content;

/// <summary>
/// The land lies on its back before the camera. What hangs in one of these stands up from it and faces the player.
/// </summary>
class UprightNode : Node
{
    public UprightNode(string name, (float X, float Y) at = default, float scale = 1) : base(name, at, scale: scale) =>
        Rotation = Rotations.FromDegrees(90, 0, 0);
}
