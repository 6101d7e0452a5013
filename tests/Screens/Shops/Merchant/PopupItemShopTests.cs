using Tormalyn;

namespace Tests.Screens;

public class PopupItemShopTests : ShopStage
{
    const int belt = 93, potion = 0, barrier = 1;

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
            int price = good.GetCost(), gold = Hero.currentGold;
            bool hadIt = good.GetIsOwned();
            Assert.Equal((good.name, Plain.Grouped(price)), (shop.labelName.Text, shop.buttonBuy.labelCost.Text));
            TapIn(shop.containerInfo, "buttonBuy");
            Assert.Equal((goods[i], gold - price), (goods[i], Hero.currentGold));
            Assert.True(!hadIt && (good.GetIsOwned() || Hero.ownedUseItems[ItemId.HPPotion] > 0));
            Assert.Equal((goods[i], goods[i].HasMore, !goods[i].HasMore),
                (goods[i], shop.buttonBuy.Object.IsActive, shop.labelSoldOut.Object.IsActive));
        }
        Assert.Contains(Hero.curGear, gear => gear?.id == GearId.NinjaBelt);
    }

    [Fact]
    public void A_merchant_counts_the_room_that_his_own_gear_has_made()
    {
        const int mimicBox = 46;
        Hero.currentGold = 100_000;
        var shop = Game.PopupM.Open<PopupItemShop>(E.PopupList.ItemShop)!;
        shop.Init(new MapShopInfo([new(E.ShopItemTypes.Gear, mimicBox), new(E.ShopItemTypes.Item, potion)],
            "", hideOwnedGearAndSpells: false));
        Seconds(Moment);
        TapIn(shop.containerInfo, "buttonBuy");
        TapIn(shop.gridItems[1].Object, "buttonSelect");
        Assert.Equal("QTY 0/8", shop.labelLevel.Text);
    }
}
