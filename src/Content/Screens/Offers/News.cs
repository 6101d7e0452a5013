/*
 * Builds four popups: a page of news, the current sale, a promo, and an invitation to follow
 * another game. Showpiece gives the sale and the promo their icon on turning rays, and Okay gives
 * the news and the promo their closing button. Texts and icons written as "" are slots, to be
 * filled by name once the tree exists. The properties keep no state; reading one builds a new
 * tree.
 */
namespace Tormalyn.Content;

/// What the makers have to say: news, sales, special days, and their other games.
static class News
{
    /// <summary>
    /// These give the size of the text area. The page image adds 100 and 90 around it and the
    /// scroll view adds 40 in width, so a change here resizes all of them together.
    /// </summary>
    const int page = 1080, pageHeight = 900;

    /// <summary>
    /// The text hangs by its top from y = 900 / 2 = 450, the upper edge of the scroll view, and its
    /// box has height 0 because Grows lets the text set it. With another pivot a long text would
    /// not start at the top. The bar stands at 540 + 66 = 606, between the page's edge at 590 and
    /// the window's at 650.
    /// </summary>
    public static Node Paper => new Popup("popupNews")
    {
        With<PopupNews>(),
        new Window("containerBG", size: (1300, 1480), title: "NEWS")
        {
            new Line("labelDate", "", at: (0, 580), size: 48, box: (1000, 60), color: Shades.Brown),
            new Image("spritePage", "panel_sunk", at: (0, 60), size: (page + 100, pageHeight + 90)),
            new Scroll("scrollView", at: (0, 60), size: (page + 40, pageHeight))
            {
                new Line("labelDesc", "", at: (0, pageHeight / 2f), size: 58, box: (page, 0), pivot: Pivot.Top, align: Align.Left, set: l => l.Grows = true)
                {
                    // These two sit on the text, not on the scroll view, so a tap has to hit the
                    // text to reach ButtonLink.
                    With<TouchArea>(),
                    With<ButtonLink>(b => b.dontRunPopOnClick = true),
                },
            },
            new Track("scrollBar", at: (page / 2f + 66, 60), height: pageHeight),
            Okay(-570),
        },
    };

    /// <summary>
    /// The description's box of 800 by 160 fits the plate of 900 by 190 at the same centre, so a
    /// longer text needs a larger plate as well. This popup has its own OKAY button, without the
    /// hasAutoBackout that Okay sets, and a close button beside the window.
    /// </summary>
    public static Node Sale => new Popup("popupSaleActive")
    {
        With<PopupSaleActive>(),
        new Window("containerBG", size: (1240, 1320), frame: "popUp_frame_epic")
        {
            new Image("spriteRibbon", "ribbon_purple", at: (0, 650), size: (860, 140)),
            new Title("labelSale", "SALE!", at: (0, 658), size: 96, color: Shades.Gold),
            Showpiece("spriteIcon", "icon_shop_gold04", y: 300),
            new Line("labelTitle", "", at: (0, -10), size: 76, box: (1060, 180), align: Align.Center),
            new Image("spritePlate", "notice", at: (0, -210), size: (900, 190)),
            new Line("labelDesc", "", at: (0, -210), size: 62, box: (800, 160), color: Shades.Cream, align: Align.Center),
            new Button<ButtonClosePopup>("buttonOkay", "OKAY", at: (0, -460), size: (680, 180), look: "buttonFancy", letters: 76),
        },
        new CloseButton(at: (590, 630)),
    };

    /// <summary>
    /// The banner icon is passed as "", so only the rays have a picture until one is set on
    /// "spriteBanner".
    /// </summary>
    public static Node Promo => new Popup("popupPromo")
    {
        With<PopupPromo>(),
        new Window("containerBG", size: (1240, 1300))
        {
            new Image("spriteRibbon", "ribbon_blue", at: (0, 640), size: (1080, 140)),
            new Title("labelName", "", at: (0, 648), size: 84, box: (750, 110), color: Shades.Gold),
            Showpiece("spriteBanner", "", y: 285),
            new Line("labelDesc", "", at: (0, -70), size: 64, box: (1040, 240), align: Align.Center),
            new Image("spritePlate", "notice", at: (0, -280), size: (800, 120)),
            new Line("labelTime", "", at: (0, -280), size: 60, box: (700, 80), color: Shades.Cream),
            Okay(-480),
        },
    };

    /// <summary>
    /// The coin ends at -110 + 60 = -50 and the amount starts at -30, growing to the right within
    /// 210. So it stops at 180, inside the plate's edge at 215.
    /// </summary>
    public static Node OtherGame => new Popup("popupGamePromo")
    {
        With<PopupGamePromo>(),
        new Window("Main", size: (1300, 1700), frame: "popUp_frame_epic")
        {
            new Image("spriteRays", "fxRays", at: (0, 290), size: (1000, 1000), color: Shades.Gold, alpha: 0.5f) { Showcase.Turning() },
            new Image("spriteRibbon", "ribbon_purple", at: (0, 840), size: (1100, 140)),
            new Title("labelTitle", "OUR OTHER GAME", at: (0, 848), size: 78, box: (770, 110), color: Shades.Gold),
            new Icon("gameBG", "", at: (0, 300), box: (640, 900)),
            new Line("labelDesc", "Follow it, and this is yours:", at: (0, -225), size: 60, box: (1100, 76)),
            new Image("spritePlate", "notice", at: (0, -345), size: (430, 130)),
            new Icon("spriteCoin", "icon_epicCoin", at: (-110, -345), size: 120),
            new Title("amountLabel", "", at: (-30, -342), size: 84, box: (210, 100), color: Shades.Gold, pivot: Pivot.Left),
            new Button<ButtonOvi>("followButton", "FOLLOW", at: (0, -530), size: (700, 190), look: "buttonFancy", letters: 92),
            new Button<ButtonOvi>("noThanksButton", "NO THANKS", at: (0, -725), size: (460, 130), look: "buttonRed", letters: 54),
            new RoundButton<ButtonOvi>("closeButton", "×", at: (620, 830), look: "buttonRed_round"),
        },
    };

    /// <summary>
    /// The name is a parameter because the popups look for their icon under different names,
    /// "spriteIcon" and "spriteBanner". The rays are called "spriteRays" in both.
    /// </summary>
    static Node Showpiece(string name, string icon, int y) => Node.Each(
    [
        new Image("spriteRays", "fxRays", at: (0, y), size: (620, 620), color: Shades.Gold, alpha: 0.8f) { Showcase.Turning() },
        new Icon(name, icon, at: (0, y), size: 380),
    ]);

    /// <summary>
    /// Only the height varies, so the button keeps the name "buttonClose" wherever it is used.
    /// </summary>
    static Node Okay(int y) => new Button<ButtonClosePopup>("buttonClose", "OKAY", at: (0, y), size: (520, 160), letters: 72, set: b => b.hasAutoBackout = true);
}
