/*
 * Checks that the opening film ends by itself, by a touch or by the back key, and that the input
 * which ends it doesn't reach the title screen.
 */
using Tests.Ui;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Screens;

public class OpeningFilmTests : ScreenTestBase
{
    [Theory]
    [InlineData("by itself")]
    [InlineData("by a touch")]
    [InlineData("by the back key")]
    [InlineData("by the back key", 1.5f)]
    public void Opening_film_can_be_skipped_without_pressing_a_button_on_the_title_screen_behind_it(
        string wayToEnd, float afterSeconds = 0.5f)
    {
        // Taken before the reset, while the title screen is showing, so the later touch lands
        // where its button will be.
        var heroButtonPosition = Finger.On(World.GetChild("button1"));
        World.Reset();
        Start.Begin(showIntro: true);
        RunSeconds(afterSeconds);
        Assert.NotNull(World.Find("film"));

        if (wayToEnd == "by a touch") Finger.Drag(heroButtonPosition, offset: default);
        else if (wayToEnd == "by the back key") PressBack();
        else RunSeconds(1.5f);
        Assert.Null(World.Find("film"));

        RunSeconds(1);
        Assert.Equal(UIManager.Panels.MainMenu, Game.UI.curPanel);
        Assert.Empty(PopupManager.activeOtherUI);

        Finger.Tap("button1");
    }
}
