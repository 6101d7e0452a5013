using Tests.Bot;
using Tormalyn;

namespace Tests.Restless;

/// <summary>
/// Plays with random input on random days: taps any button at any time, and sometimes leaves or closes the game. Set
/// the environment variable TORMALYN_TEST_SEEDS to a range such as 500-599 to test other seeds.
/// </summary>
public class RandomInputTests : GameTestBase
{
    const string defaultSeeds = "1-24";
    const int actionCount = 1500;
    const int actionsBetweenScreenChecks = 5;
    const int actionsBetweenReturns = 500;
    const int maxActionsForReturn = 400;

    /// <summary>The number of taps on each screen before the player leaves it.</summary>
    const int tapsPerVisit = 15;

    /// <summary>The screens whose contents depend on the time, or are new each time.</summary>
    static readonly string[] changingScreens = ["popupDungeonMain", "popupQuest"];

    /// <summary>The labels that may stay empty, because they show something rare. "#" stands for any number.</summary>
    static readonly string[] rarelyUsedLabels =
    [
        "Camera/panelHUD/labelFPS", "panelHUD/containerProgress/labelWave", "InventoryGrid/cmpUseInvItem/miniLabel",
        "Grid/cmpRune/labelStack", "containerSlots/EquipSlot_#/labelLevel", "Main/EquipSlot_#/EquipSlot_#_LabelLvl",
        "cmpRelics/Chest#/Chest#_TimeAmount", "popupPremiumShop/FreeChest/FreeChest_TimeAmount",
        "popupPremiumShop/VIPChest/VIPChest_TimeAmount", "panelGrid/cmpPremiumShopItem/labelOld",
        "Offer/ContentContainer/labelBonusText", "Main/Legend/LegItemDesc#", "Main/Play/caption",
        "chest#/spritePrize/amount",
    ];

    /// <summary>The number of actions that are listed if the test fails.</summary>
    const int maxLogLength = 14;

    /// <summary>The names of buttons that lead towards the title screen contain one of these words.</summary>
    static readonly string[] exitButtonNames = ["Quit", "Yes", "Okay", "Close", "Back", "Continue", "No", "Pause"];

    readonly Queue<string> actionLog = [];

    /// <summary>How often <see cref="TapLeastUsedButton"/> has tapped each button.</summary>
    readonly Dictionary<(string Name, Vector2 Position), int> tapCounts = [];

    GameInvariants invariants = new();
    readonly HudInvariants hudInvariants = new();
    readonly ScreenInvariants screenInvariants = new();
    Random random = new();
    int seed;
    bool hasQuit;

    public static TheoryData<int> Seeds
    {
        get
        {
            string range = Environment.GetEnvironmentVariable("TORMALYN_TEST_SEEDS") ?? defaultSeeds;
            int[] limits = [.. range.Split('-').Select(int.Parse)];
            return [.. Enumerable.Range(limits[0], limits[^1] - limits[0] + 1)];
        }
    }

    static Vector2 ScreenSize => new(Camera.ScreenWidth, Camera.ScreenHeight);

    static bool IsTitleScreenOpen =>
        Game.UI.curPanel == UIManager.Panels.MainMenu && ScreenState.FindOpenPopup() is null;

    static string CurrentScreen => $"{Game.UI.curPanel} {ScreenState.FindOpenPopup()?.Name}".Trim();

    /// <summary>Loads the sprites, so that the game logs an error if it shows one that doesn't exist.</summary>
    public RandomInputTests()
    {
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        Tormalyn.Content.Names.Register();
    }

    public override void Dispose()
    {
        Device.Uptime = null;
        base.Dispose();
    }

    [Theory, MemberData(nameof(Seeds)), Trait("Speed", "Slow")]
    public void Random_input_causes_no_errors_dead_ends_or_lost_possessions(int seed)
    {
        this.seed = seed;
        random = new Random(seed);
        ExpectsErrors = true;               // `RunAndCheck` reports errors, together with the last actions
        Device.Quit = () => hasQuit = true;
        Device.Uptime = () => Now - DayWithoutEvents;
        RandomHeroes.Create(random);
        CloseAndRestart(timeAway: TimeSpan.FromDays(3 * 365 * random.NextDouble()));
        for (int action = 1; action <= actionCount; action++)
        {
            DoRandomAction();
            if (action % actionsBetweenScreenChecks == 0) CheckScreen();
            if (hasQuit || World.IsRestartRequested) CloseAndRestart();
            if (action % actionsBetweenReturns == 0) ReturnToTitleScreen();
        }
        CloseAndRestart();
    }

