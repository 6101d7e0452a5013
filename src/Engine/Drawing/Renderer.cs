namespace Engine;

/// <summary>
/// Base class of all components that draw something. Renderers are sorted by camera, layer, order and age, in this
/// order.
/// </summary>
public abstract class Renderer : Component
{
    static int lastSequenceNumber;
    internal static readonly List<Renderer> All = [];

    int listIndex;                          // the renderer's position in `All`
    int cachedHierarchyVersion = -1;        // the `Transform.HierarchyVersion` for which `cachedCamera` is correct
    Camera? cachedCamera;
    private protected UiAncestors ancestors;

    /// <summary>
    /// Decides the drawing order if everything else is equal. 0 until the renderer is first enabled, or until
    /// <see cref="StackingOrder"/> sets a number.
    /// </summary>
    internal int SequenceNumber;

    /// <summary>Renderers on higher layers are drawn over the others.</summary>
    public int Layer;

    /// <summary>Renderers with a higher order are drawn over others on the same layer.</summary>
    public int Order;

    /// <summary>
    /// If set, this camera shows the renderer, and not the nearest camera among the object's ancestors.
    /// </summary>
    public Camera? CameraOverride;

    /// <summary>An optional sprite that is drawn over the area of the renderer.</summary>
    public ScrollingOverlay? Overlay;

    /// <summary>The area that the renderer covers, in world coordinates.</summary>
    public abstract Bounds Bounds { get; }

    protected internal abstract void Draw(DrawList list);

    /// <summary>The layer on the same object or on its nearest ancestor that has one, or null.</summary>
    public Layer? ParentLayer => ancestors.GetLayer(this);

    /// <summary>
    /// The camera that shows the renderer: the <see cref="CameraOverride"/>, the camera on the nearest ancestor that
    /// has one, or the main camera.
    /// </summary>
    public Camera? Camera
    {
        get
        {
            if (CameraOverride.Exists()) return CameraOverride;
            if (cachedHierarchyVersion != Transform.HierarchyVersion)
            {
                cachedCamera = Object.GetAbove<Camera>() ?? Camera.Main;
                cachedHierarchyVersion = Transform.HierarchyVersion;
            }
            return cachedCamera;
        }
    }

    /// <summary>Renderers with a higher key are drawn later, and get taps before the others.</summary>
    internal virtual ulong DrawKey => CreateDrawKey(Camera, Layer, Order, depth: 0, SequenceNumber);

    /// <summary>Creates a <see cref="DrawKey"/> for a touch area on an object without a renderer.</summary>
    internal static ulong CreateTouchAreaKey(Camera? camera, int order, int sequenceNumber) =>
        CreateDrawKey(camera, layer: 0, order, depth: 0, sequenceNumber);

    internal static int NextSequenceNumber()
    {
        lastSequenceNumber++;
        return lastSequenceNumber;
    }

    internal static void Reset()
    {
        All.Clear();
        StackingOrder.NewWidgets.Clear();
        lastSequenceNumber = 0;
    }

    /// <summary>
    /// Combines everything that decides the drawing order in one number. The first bits are the most important.
    /// </summary>
    private protected static ulong CreateDrawKey(
        Camera? camera, int layer, int order, int depth, int sequenceNumber)
    {
        const int sequenceNumberMask = (1 << 26) - 1;
        int cameraDepth = (int)((camera?.Depth ?? 0) * 4);
        return ToUnsigned(cameraDepth, bitCount: 6) << 58
            | ToUnsigned(layer, bitCount: 4) << 54
            | ToUnsigned(order, bitCount: 16) << 38
            | ToUnsigned(depth, bitCount: 12) << 26
            | (uint)(sequenceNumber & sequenceNumberMask);
    }

    /// <summary>Converts a number that can be negative to an unsigned one with the same sorting order.</summary>
    static ulong ToUnsigned(int value, int bitCount)
    {
        int limit = 1 << bitCount - 1;
        return (ulong)(Math.Clamp(value, -limit, limit - 1) + limit);
    }

    private protected override void RegisterActive()
    {
        // A renderer that is enabled again keeps its number, and with it its place in the drawing order.
        if (SequenceNumber == 0) SequenceNumber = NextSequenceNumber();
        listIndex = All.Count;
        All.Add(this);
    }

    private protected override void UnregisterActive()
    {
        // Fill the gap in the list with the last renderer, so that the others don't have to move.
        var last = All[^1];
        All[listIndex] = last;
        last.listIndex = listIndex;
        All.RemoveAt(All.Count - 1);
    }
}
