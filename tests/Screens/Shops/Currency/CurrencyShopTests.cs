/*
 * Tests the shops for gold, tickets and pet orbs: failed and successful purchases, the amounts on
 * the labels and an upgrade that is shared by the heroes. The connection is simulated by
 * exchanging the static Web.Client for an OfflineClient, so that test has to put the original
 * client back.
 */
using Tormalyn;

namespace Tests.Screens;

public class CurrencyShopTests : ShopTestBase
{
    [Fact]
    public void Purchase_without_a_connection_shows_an_error_and_gives_the_hero_nothing()
    {
        var client = Web.Client;
        try
        {
            Web.Client = new OfflineClient();
            var shop = Open("popupTicketShop");
            TapChild(shop, "containerPopup/containerItems/containerItem0/buttonBuyGold");
            RunSeconds(6);
            Assert.Equal(0, Hero.currencyChallengeTickets);
            // The error isn't the active popup but the last entry of activeOtherUI, and it has to
            // be closed before the shop can be used again.
            Assert.Equal("ERROR", PopupManager.activeOtherUI[^1].Get<Label>("containerBG/labelTitle").Text);
            TapChild(PopupManager.activeOtherUI[^1], "containerBG/buttonNo");
            // The same button works once the connection is back, so the failed attempt hasn't
            // blocked the offer.
            Web.Client = client;
            TapChild(shop, "containerPopup/containerItems/containerItem0/buttonBuyGold");
            RunSeconds(1);
            Assert.Equal(10, Hero.currencyChallengeTickets);
        }
        finally
        {
            // Also runs if an assertion fails. Otherwise later tests would be left without a
            // connection.
            Web.Client = client;
        }
    }

    [Theory, InlineData("popupGoldShop"), InlineData("popupTicketShop"), InlineData("popupPetOrbShop")]
    public void Each_offer_shows_how_much_the_hero_gets(string name)
    {
        var offers = Open(name).All<CmpStoreItem>().Where(offer => offer.storeItemDef.value > 0).ToArray();
        // Assert.All passes on an empty list, so this makes sure that there are offers to check.
        Assert.True(offers.Length > 1);
        Assert.All(offers, offer =>
            Assert.Contains(Invariant.FormatWithCommas(offer.storeItemDef.value), offer.labelDesc.Text));
    }

    [Fact]
    public void Permanent_upgrade_applies_to_all_heroes_and_can_be_bought_only_once()
    {
        var shop = Open("popupGoldShop").Get<GoldShop>()!;
        var upgradeRow = shop.cmpStoreItems[5];
        TapChild(upgradeRow.Object, "buttonBuyGold");
        RunSeconds(1);
        TestHelper.ClosePopups(above: shop.Object.Name);
        // The upgrade is stored in the common settings and not with the hero, which is why the
        // shop of hero 1 hides the button too.
        Assert.True(SaveDataManager.Settings.purchaseDoubleXP);
        Assert.False(upgradeRow.buyButton.Object.IsActive);
        Assert.NotEqual("", upgradeRow.labelDesc.Text);

        Game.PopupM.RemoveActivePopup();
        var shopOfOtherHero = Open("popupGoldShop", hero: 1).Get<GoldShop>()!;
        Assert.False(shopOfOtherHero.cmpStoreItems[5].buyButton.Object.IsActive);
    }

    /// <summary>
    /// Reports that nothing can be reached and answers with a new WebRequest that takes over
    /// neither the address nor the fields.
    /// </summary>
    sealed class OfflineClient : IWebClient
    {
        public bool IsReachable => false;
        public WebRequest Get(string address) => new();
        public WebRequest Post(string address, IReadOnlyList<(string Name, string Value)> fields) => new();
        public WebRequest Ping(string address) => new();
    }
}
