namespace Tormalyn;

/// The shop for gold, tickets and orbs.
public sealed class PopupPremiumShop : OviPopup
{
    public int curTab;

    /// Swallows taps while an offer is being taken.
    public SceneObject? clickShield;

    public void Init(int tab)
    {
        curTab = tab;
        SetClickShield(false);
    }

    public void SetClickShield(bool turnOn) => clickShield?.SetActive(turnOn);

    public void PurchasedVIPJuice() => Game.FireWorkShow();
}
