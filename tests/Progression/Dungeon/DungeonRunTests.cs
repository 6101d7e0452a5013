/*
 * Checks the daily dungeon in two ways: some tests write distances, clock times or weather
 * straight into its state and call the rule under test, while others start a run and let game time
 * pass. The constructor loads a dungeon with a 3000 m target and resets the saved progress, so
 * prizes can be counted from zero. CheckPrizesAndSaveProgress turns the distance set on Dungeon
 * into prizes, which Progress counts, and the final one also puts a legendary chest into the
 * inventory.
 */
using Tormalyn;

namespace Tests.Progression;

/// <summary>Tests of the progress, the prizes and the daily reset in the daily dungeon.</summary>
public class DungeonRunTests : GameTestBase
{
    /// <summary>
    /// Looked up anew on each access, so a test that compares the dungeon before and after a load
    /// must keep the old reference in a variable.
    /// </summary>
    static DailyDungeonDef Dungeon => Game.DailyDungeon!;
    static DailyDungeonInfo Progress => Game.CurDungeonInfo;

    /// <summary>
    /// xUnit creates a new instance for each test case, so this setup runs before each of them.
    /// </summary>
    public DungeonRunTests()
    {
        Game.AllocateDungeonDirect(0, 3, 3000);
        Progress.Reset();
    }

    static int LegendaryChestCount =>
        Game.CurPlayerInv.items!.Count(item => item?.itemType == UseableItemType.LootChestTier3);

    [Fact]
    public void Hero_gets_a_prize_after_each_third_of_the_target_distance()
    {
        (int Meters, int PrizeCount)[] expected =
            [(994, 0), (996, 1), (1990, 1), (1995, 2), (2995, 2), (2997, 3), (3500, 3)];
        // The rows share one dungeon and run in rising distance, so prizes carry over from row to
        // row. The thresholds lie just short of each third of 3000 m: 994 m earns nothing and 996
        // m the first prize, while the third comes between 2995 and 2997 m.
        foreach (var (meters, prizeCount) in expected)
        {
            Dungeon.totalAccumulatedDist = meters;
            // Three calls would expose a prize that is given twice: at 996 m the count must still
            // be 1 after the last call.
            for (int i = 0; i < 3; i++) Dungeon.CheckPrizesAndSaveProgress();
            int chestCount = prizeCount == 3 ? 1 : 0;
            Assert.Equal((meters, prizeCount, chestCount), (meters, Progress.AwardedPrizes, LegendaryChestCount));
        }
    }

    [Theory]
    [InlineData("not a dungeon"), InlineData(""), InlineData("AAEAAAD/////AQAAAAAAAAAMAgAAAA==")]
    public void Corrupt_dungeon_file_logs_an_error_and_the_previous_dungeon_stays_loaded(string text)
    {
        ExpectsErrors = true;
        var previousDungeon = Dungeon;
        Resources.Add("DailyDungeonDefs/TestDungeon_77", text);
        Game.AllocateDungeonDirect(77, 3, 3000);
        Assert.Same(previousDungeon, Game.DailyDungeon);
        Assert.Contains(Errors, line => line.Contains("TestDungeon_77"));
    }

    /// <summary>
    /// 2500 m is past the first two thresholds, but one call awards only the next prize, so the
    /// second one needs another call.
    /// </summary>
    [Fact]
    public void Hero_who_passes_two_prize_distances_at_once_gets_both_prizes()
    {
        Dungeon.totalAccumulatedDist = 2500;
        Dungeon.CheckPrizesAndSaveProgress();
        Assert.Equal(1, Progress.AwardedPrizes);
        Dungeon.CheckPrizesAndSaveProgress();
        Assert.Equal(2, Progress.AwardedPrizes);
    }

    [Fact]
    public void Final_dungeon_prize_is_given_even_if_the_inventory_is_full()
    {
        // The case depends on the inventory holding no more than 60 items.
        for (int i = 0; i < 60; i++) Game.CurPlayerInv.AddItem(UseableItemType.LootSackTier1);
        Dungeon.totalAccumulatedDist = 3000;
        // A single call at the full distance has to deliver the chest, although no earlier prize
        // was collected.
        Dungeon.CheckPrizesAndSaveProgress();
        Assert.Equal(1, LegendaryChestCount);
    }

