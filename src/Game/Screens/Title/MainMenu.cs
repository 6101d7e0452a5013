/*
 * Runs the title screen. OnCreate finds the hero slots and link buttons, and Init shows the panel
 * and brings them up to date. OnStart opens the panel through Game.UI if nothing else is showing.
 * While the screen is up, OnFrame polls the login state, the active event and the back key, so
 * none of these has to notify the menu.
 */
namespace Tormalyn;

/// <summary>The title screen, with a button for each of the three heroes.</summary>
public sealed class MainMenu : Panel
{
    public Label labelVersion;
    public readonly ButtonSelectPlayer[] slotButtons = new ButtonSelectPlayer[SaveDataManager.HeroCount];
    public ButtonMainMenuLeaderboard buttonLeaderboard;
    public ButtonGooglePlay buttonGooglePlay;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelVersion = Get<Label>("labelVersion");
        var buttons = GetChild("containerButtons");
        // The slots count from 0 but the child names from 1, so slotButtons[0] is "button1".
        for (int i = 0; i < slotButtons.Length; i++)
        {
            slotButtons[i] = buttons.Get<ButtonSelectPlayer>("button" + (i + 1));
        }
        buttonLeaderboard = buttons.Get<ButtonMainMenuLeaderboard>("buttonLeaderboard");
        buttonGooglePlay = buttons.Get<ButtonGooglePlay>("buttonGooglePlay");
    }

    protected override void OnEnable() => buttonGooglePlay.Object.SetActive(false);

    protected override void OnStart()
    {
        labelVersion.Text = "v" + GameDetails.CurrentVersion;

        // Opens the title screen when the game starts, unless another panel is already open or a run has started.
        bool isNothingOpen = Game.UI.curPanel == UIManager.Panels.none && !Game.playerActive;
        if (isNothingOpen) Game.UI.ShowPanel(UIManager.Panels.MainMenu);
    }

    public override void Init(Context? ctx = null)
    {
        Object.SetActive(true);
        if (!Game.playerActive) Game.EnviroM.ShowFirstArea();
        // SetProgress looks up its own components first, so this works even if a button's OnCreate
        // hasn't run yet.
        foreach (var slot in slotButtons) slot.SetProgress();
        UpdateLinkButtons();
        Game.StartCR(Game.RestartOnNewDay());
    }

    /// <summary>Hides the buttons whose web pages aren't set.</summary>
    public void UpdateLinkButtons()
    {
        // ButtonMainMenuRate calls this again after a rating, because PageUrl then returns another
        // address, which may be empty. Reposition comes last, so that the row is laid out with the
        // final set of visible buttons.
        var row = Get<Grid>("containerButtons/containerRow");
        row.GetChild("buttonRate").SetActive(ButtonMainMenuRate.PageUrl != "");
        row.GetChild("buttonMoreGames").SetActive(GameDetails.GetZelkBraskApps(fbPage: false) != "");
        row.Reposition();
    }

    /// <summary>Stops the snow, since it only falls on the title screen.</summary>
    protected override void OnDisable() => Game.droppingSnow = false;

    protected override void OnFrame()
    {
        buttonLeaderboard.Object.SetActive(ZelkSOCIAL.IsLoggedIn());

        bool isChristmas = Game.ServerSettings.ActiveEvent.EventType == E.EventType.Christmas;
        // OnDisable clears droppingSnow, so the snow can start again the next time the screen is
        // shown.
        if (isChristmas && !Game.droppingSnow)
        {
            Game.DropSnow(spawnAmount: 7, scaleMin: 0.45f, scaleMax: 0.2f, spawnRate: 1,
                gravity: 8, spreadOnY: 1, Weight: 0.1f);
        }

        if (Game.CanBackOutPanel(Object))
        {
            Game.PopupM.CreateConfirmation(
                ["Confirm", "Are you sure you want to Quit the app?  You will lose all unsaved progress"],
                callBackYes: Game.Quit, callBackNo: Game.Resume);
        }
    }
}
