namespace Tormalyn;

/// <summary>Moves its object along with another one, with a horizontal offset.</summary>
public sealed class Follow : Component
{
    /// <summary>The object to follow. Despite its name, this isn't the parent in the hierarchy.</summary>
    public SceneObject? parent;
    public float offsetX;

    public void SetParent(SceneObject? par)
    {
        parent = par;
        offsetX = 0;
    }

    protected override void OnFrame()
    {
        if (!parent.Exists()) return;

        var followedPosition = parent.Transform.Position;
        Transform.Position = new Vector3(followedPosition.X + offsetX, followedPosition.Y, 0);
    }
}
