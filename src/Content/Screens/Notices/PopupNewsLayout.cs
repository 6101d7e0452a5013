/*
 * Builds the news window: a date, a scrolling page of text with its bar, and the shared OKAY
 * button; date and text start empty.
 */
namespace Tormalyn.Content;

/// <summary>The popup for news from the publisher.</summary>
static class PopupNewsLayout
{
    /// <summary>
    /// The sunk page is 1180 wide and so ends at x 590. The bar stands at 540 + 26 = 566, between
    /// the scroll view's edge at 560 and that of the page.
    /// </summary>
    const int pageWidth = 1080, pageHeight = 900;

    public static Node Popup => new Popup("popupNews")
    {
        With<PopupNews>(),
        new Window("containerBG", size: (1300, 1480), title: "NEWS")
        {
            new BodyText("labelDate", "", at: (0, 580), size: 48, box: (1000, 60), color: UiColors.Brown),
            new Image("spritePage", "panel_sunk", at: (0, 60), size: (pageWidth + 100, pageHeight + 90)),
            new Scroll("scrollView", at: (0, 60), size: (pageWidth + 40, pageHeight))
            {
                new BodyText("labelDesc", "", at: (0, pageHeight / 2f), size: 58, box: (pageWidth, 0), pivot: Pivot.Top,
                    align: Align.Left, setUp: l => l.AutoHeight = true)
                {
                    // The touch area is on the text itself, so ButtonLink gets the taps that fall
                    // on the words.
                    With<TouchArea>(),
                    With<ButtonLink>(b => b.dontRunPopOnClick = true),
                },
            },
            new ScrollBarTrack("scrollBar", at: (pageWidth / 2f + 26, 60), height: pageHeight),
            NoticeParts.OkayButton(-570),
        },
    };
}
