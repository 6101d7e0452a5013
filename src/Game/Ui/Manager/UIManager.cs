namespace Tormalyn;

/// <summary>Manages the panels, and everything that can appear above them.</summary>
public partial class UIManager : Component
{
    /// <summary>The panels. In the scene, each one is an object named "panel" plus the name in this list.</summary>
    public enum Panels
    {
        MainMenu, Instructions, GameOver, HUD, LevelEnd, Intro, Player, GameMode, WorldMap, Minigame, none,
    }

    /// <summary>The panels' objects, which are never destroyed.</summary>
    public readonly SceneObject?[] panelObjects = new SceneObject?[(int)Panels.none];

    public Panels curPanel = Panels.none;

    public MainMenu mainMenu;
    public Instructions instructions;
    public GameOver gameOver;
    public HUD hud;
    public PanelLevelEnd panelLevelEnd;
    public PanelIntro panelIntro;
    public PanelPlayer panelPlayer;
    public PanelGameMode panelGameMode;
    public PanelWorldMap panelWorldMap;
    public PanelMinigame panelMinigame;

    public Camera uiCamera;

    /// <summary>Parent of the banners.</summary>
    public Transform? PanelComponents;

    /// <summary>True if the player may give up the run now.</summary>
    public bool ShouldShowQuit;

    /// <summary>
    /// True if the player is in a menu between two runs, and no question or closing animation is open that may start
    /// the next run.
    /// </summary>
    public bool IsInMenu =>
        !Game.playerActive
        && curPanel is Panels.MainMenu or Panels.Player or Panels.GameMode or Panels.WorldMap
        && panelObjects[(int)curPanel]?.Get<Panel>() is { isClosing: false }
        && PopupManager.activeOtherUI is []
        && PopupManager.activePopup?.Get<OviPopup>() is not { isClosing: true };

    protected override bool RunsWhilePaused => true;

    /// <summary>Finds all panels. The scene must have been loaded, with all panels active.</summary>
    protected override void OnCreate()
    {
        ButtonOvi.ResetPop();
        HPBarPool.Clear();
        AtkSymbolPool.Clear();

        var root = World.Find("UI Root/Camera");
        uiCamera = root?.Get<Camera>()!;
        for (var panel = Panels.MainMenu; panel < Panels.none; panel++)
        {
            panelObjects[(int)panel] = World.Find("panel" + panel);
        }

        mainMenu = GetPanel<MainMenu>(Panels.MainMenu);
        instructions = GetPanel<Instructions>(Panels.Instructions);
        gameOver = GetPanel<GameOver>(Panels.GameOver);
        hud = GetPanel<HUD>(Panels.HUD);
        panelLevelEnd = GetPanel<PanelLevelEnd>(Panels.LevelEnd);
        panelIntro = GetPanel<PanelIntro>(Panels.Intro);
        panelPlayer = GetPanel<PanelPlayer>(Panels.Player);
        panelGameMode = GetPanel<PanelGameMode>(Panels.GameMode);
        panelWorldMap = GetPanel<PanelWorldMap>(Panels.WorldMap);
        panelMinigame = GetPanel<PanelMinigame>(Panels.Minigame);

        FindBanners(root?.Transform.Find("panelComponents"));
        FindLootMessage();
        FindTransitions();
    }

    T GetPanel<T>(Panels panel) where T : Panel => panelObjects[(int)panel]?.Get<T>()!;

    /// <summary>
    /// Opens a panel and closes all others. The caller still has to dispose of <paramref name="ctx"/>.
    /// </summary>
    public void ShowPanel(Panels panel, Context? ctx = null)
    {
        HidePanel();
        curPanel = panel;
        PopupManager.IgnoreDoubleTap();
        if (panel == Panels.none) return;

        if (panelObjects[(int)panel] is not { } panelObject)
        {
            Log.Error($"[UI] There is no panel{panel} to show.");
            return;
        }

        panelObject.SetActive(true);
        if (panelObject.Get<Panel>() is not { } screen) return;

        screen.isClosing = false;
        screen.Init(ctx);
    }

    /// <summary>Closes the visible panel.</summary>
    public void HidePanel(bool hideCurrent = true)
    {
        curPanel = Panels.none;
        foreach (var panel in panelObjects)
        {
            if (panel is { ActiveSelf: true }) panel.Get<Panel>()!.Hide();
        }
    }

    /// <summary>Refreshes the visible panel, after a popup may have changed the values that it shows.</summary>
    public void UpdateCurrentPanel()
    {
        if (curPanel != Panels.none) panelObjects[(int)curPanel]?.RefreshComponents();
    }

    public void UpdatePlayerHeader()
    {
        if (curPanel == Panels.Player) panelPlayer.UpdateHeader();
    }

    public void SetBundleState(bool state)
    {
        if (panelPlayer is { buttonBundle: { } button }) button.SetActive(state);
    }

    public void SetVIPButtonState(bool state)
    {
        if (panelPlayer is { buttonVIP: { } button }) button.Object.SetActive(state);
    }

    public void SetPromoState(bool state)
    {
        string? missing = null;
        if (hud is null) missing = "hud. **SCENE == FUBARED** (MAKE SURE ALL PANELS ARE ACTIVE AND SAVE IT)";
        else if (hud.containerPromo is null) missing = "hud.containerPromo.";
        else if (panelPlayer is null) missing = "panelPlayer";
        else if (panelPlayer.buttonPromo is null) missing = "panelPlayer.buttonPromo";

        if (missing is not null)
        {
            Log.Info("[RETURNING NULL] " + missing);
            return;
        }

        hud!.containerPromo!.SetActive(state && curPanel != Panels.Minigame);
        panelPlayer!.buttonPromo!.SetActive(state);
        Log.Info("SET PROMO STATE..");
    }

    public string GetQuestIconName(bool isHudIcon) => "quest_Icon";
}
