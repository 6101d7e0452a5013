using Tormalyn;
using Tormalyn.Content;

namespace Tests.Ui;

public class CmpTipTests : ScreenTestBase
{
    [Fact]
    public void Closing_a_tip_drops_those_behind_it_but_only_for_its_own_text()
    {
        foreach (string text in new[] { "a", "b" }) Game.UI.ShowTipText(new MapNodeTipInfo(text, 60, ""));
        RunSeconds(1);
        Game.UI.CloseTipText("b");
        Assert.Equal(2, Game.UI.cmpTip.toDisplay.Count);
        TapChild(Game.UI.cmpTip.Object, "buttonClose");
        RunSeconds(0.5f);
        Assert.Empty(Game.UI.cmpTip.toDisplay);
    }

    [Fact]
    public void A_tip_that_is_leaving_stays_on_its_way_when_it_is_closed_again()
    {
        Game.UI.ShowTipText(new MapNodeTipInfo("a", 60, ""));
        RunSeconds(1);
        Game.UI.CloseTipText("");
        RunSeconds(0.2f);
        int height = Game.UI.cmpTip.widget.BottomAnchor.Offset;
        Game.UI.CloseTipText("");
        RunSeconds(0.03f);
        Assert.InRange(Game.UI.cmpTip.widget.BottomAnchor.Offset, -500, height);
    }

    [Fact]
    public void What_he_said_of_one_place_covers_no_button_of_the_next()
    {
        Tryout.Show("map45");
        Game.UI.ShowTipText(new MapNodeTipInfo("a", 60, ""));
        RunSeconds(1);
        Assert.Equal(Game.UI.cmpTip.Object, Touch.At(Finger.On(Game.UI.cmpTip.Object)));
        Open("node68");
        Finger.Tap("popupDungeonMain/containerBG/buttonPlay");
    }
}
