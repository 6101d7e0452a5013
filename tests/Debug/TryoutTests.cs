using Tests.Ui;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Debug;

public class TryoutTests : ScreenTestBase
{
    [Theory]
    [InlineData("enemy17")]
    [InlineData("spell1")]
    public void The_hero_of_a_trial_does_not_fall_but_the_next_one_does(string trial)
    {
        Assert.True(Tryout.Show(trial));
        RunSeconds(20);
        Assert.True(Game.playerActive && !Game.PlayerM.isDying);

        Game.StopGame();
        Game.StartGameMode(E.GameModes.Endless);
        Game.PlayerM.TakeDamage(new DamageDef(null, 100_000, DamageType.Magic));
        Assert.True(Game.PlayerM.isDying);
    }

    [Theory]
    [InlineData("popupItemShop", "buttonBuy")]
    [InlineData("popupLegendComplete", "buttonYes")]
    [InlineData("popupPetCharm", "buttonBuy")]
    public void A_popup_that_is_tried_out_is_filled_and_its_button_works(string popup, string button)
    {
        Open(popup);
        RunSeconds(1);
        Tap(button);
        RunSeconds(1);
        Assert.Empty(Errors);
    }
}
