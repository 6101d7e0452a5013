/*
 * Lists the legend bonuses in a two-column grid inside a popup, with one row image for each entry
 * of LegendBonusData.BonusDefs.
 */
namespace Tormalyn.Content;

/// <summary>The list of bonuses for all legend levels.</summary>
static class PopupLegendBonusLayout
{
    /// <summary>
    /// The number of entries is read each time the popup is built. The grid has no scrolling: ten
    /// rows take 1640 and fit the window's 1820, but eleven would take 1804 and, centred on -24,
    /// pass its lower edge.
    /// </summary>
    public static Node Popup => new Popup("popupLegendBonus")
    {
        With<PopupLegendBonus>(),
        new Window("containerBG", size: (1460, 1820), "LEGEND BONUSES", ribbon: "ribbon_purple"),
        new Node("parentItems")
        {
            new Node("panelGrid", at: (0, -24))
            {
                With<Grid>(g =>
                {
                    // Wider than the 654 of a bonus by 14, the gap between the columns.
                    g.CellWidth = 668;
                    g.CellHeight = 164;
                    g.Columns = 2;
                    g.Pivot = Pivot.Center;
                }),
                Each(Enumerable.Range(0, LegendBonusData.BonusDefs.Length).Select(Bonus)),
            },
        },
        new CloseButton(at: (660, 890)),
    };

    /// <summary>
    /// The index starts at 0, so the first node is item0.
    /// </summary>
    static Node Bonus(int level) => new Image("item" + level, "panel_dark", size: (654, 152))
    {
        new Icon("spriteItem", "icon_legend", at: (-244, 0), size: 136)
        {
            new Title("labelItem", "", at: (0, 4), size: 54),
        },
        new BodyText("labelDesc", "", at: (-160, 0), size: 42, box: (456, 116), color: UiColors.Cream, pivot: Pivot.Left),
    };
}
