namespace Tormalyn.Content;

/// Tickets for challenges and mini-games.
static class TicketShopLayout
{
    public static Node Popup => CurrencyShopLayout.Create<TicketShop>("popupTicketShop", "TICKETS", "ribbon_purple", adRewardType: 3, 10, 11, 12);
}
