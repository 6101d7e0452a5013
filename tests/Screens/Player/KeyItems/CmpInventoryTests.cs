/*
 * Checks the key item tab: missing items, switching an item on and off, upgrades and the
 * separation between heroes. The state is in two arrays of the hero, indexed by item: keyItems
 * holds the status, where 0 is missing, 1 is on and 2 is off, and keyItemLevels holds the level.
 * Tests fill these first and then call SelectKeyItem, which opens the tab and taps the item.
 */
using Tormalyn;

namespace Tests.Screens;

public class CmpInventoryTests : PanelPlayerTestBase
{
    static CmpInventory SelectKeyItem(int item)
    {
        var tab = OpenTab<CmpInventory>();
        // Finds the cell by the id of its item instead of its position, and throws unless exactly
        // one cell matches.
        Tap(tab.gridItems.Single(cell => cell.keyItemDef.id == item).buttonSelectKeyItem.Object);
        return tab;
    }

    static void GiveKeyItem(int item, int level = 1)
    {
        Hero.KeyItemInfo.keyItems[item] = 1;
        Hero.KeyItemInfo.keyItemLevels[item] = level;
    }

    [Fact]
    public void Missing_key_item_shows_where_to_find_it_and_has_no_buttons()
    {
        SetUpHero();
        var tab = SelectKeyItem(KeyItemId.EpicWallet);
        Assert.False(tab.buttonToggle.Object.IsActive);
        Assert.False(tab.containerUpgrade.Object.IsActive);
        Assert.True(tab.containerFind.Object.IsActive);
        Assert.Equal(Game.Data.keyItems.keyItemData[KeyItemId.EpicWallet].findText, tab.labelFind.Text);
        Assert.Equal("Key Items Found: 0/26", tab.labelCollected.Text);
    }

    [Fact]
    public void Owned_key_item_can_be_switched_off_and_on_again()
    {
        SetUpHero();
        GiveKeyItem(KeyItemId.PetWhistle);
        var tab = SelectKeyItem(KeyItemId.PetWhistle);
        Tap("buttonToggle");
        AssertWhistle(savedStatus: 2, buttonText: "off", isOn: false);
        Tap("buttonToggle");
        AssertWhistle(savedStatus: 1, buttonText: "on", isOn: true);

        // Compares the saved status, the button and the answer of KeyItemM, because each could be
        // out of step with the others.
        void AssertWhistle(int savedStatus, string buttonText, bool isOn)
        {
            Assert.Equal(savedStatus, Hero.KeyItemInfo.keyItems[KeyItemId.PetWhistle]);
            Assert.Equal(buttonText, tab.buttonToggle.label.Text);
            Assert.Equal(isOn, Game.KeyItemM.OwnedAndOn(KeyItemId.PetWhistle));
        }
    }

    [Theory]
    [InlineData(-1, 3)]
    [InlineData(0, 4)]
    public void Wallet_is_upgraded_only_if_the_hero_can_pay_the_full_price(int extraGold, int level)
    {
        SetUpHero();
        GiveKeyItem(KeyItemId.EpicWallet, 3);
        // The costs are indexed by the current level, so a wallet of level 3 pays costLevels[3] to
        // reach level 4.
        int price = Game.Data.keyItems.keyItemData[KeyItemId.EpicWallet].costLevels[3];
        Hero.currentGold = price + extraGold;
        var tab = SelectKeyItem(KeyItemId.EpicWallet);
        Assert.Equal(Invariant.Format(price), tab.buttonUpgrade.labelCost.Text);
        // The texts for the current and the next level must differ, or the player couldn't see
        // what the upgrade brings.
        Assert.NotEqual(tab.labelDesc.Text, tab.labelUpgrade.Text);
        Tap("buttonUpgrade");
        Assert.Equal(level, Hero.KeyItemInfo.keyItemLevels[KeyItemId.EpicWallet]);
        Assert.Equal(Invariant.Format(level), tab.labelLevel.Text);
        // The exact price leaves 0 gold. With one gold less nothing is taken, and a question
        // appears instead.
        Assert.Equal(extraGold < 0 ? price + extraGold : 0, Hero.currentGold);
        Assert.Equal(extraGold < 0, PopupManager.activeOtherUI.Count > 0);
    }

    [Fact]
    public void Each_hero_sees_only_his_own_key_items()
    {
        SetUpHero();
        GiveKeyItem(KeyItemId.PetWhistle);
        var tab = SelectKeyItem(KeyItemId.PetWhistle);
        // SetUpHero works on the current player, so the switch has to come first. The tab is
        // opened again to show the second hero, who must not see the whistle of the first.
        PlayerManager.SetCurrentPlayer(1);
        SetUpHero();
        tab = OpenTab<CmpInventory>();
        Assert.Equal("Key Items Found: 0/26", tab.labelCollected.Text);
        Assert.All(tab.gridItems, cell => Assert.Equal(Color.Black, cell.spriteFrame.Color));
    }
}
