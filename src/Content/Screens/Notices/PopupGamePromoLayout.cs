/*
 * Builds the promotion window: a picture on turning rays, the reward in coins on a plate, and
 * buttons to follow, decline or close. The picture and the amount are empty here and have to be
 * filled in after the build.
 */
namespace Tormalyn.Content;

/// <summary>The popup that promotes another game, and offers epic coins for following that game online.</summary>
static class PopupGamePromoLayout
{
    /// <summary>
    /// All three buttons have the type ButtonOvi and are told apart by name alone, so renaming one
    /// means changing the code that looks it up. The window is 1700 high, so the ribbon at 840 lies
    /// across its top edge at 850.
    /// </summary>
    public static Node Popup => new Popup("popupGamePromo")
    {
        With<PopupGamePromo>(),
        new Window("Main", size: (1300, 1700), frame: "popUp_frame_epic")
        {
            new Image("spriteRays", "fxRays", at: (0, 290), size: (1000, 1000), color: UiColors.Gold, alpha: 0.5f)
            {
                Showcase.ContinuousRotation(),
            },
            new Image("spriteRibbon", "ribbon_purple", at: (0, 840), size: (1100, 140)),
            new Title("labelTitle", "OUR OTHER GAME", at: (0, 848), size: 78, box: (770, 110), color: UiColors.Gold),
            new Icon("gameBG", "", at: (0, 300), box: (640, 900)),
            new BodyText("labelDesc", "Follow it, and this is yours:", at: (0, -225), size: 60, box: (1100, 76)),
            new Image("spritePlate", "notice", at: (0, -345), size: (430, 130)),
            new Icon("spriteCoin", "icon_epicCoin", at: (-110, -345), size: 120),
            new Title("amountLabel", "", at: (-30, -342), size: 84, box: (210, 100), color: UiColors.Gold, pivot: Pivot.Left),
            new Button<ButtonOvi>("followButton", "FOLLOW", at: (0, -530), size: (700, 190), sprite: "buttonFancy", fontSize: 92),
            new Button<ButtonOvi>("noThanksButton", "NO THANKS", at: (0, -725), size: (460, 130), sprite: "buttonRed", fontSize: 54),
            new RoundButton<ButtonOvi>("closeButton", "×", at: (620, 830), sprite: "buttonRed_round"),
        },
    };
}
