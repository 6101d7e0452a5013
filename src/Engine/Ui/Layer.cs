namespace Engine;

/// A sheet that holds widgets: it lies over and under others as a whole, fades as one, and can be a window that cuts off what sticks out.
public sealed class Layer : Component, IVeil
{
    Branch branch;
    Widget? face;

    /// Counts for the widgets on it as the order does for sprites, so that both lie over one another as their numbers say.
    public int Depth;

    /// Lifts it further without touching its depth.
    public int Order;

    /// It may go beyond 0 and 1; only the drawing stays within.
    public float Alpha = 1;

    /// The window's size in pixels, around `ClipOffset`. Without one everything is seen.
    public int Width, Height;
    public Vector2 ClipOffset;

    public float Opacity => Math.Clamp(Alpha, 0, 1) * branch.Opacity(this);

    /// The outermost of it and all that it lies on that is not solid. It is drawn as one picture.
    internal Layer? Fading => branch.Layer(this)?.Fading ?? (OwnShare < 1 ? this : null);

    /// How solid it is by itself. A widget on the same object fades it too.
    internal float OwnShare => Math.Clamp(Alpha, 0, 1) * Math.Clamp(face?.Alpha ?? 1, 0, 1);

    internal int Level => Depth + Order;

    internal bool HasWindow => Width > 0 && Height > 0;

    /// It or one that it lies on has a window.
    internal bool IsCut => HasWindow || branch.Layer(this) is { IsCut: true };

    /// The part of the world that is left of it by all the windows above each other.
    public Bounds Window
    {
        get
        {
            var above = branch.Layer(this);
            if (!HasWindow) return above?.Window ?? default;
            var (a, b) = (At(-Width / 2f, -Height / 2f), At(Width / 2f, Height / 2f));
            var own = Bounds.Between(Vector3.Min(a, b), Vector3.Max(a, b));
            if (above is not { IsCut: true }) return own;
            var outer = above.Window;
            var low = Vector3.Max(own.Min, outer.Min);
            return Bounds.Between(low, Vector3.Max(low, Vector3.Min(own.Max, outer.Max)));
        }
    }

    Vector3 At(float x, float y) => Transform.FromLocal(new Vector3(ClipOffset.X + x, ClipOffset.Y + y, 0));

    protected internal override void OnCreate()
    {
        face = Get<Widget>();
        Branch.Changed();
    }
}
