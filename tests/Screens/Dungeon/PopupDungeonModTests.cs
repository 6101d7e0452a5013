using Tormalyn;

namespace Tests.Screens;

public class PopupDungeonModTests : DungeonScreenTestBase
{
    [Fact]
    public void The_sign_of_the_rules_takes_a_tap_between_two_blinks()
    {
        Hero.sawTutorial = true;
        Game.StartDailyD();
        var sign = ButtonDungeonMod.Instance!;
        RunSeconds(1);
        sign.SlideIn();
        for (int frame = 0; frame < 600 && sign.anchorMod.Alpha > 0; frame++) World.Step();
        Assert.Equal(0, sign.anchorMod.Alpha);
        Finger.Tap(sign.Object);
        Assert.Equal("popupDungeonMod", PopupManager.activePopup?.Name);
    }
}
