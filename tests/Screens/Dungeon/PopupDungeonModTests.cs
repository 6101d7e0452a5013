/*
 * Checks that the button for the dungeon's rules still reacts when its banner has faded out.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupDungeonModTests : DungeonScreenTestBase
{
    [Fact]
    public void Rules_button_can_be_tapped_while_its_blinking_banner_is_invisible()
    {
        Hero.sawTutorial = true;
        Game.StartDailyD();
        var button = ButtonDungeonMod.Instance!;
        RunSeconds(1);
        button.SlideIn();
        var banner = button.anchorMod;
        // Steps single frames to stop exactly when the banner is invisible; the limit of 600 keeps
        // a banner that never fades from hanging the test.
        for (int frame = 0; frame < 600 && banner.Alpha > 0; frame++) World.Step();
        Assert.Equal(0, banner.Alpha);

        Finger.Tap(button.Object);
        Assert.Equal("popupDungeonMod", PopupManager.activePopup?.Name);
    }
}
