namespace Tormalyn;

public enum LootChestTier
{
    LootChestTier1, LootChestTier2, LootChestTier3, LootSackTier1, LootSackTier2, LootSackTier3, LootSackTier4,
    IAPLootChestTier1, IAPLootChestTier2, BonusBoxMini, BonusBoxMega, VIPChest, COUNT,
}

/// <summary>
/// A loot chest. For the chests of a hero, only the tier and the time at which the chest can be opened are set.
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
