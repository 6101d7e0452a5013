using Tormalyn;

namespace Tests.Ui;

public class CmpAchievementUnlockedTests : ScreenTestBase
{
    [Fact]
    public void One_deed_after_another_each_with_its_stamp()
    {
        var banner = Game.UI.cmpAchievementUnlocked;
        var deeds = Game.Data.achievements.achievementData;
        Game.Clock.Pause();
        foreach (int i in new[] { 0, 1 }) Game.UI.ShowAchievementUnlocked(deeds[i]);
        foreach (int i in new[] { 0, 1 })
        {
            RunSeconds(1.5f);
            Assert.Equal((deeds[i].name, 0f), (banner.labelName.Text, banner.spriteComplete.Alpha));
            RunSeconds(1);
            Assert.Equal(1, banner.spriteComplete.Alpha);
            RunSeconds(0.55f);
        }

        Assert.Equal(0, banner.widgeAchievement.Alpha);
    }

    [Fact]
    public void A_deed_waits_until_the_result_of_the_run_has_been_read()
    {
        Hero.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        Game.StopGame();
        var banner = Game.UI.cmpAchievementUnlocked;
        Game.UI.ShowAchievementUnlocked(Game.Data.achievements.achievementData[0]);
        RunSeconds(2);
        Assert.Equal(0, banner.widgeAchievement.Alpha);
        RunSeconds(3);
        Assert.InRange(banner.widgeAchievement.Alpha, 1, 5);
    }
}
