/*
 * Connects resource paths with the popups and tiles of the shops, passing each as a lambda, so
 * that a tree is built when the lambda runs and not during registration.
 */
namespace Tormalyn.Content;

/// Where the hero spends what he has earned.
static class Shops
{
    /// <summary>
    /// Paths are plain strings, so the compiler doesn't notice when one no longer matches the code
    /// that asks for it.
    /// </summary>
    public static void Register()
    {
        Resources.Add("UI/Popups/popupGearShop", () => GearShop.Popup);
        Resources.Add("UI/Cmps/cmpShopGearIcon", () => GearShop.Tile);
        Resources.Add("UI/Popups/popupItems", () => ItemsShop.Popup);
        Resources.Add("UI/Cmps/cmpShopItemIcon", () => ItemsShop.Tile);
        Resources.Add("UI/Cmps/cmpUseInvItem", () => Cell.Template);
        Resources.Add("UI/Popups/popupItemShop", () => MerchantShop.Popup);
        Resources.Add("UI/Cmps/cmpShopIcon", () => MerchantShop.Tile);
        Resources.Add("UI/Popups/popupPremiumShop", () => PremiumShop.Popup);
        Resources.Add("UI/Cmps/cmpPremiumShopItem", () => PremiumShop.Card);
        Resources.Add("UI/Popups/popupGoldShop", () => MoneyShops.Gold);
        Resources.Add("UI/Popups/popupPetOrbShop", () => MoneyShops.PetOrbs);
        Resources.Add("UI/Popups/popupTicketShop", () => MoneyShops.Tickets);
    }
}
