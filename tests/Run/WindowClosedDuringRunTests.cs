/*
 * Checks what survives when the game ends in the middle of something. Each test brings the game to
 * a certain state, calls Restart, and compares the data loaded afterwards with what the player
 * should have kept; the test of the dying hero does without a restart. Restart normally closes the
 * window in an orderly way, whereas isKilled leaves the game no chance to save at the end.
 * Expected gold is given as a range, because enemies may drop some during the run.
 */
using Tormalyn;

namespace Tests.Run;

/// <summary>Closes the game's window during a run, and checks what has been saved when the game starts again.</summary>
public class WindowClosedDuringRunTests : GameTestBase
{
    /// <summary>The moment at which the window is closed. From <see cref="BossDies"/> on, the battle is won.</summary>
    public enum Moment { Battle, WindowInBackground, HeroDies, ReviveOffer, BossDies, Cheer, PrizePopup, Results }

    /// <summary>Gold that the hero gets in a test, and the maximum that his enemies may drop in addition.</summary>
    const int addedGold = 10000, maxDroppedGold = 2500;

    /// <summary>
    /// Looks up the current player at each use, so that checks after Restart read the loaded data
    /// and not an object from before.
    /// </summary>
    static PlayerDef Player => Game.CurPlayer;

    public WindowClosedDuringRunTests() => Player.sawTutorial = true;

    [Theory]
    [InlineData(Moment.Battle), InlineData(Moment.WindowInBackground), InlineData(Moment.HeroDies), InlineData(Moment.ReviveOffer)]
    [InlineData(Moment.BossDies), InlineData(Moment.Cheer), InlineData(Moment.PrizePopup), InlineData(Moment.Results)]
    public void Closing_the_window_during_a_battle_counts_as_a_victory_only_if_the_boss_is_dead(Moment moment)
    {
        // The revive popup is offered for the one item set here; with none, the hero's death leads
        // to no offer.
        Player.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = moment == Moment.ReviveOffer ? 1 : 0;
        StartBossFight();
        // Kept from before the restart, because the checks need the mode's ID and prize when its
        // run is over.
        var mode = Game.ActiveGameMode!;
        RunSeconds(1);
        SimulatedRun.ClosePopups();
        Game.PlayerM.ModifyGold(addedGold);

        // Compares positions in the enum: Battle to ReviveOffer are 0 to 3, BossDies to Results
        // are 4 to 7. A new moment must be inserted on the proper side of BossDies.
        bool isWon = moment >= Moment.BossDies;
        if (isWon) Game.LevelM.activeBoss!.enemy.DeathEffect(-1);
        if (moment is Moment.HeroDies or Moment.ReviveOffer) Game.PlayerM.GameOver(showAd: true, reviveCheck: false);
        if (moment == Moment.WindowInBackground) World.SetAppPaused(true);
        // Moments without a condition of their own are reached at once, so the window closes right
        // after the event. Cheer waits until the gold has doubled to at least 20,000, and the
        // prize popup and the results come when the game shows them.
        WaitFor(() => moment switch
        {
            Moment.ReviveOffer => PopupManager.activePopup?.Name == "popupRevive",
            Moment.Cheer => Game.PlayerM.gold >= 2 * addedGold,
            Moment.PrizePopup => PopupManager.activePopup?.Name == "popupPrize",
            Moment.Results => !Game.playerActive,
            _ => true,
        }, eachFrame: SimulatedRun.ClosePopups);
        // Makes sure that the window closes at the intended time: at all moments but Results, the
        // run must still be going on.
        Assert.Equal(moment != Moment.Results, Game.playerActive);

        Restart();
        int victories = isWon ? 1 : 0;
        int countedRuns = SaveDataManager.Settings.adCounter;
        // The run is counted once whether it was won or lost, and also at Results, where it had
        // ended before the window was closed.
        Assert.Equal((1, victories, isWon),
            (countedRuns, Player.MapInfo.modeCompleted[mode.id], Game.MapM.GetPrizeCollected(mode.finishPrizeID)));
        Assert.Equal(victories, Player.statsOverall[(int)E.StatsOverall.AreasCompleted]);

        // A victory doubles the gold.
        Assert.InRange(Player.currentGold - (1 + victories) * addedGold, 0, maxDroppedGold);
    }

