using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupSquireTests : ScreenTestBase
{
    static SceneObject Top => PopupManager.activePopup!;

    [Fact]
    public void The_merchant_is_heard_to_the_end_and_leaves_once()
    {
        var shop = Open("popupItems");
        PopupManager.ShowSquire("First one is on the house!");
        var squire = Top;
        PressBack();
        Assert.Same(squire, Top);
        RunSeconds(3);
        TapChild(squire, "SlideOutStory/Close");
        PressBack();
        RunSeconds(2);
        Assert.Same(shop, Top);
    }
}
