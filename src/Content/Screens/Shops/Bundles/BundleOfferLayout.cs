/*
 * Builds the popup of a merchant with one bundle, shared by PopupBundleOfferLayout and
 * PopupBundleOfferIILayout. These pass the component type, the bonus text and the nodes that
 * differ, and Create puts them into the common tree. The story and the offer are separate boxes in
 * the same area, so that they can be shown in turn.
 */
namespace Tormalyn.Content;

/// <summary>
/// The merchant who offers a single bundle: first a description on a scroll, then the contents of the bundle.
/// </summary>
static class BundleOfferLayout
{
    const int boardWidth = 1340;
    const int boardHeight = 1120;

    /// <summary>
    /// T is the component that runs the popup. The currencies go inside ContentContainer and the
    /// banner goes beside it, so the banner doesn't follow if only that container is hidden or
    /// moved. Either array may be empty.
    /// </summary>
    public static Node Create<T>(string name, string bonusText, Node[] currencies, Node[] banner)
        where T : BundleOffer, new() => new Popup(name)
    {
        With<T>(),
        new Box("containerBG")
        {
            new Icon("Merchant", "merchant", at: (-330, 675), size: 640),
            new Image("slideOutStory", "popUp_paper_Fancy", at: (0, 90), size: (boardWidth, 560))
            {
                new BodyText("labelStory", "", size: 84, box: (1140, 420), align: Align.Center) { With<Typewriter>() },
            },
            new Box("slideOutOffer", at: (0, -195))
            {
                new Window("Scroll", size: (boardWidth, boardHeight))
                {
                    // The upper edge of the board is at 1120 / 2 = 560. The ribbon is centered at
                    // 550 and is 140 high, so it covers that edge from 480 to 620.
                    new Image("spriteRibbon", "ribbon_purple", at: (0, boardHeight / 2 - 10), size: (1120, 140)),
                    new Title("labelOfferTitle", "", at: (0, boardHeight / 2 - 2), size: 76, box: (790, 110), color: UiColors.Gold)
                    {
                        With<Typewriter>(),
                    },
                },
                new Box("Offer")
                {
                    Each(banner),
                    new Box("ContentContainer")
                    {
                        Item("Item1", -390), Item("Item2", 0), Item("Item3", 390),
                        Each(currencies),
                        new BodyText("labelBonusText", bonusText, at: (0, -225), size: 56, box: (1100, 76)),
                    },
                    new Button<ButtonBundleBuy>("buttonBuy", "GET IT", at: (0, -395), size: (560, 170), fontSize: 80, label: "labelButton"),
                },
            },
        },
        new CloseButton(at: (640, 365)),
    };

    /// <summary>
    /// The frame is 340 wide and the items are 390 apart, which leaves a gap of 50 between frames.
    /// </summary>
    static Node Item(string name, int x) => new Icon(name, "", at: (x, 235), size: 240, depth: 1)
    {
        With<TouchArea>(),
        With<ButtonOvi>(b => b.hasOver = false),
        new Image("frame", "frame_gear", size: (340, 340)),
        new Title("labelAmount", "", at: (145, -112), size: 84, pivot: Pivot.Right, depth: 2),
    };

    /// <summary>
    /// The icon is a child of the label, so it moves along with it, 76 to the left of where the
    /// text starts.
    /// </summary>
    public static Node CurrencyAmount(string name, string iconName, string coinIcon, int x) =>
        new Title(name, "", at: (x, -65), size: 92, color: UiColors.Gold, pivot: Pivot.Left)
        {
            new Icon(iconName, coinIcon, at: (-76, 0), size: 116),
        };
}
