namespace Engine;

/// The track beside a scroll view; its first child is the thumb that runs along it. Without being told which, it serves the first
/// scroll view among its siblings. It is seen only when there is more than the window shows.
public sealed class ScrollBar : Component, ITouchable
{
    Widget track = null!, thumb = null!;

    public ScrollView? View;

    protected internal override void OnCreate()
    {
        track = Get<Widget>()!;
        thumb = Transform[0].Object.Get<Widget>()!;
        Object.GetOrAdd<TouchArea>().KeepsDrags = true;
        if (Transform.Parent is { } parent)
            for (int i = 0; i < parent.Count && View is null; i++) View = parent[i].Object.Get<ScrollView>();
        if (View is not null) View.Bar = this;
    }

    bool IsUpright => track.Height > track.Width;

    internal void Show(float progress, float visible)
    {
        if (!track.Exists() || !thumb.Exists()) return;
        track.Alpha = visible < 1 ? 1 : 0;
        var (low, size) = (track.Low, track.Size);
        var share = thumb.Pivot.Share();
        var place = thumb.Transform.LocalPosition;
        if (IsUpright)
        {
            thumb.Height = (int)MathF.Max(size.X, size.Y * visible);
            place.Y = low.Y + (size.Y - thumb.Height) * (1 - progress) + thumb.Height * share.Y;
        }
        else
        {
            thumb.Width = (int)MathF.Max(size.Y, size.X * visible);
            place.X = low.X + (size.X - thumb.Width) * progress + thumb.Width * share.X;
        }
        thumb.Transform.LocalPosition = place;
    }

    public void OnPress(bool pressed)
    {
        if (pressed && !Touch.IsStray(Input.Pointer)) Follow();
    }

    public void OnDrag(Vector2 by) => Follow();

    /// The middle of the thumb goes to the pointer.
    void Follow()
    {
        if (!View.Exists()) return;
        var at = Touch.LocalPointer(Transform) - track.Low;
        View.Progress = IsUpright
            ? 1 - (at.Y - thumb.Height / 2f) / MathF.Max(1, track.Height - thumb.Height)
            : (at.X - thumb.Width / 2f) / MathF.Max(1, track.Width - thumb.Width);
    }
}
