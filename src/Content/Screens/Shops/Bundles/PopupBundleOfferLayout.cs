namespace Tormalyn.Content;

/// A single pack with gold in it.
static class PopupBundleOfferLayout
{
    public static Node Popup =>
        BundleOfferLayout.Create<PopupBundleOffer>("popupBundleOffer", "And no more ads between runs, for good!",
            [BundleOfferLayout.CurrencyAmount("CurrencyLabel", "CurrencySprite", "icon_coin", x: -130)], []);
}
