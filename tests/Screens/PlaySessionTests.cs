/*
 * Runs one long story through the real screens: tutorial, two lost runs, a boss fight, a revival,
 * quitting and a restart. Each step starts on the panel where the previous one ended, so the order
 * of the calls can't be changed freely. PlayUntil lets a bot play until a condition holds, and
 * CloseResult leads from the result of a run back to the hero panel, where the next run starts.
 * The values noted before the restart are compared with those loaded after it.
 */
using Tests.Bot;
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>Plays the game like a person, from a new hero's first run to the next start of the game.</summary>
public class PlaySessionTests : ScreenTestBase
{
    /// <summary>
    /// PlayUntil passes this as 12 * 60 = 720 seconds, after which a run that doesn't reach its
    /// goal fails.
    /// </summary>
    const int maxMinutes = 12;

    static UIManager.Panels Panel => Game.UI.curPanel;

    [Fact]
    public void Progress_from_a_whole_play_session_with_a_new_hero_is_still_there_after_a_restart()
    {
        // Seeding comes first, so that everything after it draws from the same sequence of random
        // numbers.
        Rng.Seed(7);
        StartWithNewHero();
        CompleteTutorial();
        PlayUntil(Skill.Asleep, () => Panel == UIManager.Panels.GameOver);
        Assert.Equal("GAME OVER", GetText("panelGameOver/containerStats/labelTitle"));

        CloseResult();

        Tap("buttonPlay");
        Assert.Equal(UIManager.Panels.HUD, Panel);

        PlayUntil(Skill.Usual, () => Panel == UIManager.Panels.GameOver);
        CloseResult();

        // Skips ahead: the hero is now strong enough for the Goblin King, and can be revived.
        HeroSetup.CreateHero(14);
        // This has to be read after CreateHero, because the checks below are about the hero who is
        // current from then on.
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
        // Reviving costs 100 of the 150 coins. The remaining 50 are checked again after the
        // restart.
        Assert.Equal(50, hero.currencyEpicCoins);

        RunSeconds(1);
        float volume = TurnMusicDownAndQuit();
        WaitFor(() => Panel == UIManager.Panels.GameOver);
        CloseResult();
        PressBack();
        Assert.Equal(UIManager.Panels.MainMenu, Panel);

        // These are copied before the restart, because afterwards the hero is fetched again.
        // Comparing the old object with itself would prove nothing about saving.
        int level = hero.level;
        int gold = hero.currentGold;
        int highScore = hero.highScore;
        Assert.True(highScore > 0);

        Restart();
        RunSeconds(0.5f);
        hero = PlayerManager.GetPlayer(0);
        Assert.Equal(
            (level, gold, highScore, 50), (hero.level, hero.currentGold, hero.highScore, hero.currencyEpicCoins));
        Assert.Equal(volume, Game.SoundM.MusicVolume);
        Assert.Equal("Lv. " + level, GetText("panelMainMenu/containerButtons/button1/labelProgress"));

        // The same button led to the intro in StartWithNewHero. Now that a hero exists, it leads
        // to the hero panel.
        Tap("button1");
        Assert.Equal(UIManager.Panels.Player, Panel);
    }

    static void StartWithNewHero()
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
    /// Attacks, blocks and charges an attack. Repeats each of these until the tutorial continues with the next lesson.
    /// </summary>
    static void CompleteTutorial()
    {
        var tutorial = Game.UI.instructions;
        // The order is that of the lessons: a short press on the right, a short press on the left
        // and a long one on the right. The positions are fractions of the screen width, so 0.8 is
        // at 800 on a screen 1000 wide.
        foreach (var (screenX, pressSeconds) in new[] { (0.8f, 0.1f), (0.2f, 0.1f), (0.8f, 2.5f) })
        {
            int lesson = tutorial.index;
            Input.MovePointer(new Vector2(Camera.ScreenWidth * screenX, Camera.ScreenHeight * 0.3f));
            // The last lesson may end the instructions without another index, so either change
            // ends the wait. The callback advances the game itself: a short press with its pause
            // takes 0.3 seconds, the long one 2.7.
            WaitFor(() => tutorial.index != lesson || !Game.instructionsActive, timeoutSeconds: 5, eachFrame: () =>
            {
                Input.PressPointer();
                RunSeconds(pressSeconds);
                Input.ReleasePointer();
                RunSeconds(0.2f);
            });
        }
        Assert.Equal(UIManager.Panels.HUD, Panel);
        Assert.True(Game.CurPlayer.sawTutorial);
    }

    static void CloseResult()
    {
        var buttons = Game.UI.gameOver.containerButtons.Object;
        // The buttons fade in, so the tap has to wait until they are fully visible.
        WaitFor(() => buttons.Get<Widget>()!.Alpha >= 1);
        TapChild(buttons, "buttonOkay");
        Assert.Equal(UIManager.Panels.Player, Panel);
        // Popups may cover the hero panel after a run. Callers go on to tap or press back right
        // away, so none may be left open.
        ClosePopups();
    }

    static float TurnMusicDownAndQuit()
    {
        Tap("buttonPause");
        var slider = World.GetChild("sliderMusic");
        var thumb = Finger.On(slider.GetChild("thumb"));
        Finger.Drag(thumb, new Vector2(-120, 0));
        float volume = Game.SoundM.MusicVolume;
        // Zero and anything above 0.39 fail here, before the volume is used for the comparison
        // after the restart.
        Assert.InRange(volume, 0.01f, 0.39f);

        Tap("buttonQuit");
        Tap("buttonYes");
        return volume;
    }

    static void PlayUntil(Skill skill, Func<bool> condition) =>
        WaitFor(condition, maxMinutes * 60, new Player(skill, 3).Play);

    static void ClosePopups()
    {
        while (PopupManager.activePopup is not null) PressBack();
    }

    static string GetText(string path)
    {
        // The part before the first slash is searched in the whole world and the rest below it:
        // "panelMainMenu" and then "containerButtons/button1/labelProgress". A path without a
        // slash throws.
        int slash = path.IndexOf('/');
        return World.GetChild(path[..slash]).Get<Label>(path[(slash + 1)..]).Text;
    }
}
