namespace Tormalyn;

/// <summary>The offer of a bundle that also contains Dozu Voded, with the value of the bundle.</summary>
public sealed class PopupBundleOfferII : BundleOffer
{
    public Label CurrencyLabel2, valueLabel;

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
