namespace Tormalyn;

/// What a merchant of the map sells.
public sealed class PopupItemShop : OviPopup
{
    public MapShopInfo? shopInfo;

    public void Init(MapShopInfo shopInfo) => this.shopInfo = shopInfo;
}
