namespace Tormalyn;

/// <summary>The merchant over his packs. When one of them is made for the hero, he has more to say about it.</summary>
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
            // What is taken there would still be on its card here.
            this.ClosePopup();
            ShowPersonalBundle();
        };
        base.OnClick();
    }

    /// <summary>The merchant comes with the pack that is on offer now.</summary>
    public static void ShowPersonalBundle()
    {
        if (BundleManager.CurrentBundle is { epicCoins: > 0 }) PopupManager.ShowBundleOfferII();
        else PopupManager.ShowBundleOffer();
    }
}
