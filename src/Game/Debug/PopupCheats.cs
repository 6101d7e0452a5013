namespace Tormalyn;

/// <summary>
/// The cheat panel for developers. Its buttons change the hero and the current run, without costs or checks. It opens
/// only in debug mode.
/// </summary>
public sealed partial class PopupCheats : OviPopup
{
    public const int TabCount = 4;

    /// <summary>The color of inactive tabs and toggle buttons.</summary>
    static readonly Color inactiveColor = new(0.5f, 0.5f, 0.5f, 1);

    /// <summary>The tab that was opened last. The panel opens with this tab.</summary>
    public static int curTab;

    /// <summary>All buttons except <see cref="buttonOkay"/>, by the names of their scene objects.</summary>
    public readonly Dictionary<string, ButtonOvi> buttons = [];
    public ButtonOptionsOkay buttonOkay;
    public SceneObject tabContents0, tabContents1, tabContents2, tabContents3;
    public PlayerDef player;

    SceneObject[] Pages => [tabContents0, tabContents1, tabContents2, tabContents3];

    public static void Open()
    {
        bool isOpen = Game.PopupM.activePopups.Exists(popup => popup.Exists() && popup.Get<PopupCheats>() is not null);
        if (Dbg.IsDebug && !isOpen) Game.PopupM.SetActivePopup(E.PopupList.Cheats);
    }

    /// <summary>Turns off all cheats that would otherwise stay active after a restart of the game.</summary>
    internal static void ResetCheats()
    {
        curTab = 0;
        autoAttack = false;
        attackTime = 0.5f;
        curAttackTime = 0;
        autoBlock = false;
        blockTime = 1.5f;
        curBlockTime = 0;
    }

    protected override void OnCreate()
    {
        foreach (var button in Object.All<ButtonOvi>(inactive: true)) buttons[button.Object.Name] = button;
        buttonOkay = (ButtonOptionsOkay)buttons["buttonOkay"];
        buttons.Remove("buttonOkay");
        tabContents0 = GetPage(0);
        tabContents1 = GetPage(1);
        tabContents2 = GetPage(2);
        tabContents3 = GetPage(3);

        for (int i = 0; i < TabCount; i++)
        {
            int tab = i;
            GetTabButton(i).ClickCallback = () => TabClick(tab);
        }
        foreach (var cheat in Rows.SelectMany(row => row.Cheats))
        {
            buttons[cheat.Name].ClickCallback = () => cheat.Execute(this);
        }

        player = PlayerManager.CurPlayer;
        Game.Clock.PauseWhileExists(Object);
        base.OnCreate();
    }

    SceneObject GetPage(int tab) => GetChild("TabContents_" + tab);
    ButtonOvi GetTabButton(int tab) => buttons["Tab_" + tab];

    protected override void OnStart()
    {
        TabClick(curTab);
        if (!Dbg.IsDebug) this.ClosePopup();
    }

    /// <summary>Opens a tab.</summary>
    public void TabClick(int i)
    {
        curTab = i;
        for (int tab = 0; tab < TabCount; tab++)
        {
            bool isOpen = tab == i;
            Pages[tab].SetActive(isOpen);
            GetTabButton(tab).sprite!.Color = isOpen ? Color.White : inactiveColor;
        }
        UpdateToggleButtons();
    }

    /// <summary>Shows whether automatic attacks and blocks are on.</summary>
    void UpdateToggleButtons()
    {
        UpdateToggleButton("AutoAttackToggle", autoAttack);
        UpdateToggleButton("AutoBlockToggle", autoBlock);
    }

    void UpdateToggleButton(string name, bool isOn)
    {
        if (buttons[name].sprite is { } sprite) sprite.Color = isOn ? Color.Green : inactiveColor;
    }
}
