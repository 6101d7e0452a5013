namespace Tormalyn;

/// <summary>Constants for the ids in <see cref="StoreItemData"/>, with the names of the rows.</summary>
public static class StoreItemId
{
    public const int
        RemoveAds = 4, DoubleXP = 5, PetOrbSm = 6, DoubleDozuVoded = 9, X2PerkPoints = 13, StarterBundle = 27,
        EpicChest = 29, BoostBundle = 30, AdventurersPackII = 31, AdventurersPackIII = 32, Vip = 35;
}
