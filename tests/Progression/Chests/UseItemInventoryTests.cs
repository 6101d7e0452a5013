/*
 * Covers the list of slots that holds usable items, where null marks an empty slot. AddItem
 * respects the number of slots, whereas a chest reward may extend the list. The other tests cover
 * who is notified, failed use, sorting and the slot count, which InitInventory takes from the
 * server settings.
 */
using Tormalyn;

namespace Tests.Progression;

/// <summary>Tests of the inventory of chests, pouches and buffs.</summary>
public class UseItemInventoryTests : LootTestBase
{
    [Fact]
    public void Chest_reward_is_added_even_if_the_inventory_is_full()
    {
        var inventory = Game.CurPlayerInv;
        while (inventory.GetEmptySlots() > 0) inventory.AddItem(UseableItemType.LootSackTier1);
        int slotCount = inventory.items!.Count;
        // A full inventory refuses the item and asks the player, which pauses the clock until the
        // question is answered with buttonNo.
        Assert.False(inventory.AddItem(UseableItemType.TimedBuff3));
        Assert.True(Game.Clock.isPaused);
        RunSeconds(0.5f);
        Finger.Tap("buttonNo");
        RunSeconds(1);
        Assert.False(Game.Clock.isPaused);

        List<Item> rewards = [new() { type = E.LootItemTypes.RandTimedBuff }];
        // This way of adding must not refuse or ask, as the reward would be lost. The list grows
        // by one slot and the buff is in the last one.
        LootChestManager.GivePlayerRewards(ref rewards);
        Assert.Equal((slotCount + 1, true),
            (inventory.items.Count, inventory.items[^1]!.itemType >= UseableItemType.TimedBuff0));
    }

    [Fact]
    public void Only_the_hero_who_gets_a_consumable_is_notified()
    {
        PlayerManager.GetPlayer(1).useItemInventory!.AddItem(UseableItemType.LootSackTier1);
        Assert.Equal([false, true, false], SaveDataManager.SaveData.Players.Select(hero => hero.aquiredNewConsumables));
    }

    [Fact]
    public void Chest_stays_in_the_inventory_if_there_are_no_drop_tables()
    {
        Game.curDropTables = null;
        // False tells the caller that the chest was not used up.
        Assert.False(Game.CurPlayerInv.HandleUse(new UseableItem(UseableItemType.LootChestTier3)));
        Game.StoreItemM.AddOrUnlockItem(Game.StoreItemM.GetDefById(StoreItemId.EpicChest));
        Assert.Equal(UseableItemType.LootChestTier2, Game.CurPlayerInv.items![0]!.itemType);
    }

    [Fact]
    public void Organizing_the_inventory_moves_its_empty_slots_to_the_end()
    {
        var inventory = Game.CurPlayerInv;
        UseableItem chest = new(UseableItemType.LootSackTier2), buff = new(UseableItemType.TimedBuff7);
        inventory.items = [chest, null, buff, null];
        inventory.Organize();
        // Only the gaps move: the chest stays ahead of the buff.
        Assert.Equal([chest, buff, null, null], inventory.items);
        Assert.Equal(("Medium Pouch", "Fortune Finder"),
            (UseItemInventory.GetName(chest), UseItemInventory.GetName(buff)));
    }

    [Fact]
    public void Inventory_keeps_its_slots_when_the_server_reduces_their_number()
    {
        var inventory = Game.CurPlayerInv;
        inventory.items = [new(UseableItemType.LootSackTier2), null];
        inventory.InitInventory();
        // InitInventory fills the list up with empty slots: one pouch in 32 slots leaves 31.
        Assert.Equal((32, 31), (inventory.items.Count, inventory.GetEmptySlots()));

        Game.ServerSettings.Misc.maxAmountOfUseableItemSlots = 8;
        inventory.InitInventory();
        // Cutting the list to 8 slots could delete items that the hero owns.
        Assert.Equal(32, inventory.items.Count);
    }
}