    [Theory, InlineData("plays"), InlineData("pauses"), InlineData("switches to another window")]
    public void Gold_saved_during_a_run_is_kept_if_the_game_process_is_killed(string playerAction)
    {
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(9));
        Game.PlayerM.ModifyGold(addedGold);
        if (playerAction == "pauses") PopupManager.ShowPauseMenu();
        if (playerAction == "switches to another window")
        {
            // No time passes before the process is killed, so the gold must be saved at the very
            // moment the window loses focus.
            World.SetAppPaused(true);
        }
        else
        {
            // The game saves every 20 seconds.
            for (int second = 0; second < 21; second++)
            {
                // Without healing, the hero could die within the 21 seconds, and the end of the
                // run might save the gold instead of the regular saving.
                TestHelper.HealHero();
                RunSeconds(1);
            }
        }
        Restart(isKilled: true);
        // Nothing is doubled without a victory, so 10,000 to 12,500 gold are accepted.
        Assert.InRange(Player.currentGold - addedGold, 0, maxDroppedGold);
    }

    [Fact]
    public void Closing_the_window_during_a_challenge_still_gives_the_prize_for_its_score()
    {
        var node = Game.Data.mapNodeData.mapData[NodeId.GoblinHorde];
        // With the node's own prizes marked as collected, they add exactly their number to the sum
        // below. The one on top must come from the run that Restart ends.
        foreach (int prize in node.mapNodePrizes!) Player.MapInfo.prizesCollected[prize] = 1;
        Game.StartGame(Game.Data.gameModes.gameModeData[node.subTypeID], node);
        Game.PlayerM.score = 500;
        Restart();
        Assert.Equal(node.mapNodePrizes.Length + 1, Player.MapInfo.prizesCollected.Sum());
    }

    /// <summary>
    /// The cases fit four seconds per metre: 1000 m raise the minimum by 4000, from 15 to 4015. At
    /// that rate 30,000 m would give 120,000 seconds, but the accepted range ends at 86,400, which
    /// is one day.
    /// </summary>
    [Theory, InlineData(0, 15), InlineData(1000, 4015), InlineData(30_000, 86_390)]
    public void Closing_the_window_during_a_dungeon_run_starts_a_cooldown_of_at_most_one_day(int meters, int minSeconds)
    {
        Game.StartDailyD();
        Game.DailyDungeon!.currentAccumulatedDist = meters;
        // The hero walks a little over 5 m in every case, which explains why even 0 metres lead to
        // a cooldown.
        WaitFor(() => Game.PlayerM.distance > 5);
        Restart();
        Assert.InRange(Game.CurDungeonInfo.GetSecondsTillNextRun(), minSeconds, minSeconds + 10);
    }

    [Fact]
    public void Music_volume_survives_a_restart()
    {
        Game.SoundM.MusicVolume = 0.25f;
        Restart();
        // Exact comparison works because 0.25 has an exact binary representation.
        Assert.Equal(0.25f, Game.SoundM.MusicVolume);
    }

    [Fact]
    public void Closing_the_window_during_the_dialog_of_an_event_item_still_gives_its_reward()
    {
        const int goldPurse = 4;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(9));
        PlaceEventItem(goldPurse, 2);
        // The restart must come while the dialog is open, before the player has confirmed
        // anything.
        WaitFor(() => PopupManager.FrontPopup is not null);
        Restart();
        Assert.Equal((5000, true), (Player.currentGold, Game.PlayerM.HasEventTriggered(goldPurse)));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Dying_hero_still_collects_event_items_unless_the_player_has_quit(bool hasQuit)
    {
        const int petWhistle = 8;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(9));
        RunSeconds(3);
        // Half a unit ahead of the hero, so that he reaches the item while he is falling.
        PlaceEventItem(petWhistle, Game.PlayerPos.Y + 0.5f);
        // Must be set before GameOver, which begins the death whose outcome depends on it.
        Game.PlayerM.quitLast = hasQuit;
        Game.PlayerM.GameOver(showAd: false, reviveCheck: false);
        WaitFor(() => !Game.playerActive, eachFrame: () =>
        {
            // Removes the item's dialog so that it can't hold up the end of the run. The hero must
            // stay in his death state all the while: collecting an item may not bring him back on
            // his feet.
            Game.PopupM.RemovePopup(PopupManager.FrontPopup);
            Assert.Equal(PlayerState.Death, Game.Player.CurrentState);
        });
        Assert.Equal(!hasQuit, Game.PlayerM.HasEventTriggered(petWhistle));
    }

    static void PlaceEventItem(int eventId, float y)
    {
        var item = World.Clone(GameResources.GetPrefab("Prefabs/EventItem_Hero")!, new Vector3(0, y, 0));
        // The prefab serves for all event items here; the ID decides which one the clone stands
        // for.
        item.Get<EventItem>()!.eventId = eventId;
        item.Add<StayOnGround>();
    }
}
