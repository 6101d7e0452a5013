/*
 * Builds the merchant's popups: a plain message, and two offers of three items each. Offer and
 * OfferII pass their differences to Show, which makes the common tree and puts the matching
 * BundleOffer component on its root. Show takes the item slots from Thing, and its callers make
 * the coin amounts with Money. Story, title and amounts start empty, and the nodes with a
 * Typewriter are meant for text that is set later.
 */
namespace Tormalyn.Content;

/// The merchant, with his wares on his back and a scroll before him.
static class Storyteller
{
    /// <summary>
    /// The paper spans -700 to 0 and the merchant's picture -120 to 780, so the paper overlaps his
    /// lower end.
    /// </summary>
    public static Node Squire => new Popup("popupSquire")
    {
        With<PopupSquire>(),
        new Icon("Merchant", "merchant", at: (-60, 330), size: 900),
        new Image("SlideOutStory", "popUp_paper_Fancy", at: (0, -350), size: (1340, 700))
        {
            new Line("Story", "", at: (0, 90), size: 76, box: (1140, 400), align: Align.Center) { With<Typewriter>() },
            new Button<ButtonOvi>("Close", "OKAY", at: (0, -240), size: (460, 150), letters: 68),
        },
    };

    /// <summary>
    /// The ribbon and title are placed from half the height, so they stay at the board's top edge
    /// if it changes. The close button in Show is a fixed number and doesn't follow.
    /// </summary>
    const int board = 1340, boardHeight = 1120;

    /// <summary>
    /// With a single currency the icon and label sit near the middle, and the empty list means no
    /// banner.
    /// </summary>
    public static Node Offer => Show<PopupBundleOffer>("popupBundleOffer", "And no more adverts, for good!", [Money("CurrencyLabel", "CurrencySprite", "icon_coin", x: -130)], []);

    /// <summary>
    /// The second currency needs names of its own, ending in 2, or a lookup by name couldn't tell
    /// the two apart.
    /// </summary>
    public static Node OfferII => Show<PopupBundleOfferII>("popupBundleOfferII", "Just one for each hero!",
        [Money("CurrencyLabel", "CurrencySprite", "icon_coin", x: -420), Money("CurrencyLabel2", "CurrencySprite2", "tabiconEpic_active", x: 190)],
        [new Image("Over20Value", "notice", at: (310, 715), size: (620, 110)) { new Line("labelValue", "", size: 54, box: (540, 70), color: Shades.Gold) }]);

    /// <summary>
    /// T picks the component, and the arrays are inserted with Each, so an empty one adds nothing.
    /// The offer box is at y -195 and its board is 1120 high, which puts the top edge at -195 + 560
    /// = 365, the height of the close button. That button is a child of the popup, so it doesn't
    /// move with slideOutOffer.
    /// </summary>
    static Node Show<T>(string name, string bonus, Node[] money, Node[] banner) where T : BundleOffer, new() => new Popup(name)
    {
        With<T>(),
        new Box("containerBG")
        {
            new Icon("Merchant", "merchant", at: (-330, 675), size: 640),
            new Image("slideOutStory", "popUp_paper_Fancy", at: (0, 90), size: (board, 560))
            {
                new Line("labelStory", "", size: 84, box: (1140, 420), align: Align.Center) { With<Typewriter>() },
            },
            new Box("slideOutOffer", at: (0, -195))
            {
                new Window("Scroll", size: (board, boardHeight))
                {
                    // 1120 / 2 - 10 = 550, just below the board's edge at 560, so the ribbon lies
                    // across it.
                    new Image("spriteRibbon", "ribbon_purple", at: (0, boardHeight / 2 - 10), size: (1120, 140)),
                    new Title("labelOfferTitle", "", at: (0, boardHeight / 2 - 2), size: 76, box: (790, 110), color: Shades.Gold) { With<Typewriter>() },
                },
                new Box("Offer")
                {
                    Each(banner),
                    new Box("ContentContainer")
                    {
                        Thing("Item1", -390), Thing("Item2", 0), Thing("Item3", 390),
                        Each(money),
                        new Line("labelBonusText", bonus, at: (0, -225), size: 56, box: (1100, 76)),
                    },
                    new Button<ButtonBundleBuy>("buttonBuy", "GET IT", at: (0, -395), size: (560, 170), letters: 80, label: "labelButton"),
                },
            },
        },
        new CloseButton(at: (640, 365)),
    };

    /// <summary>
    /// Callers pass x = -390, 0 and 390, which leaves 50 between frames of 340. The icon at depth 1
    /// is in front of its frame, and the amount at depth 2 is in front of both.
    /// </summary>
    static Node Thing(string name, int x) => new Icon(name, "", at: (x, 235), size: 240, depth: 1)
    {
        With<TouchArea>(),
        With<ButtonOvi>(b => b.hasOver = false),
        new Image("frame", "frame_gear", size: (340, 340)),
        new Title("labelAmount", "", at: (145, -112), size: 84, pivot: Pivot.Right, depth: 2),
    };

    /// <summary>
    /// Here x is the left end of the text. The icon is centred 76 before it and is 116 wide, which
    /// leaves 18 between them.
    /// </summary>
    static Node Money(string name, string icon, string coin, int x) => new Title(name, "", at: (x, -65), size: 92, color: Shades.Gold, pivot: Pivot.Left) { new Icon(icon, coin, at: (-76, 0), size: 116) };
}
