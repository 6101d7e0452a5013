/*
 * Builds the gallery from two sibling parts: Main, with the details of one game above a grid of
 * games, and PrizesWindow, a layer of its own with a scrolling grid of prizes. Both grids are
 * empty in this tree, and PopupMiniGames on the root receives GameTile and PrizeTile as prefabs.
 * The buttons and tiles all use ButtonOvi, so they differ by node name and not by component type.
 */
namespace Tormalyn.Content;

/// <summary>The mini-game gallery, with a second window that lists all possible prizes.</summary>
static class PopupMiniGamesLayout
{
    /// <summary>
    /// Cells, frames and icons are computed from these sizes, but the column counts are not. Six
    /// prize cells of 180 + 18 = 198 take 1188 of the scroll area's 1190 units, so larger prize
    /// tiles need fewer columns.
    /// </summary>
    const int gameTileSize = 285, prizeTileSize = 180;

    /// <summary>
    /// The four conditions form two columns and two rows. Their x is -45 or 385, which is centred
    /// on the description at 170, and their y is 440 or 350.
    /// </summary>
    public static Node Popup => new Popup("popupMiniGames")
    {
        With<PopupMiniGames>(p =>
        {
            p.cmpGameModePrefab = GameTile;
            p.cmpPrizeItemPrefab = PrizeTile;
        }),
        new Box("Main")
        {
            new Window("board", size: (1430, 1800)),
            new Image("spriteHeader", "popUpHeader_miniGame", at: (0, 890), size: (1000, 210), setUp: p => p.KeepsAspectRatio = true),
            new Title("GameTitle", "", at: (0, 898), size: 76, box: (550, 110), color: UiColors.Gold),
            new Image("Desc_Dim", "panel_sunk", at: (0, 510), size: (1290, 560)),
            new Icon("GameIcon", "", at: (-430, 510), size: 330),
            new BodyText("Desc", "", at: (170, 640), size: 50, box: (860, 230), align: Align.Center),
            Each(Enumerable.Range(0, 4).Select(i =>
                new BodyText("Condition_" + i, "", at: (i % 2 * 430 - 45, 440 - i / 2 * 90), size: 42, box: (410, 60), color: UiColors.Red))),
            new BodyText("labelBest", "Best score:", at: (150, 270), size: 50, color: UiColors.Brown, pivot: Pivot.Right),
            new BodyText("BestAmount", "", at: (180, 270), size: 56, box: (400, 70), pivot: Pivot.Left),
            new Node("GameModes")
            {
                new("GameModesGrid", at: (0, -200))
                {
                    With<Grid>(g =>
                    {
                        // Four cells of 285 + 38 = 323 take 1292 units and fit the window's 1430.
                        // The gap of 38 also has to hold the Selected frame, which sticks out 12
                        // units on each side of a tile.
                        g.CellWidth = gameTileSize + 38;
                        g.CellHeight = gameTileSize + 50;
                        g.Columns = 4;
                        g.Pivot = Pivot.Center;
                    }),
                },
            },
            new Button<ButtonOvi>("Prizes", "PRIZES", at: (-450, -740), size: (370, 170), sprite: "buttonMainGame_purple"),
            new Button<ButtonOvi>("Play", "", at: (15, -740), size: (520, 190), label: "caption")
            {
                new Title("labelPlay", "PLAY", at: (-80, 8), size: 76),
                new Icon("Play_Ticket", "icon_challengeTickets", at: (100, 8), size: 90),
                new Title("Play_label", "", at: (195, 8), size: 76, box: (80, 100)),
                new Icon("Play_Lock", "icon_lock", at: (-250, 80), size: 100, alpha: 0),
            },
            new Button<ButtonOvi>("Leaderboard", "RANKS", at: (470, -740), size: (350, 170), sprite: "button_game_blue"),
            new RoundButton<ButtonOvi>("Close", "×", at: (680, 870), sprite: "buttonRed_round"),
        },
        new Node("PrizesWindow")
        {
            With<Layer>(),

            // This backdrop must not be wider than the distance that the window slides. Otherwise, the edge of the
            // backdrop would be visible while the window waits outside the screen.
            new Image("veil2", "white", size: (1460, 2100), color: UiColors.Backdrop) { With<TouchArea>() },
            new Window("board2", size: (1400, 1700), title: "PRIZES", ribbon: "ribbon_purple"),
            new Tile("PrizesFrame", "", at: (-480, 530), size: 300, iconName: "PrizesIcon"),
            new BodyText("PrizesName", "", at: (-290, 610), size: 66, box: (920, 84), pivot: Pivot.Left),
            new BodyText("PrizesDesc", "", at: (-290, 480), size: 46, box: (920, 150), color: UiColors.Brown, pivot: Pivot.Left),
            new Scroll("PrizesScrollView", at: (-25, -130), size: (1190, 920))
            {
                new("PrizesGrid", at: (0, 460))
                {
                    With<Grid>(g =>
                    {
                        g.CellWidth = prizeTileSize + 18;
                        g.CellHeight = prizeTileSize + 18;
                        g.Columns = 6;
                        // The grid node sits at the upper edge of the scroll area, 920 / 2 = 460
                        // above its centre, so with this pivot the rows extend downwards from
                        // there.
                        g.Pivot = Pivot.Top;
                    }),
                },
            },
            new ScrollBarTrack("scrollBar", at: (620, -130), height: 920),
            new Button<ButtonOvi>("PrizeWindowClose", "OKAY", at: (0, -710), size: (460, 150)),
        },
    };

    /// <summary>
    /// The depth of -1 puts the Selected frame behind the tile, so that its rim shows around the
    /// edge. The icon size has to multiply before it divides: 285 * 3 / 4 is 213 in integers, but 3
    /// / 4 on its own would be 0.
    /// </summary>
    static Node GameTile => new Image("cmpGameMode", "frame_petIcon", size: (gameTileSize, gameTileSize))
    {
        With<TouchArea>(),
        With<ButtonOvi>(),
        new Image("Selected", "frame_petIcon_selected", size: (gameTileSize + 24, gameTileSize + 24), depth: -1, active: false),
        new Icon("Icon", "", size: gameTileSize * 3 / 4),
        new Icon("Lock", "icon_lock", at: (85, -80), size: 100),
    };

    static Node PrizeTile => new Image("cmpPrizeItem", "frame_gear", size: (prizeTileSize, prizeTileSize))
    {
        With<TouchArea>(),
        With<ButtonOvi>(),
        new Icon("Icon", "", size: prizeTileSize * 3 / 4),
    };
}
