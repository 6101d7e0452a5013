using Tormalyn;

namespace Tests.Progression;

/// <summary>A day in the dungeon.</summary>
public class DungeonRunTests : GameTestBase
{
    static DailyDungeonDef Dungeon => Game.DailyDungeon!;
    static DailyDungeonInfo Day => Game.CurDungeonInfo;

    public DungeonRunTests()
    {
        Game.AllocateDungeonDirect(0, 3, 3000);
        Day.Reset();
    }

    static int Chests => Game.CurPlayerInv.items!.Count(item => item?.itemType == UseableItemType.LootChestTier3);

    [Fact]
    public void Prizes_wait_at_each_third()
    {
        foreach (var (metres, steps) in ((int, int)[])[(994, 0), (996, 1), (1990, 1), (1995, 2), (2995, 2), (2997, 3), (3500, 3)])
        {
            Dungeon.totalAccumulatedDist = metres;
            for (int i = 0; i < 3; i++) Dungeon.CheckPrizesAndSaveProgress();
            Assert.Equal((metres, steps, steps == 3 ? 1 : 0), (metres, Day.AwardedPrizes, Chests));
        }
    }

    [Theory]
    [InlineData("not a dungeon"), InlineData(""), InlineData("AAEAAAD/////AQAAAAAAAAAMAgAAAA==")]
    public void A_damaged_one_leaves_the_last_good_one(string text)
    {
        ExpectsErrors = true;
        var good = Dungeon;
        Resources.Add("DailyDungeonDefs/TestDungeon_77", text);
        Game.AllocateDungeonDirect(77, 3, 3000);
        Assert.Same(good, Game.DailyDungeon);
        Assert.Contains(Errors, line => line.Contains("TestDungeon_77"));
    }

    [Fact]
    public void Two_thirds_at_once_are_two_steps()
    {
        Dungeon.totalAccumulatedDist = 2500;
        Dungeon.CheckPrizesAndSaveProgress();
        Assert.Equal(1, Day.AwardedPrizes);
        Dungeon.CheckPrizesAndSaveProgress();
        Assert.Equal(2, Day.AwardedPrizes);
    }

    [Fact]
    public void A_full_bag_loses_no_chest()
    {
        for (int i = 0; i < 60; i++) Game.CurPlayerInv.AddItem(UseableItemType.LootSackTier1);
        Dungeon.totalAccumulatedDist = 3000;
        Dungeon.CheckPrizesAndSaveProgress();
        Assert.Equal(1, Chests);
    }

    [Fact]
    public void Without_a_way_to_go_there_is_nothing_to_win()
    {
        Dungeon.targetDistance = 0;
        Dungeon.totalAccumulatedDist = 500;
        Dungeon.CheckPrizesAndSaveProgress();
        Assert.Equal(0, Day.AwardedPrizes);
    }

    [Fact]
    public void The_dungeon_begins_again_and_is_harder()
    {
        var (set, total) = (Dungeon.levelSets[0], Dungeon.totalNumLevels);
        var (gold, first, second) = (set._GameModeDef.goldMultiple, set.waveDefs[0][0], set.waveDefs[0][1]);
        float[] before = [first.GetDistance(), second.GetDistance(), second.GetRate(), second.spawnMinLevel[0]];
        int hubs = 0;
        for (int level = 0; level < total; level++)
        {
            Dungeon.UpdateLevelProgress();
            if (Dungeon.showDailyDungeonHub) hubs++;
            Dungeon.showDailyDungeonHub = false;
        }
        Assert.Equal((Dungeon.levelSetCount, 0, 0, total + 1),
            (hubs, Dungeon.curLevelSetIndex, Dungeon.curLevelSetIncrement, Dungeon.curLevelDef.dailyDungeonLev));
        Assert.Equal(gold * set.levelSetDifficultyModifier, set._GameModeDef.goldMultiple, 0.001f);
        Assert.Equal([before[0], before[1] + set.distanceModifier, before[2] - set.spawnRateModifier,
            before[3] + set.enemyLevelSetModifier],
            [first.GetDistance(), second.GetDistance(), second.GetRate(), second.spawnMinLevel[0]]);

        for (int cycle = 0; cycle < 100; cycle++) Dungeon.IncrementLevelSets();
        Assert.All(set.waveDefs.SelectMany(waves => waves), wave => Assert.True(wave.GetRate() > 0));
    }

