namespace Engine;

/// Something that is seen. Later ones draw over earlier ones of the same order.
public abstract class Renderer : Component
{
    static int joined;
    internal static readonly List<Renderer> All = [];

    int slot, sequence, knownMoves = -1;
    Camera? camera;

    /// Higher layers draw over lower ones, and within a layer higher orders.
    public int Layer;
    public int Order;

    /// How far the world reaches that this covers.
    public abstract Bounds Bounds { get; }

    protected internal abstract void Draw(DrawList list);

    /// The camera that shows it: the nearest one above it, or the main one.
    public Camera? Camera
    {
        get
        {
            if (knownMoves != Transform.Moves)
            {
                camera = Object.GetAbove<Camera>() ?? Camera.Main;
                knownMoves = Transform.Moves;
            }
            return camera;
        }
    }

    /// Camera, layer, order, age, from the highest bits down.
    internal ulong DrawKey =>
        (ulong)(byte)(int)((Camera?.Depth ?? 0) * 4 + 128) << 56 | (ulong)(byte)(Layer + 128) << 48 | (ulong)(ushort)(Math.Clamp(Order, -32000, 32000) + 32768) << 32 | (uint)sequence;

    private protected override void Joined()
    {
        sequence = ++joined;
        slot = All.Count;
        All.Add(this);
    }

    private protected override void Left()
    {
        var last = All[^1];
        All[slot] = last;
        last.slot = slot;
        All.RemoveAt(All.Count - 1);
    }
}
