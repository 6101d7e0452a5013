/*
 * Checks how runs start, end, pause and hand over to the next run, mostly at awkward moments such
 * as a double stop or two deaths in one frame. Most tests begin with StartRun, change the shared
 * Game state directly, let simulated time pass and then read the state again. The amount of time
 * between two calls is often the point of a test: calls without a frame between them must work
 * without any time to clean up.
 */
using Tests.Bot;
using Tormalyn;

namespace Tests.Run;

public class RunTests : GameTestBase
{
    const int goblinKingLevel = 17;

    /// <summary>Counts the runs since the last ad.</summary>
    static int CountedRuns => SaveDataManager.Settings.adCounter;

    /// <summary>
    /// Marks the tutorial as seen before starting, because the run could otherwise open the
    /// instructions. Tests about the tutorial therefore start their run differently or clear the
    /// flag afterwards.
    /// </summary>
    static void StartRun(int level = 9)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(level));
        RunSeconds(1);
    }

    [Fact]
    public void Stopping_a_run_several_times_counts_it_only_once()
    {
        StartRun();
        Game.StopGame();
        // Follows in the same frame and reports a finished mode, while the third stop comes a
        // second later. Neither may raise the counter again.
        Game.StopGame(finishedGameMode: true, 1);
        RunSeconds(1);
        Game.StopGame();
        Assert.Equal(1, CountedRuns);
        Assert.False(Game.playerActive);
    }

    /// <summary>The prize of the second node includes a key item, which has its own popup.</summary>
    [Theory, InlineData(6, 1), InlineData(5, 2)]
    public void Results_screen_opens_only_after_all_prize_popups_are_closed(int mapNode, int popupCount)
    {
        Game.CurPlayer.sawTutorial = true;
        var node = Game.Data.mapNodeData.mapData[mapNode];
        Game.StartGame(Game.Data.gameModes.gameModeData[node.subTypeID], node);
        RunSeconds(1);
        Game.StopGame(finishedGameMode: true, 1);
        RunSeconds(0.5f);
        Assert.Equal("popupPrize", Game.PopupM.activePopups[^1].Name);
        // The HUD must stay until the last popup is gone. With two popups it is checked before
        // each removal, and the results are expected only after the second.
        for (int i = 0; i < popupCount; i++)
        {
            Assert.Equal(UIManager.Panels.HUD, Game.UI.curPanel);
            Game.PopupM.RemoveActivePopup();
            RunSeconds(0.5f);
        }
        Assert.Equal(UIManager.Panels.GameOver, Game.UI.curPanel);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Run_counts_as_one_victory_if_the_hero_and_the_boss_die_at_the_same_time(bool heroDiesFirst)
    {
        StartRun(goblinKingLevel);
        var run = new SimulatedRun();
        while (!Game.LevelM.activeBoss.Exists()) PlayFrameTowardsBoss(run);
        // Read before either death, so that the check compares a difference and does not depend on
        // earlier victories.
        int previousVictories = GetVictoryCount();
        var boss = Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true)
            .First(enemy => enemy.IsBoss).enemy!;

        // Both deaths happen without a frame between them; only their order changes.
        if (heroDiesFirst) Game.PlayerM.GameOver(showAd: false, reviveCheck: false);
        Game.LevelM.EndBossSequence(boss);
        if (!heroDiesFirst) Game.PlayerM.GameOver(showAd: false, reviveCheck: false);

        // Leaves time for the endings of both deaths to play out, so a second count that comes
        // late is noticed too.
        RunSeconds(12);
        Assert.Equal(1, CountedRuns);
        Assert.Equal(previousVictories + 1, GetVictoryCount());
        Assert.False(Game.playerActive);
        Assert.Equal(UIManager.Panels.GameOver, Game.UI.curPanel);

        static int GetVictoryCount() => (int)Game.CurPlayer.statsOverall[(int)E.StatsOverall.AreasCompleted];
    }

    /// <summary>Plays one frame with a hero who can't die, and kills all enemies except for the boss.</summary>
    static void PlayFrameTowardsBoss(SimulatedRun run)
    {
        // An open popup pauses the game, and the hero would never reach the boss.
        if (Game.Clock.isPaused) SimulatedRun.ClosePopups();
        Game.PlayerM.stamina = 1000;
        Game.Player.curSpeed = 6;
        Game.KillAllEnemies(reward: true, includeStatic: true);
        World.Step();
        // The world is stepped directly here instead of through the run, so the frame has to be
        // counted by hand for the limit below.
        run.FrameCount++;
        if (run.FrameCount > 36000) throw new InvalidOperationException(SimulatedRun.DescribeState());
    }

    [Fact]
    public void New_run_contains_no_enemies_from_the_previous_run()
    {
        StartRun();
        for (int i = 0; i < 20; i++)
        {
            // Spreads 20 goblins over the columns x = 0, 1 and 2, which get 7, 7 and 6 of them.
            Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, 1, new Vector3(i % 3, 6, 0), 0);
        }
        // The old enemies and their parent are remembered before the stop, since they can no
        // longer be looked up through Game after the next start.
        var oldEnemies = Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true);
        var oldParent = Game.EnemiesParent;
        Game.StopGame();

        // No frame passes between the stop and this start, so the old enemies can't rely on a
        // later frame of the stopped run to be removed.
        StartRun();
        Assert.All(oldEnemies, enemy => Assert.False(enemy.Exists()));
        Assert.False(oldParent.Exists());
        Assert.DoesNotContain(Game.ActiveEnemyMap.Values, oldEnemies.Contains);
        Assert.Equal(0, Game.LevelM.enemiesAtPlayer);
    }

    [Fact]
    public void Game_mode_without_levels_logs_an_error_and_can_be_quit()
    {
        ExpectsErrors = true;
        Game.CurPlayer.sawTutorial = true;
        // The list of levels is empty but not null, which leads to the logged error that is looked
        // for below.
        Game.StartGame(new GameModeDef(2, E.GameModes.WorldMapBattle, 1, 1) { levelIds = [] });
        RunSeconds(2);
        Assert.Contains(Errors, line => line.Contains("No levels assigned"));
        Game.StopGame();
        Assert.False(Game.playerActive);
    }

    [Fact]
    public void Run_continues_if_an_enemy_has_no_prefab()
    {
        ExpectsErrors = true;
        var goblin = Game.Data.battleObjects.battleObjectData[(int)E.Enemies.Goblin];
        string oldPrefab = goblin.general.prefab;
        StartRun();
        float oldDistance = Game.PlayerM.distance;
        // Changed only after the run has started, so that the missing prefab is met while
        // spawning.
        goblin.general.prefab = "Prefabs/Enemy/Nobody";
        Game.LevelM.SpawnSpecific(goblin.GetID(), 1, new Vector3(0, 6, 0), 0);
        RunSeconds(2);
        // Restored before the assertion, because a failed assertion would otherwise leave the
        // broken path in the shared definitions.
        goblin.general.prefab = oldPrefab;
        Assert.True(Game.PlayerM.distance > oldDistance);
    }

    [Fact]
    public void Attribute_returns_to_its_original_value_after_two_overlapping_boosts()
    {
        StartRun();
        var values = Game.PlayerM.finalAttribValues;
        float originalDamage = values[E.Attribs.Damage];
        // The last argument is the new value itself, not an increase. This boost lasts from 0 to 1
        // s and the next from 0.5 to 1.5 s.
        Game.AlterAttribForTime(E.Attribs.Damage, 1, originalDamage + 10);
        RunSeconds(0.5f);
        Game.AlterAttribForTime(E.Attribs.Damage, 1, originalDamage + 20);
        RunSeconds(0.7f);
        // At 1.2 s the first boost has expired, but it must not end the second one. At 1.7 s both
        // are over.
        Assert.Equal(originalDamage + 20, values[E.Attribs.Damage]);
        RunSeconds(0.5f);
        Assert.Equal(originalDamage, values[E.Attribs.Damage]);
    }

    [Fact]
    public void Player_can_quit_the_run_from_the_options_while_the_hero_is_dying()
    {
        Game.CurPlayer.level = 10;
        // With this item the dying hero is offered a revival, which competes with the options for
        // the screen.
        Game.CurPlayer.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = 1;
        StartRun();
        Game.PlayerM.GameOver(showAd: true, reviveCheck: true);
        // Tapped in the same frame in which the hero starts to die. The options must still be open
        // five seconds later, with the run waiting behind them.
        Finger.Tap(Game.UI.hud.Object.GetBelow<ButtonPause>()!.Object);
        RunSeconds(5);
        Assert.Equal(("popupOptions", true), (PopupManager.activePopup?.Name, Game.playerActive));

        Finger.Tap("buttonQuit");
        RunSeconds(1);
        Finger.Tap("buttonYes");
        RunSeconds(5);
        Assert.Equal((UIManager.Panels.GameOver, null), (Game.UI.curPanel, ScreenState.FindOpenPopup()));
    }

    [Fact]
    public void End_of_an_area_frees_the_frozen_hero_immediately_and_counts_for_his_quest()
    {
        var hero = Game.CurPlayer;
        hero.sawTutorial = true;
        hero.crusades = [CrusadeManager.CrusadeFromDef((int)CrusadeType.CompleteStage, hero)];
        Game.StartGameMode(E.GameModes.Endless);
        RunSeconds(3);
        Game.Player.IsFrozen = true;
        // The animator is switched off by a later frame, not by setting the flag, so the check
        // below needs these frames.
        RunFrames(2);
        var body = Game.Player.Object.All<Animator>().First();
        Assert.False(body.Enabled);

        Game.LevelM.LevelEndLogic();
        // No frame runs after LevelEndLogic, so the hero must be freed and the quest counted
        // within that call.
        Assert.Equal((false, true, 1), (Game.Player.IsFrozen, body.Enabled, hero.crusades[0].currentValue));
    }

    [Fact]
    public void Pet_joins_the_hero_soon_after_the_start_of_a_run()
    {
        Game.CurPlayer.PetInfo.petLevels[PetId.Fairy] = 1;
        Game.CurPlayer.PetInfo.curPet = PetId.Fairy;
        StartRun();
        WaitFor(() => Game.PetM.curPet.Exists(), timeoutSeconds: 10);
    }

    [Fact]
    public void Fireworks_continue_while_the_game_is_paused()
    {
        StartRun();
        Game.Clock.Pause();
        Game.FireWorkShow();
        RunSeconds(0.5f);
        // Half a second into the pause the effects exist, and after 4.5 s they are gone, so both
        // their start and their end must ignore the pause.
        Assert.NotEmpty(Game.GenericsParent.All<ReplayOnEnable>());
        RunSeconds(4);
        Assert.Empty(Game.GenericsParent.All<ReplayOnEnable>());
    }

    [Theory, InlineData(ModeRules.NoAttack), InlineData(ModeRules.NoBlock), InlineData(ModeRules.NoCharge)]
    public void Tutorial_is_postponed_if_the_rules_of_the_run_forbid_an_action_that_it_teaches(ModeRules rule)
    {
        // StartRun is avoided because it would mark the tutorial as seen. The flag must still be
        // false at the end: the tutorial is put off, not used up.
        var mode = SimulatedRun.CreateSingleLevelMode(0);
        mode.modeRules[(int)rule] = 1;
        Game.StartGame(mode);
        RunSeconds(4);
        Assert.Equal((UIManager.Panels.HUD, false), (Game.UI.curPanel, Game.CurPlayer.sawTutorial));
    }

    [Fact]
    public void Tutorial_requested_during_a_run_starts_with_the_next_run()
    {
        StartRun();
        Game.CurPlayer.sawTutorial = false;
        RunSeconds(4);
        Assert.Equal(UIManager.Panels.HUD, Game.UI.curPanel);
        Game.StopGame();

        // Uses the endless mode directly, since StartRun would set the flag again and suppress the
        // tutorial.
        Game.StartGameMode(E.GameModes.Endless);
        RunSeconds(4);
        Assert.Equal(UIManager.Panels.Instructions, Game.UI.curPanel);
        Input.Press(Key.Escape);
        RunSeconds(1);
        // During the tutorial the options open without a button to quit.
        Assert.Equal(("popupOptions", null), (PopupManager.activePopup?.Name, World.Find("buttonQuit")));
        SimulatedRun.ClosePopups();
        Game.StopGame();

        // Sets the flag again, so the hero must run normally after the interrupted tutorial.
        StartRun();
        RunSeconds(3);
        Assert.True(Game.PlayerM.distance > 1);
    }

    [Fact]
    public void Refreshing_the_hero_screen_during_a_run_does_not_reset_the_kill_count()
    {
        // Shows the hero screen once before the run, so the later refresh works on a panel that
        // has already been opened.
        Game.UI.ShowPanel(UIManager.Panels.Player);
        RunFrames(2);
        StartRun();
        Game.PlayerM.enemyKills = 7;
        Game.UI.panelPlayer.RefreshTab(0);
        Assert.Equal(7, Game.PlayerM.enemyKills);
    }

    [Fact]
    public void Pause_stops_the_hero_and_the_enemies_but_not_the_game_clock()
    {
        StartRun();
        var enemy = Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, 1, new Vector3(0, 7, 0), 0)!;
        RunFrames(1);
        Game.Clock.Pause();
        var oldPosition = enemy.Transform.Position;
        float oldDistance = Game.PlayerM.distance;
        float oldTime = Game.Clock.time;
        RunSeconds(1);
        Assert.Equal((oldPosition, oldDistance), (enemy.Transform.Position, Game.PlayerM.distance));
        // Clock.time goes on during a pause, so code that must stand still has to look at isPaused
        // instead of the time.
        Assert.InRange(Game.Clock.time - oldTime, 0.99f, 1.01f);
    }
}
