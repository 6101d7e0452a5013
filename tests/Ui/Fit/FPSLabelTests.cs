/*
 * Builds a label with a frame rate counter and checks that its text stays empty until half a
 * second has passed.
 */
using Tormalyn;

namespace Tests.Ui;

public class FPSLabelTests : TestBase
{
    [Fact]
    public void FPSLabel_shows_the_frame_rate_after_half_a_second()
    {
        var label = new Node("rate") { With<Label>(), With<FPSLabel>() }.Build().Get<Label>()!;
        RunSeconds(0.4f);
        Assert.Equal("", label.Text);
        RunSeconds(0.2f);
        Assert.Equal("FPS 60.00", label.Text);
        Assert.Equal(Color.Green, label.Color);
    }
}
