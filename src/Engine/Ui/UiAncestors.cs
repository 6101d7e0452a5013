namespace Engine;

/// <summary>A component whose opacity also applies to all descendants of its object.</summary>
interface IOpacitySource
{
    float Opacity { get; }
}

/// <summary>Caches the layer of a component, and the ancestor whose opacity applies to the component.</summary>
struct UiAncestors
{
    /// <summary>Changes whenever a widget or layer is added to an object that has children.</summary>
    static int componentVersion;

    int cachedVersion;
    IOpacitySource? opacitySource;
    Layer? layer;

    /// <summary>
    /// Makes all components look up their ancestors again. Call this after adding a widget or layer to an object that
    /// has children.
    /// </summary>
    public static void Invalidate() => componentVersion++;

    public float GetOpacity(Component component)
    {
        UpdateCache(component);
        return opacitySource?.Opacity ?? 1;
    }

    public Layer? GetLayer(Component component)
    {
        UpdateCache(component);
        return layer;
    }

    /// <summary>Looks up the ancestors again if the tree has changed since the last call.</summary>
    void UpdateCache(Component component)
    {
        // The 1 makes sure that the first version differs from that of an empty cache, which is 0.
        int currentVersion = Transform.HierarchyVersion + componentVersion + 1;
        if (cachedVersion == currentVersion) return;
        cachedVersion = currentVersion;
        opacitySource = null;
        layer = null;

        // A widget can belong to a layer on the same object, but the layer of a layer is always on an ancestor.
        var start = component is Layer ? component.Transform.Parent : component.Transform;
        for (var current = start; current is not null && layer is null; current = current.Parent)
        {
            layer = current.Object.Get<Layer>();

            // The opacity comes from the nearest widget among the ancestors, or from the layer if that is nearer.
            bool isAncestor = current != component.Transform;
            if (isAncestor) opacitySource ??= current.Object.Get<Widget>();
            opacitySource ??= layer;
        }
    }
}
