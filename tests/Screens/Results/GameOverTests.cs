/*
 * Runs the daily dungeon for three seconds, stops it and looks at the results panel. One test
 * waits until the panel shows its quest text, the other checks whether the run is announced as a
 * new best.
 */
using Tormalyn;

namespace Tests.Screens;

/// <summary>Tests the results panel after a run through the daily dungeon.</summary>
public class GameOverTests : DungeonScreenTestBase
{
    [Fact]
    public void Results_of_a_dungeon_run_show_the_remaining_distance_and_no_retry_button()
    {
        Hero.sawTutorial = true;
        Game.StartDailyD();
        RunSeconds(3);
        Game.StopGame();
        RunSeconds(8);
        var label = World.GetChild("panelGameOver/containerQuest/labelDesc");
        Assert.True(label.IsActive);
        Assert.Matches(@"^You're \d+m away", label.Get<Label>()!.Text);
        Assert.Null(World.Find("buttonRetry"));
    }

    /// <summary>
    /// Three seconds are far too short for a distance of 5000, so only a record that is ignored
    /// lets the run count as a new best.
    /// </summary>
    [Theory]
    [InlineData(5000, 0, true), InlineData(0, 5000, false)]
    public void Dungeon_run_counts_as_a_new_best_only_compared_with_other_dungeon_runs(
        int bestClassic, int bestDungeon, bool isNewBest)
    {
        Hero.sawTutorial = true;
        Hero.highScore = bestClassic;
        Hero.furthestDailyDungeonDist = bestDungeon;
        Game.StartDailyD();
        RunSeconds(3);
        Game.StopGame();
        RunSeconds(1);
        Assert.Equal(isNewBest, World.Find("labelNewBest") is not null);
    }
}
