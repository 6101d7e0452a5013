namespace Engine;

/// <summary>A group of widgets that is sorted and faded as a whole. It can also clip them to an area.</summary>
public sealed class Layer : Component, IOpacitySource
{
    UiAncestors ancestors;
    Widget? widget;

    /// <summary>
    /// Higher layers are drawn over lower ones. Sprites are sorted together with the layers, by their
    /// <see cref="Order"/>.
    /// </summary>
    public int Depth;

    /// <summary>Added to <see cref="Depth"/>. Use this to draw the layer over others temporarily.</summary>
    public int Order;

    /// <summary>The opacity. Values outside the range from 0 to 1 are stored, but drawn as 0 or 1.</summary>
    public float Alpha = 1;

    /// <summary>The size of the clip area in pixels. With a width or height of 0, nothing is clipped.</summary>
    public int Width, Height;

    /// <summary>The center of the clip area.</summary>
    public Vector2 ClipOffset;

    /// <summary>The opacity of this layer, multiplied by the opacities of all its ancestors.</summary>
    public float Opacity => Math.Clamp(Alpha, 0, 1) * ancestors.GetOpacity(this);

    /// <summary>
    /// The outermost layer, among this one and its ancestors, that is partly transparent, or null. That layer is first
    /// drawn to a texture and then faded as one image, so that its widgets don't shine through each other.
    /// </summary>
    internal Layer? FadingRoot => ancestors.GetLayer(this)?.FadingRoot ?? (OwnOpacity < 1 ? this : null);

    /// <summary>
    /// The opacity of this layer and of the widget on the same object, without those of their ancestors.
    /// </summary>
    internal float OwnOpacity => Math.Clamp(Alpha, 0, 1) * Math.Clamp(widget?.Alpha ?? 1, 0, 1);

    internal int SortingOrder => Depth + Order;

    internal bool HasClipArea => Width > 0 && Height > 0;

    /// <summary>True if this layer or one of its ancestors has a clip area.</summary>
    internal bool IsClipped => HasClipArea || ancestors.GetLayer(this) is { IsClipped: true };

    /// <summary>
    /// The visible area in world coordinates, which is where the clip areas of this layer and of all its ancestors
    /// overlap.
    /// </summary>
    public Bounds ClipBounds
    {
        get
        {
            var parent = ancestors.GetLayer(this);
            if (!HasClipArea) return parent?.ClipBounds ?? default;

            var corner = ClipPointToWorld(-Width / 2f, -Height / 2f);
            var oppositeCorner = ClipPointToWorld(Width / 2f, Height / 2f);
            var own = Bounds.FromMinMax(Vector3.Min(corner, oppositeCorner), Vector3.Max(corner, oppositeCorner));
            if (parent is not { IsClipped: true }) return own;

            var outer = parent.ClipBounds;
            var min = Vector3.Max(own.Min, outer.Min);
            var max = Vector3.Min(own.Max, outer.Max);
            return Bounds.FromMinMax(min, Vector3.Max(min, max));
        }
    }

    protected internal override void OnCreate()
    {
        widget = Get<Widget>();
        UiAncestors.Invalidate();
    }

    Vector3 ClipPointToWorld(float x, float y) =>
        Transform.LocalToWorld(new Vector3(ClipOffset.X + x, ClipOffset.Y + y, 0));
}