    [Fact]
    public void Dungeon_without_a_target_distance_gives_no_prizes()
    {
        // A third of zero is zero, so a plain comparison would put 500 m past all thresholds.
        Dungeon.targetDistance = 0;
        Dungeon.totalAccumulatedDist = 500;
        Dungeon.CheckPrizesAndSaveProgress();
        Assert.Equal(0, Progress.AwardedPrizes);
    }

    [Fact]
    public void Dungeon_restarts_after_the_last_level_with_stronger_enemies_and_more_gold()
    {
        var set = Dungeon.levelSets[0];
        int levelCount = Dungeon.totalNumLevels;
        float goldMultiple = set._GameModeDef.goldMultiple;
        var first = set.waveDefs[0][0];
        var second = set.waveDefs[0][1];
        // The restart changes these wave definitions in place, so the old numbers are copied
        // first.
        float[] before = [first.GetDistance(), second.GetDistance(), second.GetRate(), second.spawnMinLevel[0]];
        int hubCount = 0;
        for (int level = 0; level < levelCount; level++)
        {
            Dungeon.UpdateLevelProgress();
            // The flag is lowered by hand after counting, so one resting place is not counted
            // again at the next level. The total must equal the number of level sets.
            if (Dungeon.showDailyDungeonHub) hubCount++;
            Dungeon.showDailyDungeonHub = false;
        }
        Assert.Equal((Dungeon.levelSetCount, 0, 0, levelCount + 1),
            (hubCount, Dungeon.curLevelSetIndex, Dungeon.curLevelSetIncrement, Dungeon.curLevelDef.dailyDungeonLev));
        Assert.Equal(goldMultiple * set.levelSetDifficultyModifier, set._GameModeDef.goldMultiple, 0.001f);
        // The first wave keeps its distance. The second moves by distanceModifier, and its rate
        // falls by spawnRateModifier.
        Assert.Equal([before[0], before[1] + set.distanceModifier, before[2] - set.spawnRateModifier,
            before[3] + set.enemyLevelSetModifier],
            [first.GetDistance(), second.GetDistance(), second.GetRate(), second.spawnMinLevel[0]]);

        // As a restart lowers the rate, many further cycles check that it stays above zero.
        for (int cycle = 0; cycle < 100; cycle++) Dungeon.IncrementLevelSets();
        Assert.All(set.waveDefs.SelectMany(waves => waves), wave => Assert.True(wave.GetRate() > 0));
    }

    [Fact]
    public void Dungeon_run_continues_on_the_second_floor_after_the_first()
    {
        PlayerManager.CurPlayer.sawTutorial = true;
        Game.StartGame(Dungeon.curLevSet._GameModeDef);
        // The limit of 200 rounds keeps a stuck hero from hanging the test; the floor number
        // asserted below then fails. Refilled stamina and removed enemies keep him running.
        for (int second = 0; second < 200 && Dungeon.curLevelDef.dailyDungeonLev < 2; second++)
        {
            Game.PlayerM.stamina = 1000;
            Game.KillAllEnemies(reward: false, includeStatic: true);
            RunSeconds(1);
        }
        Assert.Equal((2, true, true), (Dungeon.curLevelDef.dailyDungeonLev, Game.playerActive, Game.PlayerM.isAlive));
        Assert.Equal(Dungeon.currentAccumulatedDist, Progress.AccumulatedDistance, 0.01f);
        Assert.InRange(Progress.AccumulatedDistance, 60, 120);
    }

    [Fact]
    public void Hero_stops_at_the_resting_place_and_runs_on_after_it_and_the_floor_counts_for_his_quest()
    {
        var hero = PlayerManager.CurPlayer;
        hero.sawTutorial = true;
        hero.crusades = [CrusadeManager.CrusadeFromDef((int)CrusadeType.DungeonFloor, hero)];
        Game.StartGame(Dungeon.curLevSet._GameModeDef);
        RunSeconds(3);
        // Raised by hand, so the hero need not first run through a whole level set.
        Dungeon.showDailyDungeonHub = true;
        Game.LevelM.EnterDailyDungeonHub();
        RunSeconds(5);
        Assert.Equal(PlayerState.NotMoving, Game.Player.CurrentState);
        float distance = Game.PlayerM.distance;
        Game.LevelM.ExitDailyDungeonHub();
        WaitFor(() => Game.PlayerM.distance > distance + 5, timeoutSeconds: 20,
            () => Game.KillAllEnemies(reward: false, includeStatic: true));
        Assert.Equal((false, 1), (Game.PlayerM.atDailyDungeonHub, hero.crusades[0].currentValue));
    }

