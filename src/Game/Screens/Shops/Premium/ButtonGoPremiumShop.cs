namespace Tormalyn;

/// <summary>Leads to a tab of the premium shop, unless it is open.</summary>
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