    [Fact]
    public void Floors_follow_one_another()
    {
        PlayerManager.CurPlayer.sawTutorial = true;
        Game.StartGame(Dungeon.curLevSet._GameModeDef);
        for (int second = 0; second < 200 && Dungeon.curLevelDef.dailyDungeonLev < 2; second++)
        {
            Game.PlayerM.stamina = 1000;
            Game.KillAllEnemies(reward: false, includeStatic: true);
            RunSeconds(1);
        }
        Assert.Equal((2, true, true), (Dungeon.curLevelDef.dailyDungeonLev, Game.playerActive, Game.PlayerM.isAlive));
        Assert.Equal(Dungeon.currentAccumulatedDist, Day.AccumulatedDistance, 0.01f);
        Assert.InRange(Day.AccumulatedDistance, 60, 120);
    }

    [Fact]
    public void Clocks_that_jump_lock_nobody_out()
    {
        Day.SetLastExitTime(Device.Now.AddSeconds(1000));
        Assert.Equal(1000, Day.GetSecondsTillNextRun());
        Now = Now.AddYears(-3);
        Assert.Equal(0, Day.GetSecondsTillNextRun());
        Now = Now.AddYears(6);
        Assert.Equal(0, Day.GetSecondsTillNextRun());
        Day.LastDungeonExitTime = "yesterday, I think";
        Assert.Equal(0, Day.GetSecondsTillNextRun());
    }

    [Fact]
    public void Clocks_that_jump_bring_no_day_twice()
    {
        var noon = new DateTime(2026, 3, 4, 12, 0, 0);
        SaveDataManager.Settings.dungeonDay = 0;
        Preferences.Set("dungeonDayBegan", "");
        (int Day, double Hours, bool Begins)[] story =
        [
            // The first day of all, and its number again a week later.
            (0, -8 * 24, false), (0, -24, true),
            (1, 0, true), (1, 5, false), (2, 24, true),
            // Back a day, which costs that day, and on again.
            (1, 0, false), (1, 5, false), (2, 25, true), (3, 48, true),
            // Years ahead, and back to the truth.
            (5, 20_000, true), (4, 72, true), (5, 96, true),
            // A week away.
            (5, 96 + 7 * 24, true), (5, 100 + 7 * 24, false),
        ];
        foreach (var (day, hours, begins) in story) Assert.Equal(begins, DailyDungeonLoader.TryStartNewDay(day, noon.AddHours(hours)));
    }

    [Theory]
    [InlineData(EnviroEffectType.Fogged, new[] { 75 }, new[] { 76 }),
        InlineData(EnviroEffectType.Cursed, new[] { 49, 50, 51, 67 }, new[] { 58, 59, 60, 68 })]
    [InlineData(EnviroEffectType.Dehydrate, new[] { 49, 50, 51, 67 }, new[] { 58, 59, 60, 62 }),
        InlineData(EnviroEffectType.Freeze, new[] { 64 }, new[] { 65 })]
    public void The_stand_knows_the_weather(EnviroEffectType weather, int[] third, int[] fourth)
    {
        Dungeon.curLevelDef.enviroEffectSettings = new() { useEnviroEffect = true, type = weather };
        var shop = new DailyDungeonShop { buyState = 2 };
        shop.Reset();
        Assert.Equal(-1, shop.buyState);
        Assert.Contains(shop.itemIds[2], third);
        Assert.Contains(shop.itemIds[3], fourth);
        if (weather != EnviroEffectType.Freeze) return;
        for (int i = 0; i < 40; i++)
        {
            shop.Reset();
            if (shop.itemIds[2] != ItemId.FlameStaff) return;
        }
        Assert.Fail("The stand never has anything but what it had the first time.");
    }
}
