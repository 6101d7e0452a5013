/*
 * Checks the rune shop, a popup that switches between a main view with the slots and an inventory
 * with the rune stacks. Open prepares the tablet, one unlocked slot and the runes, and then opens
 * the popup from the hero tab. TapSlot leads to the inventory, and the equip button leads back.
 * Both views move, so the tests let the game run after each change before they tap or check
 * anything.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupRuneShopTests : PanelPlayerTestBase
{
    /// <summary>
    /// There is an instance only while the popup is open, so this must not be used before Open or
    /// after the popup is closed.
    /// </summary>
    static PopupRuneShop RuneShop => PopupRuneShop.Instance!;

    static void Open(params int[] runeIds)
    {
        SetUpHero();
        Hero.KeyItemInfo.keyItems[KeyItemId.RuneTablet] = 1;
        RuneManager.SetUnlockedRuneSlotStatus(0);
        // Each stack holds two runes, so that it still exists after one has been equipped.
        Hero.inventoryRunes = [.. runeIds.Select(runeId => new RuneDef
        {
            id = runeId,
            stackAmount = 2,
            attribsApplied = [E.Attribs.Damage],
            attribsAppliedLevel = [3],
        })];
        OpenTab<CmpCharacter>();
        Tap("buttonRunes");
        RunSeconds(2);
    }

    static void TapSlot(int slot)
    {
        Tap("EquipSlot_" + slot);
        RunSeconds(1);
    }

    [Fact]
    public void Selected_rune_is_moved_from_its_stack_to_the_selected_slot()
    {
        Open(0, 1);
        TapSlot(0);
        Assert.True(RuneShop.ShowingInv);
        Tap(RuneShop.cmpRunes[1].GetChild("buttonSelect"));
        RunSeconds(1);
        // The effect of this button depends on the view: in the inventory it equips the selected
        // rune, and in the main view it opens the inventory for the slot.
        Tap("Info_buttonReplace");
        RunSeconds(2);
        Assert.Equal(1, Hero.equippedRunes[0]!.id);
        Assert.Equal(1, Hero.inventoryRunes[1].stackAmount);
        Assert.True(RuneShop.ShowingMain);

        // Replacing a rune has to be confirmed.
        Tap("Info_buttonReplace");
        RunSeconds(2);
        Tap("Info_buttonReplace");
        Assert.Equal("Warning", QuestionTitle);
        // Declining keeps the old rune in the slot and leaves the inventory open for another
        // choice.
        Tap("buttonNo");
        Assert.Equal(1, Hero.equippedRunes[0]!.id);
        Assert.True(RuneShop.ShowingInv);
    }

    [Fact]
    public void Closing_the_rune_inventory_does_not_equip_the_selected_rune()
    {
        Open(0, 1);
        TapSlot(0);
        Tap(RuneShop.cmpRunes[1].GetChild("buttonSelect"));
        RunSeconds(1);
        PressBack();
        RunSeconds(2);
        Assert.True(RuneShop.ShowingMain);
        Assert.Null(Hero.equippedRunes[0]);
    }

    [Fact]
    public void Equipping_the_last_rune_of_a_stack_selects_another_stack()
    {
        Open(0, 1);
        // This has to happen before TapSlot shows the inventory. Equipping then uses up the stack,
        // and the only cell left must be the selected one.
        Hero.inventoryRunes[1].stackAmount = 1;
        TapSlot(0);
        Tap(RuneShop.cmpRunes[1].GetChild("buttonSelect"));
        RunSeconds(1);
        Tap("Info_buttonReplace");
        RunSeconds(2);
        Assert.True(Assert.Single(RuneShop.cmpRunes).spriteSelected.Object.ActiveSelf);
    }

    [Fact]
    public void Tapping_a_locked_rune_slot_shows_that_it_is_locked()
    {
        Open(0);
        // Open unlocks only slot 0, so slot 3 is still locked and offers no equip button.
        TapSlot(3);
        Assert.Equal("LOCKED", RuneShop.Get<Label>("Info/RuneInfo_Name").Text);
        Assert.False(RuneShop.GetChild("Info/Info_buttonReplace").IsActive);
    }

    [Fact]
    public void Back_key_closes_the_rune_inventory_first_and_then_the_popup()
    {
        // Without runes, the inventory shows its hint for an empty list.
        Open();
        TapSlot(0);
        Assert.True(RuneShop.GetChild("Inv/Inv_NoRunes").IsActive);
        // The first press only returns to the main view. The second one closes the popup and
        // leaves the hero on the same panel.
        PressBack();
        RunSeconds(1);
        Assert.True(RuneShop.ShowingMain);
        PressBack();
        RunSeconds(1);
        Assert.Null(PopupRuneShop.Instance);
        Assert.Null(PopupManager.activePopup);
        Assert.Equal(UIManager.Panels.Player, Game.UI.curPanel);
        Assert.False(((CmpCharacter)Panel.cmpActiveTabs[0]).runesNotif.ActiveSelf);
    }
}
