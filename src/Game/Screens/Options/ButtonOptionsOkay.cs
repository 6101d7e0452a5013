namespace Tormalyn;

/// Closes a popup and keeps the settings.
public sealed class ButtonOptionsOkay : ButtonOvi
{
    /// The back key presses it too.
    public bool hasAutoBackout;
    public SceneObject? possiblePopupGameObj;

    protected override void OnCreate()
    {
        base.OnCreate();
        if (hasAutoBackout) possiblePopupGameObj = ButtonClosePopup.PopupOf(Transform);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (possiblePopupGameObj.Exists() && Game.CanBackOutPopup(possiblePopupGameObj)) OnClick();
    }

    public override void OnClick()
    {
        BulgeCallback = Close;
        base.OnClick();
    }

    static void Close()
    {
        SaveDataManager.SaveSettings();
        Game.PopupM.RemoveActivePopup(false);
        if (Game.UI.curPanel == UIManager.Panels.HUD) Game.UI.hud.SetDebugText(Game.PlayerM.GetSettingsValue(E.MoreOptions.ShowDebugInfo));
    }
}
