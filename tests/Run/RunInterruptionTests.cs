using Tests.Bot;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Run;

/// <summary>
/// The player pauses, falls or gives up at every few frames of the scenes in which a run has most going on.
/// </summary>
public class RunInterruptionTests : GameTestBase
{
    public enum Scene { BossFight, LevelEnd, FloorEnd, RestingPlace }
    public enum Mishap { Death, SecondChance, Quit }

    const int framesBetweenPauses = 5, framesBetweenMishaps = 19, longestScene = 60 * 60, bossFightsFor = 150;

    static PlayerManager Hero => Game.PlayerM;
    static LevelManager Road => Game.LevelM;
    static Color Fade => Game.UI.uiFader.sprite.Color;

    public static TheoryData<Scene> Scenes => new(Enum.GetValues<Scene>());
    public static IEnumerable<object[]> Mishaps =>
        from scene in Enum.GetValues<Scene>() from mishap in Enum.GetValues<Mishap>() select new object[] { scene, mishap };

    Scene scene;
    int frame;
    bool hasLeft;

    [Theory, MemberData(nameof(Scenes))]
    public void Nothing_of_the_run_happens_in_a_pause_and_it_goes_on_afterwards(Scene scene)
    {
        Begin(scene);
        while (!IsOver)
        {
            if (frame % framesBetweenPauses == 0 && OpenOptions())
            {
                var before = Snapshot();
                RunSeconds(0.6f);
                Assert.True(before.SequenceEqual(Snapshot()),
                    $"Frame {frame}: {Snapshot().Except(before).FirstOrDefault()} has changed.");
                Tap("buttonOkay");
            }
            Play();
        }
        AssertRoadIsSeen();
    }

    [Theory, MemberData(nameof(Mishaps))]
    public void The_game_is_sound_after_a_mishap(Scene scene, Mishap mishap)
    {
        for (int moment = 0; ; moment += framesBetweenMishaps)
        {
            Begin(scene);
            while (frame < moment && !IsOver) Play();
            if (IsOver) break;
            Game.CurPlayer.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = mishap == Mishap.Death ? 0 : 1;
            if (mishap == Mishap.Quit) Quit();
            else Fall();
            if (mishap == Mishap.SecondChance) GetUp();

            Until(() => !Game.playerActive, Answer);
            RunSeconds(1);
            AssertNothingIsLeft();
        }
    }

    /// <summary>Each run follows the last in the same game, so whatever one leaves behind meets the next.</summary>
    void Begin(Scene begun)
    {
        (scene, frame, hasLeft) = (begun, 0, false);
        Rng.Seed(1);
        var player = Game.CurPlayer;
        (player.sawTutorial, player.level, player.currencyEpicCoins, SaveDataManager.Settings.hasRated) = (true, 10, 1000, true);
        (player.PetInfo.petLevels[PetId.Ghost], player.PetInfo.curPet) = (3, PetId.Ghost);
        if (scene == Scene.BossFight) BossTryout.StartFight(E.Boss.GoblinKing);
        else if (scene == Scene.LevelEnd) Game.StartGame(SimulatedRun.CreateSingleLevelMode(9));
        else
        {
            Game.CurDungeonInfo.Reset();
            Game.StartDailyD();
        }
        Hero.finalAttribValues[E.Attribs.Visibility] = 0.5f;
        Road.curLevelDistance = Road.curLevelDef!.totalDistance;
        Until(() => Road.activeState is E.LevelState.Boss or E.LevelState.ModeEnding, () =>
        {
            Answer();
            Game.KillAllEnemies(reward: false, includeStatic: true);
            Game.Player.curSpeed = 20;
        });
        if (scene != Scene.RestingPlace) return;
        Road.StopCoroutines();
        hasLeft = false;
        Game.DailyDungeon!.showDailyDungeonHub = true;
        Road.EnterDailyDungeonHub();
    }

    /// <summary>
    /// The hero has run off, and the results are there or he has come to his place on the next floor.
    /// </summary>
    bool IsOver => !Game.playerActive || Game.isStopping
        || hasLeft && !Hero.atDailyDungeonHub && Hero.useRelativeSpeed && Hero.targetPos == Road.spawnPosY && !Game.UI.IsFading();

