/*
 * Builds a square cell from a frame, an icon and two labels, and covers it with a last child as
 * large as the cell, which takes the touches.
 */
namespace Tormalyn.Content;

/// <summary>A cell for an item, a piece of gear or a buff.</summary>
static class cmpInvUseItemLayout
{
    /// <summary>
    /// Each read builds a new tree. The icon is 100 smaller than the cell, so its margin is 50 on
    /// each side, 22 inside the inner frame.
    /// </summary>
    public static Node Tile => new Box("cmpUseInvItem", size: (ItemCell.Size, ItemCell.Size))
    {
        ItemCell.TintedFrame(ItemCell.Size, "Frame"),
        new Icon("InnerFrame", "icon_buff_frame", size: ItemCell.Size - 56),
        new Icon("Icon", "", size: ItemCell.Size - 100),
        new Title("miniLabel", "", at: (100, -78), size: 44, pivot: Pivot.Right, depth: 1),
        new Title("newLabel", "NEW", at: (0, 86), size: 40, color: UiColors.Green, depth: 1),
        new Image("Button", "", size: (ItemCell.Size, ItemCell.Size))
        {
            With<TouchArea>(),
            With<ButtonOvi>(b => b.popParentOnClick = true),
        },
    };
}
