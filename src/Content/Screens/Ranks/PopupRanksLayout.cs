/*
 * Builds the node tree of the ranks popup, with a header, one row per rank and two notes at the
 * bottom. Labels that depend on the mode or the runs start out empty, and PopupRanks fills them by
 * their names.
 */
namespace Tormalyn.Content;

/// <summary>The popup that lists the best runs.</summary>
static class PopupRanksLayout
{
    /// <summary>
    /// The rows go down from 430 in steps of 152, so the first three are at 430, 278 and 126. They
    /// are 142 high, which leaves a gap of 10.
    /// </summary>
    const int firstRowY = 430, rowSpacing = 152, medalCount = 3;

    public static Node Popup => new Popup("popupRanks")
    {
        With<PopupRanks>(),
        LargePopup.TitledWindow("RANKS", "ribbon_blue"),
        new Image("header", "panel_dark", at: (0, 665), size: (LargePopup.InnerWidth, 260))
        {
            new Tile("tile", "", at: (-345, 0), size: 200),
            new Title("labelMode", "", at: (-215, 36), size: 80, box: (670, 100), color: UiColors.Gold, pivot: Pivot.Left),
            new BodyText("labelWhat", "", at: (-215, -52), size: 44, box: (670, 60), color: UiColors.Cream,
                pivot: Pivot.Left),
            new RoundButton<ButtonOvi>("buttonEarlier", "<", at: (-550, 0), size: 130),
            new RoundButton<ButtonOvi>("buttonLater", ">", at: (550, 0), size: 130),
        },
        Each(Enumerable.Range(0, LocalRuns.MaxCount).Select(RankRow)),
        new BodyText("labelProfile", "", at: (0, -768), size: 46, box: (1200, 60)),
        new BodyText("labelLocal", "Only runs on this computer are ranked.", at: (0, -826), size: 40,
            color: UiColors.Brown),
        LargePopup.CloseButton,
    };

    /// <summary>
    /// Ranks count from 0, so ranks 0 to 2 get a medal and labelPlace shows 1 to 3 at the same x.
    /// The empty Each adds nothing for the other ranks. labelEmpty overlaps labelHero and
    /// labelWhen, so PopupRanks clears one side when it fills the other.
    /// </summary>
    static Node RankRow(int rank) =>
        new Row("place" + rank, at: (0, firstRowY - rank * rowSpacing), size: (LargePopup.InnerWidth, 142))
        {
            rank < medalCount ? new Icon("spriteMedal", "icon_medal_" + rank, at: (-550, -4), size: 134) : Each([]),
            new Title("labelPlace", Invariant.Format(rank + 1), at: (-550, 2), size: 54),
            new BodyText("labelHero", "", at: (-450, 22), size: 50, box: (560, 60), pivot: Pivot.Left),
            new BodyText("labelWhen", "", at: (-450, -28), size: 38, box: (560, 50), color: UiColors.Brown,
                pivot: Pivot.Left),
            new BodyText("labelEmpty", "", at: (-450, 0), size: 46, color: UiColors.Brown, pivot: Pivot.Left),
            new Title("labelScore", "", at: (600, 0), size: 72, box: (470, 90), color: UiColors.Gold,
                pivot: Pivot.Right),
        };
}
