using Tests.Progression;
using Tormalyn;
using Xunit.Abstractions;

namespace Tests.Bot;

/// <summary>
/// <c>dotnet test tests --filter CareerTests --logger "console;verbosity=detailed"</c> prints the diaries.
/// </summary>
public class PlaythroughTests(ITestOutputHelper paper) : LootTestBase
{
    const int patience = 10, mostRuns = 250;

    Playthrough Begin(int seed)
    {
        Rng.Seed(seed);
        SaveDataManager.ClearPlayerData(PlayerManager.CurPlayerIndex);
        Hero.sawTutorial = true;
        return new(Skill.Usual, seed, AdvanceHours);
    }

    /// <summary>
    /// Never a wall: nothing beats him more than ten times. Never a flood: there is always something to save for, and
    /// no three new places in a row that leave him without a scratch.
    /// </summary>
    [Theory, Trait("Speed", "Slow"), InlineData(1), InlineData(3)]
    public void An_average_player_comes_to_the_end_of_the_map(int seed)
    {
        var career = Begin(seed);
        int unhurt = 0, satisfied = 0;
        paper.WriteLine(RunRecord.TableHeader);
        for (int runs = 0; !career.IsMapCompleted; runs++)
        {
            var entry = career.PlayNextRun();
            paper.WriteLine(entry.ToString());
            Assert.True(runs < mostRuns, "There is no end.");
            if (entry.IsNewPlace)
            {
                Assert.True(entry.Result.Won || entry.Attempt <= patience, $"{entry.Result.Name} is a wall.");
                unhurt = entry.Result is { Won: true, LowestHealth: > 0.99f } ? unhurt + 1 : 0;
                Assert.True(unhurt < 3, $"{entry.Result.Name} is the third place that is only a walk.");
            }
            satisfied = entry.HasUpgradeToSaveFor || entry.Gold < 10_000 ? 0 : satisfied + 1;
            Assert.True(satisfied < 5, $"{entry.Gold} gold, and nothing to buy for it.");
        }
    }

    /// <summary>The first evening: what comes when.</summary>
    [Fact, Trait("Speed", "Slow")]
    public void A_new_player_soon_meets_the_first_boss_and_beats_him_within_the_hour()
    {
        const int players = 10, bosses = (int)E.StatsOverall.BossKills;
        int met = 0, beaten = 0;
        for (int seed = 1; seed <= players; seed++)
        {
            var career = Begin(seed);
            paper.WriteLine($"player {seed}");
            List<int> known = [];
            bool hasMet = false;
            for (int run = 1; run <= 8; run++)
            {
                bool hadWon = Hero.statsOverall[bosses] > 0;
                var entry = career.PlayNextRun();
                var finds = Game.Data.keyItems.keyItemData.Where(item =>
                    Hero.KeyItemInfo.keyItems[item.id] != 0 && !known.Contains(item.id)).ToList();
                known.AddRange(finds.Select(item => item.id));
                paper.WriteLine(FormattableString.Invariant(
                    $"  {60 * entry.Hours,3:0} min, {entry.Result.Distance,3} m, level {entry.Result.Level} to {Hero.level}, bosses {Hero.statsOverall[bosses]}, finds {string.Join(", ", finds.Select(item => item.name))}"));
                if (run <= 3) hasMet |= entry.Result.BossHealth > 0 || Hero.statsOverall[bosses] > 0;
                if (!hadWon && Hero.statsOverall[bosses] > 0 && entry.Hours <= 1) beaten++;
            }
            if (hasMet) met++;
        }
        Assert.True(met == players && beaten == players,
            $"{met} have met him by the third run, {beaten} of {players} have beaten him in the first hour.");
    }
}
