namespace Tormalyn.Content;

/// Where the hero spends what he has earned.
static class Shops
{
    public static void Register()
    {
        Resources.Add("UI/Popups/popupGearShop", () => GearShop.Popup);
        Resources.Add("UI/Cmps/cmpShopGearIcon", () => GearShop.Tile);
    }
}
