/*
 * Builds the popup for a received prize, with one box for a currency and another for an item. Both
 * boxes lie over the same rays in the same window, so the prize is readable only with one of them
 * shown. The texts and icons start empty.
 */
namespace Tormalyn.Content;

/// <summary>The popup that shows a prize that the hero has just received.</summary>
static class PopupPrizeLayout
{
    /// <summary>
    /// The icons spriteIcon0 to spriteIcon4 lie on top of each other in the one frame, not side by
    /// side.
    /// </summary>
    const int iconCount = 5;

    /// <summary>
    /// There are two nodes called labelDesc, one directly in the window and one in containerItem,
    /// so a lookup needs the path and not just the name.
    /// </summary>
    public static Node Popup => new Popup("popupPrize")
    {
        With<PopupPrize>(),
        new Window("containerBG", size: (1240, 1260), title: "PRIZE!")
        {
            new Image("spriteRays", "fxRays", at: (0, 140), size: (640, 640), color: UiColors.Gold)
            {
                Showcase.ContinuousRotation(secondsPerTurn: 10),
            },
            new BodyText("labelDesc", "", at: (0, 450), size: 62, box: (1060, 90)),
            new Box("containerCurrency")
            {
                new Icon("spriteIcon", "", at: (0, 150), size: 330),
                new Title("labelAmount", "", at: (0, -210), size: 140, box: (1000, 170), color: UiColors.Gold),
            },
            new Box("containerItem")
            {
                new Image("frame", "frame_gear_chosen", at: (0, 150), size: (400, 400)),
                Each(Enumerable.Range(0, iconCount).Select(i => new Icon("spriteIcon" + i, "", at: (0, 150), size: 310))),
                new Title("labelItemQuantity", "", at: (160, 0), size: 90, color: UiColors.Gold),
                new BodyText("labelName", "", at: (0, -130), size: 70, box: (1060, 90)),
                new BodyText("labelDesc", "", at: (0, -265), size: 48, box: (1060, 160), color: UiColors.Brown,
                    align: Align.Center),
            },
            new Button<ButtonClosePopup>("buttonOkay", "OKAY", at: (0, -470), size: (500, 160),
                fontSize: 72, setUp: b => b.hasAutoBackout = true),
        },
    };
}
