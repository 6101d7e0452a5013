namespace Engine;

/// <summary>
/// A scroll bar. The component belongs on the track, and the track's first child is the thumb. The bar is invisible if
/// there is nothing to scroll.
/// </summary>
public sealed class ScrollBar : Component, ITouchable
{
    Widget track = null!;
    Widget thumb = null!;

    /// <summary>The scroll view that the bar belongs to. By default, the first one with the same parent.</summary>
    public ScrollView? View;

    bool IsVertical => track.Height > track.Width;

    protected internal override void OnCreate()
    {
        track = Get<Widget>()!;
        thumb = Transform[0].Object.Get<Widget>()!;
        Object.GetOrAdd<TouchArea>().BlocksScrolling = true;
        if (Transform.Parent is { } parent)
        {
            for (int i = 0; i < parent.Count && View is null; i++) View = parent[i].Object.Get<ScrollView>();
        }
        if (View is not null) View.Bar = this;
    }

    public void OnPress(bool pressed)
    {
        if (pressed && !Touch.ShouldIgnorePress(Input.PointerPosition)) ScrollToPointer();
    }

    public void OnDrag(Vector2 distance) => ScrollToPointer();

    /// <summary>
    /// Moves the thumb to <paramref name="progress"/>, from 0 to 1. The length of the thumb shows how much of the
    /// content is visible.
    /// </summary>
    internal void Show(float progress, float visibleFraction)
    {
        if (!track.Exists() || !thumb.Exists()) return;
        track.Alpha = visibleFraction < 1 ? 1 : 0;

        var trackStart = track.BottomLeft;
        var trackSize = track.Size;
        var pivot = thumb.Pivot.ToFraction();
        var position = thumb.Transform.LocalPosition;
        if (IsVertical)
        {
            thumb.Height = (int)MathF.Max(trackSize.X, trackSize.Y * visibleFraction);
            position.Y = trackStart.Y + (trackSize.Y - thumb.Height) * (1 - progress) + thumb.Height * pivot.Y;
        }
        else
        {
            thumb.Width = (int)MathF.Max(trackSize.Y, trackSize.X * visibleFraction);
            position.X = trackStart.X + (trackSize.X - thumb.Width) * progress + thumb.Width * pivot.X;
        }
        thumb.Transform.LocalPosition = position;
    }

    /// <summary>Scrolls until the middle of the thumb is at the pointer.</summary>
    void ScrollToPointer()
    {
        if (!View.Exists()) return;
        var pointer = Touch.LocalPointer(Transform) - track.BottomLeft;
        View.Progress = IsVertical
            ? 1 - (pointer.Y - thumb.Height / 2f) / MathF.Max(1, track.Height - thumb.Height)
            : (pointer.X - thumb.Width / 2f) / MathF.Max(1, track.Width - thumb.Width);
    }
}
