/*
 * Opens the list of achievements with a chosen progress and goal for one of them, and checks its
 * row and the total in both the unfinished and the completed state.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupAchievementsTests : ScreenTestBase
{
    [Theory]
    [InlineData(2, 3, "67%", false)]
    [InlineData(7, 3, "100%", true)]
    public void Achievement_shows_its_progress_until_it_is_completed_and_its_reward_after_that(
        float progress, int goal, string percentage, bool isCompleted)
    {
        var achievement = Game.AchievementM.achievementData.sortedAchieves[4];
        int originalGoal = achievement.goal[2];
        // The goal belongs to shared game data, so it is changed just while the popup opens and
        // fills its rows, then put back for other tests.
        achievement.goal[2] = goal;
        Hero.achievementProgress[achievement.id] = progress;
        var popup = Open("popupAchievements").Get<PopupAchievements>()!;
        achievement.goal[2] = originalGoal;

        // Rows follow the sorted list, so index 4 is the achievement changed above.
        var row = popup.gridIcons[4];
        // 2 of 3 gives 0.667, shown as 67%. 7 of 3 would be 2.33, but the bar is capped at 1 and
        // the text at 100%.
        Assert.Equal((percentage, MathF.Min(1, progress / goal)),
            (row.labelProgress.Text, row.spriteProgress.FillAmount));
        Assert.Equal((isCompleted, isCompleted, !isCompleted),
            (row.spriteBGGold.Object.IsActive, row.labelReward.Object.IsActive, row.spriteBar.Object.IsActive));
        Assert.Equal("REWARD: 50 Gold", row.labelReward.Text);

        int completedCount = isCompleted ? 1 : 0;
        int totalCount = Game.Data.achievements.achievementData.Length;
        Assert.Equal($"Completed: {completedCount}/{totalCount}", popup.labelCompleted.Text);
    }
}
