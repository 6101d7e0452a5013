namespace Tormalyn;

/// <summary>Opens the premium shop with a certain tab. Does nothing if the shop is already open.</summary>
public sealed class ButtonGoPremiumShop : ButtonOvi
{
    public int tabIndex;

    public override void OnClick()
    {
        BulgeCallback = () =>
        {
            if (!PopupPremiumShop.Instance.Exists()) PopupPremiumShop.Open(tabIndex);
        };
        base.OnClick();
    }
}

public sealed class ButtonGoldShop : ButtonOvi
{
    public override void OnClick()
    {
        BulgeCallback = static () => PopupPremiumShop.Open(PopupPremiumShop.GoldOfferTab);
        base.OnClick();
    }
}
