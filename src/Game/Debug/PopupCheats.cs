namespace Tormalyn;

/// <summary>Changes the hero and the run at once, without prices and rules. It opens only in a debug build.</summary>
public sealed partial class PopupCheats : OviPopup
{
    public const int TabCount = 4;

    static readonly Color off = new(0.5f, 0.5f, 0.5f, 1);

    /// <summary>The page that was looked at last.</summary>
    public static int curTab;

    /// <summary>Every button but the one that closes, by name.</summary>
    public readonly Dictionary<string, ButtonOvi> buttons = [];
    public ButtonOptionsOkay buttonOkay;
    public SceneObject tabContents0, tabContents1, tabContents2, tabContents3;
    public PlayerDef player;

    SceneObject[] Pages => [tabContents0, tabContents1, tabContents2, tabContents3];

    public static void Open()
    {
        if (Dbg.IsDebug && !Game.PopupM.activePopups.Exists(popup => popup.Exists() && popup.Get<PopupCheats>() is not null))
            Game.PopupM.SetActivePopup(E.PopupList.Cheats);
    }

    /// <summary>A new game begins without them.</summary>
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
        tabContents0 = Page(0);
        tabContents1 = Page(1);
        tabContents2 = Page(2);
        tabContents3 = Page(3);

        for (int i = 0; i < TabCount; i++)
        {
            int tab = i;
            Tab(i).ClickCallback = () => TabClick(tab);
        }
        foreach (var row in Rows)
            foreach (var cheat in row.Cheats) buttons[cheat.Name].ClickCallback = () => cheat.Execute(this);
        player = PlayerManager.CurPlayer;
        Game.Clock.PauseWhileExists(Object);
        base.OnCreate();
    }

    SceneObject Page(int tab) => GetChild("TabContents_" + tab);
    ButtonOvi Tab(int tab) => buttons["Tab_" + tab];

    protected override void OnStart()
    {
        TabClick(curTab);
        if (!Dbg.IsDebug) this.ClosePopup();
    }

    public void TabClick(int i)
    {
        curTab = i;
        for (int tab = 0; tab < TabCount; tab++)
        {
            Pages[tab].SetActive(tab == i);
            Tab(tab).sprite!.Color = tab == i ? Color.White : off;
        }
        ShowSwitches();
    }

    void ShowSwitches()
    {
        Show("AutoAttackToggle", autoAttack);
        Show("AutoBlockToggle", autoBlock);

        void Show(string name, bool isOn)
        {
            if (buttons[name].sprite is { } face) face.Color = isOn ? Color.Green : off;
        }
    }
}
