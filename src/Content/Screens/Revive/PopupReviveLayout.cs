/*
 * Builds the node tree of the revive popup: a main window with the hero, a countdown and three
 * buttons, and a smaller bonus window below it. PopupRevive is attached to the root and gets its
 * animation curves here, while the empty labels are left to be filled later.
 */
namespace Tormalyn.Content;

/// <summary>The popup that offers to revive the hero before the time runs out.</summary>
static class PopupReviveLayout
{
    /// <summary>
    /// The bonus window reaches from -683 to -423 and the main window down to -500, so the upper 77
    /// of the bonus stay covered even in its final place. A change to either height or position has
    /// to keep this overlap, or a gap opens between the windows.
    /// </summary>
    public static Node Popup => new Popup("popupRevive")
    {
        With<PopupRevive>(p =>
        {
            p.transition = SharedCurves.Screens.transIn;
            p.bulgeIn = SharedCurves.Screens.bulgeIn;
            p.bulgeOut = SharedCurves.Screens.bulgeOut;
        }),
        // The bonus slides out from behind the main window.
        new Window("Bonus", size: (1000, 260), at: (0, -553), frame: "popUp_paper_Fancy_purple")
        {
            new BodyText("Bonus_Title", "Come back with", at: (0, 10), size: 44, color: UiColors.Brown),
            new BodyText("Bonus_Desc", "", at: (0, -55), size: 54, box: (900, 70)),
        },
        new Window("Main", size: (1240, 1000), title: "REVIVE VELL?")
        {
            With<Layer>(),
            new Image("frame", "panel_sunk", at: (-260, 170), size: (560, 420)),
            new Node("Main_PlayerDead", at: (-260, 90), scale: Sprite.PixelsPerUnit * 1.5f)
            {
                With<SpriteRenderer>(),
                With<CharacterSprite.FollowLayerDepth>(),
            },
            new Image("ringBack", "buttonPlain_round", at: (320, 170), size: (380, 380), color: UiColors.DarkPurple.WithAlpha(0.3f)),
            new Image("spriteCountDown", "buttonMainGame_orange_round", at: (320, 170),
                size: (380, 380), setUp: p => p.Fill = Fill.Clockwise),
            new Title("labelCountDown", "", at: (320, 185), size: 190),
            new Button<ButtonOvi>("Main_buttonPay", "", at: (-310, -150), size: (500, 160), sprite: "buttonMainGame_purple",
                icon: "icon_epicCoin", fontSize: 48, label: "Main_buttonPay_label"),
            new Button<ButtonOvi>("Main_buttonYes", "VIEW A CARD TO REVIVE", at: (260, -150), size: (600, 160), fontSize: 48),
            new Button<ButtonOvi>("Main_buttonClose", "GIVE UP", at: (0, -350), size: (440, 140), sprite: "buttonRed"),
        },
    };
}
