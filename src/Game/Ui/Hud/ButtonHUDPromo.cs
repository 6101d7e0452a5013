namespace Tormalyn;

/// <summary>Tells of what the publisher offers now. Without an offer it is dead to the touch.</summary>
public sealed class ButtonHUDPromo : ButtonOvi
{
    public override void OnClick()
    {
        if (!Game.ServerSettings.CurrentPromo.Active || Game.UI.panelPlayer?.containerLocked is { IsActive: true }) return;
        base.OnClick();
        PopupManager.ShowPromoPopup();
    }
}
