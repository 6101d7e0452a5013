namespace Tormalyn;

/// <summary>Opens the publisher's current promotion. Ignores clicks if there is none.</summary>
public sealed class ButtonHUDPromo : ButtonOvi
{
    public override void OnClick()
    {
        bool isLocked = Game.UI.panelPlayer?.containerLocked is { IsActive: true };
        if (!Game.ServerSettings.CurrentPromo.Active || isLocked) return;

        base.OnClick();
        PopupManager.ShowPromoPopup();
    }
}
