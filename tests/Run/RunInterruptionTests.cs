using Tests.Bot;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Run;

/// <summary>
/// Plays the busiest scenes of a run again and again, and interrupts each of them every few frames: the player pauses
/// or quits, or the hero dies.
/// </summary>
public class RunInterruptionTests : GameTestBase
{
    public enum Scene { BossFight, LevelEnd, FloorEnd, Hub }
    public enum Interruption { Death, Revival, Quit }

    const int framesBetweenPauses = 5, framesBetweenInterruptions = 19, maxFrames = 60 * 60;

    /// <summary>Frames after which the boss dies.</summary>
    const int bossFightFrames = 150;

    /// <summary>Frames after which the hero leaves the hub.</summary>
    const int hubFrames = 200;

    static PlayerManager Hero => Game.PlayerM;
    static LevelManager Level => Game.LevelM;
    static Color FadeColor => Game.UI.uiFader.sprite.Color;

    public static TheoryData<Scene> Scenes => [.. Enum.GetValues<Scene>()];

    public static IEnumerable<object[]> ScenesAndInterruptions =>
        from scene in Enum.GetValues<Scene>()
        from interruption in Enum.GetValues<Interruption>()
        select new object[] { scene, interruption };

    Scene scene;
    int frame;

    /// <summary>True if the hero has run off the top of the screen at the end of the scene.</summary>
    bool hasHeroLeft;

    [Theory, MemberData(nameof(Scenes))]
    public void Run_can_be_paused_and_resumed_at_any_moment(Scene scene)
    {
        StartScene(scene);
        while (!HasSceneEnded)
        {
            if (frame % framesBetweenPauses == 0 && TryOpenOptions())
            {
                var before = TakeSnapshot();
                RunSeconds(0.6f);
                Assert.True(before.SequenceEqual(TakeSnapshot()),
                    $"Frame {frame}: {TakeSnapshot().Except(before).FirstOrDefault()} has changed.");
                TapPopupButton("buttonOkay");
            }
            PlayFrame();
        }
        AssertBackgroundIsVisible();
    }

    [Theory, MemberData(nameof(ScenesAndInterruptions))]
    public void Run_leaves_no_sprites_or_popups_on_the_screen_when_it_ends(Scene scene, Interruption interruption)
    {
        for (int interruptedFrame = 0; ; interruptedFrame += framesBetweenInterruptions)
        {
            StartScene(scene);
            while (frame < interruptedFrame && !HasSceneEnded) PlayFrame();
            if (HasSceneEnded) break;

            // With this item, the player is asked whether the hero revives.
            Game.CurPlayer.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = interruption == Interruption.Death ? 0 : 1;
            if (interruption == Interruption.Quit) QuitRun();
            else KillHero();
            if (interruption == Interruption.Revival) ReviveHeroAndFinishScene();

            RunUntil(() => !Game.playerActive, HealHeroAndClosePopups);
            RunSeconds(1);
            AssertNothingIsLeftOfTheRun();
        }
    }

    /// <summary>
    /// Starts a run and plays to the beginning of the scene. All runs use the same game, so this also finds errors
    /// caused by state left over from the previous run.
    /// </summary>
    void StartScene(Scene newScene)
    {
        scene = newScene;
        frame = 0;
        hasHeroLeft = false;
        Rng.Seed(1);

        var player = Game.CurPlayer;
        player.sawTutorial = true;
        player.level = 10;
        player.currencyEpicCoins = 1000;
        SaveDataManager.Settings.hasRated = true;
        player.PetInfo.petLevels[PetId.Ghost] = 3;
        player.PetInfo.curPet = PetId.Ghost;

        if (scene == Scene.BossFight)
        {
            BossTryout.StartFight(E.Boss.GoblinKing);
        }
        else if (scene == Scene.LevelEnd)
        {
            Game.StartGame(SimulatedRun.CreateSingleLevelMode(9));
        }
        else
        {
            Game.CurDungeonInfo.Reset();
            Game.StartDailyD();
        }

        // This shows fog around the hero, which must be gone after the run.
        Hero.finalAttribValues[E.Attribs.Visibility] = 0.5f;
        Level.curLevelDistance = Level.curLevelDef!.totalDistance;
        RunUntil(() => Level.activeState is E.LevelState.Boss or E.LevelState.ModeEnding, () =>
        {
            HealHeroAndClosePopups();
            Game.KillAllEnemies(reward: false, includeStatic: true);
            Game.Player.curSpeed = 20;
        });

        if (scene == Scene.Hub)
        {
            Level.StopCoroutines();
            hasHeroLeft = false;
            Game.DailyDungeon!.showDailyDungeonHub = true;
            Level.EnterDailyDungeonHub();
        }
    }

    /// <summary>True if the run has ended, or if the hero has reached his start position on the next floor.</summary>
    bool HasSceneEnded
    {
        get
        {
            if (!Game.playerActive || Game.isStopping) return true;
            if (!hasHeroLeft || Hero.atDailyDungeonHub) return false;
            return Hero.useRelativeSpeed && Hero.targetPos == Level.spawnPosY && !Game.UI.IsFading();
        }
    }

