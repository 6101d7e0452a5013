using Tormalyn;

namespace Tests.Progression;

public class BundleAndStoreTests : LootTestBase
{
    static void Take(int offer) => Game.StoreItemM.HandlePurchaseSucceded(Game.StoreItemM.GetDefById(offer));

    [Theory]
    [InlineData(1, 0, null), InlineData(4, 0, null), InlineData(5, 0, "Adventurer's Pack"),
        InlineData(100, 0, "Adventurer's Pack"), InlineData(101, 0, null)]
    [InlineData(1, 1, "Adventurer's Pack")]
    public void A_pack_is_offered_when_the_level_fits(int level, int legend, string? name)
    {
        (Hero.level, Hero.LegendInfo.legendLevel) = (level, legend);
        BundleManager.TryToApplyABundle();
        Assert.Equal(name, Hero.bundleOffer?.name);
        if (Hero.bundleOffer is { } offer) Assert.Equal(101 - level, BundleManager.LevelsLeftWithBundle(offer));
    }

    [Fact]
    public void A_pack_is_taken_once_by_each_hero()
    {
        Hero.level = 10;
        BundleManager.TryToApplyABundle();
        int gold = Hero.currentGold;
        Take(StoreItemId.StarterBundle);
        Assert.Equal((gold + 50_000, 10, true, 1), (Hero.currentGold, Hero.ownedUseItems[ItemId.Elixir],
            Hero.ownedGear[GearId.JadeEarrings], Hero.KeyItemInfo.keyItems[KeyItemId.ShieldOfFavor]));
        Assert.True(SaveDataManager.Settings.purchaseRemovedAds);
        BundleManager.TryToApplyABundle();
        Assert.Equal("Adventurer's Pack II", Hero.bundleOffer!.name);

        PlayerManager.SetCurrentPlayer(1);
        Hero.level = 10;
        BundleManager.TryToApplyABundle();
        Assert.Equal("Adventurer's Pack", Hero.bundleOffer!.name);
        PlayerManager.SetCurrentPlayer(0);
    }

    [Fact]
    public void A_bundle_gives_the_rest_when_its_items_make_no_sense()
    {
        Hero.currencyEpicCoins = 5;
        var bundle = new BundleDef { type = BundleType.Server, gold = 7, epicRunes = 2, UseItemIds =
            [ItemId.WarriorsDrink, ItemId.ManaPot], UseItemAmounts = [3], costType = E.Currency.Epic, cost = 6 };
        Assert.False(BundleManager.BuyBundle(bundle));
        bundle.cost = 5;
        Assert.True(BundleManager.BuyBundle(bundle));
        Assert.Equal((7, 0, 0, 2), (Hero.currentGold, Hero.currencyEpicCoins, Hero.ownedUseItems[ItemId.WarriorsDrink],
            RuneManager.GetTotalOwnedRuneCount()));
        Assert.Equal([0, 0, 0], Hero.purhchasedBundles);
    }

    [Fact]
    public void A_full_purse_stays_full()
    {
        List<Item> chest = [new() { type = E.LootItemTypes.Gold2500 }, new() { type = E.LootItemTypes.Epic75 }];
        foreach (var give in (Action[])
        [
            static () => BundleManager.RewardPlayer(BundleManager.bundleData[1]),
            () => LootChestManager.GivePlayerRewards(ref chest),
            static () => new CrusadeDef { reward = new() { type = RewardType.Gold, amount = 500 } }.RewardPlayer(),
        ])
        {
            Hero.currentGold = Hero.currencyEpicCoins = int.MaxValue;
            give();
            Assert.Equal((int.MaxValue, int.MaxValue), (Hero.currentGold, Hero.currencyEpicCoins));
        }
    }

    [Fact]
    public void A_sale_gives_more()
    {
        foreach (var (offer, more, amount) in new[] { (0, 0.5f, 15_000f), (0, 0.25f, 12_500), (6, 0.25f, 12), (1, 0.5f, 50_000) })
        {
            Game.ServerSettings.ActiveSale = new GameSale
            {
                Active = true, Amount = more, ItemIds = [0, 6],
                TimeRemaining = TimeSpan.FromHours(36) + TimeSpan.FromSeconds(Time.RealNow + 0.5),
            };
            Assert.Equal((amount, "36:00:00"),
                (Game.StoreItemM.GetSaleAmount(offer), Game.StoreItemM.GetSaleTimeLeft()));
        }
    }

    [Fact]
    public void An_offer_gives_what_it_says_and_is_counted()
    {
        foreach (var (offer, gold, coins, orbs, tickets) in new[]
        {
            (0, 10_000, 0, 0, 0), (22, 0, 500, 0, 0), (6, 0, 0, 10, 0), (10, 0, 0, 0, 10),
        })
        {
            (Hero.currentGold, Hero.currencyEpicCoins, Hero.PetInfo.petOrbs, Hero.currencyChallengeTickets) = (0, 0, 0, 0);
            Take(offer);
            Assert.Equal((gold, coins, orbs, tickets, 1),
                (Hero.currentGold, Hero.currencyEpicCoins, Hero.PetInfo.petOrbs, Hero.currencyChallengeTickets,
                    Game.StoreItemM.GetPurchaseCount(offer)));
        }
    }

    [Fact]
    public void Becoming_a_VIP_halves_what_is_left_to_wait_and_lasts()
    {
        LootChestManager.GiveNewChestOfTier(LootChestTier.LootChestTier1);
        AdvanceHours(0.5 / 60);
        Take(StoreItemId.Vip);
        Assert.True(Subscriptions.IsSubscribed);
        Assert.Equal(30.5, LootChestManager.GetTimeLeftOnChest(Hero.lootChests[0]).TotalMinutes, 0.01);
        Subscriptions.Init();
        Assert.True(Subscriptions.IsSubscribed);
    }
}
