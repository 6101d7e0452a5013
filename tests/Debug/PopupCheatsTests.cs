using Tests.Ui;
using Tormalyn;

namespace Tests.Debug;

public class PopupCheatsTests : ScreenTestBase
{
    // Set before the game starts, as the window program does.
    readonly bool isDebug = Dbg.IsDebug = true;

    static PopupCheats OpenPanel()
    {
        Finger.Tap("ButtonCheatCHEATS");
        RunSeconds(AnimationSeconds);
        return PopupManager.activePopup!.Get<PopupCheats>()!;
    }

    static void Press(PopupCheats panel, params string[] names)
    {
        foreach (string name in names) panel.buttons[name].ClickCallback!();
    }

    [Fact]
    public void Every_button_can_be_reached_and_pressed()
    {
        Assert.True(isDebug);
        var panel = OpenPanel();
        Assert.Equal(136, panel.buttons.Count);
        for (int tab = 0; tab < PopupCheats.TabCount; tab++)
        {
            Finger.Tap("Tab_" + tab);
            foreach (var cheat in PopupCheats.Rows.Where(row => row.Page == tab).SelectMany(row => row.Cheats))
            {
                var button = panel.buttons[cheat.Name].Object;
                Assert.True(Touch.At(Finger.On(button)) == button, $"{cheat.Name} is covered.");
            }
        }
        foreach (var cheat in PopupCheats.Rows.SelectMany(row => row.Cheats)) Press(panel, cheat.Name);
        RunFrames(2);
    }

    [Fact]
    public void It_opens_once_on_the_page_seen_last_and_stops_the_clock_until_it_closes()
    {
        OpenPanel();
        Finger.Tap("Tab_2");
        PopupCheats.Open();
        Assert.Single(Game.PopupM.activePopups);
        Assert.True(Game.Clock.isPaused);
        Press(PopupManager.activePopup!.Get<PopupCheats>()!, "GameSpeedZero");
        Finger.Tap("buttonOkay");
        Assert.False(Game.Clock.isPaused);
        // The clock stands still now, and still the panel has to be seen.
        Assert.True(OpenPanel() is { tabContents2.IsActive: true, tabContents0.IsActive: false, panel.Alpha: >= 1 });
    }

    [Fact]
    public void Amounts_are_added_and_the_odd_ones_mean_all_or_nothing()
    {
        var panel = OpenPanel();
        Press(panel, "GoldMax", "GoldPlusOneK", "MaxOutPlayerLevel", "MaxOutPlayerLevel", "PetsMinus1", "UnlockAllPets");
        Assert.Equal((100000999, 200), (Hero.currentGold, Hero.level));
        Assert.All(Hero.PetInfo.petLevels, level => Assert.Equal(10, level));

        Hero.currencyChallengeTickets = 5;
        Press(panel, "ChallengeTicketsMinus1", "GetAllLegendaryGear", "LegendaryGearMinus1", "MaxAllSkills");
        Assert.Equal(6, Hero.currencyChallengeTickets);
        Assert.All(Game.Data.gear.gearData,
            gear => Assert.True(Hero.ownedGear[gear.id] && (gear.legendaryLevelCount == 0 || Hero.legendaryGearLevels[gear.id] == 10)));
        Assert.All(Game.Data.skills.skillData, skill => Assert.Equal(skill.GetPropsMaxPoints(), Hero.ownedSkills[skill.id]));

        Press(panel, "QuestProgressZero");
        Assert.All(Hero.crusades, quest => Assert.Equal(0, quest.currentValue));
        Press(panel, "QuestProgressMax");
        Assert.All(Hero.crusades, quest => Assert.Equal(CrusadeStatus.completed, quest.status));
    }

    [Fact]
    public void The_hero_strikes_by_himself_in_real_time_and_never_in_a_pause()
    {
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(3);
        Game.Clock.Resume();
        PopupCheats.autoAttack = true;
        PopupCheats.attackTime = 100;
        RunFrames(30);
        float counted = PopupCheats.curAttackTime;
        Assert.Equal(0.5f, counted, 0.001f);
        Game.Clock.Pause();
        RunFrames(30);
        Assert.Equal(counted, PopupCheats.curAttackTime);
        Game.Clock.Resume();
        PopupCheats.attackTime = 0.6f;
        RunFrames(6);
        Assert.True(Game.Player.isAttacking);
    }

