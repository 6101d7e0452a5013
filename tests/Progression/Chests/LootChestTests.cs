using Tormalyn;
using static Tormalyn.E.LootItemTypes;
using static Tormalyn.LootChestManager;
using Tier = Tormalyn.LootChestTier;

namespace Tests.Progression;

public class LootChestTests : LootTestBase
{
    [Fact]
    public void Price_for_opening_a_chest_early_falls_with_the_remaining_time()
    {
        foreach (var (tier, hours, fractionLeft, price, text) in new[]
        {
            (Tier.LootChestTier1, 0, 1f,   500, "01:00:00"), (Tier.LootChestTier1, 0.5,    0.5f, 250, "00:30:00"), (Tier.LootChestTier1, 1,  0, 0, ""),
            (Tier.LootChestTier2, 3, 0.5f, 750, "03:00:00"), (Tier.LootChestTier2, 5.9996, 0,    0,   "00:00:01"), (Tier.LootChestTier2, 99, 0, 0, ""),
            (Tier.LootChestTier3, 0, 0,    0,   ""),
        })
        {
            var chest = GetNewChestOfTier(tier);
            AdvanceHours(hours);
            Assert.Equal((price, text, text == ""),
                (GetCurPrice(chest), GetTimeLeftString(chest, nothingAtZero: true), CanOpenChest(chest)));
            Assert.Equal(fractionLeft, GetPercentDone(chest), 0.0005f);
        }
    }

    [Fact]
    public void Chest_waits_at_most_its_full_time_after_the_clock_was_set_back()
    {
        Assert.True(GiveNewChestOfTier(Tier.LootChestTier2));
        AdvanceHours(-24 * 365);
        Assert.Equal(1, GetPercentDone(ChestAt(0)));
        AdvanceHours(6);
        Assert.True(HasChestToOpen);
        ChestAt(0)!.endTime = "soon";
        Assert.True(HasChestToOpen);
    }

    [Fact]
    public void Hero_has_three_chest_slots()
    {
        for (int i = 0; i < 3; i++) Assert.True(GiveNewChestOfTier(Tier.LootChestTier1));
        Assert.False(GiveNewChestOfTier(Tier.LootChestTier2));
        Assert.Equal((0, false, 0), (ChestSlotsAvailable, CanAquireNewChest, GetEmptySlot()));
        RemoveChestOfIndex(1);
        RemoveChestOfIndex(7);
        Assert.Equal((1, 1), (ChestSlotsAvailable, GetEmptySlot()));
    }

    [Fact]
    public void Short_chest_description_ends_after_the_first_sentence()
    {
        string commonChest = GetDefString(Tier.LootChestTier1, LootChest.DefValues.descMinusEnding);
        string vipChest = GetDefString(Tier.VIPChest, LootChest.DefValues.descMinusEnding);
        Assert.Equal(("Contains [00ff00]3-4[-] good items.", ""), (commonChest, vipChest));
    }

    [Fact]
    public void Chest_never_contains_gold_or_Dozu_Voded_twice_or_any_item_five_times()
    {
        Tier[] tiers = [Tier.LootChestTier1, Tier.LootChestTier2, Tier.LootChestTier3, Tier.LootSackTier1,
            Tier.LootSackTier4, Tier.IAPLootChestTier2];
        foreach (var eventType in new[] { E.EventType.None, E.EventType.Christmas })
        {
            Game.ServerSettings.ActiveEvent = new EventSettings { EventType = eventType };
            Game.LoadUpLootTables();
            for (int i = 0; i < 400; i++)
            {
                foreach (var tier in tiers) AssertValidRewards(tier);
            }
        }

        static void AssertValidRewards(Tier tier)
        {
            var rewards = RollRewards(tier)!;
            Assert.InRange(rewards.Count, GetDefInt(tier, LootChest.DefValues.rollsMin),
                GetDefInt(tier, LootChest.DefValues.rollsMax));
            Assert.All(rewards.GroupBy(item => item.type), equalItems => Assert.True(equalItems.Count() < 5));
            Assert.True(rewards.Count(item => item.type is >= Gold500 and <= Gold4000) <= 1);
            Assert.True(rewards.Count(item => item.type is >= Epic25 and <= Epic15) <= 1);
            Assert.DoesNotContain(rewards, item => item.type is None or GuarenteedRandLegendary);
            if (tier == Tier.LootChestTier3)
            {
                Assert.Contains(rewards, item => randLegendaryTypes.Contains(item.type));
            }
        }
    }

