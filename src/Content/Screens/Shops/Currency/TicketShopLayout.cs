namespace Tormalyn.Content;

/// <summary>The shop for tickets, with which the hero pays for challenges and mini-games.</summary>
static class TicketShopLayout
{
    public static Node Popup =>
        CurrencyShopLayout.Create<TicketShop>(
            "popupTicketShop", "TICKETS", "ribbon_purple", adRewardType: 3, 10, 11, 12);
}
