namespace Tormalyn;

/// <summary>Keeps its object at the position of another object, with a horizontal offset.</summary>
public sealed class Follow : Component
{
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

        var target = parent.Transform.Position;
        Transform.Position = new Vector3(target.X + offsetX, target.Y, 0);
    }
}
