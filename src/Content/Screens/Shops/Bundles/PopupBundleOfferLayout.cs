namespace Tormalyn.Content;

/// <summary>A single pack with gold in it.</summary>
static class PopupBundleOfferLayout
{
    public static Node Popup =>
        BundleOfferLayout.Create<PopupBundleOffer>("popupBundleOffer", "No ads between runs, ever!",
            [BundleOfferLayout.CurrencyAmount("CurrencyLabel", "CurrencySprite", "icon_coin", x: -130)], []);
}
