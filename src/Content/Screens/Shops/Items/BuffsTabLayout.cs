/*
 * Builds the boosts half of the items popup, which PopupItemsLayout places beside its own ItemsTab
 * box. From top to bottom it has the currency counter, the details of one buff with its Buy
 * button, the grid of buffs, and the bundle with BotBuy. BuffsTab sits on the root box, and the
 * grid has no cells yet.
 */
namespace Tormalyn.Content;

/// <summary>The tab that sells single buffs, and all buffs together as a bundle.</summary>
static class BuffsTabLayout
{
    /// <summary>
    /// The counter repeats the numbers of CurrencyDisplay.Create(440, 890, width: 330): icon at x
    /// 440 + 12 - 165 = 287, right end of the amount at 287 + 288 = 575. Thus it stays in place
    /// when the tab changes, but has its own names and icon.
    /// </summary>
    public static Node Tab => new Box("BuffsTab")
    {
        With<BuffsTab>(),
        new Image("Currency_Dim", "notice", at: (440, 890), size: (330, 94)),
        new Icon("Currency", "icon_epicCoin", at: (287, 890), size: 104),
        new BodyText("Currency_Amount", "", at: (575, 890), size: 50, box: (220, 70), color: UiColors.Gold, pivot: Pivot.Right),

        new Image("DescDim", "panel_dark", at: (0, 562), size: (PopupItemsLayout.BoardWidth, 456)),
        Showcase.Create(-448, 562),
        new Icon("DescIcon", "", at: (-448, 562), size: 270),
        new BodyText("DescName", "", at: (-215, 718), size: 70, box: (840, 90), color: UiColors.Gold, pivot: Pivot.Left),
        new BodyText("Desc", "", at: (207, 580), size: 48, box: (844, 150), color: Color.White, align: Align.Left),
        new Button<ButtonOvi>("Buy", "", at: (-5, 428), size: (420, 140), sprite: "buttonPlain", icon: "icon_epicCoin", label: "Buy_Cost",
            setUp: b => b.overrideStartColor = E.UIColors.Teal),
        new BodyText("SubTitle", "Boosts also run out while you aren't playing.", at: (425, 428),
            size: 38, box: (400, 120), color: UiColors.Cream),

        new("Grid", at: (0, 318), scale: 1.25f)
        {
            With<Grid>(g =>
            {
                // The node is scaled by 1.25, so a cell takes up 330 units and four columns 1320,
                // just inside the board width of 1330. Two rows end at y -342, above the bundle at
                // -410; a third would cover it.
                g.CellWidth = 264;
                g.CellHeight = 264;
                g.Columns = 4;
                g.Pivot = Pivot.Top;
            }),
        },

        new Box("BotStuff", at: (0, -650))
        {
            new Image("BotDim", "popUp_paper_Fancy_purple", size: (PopupItemsLayout.BoardWidth, 480)),
            new Image("BotRays", "fxRays", at: (-420, 0), size: (440, 440), color: UiColors.Gold, alpha: 0.7f)
            {
                Showcase.ContinuousRotation(-24),
            },
            new Icon("BotItemIcon", "icon_shop_boost", at: (-420, 0), size: 330),
            new Title("BotTitle", "BOOST BUNDLE", at: (190, 140), size: 92, color: UiColors.Gold),
            new BodyText("BotDesc", "All eight boosts at once, for a whole day", at: (190, 30), size: 52, box: (800, 130), align: Align.Center),
            new Button<ButtonOvi>("BotBuy", "GET IT", at: (190, -130), size: (480, 150),
                sprite: "buttonMainGame_purple", label: "BotBuy_Label"),
        },
    };
}
