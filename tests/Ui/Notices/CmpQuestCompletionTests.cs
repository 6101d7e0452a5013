using Tormalyn;
using Tormalyn.Content;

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

    [Fact]
    public void Completed_quest_does_not_cover_a_boss()
    {
        BossTryout.StartFight(E.Boss.GoblinKing);
        WaitFor(() => Game.LevelM.activeBoss.Exists(),
            eachFrame: () => Game.KillAllEnemies(reward: false, includeStatic: true));
        WaitFor(() => GetBossFeetY() < 0.4f, eachFrame: SimulatedRun.ClosePopups);
        Game.UI.ShowQuestCompletion(new CrusadeDef { name = "Defeat a boss" });
        RunSeconds(1);
        Assert.InRange(Game.UI.cmpQuestCompletion.widgeAchievement.Bounds.Max.Y, -1, GetBossFeetY());

        static float GetBossFeetY() => TYUtils.WorldToOvi(Game.LevelM.activeBoss!.enemy.renderer!.Bounds.Min).Y;
    }

    [Fact]
    public void Completed_quest_waits_until_the_player_has_had_time_to_read_the_result_of_the_run()
    {
        Hero.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        Game.StopGame();
        var banner = Game.UI.cmpQuestCompletion;
        Game.UI.ShowQuestCompletion(new CrusadeDef { name = "Run 10 meters" });
        RunSeconds(2);
        Assert.Equal(0, banner.widgeAchievement.Alpha);
        RunSeconds(3);
        Assert.InRange(banner.widgeAchievement.Alpha, 1, 5);
    }
}
