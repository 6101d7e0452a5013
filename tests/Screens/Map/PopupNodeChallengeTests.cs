/*
 * Starts the same challenge with different numbers of tickets and checks what is left.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupNodeChallengeTests : MapTestBase
{
    [Theory]
    [InlineData(0, "popupConfirmation", 0)]
    [InlineData(1, null, 0)]
    [InlineData(3, null, 2)]
    public void Challenge_costs_one_ticket_and_does_not_start_without_one(
        int tickets, string? popup, int remainingTickets)
    {
        OpenMapUpTo(7);
        PlayerManager.CurPlayer.currencyChallengeTickets = tickets;
        TapNode(46);
        Assert.Equal("popupNodeChallenge", FrontPopupName);

        Tap("buttonPlay");
        // A null popup stands for a started run: 3 tickets become 2, while 0 stay 0 and a
        // confirmation appears instead.
        Assert.Equal((popup, remainingTickets, popup is null),
            (FrontPopupName, PlayerManager.CurPlayer.currencyChallengeTickets, Game.playerActive));
    }
}
