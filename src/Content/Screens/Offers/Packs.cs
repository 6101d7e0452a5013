/*
 * Builds the sheet of beginner's packs, the large and small card that fill it, the tile for one
 * item, and the popup that explains an item. Sheet doesn't contain any cards: it gives
 * PopupBundlesOffer the card and tile templates, together with the heights to stack them by. It
 * fetches them by resource path, so Offers.Register must have run before Sheet is read. The cards
 * are built from the helpers Things, Money, Take and Badge, whose node names the card components
 * depend on.
 */
namespace Tormalyn.Content;

/// The packs for beginners: a sheet of cards, and a tile for each thing that is in them.
static class Packs
{
    /// <summary>
    /// Card heights should stay multiples of five: 560 / 5 = 112 and 370 / 5 = 74 are exact, but
    /// 372 / 5 would also give 74 and lose two pixels. Six cells of 198 make 1188, which fits the
    /// card width of 1260.
    /// </summary>
    const int width = 1400, cardWidth = 1260, large = 560, small = 370, tile = 250, cell = 198;

    /// The heights that the sheet gets for its cards, in its steps of five pixels.
    const int largeSteps = large / 5, smallSteps = small / 5;

    /// <summary>
    /// The main box is laid out downwards from its top edge, as the background has its pivot there:
    /// y = 0 is the top and -470 the bottom.
    /// </summary>
    public static Node Sheet => new Sheet("popupBundlesOffer")
    {
        With<PopupBundlesOffer>(p =>
        {
            (p.topY, p.cmpLargeAmount, p.cmpSmallAmount) = (-370, largeSteps, smallSteps);
            // The path must be registered and the template's root must carry the component asked
            // for; the exclamation marks only quiet the compiler and check nothing at run time.
            // The same holds for the next two.
            p.lrgBundleOfferPrefab = Resources.Template("UI/Cmps/CmpLrgBundleOffer")!.Get<CmpLrgBundleOffer>()!;
            p.smlBundleOfferPrefab = Resources.Template("UI/Cmps/CmpSmlBundleOffer")!.Get<CmpSmlBundleOffer>()!;
            p.bundleItem = Resources.Template("UI/Cmps/CmpBundleItem")!.Get<CmpBundleItem>()!;
        }),
        new Image("spriteClickShield", "white", size: (1600, 2100), color: Shades.Night, alpha: 0) { With<TouchArea>() },
        new Box("Main")
        {
            new Image("BG", "popUp_frame_epic", size: (width, 470), pivot: Pivot.Top),
            new Image("spriteRibbon", "ribbon_purple", at: (0, -10), size: (1080, 136)),
            new Title("Title", "ADVENTURER'S PACKS", at: (0, -3), size: 76, box: (800, 110), color: Shades.Gold),
            new Icon("buttonMerchant", "merchant", at: (-430, -236), size: 370)
            {
                With<TouchArea>(),
                With<ButtonAskMerchant>(),
                new Icon("spriteHint", "notifybig", at: (130, 110), size: 100) { With<ScaleTween>(t => (t.To, t.Duration, t.Style) = (new(1.2f), 0.4f, Style.PingPong)) },
            },
            new Line("labelDesc", "All a hero needs on the road!\nTake each pack once.", at: (170, -235), size: 58, box: (820, 200), align: Align.Center),
            new CloseButton(at: (width / 2 - 30, -30)),
        },
    };

    /// <summary>
    /// With the pivot at the top, y runs from 0 down to -560. The grid starts at -3 * 198 = -594,
    /// so its six columns end at 594 and stand centred on the card. The button at -460 reaches down
    /// to -528, which leaves 32 below it.
    /// </summary>
    public static Node LargeCard => new Image("CmpLrgBundleOffer", "popUp_paper_Fancy_purple", size: (cardWidth, large), pivot: Pivot.Top)
    {
        new Title("OfferTitle", "", at: (-570, -72), size: 72, box: (880, 90), color: Shades.Gold, pivot: Pivot.Left),
        Things(x: -3 * cell, y: -245, columns: 6),
        Money("OfferGoldLabel", "OfferGoldSprite", "icon_coin", (-500, -450)),
        Money("OfferEpicLabel", "OfferEpicSprite", "icon_epicCoin", (-180, -450)),
        Take(at: (0, -460)),
        Badge("SavePercentage", "100% OFF", at: (-430, -460), size: (290, 96), Shades.Green),
        Badge("bestValue", "BEST VALUE", at: (425, -72), size: (330, 96), Shades.Gold),
        // Who takes the best pack sees fireworks.
        With<CmpLrgBundleOffer>(card => card.currentDef = new BundleDef { localType = LocalBundleType.StarterBundle }),
    };

