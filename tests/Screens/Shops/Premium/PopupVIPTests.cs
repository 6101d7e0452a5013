using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupVIPTests : ScreenStage
{
    static SceneObject Top => PopupManager.activePopup!;

    [Fact]
    public void VIP_chests_are_available_immediately_after_subscribing()
    {
        Open("popupVIP");
        Seconds(3);
        TapIn(Top, "Main/tryButton");
        Seconds(Moment);
        Assert.True(Subscriptions.IsSubscribed);
        Assert.All(SaveDataManager.SaveData.Players, hero => Assert.True(LootChestManager.CanOpenChest(hero.vipChest)));
        Seconds(4);
        Assert.Null(PopupManager.activePopup);
    }
}
