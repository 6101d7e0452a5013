/*
 * Builds the node trees of two popups, the achievements with their scrolling list and the records
 * with two columns of text, plus the row for a single achievement. The list starts with an empty
 * grid, and rows come from the separate Achievement property. The nodes take their window and
 * close button from Books, except in the records popup, which is smaller and brings its own.
 */
namespace Tormalyn.Content;

/// Achievements, and all that was ever counted.
static class DeedBook
{
    /// <summary>
    /// The list spans y -890 to 670, inside the board, which reaches from -960 to 900.
    /// </summary>
    const int listHeight = 1560, listAt = -110, rowWidth = 1236, rowHeight = 210;

    /// <summary>
    /// The grid node sits at the upper left corner of the scroll area, (-618, 780) from its centre.
    /// A cell is 12 higher than a row, which leaves the gap between rows.
    /// </summary>
    public static Node Achievements => new Popup("popupAchievements")
    {
        With<PopupAchievements>(),
        Books.Board("DEEDS"),
        new Line("labelCompleted", "", at: (0, 740), size: 60, box: (900, 80)),
        new Image("spriteListBG", "panel_sunk", at: (0, listAt), size: (Books.Inner, listHeight + 32)),
        new Scroll("containerStats", at: (-24, listAt), size: (rowWidth, listHeight))
        {
            new Node("panelGrid", at: (-rowWidth / 2, listHeight / 2)) { With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns) = (rowWidth, rowHeight + 12, 1)) },
        },
        new Track("scrollBar", at: (622, listAt), height: listHeight - 20),
        Books.Close,
    };

    /// <summary>
    /// The reward label covers x -400 to 580 on the same line as the progress bar and
    /// "labelReward?", so they would overlap if shown together.
    /// </summary>
    public static Node Achievement => new Row("cmpAchievement", default, (rowWidth, rowHeight))
    {
        With<CmpAchievement>(),
        new Image("spriteBGGold", "row_active", size: (rowWidth, rowHeight)),
        new Image("frame", "panel_sunk", at: (-510, 0), size: (166, 160)),
        new Icon("spriteIcon", "", at: (-510, 0), size: 130),
        new Line("labelDesc", "", at: (-400, 42), size: 54, box: (980, 70), pivot: Pivot.Left),
        new Image("spriteBar", "bar_frame", at: (-90, -42), size: (620, 66))
        {
            new Image("spriteProgress", "bar_fill_experience", size: (592, 40)),
            new Title("labelProgress", "", size: 40),
        },
        new Line("labelReward?", "REWARD: ???", at: (580, -42), size: 46, color: Shades.Brown, pivot: Pivot.Right),
        new Line("labelReward", "", at: (-400, -42), size: 50, box: (980, 66), color: Shades.Blue, pivot: Pivot.Left),
    };

    /// The lines of a label are six fifths of its letters apart.
    const int letters = 65, line = letters * 6 / 5, lines = 17;

    /// <summary>
    /// A line is 65 * 6 / 5 = 78 high; the multiplication must come first, as 6 / 5 alone is 1 in
    /// integers. Names and values share size and top edge, so line n of one faces line n of the
    /// other.
    /// </summary>
    public static Node Stats => new Popup("popupStats")
    {
        With<PopupStats>(),
        new Window("containerBG", (1280, 1800), "RECORDS", ribbon: "ribbon_blue"),
        new Box("containerStats", at: (0, 755))
        {
            // Every other line lies on a stripe.
            Each(Enumerable.Range(0, lines).Where(i => i % 2 == 0).Select(i => new Image("stripe", "panel_sunk", at: (0, -(i + 0.5f) * line), size: (1130, line + 4)))),
            new Text("labelStatsOverall", "", at: (-530, 0), size: letters, color: Shades.Night, pivot: Pivot.TopLeft),
            new Text("labelStatsOverallValues", "", at: (530, 0), size: letters, color: Shades.Blue, pivot: Pivot.TopRight),
        },
        new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", at: (0, -735), size: (500, 140)),
        new CloseButton(at: (575, 880)),
    };
}
