/*
 * Checks timed loot chests from creation to payout: waiting time and price, the hero's slots, the
 * rolled items and what they add to the hero. The tests call the static members of
 * LootChestManager directly and read the results back from Hero and Game. RollRewards only picks
 * items, while GivePlayerRewards books a given list, so the limits on a roll and the effect of a
 * reward are tested apart. Game state such as the active event or the clock has to be set before
 * the call that depends on it.
 */
using Tormalyn;
using static Tormalyn.E.LootItemTypes;
using static Tormalyn.LootChestManager;
using Tier = Tormalyn.LootChestTier;

namespace Tests.Progression;

public class LootChestTests : LootTestBase
{
    [Fact]
    public void Opening_a_chest_early_costs_less_if_less_time_is_left()
    {
        // Price and fraction fall in step with the time left. A new tier 1 chest takes one hour
        // and costs 500, so after half an hour 250 remains. Tier 2 takes six hours: 5.9996 hours
        // leave about 1.4 seconds, which already cost 0 but still show "00:00:01" and keep the
        // chest closed. Tier 3 has no waiting time.
        foreach (var (tier, hours, fractionLeft, price, text) in new[]
        {
            (Tier.LootChestTier1, 0, 1f,   500, "01:00:00"), (Tier.LootChestTier1, 0.5,    0.5f, 250, "00:30:00"), (Tier.LootChestTier1, 1,  0, 0, ""),
            (Tier.LootChestTier2, 3, 0.5f, 750, "03:00:00"), (Tier.LootChestTier2, 5.9996, 0,    0,   "00:00:01"), (Tier.LootChestTier2, 99, 0, 0, ""),
            (Tier.LootChestTier3, 0, 0,    0,   ""),
        })
        {
            var chest = GetNewChestOfTier(tier);
            AdvanceHours(hours);
            // The third value ties both results together: a chest can be opened exactly when its
            // time text is empty.
            Assert.Equal((price, text, text == ""),
                (GetCurPrice(chest), GetTimeLeftString(chest, nothingAtZero: true), CanOpenChest(chest)));
            // GetPercentDone gives the fraction of time that is left, from 1 for a new chest down
            // to 0, not the part that is done.
            Assert.Equal(fractionLeft, GetPercentDone(chest), 0.0005f);
        }
    }

    [Fact]
    public void Setting_the_clock_back_never_makes_a_chest_wait_longer_than_its_full_time()
    {
        Assert.True(GiveNewChestOfTier(Tier.LootChestTier2));
        // The stored end is now a year and six hours away, which would be a fraction of 1461. The
        // expected value is 1, and six hours later the chest must be ready, so the wait counts
        // from the changed clock.
        AdvanceHours(-24 * 365);
        Assert.Equal(1, GetPercentDone(ChestAt(0)));
        AdvanceHours(6);
        Assert.True(HasChestToOpen);
        // The end time is stored as text. Text that is no time must leave the chest ready to open,
        // or it would block its slot.
        ChestAt(0)!.endTime = "soon";
        Assert.True(HasChestToOpen);
    }

