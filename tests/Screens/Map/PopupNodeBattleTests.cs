/*
 * Compares stage 5, which is open but not won, with stage 4, the last one won.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupNodeBattleTests : MapTestBase
{
    [Fact]
    public void Master_mode_can_only_be_started_after_the_stage_has_been_won()
    {
        OpenMapUpTo(4);
        TapNode(5);
        var masterButton = PopupManager.activePopup!.GetChild("containerBG/buttonMaster");
        var tappedObject = Touch.At(Finger.On(masterButton));
        // The button can't be tapped if a touch at its position reaches something else or nothing.
        Assert.NotEqual(masterButton, tappedObject);

        PressBack();
        TapNode(4);
        TapChild(PopupManager.activePopup!, "containerBG/buttonMaster");
        Assert.True(Game.playerActive);
        Assert.True(Game.ActiveGameMode!.isMaster);
    }
}
