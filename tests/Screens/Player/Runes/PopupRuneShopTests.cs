using Tormalyn;

namespace Tests.Screens;

public class PopupRuneShopTests : PanelPlayerTestBase
{
    static PopupRuneShop Page => PopupRuneShop.Instance!;

    static void Open(params int[] kinds)
    {
        SetUpHero();
        Hero.KeyItemInfo.keyItems[KeyItemId.RuneTablet] = 1;
        RuneManager.SetUnlockedRuneSlotStatus(0);
        Hero.inventoryRunes = [.. kinds.Select(kind => new RuneDef
        {
            id = kind, stackAmount = 2, attribsApplied = [E.Attribs.Damage], attribsAppliedLevel = [3],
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
    public void A_rune_goes_from_its_stack_into_the_chosen_place()
    {
        Open(0, 1);
        TapSlot(0);
        Assert.True(Page.ShowingInv);
        Tap(Page.cmpRunes[1].GetChild("buttonSelect"));
        RunSeconds(1);
        Tap("Info_buttonReplace");
        RunSeconds(2);
        Assert.Equal((1, 1, true), (Hero.equippedRunes[0]!.id, Hero.inventoryRunes[1].stackAmount, Page.ShowingMain));

        // Replacing a rune has to be confirmed.
        Tap("Info_buttonReplace");
        RunSeconds(2);
        Tap("Info_buttonReplace");
        Assert.Equal("Warning", QuestionTitle);
        Tap("buttonNo");
        Assert.Equal((1, true), (Hero.equippedRunes[0]!.id, Page.ShowingInv));
    }

    [Fact]
    public void The_mark_moves_on_when_the_last_stack_is_used_up()
    {
        Open(0, 1);
        Hero.inventoryRunes[1].stackAmount = 1;
        TapSlot(0);
        Tap(Page.cmpRunes[1].GetChild("buttonSelect"));
        RunSeconds(1);
        Tap("Info_buttonReplace");
        RunSeconds(2);
        Assert.True(Assert.Single(Page.cmpRunes).spriteSelected.Object.ActiveSelf);
    }

    [Fact]
    public void A_locked_place_tells_what_opens_it()
    {
        Open(0);
        TapSlot(3);
        Assert.Equal(("LOCKED", false), (Page.Get<Label>("Info/RuneInfo_Name").Text, Page.GetChild("Info/Info_buttonReplace").IsActive));
    }

    [Fact]
    public void The_back_key_leaves_the_bag_then_the_page()
    {
        Open();
        TapSlot(0);
        Assert.True(Page.GetChild("Inv/Inv_NoRunes").IsActive);
        PressBack();
        RunSeconds(1);
        Assert.True(Page.ShowingMain);
        PressBack();
        RunSeconds(1);
        Assert.Equal((null, null, UIManager.Panels.Player), (PopupRuneShop.Instance, PopupManager.activePopup, Game.UI.curPanel));
        Assert.False(((CmpCharacter)Panel.cmpActiveTabs[0]).runesNotif.ActiveSelf);
    }
}
