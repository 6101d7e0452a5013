namespace Tormalyn;

/// <summary>The base of the screens that fill the canvas. One of them is seen at a time.</summary>
public class Panel : Component
{
    /// <summary>On its way out it takes no more taps.</summary>
    public bool isClosing;

    /// <summary>They may lie side by side until the game starts.</summary>
    protected override void OnCreate() => Transform.LocalPosition = Vector3.Zero;

    /// <summary>It is left, by itself or for another panel.</summary>
    public virtual void Hide() => Object.SetActive(false);

    /// <summary>It is shown now. The bag goes back to its pool after the call, so take what you need.</summary>
    public virtual void Init(Context? ctx = null) { }
}
