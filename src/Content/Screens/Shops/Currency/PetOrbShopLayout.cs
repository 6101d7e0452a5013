namespace Tormalyn.Content;

/// <summary>Orbs that lead pets to their next level.</summary>
static class PetOrbShopLayout
{
    public static Node Popup => CurrencyShopLayout.Create<PetOrbShop>("popupPetOrbShop", "PET ORBS", "ribbon_blue", adRewardType: 2, 6, 7, 8);
}
