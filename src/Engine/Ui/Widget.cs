namespace Engine;

/// <summary>
/// A rectangle on a screen, with a size in pixels. <see cref="Picture"/> and <see cref="Label"/> derive from it. A
/// plain widget draws nothing, and is used to group others.
/// </summary>
public class Widget : Renderer, IOpacitySource
{
    Anchor? leftAnchor;
    Anchor? bottomAnchor;

    /// <summary>True if <see cref="StackingOrder"/> has given this widget its sequence number.</summary>
    internal bool IsInStackingOrder;

    /// <summary>
    /// The alpha also applies to all descendants. Values outside the range from 0 to 1 are stored, but drawn as 0 or 1.
    /// </summary>
    public Color Color = Color.White;
    public Look Look;

    /// <summary>
    /// Widgets with a higher depth are drawn over others of the same layer. If the depths are equal, the widget that
    /// comes later in the tree is drawn over the other.
    /// </summary>
    public int Depth;
    public int Width, Height;

    /// <summary>The point of the widget that lies at the position of its object.</summary>
    public Pivot Pivot = Pivot.Center;

    public float Alpha { get => Color.A; set => Color = Color with { A = value }; }

    /// <summary>
    /// The positions of the left and the lower edge, for animations that slide the widget in and out.
    /// </summary>
    public Anchor LeftAnchor => leftAnchor ??= new Anchor(this, isLeft: true);
    public Anchor BottomAnchor => bottomAnchor ??= new Anchor(this, isLeft: false);

    public virtual Vector2 Size => new(Width, Height);

    /// <summary>The corners in world coordinates: bottom left, top left, top right, bottom right.</summary>
    public Vector3[] Corners
    {
        get
        {
            var min = BottomLeft;
            var max = min + Size;
            return [ToWorld(min.X, min.Y), ToWorld(min.X, max.Y), ToWorld(max.X, max.Y), ToWorld(max.X, min.Y)];
        }
    }

    /// <summary>The center in world coordinates.</summary>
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

    /// <summary>The opacity of this widget, multiplied by the opacities of all its ancestors.</summary>
    public float Opacity => Math.Clamp(Color.A, 0, 1) * ancestors.GetOpacity(this);

    /// <summary>The lower left corner, relative to the object.</summary>
    internal Vector2 BottomLeft => -Size * Pivot.ToFraction();

    internal override ulong DrawKey =>
        CreateDrawKey(Camera, Layer, (ParentLayer?.SortingOrder ?? 0) + Order, Depth, SequenceNumber);

    protected internal override void OnCreate()
    {
        if (Transform.Count > 0) UiAncestors.Invalidate();
    }

    private protected override void RegisterActive()
    {
        base.RegisterActive();
        if (!IsInStackingOrder) StackingOrder.NewWidgets.Add(this);
    }

    protected internal override void Draw(DrawList list) { }

    /// <summary>
    /// Calculates where and in which color the widget is drawn, and clips the drawing to the layer. Returns false if
    /// the widget is invisible.
    /// </summary>
    private protected bool TryBeginDraw(DrawList list, out Placement placement)
    {
        // If a layer is faded as one image, its opacity is applied later, to the whole image.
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

    /// <summary>
    /// The position of a widget in the world, the vectors for one pixel to the right and one pixel up, and the widget's
    /// color. The alpha includes the opacities of all ancestors.
    /// </summary>
    private protected readonly record struct Placement(Vector2 Origin, Vector2 PixelRight, Vector2 PixelUp, Color Color)
    {
        public Vector2 ToWorld(Vector2 pixel) => Origin + PixelRight * pixel.X + PixelUp * pixel.Y;
    }
}

public enum Pivot { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

static class PivotExtensions
{
    /// <summary>Returns the position of the pivot as fractions of the size, from the lower left corner.</summary>
    public static Vector2 ToFraction(this Pivot pivot)
    {
        int column = (int)pivot % 3;
        int row = (int)pivot / 3;
        return new(column / 2f, 1 - row / 2f);
    }
}

/// <summary>The position of the left or the lower edge of a widget.</summary>
public sealed class Anchor(Widget widget, bool isLeft)
{
    /// <summary>
    /// The distance in pixels from the same edge of the parent widget or, without one, of the screen. Setting it moves
    /// the widget.
    /// </summary>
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

    /// <summary>The local position at which the lower left corner of the widget lies on that of its parent.</summary>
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
