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
        int price = Game.UseItemM.GetItemById(shop.itemIds[2])!.cost;
        for (int visit = 0; visit < 2; visit++)
        {
            PopupManager.ShowDungeonShop(shop);
            RunSeconds(AnimationSeconds);
            var popup = PopupManager.activePopup!;
            TapChild(popup, "container/parentShop/parentItems/item2");
            if (visit == 0) TapChild(popup, "container/parentShop/buttonBuy");
            Assert.False(popup.Get<TouchArea>("container/parentShop/buttonBuy").Enabled);
            TapChild(popup, "container/parentShop/parentItems/item1");
            Assert.Equal((2, 100000 - price, shop.itemIds[2]),
                (popup.Get<PopupDungeonShop>()!.currentItemIndex, Hero.currentGold, Game.PlayerM.specialItemId));
            PressBack();
            Assert.Null(PopupManager.activePopup);
        }
    }
}
