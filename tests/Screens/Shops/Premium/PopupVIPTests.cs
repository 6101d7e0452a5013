/*
 * Subscribes through the VIP popup, then checks the chest of each saved hero, not just the current
 * one, and that the popup closes by itself a few seconds later.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupVIPTests : ScreenTestBase
{
    static SceneObject TopPopup => PopupManager.activePopup!;

    [Fact]
    public void New_VIP_can_open_the_VIP_chests_of_all_heroes_immediately()
    {
        Open("popupVIP");
        RunSeconds(3);
        TapChild(TopPopup, "Main/tryButton");
        RunSeconds(AnimationSeconds);
        Assert.True(Subscriptions.IsSubscribed);
        Assert.All(SaveDataManager.SaveData.Players, hero => Assert.True(LootChestManager.CanOpenChest(hero.vipChest)));
        RunSeconds(4);
        Assert.Null(PopupManager.activePopup);
    }
}