    /// <summary>
    /// Uses each screen, and opens it again. It must still work, and show the same each time if nothing has changed.
    /// Every label must show a text at some time.
    /// </summary>
    [Fact, Trait("Speed", "Slow")]
    public void Every_screen_works_again_after_its_first_use_and_fills_its_labels()
    {
        ExpectsErrors = true;
        random = new Random(seed);
        Device.Uptime = () => Now - DayWithoutEvents;
        RandomHeroes.Create(random);
        RunAndCheck(frames: 30);
        var labels = new LabelUsage();

        // The dungeon's shop only works during a run, and is opened from the resting place below.
        var popups = Enum.GetNames<E.PopupList>().Except(["Cheats", "DungeonShop"]).Select(name => "popup" + name);
        string[] panels = ["panelPlayer", "panelGameMode", "panelWorldMap", "panelGameOver", "panelLevelEnd"];
        foreach (string screen in popups.Concat(panels))
        {
            Open(screen);
            UseAndLeave();

            Open(screen);
            var before = ScreenView.Capture();
            CloseAll();
            Open(screen);
            var now = ScreenView.Capture();

            // A message that the game shows only once can cover the screen.
            bool mayChange = now.Screen.Name != before.Screen.Name || changingScreens.Contains(screen);
            if (!mayChange) CheckUnchanged(before.Contents, now.Contents, "Opening the screen again");
            UseAndLeave();
        }

        string[] others =
        [
            "advertCard", "restPlace", "cmpAchievementUnlocked", "cmpQuestCompletion", "cmpItemFound",
            "cmpTextSlideout", "cmpTip",
        ];
        foreach (string screen in others)
        {
            Open(screen);
            UseAndLeave();
        }
        string emptyLabels = string.Join(", ", labels.EmptyLabels.Except(rarelyUsedLabels));
        Check(emptyLabels == "",
            $"Some labels never show a text. If they show something rare, add them to the list: {emptyLabels}");

        void UseAndLeave()
        {
            for (int tap = 0; tap < tapsPerVisit; tap++)
            {
                labels.CheckLabels();
                CheckScreen();
                TapLeastUsedButton();
                RunAndCheck(frames: 45);
            }
            ReturnToTitleScreen();
        }
    }

    void Open(string screen)
    {
        AddToLog("opens " + screen);
        TestHelper.MarkAllTipsSeen();
        Rng.Seed(seed);
        Input.MovePointer(Vector2.Zero);
        Tormalyn.Content.Tryout.Show(screen);

        // Opening the screen may have changed the hero.
        invariants = new();
        RunAndCheck(frames: 90);
    }

    /// <summary>Returns to the title screen without changing the hero.</summary>
    void CloseAll()
    {
        AddToLog("closes everything");
        if (Game.playerActive) Game.StopGame();
        while (PopupManager.FrontPopup is { } popup) Game.PopupM.RemovePopup(popup);
        Game.UI.ShowPanel(UIManager.Panels.MainMenu);
        RunAndCheck(frames: 60);
    }

    void DoRandomAction()
    {
        switch (random.Next(1000))
        {
            case < 2:
                CloseAndRestart();
                break;
            case < 8:
                LeaveWindow(TimeSpan.FromHours(random.Next(2) * 30 * random.NextDouble()));
                break;
            case < 40:
                Drag();
                break;
            case < 90:
                PressEscape();
                break;
            case < 160:
                Tap("anywhere", GetRandomPosition());
                break;
            case < 500 when ScreenState.IsHeroAlive && !Game.Clock.isPaused:
                Fight();
                break;
            default:
                TapRandomButton(FindButtons());
                break;
        }

        // After one third of the actions, the next one comes while the tapped button is still animated.
        bool isQuick = random.Next(3) == 0;
        RunAndCheck(frames: isQuick ? random.Next(1, 8) : random.Next(14, 40));
    }

    /// <summary>Checks that the player can always return to the title screen with some taps.</summary>
    void ReturnToTitleScreen()
    {
        AddToLog("tries to return to the title screen");
        for (int action = 0; !IsTitleScreenOpen; action++)
        {
            Check(action < maxActionsForReturn, "The player can't return to the title screen.");
            var buttons = FindButtons();
            var exitButtons = buttons.FindAll(button => exitButtonNames.Any(button.Name.Contains));

            // Players can't leave the tutorial and the archery minigame, and have to play them to the end.
            bool mustPlay = Game.UI.curPanel is UIManager.Panels.Instructions or UIManager.Panels.Minigame;
            if (mustPlay && ScreenState.FindOpenPopup() is null)
            {
                Tap("anywhere", GetRandomPosition(), holdFrames: random.Next(2) * 150);
            }
            else if (random.Next(4) == 0)
            {
                PressEscape();
            }
            else
            {
                bool usesExitButton = exitButtons.Count > 0 && random.Next(5) > 0;
                TapRandomButton(usesExitButton ? exitButtons : buttons);
            }
            RunAndCheck(frames: 30);
        }
    }

    Vector2 GetRandomPosition() => ScreenSize * new Vector2(random.NextSingle(), random.NextSingle());

    internal static bool CanTap(SceneObject sceneObject)
    {
        if (sceneObject.Get<ITouchable>() is null) return false;
        var position = Finger.On(sceneObject);
        bool isOnScreen = position == Vector2.Clamp(position, Vector2.Zero, ScreenSize);
        return isOnScreen && Touch.At(position) == sceneObject;
    }

