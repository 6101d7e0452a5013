using Tormalyn;

namespace Tests.Screens;

public class CmpInventoryTests : PanelPlayerTestBase
{
    const int wallet = 0;
    const int whistle = 3;

    static CmpInventory Choose(int item)
    {
        var tab = OpenTab<CmpInventory>();
        Tap(tab.gridItems.Single(cell => cell.keyItemDef.id == item).buttonSelectKeyItem.Object);
        return tab;
    }

    static void Find(int item, int level = 1) => (Hero.KeyItemInfo.keyItems[item], Hero.KeyItemInfo.keyItemLevels[item]) = (1, level);

    [Fact]
    public void What_is_not_found_can_neither_be_switched_nor_raised_and_tells_where_it_is()
    {
        SetUpHero();
        var tab = Choose(wallet);
        Assert.Equal((false, false, true),
            (tab.buttonToggle.Object.IsActive, tab.containerUpgrade.Object.IsActive, tab.containerFind.Object.IsActive));
        Assert.Equal((Game.Data.keyItems.keyItemData[KeyItemId.EpicWallet].findText, "Key Items Found: 0/26"),
            (tab.labelFind.Text, tab.labelCollected.Text));
    }

    [Fact]
    public void A_switch_turns_an_item_off_and_on_again()
    {
        SetUpHero();
        Find(KeyItemId.PetWhistle);
        var tab = Choose(whistle);
        Tap("buttonToggle");
        Assert.Equal((2, "off", false),
            (Hero.KeyItemInfo.keyItems[KeyItemId.PetWhistle], tab.buttonToggle.label.Text, Game.KeyItemM.OwnedAndOn(KeyItemId.PetWhistle)));
        Tap("buttonToggle");
        Assert.Equal((1, "on", true),
            (Hero.KeyItemInfo.keyItems[KeyItemId.PetWhistle], tab.buttonToggle.label.Text, Game.KeyItemM.OwnedAndOn(KeyItemId.PetWhistle)));
    }

    [Theory]
    [InlineData(-1, 3)]
    [InlineData(0, 4)]
    public void The_wallet_grows_for_its_whole_price(int spare, int level)
    {
        SetUpHero();
        Find(KeyItemId.EpicWallet, 3);
        int price = Game.Data.keyItems.keyItemData[KeyItemId.EpicWallet].costLevels[3];
        Hero.currentGold = price + spare;
        var tab = Choose(wallet);
        Assert.Equal(Invariant.Format(price), tab.buttonUpgrade.labelCost.Text);
        Tap("buttonUpgrade");
        Assert.Equal((level, Invariant.Format(level)), (Hero.KeyItemInfo.keyItemLevels[KeyItemId.EpicWallet], tab.labelLevel.Text));
        Assert.Equal(spare < 0 ? price + spare : 0, Hero.currentGold);
        Assert.Equal(spare < 0, PopupManager.activeOtherUI.Count > 0);
    }

    [Fact]
    public void Another_hero_sees_his_own()
    {
        SetUpHero();
        Find(KeyItemId.PetWhistle);
        var tab = Choose(whistle);
        PlayerManager.SetCurrentPlayer(1);
        SetUpHero();
        tab = OpenTab<CmpInventory>();
        Assert.Equal("Key Items Found: 0/26", tab.labelCollected.Text);
        Assert.All(tab.gridItems, cell => Assert.Equal(Color.Black, cell.spriteFrame.Color));
    }
}
