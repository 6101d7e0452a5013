namespace Tormalyn.Content;

/// <summary>
/// The tools of those who make the game: a strip of keys along the lower edge, and the cheat panel that one of them
/// opens.
/// </summary>
static class PopupCheatsLayout
{
    const int width = 1500, height = 1960, rowHeight = 150, titleWidth = 330, keyWidth = 212, tabWidth = 340;

    /// <summary>Above everything, or a question could not be looked at frame by frame.</summary>
    const int depth = 3000;

    public static Node Popup => new Popup("popupCheats")
    {
        With<PopupCheats>(),
        new Image("spriteBG", "popUp_frame", size: (width, height)),
        Each(PopupCheats.TabNames.Select((name, i) =>
            new Key<ButtonOvi>("Tab_" + i, name, at: ((i - 1.5f) * (tabWidth + 10), 850), (tabWidth, 120), letters: 50))),
        Each(Enumerable.Range(0, PopupCheats.TabCount).Select(Page)),
        new Key<ButtonOptionsOkay>("buttonOkay", "OKAY", at: (0, -860), (440, 120), letters: 56, set: b => b.hasAutoBackout = true),
    };

    static Node Page(int tab) => new("TabContents_" + tab, at: (0, 690))
    {
        Each(PopupCheats.Rows.Where(row => row.Page == tab).Select(Row)),
    };

    static Node Row(CheatRow row, int line) => new(row.Title, at: (-width / 2f + 60, -line * rowHeight))
    {
        new BodyText("title", row.Title, size: 40, box: (titleWidth - 20, 60), pivot: Pivot.Left),
        Each(row.Cheats.Select((cheat, i) =>
            new Key<ButtonOvi>(cheat.Name, cheat.Caption, at: (titleWidth + (i + 0.5f) * keyWidth, 0), (keyWidth - 10, 110), letters: 40))),
    };

    public static Node ButtonBar => new FullScreenPanel("cmpDebug", depth)
    {
        With<HideIfDebug>(),
        new("tests", at: (0, -930), active: false)
        {
            new Image("spriteBG", "white", at: (0, 160), size: (1400, 420), color: UiColors.DenseBackdrop) { With<TouchArea>() },
            Each(Tests.Select((test, i) => test(Place(i)))),
        },
        Small<ButtonCheat>("CHEATS", at: (-330, -996)),
        Cheat("FREEZE", ButtonGenericCheat.CheatType.FrameStepToggle, (-110, -996)),
        Cheat("STEP", ButtonGenericCheat.CheatType.FrameStepNext, (110, -996)),
        Small<ButtonToggleSibling>("TESTS", at: (330, -996), b => b.siblingName = "tests"),
    };

    static (float X, float Y) Place(int i) => ((i % 4 - 1.5f) * 340, i / 4 * 80);

    static readonly Func<(float X, float Y), Node>[] Tests =
    [
        at => Small<ButtonMaxAll>("Give everything", at, width: 330),
        at => Small<ButtonCheatCompleteMap>("Complete map", at, width: 330),
        at => Small<ButtonCheatResetMap>("Reset map", at, width: 330),
        at => Small<ButtonClearAllData>("Clear all data", at, width: 330),
        at => Small<ButtonSkipLevel>("Skip level", at, width: 330),
        at => Small<ButtonCheatKill>("Kill by itself", at, width: 330),
        at => Cheat("Invincible", ButtonGenericCheat.CheatType.PlayerInvincible, at, width: 330),
        at => Cheat("Free magic", ButtonGenericCheat.CheatType.ZeroCostSpells, at, width: 330),
        at => Cheat("Legendary +1", ButtonGenericCheat.CheatType.LegendaryGearUpgrade, at, width: 330),
        at => Cheat("Legendary -1", ButtonGenericCheat.CheatType.LegendaryGearDowngrade, at, width: 330),
        at => Small<ButtonTestAd>("Advert, events", at, width: 330),
        at => Small<ButtonCheatTestTime>("Clock", at, width: 330),
        at => Small<testKeyItems1>("No key items", at, width: 330),
        at => Small<testKeyItems2>("Look at key item", at, width: 330),
        at => Small<testKeyItems3>("Raise key item", at, width: 330),
        at => Small<testPets>("No pets", at, width: 330),
        at => Small<testPets1>("Pet +50 XP", at, width: 330),
    ];

    static Node Cheat(string caption, ButtonGenericCheat.CheatType type, (float X, float Y) at, int width = 210) =>
        Small<ButtonGenericCheat>(caption, at, b => b.type = type, width);

    static Node Small<T>(string caption, (float X, float Y) at, Action<T>? set = null, int width = 210) where T : ButtonOvi, new() =>
        new Key<T>(typeof(T).Name + caption.Replace(" ", ""), caption, at, (width, width > 210 ? 74 : 52), letters: 32, set);

    /// <summary>A plain key. It does not pop, so that it also works while time stands still.</summary>
    sealed class Key<T> : Image where T : ButtonOvi, new()
    {
        public Key(string name, string caption, (float X, float Y) at, (int Width, int Height) size, int letters, Action<T>? set = null)
            : base(name, "row", at, size)
        {
            Add(With<TouchArea>());
            Add(With<T>(b =>
            {
                b.dontRunPopOnClick = true;
                set?.Invoke(b);
            }));
            Add(new BodyText("label", caption, size: letters, box: (size.Width - 44, letters * 3 / 2)));
        }
    }
}
