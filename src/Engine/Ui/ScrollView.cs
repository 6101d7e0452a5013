namespace Engine;

/// <summary>
/// Scrolls the children of its object through the clip area of the layer on the same object. To scroll, it moves the
/// object one way and the clip area the other way, so that the clip area stays in place on the screen.
/// </summary>
public sealed class ScrollView : Component
{
    const float pixelsPerWheelNotch = 140;

    /// <summary>After a drag, the content keeps moving. Its speed is multiplied by this every frame.</summary>
    const float speedKeptPerFrame = 0.94f;

    /// <summary>An automatic scroll covers this fraction of its remaining distance every frame.</summary>
    const float glidePerFrame = 0.22f;

    Layer? cachedLayer;
    Vector2 speed;                          // pixels per frame
    Vector2 remainingGlide;                 // pixels that an automatic scroll still has to cover
    Bounds content;                         // the area of all widgets among the children, in local coordinates
    bool isPressed;
    bool isMeasured;

    public bool Vertical = true;
    public bool Horizontal;

    /// <summary>Shows the progress. The player can scroll with it too.</summary>
    public ScrollBar? Bar;

    /// <summary>The scroll position: 0 at the top or left end, 1 at the other end.</summary>
    public float Progress
    {
        get => Vertical
            ? Fraction(content.Max.Y - ClipMax.Y, HiddenSize.Y)
            : Fraction(ClipMin.X - content.Min.X, HiddenSize.X);
        set
        {
            Stop();
            Measure();
            float change = Math.Clamp(value, 0, 1) - Progress;
            Scroll(Vertical ? new Vector2(0, change * HiddenSize.Y) : new Vector2(-change * HiddenSize.X, 0));
        }
    }

    /// <summary>The fraction of the content that is visible at the same time.</summary>
    public float VisibleFraction => Vertical
        ? MathF.Min(1, Layer.Height / MathF.Max(1, content.Size.Y))
        : MathF.Min(1, Layer.Width / MathF.Max(1, content.Size.X));

    Layer Layer => cachedLayer ??= Object.GetOrAdd<Layer>();
    Vector2 ClipSize => new(Layer.Width, Layer.Height);
    Vector2 ClipMin => Layer.ClipOffset - ClipSize / 2;
    Vector2 ClipMax => Layer.ClipOffset + ClipSize / 2;

    /// <summary>The size of the content that is outside the clip area.</summary>
    Vector2 HiddenSize => Vector2.Max(Vector2.Zero, new Vector2(content.Size.X, content.Size.Y) - ClipSize);

    /// <summary>The distance from the top left corner of the content to that of the clip area.</summary>
    Vector2 DistanceToStart => new(ClipMin.X - content.Min.X, ClipMax.Y - content.Max.Y);

    protected internal override void OnCreate() => Object.GetOrAdd<TouchArea>();

    protected internal override void OnFrame()
    {
        if (!isMeasured) Measure();
        if (isPressed)
        {
            // If the finger rests before it is lifted, the content doesn't keep moving.
            speed *= 0.8f;
        }
        else if (remainingGlide != default)
        {
            var distance = remainingGlide.Length() < 1 ? remainingGlide : remainingGlide * glidePerFrame;
            remainingGlide -= distance;
            Scroll(distance);
        }
        else if (speed != default)
        {
            Scroll(speed);
            speed = speed.Length() < 0.3f ? Vector2.Zero : speed * speedKeptPerFrame;
        }
    }

    /// <summary>Scrolls back to the top left corner of the content.</summary>
    public void ResetPosition()
    {
        Stop();
        Measure();
        Scroll(DistanceToStart);
    }

    /// <summary>
    /// Scrolls smoothly until the child is in the middle, or as close to it as the ends of the content allow.
    /// </summary>
    public void CenterOn(Transform child)
    {
        Stop();
        Measure();
        remainingGlide = ClampToContent(DistanceToCenter(child));
    }

    /// <summary>Like <see cref="CenterOn"/>, but without an animation.</summary>
    public void JumpTo(Transform child)
    {
        Stop();
        Measure();
        Scroll(DistanceToCenter(child));
    }

    /// <summary>Stops the content when the player presses it.</summary>
    internal void BeginPress()
    {
        Stop();
        isPressed = true;
        Measure();
    }

    /// <summary>Scrolls by a distance in screen pixels.</summary>
    internal void Drag(Vector2 screenDistance)
    {
        var scale = Transform.Scale;
        float zoom = (Object.GetAbove<Camera>() ?? Camera.Main)?.Zoom ?? 1;
        var distance = new Vector2(screenDistance.X / (zoom * scale.X), screenDistance.Y / (zoom * scale.Y));
        Scroll(distance);
        speed = Vector2.Lerp(speed, distance, 0.5f);
    }

    internal void EndDrag() => isPressed = false;

    internal void ScrollByWheel(float notches)
    {
        var unfinishedGlide = remainingGlide;
        Stop();
        Measure();
        float pixels = notches * pixelsPerWheelNotch;
        var distance = Vertical ? new Vector2(0, -pixels) : new Vector2(pixels, 0);
        remainingGlide = ClampToContent(unfinishedGlide + distance);
    }

    void Stop()
    {
        speed = Vector2.Zero;
        remainingGlide = Vector2.Zero;
        isPressed = false;
    }

    /// <summary>Moves the content, but not beyond its ends.</summary>
    void Scroll(Vector2 distance)
    {
        distance = ClampToContent(distance);
        if (distance != default)
        {
            var scale = Transform.LocalScale;
            Transform.LocalPosition += new Vector3(distance.X * scale.X, distance.Y * scale.Y, 0);
            Layer.ClipOffset -= distance;
        }
        Bar?.Show(Progress, VisibleFraction);
    }

    Vector2 DistanceToCenter(Transform child) => Layer.ClipOffset - Transform.WorldToLocal2D(child.Position);

    Vector2 ClampToContent(Vector2 distance)
    {
        var start = DistanceToStart;
        return new Vector2(
            Horizontal ? Math.Clamp(distance.X, start.X - HiddenSize.X, start.X) : 0,
            Vertical ? Math.Clamp(distance.Y, start.Y, start.Y + HiddenSize.Y) : 0);
    }

    /// <summary>Updates <see cref="content"/> from all active widgets among the object's descendants.</summary>
    void Measure()
    {
        isMeasured = true;
        bool isFirst = true;
        content = default;
        for (int i = 0; i < Transform.Count; i++) AddToContent(Transform[i], ref isFirst);
        Bar?.Show(Progress, VisibleFraction);
    }

    void AddToContent(Transform child, ref bool isFirst)
    {
        if (!child.Exists() || !child.Object.ActiveSelf) return;
        if (child.Object.Get<Widget>() is { } widget && widget.Size is { X: > 0, Y: > 0 })
        {
            var worldBounds = widget.Bounds;
            var corner = Transform.WorldToLocal2D(worldBounds.Min);
            var oppositeCorner = Transform.WorldToLocal2D(worldBounds.Max);
            var localBounds = Bounds.FromMinMax(
                new(Vector2.Min(corner, oppositeCorner), 0),
                new(Vector2.Max(corner, oppositeCorner), 0));
            content = isFirst ? localBounds : content.Union(localBounds);
            isFirst = false;
        }
        for (int i = 0; i < child.Count; i++) AddToContent(child[i], ref isFirst);
    }

    static float Fraction(float part, float whole) => whole <= 0 ? 0 : Math.Clamp(part / whole, 0, 1);
}
