/*
 * Checks that the banner for completed quests shows one quest at a time and holds back during a
 * boss fight and shortly after it. The tests pass quests to the UI and read the banner at fixed
 * moments.
 */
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
        // This is 3.1 seconds after the start, so the first quest has had its turn of about 3
        // seconds.
        RunSeconds(1.2f);
        Assert.Equal("second", banner.labelDesc.Text);
        RunSeconds(3);
        Assert.Equal(0f, banner.widgeAchievement.Alpha);
        Assert.False(banner.showingCompletion);
    }

    [Fact]
    public void Completed_quest_waits_until_a_boss_fight_has_ended_and_the_player_has_had_time_to_read_the_result()
    {
        StartBossFight();
        SimulatedRun.ClosePopups();
        var banner = Game.UI.cmpQuestCompletion;
        Game.UI.ShowQuestCompletion(new CrusadeDef { name = "Block 10 attacks" });
        RunSeconds(1);
        Assert.Equal(0, banner.widgeAchievement.Alpha);

        Game.StopGame();
        // Ending the fight isn't enough: the banner is still hidden after 2 seconds and visible
        // after 5.
        RunSeconds(2);
        Assert.Equal(0, banner.widgeAchievement.Alpha);

        RunSeconds(3);
        Assert.InRange(banner.widgeAchievement.Alpha, 1, 5);
    }
}
