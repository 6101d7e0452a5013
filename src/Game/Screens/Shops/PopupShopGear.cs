namespace Tormalyn;

/// The shop for gear.
public sealed class PopupShopGear : OviPopup
{
    /// The place of the hero's gear that it was opened for, or -1.
    public int gearClickedIndex = -1;

    public void SetEquippedIcon(int gearId) { }
    public void HideEquipButton() { }
}
