namespace Tormalyn;

/// <summary>Manages the panels, and everything that can appear above them.</summary>
public partial class UIManager : Component
{
    /// <summary>The panels. In the scene, each one is an object named "panel" plus the name in this list.</summary>
    public enum Panels { MainMenu, Instructions, GameOver, HUD, LevelEnd, Intro, Player, GameMode, WorldMap, Minigame, none }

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
    public bool IsInMenu => !Game.playerActive && curPanel is Panels.MainMenu or Panels.Player or Panels.GameMode or Panels.WorldMap
        && panelObjects[(int)curPanel]?.Get<Panel>() is { isClosing: false } && PopupManager.activeOtherUI is []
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
        for (var panel = Panels.MainMenu; panel < Panels.none; panel++) panelObjects[(int)panel] = World.Find("panel" + panel);
        mainMenu = PanelOf<MainMenu>(Panels.MainMenu);
        instructions = PanelOf<Instructions>(Panels.Instructions);
        gameOver = PanelOf<GameOver>(Panels.GameOver);
        hud = PanelOf<HUD>(Panels.HUD);
        panelLevelEnd = PanelOf<PanelLevelEnd>(Panels.LevelEnd);
        panelIntro = PanelOf<PanelIntro>(Panels.Intro);
        panelPlayer = PanelOf<PanelPlayer>(Panels.Player);
        panelGameMode = PanelOf<PanelGameMode>(Panels.GameMode);
        panelWorldMap = PanelOf<PanelWorldMap>(Panels.WorldMap);
        panelMinigame = PanelOf<PanelMinigame>(Panels.Minigame);
        FindBanners(root?.Transform.Find("panelComponents"));
        FindLootBox();
        FindTransitions();
    }

    T PanelOf<T>(Panels panel) where T : Panel => panelObjects[(int)panel]?.Get<T>()!;

    /// <summary>
    /// Opens a panel and closes all others. The caller still has to dispose of <paramref name="ctx"/>.
    /// </summary>
    public void ShowPanel(Panels panel, Context? ctx = null)
    {
        HidePanel();
        curPanel = panel;
        PopupManager.IgnoreDoubleTap();
        if (panel == Panels.none) return;

        if (panelObjects[(int)panel] is not { } shown)
        {
            Log.Error($"[UI] There is no panel{panel} to show.");
            return;
        }

        shown.SetActive(true);
        if (shown.Get<Panel>() is not { } screen) return;

        screen.isClosing = false;
        screen.Init(ctx);
    }

    /// <summary>Closes the visible panel.</summary>
    public void HidePanel(bool hideCurrent = true)
    {
        curPanel = Panels.none;
        foreach (var panel in panelObjects)
            if (panel is { ActiveSelf: true }) panel.Get<Panel>()!.Hide();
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
        string? missing =
            hud is null ? "hud. **SCENE == FUBARED** (MAKE SURE ALL PANELS ARE ACTIVE AND SAVE IT)"
            : hud.containerPromo is null ? "hud.containerPromo."
            : panelPlayer is null ? "panelPlayer"
            : panelPlayer.buttonPromo is null ? "panelPlayer.buttonPromo" : null;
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
