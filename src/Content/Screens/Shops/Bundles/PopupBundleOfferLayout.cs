namespace Tormalyn.Content;

/// <summary>The offer of a single bundle that contains gold.</summary>
static class PopupBundleOfferLayout
{
    public static Node Popup =>
        BundleOfferLayout.Create<PopupBundleOffer>("popupBundleOffer", "No ads between runs, ever!",
            [BundleOfferLayout.CurrencyAmount("CurrencyLabel", "CurrencySprite", "icon_coin", x: -130)], []);
}
