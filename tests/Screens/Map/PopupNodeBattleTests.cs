using Tormalyn;

namespace Tests.Screens;

public class PopupNodeBattleTests : MapStage
{
    [Fact]
    public void What_waits_for_masters_takes_no_tap()
    {
        Travel(4);
        TapNode(5);
        var master = PopupManager.activePopup!.GetChild("containerBG/buttonMaster");
        Assert.NotEqual(master, Touch.At(Finger.On(master)));
        PressBack();
        TapNode(4);
        TapIn(PopupManager.activePopup!, "containerBG/buttonMaster");
        Assert.Equal((true, true), (Game.playerActive, Game.ActiveGameMode!.isMaster));
    }
}
