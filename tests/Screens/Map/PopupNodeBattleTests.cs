using Tormalyn;

namespace Tests.Screens;

public class PopupNodeBattleTests : MapTestBase
{
    [Fact]
    public void What_waits_for_masters_takes_no_tap()
    {
        OpenMapUpTo(4);
        TapNode(5);
        var master = PopupManager.activePopup!.GetChild("containerBG/buttonMaster");
        Assert.NotEqual(master, Touch.At(Finger.On(master)));
        PressBack();
        TapNode(4);
        TapChild(PopupManager.activePopup!, "containerBG/buttonMaster");
        Assert.Equal((true, true), (Game.playerActive, Game.ActiveGameMode!.isMaster));
    }
}
