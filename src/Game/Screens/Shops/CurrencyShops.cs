namespace Tormalyn;

/// The small shops for one kind of money each.
public abstract class CurrencyShop : OviPopup
{
    /// Takes the touches while an offer is settled.
    public SceneObject? clickShield;

    public virtual void RefreshItems() { }
    public void ToggleClickShield(bool turnOn) => clickShield?.SetActive(turnOn);
}

public sealed class GoldShop : CurrencyShop;
public sealed class PetOrbShop : CurrencyShop;
public sealed class TicketShop : CurrencyShop;
