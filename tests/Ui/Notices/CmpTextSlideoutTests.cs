/*
 * Follows one short message through its whole animation by the offset of its left anchor, which is
 * far below zero while the message is outside the screen.
 */
using Tormalyn;

namespace Tests.Ui;

public class CmpTextSlideoutTests : ScreenTestBase
{
    [Fact]
    public void Short_message_slides_in_stays_for_two_seconds_and_slides_out()
    {
        var banner = Game.UI.cmpTextSlideout;
        Game.UI.ShowTextSlideout("Elite Monster!");
        RunFrames(1);
        Assert.True(banner.widget.LeftAnchor.Offset < -700);
        RunSeconds(1);
        Assert.Equal(460, banner.widget.LeftAnchor.Offset);
        Assert.Equal("Elite Monster!", banner.labelText.Text);
        // About 2.6 seconds after the start the message has left both the queue and the screen.
        RunSeconds(1.6f);
        Assert.Empty(banner.toDisplay);
        Assert.True(banner.widget.LeftAnchor.Offset < -800);
    }
}