    /// <summary>
    /// Plays one frame of the scene. After a fixed time, kills the boss or makes the hero leave the hub.
    /// </summary>
    void PlayFrame()
    {
        frame++;
        Assert.True(frame < maxFrames, $"The scene does not end: {SimulatedRun.DescribeState()}");
        HealHeroAndClosePopups();

        bool canBossDie = frame >= bossFightFrames && Level.activeBoss.Exists();
        if (canBossDie && Level.activeBoss!.enemy is { isAlive: true } boss) boss.DeathEffect(-1);
        if (frame >= hubFrames && !hasHeroLeft && Hero.atDailyDungeonHub) Level.SetLevel(increment: true, -1);
        RunFrame();
    }

    void RunFrame()
    {
        RunFrames(1);
        hasHeroLeft |= Hero.targetPos > Game.maxY;
    }

    /// <summary>
    /// Keeps the hero alive unless the test has killed him, and closes all popups but the offer to revive.
    /// </summary>
    static void HealHeroAndClosePopups()
    {
        if (!Hero.isDying) TestHelper.HealHero();
        if (ScreenState.FindOpenPopup() is { Name: not "popupRevive" }) SimulatedRun.ClosePopups();
    }

    void RunUntil(Func<bool> condition, Action? eachFrame = null)
    {
        for (int waitedFrames = 0; !condition(); waitedFrames++)
        {
            if (waitedFrames == maxFrames) Assert.Fail($"Stuck after frame {frame}: {SimulatedRun.DescribeState()}");
            eachFrame?.Invoke();
            RunFrame();
        }
    }

    /// <summary>
    /// Opens the options by leaving the game's window and returning to it, since the pause button may be covered.
    /// Returns false if another popup is open.
    /// </summary>
    static bool TryOpenOptions()
    {
        World.SetAppPaused(true);
        World.SetAppPaused(false);
        RunFrames(1);
        return PopupManager.activePopup?.Name == "popupOptions";
    }

    /// <summary>Taps a button of the open popup, and waits until the popup has closed.</summary>
    void TapPopupButton(string button)
    {
        var popup = ScreenState.FindOpenPopup()!;
        // While a screen wipe runs, the world is drawn above the interface and could hide the popup.
        Assert.True(Camera.Main!.Depth < Game.UI.uiCamera.Depth, $"Frame {frame}: {popup.Name} is hidden.");
        RunSeconds(0.6f);
        Finger.Tap(button);
        RunUntil(() => ScreenState.FindOpenPopup() != popup);
    }

    static void KillHero()
    {
        Hero.stamina = 0;
        Hero.GameOver(showAd: true, reviveCheck: false);
    }

    /// <summary>
    /// Quits the run with the button in the options, or directly if the options have no such button at the moment.
    /// </summary>
    void QuitRun()
    {
        HealHeroAndClosePopups();
        Assert.True(TryOpenOptions());
        RunFrames(1);
        if (World.Find("buttonQuit") is null)
        {
            TapPopupButton("buttonOkay");
            Game.StopGame();
            return;
        }
        TapPopupButton("buttonQuit");
        TapPopupButton("buttonYes");
    }

    void ReviveHeroAndFinishScene()
    {
        RunUntil(() => PopupManager.activePopup?.Name == "popupRevive", HealHeroAndClosePopups);
        // The popup ignores early taps, since the player may have been tapping already when it appeared.
        RunSeconds(1.1f);
        TapPopupButton("Main_buttonPay");
        Assert.True(Hero is { isAlive: true, isDying: false });
        while (!HasSceneEnded) PlayFrame();
        AssertBackgroundIsVisible();
        Game.StopGame();
    }

    void AssertBackgroundIsVisible()
    {
        bool isWipeActive = Game.UI.screenWipe!.IsActive;
        bool isBackgroundActive = Game.EnviroM.CurEnviro!.Object.IsActive;
        bool isWorldBelowInterface = Camera.Main!.Depth < Game.UI.uiCamera.Depth;
        Assert.True(FadeColor.A == 0 && !isWipeActive && isWorldBelowInterface && isBackgroundActive,
            $"Frame {frame}: fade {FadeColor.A}, screen wipe {isWipeActive}, background {isBackgroundActive}");
    }

    void AssertNothingIsLeftOfTheRun()
    {
        AssertBackgroundIsVisible();
        var fog = Game.EnviroM.fxPlayerFog;
        Assert.Equal((UIManager.Panels.GameOver, null, 0f),
            (Game.UI.curPanel, ScreenState.FindOpenPopup()?.Name, fog.Color.A));

        var leftovers = GetWorldRenderers()
            .Where(renderer => renderer.Object.GetAbove<Enviro>() is null && renderer != fog);
        Assert.Empty(leftovers.Select(renderer => $"{renderer.Sprite?.Name} after frame {frame}"));
    }

    /// <summary>Returns all sprites in the world, but not those of the interface.</summary>
    static IEnumerable<SpriteRenderer> GetWorldRenderers() =>
        World.Objects.Where(root => !root.RunsWhilePaused)
            .SelectMany(root => root.All<SpriteRenderer>())
            .Where(renderer => renderer.Camera == Camera.Main);

    static List<object> TakeSnapshot() =>
    [
        FadeColor,
        (Hero.stamina, Hero.damageStack.Count, Hero.gold, Hero.targetPos, Level.activeState),
        .. GetWorldRenderers().Select(renderer => (object)(renderer.Object.Name, renderer.Transform.Position,
            renderer.Sprite, renderer.Pose, renderer.Color, renderer.Look)),
    ];
}
