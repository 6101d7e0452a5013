namespace Tormalyn;

/// <summary>Opens the current promotion of the publisher. Ignores clicks if there is none.</summary>
public sealed class ButtonHUDPromo : ButtonOvi
{
    public override void OnClick()
    {
        if (!Game.ServerSettings.CurrentPromo.Active || Game.UI.panelPlayer?.containerLocked is { IsActive: true }) return;

        base.OnClick();
        PopupManager.ShowPromoPopup();
    }
}
