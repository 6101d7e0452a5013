namespace Tormalyn;

/// <summary>Draws its object in front of all objects that are higher up on the screen.</summary>
public sealed class SortOnLayer : Component
{
    const float ordersPerUnit = 25;

    public float offSetY;

    /// <summary>If true, the object is sorted by the position of its parent instead of its own.</summary>
    public bool useParentTransform;
    Renderer? _renderer;
    Transform _transform;

    protected override void OnCreate()
    {
        _renderer = Get<Renderer>();
        _transform = useParentTransform && Transform.Parent is { } parent ? parent : Transform;
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (_renderer is null) return;

        float y = _transform.Position.Y + offSetY;
        _renderer.Order = -(int)MathF.Round(y * ordersPerUnit);
    }
}

/// <summary>Puts the renderer of its object on another sorting layer.</summary>
public sealed class ParticleSortLayer : Component
{
    public int sortLayer;

    protected override void OnStart()
    {
        if (Get<Renderer>() is { } renderer) renderer.Layer = sortLayer;
    }
}
