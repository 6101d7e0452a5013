namespace Tormalyn;

/// <summary>
/// Closes a popup and saves the volumes. The other options in the popup belong to the hero, and are saved with him later.
/// </summary>
public sealed class ButtonOptionsOkay : PopupCloseButton
{
    protected override void Close()
    {
        SaveDataManager.SaveSettings();
        this.ClosePopup();

        // During a run, the debug text appears or disappears immediately if the player has changed the option for it.
        if (Game.UI.curPanel != UIManager.Panels.HUD) return;
        Game.UI.hud.SetDebugText(Game.PlayerM.GetSettingsValue(E.MoreOptions.ShowDebugInfo));
    }
}
