/*
 * Buys from the merchants on the map, the premium shop and the shops for tickets and gold, and
 * compares the hero's belongings before and after. The constructor gives each test a hero with a
 * fixed level and enough gold. Shops open as popups, while questions and errors lie in
 * PopupManager.activeOtherUI, where the last entry is the newest. PopupPremiumShop.Instance is
 * read anew through Premium, so it also works after the shop has been reopened.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// Merchants on the map, the premium shop and the small shops for one kind of money.
public class OtherShopTests : ScreenStage
{
    const int belt = 93, potion = 0, barrier = 1;

    static PlayerDef Hero => PlayerManager.CurPlayer;
    static SceneObject Top => PopupManager.activePopup!;
    static PopupPremiumShop Premium => PopupPremiumShop.Instance!;

    public OtherShopTests()
    {
        // With all achievements marked as rewarded, no reward for one should disturb the exact
        // sums of gold below.
        for (int i = 0; i < Hero.achievementRewarded.Count; i++) Hero.achievementRewarded[i] = 1;
        (Hero.level, Hero.currentGold) = (60, 20_000);
        // The level was set directly, so the cached attributes have to be worked out again from
        // it.
        Game.PlayerM.CacheStaticAttribs();
    }

    /// Something of each kind, and whether the merchant has another one for him.
    static readonly (E.ShopItemTypes Kind, int Id, bool HasMore)[] goods =
    [
        (E.ShopItemTypes.Gear, belt, false), (E.ShopItemTypes.Item, potion, true), (E.ShopItemTypes.Spell, barrier, true), (E.ShopItemTypes.Pet, 1, false),
    ];

    [Fact]
    public void A_merchant_sells_things_of_any_kind_at_the_price_that_he_names()
    {
        var shop = Game.PopupM.Open<PopupItemShop>(E.PopupList.ItemShop)!;
        shop.Init(new MapShopInfo([.. goods.Select(row => new ShopItem(row.Kind, row.Id))], "", hideOwnedGearAndSpells: false));
        Seconds(Moment);
        for (int i = 0; i < goods.Length; i++)
        {
            TapIn(shop.gridItems[i].Object, "buttonSelect");
            var good = shop.SelectedBaseItemDef!;
            // Price, gold and ownership are read before the purchase, because buying changes what
            // they are compared with.
            int price = good.GetCost(), gold = Hero.currentGold;
            bool hadIt = good.GetIsOwned();
            Assert.Equal((good.name, Plain.Grouped(price)), (shop.labelName.Text, shop.buttonBuy.labelCost.Text));
            TapIn(shop.containerInfo, "buttonBuy");
            // The row is on both sides only to name the failing item in the message. The same goes
            // for the check of the buttons below.
            Assert.Equal((goods[i], gold - price), (goods[i], Hero.currentGold));
            // For the potion the number owned may prove the purchase, as it is an item to use up.
            Assert.True(!hadIt && (good.GetIsOwned() || Hero.ownedUseItems[potion] > 0));
            // Either the buy button or the sold-out label is visible, never both: the belt is sold
            // out after one, the potion isn't.
            Assert.Equal((goods[i], goods[i].HasMore, !goods[i].HasMore), (goods[i], shop.buttonBuy.Object.IsActive, shop.labelSoldOut.Object.IsActive));
        }
        // Bought gear is put on right away, not only owned.
        Assert.Contains(Hero.curGear, gear => gear?.id == belt);
    }

    [Fact]
    public void A_merchant_counts_the_room_that_his_own_gear_has_made()
    {
        const int mimicBox = 46;
        Hero.currentGold = 100_000;
        var shop = Game.PopupM.Open<PopupItemShop>(E.PopupList.ItemShop)!;
        shop.Init(new MapShopInfo([new(E.ShopItemTypes.Gear, mimicBox), new(E.ShopItemTypes.Item, potion)], "", hideOwnedGearAndSpells: false));
        Seconds(Moment);
        // Nothing is selected first, so the purchase relies on the shop opening with its first
        // item, the box, selected.
        TapIn(shop.containerInfo, "buttonBuy");
        TapIn(shop.gridItems[1].Object, "buttonSelect");
        // The hero has no potion yet but room for 8, and the shop must show this without being
        // reopened.
        Assert.Equal("QTY 0/8", shop.labelLevel.Text);
    }

    [Fact]
    public void Who_lacks_gold_is_led_to_the_premium_shop_and_gets_some()
    {
        Game.UI.ShowNotEnoughGoldPopup();
        Seconds(Moment);
        // Agreeing leads to the premium shop, which opens with the VIP membership and not with the
        // gold, so the test changes tabs.
        TapIn(PopupManager.activeOtherUI[^1], "containerBG/buttonYes");
        Assert.Equal("VIP Membership", Premium.labelSubtitle.Text);
        TapIn(Premium.containerTabs.Object, "buttonTab1");
        var card = Premium.cmpStoreItems[0];
        int gold = Hero.currentGold;
        TapIn(card.Object, "buttonSelect");
        Seconds(1);
        // The gold must grow by exactly the value on the card.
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
    public void Without_a_connection_nothing_is_given()
    {
        // The client is static, so the finally block restores it even if an assertion fails while
        // the connection is cut.
        var client = Web.Client;
        try
        {
            Web.Client = new Deaf();
            var shop = Open("popupTicketShop");
            TapIn(shop, "containerPopup/containerItems/containerItem0/buttonBuyGold");
            Seconds(6);
            Assert.Equal((0, "ERROR"), (Hero.currencyChallengeTickets, PopupManager.activeOtherUI[^1].Part<Label>("containerBG/labelTitle").Text));
            TapIn(PopupManager.activeOtherUI[^1], "containerBG/buttonNo");
            Web.Client = client;
            // The same button works once the client is back. Exactly 10 tickets show that the
            // failed attempt isn't made up for later.
            TapIn(shop, "containerPopup/containerItems/containerItem0/buttonBuyGold");
            Seconds(1);
            Assert.Equal(10, Hero.currencyChallengeTickets);
        }
        finally { Web.Client = client; }
    }

    [Fact]
    public void What_is_for_good_is_taken_once_for_all_heroes()
    {
        var shop = Open("popupGoldShop").Get<GoldShop>()!;
        var line = shop.cmpStoreItems[5];
        TapIn(line.Object, "buttonBuyGold");
        Seconds(1);
        while (Top != shop.Object) Game.PopupM.RemoveActivePopup();
        // The purchase is stored in the settings that all heroes share, not with the hero who
        // paid.
        Assert.True(SaveDataManager.Settings.purchaseDoubleXP);
        Assert.False(line.buyButton.Object.IsActive);
        Game.PopupM.RemoveActivePopup();
        // Another hero opens the shop and must find the same item without its buy button.
        Assert.False(Open("popupGoldShop", hero: 1).Get<GoldShop>()!.cmpStoreItems[5].buyButton.Object.IsActive);
    }

    [Fact]
    public void The_free_chest_opens_and_fills_up_again_and_a_VIP_gets_a_second_one()
    {
        // Sets up the free chest so that the first tap can open it, however the hero was created.
        LootChestManager.NewFreeChest(isFirst: true);
        Open("popupPremiumShop");
        Tap("FreeChest");
        Assert.Equal("popupLootOpen", Top.Name);
        Assert.False(LootChestManager.CanOpenChest(Hero.freeChest));
        while (Top.Name != "popupPremiumShop") Game.PopupM.RemoveActivePopup();
        Tap("FreeChest");
        // The chest is still filling up, so the second tap opens nothing and the shop stays on
        // top.
        Assert.Equal("popupPremiumShop", Top.Name);

        TapIn(Premium.containerVIP, "buttonTry");
        // Whoever leaves during the celebration has his chest all the same.
        Seconds(0.5f);
        // The popup is removed half a second after the tap, so the membership and the chest can't
        // depend on the end of the celebration.
        Game.PopupM.RemoveActivePopup();
        Assert.True(Subscriptions.IsSubscribed && LootChestManager.CanOpenChest(Hero.vipChest));
        Open("popupPremiumShop");
        Assert.True(Premium.containerVIPPurchased.IsActive);
    }

    [Fact]
    public void Who_becomes_a_VIP_by_way_of_the_chest_is_not_asked_again()
    {
        Open("popupPremiumShop");
        Tap("VIPChest");
        Seconds(3);
        Tap("tryButton");
        Seconds(3);
        // The shop stayed open behind the offer, so it has to switch from the offer to the
        // purchased view by itself.
        Assert.Equal(("popupPremiumShop", false, true), (Top.Name, Premium.containerVIP.IsActive, Premium.containerVIPPurchased.IsActive));
    }

    /// <summary>
    /// Plays a device without a connection: it reports that nothing is reachable and answers each
    /// call with a blank request, whatever the address or fields.
    /// </summary>
    sealed class Deaf : IWebClient
    {
        public bool IsReachable => false;
        public WebRequest Get(string address) => new();
        public WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields) => new();
        public WebRequest Ping(string address) => new();
    }
}
