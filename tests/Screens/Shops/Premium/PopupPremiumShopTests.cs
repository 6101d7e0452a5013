using Tormalyn;

namespace Tests.Screens;

public class PopupPremiumShopTests : ShopStage
{
    static PopupPremiumShop Premium => PopupPremiumShop.Instance!;

    [Fact]
    public void Who_lacks_gold_is_led_to_the_premium_shop_and_gets_some()
    {
        Game.UI.ShowNotEnoughGoldPopup();
        Seconds(Moment);
        TapIn(PopupManager.activeOtherUI[^1], "containerBG/buttonYes");
        Assert.Equal("VIP Membership", Premium.labelSubtitle.Text);
        TapIn(Premium.containerTabs.Object, "buttonTab1");
        var card = Premium.cmpStoreItems[0];
        int gold = Hero.currentGold;
        TapIn(card.Object, "buttonSelect");
        Seconds(1);
        Assert.Equal((gold + card.storeItem.value, "popupPurchaseComplete"), (Hero.currentGold, Top.Name));
        TapIn(Top, "containerBG/buttonOkay");
        // Nothing covers the shop any more.
        TapIn(Premium.containerTabs.Object, "buttonTab3");
        Assert.Equal(6, Premium.cmpStoreItems.Count);
        PressBack();

        Game.UI.ShowNotEnoughPetOrbPopup();
        Seconds(Moment);
        TapIn(PopupManager.activeOtherUI[^1], "containerBG/buttonYes");
        Assert.Contains(Premium.cmpStoreItems, offer => offer.storeItem.type == StorePurchaseType.PetOrbs);
    }

    [Fact]
    public void The_free_chest_opens_and_fills_up_again_and_a_VIP_gets_a_second_one()
    {
        LootChestManager.NewFreeChest(isFirst: true);
        Open("popupPremiumShop");
        Tap("FreeChest");
        Assert.Equal("popupLootOpen", Top.Name);
        Assert.False(LootChestManager.CanOpenChest(Hero.freeChest));
        Helping.ClosePopups(over: "popupPremiumShop");
        Tap("FreeChest");
        Assert.Equal("popupPremiumShop", Top.Name);

        TapIn(Premium.containerVIP, "buttonTry");
        // Whoever leaves during the celebration has his chest all the same.
        Seconds(0.5f);
        Game.PopupM.RemoveActivePopup();
        Assert.True(Subscriptions.IsSubscribed && LootChestManager.CanOpenChest(Hero.vipChest));
        Open("popupPremiumShop");
        Assert.True(Premium.containerVIPPurchased.IsActive);

        // That page has no gold for him.
        Game.UI.ShowNotEnoughGoldPopup();
        Seconds(Moment);
        TapIn(PopupManager.activeOtherUI[^1], "containerBG/buttonYes");
        Assert.Equal("Gold Bundles", Premium.labelSubtitle.Text);
    }

    [Fact]
    public void Who_becomes_a_VIP_by_way_of_the_chest_is_not_asked_again()
    {
        Open("popupPremiumShop");
        Tap("VIPChest");
        Seconds(3);
        Tap("tryButton");
        Seconds(3);
        Assert.Equal(("popupPremiumShop", false, true), (Top.Name, Premium.containerVIP.IsActive, Premium.containerVIPPurchased.IsActive));
    }
}
