namespace Tormalyn;

/// <summary>
/// The bag for chests, pouches and buffs: one entry for each place, none where it is empty. It only ever gets larger.
/// The names of its fields are keys of saved games.
/// </summary>
public class UseItemInventory
{
    public List<UseableItem?>? items;

    public void InitInventory() => PlayerDef.EnsureCount(ref items, Game.ServerSettings.Misc.maxAmountOfUseableItemSlots);

    public int GetEmptySlots()
    {
        if (items is null) InitInventory();
        return items!.Count(item => item is null);
    }

    /// <summary>The first free place, whatever its name says.</summary>
    public int LastOpenSlot() => Math.Max(0, items!.IndexOf(null));

    public UseableItem? GetItemAtSlot(int index) => items!.ElementAtOrDefault(index);
    public bool HasNew => items?.Exists(item => item is { isNew: true }) == true;

    public void Organize() => items = [.. items!.OrderBy(item => item is null)];

    /// <summary>False, with a notice, when the bag is full.</summary>
    public bool AddItem(UseableItemType type)
    {
        if (GetEmptySlots() == 0)
        {
            Game.PopupM.ShowNotice("WARNING", "Careful, you have max usable inventory!");
            return false;
        }
        items![LastOpenSlot()] = new UseableItem(type);
        if (Array.Find(SaveDataManager.SaveData.Players, hero => hero.useItemInventory == this) is { } owner)
            owner.aquiredNewConsumables = true;
        LootChestManager.AquiredLoot(type);
        return true;
    }

    /// <summary>For what was won or paid for: a full bag gets one more place.</summary>
    public void AddItemEvenIfFull(UseableItemType type)
    {
        if (GetEmptySlots() == 0) items!.Add(null);
        AddItem(type);
    }

    /// <summary>False when nothing came of it, and then it stays in the bag.</summary>
    public bool HandleUse(UseableItem item)
    {
        if (item.itemType is UseableItemType.LootChestTier1 or UseableItemType.LootChestTier2)
            return LootChestManager.GiveNewChestOfTier((LootChestTier)item.itemType);
        if (item.itemType < UseableItemType.TimedBuff0) return LootChestManager.RewardPlayer((LootChestTier)item.itemType);
        var buff = TimedBuffManager.TimedBuffTypeFromItem(item);
        TimedBuffManager.AddTimedBuffOfType(buff);
        Game.ShowBuffActivation(buff);
        Game.UI.panelPlayer?.cmpHeader.TurnOnQuestNotif();
        return true;
    }

    public static string GetName(UseableItem? item) => Text(item, LootChest.DefValues.name, TimedBuff.DefValues.name);
    public static string GetDesc(UseableItem? item) => Text(item, LootChest.DefValues.desc, TimedBuff.DefValues.descPlusMins);
    public static string GetIcon(UseableItem? item) => Text(item, LootChest.DefValues.icon, TimedBuff.DefValues.icon);

    static string Text(UseableItem? item, LootChest.DefValues ofChest, TimedBuff.DefValues ofBuff) => item?.itemType switch
    {
        null or >= UseableItemType.COUNT => "",
        < UseableItemType.TimedBuff0 => LootChestManager.GetDefString((LootChestTier)item.itemType, ofChest),
        _ => TimedBuffManager.GetDefString(TimedBuffManager.TimedBuffTypeFromItem(item), ofBuff),
    };
}
