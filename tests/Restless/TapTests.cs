using Tormalyn;

namespace Tests.Restless;

/// <summary>
/// Taps the buttons of all screens. Each tap must have an effect that the player can see and hear, and the same effect
/// the next time.
/// </summary>
public class TapTests : GameTestBase
{
    /// <summary>The number of buttons with the same name that are tapped on each screen.</summary>
    const int maxSimilarButtons = 3;

    const int maxTapsPerScreen = 60;

    /// <summary>Popups that only work during a run, or that players can't open.</summary>
    static readonly string[] untestedPopups = ["Cheats", "DungeonShop", "DungeonFountain", "RuneEquip"];

    /// <summary>Buttons that differ from all others, each with the reason.</summary>
    static readonly Dictionary<string, string> exceptions = new()
    {
        ["containerEquippedSpells/buttonSpell"] = "If another spell is selected, it only moves the frame in the list.",
        ["labelDesc/buttonSpeedUp"] = "It has no effect when the whole text is on the screen.",
        ["cmpRune/buttonSelect"] = "The hero has only one rune, and it is always selected.",
        ["containerPlayerIcon/spriteAreaBG"] = "It only starts an animation.",
        ["containerPlayerIcon/spriteBonus"] = "It makes no sound.",
        ["cmpPlayer/buttonPlay"] = "The first tap of a day also gives the hero his tickets.",
        ["Main/EquipSlot_"] = "If it is empty, it opens a list that takes longer to appear.",
        ["Main/buttonMerchant"] = "It only works while the merchant has an offer.",
    };

    static readonly char[] digits = [.. "0123456789"];

    readonly IAudioDevice oldAudioDevice = Audio.Device;
    readonly SoundCounter sounds = new();
    readonly List<string> problems = [];

    /// <summary>How many buttons with the same parent and name were tapped.</summary>
    readonly Dictionary<string, int> tapCounts = [];

    /// <summary>The buttons that were tapped without any effect. They may be selected already.</summary>
    readonly HashSet<ButtonKey> idleButtons = [];

    readonly HashSet<ButtonKey> tappedButtons = [];

    /// <summary>The hero at a low level, or the one near the end of the map, see <see cref="RandomHeroes"/>.</summary>
    int heroIndex;

    /// <summary>The heroes at the start of the test, as Base64 text.</summary>
    string save = "";

    /// <summary>The screen that is tested now.</summary>
    SceneObject screen = null!;
    string screenName = "";

    /// <summary>One seed, or those in the same environment variable as for <see cref="RandomInputTests"/>.</summary>
    public static TheoryData<int> Seeds =>
        Environment.GetEnvironmentVariable("TORMALYN_TEST_SEEDS") is null ? [1] : RandomInputTests.Seeds;

    bool IsOnScreen => ScreenContents.FrontScreen == screen && !Interlude.IsShown;

    public TapTests()
    {
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        Tormalyn.Content.Names.Register();
        Audio.Device = sounds;
    }

    public override void Dispose()
    {
        Audio.Device = oldAudioDevice;
        base.Dispose();
    }

    [Theory, MemberData(nameof(Seeds)), Trait("Speed", "Slow")]
    public void Each_tap_has_a_visible_effect_and_the_same_one_the_next_time(int seed)
    {
        heroIndex = 1 + seed % 2;
        RandomHeroes.Create(new Random(seed));

        // The heroes can buy everything.
        foreach (var hero in SaveDataManager.SaveData.Players)
        {
            hero.currentGold = 5_000_000;
            hero.currencyEpicCoins = 1_000_000;
            hero.currencyChallengeTickets = 50;
        }
        save = Convert.ToBase64String(SaveDataManager.SavePlayerDataToBytes());

        var popups = Enum.GetNames<E.PopupList>().Except(untestedPopups).Select(name => "popup" + name);
        string[] panels = ["panelMainMenu", "panelPlayer", "panelGameMode", "panelWorldMap", "panelGameOver"];
        foreach (string name in popups.Concat(panels)) TapButtons(name);
        Assert.True(problems.Count == 0,
            $"Correct these buttons, or explain in \"{nameof(exceptions)}\" why they differ:\n"
            + string.Join("\n", problems));
    }

    void TapButtons(string name)
    {
        screenName = name;
        idleButtons.Clear();
        tappedButtons.Clear();
        tapCounts.Clear();
        Open();
        for (int tap = 0; tap < maxTapsPerScreen; tap++)
        {
            var buttons = FindButtons();
            var button = buttons.Find(button => !tappedButtons.Contains(GetKey(button))
                && tapCounts.GetValueOrDefault(GetName(button)) < maxSimilarButtons);
            if (button is null) break;

            tappedButtons.Add(GetKey(button));
            tapCounts[GetName(button)] = tapCounts.GetValueOrDefault(GetName(button)) + 1;
            TestButton(button, buttons.Find(other => IsSimilar(button, other)));
            ReturnToScreen();
            TapIdleButtonsAgain();
        }

        // The last buttons had no chance to be tapped after another one.
        if (idleButtons.Count > 0 && FindButtons() is [var first, ..])
        {
            Tap(Finger.On(first));
            ReturnToScreen();
            TapIdleButtonsAgain();
        }
        foreach (var (button, _) in idleButtons) Report(button, "does nothing.");
    }

