/*
 * Checks the statistics popup's text and the kill counter behind it. The first test writes raw
 * values into the hero's statistics before opening the popup, then compares single lines of its
 * two columns. The second plays an endless game and reads the counter after the game is stopped.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupStatsTests : ScreenTestBase
{
    const int furthestLevel = (int)E.StatsOverall.FurthestLevel;

    [Fact]
    public void Statistics_show_rounded_numbers_the_time_in_hours_and_the_name_of_the_furthest_area()
    {
        // Halves are rounded to the even neighbour: 2.5 gives "2" and 3.5 gives "4".
        Hero.statsOverall[(int)E.StatsOverall.BestGold] = 2.5f;
        Hero.statsOverall[(int)E.StatsOverall.BestDistance] = 3.5f;
        // 3725 seconds are 1 hour, 2 minutes and 5 seconds. Only the minutes are padded, hence
        // "1:02:5".
        Hero.statsOverall[(int)E.StatsOverall.TotalVellTime] = 3725;
        Hero.statsOverall[furthestLevel] = 40;
        var popup = Open("popupStats").Get<PopupStats>()!;
        string[] names = popup.labelOverall.Text.Split('\n');
        string[] values = popup.labelOverallVals.Text.Split('\n');
        Assert.Equal((18, 18), (names.Length, values.Length));
        Assert.Equal(["2", "4", "1:02:5", "Castle 2"], [values[0], values[1], values[4], values[furthestLevel]]);
    }

    [Fact]
    public void Kill_statistic_counts_each_enemy_once_and_no_pickups()
    {
        Hero.sawTutorial = true;
        Game.StartGameMode(E.GameModes.Endless);
        RunSeconds(2);
        int pickupId = Array.FindIndex(Game.Data.battleObjects.battleObjectData,
            row => row.GetSpawnType() == E.SpawnTypes.Item);
        Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, 1, default, 0)!.DeathEffect(-1);
        Game.LevelM.SpawnSpecific(pickupId, 1, default, 0)!.DeathEffect(-1);
        Game.StopGame();
        Assert.Equal(1, Hero.statsOverall[(int)E.StatsOverall.MonsterKills]);
    }
}
