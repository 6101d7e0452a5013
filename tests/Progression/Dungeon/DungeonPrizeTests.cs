/*
 * Plays the daily dungeon in the running game and checks that a prize leads to exactly one popup,
 * whether the hero touches its chest or the chest vanishes. The constructor starts a run and
 * clears the field. ReachPrize then moves the progress to a prize so that its chest appears, and
 * RunInto lets the hero run until he has touched it. Two more tests cover gold in the dungeon shop
 * and the reuse of a chest object.
 */
using Tormalyn;

namespace Tests.Progression;

/// <summary>Tests of the chests that announce prizes in the daily dungeon.</summary>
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

    /// <summary>Waits until the hero has run into a chest. Removes everything else in his way.</summary>
    static void RunInto(BattleObject chest)
    {
        // The chest becomes inactive when it is touched. The limit of 1200 frames turns a hero who
        // never arrives into a failure instead of an endless loop.
        for (int frame = 0; chest.Object.IsActive; frame++)
        {
            Assert.True(frame < 1200, "The hero never reaches the chest.");
            // This is repeated in each frame, because new enemies can appear while the hero is
            // running.
            foreach (var other in Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true))
            {
                if (other != chest) other.DeathEffect(-1, wasDeathBox: true);
            }
            RunFrames(1);
        }
        RunSeconds(0.5f);
    }

    /// <summary>Moves the hero to one of the three prizes, and returns its chest.</summary>
    static BattleObject ReachPrize(int prizeNumber)
    {
        // Prizes are due at each third of the target distance. For prize 2, one prize counts as
        // awarded and the distance is set to two thirds, so only this prize is due.
        Game.CurDungeonInfo.AwardedPrizes = prizeNumber - 1;
        Dungeon.totalAccumulatedDist = Dungeon.targetDistance * prizeNumber / 3;
        RunFrames(2);
        return Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true)
            .Single(enemy => enemy.Get<DungeonPrizeChest>() is not null);
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Touching_a_prize_chest_opens_a_popup_that_pauses_the_run(int prizeNumber)
    {
        RunInto(ReachPrize(prizeNumber));
        Assert.Equal(("popupDungeonReward", true), (PopupManager.activePopup?.Name, Game.Clock.isPaused));
    }

    public enum ChestRemoval { BossAppears, HeroEntersHub, RunEnds }

    [Theory, InlineData(ChestRemoval.BossAppears), InlineData(ChestRemoval.HeroEntersHub), InlineData(ChestRemoval.RunEnds)]
    public void Prize_is_announced_exactly_once_even_if_its_chest_disappears_before_the_hero_touches_it(
        ChestRemoval removal)
    {
        ReachPrize(1);
        switch (removal)
        {
            case ChestRemoval.BossAppears:
                Game.KillAllEnemies(reward: true, includeStatic: true);
                break;
            case ChestRemoval.HeroEntersHub:
                // The hub is entered with a black screen. The check below expects the fader to be
                // transparent in the end, or the popup would be announced behind a dark screen.
                Game.UI.uiFader.sprite.Color = Color.Black;
                Game.LevelM.EnterDailyDungeonHub();
                break;
            case ChestRemoval.RunEnds:
                Game.StopGame();
                break;
        }
        RunSeconds(5);
        // Assert.Single fails for a second popup as well as for none.
        Assert.Equal(("popupDungeonReward", 0f),
            (Assert.Single(Game.PopupM.activePopups).Name, Game.UI.uiFader.sprite.Color.A));
    }

    [Fact]
    public void Dungeon_shop_accepts_gold_that_was_found_in_the_current_run()
    {
        Game.LevelM.EnterDailyDungeonHub();
        RunSeconds(5);
        int goldBefore = Game.CurPlayer.currentGold;
        Game.PlayerM.ModifyGold(700);
        PopupManager.ShowDungeonShop(Game.DungeonShop!);
        var popup = PopupManager.activePopup!.Get<PopupDungeonShop>()!;
        // The shop must show the gold from before plus the 700 found in this run.
        Assert.Equal(Invariant.Format(goldBefore + 700), popup.lblGold.Text);
    }

    [Fact]
    public void Prize_chest_that_is_reused_as_an_ordinary_chest_announces_no_prize()
    {
        var prizeChest = ReachPrize(1);
        prizeChest.KillEnemy();
        RunFrames(2);
        // The killed chest may have opened its popup. It must be gone before the check that the
        // second chest opens none.
        TestHelper.ClosePopups();
        var chest = Game.LevelM.SpawnStatic([(int)E.Misc.SilverChest], [1], Vector3.Zero)!.Get<BattleObject>()!;
        // The test depends on getting the same object back. With a new one, leftovers of the prize
        // chest could not show up.
        Assert.Same(prizeChest, chest);
        RunInto(chest);
        Assert.Null(PopupManager.activePopup);
        Assert.False(chest.ignoreLootDrop);
    }
}
