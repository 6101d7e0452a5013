/*
 * Builds the achievements popup and, separately, the row for one achievement. The popup holds an
 * empty grid inside a scroll area, and the rows have to be added to it once the achievements are
 * known. Both parts share the row size, so the grid cells and the rows stay in step.
 */
namespace Tormalyn.Content;

/// <summary>The list of achievements, with the progress and reward of each.</summary>
static class PopupAchievementsLayout
{
    /// <summary>
    /// With a row step of 222, about seven rows are visible at once in a height of 1560.
    /// </summary>
    const int listHeight = 1560, listY = -110, rowWidth = 1236, rowHeight = 210;

    /// <summary>
    /// The scroll area is shifted 24 to the left and ends at x 594, which leaves room for the
    /// scroll bar at 622.
    /// </summary>
    public static Node Popup => new Popup("popupAchievements")
    {
        With<PopupAchievements>(),
        LargePopup.TitledWindow("ACHIEVEMENTS"),
        new BodyText("labelCompleted", "", at: (0, 740), size: 60, box: (900, 80)),
        new Image("spriteListBG", "panel_sunk", at: (0, listY), size: (LargePopup.InnerWidth, listHeight + 32)),
        new Scroll("containerStats", at: (-24, listY), size: (rowWidth, listHeight))
        {
            new Node("panelGrid", at: (-rowWidth / 2, listHeight / 2))
            {
                With<Grid>(g =>
                {
                    g.CellWidth = rowWidth;
                    // The extra 12 is the gap between rows, since the row itself is only rowHeight
                    // high.
                    g.CellHeight = rowHeight + 12;
                    g.Columns = 1;
                }),
            },
        },
        new ScrollBarTrack("scrollBar", at: (622, listY), height: listHeight - 20),
        LargePopup.CloseButton,
    };

    /// <summary>
    /// The fill is 592 wide in a frame of 620, which leaves a margin of 14 at both ends.
    /// </summary>
    public static Node Achievement => new Row("cmpAchievement", default, (rowWidth, rowHeight))
    {
        With<CmpAchievement>(),
        new Image("spriteBGGold", "row_active", size: (rowWidth, rowHeight)),
        new Image("frame", "panel_sunk", at: (-510, 0), size: (166, 160)),
        new Icon("spriteIcon", "", at: (-510, 0), size: 130),
        new BodyText("labelDesc", "", at: (-400, 42), size: 54, box: (980, 70), pivot: Pivot.Left),
        new Image("spriteBar", "bar_frame", at: (-90, -42), size: (620, 66))
        {
            new Image("spriteProgress", "bar_fill_experience", size: (592, 40)),
            new Title("labelProgress", "", size: 40),
        },
        new BodyText("labelReward?", "REWARD: ???", at: (580, -42), size: 46, color: UiColors.Brown,
            pivot: Pivot.Right),
        new BodyText("labelReward", "", at: (-400, -42), size: 50, box: (980, 66), color: UiColors.Blue,
            pivot: Pivot.Left),
    };
}
