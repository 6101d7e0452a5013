using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupAchievementsTests : ScreenTestBase
{
    [Theory]
    [InlineData(2, 3, "67%", false)]
    [InlineData(7, 3, "100%", true)]
    public void A_deed_shows_its_progress_and_then_its_reward(float done, int goal, string expected, bool isDone)
    {
        var deed = Game.AchievementM.achievementData.sortedAchieves[4];
        int before = deed.goal[2];
        deed.goal[2] = goal;
        Hero.achievementProgress[deed.id] = done;
        var book = Open("popupAchievements").Get<PopupAchievements>()!;
        deed.goal[2] = before;

        var row = book.gridIcons[4];
        Assert.Equal((expected, MathF.Min(1, done / goal)), (row.labelProgress.Text, row.spriteProgress.FillAmount));
        Assert.Equal((isDone, isDone, !isDone),
            (row.spriteBGGold.Object.IsActive, row.labelReward.Object.IsActive, row.spriteBar.Object.IsActive));
        Assert.Equal("REWARD: 50 Gold", row.labelReward.Text);
        Assert.Equal($"Completed: {(isDone ? 1 : 0)}/{Game.Data.achievements.achievementData.Length}", book.labelCompleted.Text);
    }
}
