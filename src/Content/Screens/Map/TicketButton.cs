namespace Tormalyn.Content;

/// <summary>The button that starts a challenge or mini-game, with its price in tickets.</summary>
static class TicketButton
{
    public static Node Create((float X, float Y) at, string caption = "PLAY") =>
        new Button<ButtonPopupNodeChallenge>("buttonPlay", "1", at, size: (660, 190), fontSize: 84, setUp: null)
        {
            new Title("labelPlay", caption, at: (-110, 8), size: 84, box: (340, 120)),
            new Icon("spriteTicket", "icon_challengeTickets", at: (130, 8), size: 110),
            Do(button => button.GetChild("label").Transform.LocalPosition = new Vector3(235, 8, 0)),
        };
}
