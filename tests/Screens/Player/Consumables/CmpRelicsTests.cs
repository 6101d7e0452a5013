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

    static bool IsShown(CmpRelics tab, string key) => tab.GetChild("card/" + key).IsActive;
    static void TapCell(CmpRelics tab, int cell) => Tap(tab.cmpListItems[cell].button.Object);

    [Fact]
    public void A_chest_from_the_bag_waits_in_a_free_place_and_opens_when_it_is_ready()
    {
        var tab = Open(UseableItemType.LootChestTier1, UseableItemType.TimedBuff0);
        Tap("ClaimButton");
        Assert.Equal((LootChestTier.LootChestTier1, UseableItemType.TimedBuff0),
            (Hero.lootChests[0]!.tier, tab.cmpListItems[0].item!.itemType));
        Tap("Chest1");
        Assert.Equal((false, true), (IsShown(tab, "OpenButton"), IsShown(tab, "OpenNowButton")));

        LootChestManager.ModMins(Hero.lootChests[0]!, -61);
        RunSeconds(0.1f);
        Tap("OpenButton");
        Assert.Equal(("popupLootOpen", null), (PopupManager.activePopup?.Name, Hero.lootChests[0]));
    }

    [Theory]
    [InlineData(UseableItemType.LootChestTier1, false, "[FF0B15]No available slots right now![-]")]
    [InlineData(UseableItemType.LootChestTier3, true, null)]
    public void With_all_places_taken_only_what_opens_at_once_can_be_used(UseableItemType item, bool canUse, string? told)
    {
        SetUpHero();
        for (int i = 0; i < 3; i++) LootChestManager.GiveNewChestOfTier(LootChestTier.LootChestTier2);
        Game.CurPlayerInv.AddItem(item);
        var tab = OpenTab<CmpRelics>();
        Assert.Equal(canUse, IsShown(tab, "ClaimButton"));
        if (told is not null) Assert.Equal(told, tab.Get<Label>("card/Desc_Desc").Text);
    }

    /// <summary>
    /// Opening an epic chest immediately costs 1500 Dozu Voded for the full six hours, and half of that for three
    /// hours.
    /// </summary>
    [Theory]
    [InlineData(749, false)]
    [InlineData(750, true)]
    public void Who_will_not_wait_pays_for_what_is_left_of_the_wait(int coins, bool isEnough)
    {
        SetUpHero();
        LootChestManager.GiveNewChestOfTier(LootChestTier.LootChestTier2);
        LootChestManager.ModMins(Hero.lootChests[0]!, -180);
        Hero.currencyEpicCoins = coins;
        Hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = 1;
        OpenTab<CmpRelics>();
        Tap("Chest1");
        Tap("OpenNowButton");
        Assert.Equal(isEnough, Hero.lootChests[0] is null);
        Assert.Equal(isEnough ? "popupLootOpen" : null, PopupManager.activePopup?.Name);
        if (!isEnough) Assert.Equal(("Need Dozu Voded", coins), (QuestionTitle, Hero.currencyEpicCoins));
    }

    [Fact]
    public void A_buff_begins_and_what_was_looked_at_is_no_longer_new()
    {
        var tab = Open(UseableItemType.TimedBuff0, UseableItemType.TimedBuff1);
        Assert.True(Panel.notifItems.ActiveSelf);
        TapCell(tab, 1);
        Assert.False(Panel.notifItems.ActiveSelf);
        Tap("UseButton");
        Assert.Equal([TimedBuffTypes.Intelligence], TimedBuffManager.GetActiveTypes());
        Assert.Equal((UseableItemType.TimedBuff0, null), (tab.cmpListItems[0].item!.itemType, tab.cmpListItems[1].item));

        // The tabs can be used while the effect of the buff is still playing.
        Tap("buttonTab0");
    }
}
