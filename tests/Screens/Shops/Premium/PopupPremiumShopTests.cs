/*
 * Checks the premium shop: buying currency, marking special offers, opening chests and becoming a
 * VIP. It is reached directly or by answering yes to a question about missing gold or pet orbs,
 * and the tab it then shows depends on the missing currency and the membership. Purchases and
 * chests open popups above the shop, so the tests compare TopPopup to see which one is in front,
 * while Premium refers to the shop itself.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupPremiumShopTests : ShopTestBase
{
    static PopupPremiumShop Premium => PopupPremiumShop.Instance!;

    [Fact]
    public void Player_without_enough_gold_can_buy_more_in_the_premium_shop()
    {
        Game.UI.ShowNotEnoughGoldPopup();
        RunSeconds(AnimationSeconds);
        TapChild(PopupManager.activeOtherUI[^1], "containerBG/buttonYes");
        // Without a membership, the question about gold leads to the VIP offer first, so the gold
        // bundles need another tap on tab 1.
        Assert.Equal("VIP Membership", Premium.labelSubtitle.Text);
        TapChild(Premium.containerTabs.Object, "buttonTab1");
        var card = Premium.cmpStoreItems[0];
        int gold = Hero.currentGold;
        TapChild(card.Object, "buttonSelect");
        RunSeconds(1);
        Assert.Equal(gold + card.storeItem.value, Hero.currentGold);
        Assert.Equal("popupPurchaseComplete", TopPopup.Name);
        TapChild(TopPopup, "containerBG/buttonOkay");

        // The shop is in front again and reacts to taps.
        TapChild(Premium.containerTabs.Object, "buttonTab3");
        // Six offers show that the tap has reached the shop and switched the tab.
        Assert.Equal(6, Premium.cmpStoreItems.Count);
        PressBack();

        Game.UI.ShowNotEnoughPetOrbPopup();
        RunSeconds(AnimationSeconds);
        TapChild(PopupManager.activeOtherUI[^1], "containerBG/buttonYes");
        Assert.Contains(Premium.cmpStoreItems, offer => offer.storeItem.type == StorePurchaseType.PetOrbs);
    }

    [Fact]
    public void Only_offers_on_sale_and_recommended_offers_are_marked()
    {
        // Opened a first time only to learn the ids of the offers. The second opening below shows
        // the cards with the changed settings.
        PopupPremiumShop.Open(PopupPremiumShop.goldTab);
        int[] offers = [.. Premium.cmpStoreItems.Select(card => card.storeItem.id)];
        Game.ServerSettings.ActiveSale = new GameSale
        {
            Active = true, Amount = 0.5f, ItemIds = [offers[0]], TimeRemaining = TimeSpan.FromDays(1),
        };
        // Each mark gets a different offer, so a mark on the wrong card or on several cards fails
        // the comparison.
        Game.ServerSettings.Shop.bestValueIds = [offers[1]];
        Game.ServerSettings.Shop.mostPopularIds = [offers[2]];

        PopupPremiumShop.Open(PopupPremiumShop.goldTab);
        Assert.Equal([offers[0]], FindMarkedOffers(card => card.containerSale));
        Assert.Equal([offers[1]], FindMarkedOffers(card => card.containerBestValue));
        Assert.Equal([offers[2]], FindMarkedOffers(card => card.containerMostPopular));

        static IEnumerable<int> FindMarkedOffers(Func<CmpPremiumShopItem, SceneObject> getMark) =>
            Premium.cmpStoreItems.Where(card => getMark(card).IsActive).Select(card => card.storeItem.id);
    }

    [Fact]
    public void Free_chest_can_be_opened_only_once_per_waiting_time()
    {
        LootChestManager.NewFreeChest(isFirst: true);
        Open("popupPremiumShop");
        Tap("FreeChest");
        Assert.Equal("popupLootOpen", TopPopup.Name);
        // Opening the chest starts its waiting time. The second tap must therefore leave the shop
        // in front instead of opening the loot popup again.
        Assert.False(LootChestManager.CanOpenChest(Hero.freeChest));
        TestHelper.ClosePopups(above: "popupPremiumShop");
        Tap("FreeChest");
        Assert.Equal("popupPremiumShop", TopPopup.Name);
    }

    [Fact]
    public void New_VIP_can_open_the_VIP_chest_immediately_and_sees_the_gold_bundles_first()
    {
        Open("popupPremiumShop");
        TapChild(Premium.containerVIP, "buttonTry");

        // The VIP chest is available even if the player closes the shop while the animation for new VIPs is playing.
        RunSeconds(0.5f);
        // Half a second after the tap, the membership and the chest must already be granted, not
        // only at the end of the animation.
        Game.PopupM.RemoveActivePopup();
        Assert.True(Subscriptions.IsSubscribed && LootChestManager.CanOpenChest(Hero.vipChest));
        Open("popupPremiumShop");
        Assert.True(Premium.containerVIPPurchased.IsActive);

        // VIPs see the gold bundles first, since they have already bought the membership.
        Game.UI.ShowNotEnoughGoldPopup();
        RunSeconds(AnimationSeconds);
        TapChild(PopupManager.activeOtherUI[^1], "containerBG/buttonYes");
        Assert.Equal("Gold Bundles", Premium.labelSubtitle.Text);
    }

    [Fact]
    public void VIP_offer_disappears_when_the_player_becomes_a_VIP_after_tapping_the_VIP_chest()
    {
        Open("popupPremiumShop");
        Tap("VIPChest");
        // For a player who isn't a VIP, the chest leads to the offer with the try button. The
        // pauses let the popups open and close.
        RunSeconds(3);
        Tap("tryButton");
        RunSeconds(3);
        Assert.Equal("popupPremiumShop", TopPopup.Name);
        Assert.False(Premium.containerVIP.IsActive);
        Assert.True(Premium.containerVIPPurchased.IsActive);
    }
}
