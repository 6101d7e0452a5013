/*
 * Fills the news popup with its own contents and checks that a tap on the text passes on exactly
 * the given link.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupNewsTests : BrowserTestBase
{
    static SceneObject TopPopup => PopupManager.activePopup!;

    [Fact]
    public void Tapping_the_news_opens_its_web_page()
    {
        var news = Game.PopupM.Open<PopupNews>(E.PopupList.News)!;
        news.SetContents("12/24/2026", "Winter", "There is snow.", "https://example.com/winter");
        RunSeconds(AnimationSeconds);
        TapChild(TopPopup, "containerBG/scrollView/labelDesc");
        Assert.Equal(["https://example.com/winter"], openedLinks);
    }
}
