namespace Tormalyn.Content;

/// Tickets for challenges and mini-games.
static class TicketShopLayout
{
    public static Node Popup => CurrencyShopLayout.Of<TicketShop>("popupTicketShop", "TICKETS", "ribbon_purple", advert: 3, 10, 11, 12);
}
