/*
 * Checks the item shop, from buying and equipping consumables to refilling them and extending
 * timed buffs. The constructor gives the hero 1000 gold, no items and three empty slots, and tests
 * that need owned items add them before opening the popup. SelectItem chooses a tile, after which
 * the info panel or the slot buttons act on that item. Questions and refusals appear in a separate
 * popup, whose text QuestionText reads from the last entry of activeOtherUI.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupItemsTests : ScreenTestBase
{
    static PopupItems Shop => PopupManager.activePopup!.Get<PopupItems>()!;
    static CmpShopItemInfo Info => Shop.cmpShopItemInfo;
    static string QuestionText => PopupManager.activeOtherUI[^1].Get<Label>("containerBG/labelDesc").Text;

    public PopupItemsTests()
    {
        for (int i = 0; i < Hero.achievementRewarded.Count; i++) Hero.achievementRewarded[i] = 1;
        Hero.currentGold = 1000;
        // -1 marks an empty slot.
        Hero.curUseItems = [-1, -1, -1];
        for (int i = 0; i < Hero.ownedUseItems.Count; i++) Hero.ownedUseItems[i] = 0;
        Game.PlayerM.CacheStaticAttribs();
    }

    static void SelectItem(int id)
    {
        // Single throws if the item isn't listed. Scrolling to the tile and waiting a second makes
        // it reachable for the tap.
        var tile = Shop.gridIcons.Single(tile => tile.id == id);
        Shop.scrollView.CenterOn(tile.Transform);
        RunSeconds(1);
        TapChild(tile.Object, "buttonSelect");
        Assert.Equal(id, Shop.selectedItem.id);
    }

    [Fact]
    public void Items_can_be_bought_until_the_hero_carries_the_maximum()
    {
        Open("popupItems");
        SelectItem(ItemId.HPPotion);
        // The limit comes from the hero's attributes rather than a fixed number. At 100 gold per
        // potion, the 1000 gold covers it only up to a limit of 10.
        int limit = (int)Hero.staticAttribs[(int)E.Attribs.MaxUseItems];
        for (int i = 1; i <= limit; i++)
        {
            Assert.True(Info.buttonBuy.Object.IsActive);
            TapChild(Info.Object, "buttonBuy");
            Assert.Equal(i, Hero.ownedUseItems[ItemId.HPPotion]);
            Assert.Equal(1000 - 100 * i, Hero.currentGold);
        }

        Assert.False(Info.buttonBuy.Object.IsActive);
        Assert.True(Info.labelSoldOut.Object.IsActive);

        // The first potion was equipped automatically.
        Assert.Equal(ItemId.HPPotion, Hero.curUseItems[0]);

        // The gold left after the potions is less than the price of an Elixir, so the purchase is
        // refused with a question and nothing is added.
        SelectItem(ItemId.Elixir);
        TapChild(Info.Object, "buttonBuy");
        Assert.StartsWith("Not enough Gold", QuestionText);
        Assert.Equal(0, Hero.ownedUseItems[ItemId.Elixir]);
    }

    [Fact]
    public void Tapping_an_item_slot_equips_or_unequips_the_selected_item()
    {
        Hero.ownedUseItems[ItemId.Bomb] = 1;
        Hero.ownedUseItems[ItemId.Antidote] = 1;
        Hero.ownedUseItems[ItemId.HPVial] = 1;
        Open("popupItems");
        Assert.DoesNotContain(Info.Object.All<Picture>(), picture => picture.SpriteName == "icon_lock");

        SelectItem(ItemId.Bomb);
        Tap("buttonItem1");
        Assert.Equal([-1, ItemId.Bomb, -1], Hero.curUseItems);

        SelectItem(ItemId.Antidote);
        // A tap on an occupied slot replaces its item with the selected one, provided that this
        // isn't equipped yet.
        Tap("buttonItem1");
        Assert.Equal([-1, ItemId.Antidote, -1], Hero.curUseItems);

        // The slot now holds the selected item itself, so the same tap empties it.
        Tap("buttonItem1");
        Assert.Equal([-1, -1, -1], Hero.curUseItems);

        // If the selected item is already equipped, tapping the slot of another item selects that item.
        Tap("buttonItem0");
        // Antidote stayed selected after it was unequipped, so the tap above put it in slot 0.
        // Once Bomb is in slot 2, tapping slot 0 moves neither item and only selects Antidote.
        SelectItem(ItemId.Bomb);
        Tap("buttonItem2");
        Tap("buttonItem0");
        Assert.Equal([ItemId.Antidote, -1, ItemId.Bomb], Hero.curUseItems);
        Assert.Equal(ItemId.Antidote, Shop.selectedItem.id);

        // An empty slot has no item to select, so the selection stays the same.
        Tap("buttonItem1");
        // Single also proves that exactly one tile is marked as selected.
        Assert.Equal(ItemId.Antidote, Shop.gridIcons.Single(tile => tile.spriteSelected.Object.IsActive).id);
    }

    [Fact]
    public void Refill_button_buys_as_many_of_the_equipped_items_as_the_hero_can_afford()
    {
        Hero.curUseItems = [ItemId.HPVial, ItemId.HPPotion, -1];
        Hero.currentGold = 275;
        Open("popupItems");
        int limit = (int)Hero.staticAttribs[(int)E.Attribs.MaxUseItems];
        // Vials at 10 gold are filled up to the limit first, and the rest buys whole potions at
        // 100, as the integer division rounds down. With a limit of 5, 275 - 50 = 225 pays for 2
        // potions: 7 items for 250, with 25 gold left.
        int potionCount = (275 - limit * 10) / 100;
        Tap("buttonRefill");
        Assert.Equal(
            $"Do you want to refill {limit + potionCount} items for {limit * 10 + potionCount * 100}?",
            QuestionText);
        TapChild(PopupManager.activeOtherUI[^1], "containerBG/buttonYes");
        Assert.Equal(limit, Hero.ownedUseItems[ItemId.HPVial]);
        Assert.Equal(potionCount, Hero.ownedUseItems[ItemId.HPPotion]);
        Assert.Equal(275 - limit * 10 - potionCount * 100, Hero.currentGold);
        Assert.Equal($"{potionCount}", Shop.gridIcons.Single(tile => tile.id == ItemId.HPPotion).labelQty.Text);

        Hero.curUseItems[2] = ItemId.DoomSkull;
        // The slot was changed without a tap, so the button has to be updated by hand. The vials
        // are full and the gold no longer pays for a potion. DoomSkull costs Dozu Voded, so it
        // must not bring the button back.
        Shop.UpdateRefill();
        Assert.False(Info.buttonRefill.Object.IsActive);
    }

    [Fact]
    public void Item_that_is_not_for_sale_is_listed_only_if_the_hero_owns_it()
    {
        Open("popupItems");
        Assert.DoesNotContain(Shop.finalSortedList, item => item.id == ItemId.GemOfXP);
        // The list is checked on a newly opened shop, since the item is added to the hero while
        // the popup is closed.
        Game.PopupM.RemoveActivePopup();
        Hero.ownedUseItems[ItemId.GemOfXP] = 1;
        Open("popupItems");
        SelectItem(ItemId.GemOfXP);
        Assert.Equal("SPECIAL", Info.buttonBuy.labelEquip.Text);
        Assert.Equal("QTY 1/1", Info.labelQuantity.Text);
        // The button is visible but must do nothing: neither the count nor the gold changes.
        TapChild(Info.Object, "buttonBuy");
        Assert.Equal(1, Hero.ownedUseItems[ItemId.GemOfXP]);
        Assert.Equal(1000, Hero.currentGold);
    }

    [Fact]
    public void Epic_items_require_the_epic_key_and_cost_Dozu_Voded()
    {
        Open("popupItems");
        (int KeyStatus, string Advice)[] expected =
            [(KeyItemStatus.NotFound, "Defeat the Lich"), (KeyItemStatus.Off, "switched on")];
        foreach (var (keyStatus, advice) in expected)
        {
            Hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = keyStatus;
            // Selecting the item again updates the panel after the key's status has changed.
            SelectItem(ItemId.DoomSkull);
            Assert.True(Info.labelRequirement.Object.IsActive);
            Assert.Contains(advice, Info.labelRequirement.Text);
            Assert.False(Info.buttonBuy.Object.IsActive);
        }

        Hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = KeyItemStatus.On;
        SelectItem(ItemId.DoomSkull);
        TapChild(Info.Object, "buttonBuy");
        Assert.StartsWith("Not enough Dozu Voded", QuestionText);
        TapChild(PopupManager.activeOtherUI[^1], "containerBG/buttonNo");
        // The price is 150, so 200 leaves 50. The purchase works without selecting the item again,
        // and the gold stays untouched.
        Hero.currencyEpicCoins = 200;
        TapChild(Info.Object, "buttonBuy");
        Assert.Equal(1, Hero.ownedUseItems[ItemId.DoomSkull]);
        Assert.Equal(50, Hero.currencyEpicCoins);
        Assert.Equal(1000, Hero.currentGold);
    }

    [Fact]
    public void First_buff_is_free_and_a_second_one_extends_it()
    {
        // Enough for exactly one paid buff: the first is free, the second costs 125 and leaves 5,
        // and the third is refused.
        Hero.currencyEpicCoins = 130;
        Open("popupItems");
        Tap("buttonBuffsTab");
        // A popup above the shop would catch the taps that follow.
        TestHelper.ClosePopups(above: "popupItems");
        var tab = Shop.BuffsTab.Get<BuffsTab>()!;
        Assert.Equal("FREE", tab.Buy_Cost.Text);
        TapChild(tab.cmpListItems[(int)TimedBuffTypes.Defence].go, "Button");
        for (int bought = 1; bought <= 3; bought++)
        {
            TapChild(tab.Object, "Buy");
            var buff = Hero.curBuffs[(int)TimedBuffTypes.Defence]!;
            // Each buff adds 60 minutes, so the rounds expect 60, 120 and again 120, because the
            // third purchase fails. The range of one minute allows for the time that passes during
            // the test.
            Assert.InRange(
                TimedBuffManager.GetTimeLeftOnBoost(buff).TotalMinutes,
                Math.Min(bought, 2) * 60 - 1,
                Math.Min(bought, 2) * 60);
            Assert.Equal("125", tab.Buy_Cost.Text);
            Assert.Equal(bought == 1 ? 130 : 5, Hero.currencyEpicCoins);

            // While the effect for the new buff is playing, a tap must not buy another one.
            RunSeconds(1);
            // Skipped in the last round, where the refused purchase has opened a question instead
            // of playing the effect.
            if (bought < 3) Finger.TapAt(Finger.On(tab.Buy.Object));
            RunSeconds(3);
        }

        Assert.StartsWith("Not enough Dozu Voded", QuestionText);
        RunSeconds(5);
        Assert.True(SaveDataManager.SaveData.sawBuffShop);
    }
}
