namespace Tormalyn;

public enum UseableItemType
{
    LootChestTier1, LootChestTier2, LootChestTier3, LootSackTier1, LootSackTier2, LootSackTier3, LootSackTier4,
    TimedBuff0, TimedBuff1, TimedBuff2, TimedBuff3, TimedBuff4, TimedBuff5, TimedBuff6, TimedBuff7, COUNT,
}

/// <summary>A chest, a pouch or a buff in the hero's inventory.</summary>
public class UseableItem(UseableItemType itemType)
{
    public UseableItemType itemType = itemType;
    public bool isNew = true;

    public UseableItem() : this(0) { }
}
