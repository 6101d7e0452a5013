/*
 * Checks the queue of tips: only the first one is visible, and the next follows when its time is
 * up. Closing works by text or by button and depends on whether the tip is visible, waiting or
 * already sliding out. The last test opens a popup while a tip is shown.
 */
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Ui;

public class CmpTipTests : ScreenTestBase
{
    [Fact]
    public void Closing_the_visible_tip_removes_all_tips_but_closing_a_waiting_tip_does_nothing()
    {
        foreach (string text in new[] { "a", "b" }) Game.UI.ShowTipText(new MapNodeTipInfo(text, 60, ""));
        RunSeconds(1);
        // This tip is still waiting behind the first one, so both stay in the queue.
        Game.UI.CloseTipText("b");
        Assert.Equal(2, Game.UI.cmpTip.toDisplay.Count);
        TapChild(Game.UI.cmpTip.Object, "buttonClose");
        RunSeconds(0.5f);
        Assert.Empty(Game.UI.cmpTip.toDisplay);
    }

    [Fact]
    public void Next_tip_appears_when_the_time_of_the_first_one_is_up()
    {
        // Here the tips last only one second, while the other tests use 60 so that no tip ends by
        // itself.
        foreach (string text in new[] { "a", "b" }) Game.UI.ShowTipText(new MapNodeTipInfo(text, 1, ""));
        RunSeconds(1);
        Assert.Equal("a", Game.UI.cmpTip.labelText.Text);
        RunSeconds(1);
        Assert.Equal("b", Game.UI.cmpTip.labelText.Text);
    }

    [Fact]
    public void Closing_a_tip_that_is_already_sliding_out_has_no_effect()
    {
        Game.UI.ShowTipText(new MapNodeTipInfo("a", 60, ""));
        RunSeconds(1);
        Game.UI.CloseTipText("");
        RunSeconds(0.2f);
        // Remembers how far the tip has moved down before it is closed for the second time.
        int offset = Game.UI.cmpTip.widget.BottomAnchor.Offset;
        Game.UI.CloseTipText("");
        RunSeconds(0.03f);

        // The tip continues to slide down. If the animation had started again, the tip would be higher than before.
        Assert.InRange(Game.UI.cmpTip.widget.BottomAnchor.Offset, -500, offset);
    }

    [Fact]
    public void Tip_does_not_cover_the_buttons_of_the_next_popup()
    {
        Tryout.Show("map45");
        Game.UI.ShowTipText(new MapNodeTipInfo("a", 60, ""));
        RunSeconds(1);
        // Makes sure that the tip really is on top and catches taps before the popup opens.
        Assert.Equal(Game.UI.cmpTip.Object, Touch.At(Finger.On(Game.UI.cmpTip.Object)));
        Open("node68");
        Finger.Tap("popupDungeonMain/containerBG/buttonPlay");
    }
}
