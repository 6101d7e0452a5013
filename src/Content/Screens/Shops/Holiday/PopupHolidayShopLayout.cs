/*
 * Builds the popup of the holiday shop as one tree under "Main", with PopupHolidayShop on its
 * root. Presents and the currency counter stand above the window; inside it, Legend and the shelf
 * share the upper half and Info fills the lower. The "Grid" node starts without cells, and most
 * texts and item icons start empty. Close, Buy, Equip and Upgrade are plain ButtonOvi nodes, so
 * the layout gives them a look and a name but no action of their own.
 */
namespace Tormalyn.Content;

/// <summary>
/// The shop of the winter event: the legendary sword on the left, the other items on the right, and the details of the
/// selected item below.
/// </summary>
static class PopupHolidayShopLayout
{
    const int width = 1440;
    const int height = 1570;
    /// <summary>
    /// The window runs from y 710 down to -860. Its upper edge passes behind the middle of the
    /// ribbon, which is 140 high around y 700, so the two have to move together.
    /// </summary>
    const int centerY = -75;
    /// <summary>
    /// Cell size and column count also set the size of the shelf and the corner of the grid. With
    /// 204 and 4 the shelf is 876 by 482, as high as the Legend card beside it.
    /// </summary>
    const int cellSize = 204;
    const int columns = 4;
    /// <summary>
    /// Each index needs its own sprite, here icon_GiftPiece_0 to icon_GiftPiece_4. The last present
    /// is centred at x -10; a sixth would be at 150 and reach the currency icon, which begins at
    /// 205.
    /// </summary>
    const int presentCount = 5;

    /// <summary>
    /// Some nodes share a place on purpose and need to be shown in turn. Buy covers x -100 to 520
    /// and so overlaps both Equip and Upgrade, which fit side by side; on the Legend card,
    /// labelLegend and ItemProgress are both at y -166.
    /// </summary>
    public static Node Popup => new Popup("popupHolidayShop", backdrop: UiColors.DenseBackdrop)
    {
        With<PopupHolidayShop>(),
        new Box("Main")
        {
            Each(Enumerable.Range(0, presentCount).Select(Present)),
            CurrencyDisplay.Create(410, 900, width: 330),
            new Window("board", size: (width, height), at: (0, centerY)),
            new Image("spriteRibbon", "ribbon", at: (0, 700), size: (1120, 140)),
            new Title("GameTitle", "", at: (0, 708), size: 80, box: (790, 110), color: UiColors.Gold),
            new BodyText("TimeLeft", "", at: (0, 580), size: 50, box: (1220, 64)),
            Legend,
            new Image("spriteShelf", "panel_dark", at: (210, 285), size: (columns * cellSize + 60, 2 * cellSize + 74)),
            new("Grid", at: (210 - columns * cellSize / 2f, 285 + cellSize))
            {
                With<Grid>(g =>
                {
                    // The grid starts at (-198, 489), the upper left corner of a block of four by
                    // two cells centred on the shelf. The shelf is sized for two rows, so a ninth
                    // item would run over its lower edge.
                    g.CellWidth = cellSize;
                    g.CellHeight = cellSize;
                    g.Columns = columns;
                }),
            },
            Info,
            new RoundButton<ButtonOvi>("Close", "×", at: (690, 900), sprite: "buttonRed_round"),
        },
    };

    /// <summary>A gift that decorates the top of the shop.</summary>
    static Node Present(int index) =>
        new Icon("spritePresent" + index, "icon_GiftPiece_" + index, at: (-650 + index * 160, 890 + index % 2 * 14),
            size: 136, angle: index % 2 * 16 - 8);

    /// <summary>The card with the legendary sword.</summary>
    static Node Legend => new Image("Legend", "popUp_paper_Fancy_purple", at: (-455, 285), size: (400, 482))
    {
        new Image("LegItemFrame", "frame_pet_action", at: (0, 62), size: (300, 300)),
        new Image("spriteRays", "fxRays", at: (0, 62), size: (270, 270), color: UiColors.Gold, alpha: 0.7f)
        {
            Showcase.ContinuousRotation(),
        },
        new Icon("LegItemIcon", "", at: (0, 62), size: 220),
        new Title("LegItemDesc2", "", at: (0, -60), size: 58, color: UiColors.Gold, depth: 1),
        new Image("LegItemButton", "", size: (400, 482))
        {
            With<TouchArea>(),
            With<ButtonOvi>(b => b.popParentOnClick = true),
        },
        new Title("labelLegend", "LEGEND", at: (0, -166), size: 60, color: UiColors.Gold),
        new ProgressBar("ItemProgress", "gold", at: (0, -166), size: (350, 84), fillName: "ItemProgressFill")
        {
            new Title("ItemProgressVal", "", at: (0, 2), size: 50, depth: 1),
        },
    };

    /// <summary>The details of the selected item.</summary>
    static Node Info => new Image("Info", "panel_dark", at: (0, -405), size: (1330, 790))
    {
        Showcase.Create(-430, 115, width: 420, height: 460),
        new Icon("spriteItem", "", at: (-430, 115), size: 320),
        new Icon("spriteIconType", "icon_smallSword", at: (-150, 316), size: 92),
        new BodyText("ItemTitle", "", at: (-85, 318), size: 76, box: (700, 96), pivot: Pivot.Left),
        new BodyText("LegItemDesc", "", at: (-190, 250), size: 56, box: (800, 320), color: Color.White, pivot: Pivot.TopLeft),
        new Box("ItemStats", at: (-80, 60))
        {
            new BodyText("labelMiniDesc", "", at: (300, 140), size: 48, box: (810, 130), color: Color.White, align: Align.Left),
            Each(Enumerable.Range(0, 3).Select(GearStatsLayout.StatRow)),
            Each(Enumerable.Range(0, 3).Select(GearStatsLayout.SpecialRow)),
            new BodyText("labelNext", "", at: (-105, -124), size: 44, box: (810, 58), pivot: Pivot.Left),
        },
        new CostButton<ButtonOvi>("Buy", "icon_epicCoin", at: (210, -264), size: (620, 170), caption: "BUY",
            sprite: "buttonMainGame_purple", label: "Buy_label"),
        new Button<ButtonOvi>("Equip", "EQUIP", at: (430, -264), size: (400, 170), sprite: "button_game_blue",
            fontSize: 70, label: "Equip_label"),
        new Button<ButtonOvi>("Upgrade", "UPGRADE", at: (-30, -264), size: (460, 170), sprite: "buttonFancy",
            fontSize: 70, label: "Upgrade_label"),
    };
}
