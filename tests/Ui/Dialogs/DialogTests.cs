/*
 * Plays one character dialog from its first page to its last and checks the button label, the
 * typewriter, the end callback and the pause state on the way. The same dialog is then requested
 * twice more, so the second half depends on the first having marked it as seen.
 */
using Tormalyn;

namespace Tests.Ui;

public class DialogTests : ScreenTestBase
{
    [Fact]
    public void Dialog_shows_its_pages_one_by_one_and_then_the_game_continues()
    {
        bool hasEnded = false;
        var dialog = Game.Data.dialog.dialogData[DialogId.GoblinKing];
        Game.PopupM.CreateCharDialog(dialog, () => hasEnded = true);
        RunSeconds(1);

        var nextLabel = World.Get<Label>("popupDialog/containerBG/buttonNext/label");
        var typewriter = World.Get<Dialog>("popupDialog").typeWriter;
        Assert.Equal("Next", nextLabel.Text);
        Assert.False(typewriter.IsDone);
        // Speeding up only completes the text of the current page. The page itself is turned by a
        // separate tap on the next button.
        Tap("buttonSpeedUp");
        Assert.Equal("Next", nextLabel.Text);
        Assert.True(typewriter.IsDone);
        Tap("buttonNext");
        Assert.Equal("Okay", nextLabel.Text);
        Assert.False(typewriter.IsDone);
        Tap("buttonSpeedUp");
        Assert.True(typewriter.IsDone);
        PressBack();
        Assert.True(hasEnded);
        Assert.False(Game.Clock.isPaused);

        // The hero has already seen this dialog, so it isn't shown again unless the player wants to see all dialogs.
        Game.PopupM.CreateCharDialog(dialog);
        Assert.Empty(PopupManager.activeOtherUI);
        Hero.showStory = true;
        Game.PopupM.CreateCharDialog(dialog);
        Assert.Single(PopupManager.activeOtherUI);
    }
}
