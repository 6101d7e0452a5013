namespace Tormalyn;

/// <summary>Questions that lead to the shop if the hero can't afford something.</summary>
public partial class UIManager
{
    public void ShowNotEnoughGoldPopup(Action? callback = null) => AskToShop("Need Gold", "Gold", PopupPremiumShop.GoldOfferTab, callback);
    public void ShowNotEnoughEpicPopup(Action? callback = null) =>
        AskToShop("Need Dozu Voded", "Dozu Voded", PopupPremiumShop.vipTab, callback);
    public void ShowNotEnoughPetOrbPopup(Action? callback = null) =>
        AskToShop("Need Orbs", "Orbs", PopupPremiumShop.orbsAndTicketsTab, callback);
    public void ShowNotEnoughChallengeTickets(Action? callback = null) =>
        AskToShop("Need Tickets", "Challenge Tickets", PopupPremiumShop.orbsAndTicketsTab, callback);

    public void ShowNotEnoughCurrencyPopup(bool gold, Action? updateCallback = null)
    {
        if (gold) ShowNotEnoughGoldPopup(updateCallback);
        else ShowNotEnoughEpicPopup(updateCallback);
    }

    static void AskToShop(string title, string currency, int tab, Action? callback) =>
        Game.PopupM.CreateConfirmation([title, $"Not enough {currency}. Want to get some more?"], callBackYes: () =>
        {
            callback?.Invoke();
            PopupPremiumShop.Open(tab);
        });
}
