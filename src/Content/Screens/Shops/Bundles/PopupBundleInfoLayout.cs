/*
 * Builds the popup that shows one item of a bundle in large, with its amount, a description and a
 * button to close it. PopupBundleInfo is attached to the root, and the labels and the item's
 * sprite start out empty.
 */
namespace Tormalyn.Content;

/// <summary>Details of an item in a bundle.</summary>
static class PopupBundleInfoLayout
{
    public static Node Popup => new Popup("popupBundleInfo")
    {
        With<PopupBundleInfo>(),
        new Window("container", size: (1180, 1180))
        {
            new Image("spriteRibbon", "ribbon", at: (0, 580), size: (1000, 136)),
            new Title("labelItemName", "", at: (0, 587), size: 72, box: (680, 100), color: UiColors.Gold),
            new Box("parentItem")
            {
                new Image("spriteRays", "fxRays", at: (0, 240), size: (560, 560), color: UiColors.Gold, alpha: 0.6f)
                {
                    // Attached to the rays alone. The border with the item is a sibling of the
                    // rays and not a child, so it doesn't turn with them.
                    Showcase.ContinuousRotation(),
                },
                new Image("spriteItemBorder", "frame_gear", at: (0, 240), size: (370, 370))
                {
                    new Icon("spriteItem", "", size: 270),
                    new Title("labelAmount", "", at: (160, -125), size: 84, pivot: Pivot.Right),
                },
                new BodyText("labelAccessoryDesc", "", at: (0, -160), size: 56, box: (1000, 350), align: Align.Center),
            },
            new Button<ButtonClosePopup>("buttonClose", "OKAY", at: (0, -450), size: (480, 150), setUp: b => b.hasAutoBackout = true),
        },
    };
}
