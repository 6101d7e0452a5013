using Tormalyn;

namespace Tests.Screens;

public class PopupGamePromoTests : BrowserTestBase
{
    static SceneObject Top => PopupManager.activePopup!;

    /// <summary>The button, what the hero gets for it, and whether he is asked again.</summary>
    [Theory]
    [InlineData("followButton", 50, false)]
    [InlineData("noThanksButton", 0, false)]
    [InlineData("closeButton", 0, true)]
    public void Another_game_pays_who_follows_it_and_comes_back_to_who_has_not_answered(string button, int coins, bool returns)
    {
        int had = Hero.currencyEpicCoins;
        Open("popupGamePromo");
        RunSeconds(1);
        TapChild(Top, "Main/" + button);
        if (coins > 0) TapChild(PopupManager.activeOtherUI[^1], "containerBG/buttonNo");
        RunSeconds(1);
        Assert.Equal((coins, coins > 0 ? 1 : 0), (Hero.currencyEpicCoins - had, openedLinks.Count));
        Assert.Null(PopupManager.activePopup);
        Assert.Equal(returns, !Hero.GamePromoFollowedURLS.Concat(Hero.GamePromoNoThanksURLS).Any());
    }
}
