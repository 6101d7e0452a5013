using Tormalyn;

namespace Tests.Screens;

public class PopupGamePromoTests : BrowserTestBase
{
    static SceneObject TopPopup => PopupManager.activePopup!;

    /// <summary>
    /// Each row has the pressed button, the coins that the hero gets, and whether the popup appears again later.
    /// </summary>
    [Theory]
    [InlineData("followButton", 50, false)]
    [InlineData("noThanksButton", 0, false)]
    [InlineData("closeButton", 0, true)]
    public void Promo_for_another_game_rewards_followers_and_reappears_only_if_it_was_closed_without_a_choice(
        string button, int coins, bool returns)
    {
        int coinsBefore = Hero.currencyEpicCoins;
        Open("popupGamePromo");
        RunSeconds(1);
        TapChild(TopPopup, "Main/" + button);
        if (coins > 0) TapChild(PopupManager.activeOtherUI[^1], "containerBG/buttonNo");
        RunSeconds(1);
        Assert.Equal((coins, coins > 0 ? 1 : 0), (Hero.currencyEpicCoins - coinsBefore, openedLinks.Count));
        Assert.Null(PopupManager.activePopup);
        Assert.Equal(returns, !Hero.GamePromoFollowedURLS.Concat(Hero.GamePromoNoThanksURLS).Any());
    }
}
