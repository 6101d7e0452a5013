/*
 * Checks the item tab of the hero screen, where chests are moved from the inventory to slots and
 * buffs are used. Items and chests are given to the hero before the tab is opened. The tests then
 * tap cells and card buttons and compare the hero's data with what the card shows.
 */
using Tormalyn;

namespace Tests.Screens;

public class CmpRelicsTests : PanelPlayerTestBase
{
    static CmpRelics Open(params UseableItemType[] items)
    {
        SetUpHero();
        foreach (var item in items) Game.CurPlayerInv.AddItem(item);
        return OpenTab<CmpRelics>();
    }

    /// <summary>
    /// Looks below the card of this tab only, and also works for hidden buttons.
    /// </summary>
    static bool IsButtonVisible(CmpRelics tab, string buttonName) => tab.GetChild("card/" + buttonName).IsActive;
    static void TapCell(CmpRelics tab, int cell) => Tap(tab.cmpListItems[cell].button.Object);

    [Fact]
    public void Chest_from_the_inventory_waits_in_a_free_slot_and_can_be_opened_later()
    {
        var tab = Open(UseableItemType.LootChestTier1, UseableItemType.TimedBuff0);
        // No cell has been tapped, so the first item has to be selected when the tab opens. Once
        // the chest is claimed, the buff moves up into cell 0.
        Tap("ClaimButton");
        Assert.Equal(LootChestTier.LootChestTier1, Hero.lootChests[0]!.tier);
        Assert.Equal(UseableItemType.TimedBuff0, tab.cmpListItems[0].item!.itemType);
        Tap("Chest1");
        Assert.False(IsButtonVisible(tab, "OpenButton"));
        Assert.True(IsButtonVisible(tab, "OpenNowButton"));

        // Takes 61 minutes off the waiting time, which is enough for a chest of this tier. The
        // short run afterwards lets the card replace its button.
        LootChestManager.ModMins(Hero.lootChests[0]!, -61);
        RunSeconds(0.1f);
        Tap("OpenButton");
        Assert.Equal("popupLootOpen", PopupManager.activePopup?.Name);
        Assert.Null(Hero.lootChests[0]);
    }

    [Theory]
    [InlineData(UseableItemType.LootChestTier1, false, "[FF0B15]No available slots right now![-]")]
    [InlineData(UseableItemType.LootChestTier3, true, null)]
    public void Only_chests_that_open_immediately_can_be_used_when_all_slots_are_full(
        UseableItemType item, bool canUse, string? expectedDescription)
    {
        SetUpHero();
        // Three chests fill all the slots. The tier 3 chest can still be claimed because it
        // doesn't need one.
        for (int i = 0; i < 3; i++) LootChestManager.GiveNewChestOfTier(LootChestTier.LootChestTier2);
        Game.CurPlayerInv.AddItem(item);
        var tab = OpenTab<CmpRelics>();
        Assert.Equal(canUse, IsButtonVisible(tab, "ClaimButton"));
        if (expectedDescription is not null) Assert.Equal(expectedDescription, tab.Get<Label>("card/Desc_Desc").Text);
    }

    /// <summary>
    /// Opening an epic chest immediately costs 1500 Dozu Voded for the full six hours, and half of that for three
    /// hours.
    /// </summary>
    [Theory]
    [InlineData(749, false)]
    [InlineData(750, true)]
    public void Price_for_opening_a_chest_early_depends_on_the_remaining_time(int coins, bool canAfford)
    {
        SetUpHero();
        LootChestManager.GiveNewChestOfTier(LootChestTier.LootChestTier2);
        // Leaves 180 of the 360 minutes, so the price is 1500 / 2 = 750. The two cases have
        // exactly that much and one less.
        LootChestManager.ModMins(Hero.lootChests[0]!, -180);
        Hero.currencyEpicCoins = coins;
        Hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1;
        OpenTab<CmpRelics>();
        Tap("Chest1");
        Tap("OpenNowButton");
        // An empty slot means that the chest was opened. If the hero can't pay, the chest stays
        // and no coins are taken.
        Assert.Equal(canAfford, Hero.lootChests[0] is null);
        Assert.Equal(canAfford ? "popupLootOpen" : null, PopupManager.activePopup?.Name);
        if (!canAfford) Assert.Equal(("Need Dozu Voded", coins), (QuestionTitle, Hero.currencyEpicCoins));
    }

    [Fact]
    public void Buff_starts_when_it_is_used_and_selected_items_are_no_longer_marked_as_new()
    {
        var tab = Open(UseableItemType.TimedBuff0, UseableItemType.TimedBuff1);
        Assert.True(Panel.notifItems.ActiveSelf);
        TapCell(tab, 1);
        // The mark disappears after the second cell is tapped, although the first was never
        // tapped.
        Assert.False(Panel.notifItems.ActiveSelf);
        Tap("UseButton");
        // Only the selected second item is used up: its cell becomes empty while TimedBuff0 stays
        // in the first.
        Assert.Equal([TimedBuffTypes.Intelligence], TimedBuffManager.GetActiveTypes());
        Assert.Equal(UseableItemType.TimedBuff0, tab.cmpListItems[0].item!.itemType);
        Assert.Null(tab.cmpListItems[1].item);

        // The tabs can be used while the effect of the buff is still playing.
        Tap("buttonTab0");
    }
}
