using Tests.Bot;
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>Somebody plays, and touches only what he sees.</summary>
public class PlaySessionTests : ScreenTestBase
{
    const int mostMinutes = 12;

    static UIManager.Panels Panel => Game.UI.curPanel;

    [Fact]
    public void Three_runs_a_fall_a_second_chance_and_a_boss_and_all_is_there_the_next_day()
    {
        Rng.Seed(7);
        BeginWithNewHero();
        TakeLessons();
        PlayUntil(Skill.Asleep, () => Panel == UIManager.Panels.GameOver);
        Assert.Equal("GAME OVER", Shown("panelGameOver/containerStats/labelTitle"));
        GoOnFromResult();

        Tap("buttonPlay");
        Assert.Equal(UIManager.Panels.HUD, Panel);
        PlayUntil(Skill.Usual, () => Panel == UIManager.Panels.GameOver);
        GoOnFromResult();

        // By and by he is strong enough for the king of the goblins, and has met the fairy.
        HeroSetup.CreateHero(14);
        var hero = Game.CurPlayer;
        hero.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = 1;
        hero.currencyEpicCoins = 150;
        Tap("buttonPlay");
        PlayUntil(Skill.Careful, () => Panel == UIManager.Panels.LevelEnd);
        Assert.True(hero.statsOverall[(int)E.StatsOverall.BossKills] >= 1);
        WaitFor(() => Game.UI.panelLevelEnd.labelTap.Object.IsActive);
        TapAnywhere();
        Assert.Equal(UIManager.Panels.HUD, Panel);

        PlayUntil(Skill.Asleep, () => PopupManager.activePopup?.Name == "popupRevive");
        RunSeconds(1.1f);
        Tap("Main_buttonPay");
        WaitFor(() => Game.PlayerM is { isAlive: true, isDying: false } && PopupManager.activePopup is null);
        Assert.Equal(50, hero.currencyEpicCoins);

        RunSeconds(1);
        float volume = TurnMusicDownAndQuit();
        WaitFor(() => Panel == UIManager.Panels.GameOver);
        GoOnFromResult();
        PressBack();
        Assert.Equal(UIManager.Panels.MainMenu, Panel);

        var (level, gold, best) = (hero.level, hero.currentGold, hero.highScore);
        Assert.True(best > 0);
        Restart();
        RunSeconds(0.5f);
        hero = PlayerManager.GetPlayer(0);
        Assert.Equal((level, gold, best, 50), (hero.level, hero.currentGold, hero.highScore, hero.currencyEpicCoins));
        Assert.Equal(volume, Game.SoundM.MusicVolume);
        Assert.Equal("Lv. " + level, Shown("panelMainMenu/containerButtons/button1/labelProgress"));
        Tap("button1");
        Assert.Equal(UIManager.Panels.Player, Panel);
    }

    static void BeginWithNewHero()
    {
        Assert.Equal(UIManager.Panels.MainMenu, Panel);
        Tap("button1");
        Assert.Equal(UIManager.Panels.Intro, Panel);
        Assert.False(Game.UI.panelIntro.buttonContinue.Object.IsActive);
        RunSeconds(2);
        Tap("buttonContinue");
        WaitFor(() => Panel == UIManager.Panels.Instructions);
    }

    /// <summary>
    /// A strike, a block, and a blow that was held. He goes on with each until something else is asked for.
    /// </summary>
    static void TakeLessons()
    {
        var lessons = Game.UI.instructions;
        foreach (var (x, held) in new[] { (0.8f, 0.1f), (0.2f, 0.1f), (0.8f, 2.5f) })
        {
            int lesson = lessons.index;
            Input.MovePointer(new Vector2(Camera.ScreenWidth * x, Camera.ScreenHeight * 0.3f));
            WaitFor(() => lessons.index != lesson || !Game.instructionsActive, timeoutSeconds: 5, eachFrame: () =>
            {
                Input.PressPointer();
                RunSeconds(held);
                Input.ReleasePointer();
                RunSeconds(0.2f);
            });
        }
        Assert.Equal(UIManager.Panels.HUD, Panel);
        Assert.True(Game.CurPlayer.sawTutorial);
    }

    static void GoOnFromResult()
    {
        var buttons = Game.UI.gameOver.containerButtons.Object;
        WaitFor(() => buttons.Get<Widget>()!.Alpha >= 1);
        TapChild(buttons, "buttonOkay");
        Assert.Equal(UIManager.Panels.Player, Panel);
        CloseWindows();
    }

    static float TurnMusicDownAndQuit()
    {
        Tap("buttonPause");
        var slider = World.GetChild("sliderMusic");
        var thumb = Finger.On(slider.GetChild("thumb"));
        Finger.Drag(thumb, new Vector2(-120, 0));
        float volume = Game.SoundM.MusicVolume;
        Assert.InRange(volume, 0.01f, 0.39f);
        Tap("buttonQuit");
        Tap("buttonYes");
        return volume;
    }

    static void PlayUntil(Skill skill, Func<bool> isOver) => WaitFor(isOver, mostMinutes * 60, new Player(skill, 3).Play);

    static void CloseWindows()
    {
        while (PopupManager.activePopup is not null) PressBack();
    }

    static string Shown(string path)
    {
        int cut = path.IndexOf('/');
        return World.GetChild(path[..cut]).Get<Label>(path[(cut + 1)..]).Text;
    }
}
