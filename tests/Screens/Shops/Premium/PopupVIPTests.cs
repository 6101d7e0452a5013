using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupVIPTests : ScreenTestBase
{
    static SceneObject TopPopup => PopupManager.activePopup!;

    [Fact]
    public void VIP_chests_are_available_immediately_after_subscribing()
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
