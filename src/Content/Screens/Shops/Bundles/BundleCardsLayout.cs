/*
 * Builds the two kinds of bundle cards, a large one with six item columns and a small one with
 * four. Both use the same helpers and the same child names, and the attached card component
 * belongs to the size. The item grids start out empty.
 */
namespace Tormalyn.Content;

/// <summary>The cards in the list of bundles. Each card shows everything that its bundle contains.</summary>
static class BundleCardsLayout
{
    const int cardWidth = 1260;
    const int cellSize = 198;
    /// <summary>
    /// PopupBundlesOfferLayout divides both heights by 5 as integers, so they should stay multiples
    /// of 5. Here 560 / 5 = 112, and for the small card 370 / 5 = 74.
    /// </summary>
    public const int LargeHeight = 560;
    public const int SmallHeight = 370;

    /// <summary>
    /// The pivot is at the top, so children are placed downward from the upper edge. The buy button
    /// at -460 is therefore 100 above the bottom of the card.
    /// </summary>
    public static Node LargeCard =>
        new Image("CmpLrgBundleOffer", "popUp_paper_Fancy_purple", size: (cardWidth, LargeHeight), pivot: Pivot.Top)
        {
            new Title("OfferTitle", "", at: (-570, -72), size: 72, box: (880, 90), color: UiColors.Gold, pivot: Pivot.Left),
            ItemGrid(x: -3 * cellSize, y: -245, columns: 6),
            CurrencyAmount("OfferGoldLabel", "OfferGoldSprite", "icon_coin", (-500, -450)),
            CurrencyAmount("OfferEpicLabel", "OfferEpicSprite", "icon_epicCoin", (-180, -450)),
            BuyButton(at: (0, -460)),
            Badge("SavePercentage", "100% OFF", at: (-430, -460), size: (290, 96), UiColors.Green),
            Badge("bestValue", "BEST VALUE", at: (425, -72), size: (330, 96), UiColors.Gold),
            // With this type, buying the bundle sets off fireworks.
            With<CmpLrgBundleOffer>(
                card => card.currentDef = new BundleDef { localType = LocalBundleType.StarterBundle }),
        };

    /// <summary>
    /// The four item columns end at -590 + 4 * 198 = 202. The currency icons begin at 290 - 48 - 39
    /// = 203, so a wider cell or a fifth column would run into them.
    /// </summary>
    public static Node SmallCard =>
        new Image("CmpSmlBundleOffer", "popUp_paper_Fancy", size: (cardWidth, SmallHeight), pivot: Pivot.Top)
        {
            new Title("OfferTitle", "", at: (-570, -64), size: 64, box: (700, 80), color: UiColors.Gold, pivot: Pivot.Left),
            ItemGrid(x: -590, y: -222, columns: 4),
            CurrencyAmount("OfferGoldLabel", "OfferGoldSprite", "icon_coin", (290, -66)),
            CurrencyAmount("OfferEpicLabel", "OfferEpicSprite", "icon_epicCoin", (290, -148)),
            BuyButton(at: (410, -272)),
            With<CmpSmlBundleOffer>(),
        };

    /// <summary>
    /// x is the left edge of the grid and y the center of its first row, so the grid itself starts
    /// half a cell higher. For the large card, six columns reach from -594 to 594, and y is -245 +
    /// 99 = -146.
    /// </summary>
    static Node ItemGrid(float x, int y, int columns) =>
        new("OfferItemGrid", at: (x, y + cellSize / 2f))
        {
            With<Grid>(g =>
            {
                g.CellWidth = cellSize;
                g.CellHeight = cellSize;
                g.Columns = columns;
            }),
        };

    /// <summary>
    /// The text starts at the given position and the icon sits to the left of it, so the position
    /// needs about 90 of free space on its left.
    /// </summary>
    static Node CurrencyAmount(string name, string iconName, string coinIcon, (float X, float Y) at) =>
        new Title(name, "", at, size: 60, box: (280, 76), color: UiColors.Gold, pivot: Pivot.Left)
        {
            new Icon(iconName, coinIcon, at: (-48, 0), size: 78),
        };

    static Node BuyButton((float X, float Y) at) =>
        new Button<ButtonBundleBuy>("OfferBuy", "GET IT", at, size: (380, 136), fontSize: 60, label: "BuyLabel");

    /// <summary>A small label on the card.</summary>
    static Node Badge(string name, string text, (float X, float Y) at, (int Width, int Height) size, Color color) =>
        new Image(name + "BG", "notice", at, size, depth: 1)
        {
            new BodyText(name + "Lbl", text, size: 46, box: (size.Width - 50, 60), color: color, depth: 2),
        };
}
