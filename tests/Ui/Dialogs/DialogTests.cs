using Tormalyn;

namespace Tests.Ui;

public class DialogTests : ScreenTestBase
{
    [Fact]
    public void A_dialog_turns_its_pages_and_then_the_game_goes_on()
    {
        bool isOver = false;
        var row = Game.Data.dialog.dialogData[DialogId.GoblinKing];
        Game.PopupM.CreateCharDialog(row, () => isOver = true);
        RunSeconds(1);
        var next = World.Get<Label>("popupDialog/containerBG/buttonNext/label");
        var typing = World.Get<Dialog>("popupDialog").typeWriter;
        Assert.Equal(("Next", false), (next.Text, typing.IsDone));
        Tap("buttonSpeedUp");
        Assert.Equal(("Next", true), (next.Text, typing.IsDone));
        Tap("buttonNext");
        Assert.Equal(("Okay", false), (next.Text, typing.IsDone));
        Tap("buttonSpeedUp");
        Assert.True(typing.IsDone);
        PressBack();
        Assert.Equal((true, false), (isOver, Game.Clock.isPaused));

        // The hero has already seen this dialog, so it isn't shown again.
        Game.PopupM.CreateCharDialog(row);
        Assert.Empty(PopupManager.activeOtherUI);
    }
}
