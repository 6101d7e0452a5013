namespace Tormalyn.Content;

/// Where the hero spends what he has earned.
static class Shops
{
    public static void Register()
    {
        Resources.Add("UI/Popups/popupGearShop", () => GearShop.Popup);
        Resources.Add("UI/Cmps/cmpShopGearIcon", () => GearShop.Tile);
        Resources.Add("UI/Popups/popupItems", () => ItemsShop.Popup);
        Resources.Add("UI/Cmps/cmpShopItemIcon", () => ItemsShop.Tile);
        Resources.Add("UI/Cmps/cmpUseInvItem", () => Cell.Template);
    }
}
