namespace Tormalyn;

/// <summary>The options popup, with volume sliders, and buttons for everything else.</summary>
public sealed class Options : OviPopup
{
    public SceneObject containerErase;

    /// <summary>The label that shows the player's id.</summary>
    public Label playerID;

    public ButtonOptionsOkay buttonOkay;
    Grid buttons;

    protected override void OnCreate()
    {
        base.OnCreate();
        containerErase = GetChild("containerDelete");
        playerID = Get<Label>("playerID");
        buttons = Get<Grid>("containerButtons");
        buttonOkay = buttons.Get<ButtonOptionsOkay>("buttonOkay");
    }

    protected override void OnStart()
    {
        base.OnStart();
        int id = SaveDataManager.SaveData.playerMetricIDV2;
        playerID.Text = "Player Id: " + (id == 0 ? "???" : Invariant.Format(id));
        containerErase.SetActive(Game.UI.curPanel == UIManager.Panels.Player);
        buttons.GetChild("buttonMoreOptions").SetActive(Game.UI.curPanel != UIManager.Panels.MainMenu);
        buttons.GetChild("buttonContact").SetActive(GameDetails.GetZelkForums() != "");
        StartRoutine(RepositionButtons());
    }

    /// <summary>
    /// Closes the gaps between the buttons after one frame. By then, buttons that aren't available have hidden
    /// themselves.
    /// </summary>
    IEnumerator<Wait> RepositionButtons()
    {
        yield return Wait.Frame;
        buttons.Reposition();
    }

    protected override void OnFrame()
    {
        if (Game.CanBackOutPopup(Object)) buttonOkay.OnClick();
    }
}
