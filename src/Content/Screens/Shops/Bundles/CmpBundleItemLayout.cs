/*
 * Builds the tile that shows an item of a bundle, with labels that start out empty.
 */
namespace Tormalyn.Content;

/// <summary>The tile for an item in a bundle.</summary>
static class CmpBundleItemLayout
{
    const int tileSize = 250;

    /// <summary>
    /// botAmountIcon is a child of BotAmount, so its position counts from there: -86 + 168 = 82
    /// puts it near the top of the tile, at about the height of TopCost.
    /// </summary>
    public static Node Tile => new Icon("CmpBundleItem", "", size: 176, depth: 1)
    {
        With<TouchArea>(),
        With<ButtonOvi>(b => b.hasOver = false),
        With<CmpBundleItem>(),
        new Image("BG", "frame_gear", size: (tileSize, tileSize)),
        new Title("Amount", "", at: (106, -80), size: 66, pivot: Pivot.Right, depth: 2),
        new Title("TopCost", "", at: (0, 86), size: 44, depth: 2),
        new Title("BotDesc", "", at: (0, -66), size: 50, box: (236, 116), align: Align.Center, depth: 2),
        new Title("BotAmount", "", at: (0, -86), size: 60, box: (236, 70), color: UiColors.Gold, depth: 2)
        {
            new Icon("botAmountIcon", "icon_coin", at: (-84, 168), size: 80, depth: 2),
        },
    };
}
