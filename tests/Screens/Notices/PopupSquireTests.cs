/*
 * Tries to leave the merchant's popup too early and again after its text, with a shop open behind
 * it.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupSquireTests : ScreenTestBase
{
    static SceneObject TopPopup => PopupManager.activePopup!;

    [Fact]
    public void Merchant_popup_closes_only_after_its_text_is_complete_and_leaves_the_shop_behind_it_open()
    {
        var shop = Open("popupItems");
        PopupManager.ShowSquire("First one is on the house!");
        var squire = TopPopup;
        PressBack();
        Assert.Same(squire, TopPopup);

        RunSeconds(3);
        TapChild(squire, "SlideOutStory/Close");
        // Only the merchant may go: the shop must be on top afterwards.
        PressBack();
        RunSeconds(2);
        Assert.Same(shop, TopPopup);
    }
}
