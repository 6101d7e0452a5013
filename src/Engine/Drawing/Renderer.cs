namespace Engine;

/// <summary>Something that is seen. Later ones draw over earlier ones of the same order.</summary>
public abstract class Renderer : Component
{
    static int joined;
    internal static readonly List<Renderer> All = [];

    int slot, knownMoves = -1;
    Camera? camera;
    private protected UiAncestors ancestors;

    /// <summary>Decides between equals. 0 until it is first switched on or stacked.</summary>
    internal int SequenceNumber;

    /// <summary>Higher layers draw over lower ones, and within a layer higher orders.</summary>
    public int Layer;
    public int Order;

    /// <summary>For what is shown by another camera than its place in the tree says.</summary>
    public Camera? CameraOverride;

    public ScrollingOverlay? Overlay;

    /// <summary>How far the world reaches that this covers.</summary>
    public abstract Bounds Bounds { get; }

    protected internal abstract void Draw(DrawList list);

    /// <summary>The layer it lies on.</summary>
    public Layer? ParentLayer => ancestors.GetLayer(this);

    /// <summary>The camera that shows it: the nearest one above it, or the main one.</summary>
    public Camera? Camera
    {
        get
        {
            if (CameraOverride.Exists()) return CameraOverride;
            if (knownMoves != Transform.HierarchyVersion)
            {
                camera = Object.GetAbove<Camera>() ?? Camera.Main;
                knownMoves = Transform.HierarchyVersion;
            }
            return camera;
        }
    }

    /// <summary>What is drawn later lies above, and what lies above is touched first.</summary>
    internal virtual ulong DrawKey => Key(Camera, Layer, Order, 0, SequenceNumber);

    /// <summary>Camera, layer, order, depth within the order, age, from the highest bits down.</summary>
    private protected static ulong Key(Camera? camera, int layer, int order, int depth, int age) =>
        Part((int)((camera?.Depth ?? 0) * 4), 6) << 58 | Part(layer, 4) << 54 | Part(order, 16) << 38 | Part(depth,
            12) << 26 | (uint)age & (1 << 26) - 1;

    /// <summary>The same for what is touched but not drawn.</summary>
    internal static ulong KeyForTouchArea(Camera? camera, int order, int age) => Key(camera, 0, order, 0, age);
    internal static int NextSequenceNumber() => ++joined;

    internal static void Reset()
    {
        All.Clear();
        StackingOrder.NewWidgets.Clear();
        joined = 0;
    }

    static ulong Part(int value, int bits) => (ulong)(Math.Clamp(value, -(1 << bits - 1), (1 << bits - 1) - 1) + (1 << bits - 1));

    private protected override void RegisterActive()
    {
        // Who was hidden for a while comes back to his old place.
        if (SequenceNumber == 0) SequenceNumber = ++joined;
        slot = All.Count;
        All.Add(this);
    }

    private protected override void UnregisterActive()
    {
        var last = All[^1];
        All[slot] = last;
        last.slot = slot;
        All.RemoveAt(All.Count - 1);
    }
}
