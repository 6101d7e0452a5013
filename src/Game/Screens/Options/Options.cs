namespace Tormalyn;

/// <summary>Volumes, switches, and the ways out.</summary>
public sealed class Options : OviPopup
{
    public SceneObject containerErase;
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
        StartRoutine(CloseGaps());
    }

    /// <summary>The other buttons find out for themselves whether there is a use for them.</summary>
    IEnumerator<Wait> CloseGaps()
    {
        yield return Wait.Frame;
        buttons.Reposition();
    }

    protected override void OnFrame()
    {
        if (Game.CanBackOutPopup(Object)) buttonOkay.OnClick();
    }
}
