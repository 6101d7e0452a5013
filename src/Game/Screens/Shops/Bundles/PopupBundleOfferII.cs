namespace Tormalyn;

/// <summary>
/// The offer of a bundle that contains both currencies, gold and Dozu Voded. Also shows the value of the bundle.
/// </summary>
public sealed class PopupBundleOfferII : BundleOffer
{
    /// <summary>The number of Dozu Voded. The label of the base class shows the gold.</summary>
    public Label CurrencyLabel2;

    public Label valueLabel;

    protected override void Fill(BundleDef bundle)
    {
        base.Fill(bundle);
        CurrencyLabel2 = Offer.Get<Label>("ContentContainer/CurrencyLabel2");
        valueLabel = Offer.Get<Label>("Over20Value/labelValue");
        CurrencyLabel2.Text = "x" + Invariant.Format(bundle.epicCoins);
        CurrencyLabel2.Get<Picture>("CurrencySprite2").SpriteName = "tabiconEpic_active";
        valueLabel.Text = $"Over [00ff00]${Invariant.Format(bundle.value)}[-] Value!";
    }
}
