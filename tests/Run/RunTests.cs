using Tests.Bot;
using Tormalyn;

namespace Tests.Run;

public class RunTests : GameTestBase
{
    const int goblinKingsLevel = 17;

    static int RunsCounted => SaveDataManager.Settings.adCounter;

    static void Begin(int level = 9)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(level));
        RunSeconds(1);
    }

    [Fact]
    public void A_run_ends_once_however_often_it_is_ended()
    {
        Begin();
        Game.StopGame();
        Game.StopGame(finishedGameMode: true, 1);
        RunSeconds(1);
        Game.StopGame();
        Assert.Equal(1, RunsCounted);
        Assert.False(Game.playerActive);
    }

    /// <summary>The second gives a key item, which has a popup of its own.</summary>
    [Theory, InlineData(6, 1), InlineData(5, 2)]
    public void A_prize_may_be_closed_in_any_way_and_only_then_the_run_ends(int place, int popups)
    {
        Game.CurPlayer.sawTutorial = true;
        var node = Game.Data.mapNodeData.mapData[place];
        Game.StartGame(Game.Data.gameModes.gameModeData[node.subTypeID], node);
        RunSeconds(1);
        Game.StopGame(finishedGameMode: true, 1);
        RunSeconds(0.5f);
        Assert.Equal("popupPrize", Game.PopupM.activePopups[^1].Name);
        for (int i = 0; i < popups; i++)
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
    public void Hero_and_boss_may_fall_together(bool heroFirst)
    {
        Begin(goblinKingsLevel);
        var run = new SimulatedRun();
        while (!Game.LevelM.activeBoss.Exists()) Pass(run);
        int areas = (int)Game.CurPlayer.statsOverall[(int)E.StatsOverall.AreasCompleted];
        if (heroFirst) Game.PlayerM.GameOver(showAd: false, reviveCheck: false);
        Game.LevelM.EndBossSequence(Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true).First(enemy => enemy.IsBoss).enemy!);
        if (!heroFirst) Game.PlayerM.GameOver(showAd: false, reviveCheck: false);
        RunSeconds(12);
        Assert.Equal(1, RunsCounted);
        Assert.False(Game.playerActive);
        Assert.Equal(areas + 1, (int)Game.CurPlayer.statsOverall[(int)E.StatsOverall.AreasCompleted]);
        Assert.Equal(UIManager.Panels.GameOver, Game.UI.curPanel);
    }

    /// <summary>Without harm to the boss.</summary>
    static void Pass(SimulatedRun run)
    {
        if (Game.Clock.isPaused) SimulatedRun.ClosePopups();
        Game.PlayerM.stamina = 1000;
        Game.Player.curSpeed = 6;
        Game.KillAllEnemies(reward: true, includeStatic: true);
        World.Step();
        if (run.FrameCount++ > 36000) throw new InvalidOperationException(SimulatedRun.DescribeState());
    }

    [Fact]
    public void The_next_run_finds_nothing_of_the_last()
    {
        Begin();
        for (int i = 0; i < 20; i++) Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, 1, new Vector3(i % 3, 6, 0), 0);
        var old = Game.GetAllActiveEnemies(includeStatic: true, includeBosses: true);
        var parent = Game.EnemiesParent;
        Game.StopGame();
        Begin();
        Assert.All(old, enemy => Assert.False(enemy.Exists()));
        Assert.False(parent.Exists());
        Assert.DoesNotContain(Game.ActiveEnemyMap.Values, old.Contains);
        Assert.Equal(0, Game.LevelM.enemiesAtPlayer);
    }

    [Fact]
    public void A_mode_without_levels_is_told_and_can_be_left()
    {
        ExpectsErrors = true;
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(new GameModeDef(2, E.GameModes.WorldMapBattle, 1, 1) { levelIds = [] });
        RunSeconds(2);
        Assert.Contains(Errors, line => line.Contains("No levels assigned"));
        Game.StopGame();
        Assert.False(Game.playerActive);
    }

    [Fact]
    public void An_enemy_that_nobody_can_draw_is_told_and_the_run_goes_on()
    {
        ExpectsErrors = true;
        var goblin = Game.Data.battleObjects.battleObjectData[(int)E.Enemies.Goblin];
        string prefab = goblin.general.prefab;
        Begin();
        float before = Game.PlayerM.distance;
        goblin.general.prefab = "Prefabs/Enemy/Nobody";
        Game.LevelM.SpawnSpecific(goblin.GetID(), 1, new Vector3(0, 6, 0), 0);
        RunSeconds(2);
        goblin.general.prefab = prefab;
        Assert.True(Game.PlayerM.distance > before);
    }

    [Fact]
    public void Values_lent_to_the_hero_are_given_back_after_the_last_loan()
    {
        Begin();
        var values = Game.PlayerM.finalAttribValues;
        float own = values[E.Attribs.Damage];
        Game.AlterAttribForTime(E.Attribs.Damage, 1, own + 10);
        RunSeconds(0.5f);
        Game.AlterAttribForTime(E.Attribs.Damage, 1, own + 20);
        RunSeconds(0.7f);
        Assert.Equal(own + 20, values[E.Attribs.Damage]);
        RunSeconds(0.5f);
        Assert.Equal(own, values[E.Attribs.Damage]);
    }

    [Fact]
    public void A_fallen_hero_lies_there_for_as_long_as_the_options_are_open_and_may_give_up_meanwhile()
    {
        (Game.CurPlayer.level, Game.CurPlayer.KeyItemInfo.keyItems[KeyItemId.FairysBlessing]) = (10, 1);
        Begin();
        Game.PlayerM.GameOver(showAd: true, reviveCheck: true);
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
    public void Fireworks_burn_out_in_a_pause()
    {
        Begin();
        Game.Clock.Pause();
        Game.FireWorkShow();
        RunSeconds(0.5f);
        Assert.NotEmpty(Game.GenericsParent.All<ReplayOnEnable>());
        RunSeconds(4);
        Assert.Empty(Game.GenericsParent.All<ReplayOnEnable>());
    }

    [Theory, InlineData(ModeRules.NoAttack), InlineData(ModeRules.NoBlock), InlineData(ModeRules.NoCharge)]
    public void Lessons_wait_for_a_run_in_which_they_can_be_passed(ModeRules rule)
    {
        var mode = SimulatedRun.CreateSingleLevelMode(0);
        mode.modeRules[(int)rule] = 1;
        Game.StartGame(mode);
        RunSeconds(4);
        Assert.Equal((UIManager.Panels.HUD, false), (Game.UI.curPanel, Game.CurPlayer.sawTutorial));
    }

    [Fact]
    public void Lessons_that_are_asked_for_come_with_the_next_run_and_end_with_it()
    {
        Begin();
        Game.CurPlayer.sawTutorial = false;
        RunSeconds(4);
        Assert.Equal(UIManager.Panels.HUD, Game.UI.curPanel);
        Game.StopGame();
        Game.StartGameMode(E.GameModes.Endless);
        RunSeconds(4);
        Assert.Equal(UIManager.Panels.Instructions, Game.UI.curPanel);
        Input.Press(Key.Escape);
        RunSeconds(1);
        Assert.Equal(("popupOptions", null), (PopupManager.activePopup?.Name, World.Find("buttonQuit")));
        SimulatedRun.ClosePopups();
        Game.StopGame();
        Begin();
        RunSeconds(3);
        Assert.True(Game.PlayerM.distance > 1);
    }

    [Fact]
    public void A_late_answer_for_the_heros_page_leaves_the_run_alone()
    {
        Game.UI.ShowPanel(UIManager.Panels.Player);
        RunFrames(2);
        Begin();
        Game.PlayerM.enemyKills = 7;
        Game.UI.panelPlayer.RefreshTab(0);
        Assert.Equal(7, Game.PlayerM.enemyKills);
    }

    [Fact]
    public void Nothing_moves_while_the_game_is_paused_but_time_goes_on()
    {
        Begin();
        var enemy = Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, 1, new Vector3(0, 7, 0), 0)!;
        RunFrames(1);
        Game.Clock.Pause();
        var (place, distance, time) = (enemy.Transform.Position, Game.PlayerM.distance, Game.Clock.time);
        RunSeconds(1);
        Assert.Equal((place, distance), (enemy.Transform.Position, Game.PlayerM.distance));
        Assert.InRange(Game.Clock.time - time, 0.99f, 1.01f);
    }
}