    /// <summary>
    /// Taps a button. If it has bought something, taps it again. If it has selected something, selects something else.
    /// If it has asked a question, answers it.
    /// </summary>
    void TestButton(SceneObject button, SceneObject? similarButton)
    {
        var key = GetKey(button);
        ButtonKey? similarKey = similarButton is null ? null : GetKey(similarButton);
        var before = ScreenView.Capture();
        var prices = ScreenContents.FindAmounts(button).ToArray();
        Tap(key.Position);

        var after = ScreenView.Capture();
        bool isLocked = ScreenContents.Describe(button).Any(content => content.Contains("icon_lock"));
        if (after == before && !isLocked) idleButtons.Add(key);
        if (after != before && sounds.Count == 0 && !Interlude.IsShown) Report(key.Name, "makes no sound.");
        CheckCurrencies(key.Name, prices, before, after);
        CheckRefresh(key.Name);

        if (IsOnScreen && !after.HasSamePossessions(before) && IsAt(key))
        {
            // The next level of the same thing can have another price.
            prices = [.. ScreenContents.FindAmounts(Touch.At(key.Position)!)];
            Tap(key.Position);
            CheckCurrencies(key.Name, prices, after, ScreenView.Capture());
            CheckRefresh(key.Name);
        }
        else if (IsOnScreen && similarKey is { } other && IsAt(other))
        {
            TestSelection(key, other.Position);
        }
        else if (FindButton("buttonYes") is not null && FindButton("buttonNo") is { } no)
        {
            TestQuestion(key, no, before);
        }
    }

    /// <summary>Checks that the hero pays exactly the price on the screen, and gets only what was shown.</summary>
    /// <param name="prices">The prices on the button itself.</param>
    void CheckCurrencies(string button, CurrencyAmount[] prices, ScreenView before, ScreenView after)
    {
        // The contents of a chest appear one after the other, and a new legend loses his gold.
        if (before.Hero != after.Hero || after.Screen.Name is "popupLootOpen" or "popupLegendComplete") return;

        foreach (string icon in before.Currencies.Keys)
        {
            int change = after.Currencies[icon] - before.Currencies[icon];
            bool isShown = change < 0
                ? before.ShowsPrice(icon, -change)
                : before.ShowsNumber(change) || after.ShowsNumber(change);
            if (change != 0 && !isShown) Report(button, $"changes {icon} by {change}, which isn't on the screen.");
        }
        if (after.HasSamePossessions(before)) return;
        foreach (var (_, icon, price) in prices)
        {
            int paid = before.Currencies[icon] - after.Currencies[icon];
            if (paid != price) Report(button, $"costs {price} of {icon}, but the hero pays {paid}.");
        }
    }

    /// <summary>Checks that the screen already shows the result of a tap.</summary>
    void CheckRefresh(string button)
    {
        if (!IsOnScreen) return;

        var before = ScreenView.Capture();
        Game.UI.UpdateCurrentPanel();
        screen.RefreshComponents();
        var after = ScreenView.Capture();
        if (after != before) Report(button, $"doesn't update the screen: {DescribeChanges(before, after)}");
    }

    /// <summary>
    /// Selects another tab or entry of a list, and then the first one again. Call this after it was selected.
    /// </summary>
    void TestSelection(ButtonKey button, Vector2 otherPosition)
    {
        var first = ScreenView.Capture();
        string? selected = DescribeEntry(button, otherPosition);
        Tap(otherPosition);
        var other = ScreenView.Capture();
        if (!IsOnScreen || !other.HasSamePossessions(first)) return;

        if (other == first) Report(button.Name, "shows the same as another one.");
        else if (selected == DescribeEntry(button, otherPosition)) Report(button.Name, "isn't marked as selected.");

        Tap(button.Position);
        var again = ScreenView.Capture();
        if (again == first) idleButtons.Remove(button);
        else Report(button.Name, $"shows something else the second time: {DescribeChanges(first, again)}");
    }

    /// <summary>Answers a question with No and with Yes. Checks that this makes a difference.</summary>
    void TestQuestion(ButtonKey button, SceneObject no, ScreenView before)
    {
        Tap(Finger.On(no));
        var afterNo = ScreenView.Capture();
        if (IsOnScreen) Tap(button.Position);
        if (FindButton("buttonYes") is not { } yes)
        {
            Report(button.Name, "asks only once.");
            return;
        }
        Tap(Finger.On(yes));
        var afterYes = ScreenView.Capture();
        if (afterYes == afterNo) Report(button.Name, "asks a question, but Yes does the same as No.");
        CheckCurrencies(button.Name, prices: [], before, afterYes);
        CheckRefresh(button.Name);
    }

