namespace Tormalyn;

/// <summary>Stays where another object is, beside it by an offset.</summary>
public sealed class Follow : Component
{
    public SceneObject? parent;
    public float offsetX;

    public void SetParent(SceneObject? par) => (parent, offsetX) = (par, 0);

    protected override void OnFrame()
    {
        if (parent.Exists()) Transform.Position = new Vector3(parent.Transform.Position.X + offsetX, parent.Transform.Position.Y, 0);
    }
}
