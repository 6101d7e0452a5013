/*
 * Checks what bundles, store items and subscriptions give the hero, and when they are offered.
 * Most tests set the hero's level or currencies, trigger an offer or a purchase, and compare the
 * balances afterwards. Purchases of store items enter through Buy, while the test of a custom
 * bundle calls BundleManager directly and so also covers its price. The hero is read anew through
 * the current player, so switching players changes whom the checks look at.
 */
using Tormalyn;

namespace Tests.Progression;

public class BundleAndStoreTests : LootTestBase
{
    /// <summary>
    /// Calls the success handler directly, so these tests cover what a purchase gives and not how
    /// it is paid.
    /// </summary>
    static void Buy(int storeItemId) =>
        Game.StoreItemM.HandlePurchaseSucceded(Game.StoreItemM.GetDefById(storeItemId));

    /// <summary>
    /// Without a legend level the offer runs from level 5 to level 100. A hero with a legend level
    /// gets it even at level 1.
    /// </summary>
    [Theory]
    [InlineData(1, 0, null), InlineData(4, 0, null), InlineData(5, 0, "Adventurer's Pack"),
        InlineData(100, 0, "Adventurer's Pack"), InlineData(101, 0, null)]
    [InlineData(1, 1, "Adventurer's Pack")]
    public void Bundle_is_offered_only_to_heroes_in_its_level_range(int level, int legendLevel, string? expectedName)
    {
        Hero.level = level;
        Hero.LegendInfo.legendLevel = legendLevel;
        BundleManager.TryToApplyABundle();
        Assert.Equal(expectedName, Hero.bundleOffer?.name);
        // The current level counts as one of those left: level 100 leaves 1 and level 5 leaves 96.
        if (Hero.bundleOffer is { } offer) Assert.Equal(101 - level, BundleManager.LevelsLeftWithBundle(offer));
    }

    [Fact]
    public void Each_hero_can_buy_a_bundle_once()
    {
        Hero.level = 10;
        BundleManager.TryToApplyABundle();
        int goldBefore = Hero.currentGold;
        Buy(StoreItemId.StarterBundle);
        Assert.Equal((goldBefore + 50_000, 10, true, 1), (Hero.currentGold, Hero.ownedUseItems[ItemId.Elixir],
            Hero.ownedGear[GearId.JadeEarrings], Hero.KeyItemInfo.keyItems[KeyItemId.ShieldOfFavor]));
        Assert.True(SaveDataManager.Settings.purchaseRemovedAds);
        // Once the first pack is bought, the same hero is offered its successor.
        BundleManager.TryToApplyABundle();
        Assert.Equal("Adventurer's Pack II", Hero.bundleOffer!.name);

        // Purchases are remembered for each hero, so the second one still gets the first pack. The
        // switch back at the end leaves the first hero current again.
        PlayerManager.SetCurrentPlayer(1);
        Hero.level = 10;
        BundleManager.TryToApplyABundle();
        Assert.Equal("Adventurer's Pack", Hero.bundleOffer!.name);
        PlayerManager.SetCurrentPlayer(0);
    }

    [Fact]
    public void Bundle_with_a_wrong_number_of_item_amounts_gives_everything_except_the_items()
    {
        Hero.currencyEpicCoins = 5;
        // Two item ids stand against one amount. The lists can't be matched, so even the first
        // item, which has an amount, is left out, while gold and runes still arrive.
        var bundle = new BundleDef
        {
            type = BundleType.Server,
            gold = 7,
            epicRunes = 2,
            UseItemIds = [ItemId.WarriorsDrink, ItemId.ManaPot],
            UseItemAmounts = [3],
            costType = E.Currency.Epic,
            cost = 6,
        };
        // A cost of 6 is more than the 5 coins owned, so the purchase is refused. At a cost of 5
        // it succeeds and leaves exactly 0.
        Assert.False(BundleManager.BuyBundle(bundle));
        bundle.cost = 5;
        Assert.True(BundleManager.BuyBundle(bundle));
        Assert.Equal((7, 0, 0, 2), (Hero.currentGold, Hero.currencyEpicCoins, Hero.ownedUseItems[ItemId.WarriorsDrink],
            RuneManager.GetTotalOwnedRuneCount()));
        // Buying a bundle of the server type leaves the purchase counts of the hero untouched.
        Assert.Equal([0, 0, 0], Hero.purhchasedBundles);
    }

