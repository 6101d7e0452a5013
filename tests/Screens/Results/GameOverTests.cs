using Tormalyn;

namespace Tests.Screens;

/// <summary>The result of a run through the daily dungeon.</summary>
public class GameOverTests : DungeonScreenTestBase
{
    [Fact]
    public void The_result_tells_how_far_it_is_to_the_end_and_offers_no_second_try()
    {
        Hero.sawTutorial = true;
        Game.StartDailyD();
        RunSeconds(3);
        Game.StopGame();
        RunSeconds(8);
        Assert.Matches(@"^You're \d+m away",
            World.Find("panelGameOver/containerQuest/labelDesc") is { IsActive: true } told ? told.Get<Label>()!.Text : "");
        Assert.Null(World.Find("buttonRetry"));
    }

    [Theory]
    [InlineData(5000, 0, true), InlineData(0, 5000, false)]
    public void A_new_best_is_one_of_the_dungeon(int classic, int dungeon, bool isBest)
    {
        (Hero.sawTutorial, Hero.highScore, Hero.furthestDailyDungeonDist) = (true, classic, dungeon);
        Game.StartDailyD();
        RunSeconds(3);
        Game.StopGame();
        RunSeconds(1);
        Assert.Equal(isBest, World.Find("labelNewBest") is not null);
    }
}
