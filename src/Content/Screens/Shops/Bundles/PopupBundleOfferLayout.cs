namespace Tormalyn.Content;

/// A single pack with gold in it.
static class PopupBundleOfferLayout
{
    public static Node Popup =>
        BundleOfferLayout.Of<PopupBundleOffer>("popupBundleOffer", "And no more ads between runs, for good!",
            [BundleOfferLayout.Money("CurrencyLabel", "CurrencySprite", "icon_coin", x: -130)], []);
}
