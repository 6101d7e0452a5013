namespace Engine;

/// Something on a screen that has a size, in pixels of the canvas: a container, and the base of pictures and labels.
public class Widget : Renderer, IVeil
{
    Anchor? left, bottom;

    /// It knows its place in the tree.
    internal bool IsStacked;

    /// Its alpha counts for everything below it too. It may go beyond 0 and 1; only the drawing stays within.
    public Color Color = Color.White;
    public Look Look;

    /// Higher ones draw over lower ones of the same layer. Among equals those that come later in the tree are above,
    /// whenever they were made or switched on.
    public int Depth;
    public int Width, Height;

    /// The point of its box that lies where its object is.
    public Pivot Pivot = Pivot.Center;

    public float Alpha { get => Color.A; set => Color = Color with { A = value }; }

    /// Where its left and lower edges are, for what slides in and out.
    public Anchor LeftAnchor => left ??= new Anchor(this, isLeft: true);
    public Anchor BottomAnchor => bottom ??= new Anchor(this, isLeft: false);

    /// The size that it takes up.
    public virtual Vector2 Size => new(Width, Height);

    /// Its corners in the world: bottom left, top left, top right, bottom right.
    public Vector3[] Corners
    {
        get
        {
            var (low, high) = (Low, Low + Size);
            return [At(low.X, low.Y), At(low.X, high.Y), At(high.X, high.Y), At(high.X, low.Y)];
        }
    }

    /// The middle of its box in the world.
    public Vector3 Center => Low + Size / 2 is var middle ? At(middle.X, middle.Y) : default;

    public override Bounds Bounds
    {
        get
        {
            var place = Transform.ToWorld;
            var half = Size / 2;
            return new Bounds(Center, new Vector3(
                MathF.Abs(place.M11) * half.X + MathF.Abs(place.M21) * half.Y,
                MathF.Abs(place.M12) * half.X + MathF.Abs(place.M22) * half.Y, 0));
        }
    }

    /// How solid it is with all that it lies on.
    public float Opacity => Math.Clamp(Color.A, 0, 1) * branch.Opacity(this);

    /// The lower left corner of its box, seen from its object.
    internal Vector2 Low => -Size * Pivot.Share();

    internal override ulong DrawKey => Key(Camera, Layer, (Home?.Level ?? 0) + Order, Depth, Age);

    protected internal override void OnCreate()
    {
        if (Transform.Count > 0) Branch.Changed();
    }

    private protected override void Joined()
    {
        base.Joined();
        if (!IsStacked) Stacking.Newcomers.Add(this);
    }

    protected internal override void Draw(DrawList list) { }

    /// Readies the list for drawing in this widget's place. False when nothing would be seen.
    private protected bool Prepare(DrawList list, out Frame frame)
    {
        float opacity = Opacity / list.SheetAlpha;
        var place = Transform.ToWorld;
        frame = new Frame(new(place.M41, place.M42), new(place.M11, place.M12), new(place.M21, place.M22), Color with { A = opacity });
        if (opacity < 0.002f) return false;
        if (Home is { IsCut: true } home) list.Clip(home.Window);
        return true;
    }

    Vector3 At(float x, float y) => Transform.FromLocal(new Vector3(x, y, 0));

    /// Where a widget draws: its object's place, the steps in the world for one pixel, and its colour with the alpha of all above it.
    private protected readonly record struct Frame(Vector2 At, Vector2 Across, Vector2 Up, Color Color)
    {
        public Vector2 Point(Vector2 pixel) => At + Across * pixel.X + Up * pixel.Y;
    }
}

public enum Pivot { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight }

static class PivotExtensions
{
    /// How far it lies from the lower left corner, in shares of the size.
    public static Vector2 Share(this Pivot pivot) => new((int)pivot % 3 / 2f, 1 - (int)pivot / 3 / 2f);
}

/// How far an edge of a widget lies from the same edge of the widget that it is in, or else of the canvas. Setting it moves the widget.
public sealed class Anchor(Widget widget, bool isLeft)
{
    public int Offset
    {
        get => (int)MathF.Round(isLeft ? widget.Transform.LocalPosition.X - Home.X : widget.Transform.LocalPosition.Y - Home.Y);
        set
        {
            var place = widget.Transform.LocalPosition;
            if (isLeft) place.X = Home.X + value;
            else place.Y = Home.Y + value;
            widget.Transform.LocalPosition = place;
        }
    }

    /// Where the widget lies when its edges are on those around it.
    Vector2 Home
    {
        get
        {
            var corner = widget.Transform.Parent?.Object.Get<Widget>()?.Low ?? -new Vector2(Camera.ScreenWidth, Camera.ScreenHeight) / 2;
            return corner - widget.Low * new Vector2(widget.Transform.LocalScale.X, widget.Transform.LocalScale.Y);
        }
    }
}
