using Tormalyn;
using static Tormalyn.E.LootItemTypes;
using static Tormalyn.LootChestManager;
using Tier = Tormalyn.LootChestTier;

namespace Tests.Progression;

public class LootChestTests : LootTestBase
{
    [Fact]
    public void Waiting_makes_a_chest_cheaper()
    {
        foreach (var (tier, hours, left, price, shown) in new[]
        {
            (Tier.LootChestTier1, 0, 1f,   500, "01:00:00"), (Tier.LootChestTier1, 0.5,    0.5f, 250, "00:30:00"), (Tier.LootChestTier1, 1,  0, 0, ""),
            (Tier.LootChestTier2, 3, 0.5f, 750, "03:00:00"), (Tier.LootChestTier2, 5.9996, 0,    0,   "00:00:01"), (Tier.LootChestTier2, 99, 0, 0, ""),
            (Tier.LootChestTier3, 0, 0,    0,   ""),
        })
        {
            var chest = GetNewChestOfTier(tier);
            AdvanceHours(hours);
            Assert.Equal((price, shown, shown == ""),
                (GetCurPrice(chest), GetTimeLeftString(chest, nothingAtZero: true), CanOpenChest(chest)));
            Assert.Equal(left, GetPercentDone(chest), 0.0005f);
        }
    }

    [Fact]
    public void A_clock_that_was_put_back_costs_no_more_than_one_wait()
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
    public void There_are_three_places_for_chests()
    {
        for (int i = 0; i < 3; i++) Assert.True(GiveNewChestOfTier(Tier.LootChestTier1));
        Assert.False(GiveNewChestOfTier(Tier.LootChestTier2));
        Assert.Equal((0, false, 0), (ChestSlotsAvailable, CanAquireNewChest, GetEmptySlot()));
        RemoveChestOfIndex(1);
        RemoveChestOfIndex(7);
        Assert.Equal((1, 1), (ChestSlotsAvailable, GetEmptySlot()));
    }

    [Fact]
    public void The_short_text_ends_with_its_first_sentence() => Assert.Equal(("Contains [00ff00]3-4[-] good items.", ""),
        (GetDefString(Tier.LootChestTier1, LootChest.DefValues.descMinusEnding),
            GetDefString(Tier.VIPChest, LootChest.DefValues.descMinusEnding)));

    [Fact]
    public void Nothing_comes_twice_that_should_come_once_and_nothing_five_times()
    {
        foreach (bool isFestive in new[] { false, true })
        {
            Game.ServerSettings.ActiveEvent = new EventSettings { EventType = isFestive ? E.EventType.Christmas : E.EventType.None };
            Game.LoadUpLootTables();
            for (int i = 0; i < 400; i++)
                foreach (var tier in new[] { Tier.LootChestTier1, Tier.LootChestTier2, Tier.LootChestTier3, Tier.LootSackTier1,
                    Tier.LootSackTier4, Tier.IAPLootChestTier2 })
                {
                    var rewards = RollRewards(tier)!;
                    Assert.InRange(rewards.Count, GetDefInt(tier, LootChest.DefValues.rollsMin),
                        GetDefInt(tier, LootChest.DefValues.rollsMax));
                    Assert.All(rewards.GroupBy(item => item.type), same => Assert.True(same.Count() < 5));
                    Assert.True(rewards.Count(item => item.type is >= Gold500 and <= Gold4000) <= 1);
                    Assert.True(rewards.Count(item => item.type is >= Epic25 and <= Epic15) <= 1);
                    Assert.DoesNotContain(rewards, item => item.type is None or GuarenteedRandLegendary);
                    if (tier == Tier.LootChestTier3) Assert.Contains(rewards, item => randLegendaryTypes.Contains(item.type));
                }
        }
    }

