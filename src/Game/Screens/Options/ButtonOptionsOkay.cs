namespace Tormalyn;

/// <summary>Closes a popup and saves the settings.</summary>
public sealed class ButtonOptionsOkay : PopupCloseButton
{
    protected override void Close()
    {
        SaveDataManager.SaveSettings();
        this.ClosePopup();
        if (Game.UI.curPanel != UIManager.Panels.HUD) return;
        Game.UI.hud.SetDebugText(Game.PlayerM.GetSettingsValue(E.MoreOptions.ShowDebugInfo));
    }
}
