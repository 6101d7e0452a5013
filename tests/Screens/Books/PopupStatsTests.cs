using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupStatsTests : ScreenTestBase
{
    const int furthest = (int)E.StatsOverall.FurthestLevel;

    [Fact]
    public void His_life_in_numbers()
    {
        Hero.statsOverall[(int)E.StatsOverall.BestGold] = 2.5f;
        Hero.statsOverall[(int)E.StatsOverall.BestDistance] = 3.5f;
        Hero.statsOverall[(int)E.StatsOverall.TotalVellTime] = 3725;
        Hero.statsOverall[furthest] = 40;
        var book = Open("popupStats").Get<PopupStats>()!;
        string[] names = book.labelOverall.Text.Split('\n'), values = book.labelOverallVals.Text.Split('\n');
        Assert.Equal((18, 18), (names.Length, values.Length));
        Assert.Equal(["2", "4", "1:02:5", "Castle 2"], [values[0], values[1], values[4], values[furthest]]);
    }

    [Fact]
    public void A_monster_counts_once_and_what_he_picks_up_is_none()
    {
        Hero.sawTutorial = true;
        Game.StartGameMode(E.GameModes.Endless);
        RunSeconds(2);
        int pickup = Array.FindIndex(Game.Data.battleObjects.battleObjectData, row => row.GetSpawnType() == E.SpawnTypes.Item);
        foreach (int id in (int[])[(int)E.Enemies.Goblin, pickup]) Game.LevelM.SpawnSpecific(id, 1, default, 0)!.DeathEffect(-1);
        Game.StopGame();
        Assert.Equal(1, Hero.statsOverall[(int)E.StatsOverall.MonsterKills]);
    }
}
