/*
 * Checks that one purchase closes the dungeon shop for good. The same shop object is shown twice,
 * so the second popup must learn of the purchase from it.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupDungeonShopTests : DungeonScreenTestBase
{
    [Fact]
    public void Dungeon_shop_sells_only_one_item_even_if_it_is_opened_again()
    {
        var shop = new DailyDungeonShop();
        shop.Reset();
        Hero.currentGold = 100000;
        // Read before buying, since the later checks expect exactly 100000 minus this price.
        int price = Game.UseItemM.GetItemById(shop.itemIds[2])!.cost;

        OpenShopAndSelectItem();
        TapChild(PopupManager.activePopup!, "container/parentShop/buttonBuy");
        CheckThatNothingElseCanBeBought();

        OpenShopAndSelectItem();
        CheckThatNothingElseCanBeBought();

        void OpenShopAndSelectItem()
        {
            PopupManager.ShowDungeonShop(shop);
            RunSeconds(AnimationSeconds);
            TapChild(PopupManager.activePopup!, "container/parentShop/parentItems/item2");
        }

        // Tapping item 1 must leave item 2 selected and change neither the gold nor the special
        // item. Ends by closing the popup, so the shop can be opened again.
        void CheckThatNothingElseCanBeBought()
        {
            var popup = PopupManager.activePopup!;
            Assert.False(popup.Get<TouchArea>("container/parentShop/buttonBuy").Enabled);
            TapChild(popup, "container/parentShop/parentItems/item1");
            Assert.Equal(2, popup.Get<PopupDungeonShop>()!.currentItemIndex);
            Assert.Equal(100000 - price, Hero.currentGold);
            Assert.Equal(shop.itemIds[2], Game.PlayerM.specialItemId);
            PressBack();
            Assert.Null(PopupManager.activePopup);
        }
    }
}
