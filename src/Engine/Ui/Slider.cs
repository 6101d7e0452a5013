namespace Engine;

/// <summary>A bar whose value the player sets by tapping or dragging.</summary>
public sealed class Slider : ProgressBar, ITouchable
{
    /// <summary>Moves along the bar with the value.</summary>
    public Widget? Thumb;

    /// <summary>Called when the player has changed the value.</summary>
    public Action? ValueChanged;

    protected internal override void OnCreate()
    {
        Object.GetOrAdd<TouchArea>().BlocksScrolling = true;
        base.OnCreate();
    }

    public void OnPress(bool pressed)
    {
        if (pressed && !Touch.ShouldIgnorePress(Input.PointerPosition)) MoveToPointer();
    }

    public void OnDrag(Vector2 distance) => MoveToPointer();

    private protected override void ShowValue()
    {
        base.ShowValue();
        if (!Thumb.Exists() || Get<Widget>() is not { } track) return;
        float x = track.BottomLeft.X + track.Width * Value;
        Thumb.Transform.LocalPosition = Thumb.Transform.LocalPosition with { X = x };
    }

    void MoveToPointer()
    {
        if (Get<Widget>() is not { Width: > 0 } track) return;
        float oldValue = Value;
        Value = (Touch.LocalPointer(Transform).X - track.BottomLeft.X) / track.Width;
        if (Value != oldValue) ValueChanged?.Invoke();
    }
}
