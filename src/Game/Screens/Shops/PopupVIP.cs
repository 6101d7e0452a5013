namespace Tormalyn;

/// What VIPs get, and the way to become one.
public sealed class PopupVIP : OviPopup
{
    /// The one that is open, if any.
    public static PopupVIP? instance;

    protected override void OnCreate() => instance = this;

    public void PurchasedVIP() => Game.FireWorkShow();
}