    [Fact]
    public void The_most_precious_comes_first_and_everything_arrives()
    {
        var (gold, coins, orbs, tickets) = (Hero.currentGold, Hero.currencyEpicCoins, Hero.PetInfo.petOrbs, Hero.currencyChallengeTickets);
        E.LootItemTypes[] drawn = [HPPotion, Gold2500, RuneEpic, Epic75, PetOrbs3, GearUnlock136,
            Tickets2, GiftPiece, RandTimedBuff, RandLegendary];
        List<Item> rewards = [.. drawn.Select(type => new Item { type = type, amount = 3 })];
        object?[] extra = GivePlayerRewards(ref rewards);

        Assert.Equal([Tickets2, PetOrbs3, GearUnlock136, Epic75, Gold2500, GiftPiece], rewards.Take(6).Select(item => item.type));
        Assert.Equal((gold + 2500, coins + 75, orbs + 3, tickets + 2),
            (Hero.currentGold, Hero.currencyEpicCoins, Hero.PetInfo.petOrbs, Hero.currencyChallengeTickets));
        Assert.Equal((3, true, 1), (Hero.ownedUseItems[ItemId.HPPotion], Hero.ownedGear[GearId.HatOfSaintNick], Hero.giftPieces));
        Assert.Equal(1, Game.GearM.CreateLegendaryList().Count(gear => Hero.ownedGear[gear.id]));
        Assert.Same(Hero.inventoryRunes.Single(), extra[8]);
        Assert.Equal(UseableItemType.TimedBuff0 + (int)extra[7]!, Game.CurPlayerInv.items![0]!.itemType);
    }

    [Fact]
    public void A_full_bag_loses_nothing_that_was_won()
    {
        var bag = Game.CurPlayerInv;
        while (bag.GetEmptySlots() > 0) bag.AddItem(UseableItemType.LootSackTier1);
        int places = bag.items!.Count;
        Assert.False(bag.AddItem(UseableItemType.TimedBuff3));
        Assert.True(Game.Clock.isPaused);
        RunSeconds(0.5f);
        Finger.Tap("buttonNo");
        RunSeconds(1);
        Assert.False(Game.Clock.isPaused);

        List<Item> rewards = [new() { type = RandTimedBuff }];
        GivePlayerRewards(ref rewards);
        Assert.Equal((places + 1, true), (bag.items.Count, bag.items[^1]!.itemType >= UseableItemType.TimedBuff0));
    }

    [Fact]
    public void A_chest_of_which_nobody_knows_the_contents_is_kept()
    {
        Game.curDropTables = null;
        Assert.False(Game.CurPlayerInv.HandleUse(new UseableItem(UseableItemType.LootChestTier3)));
        Game.StoreItemM.AddOrUnlockItem(Game.StoreItemM.GetDefById(StoreItemId.EpicChest));
        Assert.Equal(UseableItemType.LootChestTier2, Game.CurPlayerInv.items![0]!.itemType);
    }

    [Fact]
    public void Opening_a_chest_leaves_its_table_as_it_was()
    {
        int[] before = [.. Game.curDropTables!.tables[13].chances];
        Assert.True(RewardPlayer(Tier.LootChestTier2));
        Assert.Equal(before, Game.curDropTables.tables[13].chances);
    }

    [Fact]
    public void The_bag_keeps_order_and_only_grows()
    {
        var bag = Game.CurPlayerInv;
        UseableItem chest = new(UseableItemType.LootSackTier2), buff = new(UseableItemType.TimedBuff7);
        bag.items = [chest, null, buff, null];
        bag.Organize();
        Assert.Equal([chest, buff, null, null], bag.items);
        bag.InitInventory();
        Assert.Equal((32, 30), (bag.items.Count, bag.GetEmptySlots()));
        Game.ServerSettings.Misc.maxAmountOfUseableItemSlots = 8;
        bag.InitInventory();
        Assert.Equal((32, "Medium Pouch", "Fortune Finder"),
            (bag.items.Count, UseItemInventory.GetName(chest), UseItemInventory.GetName(buff)));
    }

    [Fact]
    public void The_free_chest_waits_as_long_as_the_settings_say()
    {
        Game.ServerSettings.Misc.freeLootChestMinutesWait = 240;
        NewFreeChest(isFirst: false);
        Assert.Equal(4, GetTimeLeftOnChest(CurPlayerFreeChest).TotalHours);
    }

    [Theory]
    [InlineData(false, 6, 6), InlineData(true, 3, 3)]
    public void VIPs_wait_half_as_long(bool isVIP, double chestHours, double freeMinutes)
    {
        if (isVIP) Subscriptions.SetCurrentActive("");
        var chest = GetNewChestOfTier(Tier.LootChestTier2);
        NewFreeChest(isFirst: false);
        Assert.Equal((chestHours, freeMinutes),
            (GetTimeLeftOnChest(chest).TotalHours, GetTimeLeftOnChest(CurPlayerFreeChest).TotalMinutes));
    }
}
