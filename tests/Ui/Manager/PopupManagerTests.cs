/*
 * Checks how popups, panels and questions are stacked: which of them gets a tap or the back key,
 * when callbacks run and how long the game stays paused. Open puts a screen on top, while
 * questions come from CreateConfirmation and are kept apart from the list of active popups.
 * Closing the frontmost one must make the one below active again.
 */
using Tormalyn;

namespace Tests.Ui;

public class PopupManagerTests : ScreenTestBase
{
    /// <summary>
    /// The newest popup comes first, as the expected lists in the test of the back key show.
    /// </summary>
    static IEnumerable<string> OpenPopups => Game.PopupM.activePopups.Select(popup => popup.Name);

    [Fact]
    public void Back_key_closes_only_the_frontmost_popup_or_question()
    {
        // The pause belongs to the lowest popup, so the clock must keep standing until the last
        // one has been closed.
        Game.Clock.PauseWhileExists(Open("popupInfo"));
        Open("popupAttributes");
        Open("popupPurchaseComplete");
        Open("popupLevelUp");
        PressBack();
        string answer = "";
        Game.PopupM.CreateConfirmation(["One", ""], callBackNo: () => answer += "one ");
        // The back key counts as a no. The answers are collected in one string, so it also shows
        // that the newer question is answered first.
        Game.PopupM.CreateConfirmation(["Two", ""], callBackNo: () => answer += "two ");

        PressBack();
        Assert.Equal("two ", answer);
        PressBack();
        Assert.Equal("two one ", answer);
        Assert.Equal(["popupPurchaseComplete", "popupAttributes", "popupInfo"], OpenPopups);
        PressBack();
        Assert.Equal(["popupAttributes", "popupInfo"], OpenPopups);
        PressBack();
        Assert.Equal(["popupInfo"], OpenPopups);
        Assert.True(Game.Clock.isPaused);
        PressBack();
        Assert.Null(PopupManager.activePopup);
        Assert.False(Game.Clock.isPaused);
    }

    [Fact]
    public void Tap_reaches_only_the_topmost_popup()
    {
        var below = Open("popupInfo");
        var above = Open("popupInfo");
        Assert.NotEqual(below, above);
        var question = Game.PopupM.CreateConfirmation(["Sure?", ""])!;
        RunSeconds(AnimationSeconds);
        var lowerPosition = Finger.On(below.GetChild("containerBG/buttonOkay"));
        var upperPosition = Finger.On(question.GetChild("containerBG/buttonYes"));
        Assert.Equal(question.Find("containerBG/buttonYes"), Touch.At(upperPosition));
        // The veil of the question lies over both popups and catches taps next to its own buttons.
        Assert.Equal(question.Find("veil"), Touch.At(lowerPosition));

        TapChild(question, "containerBG/buttonYes");
        // Both popups have the same layout, so their buttons share one position. With the question
        // gone, the upper one gets the tap.
        Assert.Equal(above.Find("containerBG/buttonOkay"), Touch.At(lowerPosition));
    }

    [Fact]
    public void Panel_ignores_taps_until_the_question_above_it_is_answered()
    {
        Open("panelLevelEnd");
        var question = Game.PopupM.CreateConfirmation(["Sure?", ""])!;
        // Twenty taps, half a second apart, cover 10 seconds in which the panel could wrongly
        // react.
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
    [InlineData("popupRevive", "Main_buttonClose")]
    [InlineData("panelGameOver", "buttonRetry")]
    [InlineData("popupDialog", "buttonNext")]
    public void Popup_after_a_fight_ignores_attack_taps_for_some_seconds(string screenName, string buttonName)
    {
        var screen = Open(screenName);
        var button = World.GetChild(buttonName);
        for (int i = 0; i < 18; i++)
        {
            // Seven rounds are 7/3, or about 2.3 seconds, and the screen must have survived the
            // taps until then. After all 18 rounds, or 6 seconds, a tap must have closed it.
            if (i == 7) Assert.True(screen.IsActive);
            if (screen.Exists() && screen.IsActive) Finger.TapAt(Finger.On(button));
            RunSeconds(1 / 3f);
        }

        Assert.False(screen.Exists() && screen.IsActive);
    }

    [Fact]
    public void Closing_a_popup_runs_only_its_own_callback_and_activates_the_popup_below()
    {
        string closed = "";
        var first = Game.PopupM.SetActivePopup(E.PopupList.Info, callBack: () => closed += "first ");
        Game.PopupM.SetActivePopup(E.PopupList.Info, callBack: () => closed += "second ");
        Game.PopupM.RemoveActivePopup();
        // The first callback must not have run yet, because its popup is still open.
        Assert.Equal("second ", closed);
        Assert.Equal(first, PopupManager.activePopup);
        Assert.Equal(200, first!.Get<Layer>()!.Depth);

        // A popup that is destroyed directly is removed from the list too.
        Game.PopupM.SetActivePopup(E.PopupList.Info)!.Destroy();
        Assert.Equal(first, PopupManager.activePopup);
    }

    [Fact]
    public void Popup_that_cannot_open_runs_its_callback_and_does_not_pause_the_game()
    {
        bool hasRunCallback = false;
        // No popup belongs to this number, so opening it fails and returns null.
        const E.PopupList withoutLayout = (E.PopupList)999;
        // A pause is requested too, because one that began before the failure would have no popup
        // left to end it.
        Assert.Null(Game.PopupM.SetActivePopup(withoutLayout, callBack: () => hasRunCallback = true, pausesGame: true));
        Assert.True(hasRunCallback);
        Assert.False(Game.Clock.isPaused);

        var popupBelow = Open("popupInfo");
        // The failed attempt must leave the popup below active.
        Assert.Null(Game.PopupM.SetActivePopup(withoutLayout));
        Assert.Equal(popupBelow, PopupManager.activePopup);
    }
}
