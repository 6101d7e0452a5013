using Tormalyn;

namespace Tests.Ui;

public class CmpQuestCompletionTests : ScreenTestBase
{
    [Fact]
    public void Completed_quests_fade_in_and_out_one_after_the_other()
    {
        var banner = Game.UI.cmpQuestCompletion;
        foreach (string name in new[] { "first", "second" })
        {
            Game.UI.ShowQuestCompletion(new CrusadeDef { name = name });
        }

        RunSeconds(1.9f);
        Assert.Equal("first", banner.labelDesc.Text);
        Assert.True(banner.widgeAchievement.Opacity == 1);
        RunSeconds(1.2f);
        Assert.Equal("second", banner.labelDesc.Text);
        RunSeconds(3);
        Assert.Equal(0f, banner.widgeAchievement.Alpha);
        Assert.False(banner.showingCompletion);
    }
}
