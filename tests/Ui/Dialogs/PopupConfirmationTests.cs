/*
 * Asks a question with two buttons, taps one of them and checks that the game is paused only until
 * then.
 */
using Tormalyn;

namespace Tests.Ui;

public class PopupConfirmationTests : ScreenTestBase
{
    [Theory]
    [InlineData("buttonYes", "yes")]
    [InlineData("buttonNo", "no")]
    public void Question_pauses_the_game_until_it_is_answered(string button, string expected)
    {
        // The callbacks append to the answer, so the comparison also fails if both run or one runs
        // twice.
        string answer = "";
        var question = Game.PopupM.CreateConfirmation(
            ["Sure?", "Really?"],
            callBackYes: () => answer += "yes",
            callBackNo: () => answer += "no")!;
        RunSeconds(AnimationSeconds);
        Assert.True(Game.Clock.isPaused);
        TapChild(question, "containerBG/" + button);
        Assert.Equal(expected, answer);
        Assert.False(Game.Clock.isPaused);
        Assert.Empty(PopupManager.activeOtherUI);
    }
}