    /// <summary>Returns all buttons that can be tapped now. Fails if one of them is invisible.</summary>
    List<SceneObject> FindButtons()
    {
        var buttons = Game.UI.uiCamera.Object.All<TouchArea>().Select(area => area.Object).Where(CanTap).ToList();
        foreach (var button in buttons)
        {
            Check(GameInvariants.IsVisible(button), $"{button.Name} can be tapped, but is invisible.");
            Check(GameInvariants.HasAction(button), $"{button.Name} can be tapped, but does nothing.");
        }
        return buttons;
    }

    void TapRandomButton(List<SceneObject> buttons)
    {
        if (buttons.Count == 0)
        {
            Tap("anywhere", GetRandomPosition());
            return;
        }
        var button = buttons[random.Next(buttons.Count)];
        Tap(button.Name, Finger.On(button));
    }

    /// <summary>Taps the button that was tapped least often, so that the test tries as many as possible.</summary>
    void TapLeastUsedButton()
    {
        var button = FindButtons().MinBy(button => tapCounts.GetValueOrDefault(GetKey(button)));
        if (button is not null)
        {
            var key = GetKey(button);
            tapCounts[key] = tapCounts.GetValueOrDefault(key) + 1;
        }
        TapRandomButton(button is null ? [] : [button]);

        // The buttons of a list have the same name.
        static (string, Vector2) GetKey(SceneObject button) => (button.Name, Finger.On(button));
    }

    void Tap(string name, Vector2 position, int holdFrames = 0)
    {
        AddToLog($"taps {name}");
        Input.MovePointer(position);
        Input.PressPointer();
        RunAndCheck(frames: holdFrames + random.Next(3));
        Input.ReleasePointer();
    }

    void Drag()
    {
        AddToLog("drags");
        var start = GetRandomPosition();
        var offset = (GetRandomPosition() - ScreenSize / 2) / 2;
        Finger.Drag(start, offset, random.Next(2, 12));
    }

    void PressEscape()
    {
        AddToLog("presses Escape");
        Input.Press(Key.Escape);
        Input.Release(Key.Escape);
    }

    /// <summary>Lets a bot play for some seconds.</summary>
    void Fight()
    {
        var skill = Skill.All[random.Next(Skill.All.Length)];
        AddToLog($"fights with the skill \"{skill}\"");
        var player = new Player(skill, random.Next());
        int frames = random.Next(30, 600);
        for (int i = 0; i < frames && ScreenState.IsHeroAlive && !Game.Clock.isPaused; i++)
        {
            player.Play();
            RunAndCheck(frames: 1);
        }
        Input.Release(Key.D);
    }

    void LeaveWindow(TimeSpan time)
    {
        AddToLog($"leaves the window for {time.TotalHours:0.0} hours");
        Input.ReleaseAll();
        World.SetAppPaused(true);
        Now += time;
        World.SetAppPaused(false);
    }

    /// <summary>Restarts the game, and checks that it still has all values that it has saved.</summary>
    void CloseAndRestart(TimeSpan? timeAway = null)
    {
        AddToLog("closes the game and starts it again");
        var save = SaveDataManager.SaveData;
        var settings = SaveDataManager.Settings;

        // If the restart ends a run, the hero gets what he has collected. So read his values after that.
        string[]? before = Game.playerActive ? null : SavedValues.Read(save, settings);
        timeAway ??= TimeSpan.FromHours(random.Next(2) * 50 * random.NextDouble());
        Restart(timeAway.Value, seed: random.Next());
        hasQuit = false;
        before ??= SavedValues.Read(save, settings);
        CheckUnchanged(before, SavedValues.Read(SaveDataManager.SaveData, SaveDataManager.Settings), "A restart");
        RunAndCheck(frames: 1);
    }

    void CheckUnchanged(IEnumerable<string> before, IEnumerable<string> now, string action)
    {
        string changes = ScreenContents.DescribeChanges(before, now);
        Check(changes == "", $"{action} has changed:\n{changes}\n");
    }

    void CheckScreen()
    {
        if (screenInvariants.FindViolation() is null) return;

        // The screen may still have been moving.
        RunAndCheck(frames: 120);
        if (screenInvariants.FindViolation() is { } problem) Fail(problem);
    }

    /// <summary>Runs the game, and fails if it logs an error or violates an invariant.</summary>
    void RunAndCheck(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            Now += TimeSpan.FromSeconds(Time.StepLength);
            World.Step();
            string? problem = Errors.FirstOrDefault() ?? invariants.FindViolation() ?? hudInvariants.FindViolation();
            if (problem is not null) Fail(problem);
        }
    }

    void AddToLog(string action)
    {
        if (actionLog.Count == maxLogLength) actionLog.Dequeue();
        actionLog.Enqueue($"{Time.FrameCount,7} {CurrentScreen}: {action}");
    }

    void Check(bool condition, string problem)
    {
        if (!condition) Fail(problem);
    }

    void Fail(string problem) => Assert.Fail(
        $"{problem}\nSeed {seed}, {Now:f}, hero {Game.CurPlayerIndex}, frame {Time.FrameCount}, at {CurrentScreen}, "
        + "after these actions:\n"
        + string.Join('\n', actionLog));
}
