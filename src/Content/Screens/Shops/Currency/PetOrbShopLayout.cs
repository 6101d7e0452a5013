namespace Tormalyn.Content;

/// <summary>The shop for Pet Orbs, with which the hero pays to raise the level of a pet.</summary>
static class PetOrbShopLayout
{
    public static Node Popup =>
        CurrencyShopLayout.Create<PetOrbShop>("popupPetOrbShop", "PET ORBS", "ribbon_blue", adRewardType: 2, 6, 7, 8);
}
