namespace Engine;

/// <summary>
/// An area that can be touched. The <see cref="ITouchable"/> components on the same object get the pointer's events,
/// and objects behind the area don't.
/// </summary>
public sealed class TouchArea : Component
{
    /// <summary>An area with a lower opacity than this can't be seen well enough to be tapped.</summary>
    const float minOpacity = 0.2f;

    internal static readonly List<TouchArea> All = [];

    UiAncestors ancestors;
    Renderer? cachedRenderer;
    Camera? cachedCamera;
    int cachedHierarchyVersion = -1;        // the `Transform.HierarchyVersion` for which `cachedCamera` is correct
    int listIndex;                          // the area's position in `All`

    /// <summary>
    /// Decides which of two areas is on top if everything else is equal. See <see cref="StackingOrder"/>.
    /// </summary>
    internal int SequenceNumber;

    /// <summary>
    /// The size in pixels. By default, the area covers the clip area of the object's layer or, without one, its widget
    /// or sprite.
    /// </summary>
    public Vector2 Size;
    public Vector2 Offset;

    /// <summary>If true, dragging the area doesn't scroll the scroll view around it.</summary>
    public bool BlocksScrolling;

    /// <summary>If true, the area can be tapped even while it is transparent. For buttons that blink.</summary>
    public bool IsTouchableWhenTransparent;

    /// <summary>
    /// False if the area is too transparent to be tapped. Areas without <see cref="ITouchable"/> components only block
    /// taps on the objects behind them. They do this even while they are transparent: the background of a popup already
    /// blocks taps while it is fading in.
    /// </summary>
    internal bool IsTouchable
    {
        get
        {
            if (IsTouchableWhenTransparent) return true;
            float opacity = (OwnRenderer as Widget)?.Opacity ?? ancestors.GetOpacity(this);
            return opacity >= minOpacity || Get<ITouchable>() is null;
        }
    }

    /// <summary>Areas with a higher key are on top of others, in the order in which they are drawn.</summary>
    internal ulong SortKey
    {
        get
        {
            if (OwnRenderer is { } renderer) return renderer.DrawKey;
            int sortingOrder = ancestors.GetLayer(this)?.SortingOrder ?? 0;
            return Renderer.CreateTouchAreaKey(Camera, sortingOrder, SequenceNumber);
        }
    }

    /// <summary>The renderer on the same object, or null.</summary>
    Renderer? OwnRenderer
    {
        get
        {
            if (!cachedRenderer.Exists()) cachedRenderer = Get<Widget>() ?? Get<Renderer>();
            return cachedRenderer;
        }
    }

    Camera? Camera
    {
        get
        {
            if (cachedHierarchyVersion != Transform.HierarchyVersion)
            {
                cachedCamera = Object.GetAbove<Camera>() ?? Camera.Main;
                cachedHierarchyVersion = Transform.HierarchyVersion;
            }
            return cachedCamera;
        }
    }

    /// <summary>Returns true if a point of the screen is in the area, and not clipped by a layer.</summary>
    internal bool Contains(Vector2 screen)
    {
        if (Camera is not { } camera) return false;
        var point = camera.ScreenToWorld(screen);

        Vector2 bottomLeft;
        Vector2 size;
        if (Size != default)
        {
            size = Size;
            bottomLeft = Offset - size / 2;
        }
        else if (Get<Layer>() is { HasClipArea: true } layer)
        {
            size = new Vector2(layer.Width, layer.Height);
            bottomLeft = layer.ClipOffset - size / 2;
        }
        else if (OwnRenderer is Widget widget)
        {
            size = widget.Size;
            bottomLeft = widget.BottomLeft + Offset;
        }
        else
        {
            return OwnRenderer is { } sprite && sprite.Bounds.Contains(point);
        }

        var distance = Transform.WorldToLocal2D(point) - bottomLeft;
        bool isInside = distance.X >= 0 && distance.Y >= 0 && distance.X <= size.X && distance.Y <= size.Y;
        if (!isInside) return false;
        var parentLayer = ancestors.GetLayer(this);
        return parentLayer is not { IsClipped: true } || parentLayer.ClipBounds.Contains(point);
    }

    private protected override void RegisterActive()
    {
        if (SequenceNumber == 0) SequenceNumber = Renderer.NextSequenceNumber();
        listIndex = All.Count;
        All.Add(this);
    }

    private protected override void UnregisterActive()
    {
        // Fill the gap in the list with the last area, so that the others don't have to move.
        var last = All[^1];
        All[listIndex] = last;
        last.listIndex = listIndex;
        All.RemoveAt(All.Count - 1);
    }
}
