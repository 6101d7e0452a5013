using Tormalyn;

namespace Tests.Ui;

public class PopupConfirmationTests : ScreenStage
{
    [Theory]
    [InlineData("buttonYes", "yes")]
    [InlineData("buttonNo", "no")]
    public void A_question_stops_the_game_until_it_is_answered(string button, string expected)
    {
        string answer = "";
        var question = Game.PopupM.CreateConfirmation(["Sure?", "Really?"], callBackYes: () => answer += "yes",
            callBackNo: () => answer += "no")!;
        Seconds(Moment);
        Assert.True(Game.Clock.isPaused);
        TapIn(question, "containerBG/" + button);
        Assert.Equal((expected, false), (answer, Game.Clock.isPaused));
        Assert.Empty(PopupManager.activeOtherUI);
    }
}
