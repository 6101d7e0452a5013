using Tormalyn;

namespace Tests.Screens;

/// The result of a run through the daily dungeon.
public class GameOverTests : DungeonScreenStage
{
    [Fact]
    public void The_result_tells_how_far_it_is_to_the_end_and_offers_no_second_try()
    {
        Hero.sawTutorial = true;
        Game.StartDailyD();
        Seconds(3);
        Game.StopGame();
        Seconds(8);
        Assert.Matches(@"^You're \d+m away",
            World.Find("panelGameOver/containerQuest/labelDesc") is { IsActive: true } told ? told.Get<Label>()!.Text : "");
        Assert.Null(World.Find("buttonRetry"));
    }
}