    [Fact]
    public void Chest_rewards_are_all_given_and_sorted_from_rare_to_common()
    {
        int gold = Hero.currentGold;
        int epicCoins = Hero.currencyEpicCoins;
        int orbs = Hero.PetInfo.petOrbs;
        int tickets = Hero.currencyChallengeTickets;
        E.LootItemTypes[] types = [HPPotion, Gold2500, RuneEpic, Epic75, PetOrbs3, GearUnlock136,
            Tickets2, GiftPiece, RandTimedBuff, RandLegendary];
        List<Item> rewards = [.. types.Select(type => new Item { type = type, amount = 3 })];
        object?[] details = GivePlayerRewards(ref rewards);

        Assert.Equal([Tickets2, PetOrbs3, GearUnlock136, Epic75, Gold2500, GiftPiece],
            rewards.Take(6).Select(item => item.type));
        Assert.Equal((gold + 2500, epicCoins + 75, orbs + 3, tickets + 2),
            (Hero.currentGold, Hero.currencyEpicCoins, Hero.PetInfo.petOrbs, Hero.currencyChallengeTickets));
        Assert.Equal((3, true, 1),
            (Hero.ownedUseItems[ItemId.HPPotion], Hero.ownedGear[GearId.HatOfSaintNick], Hero.giftPieces));
        Assert.Equal(1, Game.GearM.CreateLegendaryList().Count(gear => Hero.ownedGear[gear.id]));
        Assert.Same(Hero.inventoryRunes.Single(), details[8]);
        Assert.Equal(UseableItemType.TimedBuff0 + (int)details[7]!, Game.CurPlayerInv.items![0]!.itemType);
    }

    [Fact]
    public void Reward_is_added_even_if_the_inventory_is_full()
    {
        var inventory = Game.CurPlayerInv;
        while (inventory.GetEmptySlots() > 0) inventory.AddItem(UseableItemType.LootSackTier1);
        int slotCount = inventory.items!.Count;
        Assert.False(inventory.AddItem(UseableItemType.TimedBuff3));
        Assert.True(Game.Clock.isPaused);
        RunSeconds(0.5f);
        Finger.Tap("buttonNo");
        RunSeconds(1);
        Assert.False(Game.Clock.isPaused);

        List<Item> rewards = [new() { type = RandTimedBuff }];
        GivePlayerRewards(ref rewards);
        Assert.Equal((slotCount + 1, true),
            (inventory.items.Count, inventory.items[^1]!.itemType >= UseableItemType.TimedBuff0));
    }

    [Fact]
    public void Chest_stays_in_the_inventory_if_there_are_no_drop_tables()
    {
        Game.curDropTables = null;
        Assert.False(Game.CurPlayerInv.HandleUse(new UseableItem(UseableItemType.LootChestTier3)));
        Game.StoreItemM.AddOrUnlockItem(Game.StoreItemM.GetDefById(StoreItemId.EpicChest));
        Assert.Equal(UseableItemType.LootChestTier2, Game.CurPlayerInv.items![0]!.itemType);
    }

    [Fact]
    public void Opening_a_chest_does_not_change_its_drop_table()
    {
        int[] before = [.. Game.curDropTables!.tables[13].chances];
        Assert.True(RewardPlayer(Tier.LootChestTier2));
        Assert.Equal(before, Game.curDropTables.tables[13].chances);
    }

    [Fact]
    public void Inventory_moves_items_to_the_front_and_never_shrinks()
    {
        var inventory = Game.CurPlayerInv;
        UseableItem chest = new(UseableItemType.LootSackTier2), buff = new(UseableItemType.TimedBuff7);
        inventory.items = [chest, null, buff, null];
        inventory.Organize();
        Assert.Equal([chest, buff, null, null], inventory.items);
        inventory.InitInventory();
        Assert.Equal((32, 30), (inventory.items.Count, inventory.GetEmptySlots()));
        Game.ServerSettings.Misc.maxAmountOfUseableItemSlots = 8;
        inventory.InitInventory();
        Assert.Equal((32, "Medium Pouch", "Fortune Finder"),
            (inventory.items.Count, UseItemInventory.GetName(chest), UseItemInventory.GetName(buff)));
    }

    [Fact]
    public void Waiting_time_of_the_free_chest_comes_from_the_server_settings()
    {
        Game.ServerSettings.Misc.freeLootChestMinutesWait = 240;
        NewFreeChest(isFirst: false);
        Assert.Equal(4, GetTimeLeftOnChest(CurPlayerFreeChest).TotalHours);
    }

    [Theory]
    [InlineData(false, 6, 6), InlineData(true, 3, 3)]
    public void Chests_of_VIPs_wait_half_as_long(bool isVIP, double chestHours, double freeMinutes)
    {
        if (isVIP) Subscriptions.SetCurrentActive("");
        var chest = GetNewChestOfTier(Tier.LootChestTier2);
        NewFreeChest(isFirst: false);
        Assert.Equal((chestHours, freeMinutes),
            (GetTimeLeftOnChest(chest).TotalHours, GetTimeLeftOnChest(CurPlayerFreeChest).TotalMinutes));
    }
}
