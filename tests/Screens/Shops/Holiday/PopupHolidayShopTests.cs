/*
 * Checks buying, equipping and upgrading in the holiday shop. Each test starts with OpenShop,
 * which sets the hero's coins, gift pieces and sword level before it shows the popup, and returns
 * that popup. SelectItem picks a row by its position, and the buttons under Main/Info then act on
 * the selected item. The legendary sword has its own button and is paid for with gift pieces
 * instead of coins.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>The shop that sells items for Dozu Voded, and a legendary sword for gift pieces.</summary>
public class PopupHolidayShopTests : ScreenTestBase
{
    static PopupHolidayShop OpenShop(int coins = 0, int pieces = 0, int level = 0)
    {
        PlayerManager.SetCurrentPlayer(0);
        Game.PlayerM.CacheStaticAttribs();
        Hero.currencyEpicCoins = coins;
        Hero.giftPieces = pieces;
        Hero.legendaryGearLevels[GearId.GingerSword] = level;
        // Ownership follows from the level, so a sword at level 0 is still locked.
        Hero.ownedGear[GearId.GingerSword] = level > 0;
        PopupManager.ShowHolidayShop();
        RunSeconds(2);
        return PopupManager.activePopup!.Get<PopupHolidayShop>()!;
    }

    static void SelectItem(PopupHolidayShop shop, int row) => TapChild(shop.cmpListItems[row].go, "Button");

    [Fact]
    public void Holiday_gear_costs_Dozu_Voded_and_can_be_equipped()
    {
        var shop = OpenShop(coins: 3060);
        // No row is tapped first, because the shop opens with the ornament bomb selected. It costs
        // 50, so 3060 becomes 3010, and the hat for 3000 then leaves 10.
        TapChild(shop.Object, "Main/Info/Buy");
        Assert.Equal(3010, Hero.currencyEpicCoins);
        Assert.Equal(1, Hero.ownedUseItems[ItemId.OrnamentBomb]);
        SelectItem(shop, 2);
        Assert.Equal("Hat of Saint Nick", shop.ItemTitle.Text);
        Assert.Equal("3000", shop.Buy_label.Text);
        TapChild(shop.Object, "Main/Info/Buy");
        RunSeconds(1);
        Assert.Equal(10, Hero.currencyEpicCoins);
        Assert.True(Hero.ownedGear[GearId.HatOfSaintNick]);
        Assert.False(shop.Buy.Object.IsActive);
        TapChild(shop.Object, "Main/Info/Equip");
        Assert.Equal(GearId.HatOfSaintNick, Hero.curGear[3]?.id);
        Assert.False(shop.Equip.Object.IsActive);

        // The 10 coins left don't pay for this row, so a popup opens and the coins stay.
        SelectItem(shop, 3);
        TapChild(shop.Object, "Main/Info/Buy");
        Assert.NotEmpty(PopupManager.activeOtherUI);
        Assert.Equal(10, Hero.currencyEpicCoins);
    }

    [Fact]
    public void Hero_can_buy_more_items_immediately_after_equipping_gear_that_raises_the_limit()
    {
        var shop = OpenShop(coins: 500);
        Hero.ownedGear[GearId.HelpersHauberk] = true;
        // The sixth bomb can only be bought if equipping the hauberk in row 5 raises the limit at
        // once, without reopening the shop.
        Hero.ownedUseItems[ItemId.OrnamentBomb] = 5;
        SelectItem(shop, 5);
        TapChild(shop.Object, "Main/Info/Equip");
        SelectItem(shop, 0);
        TapChild(shop.Object, "Main/Info/Buy");
        Assert.Equal(6, Hero.ownedUseItems[ItemId.OrnamentBomb]);
    }

    [Fact]
    public void Holiday_item_cannot_be_bought_if_the_hero_already_carries_the_maximum()
    {
        var shop = OpenShop(coins: 500);
        // 500 coins would pay for a bomb at 50, so only the carried amount can stop the purchase.
        Hero.ownedUseItems[ItemId.OrnamentBomb] = 999;
        TapChild(shop.Object, "Main/Info/Buy");
        Assert.Equal(500, Hero.currencyEpicCoins);
        Assert.Equal(999, Hero.ownedUseItems[ItemId.OrnamentBomb]);
    }

    public static TheoryData<int, int, string?, string> UpgradeCases => new()
    {
        // Each row: the hero's gift pieces, the level of the sword, the caption of the upgrade button or null if it is
        // hidden, and the text of the progress bar that is shown instead.
        { 4, 0, null, "4 / 5" },
        { 5, 0, "UNLOCK", "" },
        { 7, 9, "UPGRADE", "" },
        { 7, 10, null, "MAXED" },
    };

    [Theory, MemberData(nameof(UpgradeCases))]
    public void Each_level_of_the_legendary_sword_costs_five_gift_pieces(
        int pieces, int level, string? buttonText, string progressText)
    {
        var shop = OpenShop(pieces: pieces, level: level);
        TapChild(shop.Object, "Main/Legend/LegItemButton");
        Assert.Equal(buttonText is not null, shop.Upgrade.Object.IsActive);
        Assert.Equal(buttonText is null, shop.ItemProgress.IsActive);
        if (buttonText is null)
        {
            Assert.Equal(progressText, shop.ItemProgressVal.Text);
            return;
        }

        Assert.Equal(buttonText, shop.Upgrade_label.Text);
        TapChild(shop.Object, "Main/Info/Upgrade");
        // Five pieces at level 0 become 0 pieces and level 1, and seven at level 9 become 2 and
        // level 10.
        Assert.Equal(pieces - 5, Hero.giftPieces);
        Assert.Equal(level + 1, Hero.legendaryGearLevels[GearId.GingerSword]);
        Assert.True(Hero.ownedGear[GearId.GingerSword]);
        // Neither case allows another upgrade: the first has no pieces left, the second has
        // reached the maximum level.
        Assert.False(shop.Upgrade.Object.IsActive);
        Assert.Equal("Lv." + (level + 1), shop.LegItemDesc2.Text);
        TapChild(shop.Object, "Main/Info/Equip");
        // Equipping the sword asks for confirmation, while the hat is equipped by the first tap.
        TapChild(PopupManager.activeOtherUI[^1], "containerBG/buttonYes");
        RunSeconds(1);
        Assert.Equal(GearId.GingerSword, Hero.curGear[0]?.id);
        Assert.False(shop.Equip.Object.IsActive);
    }
}
