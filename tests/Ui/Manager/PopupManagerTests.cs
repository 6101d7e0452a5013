using Tormalyn;

namespace Tests.Ui;

public class PopupManagerTests : ScreenTestBase
{
    static IEnumerable<string> Stack => Game.PopupM.activePopups.Select(popup => popup.Name);

    [Fact]
    public void The_back_key_closes_one_thing_at_a_time_the_innermost_first()
    {
        Game.Clock.PauseWhileExists(Open("popupInfo"));
        Open("popupAttributes");
        Open("popupPurchaseComplete");
        Open("popupLevelUp");
        PressBack();
        string answer = "";
        Game.PopupM.CreateConfirmation(["One", ""], callBackNo: () => answer += "one ");
        Game.PopupM.CreateConfirmation(["Two", ""], callBackNo: () => answer += "two ");

        PressBack();
        Assert.Equal("two ", answer);
        PressBack();
        Assert.Equal("two one ", answer);
        Assert.Equal(["popupPurchaseComplete", "popupAttributes", "popupInfo"], Stack);
        PressBack();
        Assert.Equal(["popupAttributes", "popupInfo"], Stack);
        PressBack();
        Assert.Equal(["popupInfo"], Stack);
        Assert.True(Game.Clock.isPaused);
        PressBack();
        Assert.Null(PopupManager.activePopup);
        Assert.False(Game.Clock.isPaused);
    }

    [Fact]
    public void What_is_on_top_is_touched_first()
    {
        var below = Open("popupInfo");
        var above = Open("popupInfo");
        Assert.NotEqual(below, above);
        var question = Game.PopupM.CreateConfirmation(["Sure?", ""])!;
        RunSeconds(AnimationSeconds);
        var low = Finger.On(below.GetChild("containerBG/buttonOkay"));
        var high = Finger.On(question.GetChild("containerBG/buttonYes"));
        Assert.Equal(question.Find("containerBG/buttonYes"), Touch.At(high));
        Assert.Equal(question.Find("veil"), Touch.At(low));

        TapChild(question, "containerBG/buttonYes");
        Assert.Equal(above.Find("containerBG/buttonOkay"), Touch.At(low));
    }

    [Fact]
    public void What_lies_below_a_question_waits_for_the_answer()
    {
        Open("panelLevelEnd");
        var question = Game.PopupM.CreateConfirmation(["Sure?", ""])!;
        for (int i = 0; i < 20; i++)
        {
            Input.PressPointer();
            Input.ReleasePointer();
            RunSeconds(0.5f);
        }

        Assert.Equal(UIManager.Panels.LevelEnd, Game.UI.curPanel);
        TapChild(question, "containerBG/buttonNo");
        RunSeconds(12);
        Assert.True(Game.UI.panelLevelEnd.labelTap.Object.IsActive);
    }

    /// <summary>The player taps three times per second at the position of the button.</summary>
    [Theory]
    [InlineData("popupRevive",   "Main_buttonClose")]
    [InlineData("panelGameOver", "buttonRetry")]
    [InlineData("popupDialog",   "buttonNext")]
    public void Blows_that_go_on_after_a_fight_decide_nothing_until_he_has_seen_the_card(string card, string button)
    {
        var screen = Open(card);
        var key = World.GetChild(button);
        for (int i = 0; i < 18; i++)
        {
            if (i == 7) Assert.True(screen.IsActive);
            if (screen.Exists() && screen.IsActive) Finger.TapAt(Finger.On(key));
            RunSeconds(1 / 3f);
        }

        Assert.False(screen.Exists() && screen.IsActive);
    }

    [Fact]
    public void Closing_tells_who_opened_it_and_who_lies_below_comes_back()
    {
        string closed = "";
        var first = Game.PopupM.SetActivePopup(E.PopupList.Info, callBack: () => closed += "first ");
        Game.PopupM.SetActivePopup(E.PopupList.Info, callBack: () => closed += "second ");
        Game.PopupM.RemoveActivePopup();
        Assert.Equal("second ", closed);
        Assert.Equal(first, PopupManager.activePopup);
        Assert.Equal(200, first!.Get<Layer>()!.Depth);
        // A popup that is destroyed directly is removed from the list too.
        Game.PopupM.SetActivePopup(E.PopupList.Info)!.Destroy();
        Assert.Equal(first, PopupManager.activePopup);
    }

    [Fact]
    public void A_popup_that_is_not_there_is_refused_and_the_game_goes_on()
    {
        bool wentOn = false;
        Assert.Null(Game.PopupM.SetActivePopup((E.PopupList)999, callBack: () => wentOn = true, pausesGame: true));
        Assert.True(wentOn);
        Assert.False(Game.Clock.isPaused);

        var under = Open("popupInfo");
        Assert.Null(Game.PopupM.SetActivePopup((E.PopupList)999));
        Assert.Equal(under, PopupManager.activePopup);
    }
}