    void Play()
    {
        Assert.True(++frame < longestScene, $"The scene has no end: {SimulatedRun.DescribeState()}");
        Answer();
        if (frame >= bossFightsFor && Road.activeBoss.Exists() && Road.activeBoss.enemy is { isAlive: true } boss) boss.DeathEffect(-1);
        if (frame >= 200 && !hasLeft && Hero.atDailyDungeonHub) Road.SetLevel(increment: true, -1);
        Step();
    }

    void Step()
    {
        RunFrames(1);
        hasLeft |= Hero.targetPos > Game.maxY;
    }

    /// <summary>He is never in danger but by a mishap, and closes whatever speaks to him.</summary>
    static void Answer()
    {
        if (!Hero.isDying) TestHelper.HealHero();
        if (ScreenState.FindOpenPopup() is { Name: not "popupRevive" }) SimulatedRun.ClosePopups();
    }

    void Until(Func<bool> isSo, Action? meanwhile = null)
    {
        for (int waited = 0; !isSo(); waited++)
        {
            if (waited == longestScene) Assert.Fail($"Stuck after frame {frame}: {SimulatedRun.DescribeState()}");
            meanwhile?.Invoke();
            Step();
        }
    }

    /// <summary>
    /// Coming back to the window opens them whenever nothing else is open, also where the pause button is covered.
    /// </summary>
    static bool OpenOptions()
    {
        World.SetAppPaused(true);
        World.SetAppPaused(false);
        RunFrames(1);
        return PopupManager.activePopup?.Name == "popupOptions";
    }

    /// <summary>
    /// A button that can't be seen is not tapped: the world is drawn over the interface while the circle closes.
    /// </summary>
    void Tap(string button)
    {
        var window = ScreenState.FindOpenPopup()!;
        Assert.True(Camera.Main!.Depth < Game.UI.uiCamera.Depth, $"Frame {frame}: {window.Name} is hidden.");
        RunSeconds(0.6f);
        Finger.Tap(button);
        Until(() => ScreenState.FindOpenPopup() != window);
    }

    static void Fall()
    {
        Hero.stamina = 0;
        Hero.GameOver(showAd: true, reviveCheck: false);
    }

    /// <summary>Where the options do not offer it, the run is ended over his head.</summary>
    void Quit()
    {
        Answer();
        Assert.True(OpenOptions());
        RunFrames(1);
        if (World.Find("buttonQuit") is null)
        {
            Tap("buttonOkay");
            Game.StopGame();
            return;
        }
        Tap("buttonQuit");
        Tap("buttonYes");
    }

    void GetUp()
    {
        Until(() => PopupManager.activePopup?.Name == "popupRevive", Answer);
        // His finger lies there already, so he looks first.
        RunSeconds(1.1f);
        Tap("Main_buttonPay");
        Assert.True(Hero is { isAlive: true, isDying: false });
        while (!IsOver) Play();
        AssertRoadIsSeen();
        Game.StopGame();
    }

    void AssertRoadIsSeen() => Assert.True(
        Fade.A == 0 && !Game.UI.screenWipe!.IsActive && Camera.Main!.Depth < Game.UI.uiCamera.Depth
            && Game.EnviroM.CurEnviro!.Object.IsActive,
        $"Frame {frame}: fade {Fade.A}, circle {Game.UI.screenWipe!.IsActive}, scenery {Game.EnviroM.CurEnviro!.Object.IsActive}");

    void AssertNothingIsLeft()
    {
        AssertRoadIsSeen();
        Assert.Equal((UIManager.Panels.GameOver, null, 0f),
            (Game.UI.curPanel, ScreenState.FindOpenPopup()?.Name, Game.EnviroM.fxPlayerFog.Color.A));
        var strangers = OnTheRoad().Where(picture => picture.Object.GetAbove<Enviro>() is null && picture != Game.EnviroM.fxPlayerFog);
        Assert.Empty(strangers.Select(picture => $"{picture.Sprite?.Name} after frame {frame}"));
    }

    static IEnumerable<SpriteRenderer> OnTheRoad() =>
        World.Objects.Where(root => !root.RunsWhilePaused).SelectMany(root => root.All<SpriteRenderer>())
            .Where(picture => picture.Camera == Camera.Main);

    static List<object> Snapshot() =>
    [
        Fade, (Hero.stamina, Hero.damageStack.Count, Hero.gold, Hero.targetPos, Road.activeState),
        .. OnTheRoad().Select(it => (object)(it.Object.Name, it.Transform.Position, it.Sprite, it.Pose, it.Color, it.Look)),
    ];
}
