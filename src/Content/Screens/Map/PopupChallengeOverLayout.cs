/*
 * Builds the node tree that shows how a challenge run ended: the title, the score, a row of prize
 * chests, the next prize and the buttons to play again, share or see the ranks. The title and the
 * next score start empty, and "NEW BEST!" starts inactive. The PopupChallengeOver component sits
 * on the root, above these nodes. Popup is a computed property, so each read builds a separate
 * tree.
 */
namespace Tormalyn.Content;

/// <summary>The popup with the results of a challenge or mini-game.</summary>
static class PopupChallengeOverLayout
{
    /// <summary>
    /// Needs one sprite per chest, prizeChest_0 to prizeChest_4. The formula (i - 2) * 248 has the
    /// middle index of five built in, so x runs from -496 to 496. With another count, the row would
    /// be off centre unless the 2 changes too.
    /// </summary>
    const int chestCount = 5;

    public static Node Popup => new Popup("popupChallengeOver")
    {
        With<PopupChallengeOver>(),

        // A popup with a prize opens in front of this one. Its OKAY button must not cover the AGAIN button here, since
        // a double tap on OKAY could then spend a ticket by accident.
        new Window("containerBG", size: (1400, 1560), at: (0, 100))
        {
            new Image("spriteHeader", "popUpHeader_level", at: (0, 760), size: (960, 200), setUp: p => p.KeepsAspectRatio = true),
            new Title("labelTitle", "", at: (0, 768), size: 84, box: (600, 120), color: UiColors.Gold),
            new BodyText("labelCaption", "Your score", at: (0, 580), size: 56, color: UiColors.Brown),
            new Title("labelScore", "0", at: (0, 465), size: 170, box: (1200, 200), color: UiColors.Gold),
            new Title("labelNewBest", "NEW BEST!", at: (0, 325), size: 70, color: UiColors.Green, active: false)
            {
                With<ScaleTween>(t =>
                {
                    t.To = new(1.1f);
                    t.Duration = 0.4f;
                    // PingPong plays the tween backwards after each run, so a full pulse takes 0.8
                    // seconds and has no jump in size.
                    t.RepeatMode = RepeatMode.PingPong;
                }),
            },
            new Image("chestsBack", "panel_sunk", at: (0, 90), size: (1290, 340)),
            new Box("containerChests", at: (0, 90))
            {
                new Image("spriteBurst", "fxRays", size: (330, 330), color: UiColors.Gold)
                {
                    Showcase.ContinuousRotation(secondsPerTurn: 8),
                },
                Each(Enumerable.Range(0, chestCount)
                    .Select(i => new Icon("spritePrize" + i, "prizeChest_" + i, at: ((i - 2) * 248, 0), size: 225))),
            },
            new BodyText("labelNext", "Next run's prize at", at: (60, -155), size: 56, color: UiColors.Brown,
                pivot: Pivot.Right),
            new Box("containerPrize", at: (100, -155))
            {
                new Title("labelNextScore", "", size: 80, box: (500, 100), color: UiColors.Green, pivot: Pivot.Left),
            },
            TicketButton.Create(at: (0, -350), "AGAIN"),
            new Box("containerButtons", at: (0, -590))
            {
                With<Grid>(g =>
                {
                    // Must stay wider than the 500 units of a button. The rest, 80 units, is the
                    // gap between the two.
                    g.CellWidth = 580;
                    g.Pivot = Pivot.Center;
                }),
                new Button<ButtonTweet>("buttonTweet", "SHARE", size: (500, 150), sprite: "button_game_blue"),
                new Button<ButtonPopupNodeLeaderboard>("buttonLeaderboard", "RANKS", size: (500, 150),
                    sprite: "button_game_blue"),
            },
            MapPopup.CloseButton(at: (660, 740)),
        },
    };
}
