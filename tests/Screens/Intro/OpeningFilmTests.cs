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
    public void The_film_ends_and_leaves_the_title_untouched(string how, float after = 0.5f)
    {
        var overAHero = Finger.On(World.GetChild("button1"));
        World.Reset();
        Start.Begin(showIntro: true);
        RunSeconds(after);
        Assert.NotNull(World.Find("film"));
        if (how == "by a touch") Finger.Drag(overAHero, distance: default);
        else if (how == "by the back key") PressBack();
        else RunSeconds(1.5f);
        Assert.Null(World.Find("film"));
        RunSeconds(1);
        Assert.Equal(UIManager.Panels.MainMenu, Game.UI.curPanel);
        Assert.Empty(PopupManager.activeOtherUI);
        Finger.Tap("button1");
    }
}
