namespace Engine;

/// A bar whose value is set by touching it.
public sealed class Slider : ProgressBar, ITouchable
{
    /// Moves along with the value.
    public Widget? Thumb;

    /// The player has set another value.
    public Action? Changed;

    protected internal override void OnCreate()
    {
        Object.GetOrAdd<TouchArea>().KeepsDrags = true;
        base.OnCreate();
    }

    private protected override void Show()
    {
        base.Show();
        if (Thumb.Exists() && Get<Widget>() is { } track)
            Thumb.Transform.LocalPosition = Thumb.Transform.LocalPosition with { X = track.Low.X + track.Width * Value };
    }

    public void OnPress(bool pressed)
    {
        if (pressed && !Touch.IsStray(Input.Pointer)) Follow();
    }

    public void OnDrag(Vector2 by) => Follow();

    void Follow()
    {
        if (Get<Widget>() is not { Width: > 0 } track) return;
        float before = Value;
        Value = (Touch.LocalPointer(Transform).X - track.Low.X) / track.Width;
        if (Value != before) Changed?.Invoke();
    }
}
