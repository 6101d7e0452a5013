namespace Tormalyn;

/// <summary>
/// A hero's inventory of chests, pouches and buffs. Each entry is a slot, and empty slots are null. The inventory never
/// shrinks. Its field names are keys in saved games.
/// </summary>
public class UseItemInventory
{
    public List<UseableItem?>? items;

    public bool HasNew => items?.Exists(item => item is { isNew: true }) == true;

    public void InitInventory()
    {
        int slotCount = Game.ServerSettings.Misc.maxAmountOfUseableItemSlots;
        PlayerDef.EnsureCount(ref items, slotCount);
    }

    public int GetEmptySlots()
    {
        if (items is null) InitInventory();
        return items!.Count(item => item is null);
    }

    /// <summary>
    /// Returns the index of the first empty slot (not the last, despite the name), or 0 if there is none.
    /// </summary>
    public int LastOpenSlot() => Math.Max(0, items!.IndexOf(null));

    public UseableItem? GetItemAtSlot(int index) => items!.ElementAtOrDefault(index);

    /// <summary>Moves all items to the front and the empty slots to the end.</summary>
    public void Organize() => items = [.. items!.OrderBy(item => item is null)];

    /// <summary>Adds an item. If the inventory is full, shows a notice and returns false.</summary>
    public bool AddItem(UseableItemType type)
    {
        if (GetEmptySlots() == 0)
        {
            Game.PopupM.ShowNotice("WARNING", "Careful, you have max usable inventory!");
            return false;
        }

        items![LastOpenSlot()] = new UseableItem(type);
        var owner = Array.Find(SaveDataManager.SaveData.Players, hero => hero.useItemInventory == this);
        if (owner is not null) owner.aquiredNewConsumables = true;
        LootChestManager.AquiredLoot(type);
        return true;
    }

    /// <summary>
    /// Adds an item, and a new slot for it if the inventory is full. Used for items that the player has won or paid
    /// for.
    /// </summary>
    public void AddItemEvenIfFull(UseableItemType type)
    {
        if (GetEmptySlots() == 0) items!.Add(null);
        AddItem(type);
    }

    /// <summary>
    /// Uses an item. Returns false if that isn't possible at the moment, so that the item has to stay in the inventory.
    /// </summary>
    public bool HandleUse(UseableItem item)
    {
        // Chests and pouches can be cast to LootChestTier, because they have the same values in both enums.

        // Common and epic chests have to wait in a chest slot before they can be opened.
        if (item.itemType is UseableItemType.LootChestTier1 or UseableItemType.LootChestTier2)
        {
            return LootChestManager.GiveNewChestOfTier((LootChestTier)item.itemType);
        }

        bool isChestOrPouch = item.itemType < UseableItemType.TimedBuff0;
        if (isChestOrPouch) return LootChestManager.RewardPlayer((LootChestTier)item.itemType);

        var buffType = TimedBuffManager.TimedBuffTypeFromItem(item);
        TimedBuffManager.AddTimedBuffOfType(buffType);
        Game.ShowBuffActivation(buffType);
        Game.UI.panelPlayer?.cmpHeader.TurnOnQuestNotif();
        return true;
    }

    public static string GetName(UseableItem? item) =>
        GetDefString(item, LootChest.DefValues.name, TimedBuff.DefValues.name);

    public static string GetDesc(UseableItem? item) =>
        GetDefString(item, LootChest.DefValues.desc, TimedBuff.DefValues.descPlusMins);

    public static string GetIcon(UseableItem? item) =>
        GetDefString(item, LootChest.DefValues.icon, TimedBuff.DefValues.icon);

    /// <summary>
    /// Returns a text from the item's definition: <paramref name="chestValue"/> if the item is a chest or pouch, or
    /// <paramref name="buffValue"/> if it is a buff.
    /// </summary>
    static string GetDefString(UseableItem? item, LootChest.DefValues chestValue, TimedBuff.DefValues buffValue) =>
        item?.itemType switch
        {
            null or >= UseableItemType.COUNT => "",
            < UseableItemType.TimedBuff0 => LootChestManager.GetDefString((LootChestTier)item.itemType, chestValue),
            _ => TimedBuffManager.GetDefString(TimedBuffManager.TimedBuffTypeFromItem(item), buffValue),
        };
}
