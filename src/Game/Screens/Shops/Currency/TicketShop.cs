/*
 * Gives the base shop three offers and the ticket ad switch.
 */
namespace Tormalyn;

public sealed class TicketShop() : CurrencyShop(3, GameDetails.watchAdForTickets);
