namespace Tormalyn;

/// The base of the screens that fill the canvas. One of them is seen at a time.
public class Panel : Component
{
    /// On its way out it takes no more taps.
    public bool isClosing;

    /// They may lie side by side until the game starts.
    protected override void OnCreate() => Transform.LocalPosition = Vector3.Zero;

    /// It is left, by itself or for another panel.
    public virtual void Hide() => Object.SetActive(false);

    /// It is shown now. The bag goes back to its pool after the call, so take what you need.
    public virtual void Init(Context? ctx = null) { }
}
