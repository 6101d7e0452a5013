namespace Tormalyn.Content;

/// Orbs that lead pets to their next level.
static class PetOrbShopLayout
{
    public static Node Popup => CurrencyShopLayout.Create<PetOrbShop>("popupPetOrbShop", "PET ORBS", "ribbon_blue", adRewardType: 2, 6, 7, 8);
}
