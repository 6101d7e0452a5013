using Tormalyn;

namespace Tests.Screens;

public class PopupNewsTests : BrowserTestBase
{
    static SceneObject Top => PopupManager.activePopup!;

    [Fact]
    public void News_lead_to_their_page()
    {
        var news = Game.PopupM.Open<PopupNews>(E.PopupList.News)!;
        news.SetContents("12/24/2026", "Winter", "There is snow.", "https://example.com/winter");
        RunSeconds(AnimationSeconds);
        TapChild(Top, "containerBG/scrollView/labelDesc");
        Assert.Equal(["https://example.com/winter"], openedLinks);
    }
}
