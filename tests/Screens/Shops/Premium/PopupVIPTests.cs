using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupVIPTests : ScreenStage
{
    static SceneObject Top => PopupManager.activePopup!;

    [Fact]
    public void A_VIP_has_his_chests_before_the_fireworks_end()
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
