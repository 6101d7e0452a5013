namespace Engine;

/// Lets what lies on it be pulled through the window of the layer beside it. It moves its object one way and the window the other.
public sealed class ScrollView : Component
{
    const float WheelStep = 140;

    /// The share of its speed that it keeps each frame when it was let go, and of its way that it goes when it glides.
    const float Momentum = 0.94f, Glide = 0.22f;

    Layer? ownLayer;
    Layer Layer => ownLayer ??= Object.GetOrAdd<Layer>();
    Vector2 speed, way;                     // pixels a frame when let go; what is left of a glide
    Bounds content;
    bool isHeld, isMeasured;

    public bool Vertical = true, Horizontal;

    /// Shows how far it is, and can be pulled too.
    public ScrollBar? Bar;

    protected internal override void OnCreate() => Object.GetOrAdd<TouchArea>();

    /// Back to the top left of what it holds.
    public void ResetPosition()
    {
        Stop();
        Measure();
        Shift(new Vector2(Low.X - content.Min.X, High.Y - content.Max.Y));
    }

    /// Glides until the child is in the middle, or as near to it as there is something to show.
    public void CenterOn(Transform child)
    {
        Stop();
        Measure();
        way = Allowed(Layer.ClipOffset - Transform.ToFlat(child.Position));
    }

    /// The child is in the middle at once.
    public void JumpTo(Transform child)
    {
        Stop();
        Measure();
        Shift(Layer.ClipOffset - Transform.ToFlat(child.Position));
    }

    /// How far down, or to the right, it is: 0 at its beginning, 1 at its end.
    public float Progress
    {
        get => Vertical ? Share(content.Max.Y - High.Y, Spare.Y) : Share(Low.X - content.Min.X, Spare.X);
        set
        {
            Stop();
            Measure();
            float by = Math.Clamp(value, 0, 1) - Progress;
            Shift(Vertical ? new Vector2(0, by * Spare.Y) : new Vector2(-by * Spare.X, 0));
        }
    }

    /// The share of its content that the window shows.
    public float Visible =>
        Vertical ? MathF.Min(1, Layer.Height / MathF.Max(1, content.Size.Y)) : MathF.Min(1, Layer.Width / MathF.Max(1, content.Size.X));

    Vector2 Low => Layer.ClipOffset - new Vector2(Layer.Width, Layer.Height) / 2;
    Vector2 High => Layer.ClipOffset + new Vector2(Layer.Width, Layer.Height) / 2;

    /// How much more there is than the window shows.
    Vector2 Spare => Vector2.Max(Vector2.Zero, new Vector2(content.Size.X - Layer.Width, content.Size.Y - Layer.Height));

    static float Share(float part, float whole) => whole <= 0 ? 0 : Math.Clamp(part / whole, 0, 1);

    internal void Hold()
    {
        Stop();
        isHeld = true;
        Measure();
    }

    /// By pixels of the screen.
    internal void Drag(Vector2 by)
    {
        var scale = Transform.Scale;
        float zoom = (Object.GetAbove<Camera>() ?? Camera.Main)?.Zoom ?? 1;
        by = new Vector2(by.X / (zoom * scale.X), by.Y / (zoom * scale.Y));
        Shift(by);
        speed = Vector2.Lerp(speed, by, 0.5f);
    }

    internal void LetGo() => isHeld = false;

    internal void Turn(float wheel)
    {
        var rest = way;
        Stop();
        Measure();
        way = Allowed(rest + (Vertical ? new Vector2(0, -wheel * WheelStep) : new Vector2(wheel * WheelStep, 0)));
    }

    void Stop() => (speed, way, isHeld) = (Vector2.Zero, Vector2.Zero, false);

    protected internal override void OnFrame()
    {
        if (!isMeasured) Measure();
        if (isHeld) speed *= 0.8f;          // who rests before letting go throws nothing
        else if (way != default)
        {
            var step = way.Length() < 1 ? way : way * Glide;
            way -= step;
            Shift(step);
        }
        else if (speed != default)
        {
            Shift(speed);
            speed = speed.Length() < 0.3f ? Vector2.Zero : speed * Momentum;
        }
    }

    /// Moves the content, no further than its edges.
    void Shift(Vector2 by)
    {
        by = Allowed(by);
        if (by != default)
        {
            var scale = Transform.LocalScale;
            Transform.LocalPosition += new Vector3(by.X * scale.X, by.Y * scale.Y, 0);
            Layer.ClipOffset -= by;
        }
        Bar?.Show(Progress, Visible);
    }

    Vector2 Allowed(Vector2 by)
    {
        // The way to its beginning, where its top left corner is that of the window.
        var start = new Vector2(Low.X - content.Min.X, High.Y - content.Max.Y);
        return new Vector2(
            Horizontal ? Math.Clamp(by.X, start.X - Spare.X, start.X) : 0,
            Vertical ? Math.Clamp(by.Y, start.Y, start.Y + Spare.Y) : 0);
    }

    /// The box around all active widgets on it, as its object sees them.
    void Measure()
    {
        isMeasured = true;
        bool isFirst = true;
        content = default;
        for (int i = 0; i < Transform.Count; i++) Measure(Transform[i], ref isFirst);
        Bar?.Show(Progress, Visible);
    }

    void Measure(Transform at, ref bool isFirst)
    {
        if (!at.Exists() || !at.Object.ActiveSelf) return;
        if (at.Object.Get<Widget>() is { } widget && widget.Size is { X: > 0, Y: > 0 })
        {
            var bounds = widget.Bounds;
            var (a, b) = (Transform.ToFlat(bounds.Min), Transform.ToFlat(bounds.Max));
            var own = Bounds.Between(new(Vector2.Min(a, b), 0), new(Vector2.Max(a, b), 0));
            content = isFirst ? own : content.With(own);
            isFirst = false;
        }
        for (int i = 0; i < at.Count; i++) Measure(at[i], ref isFirst);
    }
}
