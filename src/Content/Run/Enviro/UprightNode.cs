namespace Tormalyn.Content;

/// <summary>
/// A node whose contents face the camera. Environments are rotated by 90 degrees, as if they lay on the ground, and
/// this node rotates its contents back.
/// </summary>
class UprightNode : Node
{
    public UprightNode(string name, (float X, float Y) at = default, float scale = 1) : base(name, at, scale: scale) =>
        Rotation = Rotations.FromDegrees(90, 0, 0);
}
