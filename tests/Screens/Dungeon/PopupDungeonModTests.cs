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
        for (int frame = 0; frame < 600 && button.anchorMod.Alpha > 0; frame++) World.Step();
        Assert.Equal(0, button.anchorMod.Alpha);

        Finger.Tap(button.Object);
        Assert.Equal("popupDungeonMod", PopupManager.activePopup?.Name);
    }
}
