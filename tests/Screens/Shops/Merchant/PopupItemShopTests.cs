/*
 * Checks the merchant's shop, whose goods are passed to Init after the popup has been opened.
 * ShopTestBase supplies a hero of level 60 with 20,000 gold. Both tests address tiles by their
 * position in the offered list, so gridItems must keep that order.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupItemShopTests : ShopTestBase
{
    /// <summary>One item of each kind, and whether the hero can buy another one.</summary>
    static readonly (E.ShopItemTypes Kind, int Id, bool HasMore)[] shopItems =
    [
        (E.ShopItemTypes.Gear, GearId.NinjaBelt, false),
        (E.ShopItemTypes.Item, ItemId.HPPotion, true),
        (E.ShopItemTypes.Spell, SpellId.MagicMissile, true),
        (E.ShopItemTypes.Pet, 1, false),
    ];

    [Fact]
    public void Merchant_sells_gear_items_spells_and_pets_at_the_displayed_price()
    {
        var shop = Game.PopupM.Open<PopupItemShop>(E.PopupList.ItemShop)!;
        var offered = shopItems.Select(row => new ShopItem(row.Kind, row.Id)).ToArray();
        // Owned gear and spells stay listed, so the tile at index i still belongs to shopItems[i]
        // after earlier purchases.
        shop.Init(new MapShopInfo(offered, "", hideOwnedGearAndSpells: false));
        RunSeconds(AnimationSeconds);
        HashSet<string> descriptions = [];
        for (int i = 0; i < shopItems.Length; i++)
        {
            TapChild(shop.gridItems[i].Object, "buttonSelect");
            var item = shop.SelectedBaseItemDef!;
            // Price, gold and ownership are read before the tap on the buy button, because the
            // purchase changes the last two.
            int price = item.GetCost();
            int gold = Hero.currentGold;
            bool wasOwned = item.GetIsOwned();
            Assert.Equal(item.name, shop.labelName.Text);
            // Add returns false for a text that is already in the set, which reveals a description
            // left over from the previous item.
            Assert.True(descriptions.Add(shop.labelDesc.Text), $"{item.name} has the description of another item.");
            Assert.Equal(Invariant.FormatWithCommas(price), shop.buttonBuy.labelCost.Text);
            TapChild(shop.containerInfo, "buttonBuy");
            Assert.Equal((shopItems[i], gold - price), (shopItems[i], Hero.currentGold));
            Assert.True(!wasOwned && (item.GetIsOwned() || Hero.ownedUseItems[ItemId.HPPotion] > 0));
            Assert.Equal((shopItems[i], shopItems[i].HasMore, !shopItems[i].HasMore),
                (shopItems[i], shop.buttonBuy.Object.IsActive, shop.labelSoldOut.Object.IsActive));
        }

        // Buying the belt has also equipped it.
        Assert.Contains(Hero.curGear, gear => gear?.id == GearId.NinjaBelt);
    }

    [Fact]
    public void Merchant_shows_the_new_item_limit_after_selling_gear_that_raises_it()
    {
        const int mimicBox = 46;
        Hero.currentGold = 100_000;
        var shop = Game.PopupM.Open<PopupItemShop>(E.PopupList.ItemShop)!;
        ShopItem[] offered = [new(E.ShopItemTypes.Gear, mimicBox), new(E.ShopItemTypes.Item, ItemId.HPPotion)];
        shop.Init(new MapShopInfo(offered, "", hideOwnedGearAndSpells: false));
        RunSeconds(AnimationSeconds);
        // The first item is selected from the start, so this buys the mimic box without tapping
        // its tile.
        TapChild(shop.containerInfo, "buttonBuy");
        TapChild(shop.gridItems[1].Object, "buttonSelect");
        // The level label shows the quantity for items. The limit of 8 must already include the
        // box, though the shop was opened before it was bought.
        Assert.Equal("QTY 0/8", shop.labelLevel.Text);
    }
}
