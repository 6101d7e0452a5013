using Tormalyn;

namespace Tests.Screens;

public class PopupNodeChallengeTests : MapTestBase
{
    [Theory]
    [InlineData(0, "popupConfirmation", 0)]
    [InlineData(1, null, 0)]
    [InlineData(3, null, 2)]
    public void A_challenge_costs_a_ticket(int tickets, string? answer, int left)
    {
        OpenMapUpTo(7);
        PlayerManager.CurPlayer.currencyChallengeTickets = tickets;
        TapNode(46);
        Assert.Equal("popupNodeChallenge", FrontPopupName);
        Tap("buttonPlay");
        Assert.Equal((answer, left, answer is null), (FrontPopupName, PlayerManager.CurPlayer.currencyChallengeTickets, Game.playerActive));
    }
}
