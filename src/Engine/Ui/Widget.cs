namespace Engine;

/// A rectangle on a screen, with a size in pixels. `Picture` and `Label` derive from it. A plain widget draws nothing,
/// and is used to group others.
public class Widget : Renderer, IOpacitySource
{
    Anchor? leftAnchor;
    Anchor? bottomAnchor;

    /// True if `StackingOrder` has given this widget its sequence number.
    internal bool IsStacked;

    /// The alpha also applies to everything below this widget in the tree. Values below 0 are kept but drawn as 0,
    /// and those above 1 as 1.
    public Color Color = Color.White;
    public Look Look;

    /// Widgets with a higher depth are drawn over others of the same layer. If the depths are equal, the widget that
    /// comes later in the tree is drawn over the other.
    public int Depth;
    public int Width, Height;

    /// Which point of the widget lies at the position of its object.
    public Pivot Pivot = Pivot.Center;

    public float Alpha { get => Color.A; set => Color = Color with { A = value }; }

    /// The positions of the left and the lower edge, for animations that slide the widget in and out.
    public Anchor LeftAnchor => leftAnchor ??= new Anchor(this, isLeft: true);
    public Anchor BottomAnchor => bottomAnchor ??= new Anchor(this, isLeft: false);

    public virtual Vector2 Size => new(Width, Height);

    /// The corners in world coordinates: bottom left, top left, top right, bottom right.
    public Vector3[] Corners
    {
        get
        {
            var min = BottomLeft;
            var max = min + Size;
            return [ToWorld(min.X, min.Y), ToWorld(min.X, max.Y), ToWorld(max.X, max.Y), ToWorld(max.X, min.Y)];
        }
    }

    /// The centre in world coordinates.
    public Vector3 Center
    {
        get
        {
            var center = BottomLeft + Size / 2;
            return ToWorld(center.X, center.Y);
        }
    }

    public override Bounds Bounds
    {
        get
        {
            var matrix = Transform.WorldMatrix;
            var halfSize = Size / 2;
            var extents = new Vector3(
                MathF.Abs(matrix.M11) * halfSize.X + MathF.Abs(matrix.M21) * halfSize.Y,
                MathF.Abs(matrix.M12) * halfSize.X + MathF.Abs(matrix.M22) * halfSize.Y,
                0);
            return new Bounds(Center, extents);
        }
    }

    /// The opacity of this widget, multiplied by that of everything above it.
    public float Opacity => Math.Clamp(Color.A, 0, 1) * ancestors.GetOpacity(this);

    /// The lower left corner, relative to the object.
    internal Vector2 BottomLeft => -Size * Pivot.ToFraction();

    internal override ulong DrawKey =>
        Key(Camera, Layer, (ParentLayer?.SortingOrder ?? 0) + Order, Depth, SequenceNumber);

    protected internal override void OnCreate()
    {
        if (Transform.Count > 0) UiAncestors.Invalidate();
    }

    private protected override void RegisterActive()
    {
        base.RegisterActive();
        if (!IsStacked) StackingOrder.NewWidgets.Add(this);
    }

    protected internal override void Draw(DrawList list) { }

    /// Calculates where and in which colour the widget is drawn, and clips the drawing to the layer.
    /// Returns false if the widget is invisible.
    private protected bool TryBeginDraw(DrawList list, out Placement placement)
    {
        // While a whole layer fades, its own opacity is applied later, to all of it at once.
        float opacity = Opacity / list.OffscreenAlpha;
        var matrix = Transform.WorldMatrix;
        placement = new Placement(
            Origin: new(matrix.M41, matrix.M42),
            PixelRight: new(matrix.M11, matrix.M12),
            PixelUp: new(matrix.M21, matrix.M22),
            Color with { A = opacity });
        if (opacity < 0.002f) return false;
        if (ParentLayer is { IsClipped: true } layer) list.Clip(layer.ClipBounds);
        return true;
    }

    Vector3 ToWorld(float x, float y) => Transform.LocalToWorld(new Vector3(x, y, 0));

    /// Where a widget is drawn in the world: the position of its object, the vectors for one pixel to the right and one
    /// pixel up, and its colour, whose alpha includes everything above the widget.
    private protected readonly record struct Placement(Vector2 Origin, Vector2 PixelRight, Vector2 PixelUp, Color Color)
    {
        public Vector2 ToWorld(Vector2 pixel) => Origin + PixelRight * pixel.X + PixelUp * pixel.Y;
    }
}

public enum Pivot { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

static class PivotExtensions
{
    /// Returns the position of the pivot as fractions of the size, from the lower left corner.
    public static Vector2 ToFraction(this Pivot pivot)
    {
        int column = (int)pivot % 3;
        int row = (int)pivot / 3;
        return new(column / 2f, 1 - row / 2f);
    }
}

/// The position of the left or the lower edge of a widget.
public sealed class Anchor(Widget widget, bool isLeft)
{
    /// The distance in pixels from the same edge of the parent widget or, without one, of the screen.
    /// Setting it moves the widget.
    public int Offset
    {
        get
        {
            var position = widget.Transform.LocalPosition;
            return (int)MathF.Round(isLeft ? position.X - AlignedPosition.X : position.Y - AlignedPosition.Y);
        }
        set
        {
            var position = widget.Transform.LocalPosition;
            if (isLeft) position.X = AlignedPosition.X + value;
            else position.Y = AlignedPosition.Y + value;
            widget.Transform.LocalPosition = position;
        }
    }

    /// The local position at which the lower left corner of the widget lies on that of its parent.
    Vector2 AlignedPosition
    {
        get
        {
            var parentCorner = widget.Transform.Parent?.Object.Get<Widget>()?.BottomLeft
                ?? -new Vector2(Camera.ScreenWidth, Camera.ScreenHeight) / 2;
            var scale = widget.Transform.LocalScale;
            return parentCorner - widget.BottomLeft * new Vector2(scale.X, scale.Y);
        }
    }
}