    /// <summary>Buttons can have no effect if they are selected already, so other buttons are tapped first.</summary>
    void TapIdleButtonsAgain()
    {
        foreach (var button in idleButtons.ToArray())
        {
            if (!IsAt(button)) continue;

            var before = ScreenView.Capture();
            Tap(button.Position);
            if (ScreenView.Capture() != before) idleButtons.Remove(button);
            ReturnToScreen();
        }
    }

    /// <summary>Closes everything in front of the screen. If the screen itself is closed, opens it again.</summary>
    void ReturnToScreen()
    {
        if (IsOnScreen) return;

        bool isOpen = screen.Exists() && screen.IsActive && !Interlude.IsShown && !Game.playerActive;
        while (isOpen && PopupManager.FrontPopup is { } popup && popup != screen) Game.PopupM.RemovePopup(popup);
        RunFrames(60);
        if (IsOnScreen) CheckRefresh("A popup in front");
        else Open();
    }

    /// <summary>Opens the screen with the original heroes.</summary>
    void Open()
    {
        while (Interlude.IsShown)
        {
            RunFrames(30);
            if (FindButton("buttonAdvertClose") is { } close) Tap(Finger.On(close));
        }
        if (Game.playerActive) Game.StopGame();
        ClosePopups();
        SaveDataManager.SaveData = SaveDataManager.LoadPlayerData(save)!;
        foreach (var hero in SaveDataManager.SaveData.Players) hero.InitAll();
        PlayerManager.SetCurrentPlayer(heroIndex);
        TestHelper.MarkAllTipsSeen();

        // The hero's screen calculates his attributes, and may open some popups.
        Game.UI.ShowPanel(UIManager.Panels.Player);
        RunFrames(60);
        ClosePopups();
        Rng.Seed(1);
        Tormalyn.Content.Tryout.Show(screenName);
        RunFrames(180);
        screen = ScreenContents.FrontScreen;
    }

    static void ClosePopups()
    {
        while (PopupManager.FrontPopup is { } popup) Game.PopupM.RemovePopup(popup);
    }

    void Tap(Vector2 position)
    {
        Input.MovePointer(position);
        RunFrames(1);
        sounds.Count = 0;
        Input.PressPointer();
        RunFrames(2);
        Input.ReleasePointer();
        RunFrames(1);

        // Buttons look different while the pointer is over them.
        Input.MovePointer(Vector2.Zero);
        RunFrames(70);
    }

    void Report(string button, string problem)
    {
        if (!exceptions.ContainsKey(button.TrimEnd(digits))) problems.Add($"{screenName}: {button} {problem}");
    }

    static string DescribeChanges(ScreenView before, ScreenView after) =>
        ScreenContents.DescribeChanges(before.Contents, after.Contents);

    static List<SceneObject> FindButtons() =>
        [.. ScreenContents.FrontScreen.All<ButtonOvi>().Select(button => button.Object).Where(RandomInputTests.CanTap)];

    static SceneObject? FindButton(string name) => FindButtons().Find(button => button.Name == name);

    static string GetName(SceneObject button) => $"{button.Transform.Parent?.Object.Name}/{button.Name}";

    static ButtonKey GetKey(SceneObject button) => new(GetName(button), Finger.On(button));

    static bool IsAt(ButtonKey button) =>
        Touch.At(button.Position) is { } sceneObject && GetName(sceneObject) == button.Name;

    /// <summary>Returns true for two tabs, or for two entries of a list.</summary>
    static bool IsSimilar(SceneObject button, SceneObject other)
    {
        bool hasSameName = button.Name.TrimEnd(digits) == other.Name.TrimEnd(digits);
        bool isCheckbox = button.Get<ButtonCheckbox>() is not null;
        return button != other && hasSameName && !isCheckbox
            && button.Get<ButtonOvi>()!.GetType() == other.Get<ButtonOvi>()!.GetType();
    }

    /// <summary>Describes what an entry of a list looks like, or returns null if it has disappeared.</summary>
    static string? DescribeEntry(ButtonKey button, Vector2 otherPosition)
    {
        if (!IsAt(button)) return null;

        var entry = Touch.At(button.Position)!;
        // In some lists, the buttons are parts of the entries.
        bool isPart = entry.Transform.Parent != Touch.At(otherPosition)?.Transform.Parent;
        return string.Join("\n", ScreenContents.Describe(isPart ? entry.Transform.Parent!.Object : entry));
    }

    /// <summary>Identifies a button even if the screen creates it again.</summary>
    readonly record struct ButtonKey(string Name, Vector2 Position);
}
