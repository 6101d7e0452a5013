namespace Tormalyn;

public enum LootChestTier
{
    LootChestTier1, LootChestTier2, LootChestTier3, LootSackTier1, LootSackTier2, LootSackTier3, LootSackTier4,
    IAPLootChestTier1, IAPLootChestTier2, BonusBoxMini, BonusBoxMega, VIPChest, COUNT,
}

/// <summary>
/// Either the definition of a tier of loot chests, or a chest that a hero owns. Owned chests only have a
/// <see cref="tier"/> and an <see cref="endTime"/>, which is when they can be opened.
/// </summary>
public class LootChest
{
    public enum DefValues
    {
        name, desc, descMinusEnding, rollsMin, rollsMax, hoursUnilOpenable, costAtMaxHours, RollAmount, icon,
    }

    public LootChestTier tier;
    public string? endTime;

    public string name, desc, icon;
    public int rollsMin, rollsMax, hoursUnilOpenable, costAtMaxHours;
}
