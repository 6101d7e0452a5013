/*
 * Checks content that is opened by its name: the hero survives while an enemy or spell is tried
 * out, this protection ends with the next run, and the main buttons of popups log no errors.
 */
using Tests.Ui;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Debug;

public class TryoutTests : ScreenTestBase
{
    [Theory]
    [InlineData("enemy17")]
    [InlineData("spell1")]
    public void Hero_is_immortal_while_a_developer_tries_out_an_enemy_or_spell_but_not_in_the_next_run(string screen)
    {
        Assert.True(Tryout.Show(screen));

        RunSeconds(20);
        Assert.True(Game.playerActive && !Game.PlayerM.isDying);

        Game.StopGame();
        Game.StartGameMode(E.GameModes.Endless);
        // Such high damage makes the hero die unless the immortality has carried over from the
        // tryout.
        Game.PlayerM.TakeDamage(new DamageDef(null, 100_000, DamageType.Magic));
        Assert.True(Game.PlayerM.isDying);
    }

    [Theory]
    [InlineData("popupItemShop", "buttonBuy")]
    [InlineData("popupLegendComplete", "buttonYes")]
    [InlineData("popupPetCharm", "buttonBuy")]
    public void Tapping_the_main_button_of_a_popup_opened_by_its_name_logs_no_errors(string popup, string button)
    {
        Open(popup);
        RunSeconds(1);
        Tap(button);
        RunSeconds(1);
        Assert.Empty(Errors);
    }
}
