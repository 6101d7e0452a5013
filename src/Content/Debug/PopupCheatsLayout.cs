namespace Tormalyn.Content;

/// <summary>
/// The screens for developers: a bar with test buttons at the bottom edge of all screens, and the cheat panel, which
/// opens from this bar.
/// </summary>
static class PopupCheatsLayout
{
    const int width = 1500, height = 1960, rowHeight = 150, titleWidth = 330, buttonWidth = 212, tabWidth = 340;
    const int smallButtonWidth = 210, testButtonWidth = 330;

    /// <summary>
    /// The depth of the button bar. It is in front of all popups, so that the game can also be run frame by frame while
    /// a popup is open.
    /// </summary>
    const int depth = 3000;

    public static Node Popup => new Popup("popupCheats")
    {
        With<PopupCheats>(),
        new Image("spriteBG", "popUp_frame", size: (width, height)),
        Each(PopupCheats.TabNames.Select(TabButton)),
        Each(Enumerable.Range(0, PopupCheats.TabCount).Select(Page)),
        new DebugButton<ButtonOptionsOkay>("buttonOkay", "OKAY", at: (0, -860), size: (440, 120), fontSize: 56,
            setUp: b => b.hasAutoBackout = true),
    };

    static Node TabButton(string name, int tab)
    {
        float x = (tab - 1.5f) * (tabWidth + 10);
        return new DebugButton<ButtonOvi>("Tab_" + tab, name, at: (x, 850), size: (tabWidth, 120), fontSize: 50);
    }

    static Node Page(int tab) => new("TabContents_" + tab, at: (0, 690))
    {
        Each(PopupCheats.Rows.Where(row => row.Page == tab).Select(Row)),
    };

    static Node Row(CheatRow row, int index) => new(row.Title, at: (-width / 2f + 60, -index * rowHeight))
    {
        new BodyText("title", row.Title, size: 40, box: (titleWidth - 20, 60), pivot: Pivot.Left),
        Each(row.Cheats.Select(CheatButton)),
    };

    static Node CheatButton(Cheat cheat, int index)
    {
        float x = titleWidth + (index + 0.5f) * buttonWidth;
        return new DebugButton<ButtonOvi>(
            cheat.Name, cheat.Caption, at: (x, 0), size: (buttonWidth - 10, 110), fontSize: 40);
    }

    /// <summary>The bar at the bottom edge. Its button "TESTS" shows or hides the buttons for single tests.</summary>
    public static Node ButtonBar => new FullScreenPanel("cmpDebug", depth)
    {
        With<HideIfDebug>(),
        new("tests", at: (0, -930), active: false)
        {
            new Image("spriteBG", "white", at: (0, 160), size: (1400, 420), color: UiColors.DenseBackdrop) { With<TouchArea>() },
            Each(testButtons.Select((create, index) => create(GetTestPosition(index)))),
        },
        SmallButton<ButtonCheat>("CHEATS", at: (-330, -996)),
        GenericCheatButton("FREEZE", ButtonGenericCheat.CheatType.FrameStepToggle, at: (-110, -996)),
        GenericCheatButton("STEP", ButtonGenericCheat.CheatType.FrameStepNext, at: (110, -996)),
        SmallButton<ButtonToggleSibling>("TESTS", at: (330, -996), b => b.siblingName = "tests"),
    };

    /// <summary>Returns the position of a test button in a grid with four columns.</summary>
    static (float X, float Y) GetTestPosition(int index) => ((index % 4 - 1.5f) * 340, index / 4 * 80);

    /// <summary>Functions that create the test buttons at a position.</summary>
    static readonly Func<(float X, float Y), Node>[] testButtons =
    [
        at => SmallButton<ButtonMaxAll>("Give everything", at, width: testButtonWidth),
        at => SmallButton<ButtonCheatCompleteMap>("Complete map", at, width: testButtonWidth),
        at => SmallButton<ButtonCheatResetMap>("Reset map", at, width: testButtonWidth),
        at => SmallButton<ButtonClearAllData>("Clear all data", at, width: testButtonWidth),
        at => SmallButton<ButtonSkipLevel>("Skip level", at, width: testButtonWidth),
        at => SmallButton<ButtonCheatKill>("Kill by itself", at, width: testButtonWidth),
        at => GenericCheatButton("Invincible", ButtonGenericCheat.CheatType.PlayerInvincible, at, testButtonWidth),
        at => GenericCheatButton("Free magic", ButtonGenericCheat.CheatType.ZeroCostSpells, at, testButtonWidth),
        at => GenericCheatButton("Legendary +1", ButtonGenericCheat.CheatType.LegendaryGearUpgrade, at, testButtonWidth),
        at => GenericCheatButton("Legendary -1", ButtonGenericCheat.CheatType.LegendaryGearDowngrade, at, testButtonWidth),
        at => SmallButton<ButtonTestAd>("Advert, events", at, width: testButtonWidth),
        at => SmallButton<ButtonCheatTestTime>("Clock", at, width: testButtonWidth),
        at => SmallButton<testKeyItems1>("No key items", at, width: testButtonWidth),
        at => SmallButton<testKeyItems2>("Look at key item", at, width: testButtonWidth),
        at => SmallButton<testKeyItems3>("Raise key item", at, width: testButtonWidth),
        at => SmallButton<testPets>("No pets", at, width: testButtonWidth),
        at => SmallButton<testPets1>("Pet +50 XP", at, width: testButtonWidth),
    ];

    static Node GenericCheatButton(string caption, ButtonGenericCheat.CheatType type, (float X, float Y) at,
        int width = smallButtonWidth) =>
        SmallButton<ButtonGenericCheat>(caption, at, b => b.type = type, width);

    static Node SmallButton<T>(string caption, (float X, float Y) at, Action<T>? setUp = null,
        int width = smallButtonWidth) where T : ButtonOvi, new()
    {
        string name = typeof(T).Name + caption.Replace(" ", "");
        int height = width > smallButtonWidth ? 74 : 52;
        return new DebugButton<T>(name, caption, at, size: (width, height), fontSize: 32, setUp);
    }

    /// <summary>
    /// A button without the click animation. The animation would delay the click until the game is unfrozen.
    /// </summary>
    sealed class DebugButton<T> : Image where T : ButtonOvi, new()
    {
        public DebugButton(string name, string caption, (float X, float Y) at, (int Width, int Height) size,
            int fontSize, Action<T>? setUp = null)
            : base(name, "row", at, size)
        {
            Add(With<TouchArea>());
            Add(With<T>(b =>
            {
                b.dontRunPopOnClick = true;
                setUp?.Invoke(b);
            }));
            Add(new BodyText("label", caption, size: fontSize, box: (size.Width - 44, fontSize * 3 / 2)));
        }
    }
}
