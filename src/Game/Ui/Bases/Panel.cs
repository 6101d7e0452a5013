namespace Tormalyn;

/// <summary>
/// The base class of panels: screens that fill the whole canvas. Only one panel is visible at a time.
/// </summary>
public class Panel : Component
{
    /// <summary>True while the panel's closing animation runs. The panel ignores taps during that time.</summary>
    public bool isClosing;

    /// <summary>
    /// Moves the panel to the center of the canvas. In the scene, panels may be placed next to each other.
    /// </summary>
    protected override void OnCreate() => Transform.LocalPosition = Vector3.Zero;

    /// <summary>Called when the panel is closed or another panel is opened.</summary>
    public virtual void Hide() => Object.SetActive(false);

    /// <summary>
    /// Called when the panel is opened. <paramref name="ctx"/> is only valid during this call, because it returns to
    /// its pool afterwards.
    /// </summary>
    public virtual void Init(Context? ctx = null) { }
}