    [Fact]
    public void Dungeon_cooldown_ends_if_the_clock_is_changed_or_the_saved_time_is_invalid()
    {
        // The remaining time is measured up to the stored moment itself, so a moment 1000 seconds
        // ahead gives 1000.
        Progress.SetLastExitTime(Device.Now.AddSeconds(1000));
        Assert.Equal(1000, Progress.GetSecondsTillNextRun());
        // The stored moment is now about three years ahead, which must not lock the dungeon for
        // that long. Six years later it lies in the past.
        Now = Now.AddYears(-3);
        Assert.Equal(0, Progress.GetSecondsTillNextRun());
        Now = Now.AddYears(6);
        Assert.Equal(0, Progress.GetSecondsTillNextRun());
        Progress.LastDungeonExitTime = "yesterday, I think";
        Assert.Equal(0, Progress.GetSecondsTillNextRun());
    }

    [Fact]
    public void Setting_the_clock_back_does_not_start_the_same_dungeon_day_again()
    {
        var noon = new DateTime(2026, 3, 4, 12, 0, 0);
        SaveDataManager.Settings.dungeonDay = 0;
        Preferences.Set("dungeonDayBegan", "");
        (int Day, double Hours, bool IsNewDay)[] calls =
        [
            // The very first day is not a new day. A week later its number is the same, but the day is new.
            (0, -8 * 24, false), (0, -24, true),
            (1, 0, true), (1, 5, false), (2, 24, true),
            // The clock is set back by a day, so this day does not start again. The following days do.
            (1, 0, false), (1, 5, false), (2, 25, true), (3, 48, true),
            // The clock jumps years ahead and is then corrected.
            (5, 20_000, true), (4, 72, true), (5, 96, true),
            // The player comes back after a week.
            (5, 96 + 7 * 24, true), (5, 100 + 7 * 24, false),
        ];
        // Each call depends on what the earlier ones saved, so the order of the rows matters.
        // Going back from hour 24 to hour 0 starts no new day, but going back from hour 20,000 to
        // hour 72 does, or a clock that once ran far ahead would block the dungeon.
        foreach (var (day, hours, isNewDay) in calls)
        {
            Assert.Equal(isNewDay, DailyDungeonLoader.TryStartNewDay(day, noon.AddHours(hours)));
        }
    }

    [Theory]
    [InlineData(EnviroEffectType.Fogged, new[] { 75 }, new[] { 76 }),
        InlineData(EnviroEffectType.Cursed, new[] { 49, 50, 51, 67 }, new[] { 58, 59, 60, 68 })]
    [InlineData(EnviroEffectType.Dehydrate, new[] { 49, 50, 51, 67 }, new[] { 58, 59, 60, 62 }),
        InlineData(EnviroEffectType.Freeze, new[] { 64 }, new[] { 65 })]
    public void Dungeon_shop_sells_items_that_help_against_the_weather_of_the_next_floor(
        EnviroEffectType weather, int[] thirdSlot, int[] fourthSlot)
    {
        // The weather must be set before Reset, which picks the items to match it.
        Dungeon.curLevelDef.enviroEffectSettings = new() { useEnviroEffect = true, type = weather };
        var shop = new DailyDungeonShop { buyState = 2 };
        shop.Reset();
        Assert.Equal(-1, shop.buyState);
        Assert.Contains(shop.itemIds[2], thirdSlot);
        Assert.Contains(shop.itemIds[3], fourthSlot);
        if (weather != EnviroEffectType.Freeze) return;
        // The first reset had to offer the one listed item in the third slot. Later resets of the
        // same shop may vary, so one different item within 40 tries is enough.
        for (int i = 0; i < 40; i++)
        {
            shop.Reset();
            if (shop.itemIds[2] != ItemId.FlameStaff) return;
        }
        Assert.Fail("The shop sells the same item in all later visits.");
    }
}