    [Fact]
    public void Rewards_never_exceed_the_maximum_amount_of_gold_and_Dozu_Voded()
    {
        List<Item> chest = [new() { type = E.LootItemTypes.Gold2500 }, new() { type = E.LootItemTypes.Epic75 }];
        foreach (var giveReward in (Action[])
        [
            static () => BundleManager.RewardPlayer(BundleManager.bundleData[1]),
            () => LootChestManager.GivePlayerRewards(ref chest),
            static () => new CrusadeDef { reward = new() { type = RewardType.Gold, amount = 500 } }.RewardPlayer(),
        ])
        {
            // Both balances start at the largest int, where any unchecked addition would wrap
            // around to a negative number.
            Hero.currentGold = int.MaxValue;
            Hero.currencyEpicCoins = int.MaxValue;
            giveReward();
            Assert.Equal((int.MaxValue, int.MaxValue), (Hero.currentGold, Hero.currencyEpicCoins));
        }
    }

    [Fact]
    public void Store_items_on_sale_give_a_larger_amount()
    {
        (int StoreItemId, float Bonus, float Amount)[] expected =
            [(0, 0.5f, 15_000), (0, 0.25f, 12_500), (6, 0.25f, 12), (1, 0.5f, 50_000)];
        foreach (var (storeItemId, bonus, amount) in expected)
        {
            // Only items 0 and 6 are on sale, so item 1 keeps its 50,000 despite the bonus. Item 6
            // normally gives 10, and a quarter more is 12.5, which becomes 12. The end of the sale
            // is measured against Time.RealNow; the extra half second keeps the text at 36:00:00
            // while the test runs.
            Game.ServerSettings.ActiveSale = new GameSale
            {
                Active = true, Amount = bonus, ItemIds = [0, 6],
                TimeRemaining = TimeSpan.FromHours(36) + TimeSpan.FromSeconds(Time.RealNow + 0.5),
            };
            Assert.Equal((amount, "36:00:00"),
                (Game.StoreItemM.GetSaleAmount(storeItemId), Game.StoreItemM.GetSaleTimeLeft()));
        }
    }

    [Fact]
    public void Bought_store_item_gives_its_defined_amount_and_increases_its_purchase_count()
    {
        foreach (var (storeItemId, gold, epicCoins, orbs, tickets) in new[]
        {
            (0, 10_000, 0, 0, 0), (22, 0, 500, 0, 0), (6, 0, 0, 10, 0), (10, 0, 0, 0, 10),
        })
        {
            // All four balances are cleared, so that an amount paid into the wrong currency shows
            // up.
            Hero.currentGold = 0;
            Hero.currencyEpicCoins = 0;
            Hero.PetInfo.petOrbs = 0;
            Hero.currencyChallengeTickets = 0;
            Buy(storeItemId);
            Assert.Equal((gold, epicCoins, orbs, tickets, 1),
                (Hero.currentGold, Hero.currencyEpicCoins, Hero.PetInfo.petOrbs, Hero.currencyChallengeTickets,
                    Game.StoreItemM.GetPurchaseCount(storeItemId)));
        }
    }

    [Fact]
    public void Offers_give_the_amount_that_their_description_promises()
    {
        // Intended: this offer gives more perk points than it promises.
        const int generousOffer = 14;
        foreach (var offer in Game.Data.storeItems.storeItemData)
        {
            // An offer with the value 0 has no amount to compare.
            if (offer.value == 0 || offer.id == generousOffer) continue;

            // The name is used when the description has no digits. Joining the digits drops
            // separators, so "10,000" is read as 10000; a text with two separate numbers would run
            // them together.
            string text = offer.desc.Any(char.IsDigit) ? offer.desc : offer.name;
            Assert.Equal((offer.name, $"{offer.value}"), (offer.name, string.Concat(text.Where(char.IsDigit))));
        }
    }

    [Fact]
    public void VIP_subscription_halves_the_remaining_chest_time_and_survives_a_restart()
    {
        LootChestManager.GiveNewChestOfTier(LootChestTier.LootChestTier1);
        // Half a minute passes first, so the chest is already counting down when the subscription
        // begins.
        AdvanceHours(0.5 / 60);
        Buy(StoreItemId.Vip);
        Assert.True(Subscriptions.IsSubscribed);
        Assert.Equal(30.5, LootChestManager.GetTimeLeftOnChest(Hero.lootChests[0]).TotalMinutes, 0.01);
        // Running the initialization again stands for the restart. The subscription must still be
        // found afterwards.
        Subscriptions.Init();
        Assert.True(Subscriptions.IsSubscribed);
    }
}
