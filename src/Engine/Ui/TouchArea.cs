namespace Engine;

/// The part of a screen that feels the pointer, for the `ITouchable` components beside it. It covers whatever lies below.
public sealed class TouchArea : Component
{
    /// What is less solid than this can't be made out.
    const float faint = 0.2f;

    internal static readonly List<TouchArea> All = [];

    Branch branch;
    Renderer? picture;
    int slot, knownMoves = -1;
    Camera? camera;
    internal int Age;

    /// In pixels. Without one it is as large as the window of the layer beside it, or else as the widget or sprite.
    public Vector2 Size;
    public Vector2 Offset;

    /// Drags that begin here are not for the scroll view around it.
    public bool KeepsDrags;

    /// What blinks is meant by a tap in its dark moments too.
    public bool Blinks;

    /// What can't be seen takes no taps. One that only covers what lies below does so at any time,
    /// as the veil of a popup that is just fading in.
    internal bool IsFelt => Blinks || ((Picture as Widget)?.Opacity ?? branch.Opacity(this)) >= faint || Get<ITouchable>() is null;

    /// What is drawn above is touched first.
    internal ulong Rank => Picture?.DrawKey ?? Renderer.KeyBeside(Camera, branch.Layer(this)?.Level ?? 0, Age);

    Renderer? Picture => picture.Exists() ? picture : picture = Get<Widget>() ?? Get<Renderer>();

    Camera? Camera
    {
        get
        {
            if (knownMoves != Transform.Moves) (camera, knownMoves) = (Object.GetAbove<Camera>() ?? Camera.Main, Transform.Moves);
            return camera;
        }
    }

    /// Whether a point of the screen lies on it, and is not cut off by a window.
    internal bool Covers(Vector2 screen)
    {
        if (Camera is not { } camera) return false;
        var point = camera.ScreenToWorld(screen);
        Vector2 low, size;
        if (Size != default) (low, size) = (Offset - Size / 2, Size);
        else if (Get<Layer>() is { HasWindow: true } layer)
            (size, low) = (new(layer.Width, layer.Height), layer.ClipOffset - new Vector2(layer.Width, layer.Height) / 2);
        else if (Picture is Widget widget) (low, size) = (widget.Low + Offset, widget.Size);
        else if (Picture is { } sprite) return sprite.Bounds.Contains(point);
        else return false;

        var local = Transform.ToFlat(point) - low;
        return local.X >= 0 && local.Y >= 0 && local.X <= size.X && local.Y <= size.Y
            && (branch.Layer(this) is not { IsCut: true } home || home.Window.Contains(point));
    }

    private protected override void Joined()
    {
        if (Age == 0) Age = Renderer.NextAge();
        slot = All.Count;
        All.Add(this);
    }

    private protected override void Left()
    {
        var last = All[^1];
        All[slot] = last;
        last.slot = slot;
        All.RemoveAt(All.Count - 1);
    }
}
