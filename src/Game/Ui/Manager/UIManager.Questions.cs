/*
 * Each public method passes a title, a currency name and a shop tab to AskToOpenShop, which builds
 * the question and shows it as a confirmation that pauses the game.
 */
namespace Tormalyn;

/// <summary>Popups that say that the hero can't afford something, and ask whether to open the shop.</summary>
public partial class UIManager
{
    public void ShowNotEnoughGoldPopup(Action? callback = null) =>
        AskToOpenShop("Need Gold", "Gold", PopupPremiumShop.GoldOfferTab, callback);

    public void ShowNotEnoughEpicPopup(Action? callback = null) =>
        AskToOpenShop("Need Dozu Voded", "Dozu Voded", PopupPremiumShop.vipTab, callback);

    public void ShowNotEnoughPetOrbPopup(Action? callback = null) =>
        AskToOpenShop("Need Orbs", "Orbs", PopupPremiumShop.orbsAndTicketsTab, callback);

    public void ShowNotEnoughChallengeTickets(Action? callback = null) =>
        AskToOpenShop("Need Tickets", "Challenge Tickets", PopupPremiumShop.orbsAndTicketsTab, callback);

    /// <summary>
    /// False selects the epic currency, so the text becomes "Not enough Dozu Voded. Want to get
    /// some more?"
    /// </summary>
    public void ShowNotEnoughCurrencyPopup(bool gold, Action? updateCallback = null)
    {
        if (gold) ShowNotEnoughGoldPopup(updateCallback);
        else ShowNotEnoughEpicPopup(updateCallback);
    }

    static void AskToOpenShop(string title, string currency, int tab, Action? callback)
    {
        string question = $"Not enough {currency}. Want to get some more?";
        // Only the yes answer gets a handler, so the callback doesn't run if the player declines
        // or the confirmation can't be created.
        Game.PopupM.CreateConfirmation([title, question], callBackYes: () =>
        {
            // Runs first, so its effects are in place before the shop opens.
            callback?.Invoke();
            PopupPremiumShop.Open(tab);
        });
    }
}