    [Fact]
    public void Time_goes_on_by_single_frames()
    {
        Finger.Tap("ButtonGenericCheatFREEZE");
        double frozen = Time.Now;
        RunFrames(10);
        Assert.Equal(frozen, Time.Now);
        Finger.Tap("ButtonGenericCheatSTEP");
        Input.Press(Key.N);
        Input.Press(Key.N);
        RunFrames(5);
        Assert.Equal(frozen + 2 * Time.StepLength, Time.Now, 4);
        Input.Press(Key.S);
        Input.Press(Key.N);
        RunFrames(5);
        Assert.True(Time.Now > frozen + 4 * Time.StepLength);
    }

    [Fact]
    public void Everything_is_given_at_once_and_saved_and_wiped_when_confirmed()
    {
        Finger.Tap("ButtonToggleSiblingTESTS");
        Finger.Tap("ButtonMaxAllGiveeverything");
        FileQueue.Finish();
        var saved = SaveDataManager.LoadPlayerData()!;
        Assert.True(saved.hasBeenDebug);
        var hero = saved.Players[0];
        Assert.Equal((100, 1 << 24, 10000000, 10000000), (hero.level, hero.skillPoints, hero.currentGold, hero.currencyEpicCoins));
        Assert.All(hero.PetInfo.petLevels, level => Assert.Equal(6, level));
        Assert.All(hero.ownedUseItems, count => Assert.Equal(9999, count));

        Finger.Tap("ButtonClearAllDataClearalldata");
        RunSeconds(AnimationSeconds);
        Assert.Equal(100, Hero.level);
        PopupManager.activeOtherUI[^1].Get<PopupConfirmation>()!.confirmScript!();
        Assert.Equal(1, Hero.level);
    }

    [Fact]
    public void The_clock_test_tells_minutes_without_hours()
    {
        Now = Now.AddMilliseconds(700);
        Finger.Tap("ButtonToggleSiblingTESTS");
        Now = Now.AddMinutes(65);
        Finger.Tap("ButtonCheatTestTimeClock");
        Assert.Contains(PopupManager.activeOtherUI[^1].All<Label>(), label => label.Text == "Diff: 5");
    }

    /// <summary>A key under TESTS, and what it changes for a hero who has been given everything.</summary>
    static readonly Dictionary<string, Func<int>> changes = new()
    {
        ["ButtonCheatResetMapResetmap"] = () => Hero.MapInfo.prizesCollected.Sum(),
        ["testKeyItems1Nokeyitems"] = () => Hero.KeyItemInfo.keyItems.Sum(),
        ["testPetsNopets"] = () => Hero.PetInfo.petLevels.Sum(),
    };

    public static TheoryData<string> Keys => [.. changes.Keys];

    [Theory, MemberData(nameof(Keys))]
    public void What_was_given_can_be_taken_away_again(string key)
    {
        Tap("ButtonToggleSiblingTESTS");
        Tap("ButtonMaxAllGiveeverything");
        int before = changes[key]();
        Tap(key);
        Assert.True(changes[key]() < before);
    }

    static void TapInRun(string key)
    {
        Hero.sawTutorial = true;
        Game.StartGameMode(E.GameModes.Endless);
        RunSeconds(AnimationSeconds);
        Tap("ButtonToggleSiblingTESTS");
        Tap(key);
    }

    [Theory, MemberData(nameof(Keys))]
    [InlineData("ButtonCheatCompleteMapCompletemap")]
    [InlineData("ButtonClearAllDataClearalldata")]
    public void No_key_puts_a_menu_over_a_run(string key)
    {
        TapInRun(key);
        PressBack();
        Assert.Equal((UIManager.Panels.HUD, false), (Game.UI.curPanel, Game.Clock.isPaused));
    }

    [Fact]
    public void Who_comes_near_falls_by_itself()
    {
        TapInRun("ButtonCheatKillKillbyitself");
        Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, level: 50, new(0, 6, 0), delay: 0);
        RunSeconds(3);
        Assert.True(Game.PlayerM.enemyKills > 0);
    }
}
