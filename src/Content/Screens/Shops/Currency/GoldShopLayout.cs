namespace Tormalyn.Content;

/// <summary>The shop for gold and permanent upgrades.</summary>
static class GoldShopLayout
{
    public static Node Popup =>
        CurrencyShopLayout.Create<GoldShop>("popupGoldShop", "GOLD", "ribbon", adRewardType: 0, 0, 1, 2, 3, 4, 5, 9);
}
