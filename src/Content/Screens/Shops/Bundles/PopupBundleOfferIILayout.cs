namespace Tormalyn.Content;

/// <summary>
/// The offer of a single bundle that contains both currencies, gold and Dozu Voded. A banner shows the bundle's value.
/// </summary>
static class PopupBundleOfferIILayout
{
    public static Node Popup =>
        BundleOfferLayout.Create<PopupBundleOfferII>("popupBundleOfferII", "Just one for each hero!",
            [BundleOfferLayout.CurrencyAmount("CurrencyLabel", "CurrencySprite", "icon_coin", x: -420),
                BundleOfferLayout.CurrencyAmount("CurrencyLabel2", "CurrencySprite2", "tabiconEpic_active", x: 190)],
            [new Image("Over20Value", "notice", at: (310, 715), size: (620, 110))
            {
                new BodyText("labelValue", "", size: 54, box: (540, 70), color: UiColors.Gold),
            }]);
}