    [Fact]
    public void Hero_has_three_chest_slots()
    {
        for (int i = 0; i < 3; i++) Assert.True(GiveNewChestOfTier(Tier.LootChestTier1));
        Assert.False(GiveNewChestOfTier(Tier.LootChestTier2));
        // With three chests GetEmptySlot gives 0, not a negative number, so callers can't
        // recognize a full list by a negative result.
        Assert.Equal((0, false, 0), (ChestSlotsAvailable, CanAquireNewChest, GetEmptySlot()));
        RemoveChestOfIndex(1);
        // Index 7 is outside the three slots. It must be ignored without an exception and without
        // freeing a second slot.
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
    public void Chest_contains_gold_and_Dozu_Voded_at_most_once_and_other_items_at_most_four_times()
    {
        Tier[] tiers = [Tier.LootChestTier1, Tier.LootChestTier2, Tier.LootChestTier3, Tier.LootSackTier1,
            Tier.LootSackTier4, Tier.IAPLootChestTier2];
        // Without the key no Dozu Voded is rolled, and the check for at most one would have
        // nothing to count.
        Game.KeyItemM.SetKeyItemStatus(KeyItemId.EpicKey, KeyItemStatus.On);
        foreach (var eventType in new[] { E.EventType.None, E.EventType.Christmas })
        {
            Game.ServerSettings.ActiveEvent = new EventSettings { EventType = eventType };
            // The event decides which tables are loaded, so a changed event has no effect on the
            // rolls until this call.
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
            // The range patterns depend on the order of the enum members, not on the numbers in
            // their names: Epic25 comes before Epic15. A member inserted between them would be
            // counted too.
            Assert.True(rewards.Count(item => item.type is >= Gold500 and <= Gold4000) <= 1);
            Assert.True(rewards.Count(item => item.type is >= Epic25 and <= Epic15) <= 1);
            // GuarenteedRandLegendary is an entry of the drop tables but no item that a hero can
            // get, so it must not be left in a roll.
            Assert.DoesNotContain(rewards, item => item.type is None or GuarenteedRandLegendary);
            if (tier == Tier.LootChestTier3)
            {
                Assert.Contains(rewards, item => randLegendaryTypes.Contains(item.type));
            }
        }
    }

    [Fact]
    public void Chests_contain_Dozu_Voded_only_if_the_hero_owns_the_Epic_Key()
    {
        Assert.False(HasFoundDozuVoded());
        // Off doesn't mean that the key is missing. This status is enough to make the items
        // appear, so owning the key counts, not switching it on.
        Game.KeyItemM.SetKeyItemStatus(KeyItemId.EpicKey, KeyItemStatus.Off);
        Assert.True(HasFoundDozuVoded());

        static bool HasFoundDozuVoded() => Enumerable.Range(0, 200)
            .Any(_ => RollRewards(Tier.LootChestTier2)!.Exists(item => item.type is >= Epic25 and <= Epic15));
    }

    [Fact]
    public void Hero_receives_all_rewards_of_a_chest_sorted_by_type()
    {
        int gold = Hero.currentGold;
        int epicCoins = Hero.currencyEpicCoins;
        int orbs = Hero.PetInfo.petOrbs;
        int tickets = Hero.currencyChallengeTickets;
        E.LootItemTypes[] types = [HPPotion, Gold2500, RuneEpic, Epic75, PetOrbs3, GearUnlock136,
            Tickets2, GiftPiece, RandTimedBuff, RandLegendary];
        // The amount of 3 matters for the potion, but not for items with a fixed value: the hero
        // gets 2500 gold, not 7500, and one gift piece.
        List<Item> rewards = [.. types.Select(type => new Item { type = type, amount = 3 })];
        // The list is passed by reference because it comes back sorted. The details follow the
        // sorted order, not the order above: index 7 belongs to the timed buff and index 8 to the
        // rune.
        object?[] details = GivePlayerRewards(ref rewards);

        Assert.Equal([Tickets2, PetOrbs3, GearUnlock136, Epic75, Gold2500, GiftPiece],
            rewards.Take(6).Select(item => item.type));
        Assert.Equal((gold + 2500, epicCoins + 75, orbs + 3, tickets + 2),
            (Hero.currentGold, Hero.currencyEpicCoins, Hero.PetInfo.petOrbs, Hero.currencyChallengeTickets));
        Assert.Equal((3, true, 1),
            (Hero.ownedUseItems[ItemId.HPPotion], Hero.ownedGear[GearId.HatOfSaintNick], Hero.giftPieces));
        Assert.Equal(1, Game.GearM.CreateLegendaryList().Count(gear => Hero.ownedGear[gear.id]));
        Assert.Same(Hero.inventoryRunes.Single(), details[8]);
        // The detail of a random buff is its offset from TimedBuff0, so adding both gives the type
        // of the item in the inventory.
        Assert.Equal(UseableItemType.TimedBuff0 + (int)details[7]!, Game.CurPlayerInv.items![0]!.itemType);
    }

    [Fact]
    public void Opening_a_chest_does_not_change_its_drop_table()
    {
        // The spread makes a copy. With a second reference to the same array the comparison would
        // pass even after a change.
        int[] before = [.. Game.curDropTables!.tables[13].chances];
        Assert.True(RewardPlayer(Tier.LootChestTier2));
        Assert.Equal(before, Game.curDropTables.tables[13].chances);
    }

    [Fact]
    public void Waiting_time_of_the_free_chest_comes_from_the_server_settings()
    {
        Game.ServerSettings.Misc.freeLootChestMinutesWait = 240;
        NewFreeChest(isFirst: false);
        Assert.Equal(4, GetTimeLeftOnChest(CurPlayerFreeChest).TotalHours);
    }

    /// <summary>
    /// The full times are 6 hours for the tier 2 chest and 6 minutes for the free chest; a VIP
    /// waits 3 of each. The subscription starts before the chests are created, so chests that are
    /// already waiting are not covered.
    /// </summary>
    [Theory]
    [InlineData(false, 6, 6), InlineData(true, 3, 3)]
    public void VIPs_wait_half_as_long_for_their_chests(bool isVIP, double chestHours, double freeMinutes)
    {
        if (isVIP) Subscriptions.SetCurrentActive("");
        var chest = GetNewChestOfTier(Tier.LootChestTier2);
        NewFreeChest(isFirst: false);
        Assert.Equal((chestHours, freeMinutes),
            (GetTimeLeftOnChest(chest).TotalHours, GetTimeLeftOnChest(CurPlayerFreeChest).TotalMinutes));
    }
}
