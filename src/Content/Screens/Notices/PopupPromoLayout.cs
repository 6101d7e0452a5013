/*
 * Builds the promo window, in which the name, banner, description and remaining time start empty,
 * and only the frame, plate and OKAY button are complete.
 */
namespace Tormalyn.Content;

/// <summary>The popup for the current promo, with the time until it ends.</summary>
static class PopupPromoLayout
{
    /// <summary>
    /// The plate and labelTime share the centre (0, -280). Move them together, or the time leaves
    /// its plate, which is 50 wider on each side.
    /// </summary>
    public static Node Popup => new Popup("popupPromo")
    {
        With<PopupPromo>(),
        new Window("containerBG", size: (1240, 1300))
        {
            new Image("spriteRibbon", "ribbon_blue", at: (0, 640), size: (1080, 140)),
            new Title("labelName", "", at: (0, 648), size: 84, box: (750, 110), color: UiColors.Gold),
            NoticeParts.IconWithRays("spriteBanner", "", y: 285),
            new BodyText("labelDesc", "", at: (0, -70), size: 64, box: (1040, 240), align: Align.Center),
            new Image("spritePlate", "notice", at: (0, -280), size: (800, 120)),
            new BodyText("labelTime", "", at: (0, -280), size: 60, box: (700, 80), color: UiColors.Cream),
            NoticeParts.OkayButton(-480),
        },
    };
}
