using Tormalyn;

namespace Tests.Progression;

/// <summary>The hero runs into the chests of the daily dungeon.</summary>
public class DungeonPrizeTests : GameTestBase
{
    static DailyDungeonDef Dungeon => Game.DailyDungeon!;

    public DungeonPrizeTests()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartDailyD();
        RunSeconds(3);
        Game.KillAllEnemies(reward: false, includeStatic: true);
    }

    /// <summary>Runs on, with nobody else in his way, until the chest is gone.</summary>
    static void RunInto(BattleObject chest)
    {
        for (int frame = 0; chest.Object.IsActive; frame++)
        {
            Assert.True(frame < 1200, "He never comes to it.");
            foreach (var other in Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true))
                if (other != chest) other.DeathEffect(-1, wasDeathBox: true);
            RunFrames(1);
        }
        RunSeconds(0.5f);
    }

    static BattleObject ReachPrize(int third)
    {
        Game.CurDungeonInfo.AwardedPrizes = third - 1;
        Dungeon.totalAccumulatedDist = Dungeon.targetDistance * third / 3;
        RunFrames(2);
        return Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true)
            .Single(thing => thing.Get<DungeonPrizeChest>() is not null);
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Each_prize_is_announced_and_the_run_waits(int third)
    {
        RunInto(ReachPrize(third));
        Assert.Equal(("popupDungeonReward", true), (PopupManager.activePopup?.Name, Game.Clock.isPaused));
    }

    public enum Sweep { Boss, RestingPlace, EndOfRun }

    [Theory, InlineData(Sweep.Boss), InlineData(Sweep.RestingPlace), InlineData(Sweep.EndOfRun)]
    public void A_prize_whose_chest_is_swept_off_the_road_is_announced_once_and_in_the_light(Sweep sweep)
    {
        ReachPrize(1);
        if (sweep == Sweep.Boss) Game.KillAllEnemies(reward: true, includeStatic: true);
        else if (sweep == Sweep.EndOfRun) Game.StopGame();
        else
        {
            Game.UI.uiFader.sprite.Color = Color.Black;
            Game.LevelM.EnterDailyDungeonHub();
        }
        RunSeconds(5);
        Assert.Equal(("popupDungeonReward", 0f),
            (Assert.Single(Game.PopupM.activePopups).Name, Game.UI.uiFader.sprite.Color.A));
    }

    [Fact]
    public void The_stand_takes_all_the_gold_of_the_run()
    {
        Game.LevelM.EnterDailyDungeonHub();
        RunSeconds(5);
        int owned = Game.CurPlayer.currentGold;
        Game.PlayerM.ModifyGold(700);
        PopupManager.ShowDungeonShop(Game.DungeonShop!);
        Assert.Equal(Invariant.Format(owned + 700), PopupManager.activePopup!.Get<PopupDungeonShop>()!.lblGold.Text);
    }

    [Fact]
    public void An_ordinary_chest_that_once_held_a_prize_announces_nothing()
    {
        var missed = ReachPrize(1);
        missed.KillEnemy();
        RunFrames(2);
        TestHelper.ClosePopups();
        var chest = Game.LevelM.SpawnStatic([(int)E.Misc.SilverChest], [1], Vector3.Zero)!.Get<BattleObject>()!;
        Assert.Same(missed, chest);
        RunInto(chest);
        Assert.Null(PopupManager.activePopup);
        Assert.False(chest.ignoreLootDrop);
    }
}
