/*
 * Builds the sale window with a fixed heading and icon, and with a title and description that
 * start empty.
 */
namespace Tormalyn.Content;

/// <summary>The popup for the current sale, with the time until it ends.</summary>
static class PopupSaleActiveLayout
{
    /// <summary>
    /// The OKAY button is larger than the one in NoticeParts, so it is made here. The close button
    /// belongs to the popup, not to the window; its place (590, 630) is near the window's top right
    /// corner at (620, 660), so resizing the window means moving it too.
    /// </summary>
    public static Node Popup => new Popup("popupSaleActive")
    {
        With<PopupSaleActive>(),
        new Window("containerBG", size: (1240, 1320), frame: "popUp_frame_epic")
        {
            new Image("spriteRibbon", "ribbon_purple", at: (0, 650), size: (860, 140)),
            new Title("labelSale", "SALE!", at: (0, 658), size: 96, color: UiColors.Gold),
            NoticeParts.IconWithRays("spriteIcon", "icon_shop_gold04", y: 300),
            new BodyText("labelTitle", "", at: (0, -10), size: 76, box: (1060, 180), align: Align.Center),
            new Image("spritePlate", "notice", at: (0, -210), size: (900, 190)),
            new BodyText("labelDesc", "", at: (0, -210), size: 62, box: (800, 160), color: UiColors.Cream, align: Align.Center),
            new Button<ButtonClosePopup>("buttonOkay", "OKAY", at: (0, -460), size: (680, 180), sprite: "buttonFancy", fontSize: 76),
        },
        new CloseButton(at: (590, 630)),
    };
}