    /// <summary>
    /// Four columns from -590 end at -590 + 792 = 202. The coins to the right begin at 290 - 48 -
    /// 39 = 203, so a fifth column, or wider cells, would run into them and into the button below.
    /// </summary>
    public static Node SmallCard => new Image("CmpSmlBundleOffer", "popUp_paper_Fancy", size: (cardWidth, small), pivot: Pivot.Top)
    {
        new Title("OfferTitle", "", at: (-570, -64), size: 64, box: (700, 80), color: Shades.Gold, pivot: Pivot.Left),
        Things(x: -590, y: -222, columns: 4),
        Money("OfferGoldLabel", "OfferGoldSprite", "icon_coin", (290, -66)),
        Money("OfferEpicLabel", "OfferEpicSprite", "icon_epicCoin", (290, -148)),
        Take(at: (410, -272)),
        With<CmpSmlBundleOffer>(),
    };

    /// <summary>
    /// The y passed in is the middle of the first row, and half a cell is added to reach its top
    /// edge: -245 + 99 = -146 on the large card. The grid is empty until tiles are added.
    /// </summary>
    static Node Things(float x, int y, int columns) => new("OfferItemGrid", at: (x, y + cell / 2f)) { With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns) = (cell, cell, columns)) };

    /// <summary>
    /// The label grows to the right from its position and the icon hangs on it 48 to the left. With
    /// a half width of 39 the icon leaves 9 before the first digit.
    /// </summary>
    static Node Money(string name, string icon, string coin, (float X, float Y) at) => new Title(name, "", at, size: 60, box: (280, 76), color: Shades.Gold, pivot: Pivot.Left)
    {
        new Icon(icon, coin, at: (-48, 0), size: 78),
    };

    /// <summary>
    /// Both cards use the names "OfferBuy" and "BuyLabel", so code for either card can find the
    /// button in the same way.
    /// </summary>
    static Node Take((float X, float Y) at) => new Button<ButtonBundleBuy>("OfferBuy", "GET IT", at, size: (380, 136), letters: 60, label: "BuyLabel");

    /// <summary>
    /// One name makes two nodes: "bestValue" becomes the plate "bestValueBG" and its text
    /// "bestValueLbl". The text's box is 50 narrower than the plate, and its depth of 2 keeps it in
    /// front of the plate at 1.
    /// </summary>
    static Node Badge(string name, string text, (float X, float Y) at, (int Width, int Height) size, Color color) => new Image(name + "BG", "notice", at, size, depth: 1)
    {
        new Line(name + "Lbl", text, size: 46, box: (size.Width - 50, 60), color: color, depth: 2),
    };

    /// <summary>
    /// The item's icon is the root at depth 1, the frame behind it names no depth, and the texts
    /// are in front at 2. The texts start empty, so the component decides which of them show
    /// anything. The coin hangs on BotAmount but is drawn at the top of the tile: -86 + 168 = 82,
    /// close to TopCost at 86. Moving BotAmount therefore moves the coin.
    /// </summary>
    public static Node Tile => new Icon("CmpBundleItem", "", size: 176, depth: 1)
    {
        With<TouchArea>(),
        With<ButtonOvi>(b => b.hasOver = false),
        With<CmpBundleItem>(),
        new Image("BG", "frame_gear", size: (tile, tile)),
        new Title("Amount", "", at: (106, -80), size: 66, pivot: Pivot.Right, depth: 2),
        new Title("TopCost", "", at: (0, 86), size: 44, depth: 2),
        new Title("BotDesc", "", at: (0, -66), size: 50, box: (236, 116), align: Align.Center, depth: 2),
        new Title("BotAmount", "", at: (0, -86), size: 60, box: (236, 70), color: Shades.Gold, depth: 2) { new Icon("botAmountIcon", "icon_coin", at: (-84, 168), size: 80, depth: 2) },
    };

    /// What one of the things is.
    public static Node Info => new Popup("popupBundleInfo")
    {
        With<PopupBundleInfo>(),
        new Window("container", size: (1180, 1180))
        {
            new Image("spriteRibbon", "ribbon", at: (0, 580), size: (1000, 136)),
            new Title("labelItemName", "", at: (0, 587), size: 72, box: (680, 100), color: Shades.Gold),
            new Box("parentItem")
            {
                new Image("spriteRays", "fxRays", at: (0, 240), size: (560, 560), color: Shades.Gold, alpha: 0.6f) { Showcase.Turning() },
                new Image("spriteItemBorder", "frame_gear", at: (0, 240), size: (370, 370))
                {
                    new Icon("spriteItem", "", size: 270),
                    new Title("labelAmount", "", at: (160, -125), size: 84, pivot: Pivot.Right),
                },
                new Line("labelAccessoryDesc", "", at: (0, -160), size: 56, box: (1000, 350), align: Align.Center),
            },
            new Button<ButtonClosePopup>("buttonClose", "OKAY", at: (0, -450), size: (480, 150), set: b => b.hasAutoBackout = true),
        },
    };
}
