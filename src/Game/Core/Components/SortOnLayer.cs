namespace Tormalyn;

/// <summary>Whoever stands lower is drawn in front.</summary>
public sealed class SortOnLayer : Component
{
    const float OrdersPerUnit = 25;

    public float offSetY;

    /// <summary>Goes by the place of what carries it.</summary>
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
        if (_renderer is not null) _renderer.Order = -(int)MathF.Round((_transform.Position.Y + offSetY) * OrdersPerUnit);
    }
}

/// <summary>Puts what is beside it on a layer of its own, over or under everything else.</summary>
public sealed class ParticleSortLayer : Component
{
    public int sortLayer;

    protected override void OnStart()
    {
        if (Get<Renderer>() is { } renderer) renderer.Layer = sortLayer;
    }
}
