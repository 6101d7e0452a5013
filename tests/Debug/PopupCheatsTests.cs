/*
 * Tests the developer tools of debug mode: the cheat panel, the buttons that freeze and step the
 * game, and the test buttons. Tests of the panel open it with OpenCheatPanel and then mostly use
 * Click, which calls the callbacks directly, while other buttons are tapped by name on the screen.
 * The test buttons are tapped after "ButtonToggleSiblingTESTS". The results are read from the
 * hero, the clocks, the saved data or the open popups.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Debug;

public class PopupCheatsTests : ScreenTestBase
{
    /// <summary>
    /// Turns on debug mode. A field initializer does this, since it runs before the base class starts the game.
    /// </summary>
    readonly bool isDebug = Dbg.IsDebug = true;

    /// <summary>
    /// Waits for the animation before it takes the panel from the active popup. After the panel has
    /// been opened again, callers should fetch it anew, since the old object may no longer be the
    /// active one.
    /// </summary>
    static PopupCheats OpenCheatPanel()
    {
        Finger.Tap("ButtonCheatCHEATS");
        RunSeconds(AnimationSeconds);
        return PopupManager.activePopup!.Get<PopupCheats>()!;
    }

    /// <summary>
    /// Needs no visible button, so it also reaches cheats on tabs that aren't open. The cheats run
    /// in the given order.
    /// </summary>
    static void Click(PopupCheats panel, params string[] names)
    {
        foreach (string name in names) panel.buttons[name].ClickCallback!();
    }

    [Fact]
    public void Every_cheat_button_can_be_clicked()
    {
        Assert.True(isDebug);

        var panel = OpenCheatPanel();
        // Has to be adapted whenever a cheat is added or removed.
        Assert.Equal(136, panel.buttons.Count);

        for (int tab = 0; tab < PopupCheats.TabCount; tab++)
        {
            // Only buttons on the open tab can be touched, so each tab is opened before its
            // buttons are checked.
            Finger.Tap("Tab_" + tab);
            foreach (var cheat in PopupCheats.Rows.Where(row => row.Page == tab).SelectMany(row => row.Cheats))
            {
                var button = panel.buttons[cheat.Name].Object;
                Assert.True(Touch.At(Finger.On(button)) == button, $"{cheat.Name} is covered.");
            }
        }
        // The clicks come after all checks of positions, so that the effects of a cheat can't
        // disturb these.
        foreach (var cheat in PopupCheats.Rows.SelectMany(row => row.Cheats)) Click(panel, cheat.Name);
        RunFrames(2);
    }

    [Fact]
    public void Cheat_panel_reopens_on_the_last_used_tab_and_pauses_the_game()
    {
        OpenCheatPanel();
        Finger.Tap("Tab_2");
        // Opens the panel while it is already open, which must not leave two popups.
        PopupCheats.Open();
        Assert.Single(Game.PopupM.activePopups);
        Assert.True(Game.Clock.isPaused);

        Click(PopupManager.activePopup!.Get<PopupCheats>()!, "GameSpeedZero");
        Finger.Tap("buttonOkay");
        Assert.False(Game.Clock.isPaused);

        // The panel also has to fade in completely at game speed 0.
        var panel = OpenCheatPanel();
        Assert.True(panel is { tabContents2.IsActive: true, tabContents0.IsActive: false, panel.Alpha: >= 1 });
    }

    [Fact]
    public void Cheat_buttons_add_amounts_or_set_the_minimum_or_maximum()
    {
        var panel = OpenCheatPanel();
        // The order matters: 100000999 is 99999999 plus 1000, so the addition has to follow
        // GoldMax and may exceed its amount. The second click on MaxOutPlayerLevel must not raise
        // the level above 200.
        Click(panel, "GoldMax", "GoldPlusOneK", "MaxOutPlayerLevel", "MaxOutPlayerLevel", "PetsMinus1", "UnlockAllPets");
        Assert.Equal((100000999, 200), (Hero.currentGold, Hero.level));
        Assert.All(Hero.PetInfo.petLevels, level => Assert.Equal(10, level));

        Hero.currencyChallengeTickets = 5;
        Click(panel, "ChallengeTicketsMinus1", "GetAllLegendaryGear", "LegendaryGearMinus1", "MaxAllSkills");
        // The cheat raises the number from 5 to 6, although its name contains "Minus1".
        Assert.Equal(6, Hero.currencyChallengeTickets);
        Assert.All(Game.Data.gear.gearData, gear =>
        {
            Assert.True(Hero.ownedGear[gear.id]);
            // Gear without legendary levels is exempt, as it has no level that could be raised.
            Assert.True(gear.legendaryLevelCount == 0 || Hero.legendaryGearLevels[gear.id] == 10);
        });
        Assert.All(Game.Data.skills.skillData,
            skill => Assert.Equal(skill.GetPropsMaxPoints(), Hero.ownedSkills[skill.id]));

        Click(panel, "QuestProgressZero");
        Assert.All(Hero.crusades, quest => Assert.Equal(0, quest.currentValue));

        Click(panel, "QuestProgressMax");
        Assert.All(Hero.crusades, quest => Assert.Equal(CrusadeStatus.completed, quest.status));
    }

    [Fact]
    public void Automatic_attacks_use_real_time_and_stop_during_a_pause()
    {
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(3);
        Game.Clock.Resume();
        PopupCheats.autoAttack = true;
        // The long interval keeps an attack from resetting the timer while it is measured. 30
        // frames take 0.5 seconds, at 60 frames per second.
        PopupCheats.attackTime = 100;
        RunFrames(30);
        float timer = PopupCheats.curAttackTime;
        Assert.Equal(0.5f, timer, 0.001f);

        Game.Clock.Pause();
        RunFrames(30);
        Assert.Equal(timer, PopupCheats.curAttackTime);

        Game.Clock.Resume();
        // The timer still stands at 0.5, and 6 frames add 0.1, so it just reaches the new
        // interval.
        PopupCheats.attackTime = 0.6f;
        RunFrames(6);
        Assert.True(Game.Player.isAttacking);
    }

    [Fact]
    public void Frozen_game_advances_one_frame_per_step()
    {
        Finger.Tap("ButtonGenericCheatFREEZE");
        double frozenTime = Time.Now;
        RunFrames(10);
        Assert.Equal(frozenTime, Time.Now);

        Finger.Tap("ButtonGenericCheatSTEP");
        Input.Press(Key.N);
        Input.Press(Key.N);
        RunFrames(5);
        // The clock is exactly two steps further, and the five frames after the key presses have
        // added nothing.
        Assert.Equal(frozenTime + 2 * Time.StepLength, Time.Now, 4);

        Input.Press(Key.S);
        Input.Press(Key.N);
        RunFrames(5);
        // The clock was already two steps ahead, so it has advanced by more than two further steps
        // since S was pressed.
        Assert.True(Time.Now > frozenTime + 4 * Time.StepLength);
    }

    [Fact]
    public void Give_everything_button_saves_the_hero_and_clear_button_asks_before_deleting_him()
    {
        Finger.Tap("ButtonToggleSiblingTESTS");
        Finger.Tap("ButtonMaxAllGiveeverything");
        // The save has to be written completely before it is loaded again.
        FileQueue.Finish();
        var saved = SaveDataManager.LoadPlayerData()!;
        Assert.True(saved.hasBeenDebug);

        var hero = saved.Players[0];
        Assert.Equal((100, 1 << 24), (hero.level, hero.skillPoints));
        Assert.Equal((10000000, 10000000), (hero.currentGold, hero.currencyEpicCoins));
        Assert.All(hero.PetInfo.petLevels, level => Assert.Equal(6, level));
        Assert.All(hero.ownedUseItems, count => Assert.Equal(9999, count));

        Finger.Tap("ButtonClearAllDataClearalldata");
        RunSeconds(AnimationSeconds);
        // While the confirmation is open, nothing has been deleted yet. Only its confirmScript,
        // called below, resets the hero to level 1.
        Assert.Equal(100, Hero.level);

        PopupManager.activeOtherUI[^1].Get<PopupConfirmation>()!.confirmScript!();
        Assert.Equal(1, Hero.level);
    }

    [Fact]
    public void Clock_test_shows_elapsed_minutes_without_full_hours()
    {
        Now = Now.AddMilliseconds(700);
        Finger.Tap("ButtonToggleSiblingTESTS");
        Now = Now.AddMinutes(65);
        Finger.Tap("ButtonCheatTestTimeClock");
        // 65 minutes are one hour and 5 minutes, and the label shows only the 5.
        Assert.Contains(PopupManager.activeOtherUI[^1].All<Label>(), label => label.Text == "Diff: 5");
    }

    /// <summary>
    /// Test buttons that take something away from the hero, and functions that count what he has left.
    /// </summary>
    static readonly Dictionary<string, Func<int>> resetValues = new()
    {
        ["ButtonCheatResetMapResetmap"] = () => Hero.MapInfo.prizesCollected.Sum(),
        ["testKeyItems1Nokeyitems"] = () => Hero.KeyItemInfo.keyItems.Sum(),
        ["testPetsNopets"] = () => Hero.PetInfo.petLevels.Sum(),
    };

    /// <summary>
    /// Passes only the names to the tests, which then look up the matching function in resetValues.
    /// </summary>
    public static TheoryData<string> ResetButtons => [.. resetValues.Keys];

    [Theory, MemberData(nameof(ResetButtons))]
    public void Test_buttons_can_remove_map_prizes_key_items_and_pets(string button)
    {
        Tap("ButtonToggleSiblingTESTS");
        Tap("ButtonMaxAllGiveeverything");
        // The hero has to own something first, or the number couldn't get smaller.
        int before = resetValues[button]();
        Tap(button);
        Assert.True(resetValues[button]() < before);
    }

    static void TapTestButtonInRun(string button)
    {
        Hero.sawTutorial = true;
        Game.StartGameMode(E.GameModes.Endless);
        RunSeconds(AnimationSeconds);
        Tap("ButtonToggleSiblingTESTS");
        Tap(button);
    }

    /// <summary>
    /// Adds two buttons that have no entry in resetValues, since this test doesn't count anything.
    /// </summary>
    [Theory, MemberData(nameof(ResetButtons))]
    [InlineData("ButtonCheatCompleteMapCompletemap")]
    [InlineData("ButtonClearAllDataClearalldata")]
    public void Test_button_does_not_open_a_menu_during_a_run(string button)
    {
        TapTestButtonInRun(button);
        PressBack();
        Assert.Equal((UIManager.Panels.HUD, false), (Game.UI.curPanel, Game.Clock.isPaused));
    }

    [Fact]
    public void Auto_kill_button_kills_nearby_enemies()
    {
        TapTestButtonInRun("ButtonCheatKillKillbyitself");
        // Places an enemy close to the hero, so that the button has a target within the three
        // seconds.
        Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, level: 50, new(0, 6, 0), delay: 0);
        RunSeconds(3);
        Assert.True(Game.PlayerM.enemyKills > 0);
    }
}
