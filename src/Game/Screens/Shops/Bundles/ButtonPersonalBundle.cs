namespace Tormalyn;

/// <summary>
/// The merchant above the list of bundles. If there is a personal bundle for the hero, a tap on the merchant shows it.
/// </summary>
public sealed class ButtonPersonalBundle : ButtonOvi
{
    protected override void OnStart()
    {
        GetChild("spriteHint").SetActive(BundleManager.CurrentBundleActive);
    }

    public override void OnClick()
    {
        if (!BundleManager.CurrentBundleActive) return;

        BulgeCallback = () =>
        {
            // Close the list, because it would still offer a bundle that the hero buys in the next popup.
            this.ClosePopup();
            ShowPersonalBundle();
        };
        base.OnClick();
    }

    /// <summary>Opens the popup for the current personal bundle.</summary>
    public static void ShowPersonalBundle()
    {
        if (BundleManager.CurrentBundle is { epicCoins: > 0 }) PopupManager.ShowBundleOfferII();
        else PopupManager.ShowBundleOffer();
    }
}
