/*
 * Checks that the messages which can appear during a run have separate places on the screen. It
 * starts a run, pairs each message with the one below it and compares their bounds, without having
 * to show the messages.
 */
using Tormalyn;

namespace Tests.Ui;

public class BannersTests : ScreenTestBase
{
    [Fact]
    public void Messages_that_appear_together_do_not_cover_each_other()
    {
        Hero.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        var ui = Game.UI;
        var dungeonFloor = ui.hud.containerDailyDLevel.Get<Widget>("spriteIcon");
        var frozenHint = ui.hud.tapVellContainer.Get<Label>("label");

        // From top to bottom.
        (Widget Upper, Widget Lower)[] neighbors =
        [
            (dungeonFloor, ui.cmpAchievementUnlocked.widgeAchievement),
            (ui.cmpAchievementUnlocked.widgeAchievement, ui.cmpQuestCompletion.widgeAchievement),
            (ui.cmpQuestCompletion.widgeAchievement, ui.hud.labelAreaComplete),
            (ui.hud.labelAreaComplete, frozenHint),
            (frozenHint, ui.cmpItemFound.widget),
            (ui.cmpItemFound.widget, ui.cmpAchievementInPopup.widgeAchievement),
            (ui.cmpItemFound.widget, ui.cmpTextSlideout.widget),
        ];
        // The y axis points up, so two messages overlap if the lower edge of the upper one is
        // below the upper edge of the lower one. Edges that just touch are allowed.
        var overlaps = neighbors.Where(pair => pair.Upper.Bounds.Min.Y < pair.Lower.Bounds.Max.Y);
        // Comparing names instead of a count makes a failed test tell which messages overlap.
        Assert.Empty(overlaps.Select(pair => $"{pair.Upper.Object.Name} and {pair.Lower.Object.Name}"));
    }
}
