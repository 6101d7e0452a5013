namespace Engine;

/// What lets through only a share of what lies on it.
interface IVeil
{
    float Opacity { get; }
}

/// Where a widget, a layer or a touch area hangs in the interface. Looked up again only when the tree has changed.
struct Branch
{
    static int changes;

    int known;
    IVeil? veil;
    Layer? layer;

    /// To be told when a widget or layer comes between others.
    public static void Changed() => changes++;

    public float Opacity(Component part)
    {
        Update(part);
        return veil?.Opacity ?? 1;
    }

    public Layer? Layer(Component part)
    {
        Update(part);
        return layer;
    }

    void Update(Component part)
    {
        int now = Transform.Moves + changes + 1;
        if (known == now) return;
        known = now;
        (veil, layer) = (null, null);
        // A widget lies on the layer of its own object, a layer on what is above.
        for (var at = part is Layer ? part.Transform.Parent : part.Transform; at is not null && layer is null; at = at.Parent)
        {
            Widget? widget = null;
            foreach (var other in at.Object.Parts)
                if (other is Layer found) layer ??= found;
                else if (other is Widget above && at != part.Transform) widget ??= above;
            veil ??= (IVeil?)widget ?? layer;
        }
    }
}
