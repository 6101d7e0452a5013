namespace Tormalyn;

/// To the shop of rare things, at one of its shelves.
public sealed class ButtonGoPremiumShop : ButtonOvi
{
    public int tabIndex;

    public override void OnClick()
    {
        BulgeCallback = () => Game.Open<PopupPremiumShop>(E.PopupList.PremiumShop)?.Init(tabIndex);
        base.OnClick();
    }
}
