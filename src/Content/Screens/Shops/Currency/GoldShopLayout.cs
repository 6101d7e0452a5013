namespace Tormalyn.Content;

/// Gold, and what is bought for good.
static class GoldShopLayout
{
    public static Node Popup => CurrencyShopLayout.Create<GoldShop>("popupGoldShop", "GOLD", "ribbon", adRewardType: 0, 0, 1, 2, 3, 4, 5, 9);
}
