/*
 * Checks when and where unlocked achievements are announced. There are two banners with a queue
 * each: the usual one, and another at the bottom of the screen that is used while a popup is open
 * or a boss is near. The tests hand achievements to the UI, let time pass and look at the banners
 * or their queues.
 */
using Tormalyn;

namespace Tests.Ui;

public class CmpAchievementUnlockedTests : ScreenTestBase
{
    [Fact]
    public void Unlocked_achievements_are_shown_one_after_the_other_and_each_gets_a_check_mark()
    {
        var banner = Game.UI.cmpAchievementUnlocked;
        var achievements = Game.Data.achievements.achievementData;
        // The banner must also work while the clock of the game is paused.
        Game.Clock.Pause();
        foreach (int i in new[] { 0, 1 }) Game.UI.ShowAchievementUnlocked(achievements[i]);
        foreach (int i in new[] { 0, 1 })
        {
            // Each achievement takes 1.5 + 1 + 0.55 = 3.05 seconds. The check mark is still
            // missing after 1.5 seconds and complete after 2.5.
            RunSeconds(1.5f);
            Assert.Equal(achievements[i].name, banner.labelName.Text);
            Assert.Equal(0f, banner.spriteComplete.Alpha);
            RunSeconds(1);
            Assert.Equal(1, banner.spriteComplete.Alpha);
            RunSeconds(0.55f);
        }

        Assert.Equal(0, banner.widgeAchievement.Alpha);
    }

    [Fact]
    public void Achievement_waits_until_the_player_has_had_time_to_read_the_result_of_the_run()
    {
        Hero.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        Game.StopGame();
        var banner = Game.UI.cmpAchievementUnlocked;
        Game.UI.ShowAchievementUnlocked(Game.Data.achievements.achievementData[0]);
        // Two seconds after the end of the run the banner is still hidden, and after five it is
        // visible.
        RunSeconds(2);
        Assert.Equal(0, banner.widgeAchievement.Alpha);
        RunSeconds(3);
        Assert.InRange(banner.widgeAchievement.Alpha, 1, 5);
    }

    [Fact]
    public void Achievement_moves_to_the_bottom_of_the_screen_when_a_popup_opens()
    {
        var achievement = Game.Data.achievements.achievementData[0];
        Game.UI.ShowAchievementUnlocked(achievement);
        RunSeconds(1);
        Open("popupOptions");
        RunSeconds(1);
        Assert.Equal(0, Game.UI.cmpAchievementUnlocked.widgeAchievement.Alpha);
        Assert.Equal(achievement.name, Game.UI.cmpAchievementInPopup.labelName.Text);
        Assert.InRange(Game.UI.cmpAchievementInPopup.widgeAchievement.Alpha, 1, 5);
    }

    [Fact]
    public void Achievement_does_not_cover_a_boss()
    {
        StartBossFight();
        SimulatedRun.ClosePopups();
        var achievement = Game.Data.achievements.achievementData[AchievementId.FloorMaster];
        Game.UI.ShowAchievementUnlocked(achievement);
        // The queues are checked right after the call, so the choice of the banner is tested
        // without waiting for an animation.
        Assert.DoesNotContain(achievement, Game.UI.cmpAchievementUnlocked.toDisplay);
        Assert.Contains(achievement, Game.UI.cmpAchievementInPopup.toDisplay);
    }
}
